import { Rectangle, Texture } from 'pixi.js';
import type { Box } from './place';

/** A rectangle of a picture as a picture of its own. The caller destroys it. */
export function partOf({ source, frame, trim }: Texture, { x, y, width, height }: Box): Texture {
  // The packer leaves transparent edges out, so the part can be smaller than was asked for.
  const edge = { x: trim?.x ?? 0, y: trim?.y ?? 0 };
  const left = Math.max(x, edge.x);
  const top = Math.max(y, edge.y);
  const w = Math.max(0, Math.min(x + width, edge.x + frame.width) - left);
  const h = Math.max(0, Math.min(y + height, edge.y + frame.height) - top);
  return new Texture({
    source,
    frame: new Rectangle(frame.x + left - edge.x, frame.y + top - edge.y, w, h),
    orig: new Rectangle(0, 0, width, height),
    trim: new Rectangle(left - x, top - y, w, h),
  });
}
