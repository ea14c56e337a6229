/** Lets the drawing library start without a page: it only needs a navigator, and a canvas to measure text with. */
Object.defineProperty(globalThis, 'navigator', {
  value: { userAgent: 'tests' },
  configurable: true,
  writable: true,
});

const { createCanvas } = await import('@napi-rs/canvas');
const { DOMAdapter } = await import('pixi.js');
await import('pixi.js/events');

DOMAdapter.set({
  ...DOMAdapter.get(),
  createCanvas: (width = 1, height = 1) => createCanvas(width, height) as never,
  getCanvasRenderingContext2D: () => createCanvas(1, 1).getContext('2d').constructor as never,
  getNavigator: () => ({ userAgent: 'tests', gpu: null }) as never,
});
