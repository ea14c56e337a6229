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
  alone: boolean;
  /** PNG. */
  content: Uint8Array;
}

/** Draws an SVG in twice the pixels and halves it, which smooths what the renderer leaves rough. */
export function paint(svg: string, width: number, height: number, scale = 1) {
  const size = { width: Math.ceil(width * scale), height: Math.ceil(height * scale) };
  return sharp(Buffer.from(svg), { unlimited: true, density: 72 * scale * 2 }).resize({
    ...size,
    fit: 'fill',
  });
}

export async function render(name: string, picture: () => Drawing, made: MadeBefore): Promise<Rendered> {
  const { svg, scale, width, height, quality = 86, alone = false } = svgOf(picture);
  const content = await made.get(['picture 2', String(scale), svg], () =>
    paint(svg, width, height, scale).png({ compressionLevel: 3 }).toBuffer(),
  );
  const size = { width: Math.ceil(width * scale), height: Math.ceil(height * scale) };
  return { name, scale, quality, alone, content, ...size };
}

export const webp = (picture: Sharp, quality: number) =>
  picture.webp({ quality, alphaQuality: quality - 5, smartSubsample: true, effort: 5 }).toBuffer();
