/*
 * Draws the head of a pet with changeable eyes and mouth, and a paw in the same fur colours.
 * petMood takes the head from the pet's figure and lays the parts of the mood over it, at the
 * places that FACES gives. Eyes are drawn in a small unit of their own and enlarged by EYE_SIZE,
 * while mouths use the units of the face. The figures are built at the first call of petMood and
 * kept for later ones.
 */
import { pets } from '../skeletons/creatures/pets';
import { EYE } from '../skeletons/faces';
import type { Figure } from '../skeletons/figure';
import { fade, group, tag } from './drawing';
import { emoji } from './emoji';

/** Where the face of a pet is, 128 wide and high around 0, and its colours. */
interface Face {
  /**
   * The key of the pet in the record that pets() returns.
   */
  figure: string;
  /**
   * The distance of each eye from the middle line; petMood mirrors x for the other eye.
   */
  eyes: { x: number; y: number };
  iris: string;
  /** The colour around the mouth. */
  muzzle: string;
  mouthY: number;
  line: string;
  fur: [string, string];
}

/**
 * With satisfies the entries are checked as faces, yet the three names stay known to PetName; a
 * plain Record type would widen them to any string.
 */
const FACES = {
  fox: {
    figure: 'huli01',
    eyes: { x: 20.8, y: 3.2 },
    iris: '#ff6fae',
    muzzle: '#fff1f5',
    mouthY: 41,
    line: '#5a2a3c',
    fur: ['#ffb3a4', '#f0708c'],
  },
  tiger: {
    figure: 'leidian01',
    eyes: { x: 21.2, y: 1.6 },
    iris: '#ff9a2e',
    muzzle: '#fff5da',
    mouthY: 40,
    line: '#5a3a2a',
    fur: ['#ffd45e', '#f29a1f'],
  },
  dragon: {
    figure: 'long01',
    eyes: { x: 21.6, y: -2.4 },
    iris: '#3fd0ff',
    muzzle: '#e2f5ff',
    mouthY: 43,
    line: '#33475f',
    fur: ['#a9e6ff', '#3f94e6'],
  },
} satisfies Record<string, Face>;

export type PetName = keyof typeof FACES;

/**
 * Units of the face for one unit of an eye: an eye 2 high becomes 24.8 high on a face of 128.
 */
const EYE_SIZE = 12.4;

/**
 * Widths grow with the group around the line: 0.4 in an eye becomes about 5 on the face, while
 * mouths give theirs at full size.
 */
const line = (d: string, width: number, stroke: string) =>
  tag('path', {
    d,
    fill: 'none',
    stroke,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
  });

const DARK = '#2a1830';
const tear = (side: number) =>
  tag('path', {
    d: `M${side * -0.5} .7 Q${side * -1.3} 2.9 ${side * 0.1} 2.9 Q${side * 1.3} 2.9 ${side * 0.5} .7 Z`,
    fill: fade(['#c8f0ff', '#5fc4ff']),
  });

/** One eye, 2 high, with its middle at 0; `side` is 1 at the left. */
const EYES = {
  open: EYE.open,
  glad: EYE.glad,
  hurt: EYE.hurt,
  // The left eye stays open and the right one closes in a smile.
  wink: (iris: string, side: number) => (side > 0 ? EYE.open(iris, side) : EYE.glad(iris, side)),
  love: () => emoji('red-heart', 0, 0, 2.5),
  star: () => emoji('star', 0, 0, 2.7),
  asleep: () => line('M-.85 -.1 Q0 .8 .85 -.1', 0.4, DARK),
  cry: (_: string, side: number) => line('M-.85 -.1 Q0 .8 .85 -.1', 0.4, DARK) + tear(side),
  // The brow rises towards the nose: from -1.25 at its outer end to -1.75 at the inner one, on
  // both sides, as side mirrors x.
  sad: (iris: string, side: number) =>
    EYE.open(iris, side) + line(`M${-0.9 * side} -1.25 L${0.6 * side} -1.75`, 0.36, DARK),
  // The other way round: the brow falls towards the nose, from -1.75 to -0.95.
  angry: (iris: string, side: number) =>
    EYE.open(iris, side) + line(`M${-0.9 * side} -1.75 L${0.9 * side} -0.95`, 0.46, DARK),
  wide: () =>
    tag('circle', { r: 1.15, fill: '#fff', stroke: DARK, 'stroke-width': 0.2 }) +
    tag('circle', { r: 0.42, fill: DARK }),
  dizzy: () =>
    line('M0 0 Q.3 -.35 .5 0 Q.5 .6 -.1 .6 Q-.8 .5 -.75 -.2 Q-.5 -1 .3 -.95 Q1.1 -.7 1 .3', 0.26, DARK),
};

type Eyes = keyof typeof EYES;

/** Around 0, 34 wide. */
const MOUTHS = {
  laugh: (color: string) =>
    tag('path', { d: 'M-15 -7 Q0 -3 15 -7 Q14 13 0 13 Q-14 13 -15 -7 Z', fill: '#a8324e' }) +
    tag('path', { d: 'M-9 8 Q0 0 9 8 Q5 12.5 0 12.5 Q-5 12.5 -9 8 Z', fill: '#ff8fa0' }) +
    line('M-15 -7 Q0 -3 15 -7', 3, color),
  sad: (color: string) => line('M-10 6 Q0 -5 10 6', 3.6, color),
  wail: () => tag('path', { d: 'M-12 10 Q-12 -7 0 -7 Q12 -7 12 10 Q0 5 -12 10 Z', fill: '#a8324e' }),
  oh: () => tag('ellipse', { cy: 2, rx: 7, ry: 9, fill: '#a8324e' }),
  flat: (color: string) => line('M-9 2 H9', 3.6, color),
  tongue: (color: string) =>
    tag('path', { d: 'M-3 -1 H9 V9 Q9 15 3 15 Q-3 15 -3 9 Z', fill: '#ff7f93' }) +
    line('M-12 -3 Q0 5 12 -3', 3.4, color),
};

type Mouth = keyof typeof MOUTHS;

let figures: Record<string, Figure> | undefined;

/** The head of a pet in some mood, with its middle at x, y. Without a mouth given it has its own glad one. */
export function petMood(
  name: PetName,
  x: number,
  y: number,
  size: number,
  eyes: Eyes,
  mouth?: Mouth,
  turn = 0,
) {
  // Shared by all pets, so the figures are built just once.
  figures ??= pets();
  const { figure, eyes: at, iris, muzzle, mouthY, line: color } = FACES[name];
  // The order matters: the head lies lowest, and a patch in the muzzle colour hides its own mouth
  // before another is drawn there.
  return group(
    { x, y, scale: size / 128, turn },
    figures[figure].parts.head.draw(),
    ...[1, -1].map((side) => group({ x: -side * at.x, y: at.y, scale: EYE_SIZE }, EYES[eyes](iris, side))),
    mouth
      ? tag('ellipse', { cy: mouthY, rx: 19, ry: 10, fill: muzzle }) +
          group({ y: mouthY }, MOUTHS[mouth](color))
      : '',
  );
}

/** A paw that is held up, or lies on something. */
export const paw = (name: PetName, x: number, y: number, size: number, turn = 0) => {
  // The middle toe, at 0, sits higher than its neighbours, at -9 instead of -6.
  const [light, full] = FACES[name].fur;
  return group(
    { x, y, scale: size / 40, turn },
    tag('path', { d: 'M-15 2 Q-16 -17 0 -17 Q16 -17 15 2 L12 26 H-12 Z', fill: fade([light, full]) }),
    tag('ellipse', { cy: 3, rx: 7, ry: 5.5, fill: '#fff', opacity: 0.75 }),
    ...[-8, 0, 8].map((toe) =>
      tag('circle', { cx: toe, cy: toe ? -6 : -9, r: 3, fill: '#fff', opacity: 0.75 }),
    ),
  );
};
