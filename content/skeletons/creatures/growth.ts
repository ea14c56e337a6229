/*
 * Makes the pieces a pet can wear: shell, forehead sign, fur, fins, light and gown. The functions
 * return a Worn record that names the bone it hangs on, its offset and its drawing, and the caller
 * decides which to use. Where a piece takes a size, its box and its drawing must grow by the same
 * factor; the offset y does not grow with them. round() spreads copies evenly over a full circle
 * for the mane and the halo.
 */
import { fade, glow, group, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import type { Worn } from '../rigs/creature';

/** What grows on a pet with its stages, or is left of its egg. */

const round = (count: number, draw: (turn: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw((i * 360) / count, i)).join('');

/** Just hatched: the top of its egg still sits on its head. */
export const eggShell = (colors: [string, string], spots: string, size = 1, y = -26): Worn => ({
  name: 'hat',
  on: 'head',
  y,
  part: {
    box: [-46 * size, -48 * size, 92 * size, 58 * size],
    // The zigzag is the broken lower edge, and the dome closes it above. The points are in
    // unscaled units, so the group has to apply the same size as the box.
    draw: () =>
      group(
        { scale: size },
        tag('path', {
          d: 'M-42 -4 L-31 -14 L-21 4 L-9 -8 L3 7 L15 -8 L26 4 L35 -9 L42 -2 C41 -30 24 -46 0 -46 C-24 -46 -41 -30 -42 -4 Z',
          fill: fade(colors),
          stroke: spots,
          'stroke-width': 2.5,
          'stroke-linejoin': 'round',
        }),
        ...[
          [-20, -24, 6],
          [6, -32, 4.5],
          [22, -19, 6.5],
        ].map(([cx, cy, r]) => tag('circle', { cx, cy, r, fill: spots, opacity: 0.7 })),
        tag('ellipse', { cx: 12, cy: -37, rx: 11, ry: 4.5, fill: '#fff', opacity: 0.7 }),
      ),
  },
});

/** The sign of its power on its forehead. */
export const mark = (sign: string, size = 24, y = -27): Worn => ({
  name: 'mark',
  on: 'head',
  y,
  part: { box: [-size / 2, -size / 2, size, size], draw: () => emoji(sign, 0, 0, size * 0.96) },
});

/** Long fur around the whole face. */
export const mane = (colors: [string, string], size = 1): Worn => ({
  name: 'mane',
  on: 'head',
  y: 6,
  behind: true,
  part: {
    box: [-88 * size, -84 * size, 176 * size, 172 * size],
    // Fifteen tufts stand 24 degrees apart, odd ones reaching 84 and even ones 76. As fifteen is
    // odd, the first and last tufts are both short and stand side by side. The disc comes last:
    // its radius of 56 covers the roots, which lie about 50 from the middle, and closes the gaps
    // between them.
    draw: () =>
      group(
        { scale: size },
        round(15, (turn, i) =>
          tag('path', {
            d: `M-21 -46 Q-14 -74 ${i % 2 ? 5 : -4} ${i % 2 ? -84 : -76} Q17 -68 21 -46 Z`,
            fill: fade(colors),
            transform: `rotate(${turn})`,
          }),
        ),
        tag('circle', { r: 56, fill: colors[1] }),
      ),
  },
});

/** Soft fur on the chest. */
export const ruff = (colors: [string, string], size = 1): Worn => ({
  name: 'ruff',
  on: 'body',
  y: -58,
  part: {
    box: [-44 * size, -18 * size, 88 * size, 52 * size],
    // The three short strokes use the darker shade and suggest locks of fur; they follow the
    // filled shape because they lie on it.
    draw: () =>
      group(
        { scale: size },
        tag('path', {
          d: 'M-34 -12 Q0 2 34 -12 Q44 -2 38 8 Q38 16 28 15 Q25 25 15 21 Q9 32 0 28 Q-9 32 -15 21 Q-25 25 -28 15 Q-38 16 -38 8 Q-44 -2 -34 -12 Z',
          fill: fade(colors),
        }),
        tag('path', {
          d: 'M-15 10 q3 7 0 11 M0 14 v12 M15 10 q-3 7 0 11',
          fill: 'none',
          stroke: colors[1],
          'stroke-width': 3,
          'stroke-linecap': 'round',
        }),
      ),
  },
});

/** Fins that fan out behind the head of a dragon. */
export const crest = (colors: [string, string], size = 1): Worn => ({
  name: 'crest',
  on: 'head',
  y: -2,
  behind: true,
  part: {
    box: [-96 * size, -88 * size, 192 * size, 130 * size],
    // The sign of the turn is enough to mirror a fin, as its own outline is symmetrical. The fins
    // shorten on their way down: at 18, 48, 78 and 106 degrees they reach 86, 83, 80 and 77. None
    // stands upright at 0, which leaves 36 degrees between the two top fins.
    draw: () =>
      group(
        { scale: size },
        ...[-1, 1].flatMap((side) =>
          [18, 48, 78, 106].map((turn, i) =>
            group(
              { turn: turn * side },
              tag('path', {
                d: `M-15 -34 Q-13 -66 0 ${-86 + i * 3} Q13 -66 15 -34 Z`,
                fill: fade(colors),
                stroke: colors[1],
                'stroke-width': 2,
              }),
            ),
          ),
        ),
      ),
  },
});

/** Light around the head of pets that have come far. */
export const halo = ([color, ring]: [string, string], size = 1): Worn => ({
  name: 'halo',
  on: 'head',
  y: -4,
  behind: true,
  part: {
    box: [-104 * size, -104 * size, 208 * size, 208 * size],
    // Twelve rays stand 30 degrees apart, from 86 to 102 out. The ring at 80 is 6 thick and so
    // ends at 83, which leaves a gap of 3 before the rays. The box reaches 104, so there is little
    // room for longer ones.
    draw: () =>
      group(
        { scale: size },
        tag('circle', { r: 102, fill: glow([`${color}/.95`, `${color}/.5`, `${color}/0`]) }),
        tag('circle', { r: 80, fill: 'none', stroke: ring, 'stroke-width': 6 }),
        round(12, (turn) =>
          tag('path', { d: 'M-6 -86 L0 -102 L6 -86 Z', fill: ring, transform: `rotate(${turn})` }),
        ),
      ),
    detail: 0.6,
  },
});

/** A cloak that falls wide from the waist. */
export const gown = (colors: [string, string], hem: string): Worn => ({
  name: 'gown',
  on: 'body',
  fits: true,
  part: {
    box: [-56, -42, 112, 52],
    // This piece has no size of its own, so the box is fixed. The lowest scallops reach about 7.8,
    // or 9.3 with half the stroke, just inside the box bottom at 10. The hem colour also draws the
    // folds, which are fainter.
    draw: () =>
      tag('path', {
        d: 'M-27 -38 Q0 -30 27 -38 Q44 -18 53 0 Q44 8 35 2 Q26 10 17 4 Q8 11 0 5 Q-8 11 -17 4 Q-26 10 -35 2 Q-44 8 -53 0 Q-44 -18 -27 -38 Z',
        fill: fade(colors),
        stroke: hem,
        'stroke-width': 3,
        'stroke-linejoin': 'round',
      }) +
      tag('path', {
        d: 'M-14 -28 Q-20 -12 -24 -3 M0 -26 V0 M14 -28 Q20 -12 24 -3',
        fill: 'none',
        stroke: hem,
        'stroke-width': 2,
        'stroke-linecap': 'round',
        opacity: 0.6,
      }),
  },
});
