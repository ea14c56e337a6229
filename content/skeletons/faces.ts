import { glow, group, tag } from '../art/drawing';
import { emoji, type Look } from '../art/emoji';
import { SHAPES, shapeBounds } from '../art/emojiBounds';
import type { Part } from './figure';

/** Where the eyes are in a drawing of the emoji set, in its 32 units, and how large our eyes become. */
export interface Eyes {
  at: [x: number, y: number][];
  /** Half the height of our eyes. */
  size: number;
  /**
   * The places of the drawing's own eyes, if they are elsewhere, and half the width and height of the part that is
   * taken away.
   */
  old?: [x: number, y: number][];
  clear?: [number, number];
  iris?: string;
  /** The colour of closed eyes, when the face is dark. */
  lid?: string;
  /** Soft and shining unless it says otherwise. */
  kind?: 'goofy' | 'cheeky' | 'lamp';
}

/** The drawing without its eyes: every shape that lies wholly where they are is left out. */
function blind(svg: string, { at, old = at, clear = [1.6, 2.4] }: Eyes) {
  const [shapes, ...rest] = svg.split('<defs>');
  const left = shapes.replace(SHAPES, (element) => {
    const [x0, y0, x1, y1] = shapeBounds(element);
    const within = old.some(
      ([x, y]) => x0 > x - clear[0] && x1 < x + clear[0] && y0 > y - clear[1] && y1 < y + clear[1],
    );
    return within ? '' : element;
  });
  return [left, ...rest].join('<defs>');
}

/** A head whose eyes are parts of their own, with its middle at 0. */
export function head(pic: string, size: number, eyes: Eyes, look?: Look): Part {
  const half = size / 2;
  return { box: [-half, -half, size, size], draw: () => blind(emoji(pic, 0, 0, size, look), eyes) };
}

type Mood = 'open' | 'glad' | 'hurt';

const LID = { fill: 'none', stroke: '#3a2030', 'stroke-linecap': 'round', 'stroke-linejoin': 'round' };

/** One eye, 2 high, with its middle at 0. */
export const EYE: Record<Mood, (iris: string, side: number) => string> = {
  open: (iris) =>
    tag('ellipse', { rx: 0.78, ry: 1, fill: '#2a1830' }) +
    tag('ellipse', { cy: 0.42, rx: 0.56, ry: 0.46, fill: glow([`${iris}/0.95`, `${iris}/0.1`]) }) +
    tag('circle', { cx: -0.22, cy: -0.4, r: 0.32, fill: '#fff' }) +
    tag('circle', { cx: 0.3, cy: 0.34, r: 0.15, fill: '#fff', opacity: 0.9 }),
  glad: () => tag('path', { d: 'M-.85 .35 Q0 -1 .85 .35', 'stroke-width': 0.42, ...LID }),
  hurt: (_, side) =>
    tag('path', {
      d: `M${-0.6 * side} -.6 L${0.6 * side} 0 L${-0.6 * side} .6`,
      'stroke-width': 0.4,
      ...LID,
    }),
};

/** Open eyes of other kinds: white balls with small pupils, and those of machines. */
const goofy = (_: string, side: number) =>
  tag('circle', { r: 1, fill: '#fff', stroke: '#2a1830', 'stroke-width': 0.12 }) +
  tag('circle', { cx: 0.22 * side, cy: 0.08, r: 0.52, fill: '#2a1830' }) +
  tag('circle', { cx: 0.22 * side - 0.17, cy: -0.1, r: 0.19, fill: '#fff' });

const OTHER = {
  goofy,
  /** Eyes that are up to something: the brows lean towards the nose. */
  cheeky: (iris: string, side: number) =>
    goofy(iris, side) +
    tag('path', {
      d: 'M-.88 -1.58 Q.1 -1.6 .76 -1.16',
      stroke: '#2a1830',
      'stroke-width': 0.42,
      'stroke-linecap': 'round',
      fill: 'none',
      transform: `scale(${side} 1)`,
    }),
  lamp: (iris: string) =>
    tag('rect', { x: -0.62, y: -1, width: 1.24, height: 2, rx: 0.6, fill: iris }) +
    tag('rect', { x: -0.34, y: -0.72, width: 0.4, height: 0.8, rx: 0.2, fill: '#fff', opacity: 0.85 }),
};

/** Both eyes of a head of that size, around the middle between them, for each mood. */
export function eyeParts(
  { at, size, kind, iris = '#9a6bf0', lid = LID.stroke }: Eyes,
  headSize: number,
): Record<string, Part> {
  const unit = headSize / 32;
  const [x, y] = middle({ at, size });
  const reach = Math.max(...at.map(([ex]) => Math.abs(ex - x))) * unit + size * unit * 1.15;
  const high =
    Math.max(...at.map(([, ey]) => Math.abs(ey - y))) * unit + size * unit * (kind === 'cheeky' ? 1.9 : 1.2);
  const open = kind ? OTHER[kind] : EYE.open;
  // A creature that shows one eye looks to the left.
  const side = (ex: number) => (at.length > 1 && ex <= x ? 1 : -1);
  const parts = (['open', 'glad', 'hurt'] as const).map((mood): [string, Part] => [
    `eyes-${mood}`,
    {
      box: [-reach, -high, reach * 2, high * 2],
      draw: () =>
        at
          .map(([ex, ey]) =>
            group(
              { x: (ex - x) * unit, y: (ey - y) * unit, scale: size * unit },
              mood === 'open' ? open(iris, side(ex)) : EYE[mood](iris, side(ex)).replaceAll(LID.stroke, lid),
            ),
          )
          .join(''),
    },
  ]);
  return Object.fromEntries(parts);
}

const middle = ({ at }: Eyes) =>
  [0, 1].map((axis) => at.reduce((sum, eye) => sum + eye[axis], 0) / at.length);

/** The place of the eyes on a head of that size, from its middle. */
export function eyePlace(eyes: Eyes, headSize: number) {
  const [x, y] = middle(eyes);
  return { x: ((x - 16) * headSize) / 32, y: ((y - 16) * headSize) / 32 };
}
