/*
 * Builds the two figures of the opening story, each from named pieces and from clips that move
 * those pieces along a clock starting at 0. The small helpers above the acts draw parts, and
 * thing() joins pieces and clips into a figure. A table of lines drives three things at once: the
 * caption piece, the time it is visible and the spoken sound. Pieces and moves are tied only by
 * their names, such as line-king or word0, so both sides have to build the same key. WORDS is
 * shared by both acts, and its index sets names, places and times.
 */
import { fade, glow, group, tag } from '../art/drawing';
import { emoji } from '../art/emoji';
import { letters } from '../art/lettering';
import { bush, cloud, skyAndSea, sun, tree } from '../art/scenery';
import { type FilmLine, filmLines } from '../texts/films';
import { bosses } from './bosses';
import { pic, rays, shine, sparkle } from './drawings';
import { type Figure, type Part, portrait } from './figure';
import { beats, pop, sway, turning } from './motion';
import { pets } from './pets';
import { type Clip, type Moves, type Piece, thing } from './rigs/thing';

/** More than the stage, for wide windows. */
const [WIDE, HIGH] = [1560, 800];

/** Soft backgrounds are drawn smaller than they are shown. */
const SOFT = 0.62;

/**
 * The callback draws in full stage units from the top left corner, 0 to 1560 and 0 to 800. The
 * part is packed at 0.62 of that, about 967 by 496, and the piece is enlarged by 1 / 0.62 to cover
 * 1560 by 800 again. This saves room on the sheet, which has to fit on one picture of at most 2048
 * by 2048.
 */
const backdrop = (draw: () => string[]): Piece => ({
  part: {
    box: [(-WIDE / 2) * SOFT, (-HIGH / 2) * SOFT, WIDE * SOFT, HIGH * SOFT],
    // The shift is already in the shrunken units, the same as the left and top of the box, so that
    // 0, 0 of the callback falls on the corner of the box.
    draw: () => group({ x: (-WIDE / 2) * SOFT, y: (-HIGH / 2) * SOFT, scale: SOFT }, ...draw()),
  },
  scale: 1 / SOFT,
});

/**
 * The origin is the middle of the green top, so a place given to the isle is where its ground
 * lies. The box grows with the width and leaves 4 units free on either side: for 330 it is 338
 * wide and reaches from about 205 above the origin to 109 below.
 */
const isle = (width: number, green: [string, string] = ['#b6ef7a', '#5fbf45']): Part => ({
  box: [-width / 2 - 4, -width * 0.62, width + 8, width * 0.95],
  // Everything is drawn for a width of 300 and scaled from there, 330 giving 1.1. The shadow comes
  // first and the green top after the earth, because it has to cover the straight upper edge of
  // the earth.
  draw: () =>
    group(
      { scale: width / 300 },
      tag('ellipse', { cy: 34, rx: 150, ry: 34, fill: '#0f5f9a', opacity: 0.25 }),
      tag('path', { d: 'M-146 0 Q-110 78 0 80 Q110 78 146 0 Z', fill: fade(['#d99a5a', '#8f5a30']) }),
      tag('ellipse', { rx: 146, ry: 36, fill: fade(green) }),
      tree(-84, 4, 130),
      bush(80, 12, 62),
      emoji('hut', 10, -46, 112),
    ),
});

/**
 * The width is reckoned from the number of letters, not measured: 34 for each and 10 on either
 * side, so 'cake' gets 156, from -78 to 78. What sticks out of a box is cut off on the sheet, so
 * larger letters need a larger box.
 */
const word = (text: string, color: string): Part => ({
  box: [-text.length * 17 - 10, -34, text.length * 34 + 20, 60],
  draw: () => letters(text, 0, 14, 46, { edge: color, line: 11 }),
});

/** Words with a face and two legs: what the burp made of them. */
const wordMonster = (text: string, [light, full]: [string, string]): Part => ({
  box: [-62, -66, 124, 110],
  // The feet come before the body, which hides their upper halves. The pupils sit at 0.8 of the
  // distance of the whites, 13.6 instead of 17, so both look a little inwards. Unlike that of
  // word(), the box does not grow with the text, so only short words fit.
  draw: () =>
    [-22, 22].map((x) => tag('ellipse', { cx: x, cy: 34, rx: 15, ry: 8, fill: full })).join('') +
    tag('path', {
      d: 'M-52 -8 Q-56 -48 0 -50 Q56 -48 52 -8 Q50 32 0 32 Q-50 32 -52 -8 Z',
      fill: fade([light, full]),
    }) +
    [-17, 17]
      .map(
        (x) =>
          tag('circle', { cx: x, cy: -22, r: 13, fill: '#fff' }) +
          tag('circle', { cx: x * 0.8, cy: -20, r: 6, fill: '#2a1830' }),
      )
      .join('') +
    letters(text, 0, 22, 26, { fill: '#fff', edge: full, line: 6 }),
});

/**
 * A line of text on a dark, half transparent bar, with the origin in the middle of the bar.
 */
const caption = (line: FilmLine): Part => {
  // The text is looked up when the part is made, not when it is drawn, since its length sets the
  // box that the packer needs beforehand.
  const text = filmLines[line];
  // 20 characters give 870. From 28 characters on the limit of 1180 holds, and letters() is not
  // told about it, so a longer text must fit into that width by itself.
  const wide = Math.min(1180, text.length * 39 + 90);
  return {
    box: [-wide / 2, -42, wide, 84],
    // The bar stays 2 inside the box at the sides and 6 at the top and bottom. Its corner radius
    // of 36 is half its height, which makes the ends half circles.
    draw: () =>
      tag('rect', {
        x: -wide / 2 + 2,
        y: -36,
        width: wide - 4,
        height: 72,
        rx: 36,
        fill: '#0b3550',
        opacity: 0.62,
      }) + letters(text, 0, 13, 36, { font: 'text' }),
  };
};

/**
 * Flattens a whole figure, in the pose it has at rest, into a single part, so a film can move it
 * as one piece but cannot bend its joints. The box is in units after scaling: whoever changes the
 * scale has to adjust the box too.
 */
const still = (figure: Figure, box: Part['box'], scale: number): Part => ({
  box,
  draw: () => group({ scale }, portrait(figure)),
});

/** One line of a film with its time: it is said, and stands below the picture. */
type Lines = Partial<Record<FilmLine, [from: number, to: number]>>;

/**
 * Keys for fading in and out: shown(300, 5200) is 0 at 300, 1 from 560 to 4940 and 0 again at
 * 5200. A range that starts at 0 is fully visible at once. The range has to last at least twice
 * the fading, 520 by default, or the keys would no longer be in order of time.
 */
const shown = (from: number, to: number, fading = 260): Moves['alpha'] => [
  [from, from ? 0 : 1],
  [from + fading, 1],
  [to - fading, 1],
  [to, 0],
];

/**
 * Makes one piece for each line, whatever its times are. All of them stand at the same place, so
 * only the alpha that clip() gives them keeps two captions from lying on top of each other.
 */
const captions = (lines: Lines) =>
  Object.fromEntries(
    Object.keys(lines).map((line): [string, Piece] => [
      `line-${line}`,
      { part: caption(line as FilmLine), at: [0, 286] },
    ]),
  );

/**
 * Joins the caption fades, the moves of the act and the sounds into one clip. The moves are spread
 * last, so an entry named like a caption, such as line-king, would replace the fade of that
 * caption altogether.
 */
function clip(
  lasts: number,
  lines: Lines,
  moves: Record<string, Moves>,
  effects: [time: number, name: string][],
): Clip {
  // The voice starts 150 after its caption begins to appear, while that is still fading in: the
  // line 'once' starts at 300 and is heard at 450.
  const said = Object.entries(lines).map(([line, [from]]): [number, string] => [
    from + 150,
    `sound/film/${line}.wav`,
  ]);
  // A name may contain a folder: 'new/open_reward' becomes sound/new/open_reward.wav.
  const heard = effects.map(([time, name]): [number, string] => [time, `sound/${name}.wav`]);
  // Voices and effects are two lists, each with its own order, so they are merged by time. In the
  // first act this gives 450, 2000, 5550, 7700 and so on, with the effect at 16300 just before the
  // voice at 16350.
  return {
    lasts,
    moves: {
      ...Object.fromEntries(
        Object.entries(lines).map(([line, [from, to]]) => [`line-${line}`, { alpha: shown(from, to) }]),
      ),
      ...moves,
    },
    sounds: [...said, ...heard].sort(([a], [b]) => a - b),
  };
}

/**
 * The place in this list counts: entry i becomes word{i} and monster{i}, and takes LANDINGS[i]. A
 * sixth word therefore needs a sixth landing, or firstAct() fails when it takes that apart. The
 * flying word uses only the second colour, as its edge, and the monster uses both.
 */
const WORDS: [text: string, colors: [string, string]][] = [
  ['cake', ['#ffb8d2', '#e8558e']],
  ['fish', ['#9fe0ff', '#2f8df0']],
  ['sun', ['#ffe27a', '#f2952a']],
  ['tree', ['#b8f07a', '#4a9f35']],
  ['moon', ['#d3b3ff', '#8a5cf0']],
];

/** Where the words fly to out of the king's mouth. */
const LANDINGS: [number, number][] = [
  [-470, 170],
  [-260, 60],
  [250, 80],
  [450, 180],
  [0, 200],
];

/**
 * The ranges do not overlap, with 200 between one line and the next, and the last ends before the
 * clip does at 21000. The moves in firstAct() are timed by hand to fit these: the king rises from
 * 9200, and the words fly from 16450, during 'burp'. Shifting a line means shifting them as well.
 */
const firstLines: Lines = {
  once: [300, 5200],
  call: [5400, 8800],
  king: [9000, 12_800],
  gulp: [13_000, 16_000],
  burp: [16_200, 20_800],
};

/** The isles, the big hungry one, and how the word monsters came about. */
function firstAct(): Figure {
  // The box reaches from 80 above the origin to 420 below it, as the king's place is near his top.
  // The wave is listed after him and hides his lower part when he comes up.
  const king = still(bosses().Zhangyu, [-200, -80, 400, 500], 0.98);
  // The pieces are written from the back to the front: day, then night, which fades in over it
  // from 8600 to 9600, then isles, king and wave, and the captions last. Keys for x and y are
  // offsets from the place a piece has in 'at'. The cake, for one, stands at 0, 170 and walks in
  // from x -820 to 0.
  return thing({
    shownAt: 0.7,
    scale: 1,
    pieces: {
      day: backdrop(() => [
        skyAndSea(WIDE, HIGH, 400),
        sun(1240, 130, 50),
        cloud(330, 170, 220),
        cloud(980, 230, 170),
      ]),
      night: backdrop(() => [
        tag('rect', { width: WIDE, height: 420, fill: fade(['#2a2560', '#5a4aa0', '#8f7ac8']) }),
        tag('rect', { y: 410, width: WIDE, height: 390, fill: fade(['#4a5fc0', '#1f2f7a']) }),
        emoji('crescent-moon', 1220, 150, 110),
        ...[
          [200, 90],
          [420, 190],
          [700, 70],
          [940, 210],
          [1400, 260],
        ].map(([x, y]) => emoji('star', x, y, 22)),
      ]),
      far: { part: isle(210, ['#f3fbff', '#bfe0f5']), at: [-30, 20] },
      left: { part: isle(330), at: [-400, 110] },
      right: { part: isle(300, ['#ffe9a0', '#e8b94a']), at: [390, 90] },
      king: { part: king, at: [0, 0] },
      wave: {
        part: {
          box: [(-WIDE / 2) * SOFT, -30, WIDE * SOFT, 200],
          // Each step is 40 wide, and t mirrors the curve before it, so crests and troughs take
          // turns. The first step and 27 more make 1120, which covers the box of about 967 even
          // though the path starts 60 to the left of it. The lower edge at 180 lies outside the
          // box, which ends at 170, and is never seen.
          draw: () =>
            tag('path', {
              d: `M${(-WIDE / 2) * SOFT - 60} 0 q20 -24 40 0 ${'t40 0 '.repeat(27)} V180 H${(-WIDE / 2) * SOFT - 60} Z`,
              fill: fade(['#5f74d0', '#33449c', '#1f2f7a']),
            }),
        },
        scale: 1 / SOFT,
        at: [0, 176],
      },
      book: { part: pic('notebook-with-decorative-cover', 120) },
      cake: {
        part: {
          box: [-50, -50, 100, 120],
          // Both feet point to the right, the way the cake walks in. The legs are drawn before the
          // cake so that it covers their upper ends.
          draw: () =>
            [-16, 16]
              .map((x) =>
                tag('path', {
                  d: `M${x} 34 V58 h10`,
                  fill: 'none',
                  stroke: '#8a4f1d',
                  'stroke-width': 6,
                  'stroke-linecap': 'round',
                }),
              )
              .join('') + emoji('shortcake', 0, 0, 96),
        },
        at: [0, 170],
      },
      fish: { part: pic('tropical-fish', 80), at: [120, 250] },
      burst: { part: shine(520, '#fff0a0'), at: [0, 60] },
      ...Object.fromEntries(
        WORDS.flatMap(([text, colors], i): [string, Piece][] => [
          [`word${i}`, { part: word(text, colors[1]) }],
          [`monster${i}`, { part: wordMonster(text, colors), at: LANDINGS[i] }],
        ]),
      ),
      ...captions(firstLines),
    },
    clips: {
      animation: clip(
        21_000,
        firstLines,
        {
          night: {
            alpha: [
              [8600, 0],
              [9600, 1],
            ],
          },
          left: { y: sway(21_000, 7, { times: 6 }) },
          right: { y: sway(21_000, 7, { times: 6, late: 0.3 }) },
          far: { y: sway(21_000, 4, { times: 6, late: 0.6 }) },
          cake: {
            ...beats([0, 5500, 7600, 8300, 8900], { x: [-820, -820, -40, 0, 0], scale: [1, 1, 1, 1.15, 1] }),
            y: [
              [5500, 0],
              ...Array.from({ length: 10 }, (_, i): [number, number] => [5600 + i * 200, i % 2 ? 0 : -34]),
              [7700, 0],
            ],
            rotation: [
              [5500, 0],
              ...Array.from({ length: 10 }, (_, i): [number, number] => [5600 + i * 200, i % 2 ? 9 : -9]),
              [7700, 0],
            ],
            alpha: [
              [5400, 0],
              [5500, 1],
              [8700, 1],
              [9000, 0],
            ],
          },
          fish: {
            ...beats([1600, 2100, 2700], { x: [-60, 0, 70], y: [60, -90, 70], rotation: [40, 0, -50] }),
            alpha: [
              [1600, 0],
              [1700, 1],
              [2600, 1],
              [2700, 0],
            ],
          },
          king: {
            ...beats([9200, 11_000, 12_800, 13_500, 13_750, 14_100, 15_900, 16_200, 16_500, 17_000, 21_000], {
              y: [480, -90, -100, -120, -90, -100, -90, -70, -140, -90, -90],
              scaleY: [1, 1, 1, 1.1, 0.86, 1.06, 0.94, 0.84, 1.2, 1, 1],
              scaleX: [1, 1, 1, 0.96, 1.14, 0.98, 1.06, 1.12, 0.9, 1, 1],
            }),
            rotation: sway(21_000, 2.5, { times: 9 }),
            alpha: [
              [9100, 0],
              [9200, 1],
            ],
          },
          wave: {
            x: sway(21_000, 26, { times: 7 }),
            alpha: [
              [9000, 0],
              [9600, 1],
            ],
          },
          book: {
            ...beats([11_400, 12_800, 13_500, 13_720], {
              x: [-400, -170, -10, 0],
              y: [-10, -160, -30, 30],
              scale: [1, 1.1, 0.9, 0.2],
              rotation: [-10, 14, 200, 340],
            }),
            alpha: [
              [11_300, 0],
              [11_600, 1],
              [13_660, 1],
              [13_740, 0],
            ],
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
          ...Object.fromEntries(
            WORDS.flatMap(([,], i): [string, Moves][] => {
              // The words leave one after another, 130 apart: the first at 16450, the last at
              // 16970, so that one lands at 18470.
              const from = 16_450 + i * 130;
              // A word has no place of its own, so its keys are measured from the middle of the
              // stage and have to end on the landing. The monster already stands there, and its
              // keys are only small offsets.
              const [x, y] = LANDINGS[i];
              // The word changes into its monster at the landing: it fades out from 1440 to 1500
              // after it left, while the monster appears at 1470 and pops up from 1460. For i = 2
              // the word leaves at 16710, is at x 200 at 17610 and at 250, 80 at 18210. It makes
              // one full turn, so it arrives upright, and the changing 'late' keeps the monsters
              // from bobbing in step.
              return [
                [
                  `word${i}`,
                  {
                    x: [
                      [from, 0],
                      [from + 900, x * 0.8],
                      [from + 1500, x],
                    ],
                    y: [
                      [from, 90],
                      [from + 800, -230],
                      [from + 1500, y],
                    ],
                    scale: [
                      [from, 0.3],
                      [from + 700, 1.4],
                      [from + 1500, 0.9],
                    ],
                    rotation: [
                      [from, 0],
                      [from + 1500, i % 2 ? 360 : -360],
                    ],
                    alpha: [
                      [from, 0],
                      [from + 80, 1],
                      [from + 1440, 1],
                      [from + 1500, 0],
                    ],
                  },
                ],
                [
                  `monster${i}`,
                  {
                    scale: pop(from + 1460, 420),
                    y: sway(21_000, 9, { times: 22, late: i * 0.3, around: -6 }),
                    rotation: sway(21_000, 6, { times: 11, late: i * 0.2 }),
                    alpha: [
                      [from + 1450, 0],
                      [from + 1470, 1],
                    ],
                  },
                ],
              ];
            }),
          ),
        },
        [
          [2000, 'water'],
          [7700, 'right'],
          [13_600, 'hit'],
          [16_300, 'new/open_reward'],
        ],
      ),
    },
  });
}

/**
 * These times and those of thirdLines belong to two clips, and each clip counts from its own 0.
 * The effects and moves of the clip are set by hand to match.
 */
const secondLines: Lines = { wait: [300, 4000], light: [4200, 7800], friends: [8000, 12_200] };
const thirdLines: Lines = { secret: [300, 4400], go: [4600, 8200] };
/**
 * The names are keys of pets() and also the names of the pieces, so they must differ from the
 * other pieces here. The index sets the place, x -60, 170 and 400, and the time of arrival. The
 * second clip shifts the friends by a list of exactly three offsets, which has to grow with this
 * one.
 */
const FRIENDS = ['leidian01', 'huli01', 'long01'];

/** The old chief waits, the friends introduce themselves; with one of them the journey begins. */
function secondAndThirdAct(): Figure {
  const all = pets();
  // A single key at 0 keeps a piece out of sight for a whole clip. The same object is used for
  // several pieces, so it must not be changed for one of them.
  const hidden: Moves = { alpha: [[0, 0]] };
  // Used for the captions and their names only; the times come from the separate tables.
  const lines = { ...secondLines, ...thirdLines };
  // Both clips share one set of pieces, so each has to hide the captions of the other.
  // silent(secondLines) hides line-secret and line-go; its own lines are left out here, because
  // clip() gives them their fades.
  const silent = (own: Lines) =>
    Object.fromEntries(Object.keys(lines).flatMap((line) => (line in own ? [] : [[`line-${line}`, hidden]])));
  // Keys every 260 that go from the ground to the height and back, up being negative. hops(8100,
  // 1200, 50) gives four keys: 0, -50, 0, -50. An even number of keys ends in the air, so the
  // caller then has to add a key that brings the piece down.
  const hops = (from: number, lasts: number, height: number): Moves['y'] =>
    Array.from({ length: Math.floor(lasts / 260) }, (_, i) => [from + i * 260, i % 2 ? -height : 0]);
  // One figure with two clips over the same dawn. A piece that a clip does not need has to be
  // hidden there by name: the first hides the rays, the book and the words, the second the boat.
  return thing({
    shownAt: 3.1,
    scale: 1,
    pieces: {
      dawn: backdrop(() => [
        tag('rect', { width: WIDE, height: 430, fill: fade(['#8fb8f5', '#ffd3c0', '#fff0c0']) }),
        tag('rect', { y: 420, width: WIDE, height: 200, fill: fade(['#ffd9a8', '#5fc4e0', '#3fa5d6']) }),
        tag('path', {
          d: `M0 590 Q${WIDE / 2} 520 ${WIDE} 590 V800 H0 Z`,
          fill: fade(['#fff0c0', '#f0cf8a']),
        }),
        cloud(300, 190, 200, 0.9),
        cloud(1260, 160, 240, 0.9),
        emoji('palm-tree', 190, 500, 260),
        emoji('spiral-shell', 1300, 690, 54),
      ]),
      light: { part: shine(460, '#fffbe0'), at: [0, 10] },
      rays: { part: rays(900, '#fff3b0', 12), at: [0, 40] },
      boat: { part: pic('sailboat', 110), at: [0, 20] },
      chief: { part: { box: [-84, -210, 168, 216], draw: () => chief() }, at: [-330, 250] },
      ...Object.fromEntries(
        FRIENDS.map((name, i): [string, Piece] => [
          name,
          { part: still(all[name], [-110, -222, 220, 240], 1.25), at: [-60 + i * 230, 236] },
        ]),
      ),
      book: { part: pic('open-book', 190), at: [0, 40] },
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
        12_500,
        secondLines,
        {
          ...silent(secondLines),
          rays: hidden,
          book: hidden,
          ...Object.fromEntries(WORDS.map((_, i) => [`word${i}`, hidden])),
          light: {
            scale: [
              [4200, 0],
              [5600, 1.3],
              [12_500, 1.5],
            ],
            alpha: [
              [4200, 0],
              [5200, 1],
              [7600, 1],
              [8200, 0.5],
            ],
          },
          boat: {
            ...beats([4600, 7600], { scale: [0.3, 1.5], y: [-10, 60] }),
            rotation: sway(12_500, 5, { times: 9 }),
            alpha: [
              [4600, 0],
              [5000, 1],
              [7700, 1],
              [8100, 0],
            ],
          },
          chief: {
            ...beats([0, 1200, 2400, 3600, 4300, 4500, 4750, 5000], {
              x: [0, 60, 60, 0, 0, 0, 0, 0],
              y: [0, 0, 0, 0, 0, -40, 0, 0],
            }),
            rotation: sway(12_500, 2.5, { times: 8 }),
          },
          ...Object.fromEntries(
            FRIENDS.map((name, i): [string, Moves] => {
              // The friends come in at 8100, 8600 and 9100, from 700 to the right of their places.
              // The three 'changeRole' sounds below have times of their own and do not follow a
              // change made here.
              const from = 8100 + i * 500;
              // The keys for y have to stay in order of time: the hops in, the landing at 1300
              // after the start, the second hops, and the ground at 12200. For the last friend the
              // landing is at 10400 and the second hops begin at 10860.
              return [
                name,
                {
                  x: [
                    [from, 700],
                    [from + 900, 0],
                  ],
                  y: [
                    ...(hops(from, 1200, 50) ?? []),
                    [from + 1300, 0],
                    ...(hops(10_600 + i * 130, 1300, 30) ?? []),
                    [12_200, 0],
                  ],
                  scaleY: sway(12_500, 0.02, { around: 1, times: 10 }),
                  alpha: [
                    [from, 0],
                    [from + 60, 1],
                  ],
                },
              ];
            }),
          ),
          spark1: {
            alpha: [
              [5000, 0],
              [5300, 1],
              [6000, 0],
            ],
            rotation: turning(12_500, 360),
          },
          spark2: {
            alpha: [
              [5600, 0],
              [5900, 1],
              [6600, 0],
            ],
            rotation: turning(12_500, 360),
          },
        },
        [
          [4400, 'menusound'],
          [8200, 'changeRole'],
          [9000, 'changeRole'],
          [9600, 'changeRole'],
        ],
      ),
      duanluo2: clip(
        8500,
        thirdLines,
        {
          ...silent(thirdLines),
          boat: hidden,
          chief: { y: hops(4600, 3400, 26), rotation: sway(8500, 3, { times: 6 }) },
          light: { scale: sway(8500, 0.1, { around: 1.4, times: 5 }) },
          rays: {
            rotation: turning(8500, 120),
            alpha: [
              [400, 0],
              [1400, 1],
            ],
          },
          book: {
            scale: pop(200, 700),
            y: sway(8500, 8, { around: -40, times: 5 }),
            rotation: sway(8500, 3, { times: 4 }),
          },
          ...Object.fromEntries(
            WORDS.map((_, i): [string, Moves] => {
              // The words vanish into the book at 1900, 2520, 3140, 3760 and 4380, all before the
              // line 'go' starts at 4600. The 'right' sounds at 1900, 2500 and 3100 go with the
              // first three.
              const from = 900 + i * 620;
              // 2 is the middle index of five words, so they spread evenly from -460 to 460. They
              // start at 1.6 times that, with a tilt of a tenth of it, from -46 to 46.
              const side = (i - 2) * 230;
              // The last key, -20, cancels the 20 of the word's place, so the word ends in the
              // middle of the stage. The book floats there too, as its place of 40 is balanced by
              // the sway around -40. Changing one of these places means changing its keys.
              return [
                `word${i}`,
                {
                  x: [
                    [from, side * 1.6],
                    [from + 1000, 0],
                  ],
                  y: [
                    [from, -330],
                    [from + 700, -150],
                    [from + 1000, -20],
                  ],
                  scale: [
                    [from, 1.3],
                    [from + 1000, 0.2],
                  ],
                  rotation: [
                    [from, side / 10],
                    [from + 1000, 0],
                  ],
                  alpha: [
                    [from, 0],
                    [from + 200, 1],
                    [from + 900, 1],
                    [from + 1000, 0],
                  ],
                },
              ];
            }),
          ),
          ...Object.fromEntries(
            FRIENDS.map((name, i): [string, Moves] => [
              name,
              {
                x: [[0, [-90, 60, 0][i]]],
                y: [[i * 100, 0], ...(hops(4700 + i * 90, 3200, 70) ?? []), [8200, 0]],
                scaleY: sway(8500, 0.025, { around: 1, times: 8 }),
              },
            ]),
          ),
          spark1: {
            alpha: [
              [1800, 0],
              [2100, 1],
              [2800, 0],
            ],
            rotation: turning(8500, 360),
          },
          spark2: {
            alpha: [
              [2600, 0],
              [2900, 1],
              [3600, 0],
            ],
            rotation: turning(8500, 360),
          },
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

/** Frey, the old chief of the isles, with his long beard and his stick. */
const chief = () =>
  tag('ellipse', { rx: 60, ry: 10, fill: glow(['#0b3550/.34', '#0b3550/0']) }) +
  tag('path', { d: 'M62 -110 V0', stroke: '#8a5a30', 'stroke-width': 8, 'stroke-linecap': 'round' }) +
  tag('path', {
    d: 'M-34 -92 Q0 -108 34 -92 Q52 -40 56 -4 Q0 8 -56 -4 Q-52 -40 -34 -92 Z',
    fill: fade(['#7fb8f0', '#2f6fc0']),
  }) +
  emoji('old-man-light', 0, -142, 124) +
  tag('path', {
    d: 'M-36 -116 Q-30 -96 0 -98 Q30 -96 36 -116 Q34 -50 0 -28 Q-34 -50 -36 -116 Z',
    fill: fade(['#ffffff', '#dfe6f0']),
  });

/** The opening story, in sizes of the stage around its middle. */
export const films = (): Record<string, Figure> => ({ Diyimu: firstAct(), Dierdisanmu: secondAndThirdAct() });
