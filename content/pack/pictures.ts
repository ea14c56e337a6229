import { type Drawing, svgOf } from '../art/drawing';
import type { MadeBefore } from './cache';
import { paintApart } from './painters';
import { draw } from './painting.mjs';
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

/** Draws an SVG. Gives PNG. */
export async function paint(svg: string, width: number, height: number, scale = 1) {
  return draw(width * height > LARGE ? await stampEmoji(svg) : svg, width, height, scale);
}

export function sketch(name: string, picture: () => Drawing): Sketch {
  const { svg, scale, width, height, quality = 86, alone = false } = svgOf(picture);
  const size = { width: Math.ceil(width * scale), height: Math.ceil(height * scale) };
  // All pictures wait for their turn at once: as bytes they take half the room.
  const bytes = Buffer.from(svg);
  const paint = async () => {
    const drawn = width * height > LARGE ? await stampEmoji(bytes.toString()) : bytes;
    return paintApart('draw', drawn, width, height, scale);
  };
  return {
    name,
    scale,
    quality,
    alone,
    ...size,
    paint: (made) => made.get(['picture 3', String(scale), bytes], paint),
  };
}

export const render = async (picture: Sketch, made: Made): Promise<Rendered> => ({
  ...picture,
  content: await picture.paint(made),
});
