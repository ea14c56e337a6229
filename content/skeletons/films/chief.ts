/*
 * Draws an old man from separate parts and supplies the tracks that move them. The pieces and the
 * moves meet only through their names, so a caller puts both into the same figure and a renamed
 * piece needs its track renamed too. Everything hangs on the shadow piece, directly or through the
 * head, so its place and scale carry the whole man. Sways get a rounded, whole number of swings,
 * so they end where they began. The wave has a key every 240 from 200 after its start; the last
 * falls at least 40 before its end, so the closing key stays in order.
 */
import { fade, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { shadow } from '../drawings';
import { EYE } from '../faces';
import type { Part } from '../figure';
import { sway } from '../motion';
import type { Moves, Piece } from '../rigs/thing';
import { blink, headShape, skin } from '../roles/kidFaces';

/**
 * Shared by the robe and both sleeves, so that the arms match the body.
 */
const ROBE: [string, string] = ['#8fc6f5', '#2f6fc0'];
/**
 * Used for the side hair and the beard.
 */
const WHITE: [string, string] = ['#ffffff', '#dbe4f0'];
/**
 * The fill has to be turned off, since SVG would otherwise fill the area under an open curve with
 * black.
 */
const line = (width: number, stroke: string) => ({
  fill: 'none',
  stroke,
  'stroke-width': width,
  'stroke-linecap': 'round',
  'stroke-linejoin': 'round',
});

/**
 * Measured from the ground: the feet are near 0 and the collar is at the top of the box, -118.
 */
const robe: Part = {
  box: [-62, -118, 124, 126],
  // The feet go first so that the hem covers their tops. The gold trim is six arcs of 18, running
  // from -54 to 54, and each "t" mirrors the arc before it, which makes the wave.
  draw: () =>
    [-22, 22].map((cx) => tag('ellipse', { cx, cy: -2, rx: 17, ry: 9, fill: '#a8663a' })).join('') +
    tag('path', {
      d: 'M-30 -106 Q0 -118 30 -106 Q48 -52 56 -6 Q0 8 -56 -6 Q-48 -52 -30 -106 Z',
      fill: fade(ROBE),
    }) +
    tag('path', { d: 'M-54 -14 q9 -9 18 0 t18 0 t18 0 t18 0 t18 0 t18 0', ...line(5, '#ffd76a') }) +
    tag('path', { d: 'M-41 -52 Q0 -40 41 -52', ...line(9, '#f2954a') }),
};

/**
 * Serves for both arms. The shoulder is near 0, so a turn swings the hand, 45 below, around it; at
 * -52 the holding hand comes to about x 68, close to the staff at 77.
 */
const sleeve: Part = {
  box: [-20, -14, 40, 74],
  // The hand is drawn before the cloth so that the cuff overlaps it.
  draw: () =>
    tag('circle', { cy: 45, r: 12, fill: skin() }) +
    tag('path', { d: 'M-11 -2 Q0 -14 11 -2 L17 36 Q0 46 -17 36 Z', fill: fade(ROBE) }) +
    tag('path', { d: 'M-16 34 Q0 44 16 34', ...line(5, '#ffd76a') }),
};

/**
 * Hung at y -95, its lower end at 98 comes to 3, level with the feet.
 */
const staff: Part = {
  box: [-30, -130, 60, 236],
  // A thin light stroke over the broad dark one gives the wood its shine, and the star sits over
  // the fork.
  draw: () =>
    tag('path', { d: 'M0 98 Q-5 20 2 -74', ...line(10, '#8a5a30') }) +
    tag('path', { d: 'M-2 90 Q-6 20 0 -70', ...line(3, '#c08a55') }) +
    tag('path', { d: 'M-16 -82 Q-20 -62 2 -62 Q22 -62 18 -84', ...line(8, '#8a5a30') }) +
    emoji('glowing-star', 1, -98, 52),
};

/**
 * Its origin is low in the face, near the mouth, and that is the point it nods around.
 */
const head: Part = {
  box: [-74, -112, 148, 166],
  // The order makes the face: side hair behind the head, beard over it, then mouth, moustache and
  // nose, each overlapping the last, with eyes and brows at the end. The side factor of -1 or 1
  // mirrors one lock of hair.
  draw: () =>
    [-1, 1]
      .map((side) =>
        tag('path', {
          d: `M${side * 42} -84 C${side * 74} -86 ${side * 76} -40 ${side * 58} -26 C${side * 66} -50 ${side * 54} -60 ${side * 42} -84 Z`,
          fill: fade(WHITE),
        }),
      )
      .join('') +
    headShape() +
    tag('ellipse', { cx: -16, cy: -90, rx: 18, ry: 7, fill: '#fff', opacity: 0.5 }) +
    tag('path', {
      d: 'M-52 -36 C-50 -22 -30 -30 0 -30 C30 -30 50 -22 52 -36 C58 -6 44 30 18 42 Q4 52 -6 46 C-40 34 -58 -4 -52 -36 Z',
      fill: fade(WHITE),
    }) +
    tag('path', { d: 'M-22 8 Q-14 26 -2 34 M22 4 Q20 20 12 28', ...line(3, '#c3cfe0') }) +
    tag('path', { d: 'M-12 -12 Q0 -8 12 -12 Q9 1 0 1 Q-9 1 -12 -12 Z', fill: '#8f2440' }) +
    tag('path', {
      d: 'M0 -24 C-10 -32 -32 -28 -38 -10 C-26 -8 -8 -8 0 -16 C8 -8 26 -8 38 -10 C32 -28 10 -32 0 -24 Z',
      fill: '#ffffff',
      stroke: '#d5dfec',
      'stroke-width': 1.5,
    }) +
    tag('ellipse', { cy: -29, rx: 9, ry: 7, fill: '#f2a088' }) +
    [-21, 21]
      .map(
        (x, i) =>
          tag('g', { transform: `translate(${x} -45) scale(10.5)` }, EYE.open('#4f9cf0', i ? -1 : 1)) +
          tag('path', { d: `M${x - 13} -60 Q${x} -73 ${x + 13} -61`, ...line(8.5, '#fff') }),
      )
      .join(''),
};

/** The old chief of the isles, 260 high, with his long beard and his stick. */
export const chief = (at: [x: number, y: number]): Record<string, Piece> => ({
  chief: { part: shadow(140, 22), at, scale: 1.12 },
  waving: { part: sleeve, on: 'chief', at: [-31, -94], turn: 24 },
  robe: { part: robe, on: 'chief' },
  staff: { part: staff, on: 'chief', at: [77, -95] },
  holding: { part: sleeve, on: 'chief', at: [33, -92], turn: -52 },
  chiefHead: { part: head, on: 'chief', at: [0, -104] },
  chiefBlink: { part: blink, on: 'chiefHead' },
});

/** He breathes, nods and blinks; and waves from one time to another. */
export const chiefMoves = (lasts: number, from: number, to: number): Record<string, Moves> => ({
  robe: { scaleY: sway(lasts, 0.012, { around: 1, times: Math.round(lasts / 1800) }) },
  chiefHead: { rotation: sway(lasts, 4, { times: Math.round(lasts / 3000), late: 0.1 }) },
  chiefBlink: {
    alpha: [0, 2300, 5200, 8100, 11_000].flatMap((time) => [
      [time, 0, 'jump'] as const,
      [time + 1200, 1, 'jump'] as const,
      [time + 1330, 0, 'jump'] as const,
    ]) as Moves['alpha'],
  },
  holding: { rotation: sway(lasts, 2, { times: Math.round(lasts / 2500) }) },
  waving: {
    rotation: [
      [from, 0],
      ...Array.from({ length: Math.floor((to - from) / 240) }, (_, i): [number, number] => [
        from + 200 + i * 240,
        i % 2 ? 92 : 126,
      ]),
      [to + 200, 0],
    ],
  },
});
