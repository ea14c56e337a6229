/*
 * Places the small pictures of a folder on shared PNG pages and records where each one lies.
 * `layOut` reads only names and sizes, so it can plan pages before anything is drawn; it leaves
 * the test of `fitsAtlas` to its caller. `makeAtlas` follows the same plan with rendered pictures,
 * fills in the frames and has `made` paint the pages.
 */
import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';
import type { AtlasFile } from '../../src/engine/formats';
import { paintApart } from './painters';
import type { Made, Rendered, Sketch } from './pictures';

const PAGE = 2048;
/** Between pictures, so that none shows at the rim of another. */
const GAP = 4;

/** Larger pictures are loaded by themselves: in design units. */
export const fitsAtlas = ({ width, height, scale, alone }: Sketch) =>
  !alone && scale === 2 && width * height <= 4 * 330 * 330 && Math.max(width, height) <= 2 * 520;

/** Puts the small pictures of a folder on as few pages as they need. */
export function layOut<Picture extends Sketch>(folder: string, pictures: Picture[]) {
  const packer = new MaxRectsPacker(PAGE, PAGE, GAP, { smart: true, pot: false, square: false, border: GAP });
  // The packer places pictures one by one, so their order shapes the pages. Sorted by name, the
  // same pictures give the same layout in whatever order they come.
  const byName = [...pictures].sort((a, b) => (a.name < b.name ? -1 : 1));
  for (const picture of byName) packer.add(picture.width, picture.height, picture);
  return packer.bins.map(({ width, height, rects }, page) => ({
    path: `res/atlas/${folder}${page || ''}.png`,
    width,
    height,
    layers: rects.map(({ x, y, data }) => ({ picture: data as Picture, x, y })),
  }));
}

export async function makeAtlas(folder: string, pictures: Rendered[], made: Made) {
  const atlas: AtlasFile = { pages: [], frames: {} };
  const pages: Record<string, Uint8Array> = {};
  await Promise.all(
    layOut(folder, pictures).map(async ({ path, width, height, layers }, page) => {
      atlas.pages[page] = path;
      for (const { picture, x, y } of layers)
        atlas.frames[picture.name] = { page, x, y, w: picture.width, h: picture.height };
      // Sizes, positions and contents decide the pixels; names don't, so a renamed picture that
      // keeps its place needs no new page.
      const key = JSON.stringify([width, height, layers.map(({ x, y }) => [x, y])]);
      pages[path] = await made.get(['page 3', key, ...layers.map(({ picture }) => picture.content)], () => {
        const placed = layers.map(({ picture, x, y }) => ({
          input: Buffer.from(picture.content),
          left: x,
          top: y,
        }));
        return paintApart('page', width, height, placed);
      });
    }),
  );
  return { atlas, pages };
}
