/*
 * Shows how a level ended: one to three stars, or a trophy, a level badge or a brave star, each
 * with its ribbon. All outcomes share one set of pieces, so every clip goes through only, which
 * first hides what belongs to single results and then lays the clip's own moves over that. stars
 * and result each make an entrance and an idle clip; of the trophy's pair only the idle one is
 * used.
 */
import { fade, glow, group, line, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { letters } from '../../art/lettering';
import { levelBadge } from '../../art/levelBadge';
import { pic, rays } from '../drawings';
import { EYE } from '../faces';
import type { Part } from '../figure';
import { beats, pop, sway, turning } from '../motion';
import { type Clip, type Moves, type Piece, thing } from '../rigs/thing';
import { FLIGHTS, flights, hidden, sparks } from './praise';

/**
 * The resting state of the sparks. Entrances with a burst write their flights over it; idle clips
 * leave it as it is.
 */
const noSparks = Object.fromEntries(FLIGHTS.map((_, i) => [`spark${i}`, hidden]));

/**
 * The colours come in the order light, full, dark. The dark one serves the tails, the outline and
 * the edge of the letters.
 */
const ribbon = (words: string, [light, full, dark]: string[]): Part => ({
  box: [-172, -48, 344, 96],
  // One tail is drawn twice, with scale -1 turning it to the left. Tails come first, because the
  // band reaches to 136 and must cover their inner ends at 112.
  draw: () =>
    [-1, 1]
      .map((side) =>
        tag('path', { d: 'M118 -12 H168 L152 14 L168 40 H112 Z', fill: dark, transform: `scale(${side} 1)` }),
      )
      .join('') +
    tag('path', {
      d: 'M-136 -34 Q0 -50 136 -34 V26 Q0 10 -136 26 Z',
      fill: fade([light, full]),
      stroke: dark,
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }) +
    letters(words, 0, 14, 50, { edge: dark, line: 10 }),
});

/**
 * These values go to the empty stars. A gold star hangs on its empty one and takes over place,
 * turn and size, so a change here moves both.
 */
const STARS: [x: number, y: number, turn: number, size: number][] = [
  [-124, -58, -14, 1.12],
  [0, -92, 0, 1.42],
  [124, -58, 14, 1.12],
];

/** Which of them are won, one after the other: a single one is the large one in the middle. */
const WON = [[1], [0, 1], [0, 1, 2]];

/**
 * In the order that ribbon unpacks: light, full, dark.
 */
const GOLD = ['#ffd05a', '#ff9a1f', '#b5600a'];

/**
 * The keys are also the clip names and, after "ribbon-", the piece names. only walks through them,
 * so a new ribbon is hidden in the other clips by itself.
 */
const RIBBONS = {
  sta: ribbon('完成啦', GOLD),
  sta2: ribbon('真棒', GOLD),
  sta3: ribbon('太棒了', GOLD),
  vic: ribbon('胜利', GOLD),
  up: ribbon('升级啦', ['#a6e86a', '#55b833', '#2f7d19']),
  def: ribbon('再接再厉', ['#7fd6ff', '#2f92f2', '#175bb0']),
};

/** It fell, got a plaster, and smiles again. */
const braveStar: Part = {
  box: [-84, -72, 168, 168],
  // The whole face is moved down by 12 inside its group, so its parts can be placed around the
  // star's own middle. The side, -1 or 1, mirrors cheeks and eyes. The plaster comes last and lies
  // on top.
  draw: () =>
    group(
      { y: 12 },
      emoji('star', 0, 0, 164),
      ...[-1, 1].map(
        (side) =>
          tag('circle', { cx: side * 33, cy: 19, r: 11, fill: glow(['#ff6a5a/.8', '#ff6a5a/0']) }) +
          group({ x: side * 19, y: 3, scale: 12 }, EYE.open('#e07a1f', side)),
      ),
      tag('path', { d: 'M-12 20 H12 Q10 37 0 37 Q-10 37 -12 20 Z', fill: '#8f2440' }),
      line('M-12 20 H12', 3, '#8f2440'),
      emoji('adhesive-bandage', 2, -33, 37),
    ),
};

/**
 * Taken from the ribbons, so the names that only accepts follow that list.
 */
type Result = keyof typeof RIBBONS;
/** The results without stars. */
type Plain = 'vic' | 'up' | 'def';

/**
 * The Record type demands an icon for every plain result. The keys become pieces named "icon-" and
 * the result.
 */
const ICONS: Record<Plain, Part> = {
  vic: pic('trophy', 150),
  up: { box: [-160, -128, 320, 250], draw: levelBadge },
  def: braveStar,
};

/** Only parts of this result are there. */
const only = (result: Result, moves: Record<string, Moves>): Record<string, Moves> => ({
  ...Object.fromEntries(Object.keys(RIBBONS).map((name) => [`ribbon-${name}`, hidden])),
  ...Object.fromEntries(Object.keys(ICONS).map((name) => [`icon-${name}`, hidden])),
  ...Object.fromEntries(
    STARS.flatMap((_, i) => [
      [`star${i}`, hidden],
      [`empty${i}`, hidden],
    ]),
  ),
  ...noSparks,
  ...(result === 'def' ? { rays: hidden } : {}),
  ...moves,
});

/**
 * The idle clips and the moves within them share this length, so a change keeps them in step.
 */
const IDLE = 2400;

/**
 * Very small on purpose of legibility: 1.5% in height and 2 up and down, so the words stay easy to
 * read.
 */
const idleRibbon: Moves = { scaleY: sway(IDLE, 0.015, { around: 1 }), y: sway(IDLE, 2) };

/**
 * The rays turn by 36 degrees in one round, which is 15 degrees a second.
 */
const idleRays: Moves = { rotation: turning(IDLE, 36), scale: sway(IDLE, 0.03, { around: 1 }) };

/**
 * The tilt runs a little late, so it does not reach its ends together with the rise and fall.
 */
const idleIcon: Moves = { y: sway(IDLE, -5), rotation: sway(IDLE, 3, { late: 0.2 }) };

/** So many of the three stars fly in one after the other. */
const stars = (count: 1 | 2 | 3): Record<string, Clip> => {
  // A count of 2 gives sta2. Without as const this would be a plain string, which only does not
  // accept.
  const name = (['sta', 'sta2', 'sta3'] as const)[count - 1];
  // Indexes into STARS, in the order of landing.
  const won = WON[count - 1];
  // The last star starts at 420 + (count - 1) * 260 and settles 380 ms later. For three stars that
  // is 940 and 1320, and the clip ends at 1580.
  return {
    [name]: {
      lasts: 800 + count * 260,
      moves: only(name, {
        rays: { scale: pop(0, 500) },
        [`ribbon-${name}`]: { scale: pop(0) },
        ...Object.fromEntries(STARS.map((_, i) => [`empty${i}`, { scale: pop(120 + i * 60) }])),
        ...Object.fromEntries(
          STARS.map((_, i) => {
            // The delay follows the place in won, not in STARS: a single star is number 1 but
            // lands first, at 420. A star that is not won gets -1 here, but its time is not used.
            const from = 420 + won.indexOf(i) * 260;
            // It comes in at 2.6 times its size, dips to 0.86 on landing and springs back to 1.
            // This multiplies with the size of the empty star, so the middle one ends at 1.42.
            const lands: Moves = {
              scale: [
                [from, 2.6],
                [from + 200, 0.86],
                [from + 300, 1.1],
                [from + 380, 1],
              ],
              rotation: [
                [from, -80],
                [from + 220, 0],
              ],
              alpha: [
                [from, 0],
                [from + 90, 1],
              ],
            };
            // A star that is not won stays hidden, and the empty one beneath it remains in view.
            return [`star${i}`, won.includes(i) ? lands : hidden];
          }),
        ),
        ...flights(420 + (count - 1) * 260 + 180, 700),
      }),
    },
    [`${name}_idle`]: {
      lasts: IDLE,
      moves: only(name, {
        rays: idleRays,
        [`ribbon-${name}`]: idleRibbon,
        ...Object.fromEntries(STARS.map((_, i) => [`empty${i}`, {}])),
        ...Object.fromEntries(
          STARS.map((_, i) => [
            `star${i}`,
            won.includes(i)
              ? {
                  scale: sway(IDLE, 0.05, { around: 1, late: i / 6 }),
                  rotation: sway(IDLE, 4, { late: i / 5 }),
                }
              : hidden,
          ]),
        ),
      }),
    },
  };
};

/**
 * The icon has no width until 160 ms, then drops from 160 above, hops by 22 and is squashed at 680
 * before it rests. For def neither rays nor sparks are added, which leaves them hidden by only.
 */
const result = (name: Plain): Record<string, Clip> => ({
  [name]: {
    lasts: 1300,
    moves: only(name, {
      ...(name === 'def' ? {} : { rays: { scale: pop(0, 500) }, ...flights(360) }),
      [`ribbon-${name}`]: { scale: pop(0) },
      [`icon-${name}`]: beats([160, 420, 560, 680, 800, 1300], {
        y: [-160, 0, -22, 0, 0, 0],
        scaleY: [1, 1, 1.04, 0.92, 1, 1],
        scaleX: [0, 1, 0.98, 1.06, 1, 1],
      }),
    }),
  },
  [`${name}_idle`]: {
    lasts: IDLE,
    moves: only(name, {
      ...(name === 'def' ? {} : { rays: idleRays }),
      [`ribbon-${name}`]: idleRibbon,
      [`icon-${name}`]: idleIcon,
    }),
  },
});

/**
 * The same size as the empty star, so it covers that one once it has landed.
 */
const goldStar = pic('star', 100);

/**
 * Made from the same picture without colour, lighter and partly see-through. One part serves all
 * three places.
 */
const emptyStar = pic('star', 100, { colour: 0, light: 1.2, opacity: 0.7 });

/** How a level ended, with what goes on until the player leaves. "vic" loops by itself. */
export const results = thing({
  shownAt: 0.4,
  pieces: {
    rays: { part: rays(420), at: [0, -50] },
    ...Object.fromEntries(
      Object.entries(ICONS).map(([name, part]) => [
        `icon-${name}`,
        { part, at: [0, -84] as [number, number] },
      ]),
    ),
    ...Object.fromEntries(
      STARS.flatMap(([x, y, turn, scale], i): [string, Piece][] => [
        [`empty${i}`, { part: emptyStar, at: [x, y], turn, scale }],
        [`star${i}`, { part: goldStar, on: `empty${i}` }],
      ]),
    ),
    ...sparks,
    ...Object.fromEntries(
      Object.entries(RIBBONS).map(([name, part]) => [
        `ribbon-${name}`,
        { part, at: [0, 42] as [number, number] },
      ]),
    ),
  },
  clips: {
    ...stars(1),
    ...stars(2),
    ...stars(3),
    ...result('def'),
    ...result('up'),
    vic: result('vic').vic_idle,
  },
});
