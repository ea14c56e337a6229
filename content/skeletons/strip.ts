/** Draws moments of animations as strips, to look at: `npx tsx content/skeletons/strip.ts huli01 idle skill`. */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Matrix } from 'pixi.js';
import sharp from 'sharp';
import type { SkeletonFile } from '../../src/engine/formats';
import { svgOf } from '../art/drawing';
import { rootFolder } from '../pack/paths';
import { paint, webp } from '../pack/pictures';
import { type Figure, sheetOf, skeletonOf } from './figure';
import { figures } from './figures';

// The drawing library looks for a browser.
Object.assign(globalThis, { navigator: globalThis.navigator ?? { userAgent: '' } });
const { poseBones, valueAt } = await import('../../src/engine/skeleton/pose');

const MOMENTS = 9;
const SIZE = 210;

/** The figure at a time, as SVG: its sheet as picture, each part through a window of its own. */
function moment(file: SkeletonFile, sheet: string, [wide, high]: number[], animation: string, time: number) {
  const moves = file.animations[animation];
  const bones = new Map<string, Matrix>();
  poseBones(file.bones, moves, time, bones);
  return file.slots
    .map(({ name, bone, part, x = 0, y = 0 }) => {
      const track = moves.slots?.[name];
      const shown = track?.part?.findLast(([from]) => from <= time)?.[1] ?? part;
      const matrix = bones.get(bone);
      if (!shown || !matrix) return '';
      const [px, py, w, h] = file.parts[shown];
      const { a, b, c, d, tx, ty } = matrix;
      const scale = sheet.startsWith('2') ? 2 : 1;
      const window = `<svg x="${x - w / scale / 2}" y="${y - h / scale / 2}" width="${w / scale}" height="${h / scale}" viewBox="${px} ${py} ${w} ${h}">`;
      const image = `<image width="${wide}" height="${high}" href="${sheet.slice(1)}"/>`;
      return `<g opacity="${valueAt(track?.alpha, time, 1)}" transform="matrix(${[a, b, c, d, tx, ty].join(' ')})">${window}${image}</svg></g>`;
    })
    .join('');
}

async function strip(path: string, figure: Figure, wanted: string[]) {
  const { svg, width, height, scale } = svgOf(() => sheetOf(figure));
  const picture = paint(svg, width, height, scale);
  const bytes = await webp(picture, figure.quality ?? 84);
  const sheet = `${scale}data:image/png;base64,${(await sharp(bytes).png().toBuffer()).toString('base64')}`;
  const file = skeletonOf(figure);
  const names = wanted.length ? wanted : Object.keys(file.animations);
  const fit = Number(process.env.ZOOM ?? 1);
  const rows = names.map((name, row) =>
    Array.from({ length: MOMENTS }, (_, i) => {
      const time = (file.animations[name].duration * i) / (MOMENTS - 1);
      const at = `translate(${SIZE * (i + 0.45)} ${SIZE * (row + 0.92)}) scale(${fit})`;
      return `<g transform="${at}">${moment(file, sheet, [width * scale, height * scale], name, time)}</g>`;
    }).join(''),
  );
  const all = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE * MOMENTS}" height="${SIZE * names.length}"><rect width="100%" height="100%" fill="#a9dcf2"/>${rows.join('')}</svg>`;
  const folder = join(rootFolder, 'shots');
  mkdirSync(folder, { recursive: true });
  const name = path.slice(path.lastIndexOf('/') + 1);
  await sharp(Buffer.from(all), { unlimited: true })
    .png()
    .toFile(join(folder, `strip-${name}.png`));
  await sharp(bytes)
    .flatten({ background: '#a9dcf2' })
    .png()
    .toFile(join(folder, `parts-${name}.png`));
  const weight = (bytes.length + JSON.stringify(file).length) / 1024;
  console.log(
    `shots/strip-${name}.png: ${weight.toFixed(0)} KB, picture ${width * scale} x ${height * scale}`,
  );
}

const [only, ...animations] = process.argv.slice(2);
for (const [path, figure] of Object.entries(figures()))
  if (path.endsWith(only)) await strip(path, figure, animations);
