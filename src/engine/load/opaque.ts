import type { Texture } from 'pixi.js';

/** Pictures through which nothing can be seen. */
const opaque = new WeakSet<Texture>();

export const isOpaque = (picture: Texture | undefined) => !!picture && opaque.has(picture);

/** Only some formats can hold what is seen through, and they say in their head whether they do. */
export function markOpaque(picture: Texture, file: Uint8Array) {
  const head = String.fromCharCode(...file.subarray(0, 16));
  if (head.startsWith('\xff\xd8') || head.endsWith('WEBPVP8 ')) opaque.add(picture);
}
