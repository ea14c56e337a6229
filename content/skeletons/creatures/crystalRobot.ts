/*
 * Draws a robot overgrown with crystals and gives it its own strike and hit. One crystal()
 * function supplies the crown, the shoulders and the core in the chest, in different sizes and
 * turns. The crown and shoulders are worn pieces with bones of their own, so the strike can scale
 * them while the arms swing. creature() joins the parts and moves, and the open mouth is added
 * afterwards because it is shown only during moves.
 */
import type { SkeletonAnimation } from '../../../src/engine/formats';
import { both, fade, glow, group, line, tag } from '../../art/drawing';
import type { Eyes } from '../faces';
import type { Figure, Part } from '../figure';
import { beats, meanwhile, sway } from '../motion';
import { creature, type Worn } from '../rigs/creature';
import { hurt, idle, stomp } from '../rigs/creatureMoves';
import { noTail } from './tails';

type Colors = [string, string];

/**
 * Pairs run from the light shade to the full one, the order in which crystal() unpacks them.
 */
const SHELL: Colors = ['#ffffff', '#a9c6ee'];
const STEEL: Colors = ['#8fa6d8', '#4a5c9c'];
const GLASS: Colors = ['#2c3a6e', '#161c40'];
const BLUE: Colors = ['#74e4ff', '#2a72e4'];
const PINK: Colors = ['#ff9fe6', '#9a48d6'];

/**
 * The middle of the pair is 16.7, not 16, so the eyes sit slightly to the right. The dark glass,
 * the brows and the chest window are shifted to the right as well.
 */
const eyes: Eyes = {
  at: [
    [12, 14.4],
    [21.4, 14.4],
  ],
  size: 2.9,
  kind: 'lamp',
  iris: '#4fe6ff',
  lid: '#4fe6ff',
};

/** Grows from 0, 0: one side of it lies in the light. */
const crystal = ([light, full]: Colors, x: number, y: number, high: number, turn: number) => {
  // Half the width of the base. Everything scales with the height: a crystal 68 high is about 14.3
  // to either side at the base, 16.4 at the shoulder, and has its shoulder about 42 up.
  const wide = high * 0.21;
  const shoulder = -high * 0.62;
  // The outline has its base at 0, 0 and its tip straight up, so the group turns the crystal about
  // its root. A positive turn leans it to the right.
  return group(
    { x, y, turn },
    tag('path', {
      d: `M${-wide} 0 L${-wide * 1.15} ${shoulder} L0 ${-high} L${wide * 1.15} ${shoulder} L${wide} 0 Z`,
      fill: fade([light, full]),
      stroke: fade([light, full]),
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
    tag('path', {
      d: `M${-wide} 0 L${-wide * 1.15} ${shoulder} L0 ${-high} L${-wide * 0.1} ${shoulder * 0.86} L${-wide * 0.15} 0 Z`,
      fill: '#fff',
      opacity: 0.45,
    }),
  );
};

const head: Part = {
  box: [-72, -58, 144, 114],
  // The side pieces come first and the shell hides their inner halves: the right one runs from 48
  // to 68 and the shell ends at 58.
  draw: () =>
    both((side) =>
      tag('rect', { x: side * 58 - 10, y: -18, width: 20, height: 38, rx: 9, fill: fade(STEEL) }),
    ) +
    tag('rect', { x: -58, y: -52, width: 116, height: 104, rx: 42, fill: fade(SHELL) }) +
    tag('ellipse', { cx: 8, cy: -38, rx: 36, ry: 11, fill: glow(['#fff', '#fff/0']) }) +
    tag('rect', { x: -43, y: -31, width: 94, height: 64, rx: 28, fill: fade(GLASS) }) +
    tag('path', {
      d: 'M-32 -12 Q-30 -24 -16 -25 H8 Q-18 -18 -24 4 Q-32 2 -32 -12 Z',
      fill: '#fff',
      opacity: 0.13,
    }) +
    // Brows, up to something.
    both((side) => line(`M${3 + side * 9} -18 L${3 + side * 27} -24`, 4.5, '#4fe6ff')),
};

/**
 * Both mouths use this box because the moves swap one for the other in the same slot.
 */
const MOUTH: Part['box'] = [-22, 12, 52, 20];
const smirk: Part = { box: MOUTH, draw: () => line('M-8 19 Q6 27 18 17', 4.5, '#4fe6ff') };

const shout: Part = {
  box: MOUTH,
  draw: () => line('M-12 18 L-6 25 L0 18 L6 25 L12 18 L18 25 L22 19', 4.5, '#ff7ad0'),
};

const crown: Worn = {
  name: 'crown',
  on: 'head',
  y: -46,
  behind: true,
  part: {
    box: [-66, -62, 132, 88],
    // From the outside in, so that the tall middle crystal overlaps its neighbours. Its tip is at
    // 10 - 68 = -58, just inside the box top of -62; a taller one needs a larger box.
    draw: () =>
      crystal(PINK, -32, 10, 48, -40) +
      crystal(PINK, 32, 10, 48, 40) +
      crystal(BLUE, -15, 8, 58, -18) +
      crystal(BLUE, 16, 8, 54, 20) +
      crystal(BLUE, 0, 10, 68, 0),
  },
};

const shoulders: Worn = {
  name: 'shoulders',
  on: 'back',
  behind: true,
  part: {
    box: [-84, -50, 168, 80],
    // The turn is signed along with x, so the two sides fan outwards. At 84 degrees the pink
    // crystals lie almost flat and reach about 74 from the middle.
    draw: () =>
      both(
        (side) => crystal(PINK, side * 24, 12, 50, side * 84) + crystal(BLUE, side * 24, 2, 62, side * 56),
      ),
  },
};

const body: Part = {
  box: [-46, -80, 92, 86],
  // The core stands from -21 to -48, in the middle of the round window centred on -34. It is
  // painted last, over the glow.
  draw: () =>
    tag('path', {
      d: 'M-18 -74 H18 Q38 -72 40 -46 L38 -16 Q34 3 14 3 H-14 Q-34 3 -38 -16 L-40 -46 Q-38 -72 -18 -74 Z',
      fill: fade(SHELL),
    }) +
    tag('path', { d: 'M-38 -14 H38 Q34 3 14 3 H-14 Q-34 3 -38 -14 Z', fill: fade(STEEL) }) +
    tag('circle', { cx: 3, cy: -34, r: 21, fill: fade(GLASS) }) +
    tag('circle', { cx: 3, cy: -34, r: 20, fill: glow(['#7ff0ff/.9', '#7ff0ff/0']) }) +
    crystal(BLUE, 3, -21, 27, 0),
};

const arm: Part = {
  box: [-20, -13, 40, 58],
  draw: () =>
    tag('path', { d: 'M-10 0 Q-10 -10 0 -10 Q10 -10 11 2 L12 20 H-12 Z', fill: fade(SHELL) }) +
    tag('path', { d: 'M-13 18 H13 Q18 30 13 38 Q0 45 -13 38 Q-18 30 -13 18 Z', fill: fade(STEEL) }) +
    line('M-12 18 H12', 5, '#4fe6ff') +
    line('M-4.5 33 V38 M4.5 33 V38', 2.4, '#2c3a6e'),
};

const foot: Part = {
  box: [-22, -20, 44, 28],
  draw: () =>
    tag('path', {
      d: 'M-16 -16 H12 Q20 -12 20 -2 Q20 6 14 6 H-14 Q-20 6 -20 0 Q-20 -12 -16 -16 Z',
      fill: fade(SHELL),
    }) + tag('path', { d: 'M-20 0 H20 Q20 6 14 6 H-14 Q-20 6 -20 0 Z', fill: STEEL[1] }),
};

/**
 * Each list given to beats() with these times needs six values, one per time. The strike lands at
 * 640, where the left arm has swung from 100 to -10 and the crystals peak at 1.45. The last values
 * return to rest.
 */
const BEATS = [0, 300, 520, 640, 850, 1100];
/** Its crystals shoot up when it strikes. */
const growth = [1, 0.8, 1.1, 1.45, 1.3, 1];

/**
 * The own bones come after those of stomp, so they replace its arm movement and leave its other
 * bones alone. The slots are set whole rather than merged.
 */
const strike: SkeletonAnimation = {
  ...stomp,
  bones: {
    ...stomp.bones,
    armL: beats(BEATS, { rotation: [0, 50, 100, -10, 10, 0] }),
    armR: beats(BEATS, { rotation: [0, -60, -100, -50, -40, 0] }),
    crown: beats(BEATS, { scaleX: growth, scaleY: growth }),
    shoulders: beats(BEATS, { scaleX: growth, scaleY: growth }),
  },
  slots: {
    mouth: { part: meanwhile('mouth', 'shout', 200, 900) },
  },
};

/** Crystals grow on it, and one drives it. */
export function crystalRobot(): Figure {
  const figure = creature(
    {
      head,
      eyes,
      fur: SHELL,
      belly: '',
      tail: noTail,
      size: 2.05,
      build: { tall: 1, head: 1, arms: 38 },
      limbs: { body, arm, foot },
      worn: [shoulders, crown, { name: 'mouth', on: 'head', part: smirk }],
    },
    {
      idle: {
        ...idle,
        bones: { ...idle.bones, crown: { scaleY: sway(3200, 0.04, { around: 1, times: 2, late: 0.2 }) } },
      },
      atk1: strike,
      hit: {
        ...hurt,
        slots: {
          ...hurt.slots,
          mouth: { part: meanwhile('mouth', 'shout', 0, 560) },
        },
      },
    },
  );
  // The strike and the hit ask for 'shout' by name, but no worn piece brings it in. Without this
  // entry the figure would have no such part. The figure and its parts are copied, not changed in
  // place.
  return { ...figure, parts: { ...figure.parts, shout } };
}
