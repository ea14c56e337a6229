/**
 * Draws figures to look at, under "shots/". Moments of the animations of one, and its parts:
 * `npx tsx content/skeletons/strip.ts huli01 idle skill`; all whose path matches, side by side: `... 'pet/' run`.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import type { SkeletonFile } from '../../src/engine/formats';
import { svgOf } from '../art/drawing';
import { rootFolder } from '../pack/paths';
import { paint, webp } from '../pack/pictures';
import { type Figure, sheetOf, skeletonOf } from './figure';
import { figures } from './figures';
import { type Drawn, defineSheet, moment } from './moment';

const MOMENTS = Number(process.env.MOMENTS ?? 9);
const COLUMNS = 8;
const SIZE = Number(process.env.SIZE ?? 220);
const ZOOM = Number(process.env.ZOOM ?? 1);
/** How far down in its field a figure stands. */
const DOWN = Number(process.env.DOWN ?? 0.9);

/** Of the slots with a "_" in their name, those for clothes, only what matches is drawn. */
const WORN = process.env.WORN;

const isWorn = (slot: string) => !WORN || !/_/.test(slot) || new RegExp(WORN).test(slot);

async function prepare(path: string, figure: Figure): Promise<Drawn> {
  const { svg, width, height, scale, quality = 86 } = svgOf(() => sheetOf(figure));
  const bytes = await webp(sharp(await paint(svg, width, height, scale)), quality);
  const file = skeletonOf(figure);
  const weight = (bytes.length + JSON.stringify(file).length) / 1024;
  const sheet = await sharp(bytes).png().toBuffer();
  const cut = await partsCutOff(file, sheet);
  const trouble = cut.length ? `, drawn beyond their box: ${cut.join(', ')}` : '';
  console.log(`${path}: ${weight.toFixed(0)} KB, picture ${width * scale} x ${height * scale}${trouble}`);
  return { file, sheet, width: width * scale, height: height * scale, scale };
}

/** Parts that show something at the very rim of their box. */
async function partsCutOff({ parts }: SkeletonFile, sheet: Buffer) {
  const { data, info } = await sharp(sheet).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const solid = (x: number, y: number) => data[(y * info.width + x) * 4 + 3] > 90;
  return Object.entries(parts)
    .filter(([, [x, y, width, height]]) => {
      const across = Array.from({ length: width }, (_, i) => solid(x + i, y) || solid(x + i, y + height - 1));
      const down = Array.from({ length: height }, (_, i) => solid(x, y + i) || solid(x + width - 1, y + i));
      return [...across, ...down].filter(Boolean).length > 3;
    })
    .map(([name]) => name);
}

async function save(name: string, columns: number, tiles: string[], defs: string) {
  const placed = tiles.map((tile, i) => {
    const [x, y] = [(i % columns) + 0.48, Math.floor(i / columns) + DOWN];
    return `<g transform="translate(${SIZE * x} ${SIZE * y}) scale(${ZOOM})">${tile}</g>`;
  });
  const size = `width="${SIZE * columns}" height="${SIZE * Math.ceil(tiles.length / columns)}"`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" ${size}><defs>${defs}</defs><rect width="100%" height="100%" fill="#a9dcf2"/>${placed.join('')}</svg>`;
  await sharp(Buffer.from(svg), { unlimited: true })
    .png()
    .toFile(join(rootFolder, 'shots', `${name}.png`));
}

const [wanted, ...animations] = process.argv.slice(2);
mkdirSync(join(rootFolder, 'shots'), { recursive: true });
const found = Object.entries(figures()).filter(([path]) => new RegExp(wanted).test(path));
if (!found.length) {
  console.error(`No figure matches "${wanted}". All are named in content/skeletons/figures.ts`);
  process.exit(1);
}
const ready = await Promise.all(found.map(([path, figure]) => prepare(path, figure)));
if (ready.length === 1) {
  const [one] = ready;
  const names = animations.length ? animations : Object.keys(one.file.animations);
  const tiles = names.flatMap((name) =>
    Array.from({ length: MOMENTS }, (_, i) =>
      moment(one, 's0', name, (one.file.animations[name].duration * i) / (MOMENTS - 1), isWorn),
    ),
  );
  await save('strip', names.length > 1 ? MOMENTS : Math.min(MOMENTS, COLUMNS), tiles, defineSheet(one, 's0'));
  await sharp(one.sheet)
    .flatten({ background: '#a9dcf2' })
    .toFile(join(rootFolder, 'shots', 'parts.png'));
} else {
  const tiles = ready.map((one, i) => {
    const name = animations[0] ?? Object.keys(one.file.animations)[0];
    return moment(one, `s${i}`, name, one.file.animations[name].duration * 0.4, isWorn);
  });
  await save('strip', COLUMNS, tiles, ready.map((one, i) => defineSheet(one, `s${i}`)).join(''));
}
