import { DOMAdapter } from 'pixi.js';

const NEEDED = { alpha: false, antialias: true, premultipliedAlpha: true, stencil: true };

/**
 * The WebGL context to draw with, or nothing where there is none. The library would make two more contexts only to ask
 * what they can do, and each takes long on machines without a graphics card: it is answered with this one.
 */
export function makeContext(canvas: HTMLCanvasElement) {
  const context = canvas.getContext('webgl2', NEEDED) ?? canvas.getContext('webgl', NEEDED);
  const adapter = DOMAdapter.get();
  const createCanvas: typeof adapter.createCanvas = (width, height) => {
    const other = adapter.createCanvas(width, height) as HTMLCanvasElement;
    const own = other.getContext.bind(other) as (kind: string, options?: unknown) => unknown;
    return Object.assign(other, {
      getContext: (kind: string, options?: unknown) => (kind === 'webgl' ? context : own(kind, options)),
    });
  };
  if (context) DOMAdapter.set({ ...adapter, createCanvas });
  return context;
}
