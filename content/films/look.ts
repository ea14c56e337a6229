import { join } from 'node:path';
import { loadImage, type SKRSContext2D } from '@napi-rs/canvas';
import { type Drawing, svgOf } from '../art/drawing';
import { MadeBefore } from '../pack/cache';
import { paint } from '../pack/painting.mjs';
import { cacheFolder } from '../pack/paths';

/** Left, top, width and height in pixels. */
export type Box = [left: number, top: number, width: number, height: number];

/** Somebody or something on the stage, as it is at a moment. */
export interface Look {
  /** The same text as long as nothing about the look changes. */
  state: string;
  box: Box;
  paint(pen: SKRSContext2D): void;
}

const made = new MadeBefore(join(cacheFolder, 'sprites'));

/** A drawing as pixels. Backgrounds and pets are met again in other films. */
export async function painted(draw: () => Drawing) {
  const { svg, width, height, scale } = svgOf(draw);
  const png = await made.get(['sprite 1', svg, `${scale}`], () => paint(svg, width, height, scale));
  return { image: await loadImage(png), width, height, scale };
}
