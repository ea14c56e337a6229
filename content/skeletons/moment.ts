import type { Matrix } from 'pixi.js';
import type { SkeletonFile } from '../../src/engine/formats';

// The drawing library looks for a browser.
Object.assign(globalThis, { navigator: globalThis.navigator ?? { userAgent: '' } });
export const { poseBones, valueAt } = await import('../../src/engine/skeleton/pose');

/** A figure with its picture, in pixels. */
export interface Drawn {
  file: SkeletonFile;
  /** PNG. */
  sheet: Buffer;
  width: number;
  height: number;
  /** Pixels a unit. */
  scale: number;
}

/** The picture of a figure, to be put among the definitions of an SVG in which its moments are shown. */
export const defineSheet = ({ sheet, width, height }: Drawn, id: string) =>
  `<image id="${id}" width="${width}" height="${height}" href="data:image/png;base64,${sheet.toString('base64')}"/>`;

/**
 * The figure at a time of an animation, as SVG around its place: each part is its sheet behind a window. Everything
 * stands on the same line, wherever its feet are.
 */
export function moment(
  { file, scale, width, height }: Drawn,
  id: string,
  animation: string,
  time: number,
  isSeen: (slot: string) => boolean = () => true,
) {
  const moves = file.animations[animation];
  const bones = new Map<string, Matrix>();
  poseBones(file.bones, moves, time, bones);
  const drawn = file.slots
    .map(({ name, bone, part, x = 0, y = 0, scaleX = 1, scaleY = 1 }) => {
      const track = moves.slots?.[name];
      const change = track?.part?.findLast(([from]) => from <= time);
      const shown = isSeen(name) && (change ? change[1] : part);
      const matrix = bones.get(bone);
      if (!shown || !matrix) return '';
      const [px, py, w, h] = file.parts[shown];
      const size = { width: (w / scale) * scaleX, height: (h / scale) * scaleY };
      const { a, b, c, d, tx, ty } = matrix;
      const place = `x="${x - size.width / 2}" y="${y - size.height / 2}" width="${size.width}" height="${size.height}"`;
      const window = `<svg ${place} viewBox="${px} ${py} ${w} ${h}" preserveAspectRatio="none">`;
      return `<g opacity="${valueAt(track?.alpha, time, 1)}" transform="matrix(${[a, b, c, d, tx, ty].join(' ')})">${window}<use width="${width}" height="${height}" href="#${id}"/></svg></g>`;
    })
    .join('');
  return `<g transform="translate(0 ${-(file.bones[0].y ?? 0)})">${drawn}</g>`;
}
