/*
 * Builds a steam engine and a carriage that share their small wheel, their rattle and the length
 * of one wheel turn, so that their `drive` clips keep step. Parts hold the shapes, pieces place
 * them, and clips move the pieces by name, so a name given to `turns` or returned by `steam` has
 * to exist among the pieces. Both things also have an `animation` clip of 2400 for standing still,
 * in which the wheels have no moves.
 */
import { fade, tag } from '../../art/drawing';
import type { Part } from '../figure';
import { beats, sway, turning } from '../motion';
import { type Clip, type Moves, type Piece, thing } from '../rigs/thing';

/**
 * Holds a function, so shapes must call GOLD(); each call runs `fade` anew with the same two
 * colours.
 */
const GOLD = fade.bind(null, ['#ffe27a', '#ffb52e']);
const EDGE = '#8a4f1d';

/**
 * `r` is the outer radius, stroke included. For 26 the ring has radius 23 and a stroke of 6, so it
 * covers 20 to 26, and the spokes end at 20, its inner edge. The pieces set wheels at a height of
 * -r, -26 or -18, so that large and small ones both stand on 0.
 */
const wheel = (r: number): Part => ({
  box: [-r - 1, -r - 1, 2 * r + 2, 2 * r + 2],
  draw: () => {
    const spoke = r - 6;
    const ring = { r: r - 3, fill: GOLD(), stroke: EDGE, 'stroke-width': 6 };
    const spokes = `M0 ${-spoke} V${spoke} M${-spoke} 0 H${spoke}`;
    return (
      tag('circle', ring) +
      tag('path', { d: spokes, stroke: EDGE, 'stroke-width': 4 }) +
      tag('circle', { r: r / 4, fill: EDGE })
    );
  },
});
const [large, small] = [wheel(26), wheel(18)];

const puff: Part = {
  box: [-26, -24, 52, 48],
  draw: () =>
    [
      [-10, 5, 13],
      [10, 6, 12],
      [0, -6, 15],
    ]
      .map(([cx, cy, r]) => tag('circle', { cx, cy, r, fill: '#fff' }))
      .join(''),
};

/** The driver looks out between the side and the roof of the cab, which is open. */
const engineBody: Part = {
  box: [-136, -206, 276, 202],
  // Drawn from back to front: the roof covers the tops of the posts, the side of the cab their
  // feet, and the boiler the feet of chimney and dome. Wheels, rod and eyes are pieces apart, as
  // they have moves of their own.
  draw: () =>
    [
      tag('path', { d: 'M32 -174 V-104 M106 -174 V-104', stroke: '#175bb0', 'stroke-width': 9 }),
      tag('path', {
        d: 'M6 -166 Q6 -180 20 -183 Q69 -202 118 -183 Q132 -180 132 -166 Z',
        fill: fade(['#ff9a8a', '#e0402f']),
        stroke: '#a8211a',
        'stroke-width': 4,
      }),
      tag('path', { d: 'M-84 -110 L-88 -148 H-48 L-52 -110 Z', fill: fade(['#a8672c', '#6b3d12']) }),
      tag('rect', { x: -96, y: -162, width: 56, height: 17, rx: 8, fill: GOLD() }),
      tag('path', { d: 'M-30 -112 Q-30 -138 -10 -138 Q10 -138 10 -112 Z', fill: GOLD() }),
      tag('path', { d: 'M-100 -50 H-78 V-8 H-130 Q-120 -34 -100 -50 Z', fill: GOLD() }),
      tag('path', {
        d: 'M-92 -42 L-96 -12 M-106 -36 L-114 -12',
        stroke: '#b5600a',
        'stroke-width': 4,
        'stroke-linecap': 'round',
      }),
      tag('rect', {
        x: -112,
        y: -120,
        width: 146,
        height: 78,
        rx: 32,
        fill: fade(['#ff9a8a', '#f0543f', '#d23a2a']),
        stroke: '#a8211a',
        'stroke-width': 4,
      }),
      tag('rect', { x: -90, y: -112, width: 104, height: 10, rx: 5, fill: '#fff', opacity: 0.45 }),
      tag('rect', { x: -24, y: -118, width: 10, height: 74, fill: GOLD() }),
      tag('rect', {
        x: 22,
        y: -112,
        width: 94,
        height: 72,
        rx: 12,
        fill: fade(['#7fd6ff', '#2f92f2']),
        stroke: '#175bb0',
        'stroke-width': 4,
      }),
      tag('rect', {
        x: 36,
        y: -98,
        width: 66,
        height: 40,
        rx: 8,
        fill: 'none',
        stroke: '#ffe27a',
        'stroke-width': 4,
      }),
      tag('rect', { x: -108, y: -46, width: 228, height: 14, rx: 6, fill: '#5f3514' }),
      tag('circle', { cx: -106, cy: -118, r: 13, fill: '#fffbe0', stroke: '#ffb52e', 'stroke-width': 5 }),
      tag('path', {
        d: 'M-82 -66 Q-70 -54 -58 -66',
        fill: 'none',
        stroke: '#7a1f18',
        'stroke-width': 5,
        'stroke-linecap': 'round',
      }),
    ].join(''),
};

/**
 * Pupils and glints sit 3 and 5 to the left of each eye's centre, so the engine looks where it
 * drives. The eyes are centred on a height of 0, and the blink squashes them to a tenth.
 */
const eyes: Part = {
  box: [-30, -14, 60, 28],
  draw: () =>
    [-15, 15]
      .map(
        (x) =>
          tag('circle', { cx: x, r: 12, fill: '#fff' }) +
          tag('circle', { cx: x - 3, cy: 1, r: 6.5, fill: '#2a1830' }) +
          tag('circle', { cx: x - 5, cy: -2, r: 2.2, fill: '#fff' }),
      )
      .join(''),
};

/**
 * Placed at 63, the rod lies midway between the large wheels at 34 and 92 and reaches 5 past both
 * their centres. In `drive` its x and y sway by the same 11, y a quarter late, which carries it
 * round while it stays level.
 */
const rod: Part = {
  box: [-36, -6, 72, 12],
  draw: () => tag('rect', { x: -34, y: -4, width: 68, height: 8, rx: 4, fill: '#dfe8ef' }),
};

/** Clouds of steam rise one after the other, blown to the back; `lasts` is one cloud's life. */
function steam(lasts: number, reach: number): Record<string, Moves> {
  const rises = (late: number): Moves => {
    // The loop cuts each life in two where it begins anew.
    const at = (time: number) => ((time - late + lasts) % lasts) / lasts;
    // A cloud that starts at 800 of 2400 gets the times 0, 799, 800 and 2400. Its age there is two
    // thirds, almost 1, then 0 and again two thirds, so the clip ends as it began and the cloud
    // starts anew within a single step.
    const times = [0, late - 1, late, lasts].filter((time, i, all) => time >= 0 && all.indexOf(time) === i);
    const track = (from: number, to: number) => times.map((time) => from + (to - from) * at(time));
    // Alpha has fallen to about 0 when the age jumps back, so the leap from the far end to the
    // chimney isn't seen.
    const [x, y, scale, alpha] = [track(0, reach), track(0, -46), track(0.35, 1.35), track(0.95, 0)];
    return beats(times, { x, y, scale, alpha });
  };
  return { puff0: rises(0), puff1: rises(lasts / 3), puff2: rises((2 * lasts) / 3) };
}

/**
 * One turn of the wheels is also the length of both `drive` clips, so a wheel ends the clip as it
 * began. The turn is negative because the train rolls to the left.
 */
const TURN = 480;
const turns = (names: string[]) =>
  Object.fromEntries(names.map((name): [string, Moves] => [name, { rotation: turning(TURN, -360) }]));

/**
 * Both sways span one TURN, so this belongs in clips of that length; the engine's body and the
 * cart share it.
 */
const rattle: Moves = { y: sway(TURN, 2, { times: 2 }), rotation: sway(TURN, 0.7) };

/**
 * What is passed to `steam` as `lasts` has to equal the clip's own `lasts`, since the clouds wrap
 * round at that time. Driving gives them a reach of 90 in place of 26, so they trail further
 * behind.
 */
const engineClips: Record<string, Clip> = {
  /** The engine stands under steam at the platform. */
  animation: {
    lasts: 2400,
    moves: {
      body: { y: sway(2400, 1.1, { times: 3 }) },
      eyes: { scaleY: beats([0, 1700, 1770, 1850, 2400], { scaleY: [1, 1, 0.1, 1, 1] }).scaleY },
      ...steam(2400, 26),
    },
  },
  drive: {
    lasts: TURN,
    moves: {
      body: rattle,
      ...turns(['wheel0', 'wheel1', 'wheel2', 'wheel3']),
      rod: { x: sway(TURN, 11), y: sway(TURN, 11, { late: 0.25 }) },
      ...steam(TURN, 90),
    },
  },
};

/** The engine draws the parts of a word; it drives to the left. */
export const engine = thing({
  shownAt: 0.17,
  pieces: {
    ...Object.fromEntries(
      [0, 1, 2].map((i): [string, Piece] => [`puff${i}`, { part: puff, at: [-68, -172] }]),
    ),
    body: { part: engineBody },
    eyes: { part: eyes, on: 'body', at: [-70, -84] },
    wheel0: { part: small, at: [-66, -18] },
    wheel1: { part: small, at: [-22, -18] },
    wheel2: { part: large, at: [34, -26] },
    wheel3: { part: large, at: [92, -26] },
    rod: { part: rod, at: [63, -26] },
  },
  clips: engineClips,
});

/**
 * The beam is drawn first and sticks out 12 beyond the tub on both sides, which covers its middle.
 */
const cart: Part = {
  box: [-90, -66, 180, 46],
  draw: () =>
    tag('rect', { x: -88, y: -40, width: 176, height: 7, rx: 3, fill: '#5f3514' }) +
    tag('path', {
      d: 'M-76 -62 H76 L69 -30 H-69 Z',
      fill: fade(['#ffd05a', '#ff9a1f']),
      stroke: '#b5600a',
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }) +
    tag('path', {
      d: 'M-62 -53 H62',
      stroke: '#fff',
      'stroke-width': 4,
      'stroke-linecap': 'round',
      opacity: 0.5,
    }),
};

/** A carriage in which a part of the word stands. */
export const carriage = thing({
  shownAt: 0.19,
  pieces: {
    cart: { part: cart },
    wheel0: { part: small, at: [-42, -18] },
    wheel1: { part: small, at: [42, -18] },
  },
  clips: {
    animation: { lasts: 2400, moves: { cart: { y: sway(2400, 0.7, { times: 3, late: 0.2 }) } } },
    drive: { lasts: TURN, moves: { cart: rattle, ...turns(['wheel0', 'wheel1']) } },
  },
});
