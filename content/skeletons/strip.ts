/**
 * Draws figures to look at, under "shots/". Moments of the animations of one, and its parts:
 * `npx tsx content/skeletons/strip.ts huli01 idle skill`; all whose path matches, side by side: `... 'pet/' run`.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { createCanvas, loadImage, type SKRSContext2D } from '@napi-rs/canvas';
import sharp from 'sharp';
import type { SkeletonFile } from '../../src/engine/formats';
import { svgOf } from '../art/drawing';
import { paint, single } from '../pack/painting.mjs';
import { rootFolder } from '../pack/paths';
import { type Figure, sheetOf, skeletonOf } from './figure';
import { figures } from './figures';
import { type Drawn, momentOf, paintMoment } from './moment';

/**
 * Moments drawn of each animation, both ends included. It must be at least 2, because the steps
 * are 1 / (MOMENTS - 1): 9 gives 0, 0.125, 0.25 and so on up to 1.
 */
const MOMENTS = Number(process.env.MOMENTS ?? 9);
const COLUMNS = 8;
/**
 * The edge of one square field in pixels. `ZOOM` enlarges the figure but not its field.
 */
const SIZE = Number(process.env.SIZE ?? 220);
const ZOOM = Number(process.env.ZOOM ?? 1);
/** How far down in its field a figure stands. */
const DOWN = Number(process.env.DOWN ?? 0.9);

/** Of the slots for clothes, which have a "_" in their names, only those that match are drawn. */
const WORN = process.env.WORN;

/**
 * Without `WORN` everything is drawn. Otherwise it is a regular expression, and slots without "_"
 * pass whatever it says, so the body stays visible.
 */
const isWorn = (slot: string) => !WORN || !/_/.test(slot) || new RegExp(WORN).test(slot);

interface Prepared extends Drawn {
  /** PNG. */
  bytes: Buffer;
}

/**
 * Encodes the sheet at the figure's quality and decodes that result again, so the strips show the
 * picture as packed, with any loss. The weight adds the encoded picture and the length of the
 * skeleton's JSON.
 */
async function prepare(path: string, figure: Figure): Promise<Prepared> {
  const { svg, width, height, scale, quality = 86 } = svgOf(() => sheetOf(figure));
  const bytes = await single(await paint(svg, width, height, scale), quality);
  const file = skeletonOf(figure);
  const weight = (bytes.length + JSON.stringify(file).length) / 1024;
  const sheet = await sharp(bytes).png().toBuffer();
  const cut = await partsCutOff(file, sheet);
  const trouble = cut.length ? `, drawn beyond their box: ${cut.join(', ')}` : '';
  console.log(`${path}: ${weight.toFixed(0)} KB, picture ${width * scale} x ${height * scale}${trouble}`);
  return { file, sheet: await loadImage(sheet), scale, bytes: sheet };
}

/** Parts that show something at the very rim of their box. */
async function partsCutOff({ parts }: SkeletonFile, sheet: Buffer) {
  // `ensureAlpha` guarantees four bytes for each pixel, which the index in `solid` relies on; the
  // byte at + 3 is the alpha.
  const { data, info } = await sharp(sheet).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const solid = (x: number, y: number) => data[(y * info.width + x) * 4 + 3] > 90;
  return Object.entries(parts)
    .filter(([, [x, y, width, height]]) => {
      // One entry for each column, true if its top or bottom pixel is solid; `down` does the same
      // for rows. Up to 3 hits are let pass, and a solid corner counts in both lists.
      const across = Array.from({ length: width }, (_, i) => solid(x + i, y) || solid(x + i, y + height - 1));
      const down = Array.from({ length: height }, (_, i) => solid(x, y + i) || solid(x + width - 1, y + i));
      return [...across, ...down].filter(Boolean).length > 3;
    })
    .map(([name]) => name);
}

type Tile = (pen: SKRSContext2D) => void;

function save(columns: number, tiles: Tile[]) {
  const sheet = createCanvas(SIZE * columns, SIZE * Math.ceil(tiles.length / columns));
  const pen = sheet.getContext('2d');
  pen.fillStyle = '#a9dcf2';
  pen.fillRect(0, 0, sheet.width, sheet.height);
  for (const [i, paint] of tiles.entries()) {
    // The figure's origin in its field, a little left of the middle. With a SIZE of 220 and DOWN
    // of 0.9, the third tile of a row of eight starts at 545.6 across and 198 down.
    const [x, y] = [(i % columns) + 0.48, Math.floor(i / columns) + DOWN];
    // Sets the whole transform anew, so no tile inherits that of the one before.
    pen.setTransform(ZOOM, 0, 0, ZOOM, SIZE * x, SIZE * y);
    paint(pen);
  }
  writeFileSync(join(rootFolder, 'shots', 'strip.png'), sheet.toBuffer('image/png'));
}

/** At a part of an animation, from 0 to 1. */
const tile =
  (one: Drawn, name: string, part: number): Tile =>
  (pen) => {
    // The figure must have an animation of this name.
    const moves = one.file.animations[name];
    paintMoment(pen, one, momentOf(one, moves, moves.duration * part, isWorn));
  };

/**
 * The first argument is a regular expression that may match anywhere in a path; without it every
 * figure matches.
 */
const [wanted, ...animations] = process.argv.slice(2);
mkdirSync(join(rootFolder, 'shots'), { recursive: true });
const found = Object.entries(figures()).filter(([path]) => new RegExp(wanted).test(path));
if (!found.length) {
  console.error(`No figure matches "${wanted}". All are named in content/skeletons/figures.ts`);
  process.exit(1);
}
/**
 * The results keep the order of `found`, whichever is ready first.
 */
const ready = await Promise.all(found.map(([path, figure]) => prepare(path, figure)));
// A single figure is shown over time; several get one tile each, at 0.4 of the first animation
// asked for.
if (ready.length === 1) {
  const [one] = ready;
  const names = animations.length ? animations : Object.keys(one.file.animations);
  const tiles = names.flatMap((name) =>
    Array.from({ length: MOMENTS }, (_, i) => tile(one, name, i / (MOMENTS - 1))),
  );
  // Several animations take a row each. One alone wraps after 8 tiles, so 9 moments fill two rows.
  save(names.length > 1 ? MOMENTS : Math.min(MOMENTS, COLUMNS), tiles);
  await sharp(one.bytes)
    .flatten({ background: '#a9dcf2' })
    .toFile(join(rootFolder, 'shots', 'parts.png'));
} else
  save(
    COLUMNS,
    ready.map((one) => tile(one, animations[0] ?? Object.keys(one.file.animations)[0], 0.4)),
  );
