/*
 * Draws what creatures wear or hold, each as a Worn: a Part and the place on the body that carries
 * it. The `box` of a Part is written beside its paths, so a changed path may need a changed box.
 * Emoji go through `picture`. `onHead` lifts it by 0.36 of its size, so 62 at y -46 has its middle
 * at -68.32; `inHand` hangs the part at HAND and takes HAND off the picture's y again, which keeps
 * the picture in place and puts the turning point in the hand.
 */
import { fade, glow, group, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import type { Part } from '../figure';
import type { Worn } from '../rigs/creature';

const edge = (color: string, width = 3) => ({
  stroke: color,
  'stroke-width': width,
  'stroke-linejoin': 'round',
  'stroke-linecap': 'round',
});

const picture = (name: string, size: number, turn = 0, x = 0, y = 0): Part => {
  // A turned picture reaches past its upright square and gets more room: a size of 44 takes 29.92
  // to each side when turned, 22.88 when not.
  const half = size * (turn ? 0.68 : 0.52);
  return { box: [x - half, y - half, half * 2, half * 2], draw: () => emoji(name, x, y, size, { turn }) };
};

/** Something on top of the head, standing on its foot. */
export const onHead = (name: string, size: number, x = 0, y = -52, turn = 0): Worn => ({
  name: 'hat',
  on: 'head',
  x,
  y: y - size * 0.36,
  part: picture(name, size, turn),
});

/** How far down the arm the hand is. */
const HAND = 24;

/** Something in the hand that strikes, with its middle at `x`, `y` of the arm. It turns in the hand. */
export const inHand = (name: string, size: number, turn = 0, x = 12, y = 16): Worn => ({
  name: 'tool',
  on: 'armR',
  y: HAND,
  part: picture(name, size, turn, x, y - HAND),
});

export const shield = (size = 44): Worn => ({
  name: 'shield',
  on: 'armL',
  x: -2,
  y: 22,
  part: picture('shield', size, -14),
});

export const scarf = (colors: [string, string]): Worn => ({
  name: 'scarf',
  on: 'body',
  y: -62,
  part: {
    box: [-38, -12, 76, 46],
    // The hanging end comes first, the band covers its top, and the knot covers both.
    draw: () =>
      tag('path', { d: 'M12 4 L24 30 L8 26 L2 6 Z', fill: colors[1], ...edge(colors[1]) }) +
      tag('path', { d: 'M-31 -6 Q0 10 31 -6 Q38 6 28 11 Q0 22 -28 11 Q-38 6 -31 -6 Z', fill: fade(colors) }) +
      tag('ellipse', { cx: 11, cy: 9, rx: 8, ry: 7, fill: fade(colors) }),
  },
});

/**
 * `lining` colours just the line around the cape.
 */
export const cape = (colors: [string, string], lining = '#ffd76a'): Worn => ({
  name: 'cape',
  on: 'back',
  behind: true,
  fits: true,
  part: {
    box: [-72, -18, 144, 82],
    draw: () =>
      tag('path', {
        d: 'M-27 -10 Q0 -18 27 -10 Q44 18 68 42 Q52 54 38 48 Q20 60 0 52 Q-20 60 -38 48 Q-52 54 -68 42 Q-44 18 -27 -10 Z',
        fill: fade(colors),
        ...edge(lining, 3.5),
      }),
  },
});

/**
 * `pairOfWings` unpacks `edge` as `rim`, since the field would otherwise hide the `edge` function
 * it calls.
 */
type Feathers = { fill: [string, string]; edge: string };

/** A pair of wings, drawn as the right one and mirrored; the back that carries them beats. */
const pairOfWings =
  (outline: string, lines: string, opacity?: number) =>
  ({ fill, edge: rim }: Feathers, size = 1): Worn => ({
    name: 'wings',
    on: 'back',
    behind: true,
    y: 4,
    part: {
      box: [-122 * size, -84 * size, 244 * size, 112 * size],
      // The group scales the drawing, so the box above is multiplied by `size` as well: at 1.05 it
      // is 256.2 wide.
      draw: () =>
        group(
          { scale: size },
          ...[-1, 1].map((side) =>
            group(
              { scaleX: side },
              tag('path', { d: outline, fill: fade(fill), ...edge(rim, 3.5) }),
              tag('path', { d: lines, fill: 'none', opacity, ...edge(rim) }),
            ),
          ),
        ),
    },
  });

export const wings = pairOfWings(
  'M12 10 C34 -62 88 -92 116 -74 C120 -54 114 -42 104 -34 C110 -20 100 -8 88 -8 C86 6 70 14 58 10 C48 22 28 24 12 10 Z',
  'M26 4 C44 -36 74 -56 100 -58 M34 8 C54 -16 72 -28 92 -30 M42 11 C56 0 66 -6 78 -8',
  0.55,
);

/** Of dragons: skin between bones. */
export const skinWings = pairOfWings(
  'M12 8 C24 -44 58 -76 104 -78 Q118 -60 114 -28 Q98 -38 88 -16 Q74 -22 64 2 Q48 -6 38 16 Q24 12 12 8 Z',
  'M100 -74 Q92 -48 88 -20 M96 -74 Q74 -44 64 -2 M90 -72 Q54 -42 38 12',
);

/** Armour over the chest, with a stone in it. */
export const armour = (colors: [string, string], rim: string, stone: string): Worn => ({
  name: 'armour',
  on: 'body',
  fits: true,
  part: {
    box: [-48, -76, 96, 62],
    // The shoulders go first, so that the breastplate covers their inner sides.
    draw: () =>
      [-1, 1]
        .map((side) =>
          tag('ellipse', { cx: side * 33, cy: -56, rx: 13, ry: 11, fill: fade(colors), ...edge(rim, 2.5) }),
        )
        .join('') +
      tag('path', {
        d: 'M-26 -66 Q0 -56 26 -66 Q36 -44 34 -32 Q18 -18 0 -16 Q-18 -18 -34 -32 Q-36 -44 -26 -66 Z',
        fill: fade(colors),
        ...edge(rim, 2.5),
      }) +
      tag('path', { d: 'M-22 -52 Q0 -42 22 -52', fill: 'none', opacity: 0.5, ...edge('#fff') }) +
      tag('circle', { cy: -36, r: 9, fill: glow(['#fff', stone]), ...edge(rim, 2.5) }),
  },
});

export const witchHat = (colors: [string, string], band: string): Worn => ({
  name: 'hat',
  on: 'head',
  x: 2,
  y: -34,
  part: {
    box: [-56, -76, 112, 90],
    // The band repeats the lower curve of the cone, so the two end on the same line. The blossom
    // comes last, on top of the band.
    draw: () =>
      tag('ellipse', { cy: -2, rx: 52, ry: 12, fill: colors[1] }) +
      tag('path', {
        d: 'M-30 -6 Q-18 -50 10 -66 Q26 -74 34 -62 Q22 -58 22 -48 Q26 -24 30 -6 Q0 6 -30 -6 Z',
        fill: fade(colors),
      }) +
      tag('path', { d: 'M-30 -6 Q-28 -14 -25 -21 Q0 -11 27 -21 Q29 -12 30 -6 Q0 6 -30 -6 Z', fill: band }) +
      emoji('cherry-blossom', 22, -12, 28),
  },
});
