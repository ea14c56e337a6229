import type { Texture } from 'pixi.js';

/** Pictures through which nothing can be seen. */
const opaque = new WeakSet<Texture>();

export const isOpaque = (picture: Texture | undefined) => !!picture && opaque.has(picture);

/** Notes a picture that has no transparent pixels: the head of its file tells whether its format could hold any. */
export function markOpaque(picture: Texture, file: Uint8Array) {
  const head = String.fromCharCode(...file.subarray(0, 16));
  if (head.startsWith('\xff\xd8') || head.endsWith('WEBPVP8 ')) opaque.add(picture);
}
