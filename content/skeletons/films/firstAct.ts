/*
 * Composes a 21-second scene in which three islands chat by day, call a cake, and meet the king
 * when night falls. Parts are defined first, then placed as named pieces, and the clip gives
 * tracks to those same names. Groups such as clouds, ripples and stars are built once and used for
 * both, which keeps their names in step. The islands take their pieces from one helper and their
 * moves from another, so both calls need the same name. Sounds and captions run on the same clock,
 * in milliseconds.
 */
import { glow, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { letters } from '../../art/lettering';
import { shine } from '../drawings';
import type { Figure, Part } from '../figure';
import { beats, seen, sway } from '../motion';
import { type Moves, type Piece, thing } from '../rigs/thing';
import { acting, bubble, moods, says, talking } from './isles';
import { kingMoves, kingPieces } from './king';
import { band, captions, clip, clouds, type Lines, ripples, SHARP, soft, WIDE, weather } from './scene';
import { flyingWords, transformed, WORDS } from './words';

/**
 * Handed to every helper that sways or repeats, so that whole swings fill the clip. The last
 * caption ends at 20,800 and has to stay inside it.
 */
const LASTS = 21_000;
/**
 * Swimmers fade out from 8300 to 8800, the night fades in from 8600 to 9600, and the islands take
 * fright between 9400 and 9900, all counted from here. The captions, the book and the burst have
 * their times written out, so they do not follow when this changes.
 */
const NIGHT = 9000;

/**
 * From and to of each caption. A gap of 200 lies between neighbours, as from 5200 to 5400, so two
 * never share the screen. The same object goes to the captions and to the clip, which keeps the
 * keys equal.
 */
const lines: Lines = {
  once: [300, 5200],
  call: [5400, 8800],
  king: [9000, 12_800],
  gulp: [13_000, 16_000],
  burp: [16_200, 20_800],
};

/** A cake with legs that comes when it is called. */
export const cake: Part = {
  box: [-56, -56, 112, 130],
  // Legs come first so that the cake hides their tops, and the face comes last. Its walk in the
  // clip has nine keys, 200 apart, from 6200 to 7800: even ones lift it by 34 and tip it to -9,
  // odd ones set it down and tip it to 9. Its x values are offsets that run down to 0, its own
  // place.
  draw: () =>
    [-18, 16]
      .map((x) =>
        tag('path', {
          d: `M${x} 36 V64 h12`,
          fill: 'none',
          stroke: '#8a4f1d',
          'stroke-width': 7,
          'stroke-linecap': 'round',
          'stroke-linejoin': 'round',
        }),
      )
      .join('') +
    emoji('shortcake', 0, 0, 108) +
    [-14, 12].map((cx) => tag('ellipse', { cx, cy: 15, rx: 4.5, ry: 6.5, fill: '#3a2030' })).join('') +
    tag('path', {
      d: 'M-8 25 Q-1 34 6 25',
      fill: 'none',
      stroke: '#3a2030',
      'stroke-width': 4,
      'stroke-linecap': 'round',
    }),
};

/**
 * Seen only from 12,600 to 14,240. It tumbles in from the left and shrinks to a quarter at 14,200,
 * the moment of the hit sound, so the fade must end right after that.
 */
const dictionary: Part = {
  box: [-66, -66, 132, 132],
  // The letters are added after the book so that they lie on its cover.
  draw: () =>
    emoji('closed-book', 0, 0, 128) +
    letters('ABC', 8, 2, 34, { font: 'word', fill: '#ffe07a', edge: '#a8213a', line: 6 }),
};

/**
 * One drawing shared by all the star pieces.
 */
const star: Part = { box: [-14, -14, 28, 28], draw: () => emoji('star', 0, 0, 26) };
/**
 * Names run from star0 upwards. The clip reads them back from this object to give each one the
 * night fade, so a new position here needs nothing else. Even places are drawn at 0.7 and odd ones
 * at full size, so the first star is small and the second large.
 */
const stars = Object.fromEntries(
  [
    [-560, -300],
    [-330, -200],
    [-90, -316],
    [150, -190],
    [610, -130],
  ].map(([x, y], i): [string, Piece] => [`star${i}`, { part: star, at: [x, y], scale: i % 2 ? 1 : 0.7 }]),
);

/** Swims in the water, which foams about it. */
const swimmer = (name: string, size: number): Part => ({
  box: [-size * 0.62, -size / 2, size * 1.24, size * 1.1],
  // The foam goes under the animal, at four tenths of its size below the middle. For 128 it
  // reaches 76.8 to each side, just inside the box edge at 79.4.
  draw: () =>
    tag('ellipse', { cy: size * 0.4, rx: size * 0.6, ry: size * 0.13, fill: '#eafcff', opacity: 0.5 }) +
    emoji(name, 0, 0, size),
});

/** Rocks on the waves until night falls. */
const swims = (late: number): Moves => ({
  x: sway(LASTS, 14, { times: 4, late }),
  y: sway(LASTS, 5, { times: 7, late }),
  alpha: [
    [NIGHT - 700, 1],
    [NIGHT - 200, 0],
  ],
});

/** A sign that comes with the night and stays. */
const atNight: Moves = {
  alpha: [
    [NIGHT - 400, 0],
    [NIGHT + 600, 1],
  ],
};

/**
 * Height of the night water line in front of the king. The wave strip reaches down to 222 and the
 * deep water starts at 212, so they overlap by 10 and leave no gap.
 */
const WAVE = 192;

/** The isles, the big hungry one, and how the word monsters came about. */
export function firstAct(): Figure {
  // Kept in a variable because the pieces and the weather moves both need the same names.
  const sky = clouds([
    [-440, -190, 1.15],
    [150, -226, 0.8],
    [640, -110, 0.6],
  ]);
  // Ripples grow towards the viewer, from 0.5 near the horizon at 0 to 1.5 at about 320, which
  // gives the sea its depth. They are shared with the weather as the clouds are.
  const sea = ripples([
    [-520, 22, 0.5],
    [-180, 34, 0.55],
    [240, 26, 0.5],
    [590, 40, 0.6],
    [-30, 122, 0.9],
    [-630, 196, 1.1],
    [200, 190, 1.1],
    [660, 226, 1.2],
    [-200, 262, 1.3],
    [380, 316, 1.5],
    [-560, 320, 1.5],
  ]);
  // The order of the pieces does much of the work. The night sky and sea come after the sun, the
  // clouds and the day sea, so fading them in covers the day without a fade-out for each piece.
  // Ripples and islands come later and stay visible at night. The king is followed by the wave and
  // the deep water, which hide his lower part, while book, cake and fish come after the water and
  // pass in front of it. Bubbles and captions close the list so that nothing covers them.
  return thing({
    shownAt: 0.7,
    detail: SHARP,
    quality: 78,
    pieces: {
      sky: band(-520, 2, ['#4fbdf8', '#a5e6ff', '#eafcff']),
      shine: { part: soft(shine(420, '#fffbe0')), at: [480, -210] },
      sun: {
        part: {
          box: [-52, -52, 104, 104],
          // Shares its centre with the shine listed before it, so the two must be moved together.
          draw: () => tag('circle', { r: 50, fill: glow(['#fffdf0', '#ffe98f']) }),
        },
        at: [480, -210],
      },
      ...sky,
      sea: band(0, 520, ['#5fdcf0', '#2fabe2', '#1579c4', '#0f62a8']),
      nightSky: band(-520, 2, ['#231e55', '#4a3c94', '#8f7ac8']),
      nightSea: band(0, 520, ['#4a5fc0', '#2c3f9a', '#1a2768']),
      moon: {
        part: { box: [-58, -58, 116, 116], draw: () => emoji('crescent-moon', 0, 0, 112) },
        at: [440, -236],
      },
      ...stars,
      ...sea,
      ...talking('far', [20, -6], 0.66, 'snow', [
        ['evergreen-tree', -78, -44, 96],
        ['evergreen-tree', 88, -34, 74],
        ['hut', 6, -36, 104],
      ]),
      ...talking('left', [-420, 42], 1.08, 'grass', [
        ['tree', -92, -50, 116],
        ['hut', 12, -46, 116],
        ['tree', 98, -24, 72],
      ]),
      ...talking('right', [424, 30], 1, 'sand', [
        ['palm-tree', -78, -64, 140],
        ['lighthouse', 50, -66, 150],
      ]),
      whale: { part: swimmer('spouting-whale', 128), at: [-66, 176] },
      turtle: { part: swimmer('turtle', 76), at: [300, 212] },
      ...kingPieces(),
      wave: {
        part: {
          box: [-WIDE / 2, -16, WIDE, 40],
          // The crest starts 40 beyond the left edge, so a sideways sway of 18 does not bare it.
          // One arc and 48 repeats of 40 make 1960, which covers the right edge too as long as
          // WIDE stays below about 1900.
          draw: () =>
            tag('path', {
              d: `M${-WIDE / 2 - 40} 0 q20 -22 40 0 ${'t40 0 '.repeat(48)} V30 H${-WIDE / 2 - 40} Z`,
              fill: '#5f74d0',
            }),
        },
        at: [0, WAVE],
      },
      deep: band(WAVE + 20, 520, ['#5f74d0', '#33449c', '#1a2768']),
      book: { part: dictionary, at: [0, 60] },
      cake: { part: cake, at: [-210, 158] },
      fish: {
        part: { box: [-42, -42, 84, 84], draw: () => emoji('tropical-fish', 0, 0, 80) },
        at: [170, 160],
      },
      burst: { part: soft(shine(520, '#fff0a0')), at: [0, 90] },
      ...flyingWords(),
      hi: { part: bubble('Hi!'), at: [-380, -66] },
      hello: { part: bubble('Hello!'), at: [338, -112] },
      hey: { part: bubble('Hey!'), at: [60, -88] },
      callCake: { part: bubble('Cake!'), at: [-380, -66] },
      ...captions(lines),
    },
    more: moods,
    clips: {
      animation: clip(
        LASTS,
        lines,
        {
          ...weather(LASTS, { ...sky, ...sea }),
          nightSky: atNight,
          nightSea: atNight,
          moon: atNight,
          wave: { x: sway(LASTS, 18, { times: 7 }), ...atNight },
          deep: atNight,
          ...Object.fromEntries(Object.keys(stars).map((name) => [name, atNight])),
          ...acting(
            'left',
            LASTS,
            [
              [1000, 2100],
              [5700, 6500],
            ],
            NIGHT + 700,
          ),
          ...acting('right', LASTS, [[2200, 3300]], NIGHT + 900),
          ...acting('far', LASTS, [[3400, 4400]], NIGHT + 400),
          hi: says(1000, 2600),
          hello: says(2200, 3800),
          hey: says(3400, 4900),
          callCake: says(5700, 7400),
          cake: {
            ...beats([6100, 7800, 8200, 8500], { x: [980, 60, 0, 0] }),
            scale: beats([7800, 8100, 8350, 8600], { scale: [1, 1.25, 0.95, 1.1] }).scale,
            y: [
              [6100, 0],
              ...Array.from({ length: 9 }, (_, i): [number, number] => [6200 + i * 200, i % 2 ? 0 : -34]),
              [8000, 0],
              [8250, -50],
              [8500, 0],
            ],
            rotation: [
              [6100, 0],
              ...Array.from({ length: 9 }, (_, i): [number, number] => [6200 + i * 200, i % 2 ? 9 : -9]),
              [8000, 0],
            ],
            alpha: seen(6100, NIGHT + 200, 300),
          },
          whale: swims(0),
          turtle: swims(0.3),
          fish: {
            ...beats([4300, 4800, 5400], { x: [-60, 0, 70], y: [40, -90, 50], rotation: [40, 0, -50] }),
            alpha: seen(4300, 5400),
          },
          ...kingMoves(LASTS),
          book: {
            ...beats([12_700, 13_200, 13_700, 14_200], {
              x: [-400, -330, -150, 0],
              y: [-130, -220, -190, 70],
              scale: [0.6, 1.1, 1, 0.25],
              rotation: [-10, 14, 150, 340],
            }),
            alpha: seen(12_600, 14_240, 60),
          },
          burst: {
            scale: [
              [16_300, 0.2],
              [16_900, 1.8],
            ],
            alpha: [
              [16_300, 0],
              [16_450, 1],
              [17_300, 0],
            ],
          },
          ...Object.fromEntries(WORDS.flatMap((_, i) => transformed(i, LASTS))),
        },
        [
          [1000, 'menusound'],
          [2200, 'menusound'],
          [3400, 'menusound'],
          [4400, 'water'],
          [8000, 'right'],
          [14_200, 'hit'],
          [16_300, 'new/open_reward'],
        ],
      ),
    },
  });
}
