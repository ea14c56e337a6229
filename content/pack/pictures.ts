import sharp, { type Sharp } from 'sharp';
import { type Drawing, svgOf } from '../art/drawing';
import type { MadeBefore } from './cache';
import { stampEmoji } from './stamps';

/** What is known of a picture before it is painted. */
export interface Sketch {
  name: string;
  scale: number;
  /** In pixels. */
  width: number;
  height: number;
  quality: number;
  alone: boolean;
  /** Gives PNG. */
  paint: (made: Made) => Promise<Uint8Array>;
}

/** One picture as pixels, ready for an atlas or for a file of its own. */
export interface Rendered extends Sketch {
  content: Uint8Array;
}

/** Where things are made, unless they were made before. */
export type Made = Pick<MadeBefore, 'get'>;

const LARGE = 2_000_000;

// No picture is painted twice, and what would be kept for that takes 100 MB.
sharp.cache(false);

/** Draws an SVG in twice the pixels and halves it, which smooths what the renderer leaves rough. Gives PNG. */
export async function paint(svg: string, width: number, height: number, scale = 1) {
  const drawn = width * height > LARGE ? await stampEmoji(svg) : svg;
  return sharp(Buffer.from(drawn), { unlimited: true, density: 72 * scale * 2 })
    .resize({ width: Math.ceil(width * scale), height: Math.ceil(height * scale), fit: 'fill' })
    .png({ compressionLevel: 3 })
    .toBuffer();
}

export function sketch(name: string, picture: () => Drawing): Sketch {
  const { svg, scale, width, height, quality = 86, alone = false } = svgOf(picture);
  const size = { width: Math.ceil(width * scale), height: Math.ceil(height * scale) };
  const draw = () => paint(svg, width, height, scale);
  return {
    name,
    scale,
    quality,
    alone,
    ...size,
    paint: (made) => made.get(['picture 3', String(scale), svg], draw),
  };
}

export const render = async (picture: Sketch, made: Made): Promise<Rendered> => ({
  ...picture,
  content: await picture.paint(made),
});

export const webp = (picture: Sharp, quality: number) =>
  picture.webp({ quality, alphaQuality: quality - 5, effort: 4 }).toBuffer();
