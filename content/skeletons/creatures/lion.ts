/*
 * Builds the lion on the shared creature rig and then gives it a jointed tail that the rig does
 * not have. The rig receives the limbs, the wings, a muzzle and the moves; `lion()` afterwards
 * adds the tail's bones, places and parts to the result. The moves already speak of those bones by
 * name, so the names in `links` tie bones, places and animations together. Muzzles are swapped by
 * name during the attack and the injury.
 */
import type { SkeletonAnimation } from '../../../src/engine/formats';
import { fade, group, line, tag } from '../../art/drawing';
import type { Figure, Part } from '../figure';
import { beats, meanwhile, sway } from '../motion';
import { creature, type Worn } from '../rigs/creature';
import { hurt, idle, stomp } from '../rigs/creatureMoves';
import { CREAM, dismay, eyes, FUR, head, roar, shut } from './lionHead';
import { paw } from './paw';
import { noTail } from './tails';

type Colors = [string, string];

const SKIN: Colors = ['#c99bf5', '#7a4cc0'];
const SHELL: Colors = ['#ff9c7a', '#b23364'];

const body: Part = {
  box: [-44, -80, 88, 86],
  draw: () =>
    tag('path', {
      d: 'M0 -76 Q26 -76 35 -46 Q44 -16 34 -5 Q24 3 0 3 Q-24 3 -34 -5 Q-44 -16 -35 -46 Q-26 -76 0 -76 Z',
      fill: fade(FUR),
    }) + tag('ellipse', { cx: 4, cy: -26, rx: 24, ry: 25, fill: fade(CREAM) }),
};

const claws = (...places: [number, number][]) =>
  places
    .map(([x, y]) =>
      tag('path', {
        d: 'M-3 0 H3 Q2.6 5 0 8 Q-2.6 5 -3 0 Z',
        fill: '#fff',
        transform: `translate(${x} ${y})`,
      }),
    )
    .join('');

const arm: Part = {
  box: [-18, -11, 36, 54],
  // The claws come first, so the paw covers their roots and only the tips look out: they end at y
  // 40 and 42, while the paw ends at 36.
  draw: () =>
    claws([-8, 32], [0, 34], [8, 32]) +
    tag('path', {
      d: 'M-10 0 Q-10 -9 0 -9 Q10 -9 11 2 L14 18 Q17 35 0 36 Q-17 35 -14 18 Z',
      fill: fade(FUR),
    }) +
    line('M-4.5 28 V33 M4.5 28 V33', 2.4, '#c9702a'),
};

/** Skin between bones, of the side that looks away from the opponent. */
const wing: Part = {
  box: [-146, -104, 156, 138],
  // Three pieces of skin come first and the bones are drawn over the seams between them, so the
  // lines have to keep to the edges of the skin.
  draw: () =>
    tag('path', { d: 'M4 10 C-8 -30 -30 -64 -66 -84 Q-66 -30 -58 28 Q-38 -4 4 10 Z', fill: fade(SKIN) }) +
    tag('path', {
      d: 'M-66 -84 Q-96 -30 -102 18 Q-84 -4 -58 28 Q-52 -40 -66 -84 Z',
      fill: fade(['#b483f2', '#6a3db4']),
    }) +
    tag('path', {
      d: 'M-66 -84 C-100 -78 -132 -50 -140 -12 Q-118 -20 -102 18 Q-84 -40 -66 -84 Z',
      fill: fade(SKIN),
    }) +
    line('M2 8 C-8 -30 -30 -64 -66 -84 C-100 -78 -130 -52 -139 -14', 8, fade(['#ecd6ff', '#a874ea'])) +
    line('M-66 -84 Q-92 -34 -101 14 M-66 -84 Q-64 -30 -58 24', 5, fade(['#ecd6ff', '#8f5ed6'])) +
    tag('path', { d: 'M-72 -80 Q-80 -90 -76 -102 Q-62 -98 -59 -84 Z', fill: '#fff2dc' }),
};

/**
 * Both wings reuse one drawing, so each box has to be worked out anew for its scale: for `wingL`,
 * -146 × 0.82 = -119.7, rounded outwards to -120. The negative `scaleX` of `wingR` turns it to the
 * other side and makes it narrower.
 */
const wings: Worn[] = [
  {
    name: 'wingL',
    on: 'back',
    behind: true,
    x: -26,
    y: -34,
    part: { box: [-120, -86, 130, 114], draw: () => group({ scale: 0.82 }, wing.draw()) },
  },
  {
    name: 'wingR',
    on: 'back',
    behind: true,
    x: 32,
    y: -46,
    rotation: -4,
    part: { box: [-8, -92, 84, 120], draw: () => group({ scaleX: -0.5, scale: 0.88 }, wing.draw()) },
  },
];

const link: Part = {
  box: [-16, -28, 32, 36],
  // The joint is at the origin and the shape reaches from about y 6 up to -24. That is longer than
  // the 21 between two bones, so neighbours overlap and no gap opens when the tail bends.
  draw: () =>
    tag('path', {
      d: 'M-9 4 Q-15 -8 -13 -19 Q0 -29 13 -19 Q15 -8 9 4 Q0 8 -9 4 Z',
      fill: fade(SHELL, 'right'),
    }) + tag('path', { d: 'M-13 -19 Q0 -29 13 -19 L13 -15 Q0 -23 -13 -15 Z', fill: '#ffc9a8' }),
};

const sting: Part = {
  box: [-22, -58, 50, 64],
  draw: () =>
    tag('path', {
      d: 'M-11 -22 C-9 -46 6 -55 24 -54 C14 -46 12 -34 13 -20 Z',
      fill: fade(['#5b2590', '#cc4a9c']),
    }) +
    line('M-5 -30 C-3 -41 4 -46 10 -49', 3, '#f0a0dc') +
    tag('path', {
      d: 'M0 4 C-17 4 -21 -12 -16 -21 C-9 -32 9 -32 16 -21 C21 -12 17 4 0 4 Z',
      fill: fade(SHELL, 'right'),
    }) +
    tag('ellipse', { cx: -6, cy: -17, rx: 4.5, ry: 6, fill: '#fff', opacity: 0.5 }),
};

/** How far each link bends from the one before. */
const BENDS = [-14, 10, 32, 38, 34, 20];
/**
 * Gives `link0` to `link5`. Bones, places and moves all take their names from here, but the poses
 * are written by hand with six numbers each, so another bend in `BENDS` needs another number in
 * every pose.
 */
const links = BENDS.map((_, i) => `link${i}`);

/** Each link at the same times; `poses` has the bends of all links at each. */
const tail = (times: number[], poses: number[][]) =>
  Object.fromEntries(
    links.map((name, i) => [name, beats(times, { rotation: poses.map((pose) => pose[i]) })]),
  );

/**
 * The first and last pose of the tail in both the attack and the injury, so that each ends as it
 * began.
 */
const REST = [0, 0, 0, 0, 0, 0];
/**
 * Every list of values in `pounce` needs one entry for each of these seven times. The tail has the
 * same pose at 640 and 740, which holds the sting still at its furthest point.
 */
const BEATS = [0, 300, 520, 640, 740, 850, 1100];

/** Roars, leaps, and stings over its own head. */
const pounce: SkeletonAnimation = {
  ...stomp,
  bones: {
    ...stomp.bones,
    armL: beats(BEATS, { rotation: [0, 40, 95, 20, 20, 30, 0] }),
    armR: beats(BEATS, { rotation: [0, -90, -110, -30, -30, -20, 0] }),
    wingL: beats(BEATS, { rotation: [0, -14, 24, -16, -10, 4, 0] }),
    wingR: beats(BEATS, { rotation: [0, 14, -24, 24, 24, -4, 0] }),
    tailBase: beats(BEATS, {
      x: [0, -4, 10, 60, 60, 20, 0],
      y: [0, 4, -4, -10, -10, 0, 0],
      scaleX: [1, 1, 1.1, 1.2, 1.2, 1.1, 1],
      scaleY: [1, 1, 1.1, 1.2, 1.2, 1.1, 1],
    }),
    ...tail(BEATS, [
      REST,
      [-14, -12, -20, -16, -10, 0],
      [-10, -6, -12, -10, -10, -10],
      [44, 22, -2, -16, -26, -14],
      [44, 22, -2, -16, -26, -14],
      [10, 6, 0, 0, 0, 0],
      REST,
    ]),
  },
  slots: {
    muzzle: { part: meanwhile('muzzle', 'roar', 200, 900) },
  },
};
/**
 * The shared move is spread first and the lion's own bones after it, so they win where both name
 * the same bone. In `idle`, `late` grows from 0 for `link0` to 0.4 for `link5`, which sends the
 * sway along the tail like a wave. The tail in `hit` has five times and five poses.
 */
const moves: Record<string, SkeletonAnimation> = {
  idle: {
    ...idle,
    bones: {
      ...idle.bones,
      ...Object.fromEntries(
        links.map((name, i) => [name, { rotation: sway(3200, 2, { times: 2, late: i * 0.08 }) }]),
      ),
      wingL: { rotation: sway(3200, 6, { times: 2 }) },
      wingR: { rotation: sway(3200, -6, { times: 2 }) },
    },
  },
  atk1: pounce,
  hit: {
    ...hurt,
    bones: {
      ...hurt.bones,
      ...tail(
        [0, 110, 300, 600, 800],
        [REST, [-10, -16, -30, -30, -24, 0], [0, 4, 4, 0, 0, 0], [0, -6, -6, 0, 0, 0], REST],
      ),
    },
    slots: {
      ...hurt.slots,
      muzzle: { part: meanwhile('muzzle', 'dismay', 0, 560) },
    },
  },
};

/** A lion with the wings of a bat and the tail of a scorpion. */
export function lion(): Figure {
  const figure = creature(
    {
      head,
      eyes,
      fur: FUR,
      belly: '',
      tail: noTail,
      size: 1.9,
      facing: 'left',
      build: { tall: 1, head: 0.93, arms: 40 },
      limbs: { body, arm, foot: paw(FUR, '#c9702a') },
      worn: [...wings, { name: 'muzzle', on: 'head', part: shut }],
    },
    moves,
  );
  // The place named `tail` must exist: with -1, `toSpliced` would put the links before the last
  // place instead.
  const under = figure.places.findIndex(({ name }) => name === 'tail');
  // `roar` and `dismay` are registered here because the moves ask for them by name. For the first
  // link `links[-1]` is undefined, so it hangs from `tailBase`, and `i && -21` gives 0; the others
  // sit 21 above their parent. The bends add up along the chain to 120 degrees at the sting.
  // `reverse()` puts the sting first and `link0` last.
  return {
    ...figure,
    parts: { ...figure.parts, roar, dismay, link, sting },
    bones: [
      ...figure.bones,
      // Behind the mane, where nobody sees it move.
      { name: 'tailBase', parent: 'back', x: -46, y: -93 },
      ...BENDS.map((rotation, i) => ({
        name: links[i],
        parent: links[i - 1] ?? 'tailBase',
        y: i && -21,
        rotation,
      })),
    ],
    places: figure.places.toSpliced(
      under,
      0,
      // Each link lies over the next.
      ...links.map((name, i) => ({ name, part: i < links.length - 1 ? 'link' : 'sting' })).reverse(),
    ),
  };
}
