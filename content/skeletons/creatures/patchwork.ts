/*
 * Builds a toy bear from patches in different colours on the shared creature rig. Head, body and
 * limbs are drawn here, with dashed strokes as stitches along the seams. The rig takes one arm for
 * both sides, so `patchwork()` swaps the second one in its result. The muzzle is a worn part that
 * is sewn at rest and torn for a while during the attack and the injury.
 */
import { fade, glow, group, line, tag } from '../../art/drawing';
import type { Eyes } from '../faces';
import type { Figure, Part } from '../figure';
import { beats, meanwhile } from '../motion';
import { creature } from '../rigs/creature';
import { hurt, idle, stomp } from '../rigs/creatureMoves';
import { paw } from './paw';
import { noTail } from './tails';

type Colors = [string, string];

const LILAC: Colors = ['#d9c2ff', '#8f68d8'];
const MINT: Colors = ['#c2f7e2', '#4bb79c'];
const PEACH: Colors = ['#ffdcb0', '#f09a6c'];
const CREAM: Colors = ['#fffaf0', '#f7dcc0'];
const THREAD = '#5a3474';

/**
 * Only one place is given, since the button sits where the other eye would be.
 */
const eyes: Eyes = { at: [[21.4, 13.8]], size: 3.5, kind: 'cheeky' };

/** A line with stitches across. */
const seam = (d: string, width = 9, color = THREAD) =>
  line(d, 2, color) +
  tag('path', { d, fill: 'none', stroke: color, 'stroke-width': width, 'stroke-dasharray': '2.6 6.4' });

const ear = (x: number, fur: Colors, inside: string) =>
  tag('circle', { cx: x, cy: -42, r: 19, fill: fade(fur) }) +
  tag('circle', { cx: x * 0.96, cy: -39, r: 11, fill: inside });

const button = () =>
  group(
    { x: -20, y: -9 },
    tag('circle', { r: 14.5, fill: fade(['#ff9ab0', '#c73c6c']) }),
    tag('circle', { r: 10, fill: fade(['#d9486f', '#f77f98']) }),
    line('M-4 -4 L4 4 M4 -4 L-4 4', 3, '#fff2dc'),
  );

const head: Part = {
  box: [-66, -66, 132, 124],
  // The whole head is drawn in lilac and the mint half laid over it. The seam runs back along the
  // inner edge of the mint patch through the same points, so a change to that edge has to be made
  // in both paths. Button and brow come after the seam and the highlight, which would otherwise
  // cross them.
  draw: () =>
    ear(-42, MINT, '#ffb3b8') +
    ear(42, LILAC, PEACH[0]) +
    tag('path', {
      d: 'M0 -51 C34 -51 60 -30 60 4 C60 36 34 53 0 53 C-34 53 -60 36 -60 4 C-60 -30 -34 -51 0 -51 Z',
      fill: fade(LILAC),
    }) +
    tag('path', {
      d: 'M-2 -51 C-36 -50 -60 -30 -60 4 Q-59 14 -56 21 Q-34 20 -14 12 Q0 2 0 -16 Q4 -34 -2 -51 Z',
      fill: fade(MINT),
    }) +
    seam('M-2 -50 Q4 -34 0 -16 Q0 2 -14 12 Q-34 20 -56 21') +
    tag('ellipse', { cx: 22, cy: -30, rx: 28, ry: 17, fill: glow(['#fff/.55', '#fff/0']) }) +
    button() +
    line('M-37 -28 Q-24 -31 -9 -23', 6, THREAD) +
    // A patch on the cheek.
    group(
      { x: 43, y: 20, turn: 14 },
      tag('rect', { x: -11, y: -10, width: 22, height: 20, rx: 5, fill: fade(['#ffe08a', '#f5a84a']) }),
      tag('rect', {
        x: -8,
        y: -7,
        width: 16,
        height: 14,
        rx: 3,
        fill: 'none',
        stroke: '#fff6dc',
        'stroke-width': 1.8,
        'stroke-dasharray': '3.4 2.6',
      }),
    ),
};

/**
 * Shared by both muzzles, so that the swap between them does not shift the picture.
 */
const MUZZLE: Part['box'] = [-28, -2, 62, 56];

const snout = () =>
  tag('ellipse', { cx: 3, cy: 24, rx: 26, ry: 19, fill: fade(CREAM) }) +
  tag('path', {
    d: 'M-8 9 Q3 3 14 9 Q16 14 10 18 Q3 23 -4 18 Q-10 14 -8 9 Z',
    fill: fade(['#7a4a94', '#47265c']),
  }) +
  tag('ellipse', { cx: 0, cy: 10, rx: 4.5, ry: 1.9, fill: '#fff', opacity: 0.6 });

const sewn: Part = {
  box: MUZZLE,
  // The mouth is a seam itself: each dash is 2.6 long along the line and 7.5 wide across it, which
  // makes it look like an upright stitch.
  draw: () => snout() + line('M3 20 V27', 2.4, THREAD) + seam('M-15 27 Q3 39 21 27', 7.5),
};

/** The thread has torn. */
const torn: Part = {
  box: MUZZLE,
  // The jaw lies behind the snout, but the open mouth is drawn after it and covers the lower
  // cheeks. Tongue and teeth follow, or the dark mouth would hide them.
  draw: () =>
    tag('path', { d: 'M-20 22 H26 Q28 51 3 52 Q-22 51 -20 22 Z', fill: fade(CREAM) }) +
    snout() +
    tag('path', { d: 'M-15 26 Q3 20 21 26 Q22 47 3 47 Q-16 47 -15 26 Z', fill: '#7c2140' }) +
    tag('path', { d: 'M-7 42 Q3 33 13 42 Q10 47 3 47 Q-4 47 -7 42 Z', fill: '#ff8fa0' }) +
    tag('path', { d: 'M-13 25 L-9 33 L-4 23.5 Z M10 23.5 L15 33 L19 25 Z', fill: '#fff' }),
};

const body: Part = {
  box: [-46, -80, 92, 86],
  // The dashed ring has both radii 4 smaller than the belly patch, so it keeps an even distance
  // from the edge. Change the two ellipses together.
  draw: () =>
    tag('path', {
      d: 'M0 -76 Q26 -76 36 -46 Q45 -16 35 -5 Q25 3 0 3 Q-25 3 -35 -5 Q-45 -16 -36 -46 Q-26 -76 0 -76 Z',
      fill: fade(LILAC),
    }) +
    tag('ellipse', { cx: 3, cy: -27, rx: 25, ry: 24, fill: fade(PEACH) }) +
    tag('ellipse', {
      cx: 3,
      cy: -27,
      rx: 21,
      ry: 20,
      fill: 'none',
      stroke: '#fff6dc',
      'stroke-width': 2,
      'stroke-dasharray': '5 4',
      'stroke-linecap': 'round',
    }) +
    seam('M3 -40 V-14', 10),
};

/**
 * Takes the fur as an argument because the two arms have the same shape in different colours.
 */
const arm = (fur: Colors): Part => ({
  box: [-17, -11, 34, 52],
  draw: () =>
    tag('path', {
      d: 'M-10 0 Q-10 -9 0 -9 Q10 -9 11 2 L14 20 Q16 37 0 38 Q-16 37 -14 20 Z',
      fill: fade(fur),
    }) + seam('M-12 14 Q0 19 12 14', 7),
});

/**
 * Both lists of arm rotations in the attack need one value for each of these six times. The blow
 * falls between 520 and 640, when `armL` swings from 100 to -10.
 */
const BEATS = [0, 300, 520, 640, 850, 1100];

/** A toy bear, sewn together from what was left of others. */
export function patchwork(): Figure {
  // `arm(MINT)` stands for both arms here. The worn part must be called `muzzle`, as the moves
  // swap it by that name.
  const figure = creature(
    {
      head,
      eyes,
      fur: LILAC,
      belly: '',
      tail: noTail,
      size: 2.15,
      build: { tall: 1, head: 1, arms: 38 },
      limbs: { body, arm: arm(MINT), foot: paw(MINT, '#2f8f78') },
      worn: [{ name: 'muzzle', on: 'head', part: sewn }],
    },
    {
      idle,
      atk1: {
        ...stomp,
        bones: {
          ...stomp.bones,
          armL: beats(BEATS, { rotation: [0, 50, 100, -10, 10, 0] }),
          armR: beats(BEATS, { rotation: [0, -60, -100, -40, -30, 0] }),
        },
        slots: { muzzle: { part: meanwhile('muzzle', 'torn', 200, 900) } },
      },
      hit: { ...hurt, slots: { ...hurt.slots, muzzle: { part: meanwhile('muzzle', 'torn', 0, 560) } } },
    },
  );
  // `torn` has to be among the parts because the moves ask for it by name. Only the part of the
  // place `armR` is replaced; its name and other fields stay, and the figure from the rig is
  // copied, not changed.
  return {
    ...figure,
    parts: { ...figure.parts, torn, otherArm: arm(PEACH) },
    places: figure.places.map((place) => (place.name === 'armR' ? { ...place, part: 'otherArm' } : place)),
  };
}
