import type { Canvas } from '@napi-rs/canvas';
import type { Box } from './look';
import { PIXELS } from './places';

const { width: WIDE, height: HIGH } = PIXELS;

/** The colours of a picture as films have them: how bright each pixel is, then how blue and how red each four. */
export class Pixels {
  readonly bytes = new Uint8Array(WIDE * HIGH * 1.5);

  /** Only changed places are read again: most of a picture is the same as the one before. */
  take(canvas: Canvas, boxes: Box[]) {
    const pen = canvas.getContext('2d');
    for (const box of boxes) this.read(pen.getImageData(...box).data, box);
    return this.bytes;
  }

  private read(rgba: Uint8ClampedArray, [left, top, width, height]: Box) {
    const { bytes } = this;
    const blue = WIDE * HIGH;
    const red = blue * 1.25;
    for (let y = 0, from = 0; y < height; y++) {
      const line = (top + y) * WIDE + left;
      const half = ((top + y) >> 1) * (WIDE >> 1) + (left >> 1);
      for (let x = 0; x < width; x++, from += 4) {
        const r = rgba[from];
        const g = rgba[from + 1];
        const b = rgba[from + 2];
        bytes[line + x] = (47 * r + 157 * g + 16 * b + 4224) >> 8;
        if ((x | y) & 1) continue;
        bytes[blue + half + (x >> 1)] = (112 * b - 26 * r - 86 * g + 32896) >> 8;
        bytes[red + half + (x >> 1)] = (112 * r - 102 * g - 10 * b + 32896) >> 8;
      }
    }
  }
}
