/*
 * Turns a name into a drawing at a place and size. A name that opens with a quote is set as
 * lettering, a name in OWN is drawn by its function there, and the rest goes to the emoji set;
 * thing and thingBounds test in that same order, so what is measured is what is drawn. OWN gathers
 * the drawings of many modules into one record, in which a later spread wins over an earlier one
 * of the same name. isDrawn tells whether a name can be drawn, and drawingNames lists the names
 * without doubles, leaving out those that SKIN matches.
 */
import { sailboat } from './boat';
import { bones } from './bones';
import { countryside } from './countryside';
import { fade, group, tag } from './drawing';
import { emoji, type Look, placed } from './emoji';
import { type Bounds, drawnBounds, emojiBounds } from './emojiBounds';
import { emojiNames, isEmoji } from './emojiFile';
import { fauna } from './fauna';
import { flags } from './flags';
import { furniture } from './furniture';
import { homeThings } from './homeThings';
import { household } from './household';
import { hut } from './houses';
import { letters } from './lettering';
import { marks } from './marks';
import { objects } from './objects';
import { outdoors } from './outdoors';
import { isRedrawn, redrawn } from './redrawn';
import { waterfall } from './rocks';
import { tree } from './scenery';
import { smallThings } from './smallThings';
import { street } from './street';
import { fountain, lighthouse, seaPalace, windmill } from './towers';
import { wilds } from './wilds';
import { workshop } from './workshop';

/**
 * Without an edge both the stroke and its width are undefined; with one the width is 4.
 */
const round = (
  x: number,
  y: number,
  width: number,
  height: number,
  rx: number,
  fill: string,
  edge?: string,
) => tag('rect', { x, y, width, height, rx, fill, stroke: edge, 'stroke-width': edge && 4 });

/** Things that the emoji set lacks, each in a box of 100 around its middle. */
const OWN: Record<string, () => string> = {
  // The entries are called without arguments, so drawings that need a place and a size are wrapped
  // with values that fit the box of 100.
  tree: () => tree(0, 46, 108),
  hut: () => hut(0, 0, 100),
  sailboat,
  fountain,
  'sea-palace': seaPalace,
  lighthouse,
  windmill,
  // The handle comes first, so that the body, which reaches to x 30, covers its ends at 26 and 20.
  // The body runs from -40 to 30, which is why the rim has its middle at -5.
  mug: () =>
    [
      tag('path', {
        d: 'M26 -14 Q50 -18 46 6 Q42 26 20 26',
        fill: 'none',
        stroke: '#d8364f',
        'stroke-width': 10,
        'stroke-linecap': 'round',
      }),
      tag('path', {
        d: 'M-40 -28 V22 Q-40 44 -18 44 H8 Q30 44 30 22 V-28 Z',
        fill: fade(['#ff8f94', '#e8455f']),
      }),
      tag('ellipse', { cx: -5, cy: -28, rx: 35, ry: 11, fill: '#ffc2c0' }),
      tag('ellipse', { cx: -5, cy: -27, rx: 29, ry: 7.5, fill: '#a82840' }),
      tag('path', { d: 'M-40 0 H30 V14 H-40 Z', fill: '#fff0e0' }),
      round(-32, -10, 7, 42, 3.5, '#ffd0cc'),
    ].join(''),
  // The same path is stroked twice, 33 wide and then 28 wide, which leaves a dark edge of 2.5 on
  // both sides. The collar ends at x 34, just where the water begins.
  pipe: () =>
    [
      tag('path', {
        d: 'M-26 50 V2 Q-26 -24 0 -24 H22',
        fill: 'none',
        stroke: '#a3571f',
        'stroke-width': 33,
      }),
      tag('path', {
        d: 'M-26 50 V2 Q-26 -24 0 -24 H22',
        fill: 'none',
        stroke: '#e08a45',
        'stroke-width': 28,
      }),
      tag('path', { d: 'M-33 48 V0 Q-32 -31 0 -31 H20', fill: 'none', stroke: '#ffc58f', 'stroke-width': 6 }),
      round(20, -46, 14, 44, 5, '#c9702e', '#a3571f'),
      round(-47, 36, 42, 14, 5, '#c9702e', '#a3571f'),
      tag('path', {
        d: 'M34 -40 Q56 -36 54 0 L56 40 Q46 52 34 40 Q40 0 34 -10 Z',
        fill: fade(['#4fc0f0', '#c9f4ff']),
      }),
      tag('circle', { cx: -20, cy: -42, r: 15, fill: 'none', stroke: '#e5483b', 'stroke-width': 7 }),
      tag('path', { d: 'M-20 -56 V-28 M-34 -42 H-6', stroke: '#e5483b', 'stroke-width': 5 }),
    ].join(''),
  // Body and lid meet at y -6. The two gold bands cross both, so they follow them; the bar over
  // the seam then covers the bands, and the lock lies on top.
  chest: () =>
    [
      round(-44, -6, 88, 50, 8, fade(['#c98640', '#8f5424']), '#5f3514'),
      tag('path', {
        d: 'M-46 -6 q0 -38 46 -38 q46 0 46 38 Z',
        fill: fade(['#e6a557', '#a8662c']),
        stroke: '#5f3514',
        'stroke-width': 4,
      }),
      round(-30, -42, 9, 84, 3, '#ffd24d'),
      round(21, -42, 9, 84, 3, '#ffd24d'),
      round(-46, -11, 92, 10, 4, '#ffc02e', '#b8690f'),
      round(-11, -16, 22, 26, 6, '#ffe680', '#b8690f'),
      tag('circle', { cx: 0, cy: -4, r: 4, fill: '#7a4510' }),
    ].join(''),
  waterfall,
  ...objects,
  ...homeThings,
  ...countryside,
  ...furniture,
  ...street,
  ...flags,
  ...smallThings,
  ...wilds,
  ...marks,
  ...fauna,
  ...household,
  ...outdoors,
  ...bones,
  ...workshop,
};

/** A drawing with its place, its size and its look. */
export type Piece = [name: string, x: number, y: number, size: number, look?: Look];

/**
 * Looks at own keys alone, so a name such as "constructor", which each object inherits, does not
 * count as a drawing.
 */
const isOurs = (name: string) => Object.hasOwn(OWN, name);

/** `"12"` is no drawing: it is written as it stands. */
const isText = (name: string) => name.startsWith('"');

/** A text as large as a box of 100 around 0, 0 allows, and the room that it takes. */
function written(text: string): [drawn: string, bounds: Bounds] {
  // Used twice: for the outline of the letters and for the room that this outline adds to the
  // bounds.
  const line = 14;
  const drawn = letters(text, 0, 0, 100, { fill: '#e5483b', edge: '#fff', line });
  const [x0, y0, x1, y1] = drawnBounds(drawn);
  // Half of the outline lies beyond either end, 7 and 7, so one whole line is added to both width
  // and height.
  const [width, height] = [x1 - x0 + line, y1 - y0 + line];
  // The longer side becomes 100. Bounds of -50, -20, 50, 20 give 114 by 54 and a scale of 0.877,
  // so the text takes 100 by 47.4.
  const scale = 100 / Math.max(width, height);
  const [x, y] = [(width * scale) / 2, (height * scale) / 2];
  // Moves the middle of the bounds to 0, 0. The shift is multiplied by the scale because it
  // applies outside the scaled group.
  const place = { x: (-(x0 + x1) / 2) * scale, y: (-(y0 + y1) / 2) * scale, scale };
  return [group(place, drawn), [-x, -y, x, y]];
}

/** A thing of the emoji set, one of ours, or a text. */
export function thing(name: string, x: number, y: number, size: number, look: Look = {}) {
  // The slice drops the first and the last character, so the closing quote has to be there:
  // without it the text would lose its last letter.
  if (isText(name)) return placed(x, y, size / 100, look, written(name.slice(1, -1))[0]);
  // Ours goes before the set, so a name that both have gets our drawing. A name that nobody knows
  // also ends up in emoji, as there is no check here.
  return isOurs(name) ? placed(x, y, size / 100, look, OWN[name]()) : emoji(name, x, y, size, look);
}

/** Where a drawing lies in a square of 32 around its middle. Our own ones fill it. */
export function thingBounds(name: string): Bounds {
  // From a box of 100 to one of 32: the 100 by 47.4 from above becomes -16, -7.6, 16, 7.6. The
  // cast is needed because map returns a plain array of numbers.
  if (isText(name)) return written(name.slice(1, -1))[1].map((end) => end * 0.32) as Bounds;
  return isOurs(name) ? [-16, -16, 16, 16] : emojiBounds(name);
}

/**
 * A text counts as drawn whatever it says. SKIN is not applied here, so this test can accept names
 * that drawingNames leaves out.
 */
export const isDrawn = (name: string) => isText(name) || isOurs(name) || isRedrawn(name) || isEmoji(name);

/** The set has most people in six colours of skin. */
const SKIN = /-(light|medium-light|medium|medium-dark|dark)(-|$)/;

/** Every drawing that a picture can be put together from. */
export const drawingNames = () =>
  [
    ...new Set([...Object.keys({ ...OWN, ...redrawn }), ...emojiNames().filter((name) => !SKIN.test(name))]),
  ].sort();
