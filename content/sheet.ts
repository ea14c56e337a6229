/** Draws pictures on one sheet, to look at: `npx tsx content/sheet.ts dialog common`, or those of a lesson: `words/island1/1-every-day`. */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp, { type OverlayOptions } from 'sharp';
import { type Drawing, svgOf } from './art/drawing';
import { letters } from './art/lettering';
import { pictures } from './art/pictures';
import { icon } from './art/signs';
import { drawingNames } from './art/things';
import { wordCard } from './art/wordCards';
import { paint } from './pack/painting.mjs';
import { rootFolder } from './pack/paths';
import { pictureFault } from './words/check';
import { lessonNamed } from './words/lessonNamed';

/**
 * The width of each sheet in pixels; rows wrap at it, while the height grows with the tiles.
 */
const WIDTH = 1600;
const LABEL = 18;

type Tile = Awaited<ReturnType<typeof tile>>;

/**
 * Paints one picture so that neither side exceeds `most`. The factor is capped at 1, so small
 * pictures keep their size: with a limit of 420, 840x300 is painted at half size and 200x100
 * stays. The size is read back from the painted image, because `lay` places tiles by their real
 * measures.
 */
async function tile(name: string, picture: () => Drawing, most: number) {
  const { svg, width, height } = svgOf(picture);
  const shrink = Math.min(1, most / width, most / height);
  const input = await paint(svg, width, height, shrink);
  const size = await sharp(input).metadata();
  return { input, name, width: size.width, height: size.height };
}

/** The pictures of a folder, each with its size. */
async function sheet(folder: string, only: RegExp) {
  if (!pictures[folder]) return tellFolders(folder);
  const chosen = Object.entries(pictures[folder]).filter(([name]) => only.test(name));
  // The label gives the size as drawn, even where the tile is shrunk to 420.
  const tiles = chosen.map(([name, picture]) => {
    const { width, height } = picture();
    return tile(`${name.replace('.png', '')} ${width}x${height}`, picture, 420);
  });
  await lay(folder.replaceAll('/', '-'), await Promise.all(tiles));
}

/** Everything that pictures of words are put together from: `drawings`, or `drawings:boat`. */
async function drawingSheets(only: RegExp) {
  const names = drawingNames().filter((name) => only.test(name));
  // A sheet takes 240 drawings, and is written before the next is begun. 500 names start at 0, 240
  // and 480, and give sheets 1, 2 and 3.
  for (let from = 0; from < names.length; from += 240) {
    const tiles = names.slice(from, from + 240).map((name) => tile(name, () => icon(name, 78), 78));
    await lay(`drawings-${from / 240 + 1}`, await Promise.all(tiles));
  }
}

/** So many pictures of words stand on a sheet. */
const WORDS = 56;

/** The words of a lesson that have a picture, with their meanings, as children will see them. */
async function lessonSheets(lesson: string, only: RegExp) {
  const words = lessonNamed(lesson).filter(({ word }) => only.test(word));
  const drawn = words.filter((word) => {
    // A word with a fault is reported and left out, so one bad picture doesn't stop the rest of
    // the lesson.
    const fault = pictureFault(word);
    if (fault) console.error(`${word.word}: ${fault.join(' / ')}`);
    return !fault && word.picture.length;
  });
  for (let from = 0; from < drawn.length; from += WORDS) {
    const some = drawn.slice(from, from + WORDS);
    const tiles = some.map((word) => tile(`${word.word} ${word.cn}`, () => wordCard(word), 212));
    await lay(`${lesson.replaceAll('/', '-')}-${from / WORDS + 1}`, await Promise.all(tiles));
  }
}

/** Lays the pictures out in rows, with their names beneath. */
async function lay(title: string, tiles: Tile[]) {
  // `x` and `y` are the corner of the next tile, `row` the height of the tallest one in this row.
  let [x, y, row] = [10, 10, 0];
  const layers: OverlayOptions[] = [];
  let labels = '';
  for (const { input, name, width, height } of tiles) {
    // A rough width of the label, 12 for signs beyond Latin-1 and 7 for others: "cat 猫" takes 4 *
    // 7 + 12 = 40. A long name thus widens its tile's room instead of running into the next label.
    const long = [...name].reduce((sum, sign) => sum + (sign > 'ÿ' ? 12 : 7), 0);
    const room = Math.max(width, long) + 14;
    if (x + room > WIDTH) [x, y, row] = [10, y + row + LABEL + 12, 0];
    layers.push({ input, left: x, top: y });
    labels += letters(name, x, y + height + 14, 12, { font: 'text', fill: '#123', left: true });
    x += room;
    row = Math.max(row, height);
  }
  // The last row needs room for its labels too, as at each wrap.
  const height = y + row + LABEL + 12;
  const text = Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${height}">${labels}</svg>`,
  );
  const file = join(rootFolder, 'shots', `art-${title}.png`);
  mkdirSync(join(rootFolder, 'shots'), { recursive: true });
  await sharp({ create: { width: WIDTH, height, channels: 4, background: '#9cc9dd' } })
    .composite([...layers, { input: text, left: 0, top: 0 }])
    .png()
    .toFile(file);
  console.log(file);
}

function tellFolders(asked: string) {
  console.error(`There is no folder "${asked}". There are: ${Object.keys(pictures).sort().join(', ')}`);
  // Only the exit code is set, so the requests that follow are still drawn.
  process.exitCode = 1;
}

for (const request of process.argv.slice(2)) {
  const [folder, only = ''] = request.split(':');
  // "words/island1/1-every-day" gives "island1/1-every-day"; anything without that beginning is
  // `drawings` or a folder of pictures.
  const lesson = /^words\/(.+)/.exec(folder)?.[1];
  if (lesson) await lessonSheets(lesson, new RegExp(only));
  else if (folder === 'drawings') await drawingSheets(new RegExp(only));
  else await sheet(folder, new RegExp(only));
}
