/*
 * Draws a chest in three colours, once as a still picture and once as a figure with four clips.
 * Box and lid are drawn by the same two functions in both, so the picture and the figure look
 * alike. In the figure the box, both lids, the inside and the loot hang on an empty piece that
 * carries the scale, and so they move and grow as one. Opening swaps one lid piece for another,
 * and the clips have to agree on which pieces are hidden in each state.
 */
import { fade, group, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { shadow, shine, sparkle } from '../drawings';
import type { Figure, Part } from '../figure';
import { beats, pop, seen, sway, turning } from '../motion';
import { type Clip, type Moves, thing } from '../rigs/thing';

/**
 * Light and full make the gradient of the wood, dark its outline.
 */
export type Colors = [light: string, full: string, dark: string];

export const CHESTS: Record<string, Colors> = {
  tutor: ['#e6b478', '#b5763c', '#7a4a22'],
  uncommon: ['#b8ef8a', '#55b833', '#2f7d19'],
  rare: ['#9fdcff', '#2f92f2', '#175bb0'],
  epic: ['#dcc0ff', '#9a6bf0', '#5f35b5'],
  legend: ['#ffe08a', '#ff9a1f', '#b5600a'],
  divine: ['#ffc0d8', '#f2558e', '#a82a5c'],
};

/**
 * The metal parts share this style and take nothing from the chest's own colours, so they look the
 * same on every chest.
 */
const band = { fill: '#ffd24d', stroke: '#b8690f', 'stroke-width': 2.5 };

const chestBox = ([light, full, dark]: Colors): Part => ({
  box: [-56, -52, 112, 56],
  // The bands start at -34 and 24 and are 10 wide, so they mirror each other: -34 to -24 and 24 to
  // 34.
  draw: () =>
    tag('path', {
      d: 'M-50 -48 H50 L46 -4 Q0 4 -46 -4 Z',
      fill: fade([light, full]),
      stroke: dark,
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }) + [-34, 24].map((x) => tag('rect', { x, y: -48, width: 10, height: 45, ...band })).join(''),
});

const chestLid = ([light, full, dark]: Colors): Part => ({
  box: [-58, -40, 116, 56],
  // The bands use the same x as those of the box and meet them when the lid is shut. The lock
  // reaches from -12 to 12, across the lid's lower edge at 0, so it hangs over the box.
  draw: () =>
    tag('path', {
      d: 'M-52 0 Q-54 -36 0 -36 Q54 -36 52 0 Z',
      fill: fade([light, full]),
      stroke: dark,
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }) +
    [-34, 24].map((x) => tag('rect', { x, y: -31, width: 10, height: 30, ...band })).join('') +
    tag('rect', { x: -10, y: -12, width: 20, height: 24, rx: 5, ...band }) +
    tag('circle', { cy: -1, r: 4, fill: '#7a4510' }),
});

/** A closed chest that doesn't move, 100 wide; its foot stands at 0, 0. */
export const chestFront = (colors: Colors) =>
  chestBox(colors).draw() + group({ y: -46 }, chestLid(colors).draw());

/** A chest that rests, hops and sparkles when it may be opened, opens, and stands open. */
export function chest(colors: Colors, shownAt: number, size: number): Figure {
  // One part serves two pieces: the lid that lies on the box, and the raised one that is shown
  // when the chest is open.
  const lid = chestLid(colors);
  // With satisfies the keys are checked as Moves here, and the pair is not widened to a plain
  // array of numbers.
  const calm = { alpha: [[0, 0]] } satisfies Moves;
  // What must stay unseen while the chest is shut. The clips spread this first, so that a later
  // entry replaces the whole one here: idle_jump shows its shine in that way, and would lose it if
  // the spread came last.
  const closed: Record<string, Moves> = {
    shine: { alpha: [[0, 0]] },
    loot: { alpha: [[0, 0]] },
    raised: { alpha: [[0, 0]] },
  };
  // In open, the lid is squashed to a tenth by 300 and then vanishes, while the raised lid pops up
  // from 280, so the two overlap for a moment and the chest is never without one. The loot starts
  // 40 too low and shoots up past its place before it settles at 700. After that idle_open keeps
  // the lid hidden and leaves raised and loot visible.
  const clips: Record<string, Clip> = {
    idle: {
      lasts: 2400,
      moves: {
        ...closed,
        chest: { scaleY: sway(2400, 0.015, { around: 1 }) },
        spark: calm,
      },
    },
    idle_jump: {
      lasts: 1300,
      moves: {
        ...closed,
        shine: { scale: sway(1300, 0.12, { around: 1 }), alpha: [[0, 0.8]] },
        chest: beats([0, 140, 360, 560, 680, 800, 1300], {
          y: [0, 0, -34, 0, 0, 0, 0],
          scaleY: [1, 0.84, 1.1, 0.86, 1.05, 1, 1],
          rotation: [0, 0, -6, 4, 0, 0, 0],
        }),
        lid: beats([0, 300, 480, 560, 1300], { rotation: [0, -14, -20, 0, 0] }),
        shadow: beats([0, 360, 560], { scaleX: [1, 0.75, 1] }),
        spark: { alpha: seen(200, 1100), rotation: turning(1300, 180) },
      },
    },
    idle_open: {
      lasts: 2400,
      moves: {
        shine: calm,
        lid: { alpha: [[0, 0]] },
        loot: { y: sway(2400, 4, { times: 2 }) },
        spark: calm,
      },
    },
    open: {
      lasts: 1000,
      moves: {
        chest: beats([0, 160, 340, 500, 700], {
          scaleY: [1, 0.8, 1.12, 0.95, 1],
          scaleX: [1, 1.1, 0.95, 1.02, 1],
        }),
        lid: {
          ...beats([160, 300], { y: [0, -26], scaleY: [1, 0.1] }),
          alpha: [
            [300, 1, 'jump'],
            [301, 0],
          ],
        },
        raised: {
          scaleY: pop(280, 300),
          alpha: [
            [279, 0, 'jump'],
            [280, 1],
          ],
        },
        shine: {
          scale: [
            [200, 0],
            [600, 1.5],
            [1000, 1.1],
          ],
        },
        loot: {
          ...beats([200, 500, 700], { y: [40, -26, 0] }),
          alpha: [
            [200, 0],
            [300, 1],
          ],
        },
        spark: { alpha: seen(300, 1000), rotation: turning(1000, 180) },
      },
    },
  };
  // Pieces on the chest get their size from it. Shadow, shine and spark stand apart, so their
  // places or widths are multiplied by hand: with size 1.5 the spark is at 60, -144.
  return thing({
    shownAt,
    pieces: {
      shadow: { part: shadow(130 * size) },
      shine: { part: shine(190, '#fff0a0'), at: [0, -50 * size], scale: size },
      chest: { scale: size },
      raised: { part: lid, on: 'chest', at: [0, -52], scale: [0.98, 0.9] },
      inside: {
        part: { box: [-50, -14, 100, 26], draw: () => tag('ellipse', { rx: 48, ry: 11, fill: '#5a3318' }) },
        on: 'chest',
        at: [0, -48],
      },
      loot: {
        part: {
          box: [-44, -40, 88, 52],
          draw: () => emoji('coin', -24, -6, 36) + emoji('gem-stone', 22, -8, 36) + emoji('coin', 0, -14, 40),
        },
        on: 'chest',
        at: [0, -50],
      },
      box: { part: chestBox(colors), on: 'chest' },
      lid: { part: lid, on: 'chest', at: [0, -46] },
      spark: { part: sparkle(26), at: [40 * size, -96 * size] },
    },
    clips,
  });
}
