import sharp, { type Sharp } from 'sharp';
import { type Drawing, svgOf } from '../art/drawing';
import type { MadeBefore } from './cache';

/** One picture as pixels, ready for an atlas or for a file of its own. */
export interface Rendered {
  name: string;
  scale: number;
  /** In pixels. */
  width: number;
  height: number;
  quality: number;
  /** PNG. */
  content: Uint8Array;
}

export async function render(name: string, picture: () => Drawing, made: MadeBefore): Promise<Rendered> {
  const { svg, scale, width, height, quality = 86 } = svgOf(picture);
  const content = await made.get(['picture 1', svg], () =>
    sharp(Buffer.from(svg), { unlimited: true }).png({ compressionLevel: 3 }).toBuffer(),
  );
  return {
    name,
    scale,
    width: Math.ceil(width * scale),
    height: Math.ceil(height * scale),
    quality,
    content,
  };
}

export const webp = (picture: Sharp, quality: number) =>
  picture.webp({ quality, alphaQuality: 95, smartSubsample: true, effort: 5 }).toBuffer();
