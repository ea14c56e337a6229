import type { SkeletonBone } from '../../../src/engine/formats';
import { define, group, tag } from '../../art/drawing';
import type { Part } from '../figure';
import { beats, type Moves, sway } from '../motion';

type Place = [x: number, y: number];

/** A piece of a drawing that turns by itself: a tail, a claw, a head. All in the 32 units of the drawing. */
export interface Limb {
  joint: Place;
  /** The corners of the cut around it. */
  cut: Place[];
  /** Degrees to each side while it rests. */
  swing: number;
  /** The eyes of the drawing are on it. */
  hasEyes?: boolean;
  /** How far the limb goes on behind the body, where that is wide enough to hide it. */
  hidden?: number;
  /** Takes the place of what is cut out. Its joint is at 0. */
  part?: Part;
}

/** The limb goes on behind the body, a little all along the cut and more at its joint, so that no gap opens. */
const SEAM = 0.35;
const JOINT = 2.2;

/** The drawing is as large as `size`, with its middle at 0. */
function masked(size: number, drawing: string, ...shapes: string[]) {
  const scale = size / 32;
  const content = group({ x: -size / 2, y: -size / 2, scale }, ...shapes);
  const box = { x: -size, y: -size, width: 2 * size, height: 2 * size, maskUnits: 'userSpaceOnUse' };
  const mask = `url(#${define((id) => tag('mask', { id, ...box }, content))})`;
  return tag('g', { mask }, drawing);
}

const outline = ({ cut }: Limb) => `M${cut.map((place) => place.join(' ')).join('L')}Z`;

/** The drawing without its limbs. */
export const bodyWithout = (limbs: Limb[], body: Part): Part => ({
  ...body,
  draw: () =>
    masked(
      body.box[2],
      body.draw(),
      tag('rect', { x: -4, y: -4, width: 40, height: 40, fill: '#fff' }),
      ...limbs.map((limb) => tag('path', { d: outline(limb), fill: '#000' })),
    ),
});

/** The limb alone, around its joint. */
export function limbPart(limb: Limb, body: Part): Part {
  const size = body.box[2];
  const unit = size / 32;
  const [x, y] = limb.joint;
  const [xs, ys] = [0, 1].map((axis) => [
    ...limb.cut.map((place) => place[axis]),
    limb.joint[axis] - JOINT,
    limb.joint[axis] + JOINT,
  ]);
  const { hidden = SEAM } = limb;
  const [left, top] = [Math.min(...xs) - hidden, Math.min(...ys) - hidden];
  const [right, bottom] = [Math.max(...xs) + hidden, Math.max(...ys) + hidden];
  const line = { stroke: '#fff', 'stroke-width': hidden * 2, 'stroke-linejoin': 'round' };
  return {
    box: [(left - x) * unit, (top - y) * unit, (right - left) * unit, (bottom - top) * unit],
    draw: () =>
      group(
        { x: (16 - x) * unit, y: (16 - y) * unit },
        masked(
          size,
          body.draw(),
          tag('path', { d: outline(limb), fill: '#fff', ...line }),
          tag('circle', { cx: x, cy: y, r: JOINT, fill: '#fff' }),
        ),
      ),
  };
}

export const limbBone = ({ joint: [x, y] }: Limb, name: string, size: number): SkeletonBone => ({
  name,
  parent: 'body',
  x: ((x - 16) * size) / 32,
  y: ((y - 16) * size) / 32,
});

/** Sways for the whole of a loop. */
export const resting = ({ swing }: Limb, lasts: number): Moves[string] => ({
  rotation: sway(lasts, swing, { times: 2, late: 0.1 }),
});

/** Draws back and flings out, or is thrown about. */
export const flung = ({ swing }: Limb, times: number[]): Moves[string] =>
  beats(times, { rotation: [0, -1.8 * swing, 2.4 * swing, -swing, 0] });
