/*
 * Builds one figure that plays two acts of the film as two clips over a single set of pieces.
 * Scenery, friends, book, words and captions of both acts exist all the time, so each clip has to
 * hide what belongs only to the other. The helpers above the figure make keyframes from an index
 * or a start time, and clip() joins them with the fades of the captions and with the sounds.
 */
import { tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { thing as drawn } from '../../art/things';
import { pets } from '../creatures/pets';
import { rays, shine, sparkle } from '../drawings';
import type { Figure, Part } from '../figure';
import { beats, pop, seen, sway, turning } from '../motion';
import { type Moves, type Piece, thing } from '../rigs/thing';
import { chief, chiefMoves } from './chief';
import {
  band,
  captions,
  clip,
  clouds,
  HIGH,
  type Lines,
  ripples,
  SHARP,
  soft,
  still,
  WIDE,
  weather,
} from './scene';
import { WORDS, word } from './words';

/**
 * Lengths in milliseconds. The last caption of each act ends 300 before its clip does: 12,200 of
 * 12,500 and 8200 of 8500. Many keyframes below are fixed times and don't stretch with these.
 */
const SECOND = 12_500;
const THIRD = 8500;
/**
 * Each key leads to a text, a sound and a piece: wait gives the text film/wait, the piece
 * line-wait and the sound film/wait.wav, which starts at 450, 150 after its caption.
 */
const secondLines: Lines = { wait: [300, 4000], light: [4200, 7800], friends: [8000, 12_200] };
const thirdLines: Lines = { secret: [300, 4400], go: [4600, 8200] };
/**
 * The keys of the two acts must differ, or the spread would keep only the later line.
 */
const lines = { ...secondLines, ...thirdLines };

/**
 * The order counts: the index sets the place (x -80, 135, 350), the time of arrival and the shift
 * in the third act, which lists three values. The names must be keys of pets().
 */
const FRIENDS = ['leidian01', 'huli01', 'long01'];

/** Where the sand begins, in the middle and at the sides. */
const [SHORE, DUNES] = [128, 196];

/**
 * Reaches from y 116 to 196. The band of sand begins at 195 in the same colour, so no gap shows
 * between them.
 */
const beach: Part = {
  box: [-WIDE / 2, SHORE - 12, WIDE, DUNES - SHORE + 12],
  draw: () => {
    // A quadratic curve passes halfway between its control point and its ends. With the control at
    // 2 * 128 - 196 = 60, the middle of the shore lies at (60 + 196) / 2 = 128, which is SHORE.
    const edge = `M${-WIDE / 2} ${DUNES} Q0 ${2 * SHORE - DUNES} ${WIDE / 2} ${DUNES}`;
    // Both strokes follow the same edge, a wide faint one and a narrow bright one. The sand is
    // filled last and covers most of their lower half, so the foam lies on the side of the water.
    const foam = { fill: 'none', stroke: '#ffffff' };
    return (
      tag('path', { d: edge, ...foam, 'stroke-width': 16, opacity: 0.5 }) +
      tag('path', { d: edge, ...foam, 'stroke-width': 7 }) +
      tag('path', { d: `${edge} Z`, fill: '#ffeebb', transform: 'translate(0 3)' })
    );
  },
};

const picture = (name: string, size: number): Part => ({
  box: [-size * 0.52, -size * 0.52, size * 1.04, size * 1.04],
  draw: () => drawn(name, 0, 0, size),
});

/** A purple book, as the one that heroes read. */
const magicBook: Part = {
  box: [-100, -100, 200, 200],
  draw: () => emoji('open-book', 0, 0, 192, { hue: 60 }),
};

/**
 * A single key at 0 holds for the whole clip.
 */
const hidden: Moves = { alpha: [[0, 0]] };
/**
 * Hides the captions of the other act: for secondLines these are line-secret and line-go. Its own
 * lines must stay out, because clip() spreads these moves over its fades and would lose them.
 */
const silent = (own: Lines) =>
  Object.fromEntries(Object.keys(lines).flatMap((line) => (line in own ? [] : [[`line-${line}`, hidden]])));

/**
 * A key every 260 ms, on the ground for even ones and up for odd ones, as y grows downwards. 1200
 * ms give four keys, the last of them in the air, so callers add a key that brings the figure back
 * to 0.
 */
const hops = (from: number, lasts: number, height: number) =>
  Array.from({ length: Math.floor(lasts / 260) }, (_, i): [number, number] => [
    from + i * 260,
    i % 2 ? -height : 0,
  ]);

const twinkle = (from: number, lasts: number): Moves => ({
  alpha: [
    [from, 0],
    [from + 300, 1],
    [from + 1000, 0],
  ],
  rotation: turning(lasts),
});

/** The friends come running, one after the other, and jump for joy. */
const arriving = (i: number): Moves => {
  // Starts are 8100, 8600 and 9100. Each friend must be down, at from + 1300, before its second
  // round of hops starts: for the last one 10,400 comes before 10,860. A fifth friend would break
  // this order, with 11,400 before 11,120.
  const from = 8100 + i * 500;
  return {
    x: [
      [from, 800],
      [from + 900, 0],
    ],
    y: [...hops(from, 1200, 50), [from + 1300, 0], ...hops(10_600 + i * 130, 1300, 30), [12_200, 0]],
    scaleY: sway(SECOND, 0.02, { around: 1, times: 10 }),
    alpha: [
      [from, 0],
      [from + 60, 1],
    ],
  };
};

/** Words fly into the book. */
const learnt = (i: number): Moves => {
  // The last of five words starts at 3380 and is in the book at 4380, just before the caption ends
  // at 4400.
  const from = 900 + i * 620;
  // Spreads five words evenly around the middle one, from -460 to 460. The first starts at x -736,
  // tilted by -46, and straightens on its way to 0.
  const side = (i - 2) * 230;
  return {
    ...beats([from, from + 700, from + 1000], {
      x: [side * 1.6, side * 0.5, 0],
      y: [-330, -150, -20],
      rotation: [side / 10, side / 20, 0],
      scale: [1.3, 1, 0.2],
    }),
    alpha: seen(from, from + 1000, 100),
  };
};

/** The old chief waits, the friends introduce themselves; with one of them the journey begins. */
export function secondAndThirdAct(): Figure {
  const all = pets();
  // Sky and sea are kept by name because weather() needs the same keys in both clips, and tells
  // clouds from ripples by how the name begins.
  const sky = clouds([
    [-430, -190, 1.05],
    [400, -226, 1.25],
    [30, -130, 0.6],
  ]);
  // Lower on the picture is nearer, so scale grows with y: 0.45 at 26, 0.85 at 96.
  const sea = ripples([
    [-480, 34, 0.5],
    [-120, 26, 0.45],
    [330, 40, 0.55],
    [620, 76, 0.8],
    [-300, 82, 0.8],
    [190, 96, 0.85],
  ]);
  const each = (moves: (i: number) => Moves) =>
    Object.fromEntries(FRIENDS.map((name, i) => [name, moves(i)]));
  // Pieces stand where the second act leaves them. The boat starts at 550 - 550 = 0 and y 80 - 76
  // = 4, tiny, and reaches its place at 7600, so the third act only has to rock it.
  return thing({
    shownAt: 3.1,
    detail: SHARP,
    quality: 78,
    pieces: {
      dawn: band(-HIGH / 2, 2, ['#7fb0f5', '#a9c0f5', '#ffd3c0', '#fff0c0']),
      ...sky,
      sea: band(0, 240, ['#ffeccc', '#b5e6e8', '#62c8e4', '#3fa5d6']),
      light: { part: soft(shine(460, '#fffbe0')), at: [0, 10] },
      ...sea,
      boat: { part: picture('sailboat', 170), at: [550, 80] },
      beach: { part: beach },
      sand: band(DUNES - 1, HIGH / 2, ['#ffeebb', '#f3cf8a', '#e6b468']),
      palm: { part: picture('palm-tree', 330), at: [-560, 76] },
      shell: { part: picture('spiral-shell', 58), at: [520, 276] },
      starfish: { part: picture('star', 40), at: [-480, 300], turn: 14 },
      rays: { part: { ...rays(900, '#fff3b0', 12), detail: 0.4 }, at: [0, 0] },
      ...chief([-330, 242]),
      ...Object.fromEntries(
        FRIENDS.map((name, i): [string, Piece] => [
          name,
          { part: still(all[name], [-110, -222, 220, 240], 1.25), at: [-80 + i * 215, 236] },
        ]),
      ),
      book: { part: magicBook, at: [0, 20] },
      ...Object.fromEntries(
        WORDS.map(([text, colors], i): [string, Piece] => [
          `word${i}`,
          { part: word(text, colors[1]), at: [0, 20] },
        ]),
      ),
      spark1: { part: sparkle(60), at: [-230, -120] },
      spark2: { part: sparkle(44), at: [250, -90] },
      ...captions(lines),
    },
    clips: {
      duanluo1: clip(
        SECOND,
        secondLines,
        {
          ...silent(secondLines),
          ...weather(SECOND, { ...sky, ...sea }),
          ...chiefMoves(SECOND, 4700, 7400),
          rays: hidden,
          book: hidden,
          ...Object.fromEntries(WORDS.map((_, i) => [`word${i}`, hidden])),
          light: {
            scale: beats([4200, 5600, SECOND], { scale: [0, 1.3, 1.5] }).scale,
            alpha: beats([4200, 5200, 7600, 8200], { alpha: [0, 1, 1, 0.4] }).alpha,
          },
          boat: {
            ...beats([4500, 7600], { scale: [0.14, 1], x: [-550, 0], y: [-76, 0] }),
            rotation: sway(SECOND, 4, { times: 7 }),
            alpha: [
              [4500, 0],
              [4900, 1],
            ],
          },
          chief: beats([0, 1200, 2400, 3600, 4300, 4500, 4750, 5000], {
            x: [0, 60, 60, 0, 0, 0, 0, 0],
            y: [0, 0, 0, 0, 0, -34, 0, 0],
          }),
          ...each(arriving),
          spark1: twinkle(5000, SECOND),
          spark2: twinkle(5600, SECOND),
        },
        [
          [4400, 'menusound'],
          [8200, 'changeRole'],
          [9000, 'changeRole'],
          [9600, 'changeRole'],
        ],
      ),
      duanluo2: clip(
        THIRD,
        thirdLines,
        {
          ...silent(thirdLines),
          ...weather(THIRD, { ...sky, ...sea }),
          ...chiefMoves(THIRD, 4700, 8000),
          boat: { rotation: sway(THIRD, 4, { times: 5 }) },
          light: { scale: sway(THIRD, 0.1, { around: 1.4, times: 5 }) },
          rays: {
            rotation: turning(THIRD, 120),
            alpha: [
              [400, 0],
              [1400, 1],
            ],
          },
          book: {
            scale: pop(200, 700),
            y: sway(THIRD, 8, { around: -40, times: 5 }),
            rotation: sway(THIRD, 3, { times: 4 }),
          },
          ...Object.fromEntries(WORDS.map((_, i) => [`word${i}`, learnt(i)])),
          ...each((i) => ({
            x: [[0, [-90, 60, 0][i]]],
            y: [[i * 100, 0], ...hops(4700 + i * 90, 3200, 70), [8200, 0]],
            scaleY: sway(THIRD, 0.025, { around: 1, times: 8 }),
          })),
          spark1: twinkle(1800, THIRD),
          spark2: twinkle(2600, THIRD),
        },
        [
          [1900, 'right'],
          [2500, 'right'],
          [3100, 'right'],
          [4700, 'new/succ'],
        ],
      ),
    },
  });
}
