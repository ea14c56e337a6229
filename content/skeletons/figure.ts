import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';
import type { SkeletonAnimation, SkeletonBone, SkeletonFile, SkeletonSlot } from '../../src/engine/formats';
import { type Drawing, drawing, tag } from '../art/drawing';
import type { Files } from '../files';

/** A piece of a figure, drawn around the joint that it turns on. */
export interface Part {
  /** What the drawing covers: left, top, width, height. */
  box: [left: number, top: number, width: number, height: number];
  draw: () => string;
  /** Less than 1: the part is drawn smaller than it is shown, for soft things and things shown small. */
  detail?: number;
}

/** Shows a part on a bone of the same name, unless it says otherwise. */
export interface Place {
  name: string;
  bone?: string;
  /** Null: the place is empty until an animation or a skin fills it. */
  part?: string | null;
  /** The part whose place the drawing takes when there is none to start with. */
  like?: string;
}

/** A figure as it is written down: its parts are drawn when they are packed. */
export interface Figure {
  parts: Record<string, Part>;
  bones: SkeletonBone[];
  /** From back to front. */
  places: Place[];
  animations: Record<string, SkeletonAnimation>;
  skins?: SkeletonFile['skins'];
  /** Pixels a unit: 1 for figures that are always shown at half their size or less. */
  scale?: 1 | 2;
  quality?: number;
}

const GAP = 3;

/** Width and height on the picture of the figure, before that is enlarged. */
const room = ({ box, detail = 1 }: Part) => [Math.ceil(box[2] * detail), Math.ceil(box[3] * detail)];

/** Where every part lies on the picture of the figure. */
function layOut(parts: Record<string, Part>) {
  const packer = new MaxRectsPacker(2048, 2048, GAP, { smart: true, pot: false, square: false, border: GAP });
  for (const [name, part] of Object.entries(parts)) {
    const [width, height] = room(part);
    packer.add(width, height, name);
  }
  if (packer.bins.length !== 1) throw new Error('its parts do not fit on one picture');
  const [{ width, height, rects }] = packer.bins;
  return { width, height, rects: rects.map(({ x, y, data }) => ({ x, y, name: data as string })) };
}

function sheet({ parts, scale, quality = 80 }: Figure): Drawing {
  const { width, height, rects } = layOut(parts);
  const pieces = rects.map(({ x, y, name }) => {
    const [left, top, wide, high] = parts[name].box;
    const { detail = 1 } = parts[name];
    const size = { width: wide * detail, height: high * detail };
    return tag('svg', { x, y, ...size, viewBox: `${left} ${top} ${wide} ${high}` }, parts[name].draw());
  });
  return { ...drawing(width, height, ...pieces), scale, quality };
}

function skeleton({ parts, bones, places, animations, skins, scale = 2 }: Figure): SkeletonFile {
  const { rects } = layOut(parts);
  const regions = rects.map(({ x, y, name }) => {
    const { box, detail = 1 } = parts[name];
    return [name, [x, y, box[2] * detail, box[3] * detail].map((value) => Math.round(value * scale))];
  });
  const slots = places.map(({ name, bone = name, part = name, like = part ?? name }): SkeletonSlot => {
    const { box, detail = 1 } = parts[like];
    const [left, top, width, height] = box;
    return {
      name,
      bone,
      ...(part ? { part } : {}),
      ...(detail === 1 ? {} : { scaleX: 1 / detail, scaleY: 1 / detail }),
      x: left + width / 2,
      y: top + height / 2,
    };
  });
  return { parts: Object.fromEntries(regions), bones, slots, ...(skins ? { skins } : {}), animations };
}

/** The two files of a figure, under the path that the game asks for. */
export const filesOfFigure = (path: string, figure: Figure): Files => ({
  [`${path}.sk`]: skeleton(figure),
  [`${path}.png`]: () => sheet(figure),
});

export const skeletonOf = skeleton;
export const sheetOf = sheet;

/** The figure as it stands when nothing moves, around its place. Some places may show other parts, or none. */
export function portrait(
  { parts, bones, places }: Figure,
  changed: Record<string, string | null> = {},
): string {
  const placed = new Map<string, string>();
  for (const { name, parent, x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 } of bones)
    placed.set(
      name,
      `${(parent && placed.get(parent)) ?? ''} translate(${x} ${y}) rotate(${rotation}) scale(${scaleX} ${scaleY})`,
    );
  return places
    .map(({ name, bone = name, part: own = name }) => {
      const part = name in changed ? changed[name] : own;
      return part ? tag('g', { transform: placed.get(bone) }, parts[part].draw()) : '';
    })
    .join('');
}
