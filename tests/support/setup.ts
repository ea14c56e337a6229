/** Lets the drawing library start without a page: it only needs a navigator, and a canvas to measure text with. */
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { expect } from 'vitest';

Object.defineProperty(globalThis, 'navigator', {
  value: { userAgent: 'tests' },
  configurable: true,
  writable: true,
});

// The game's own fonts, so that texts are as wide here as in a browser.
const FONTS = {
  SimHei: 'noto-sans-sc/files/noto-sans-sc-chinese-simplified-400-normal.woff2',
  YouSheBiaoTiHei: 'zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2',
  Arial: 'arimo/files/arimo-latin-400-normal.woff2',
};
for (const [family, file] of Object.entries(FONTS))
  GlobalFonts.registerFromPath(`node_modules/@fontsource/${file}`, family);

const { DOMAdapter } = await import('pixi.js');

DOMAdapter.set({
  ...DOMAdapter.get(),
  createCanvas: (width = 1, height = 1) => createCanvas(width, height) as never,
  getCanvasRenderingContext2D: () => createCanvas(1, 1).getContext('2d').constructor as never,
  getNavigator: () => ({ userAgent: 'tests', gpu: null }) as never,
});

// What fails in a handler or a timer fails the test, as it would reach the page's error hook.
const { onUncaught } = await import('../../src/engine/errors');
onUncaught((error) => {
  setImmediate(() => {
    throw error;
  });
});

// Tests of the engine make up their names, and the server shows nothing.
if (!/\btests.(engine|server|content)\b/.test(expect.getState().testPath ?? '')) await import('./packed');
