/*
 * Makes two kinds of figures for the small games, each with a single looping clip. dragon() sets
 * one picture over a shadow and lets it bob, tilt and stretch. The cleaner is put together from
 * layers: a villager with bib and moustache becomes one still part, and broom, fist and dust are
 * pieces beside it.
 */
import { fade, group, tag } from '../../art/drawing';
import { path, rect } from '../../art/frames';
import { picAt, shadow, sparkle } from '../drawings';
import { type Figure, type Part, portrait } from '../figure';
import { seen, sway } from '../motion';
import { thing } from '../rigs/thing';
import { villager } from '../roles/roles';
import { breathing, LASTS } from './players';

/**
 * Shadow and height follow the size: at 300 the shadow is 240 and the picture sits at y -132. The
 * bobbing doesn't, so a small dragon hops more for its size.
 */
export const dragon = (animal: string, size: number, clip: string, lasts: number): Figure =>
  thing({
    shownAt: 0.9,
    pieces: {
      shadow: { part: shadow(size * 0.8) },
      dragon: { part: picAt(animal, size, 0, -size * 0.44, { flip: true }) },
    },
    clips: {
      [clip]: {
        lasts,
        moves: {
          dragon: {
            y: sway(lasts, -5, { around: -4, times: 2 }),
            rotation: sway(lasts, 3),
            scaleY: sway(lasts, 0.03, { around: 1, times: 2, late: 0.1 }),
          },
        },
      },
    },
  });

/**
 * Shared by bib and trousers, so they look like one garment.
 */
const DENIM: [string, string] = ['#5fa8f0', '#2f6fc4'];

const bib: Part = {
  box: [-31, -64, 62, 84],
  // The straps end at y -34, under the cloth that begins at -38, so the bib is painted after them.
  draw: () =>
    path('M-17 -57 L-13 -34 M17 -57 L13 -34', 'none', DENIM[1], 7) +
    path('M-18 -38 H18 L27 -8 L29 16 Q14 20 0 14 Q-14 20 -29 16 L-27 -8 Z', fade(DENIM)) +
    [-13, 13].map((cx) => tag('circle', { cx, cy: -32, r: 3.4, fill: '#ffd45e' })).join('') +
    rect([-9, -22, 18, 14], 4, DENIM[1]),
};

const moustache: Part = {
  box: [-26, -32, 52, 20],
  draw: () =>
    path(
      'M0 -27 C8 -32 18 -28 24 -20 C16 -13 6 -15 0 -20 C-6 -15 -16 -13 -24 -20 C-18 -28 -8 -32 0 -27 Z',
      '#f2eee8',
    ),
};

const grandpa = villager(
  {
    hair: { color: ['#ffffff', '#cfc8c4'], front: 'parted', back: 'short' },
    top: ['#ff8f70', '#e0503c'],
    trim: '#ffd9a0',
    sign: 'sunflower',
    trousers: DENIM,
    shoes: ['#b9784a', '#7a4a2a'],
    gloves: ['#ffe08a', '#f0a83a'],
    hat: 'straw',
    ornament: 'sunflower',
  },
  '#8a5a2c',
  { body: bib, head: moustache },
);

/**
 * The box is not scaled along with the drawing, so another scale needs another box. The shadow is
 * left out because cleaner has its own.
 */
const farmer: Part = {
  box: [-66, -204, 132, 210],
  draw: () => group({ scale: 0.82 }, portrait(grandpa, { shadow: null })),
};

/** The glove around the broom. */
const fist: Part = {
  box: [-15, -13, 30, 26],
  draw: () =>
    group(
      { turn: -29 },
      tag('ellipse', { rx: 12, ry: 9.5, fill: fade(['#ffdf88', '#f2ae42']) }),
      path('M-2 -4 H9 M-1 1 H10 M-2 6 H7', 'none', '#d18a26', 1.5),
    ),
};

/**
 * Broom and fist share one place. The broom's picture is shifted within its part, so it swings
 * around the hand and not around its own middle, and the fist can stay still.
 */
export const cleaner = thing({
  shownAt: 0.7,
  pieces: {
    shadow: { part: shadow(110) },
    man: { part: farmer },
    broom: { part: picAt('broom', 104, 18, 16, { flip: true }), at: [31, -52] },
    fist: { part: fist, at: [31, -52] },
    dust: { part: sparkle(20), at: [84, -4] },
  },
  clips: {
    Idle: {
      lasts: LASTS,
      moves: {
        man: breathing,
        broom: { rotation: sway(LASTS, 8, { times: 2, around: -6 }) },
        dust: { alpha: seen(500, 1100) },
      },
    },
  },
});
