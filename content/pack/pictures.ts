import { type Drawing, svgOf } from '../art/drawing';
import type { MadeBefore } from './cache';
import { paintApart } from './painters';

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

export function sketch(name: string, picture: () => Drawing): Sketch {
  const { scale, width, height, quality = 86, alone = false } = svgOf(picture);
  const size = { width: Math.ceil(width * scale), height: Math.ceil(height * scale) };
  return {
    name,
    scale,
    quality,
    alone,
    ...size,
    paint: (made) => {
      // Written again when its turn comes: until then the texts of all pictures would take 200 MB.
      const { svg } = svgOf(picture);
      return made.get(['picture 3', String(scale), svg], () =>
        paintApart('paint', svg, width, height, scale),
      );
    },
  };
}

export const render = async (picture: Sketch, made: Made): Promise<Rendered> => ({
  ...picture,
  content: await picture.paint(made),
});
