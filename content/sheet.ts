/** Draws the pictures of folders on one sheet, to look at: `npx tsx content/sheet.ts dialog common`. */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp, { type OverlayOptions } from 'sharp';
import { type Drawing, svgOf } from './art/drawing';
import { letters } from './art/lettering';
import { pictures } from './art/pictures';
import { rootFolder } from './pack/paths';
import { paint } from './pack/pictures';

const WIDTH = 1600;
const MOST = 420;
const LABEL = 18;

async function tile(name: string, picture: () => Drawing) {
  const { svg, width, height } = svgOf(picture);
  const shrink = Math.min(1, MOST / width, MOST / height);
  const input = await paint(svg, width, height, shrink);
  const size = await sharp(input).metadata();
  return {
    input,
    name: `${name.replace('.png', '')} ${width}x${height}`,
    width: size.width,
    height: size.height,
  };
}

/** Lays the pictures out in rows, with their names beneath. */
async function sheet(folder: string, only?: string) {
  if (!pictures[folder]) return tellFolders(folder);
  const chosen = Object.entries(pictures[folder]).filter(([name]) => !only || new RegExp(only).test(name));
  const tiles = await Promise.all(chosen.map(([name, picture]) => tile(name, picture)));
  let [x, y, row] = [10, 10, 0];
  const layers: OverlayOptions[] = [];
  let labels = '';
  for (const { input, name, width, height } of tiles) {
    const room = Math.max(width, name.length * 7) + 14;
    if (x + room > WIDTH) [x, y, row] = [10, y + row + LABEL + 12, 0];
    layers.push({ input, left: x, top: y });
    labels += letters(name, x, y + height + 14, 12, { font: 'text', fill: '#123', left: true });
    x += room;
    row = Math.max(row, height);
  }
  const height = y + row + LABEL + 12;
  const text = Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${height}">${labels}</svg>`,
  );
  const file = join(rootFolder, 'shots', `art-${folder.replaceAll('/', '-')}.png`);
  mkdirSync(join(rootFolder, 'shots'), { recursive: true });
  await sharp({ create: { width: WIDTH, height, channels: 4, background: '#9cc9dd' } })
    .composite([...layers, { input: text, left: 0, top: 0 }])
    .png()
    .toFile(file);
  console.log(file);
}

function tellFolders(asked: string) {
  console.error(`There is no folder "${asked}". There are: ${Object.keys(pictures).sort().join(', ')}`);
  process.exitCode = 1;
}

for (const request of process.argv.slice(2)) {
  const [folder, only] = request.split(':');
  await sheet(folder, only);
}
