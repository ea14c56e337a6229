/*
 * Draws what monsters leave behind and hands it out by prop id. Each drawer returns a string of
 * tags around 0, 0, joined from back to front; trophy finds the drawer in TROPHIES and wraps it
 * into a drawing of 120 by 120. The maps differ in paper and seal alone: map is called with these
 * when the table is built and gives back the drawer. LINE and edged hold the strokes that the
 * drawers share.
 */
import { type Drawing, drawing, fade, group, tag } from './drawing';
import { emoji } from './emoji';

/**
 * For open strokes. The fill has to be none, because SVG would otherwise fill even an open path
 * with black.
 */
const LINE = { fill: 'none', 'stroke-linecap': 'round', 'stroke-linejoin': 'round' };
/**
 * For filled shapes with an outline. Unlike LINE it sets no fill, so it can be spread next to one.
 */
const edged = (stroke: string, width = 3.5) => ({
  stroke,
  'stroke-width': width,
  'stroke-linejoin': 'round',
});

/**
 * Takes the middle and the colour of each bead. The charm draws its cord before them, so that they
 * seem threaded on it, and its tooth after them.
 */
const beads = (places: [x: number, y: number, color: string][]) =>
  places.map(([cx, cy, fill]) => tag('circle', { cx, cy, r: 6.5, fill, ...edged('#fff', 2) })).join('');

/** A milk tooth of a monster, worn as a lucky charm. */
const charm = () =>
  tag('path', { d: 'M-40 -46 Q-36 4 0 6 Q36 4 40 -46', stroke: '#a8663a', 'stroke-width': 5, ...LINE }) +
  beads([
    [-34, -20, '#3fb4ff'],
    [-21, -3, '#ffb02e'],
    [21, -3, '#ffb02e'],
    [34, -20, '#3fb4ff'],
  ]) +
  tag('path', {
    d: 'M-20 4 Q0 -8 20 4 Q22 34 2 52 Q-1 54 -3 51 Q-22 32 -20 4 Z',
    fill: fade(['#ffffff', '#ffe9b8']),
    ...edged('#d9a45e'),
  }) +
  tag('path', { d: 'M-21 8 Q0 -6 21 8 L20 17 Q0 4 -20 17 Z', fill: fade(['#ffe07a', '#f0a52a']) }) +
  tag('path', { d: 'M-9 22 Q-9 32 -4 38', stroke: '#fff', 'stroke-width': 5, ...LINE });

/** A horn with rings around it from its root to its tip. */
const horn = () =>
  tag('path', {
    d: 'M-44 34 C-34 -2 -2 -16 20 -48 C34 -16 26 30 -10 50 Q-28 56 -44 34 Z',
    fill: fade(['#fff6d8', '#f2b765']),
    ...edged('#b97a35'),
  }) +
  tag('path', {
    d: 'M-34 12 Q-10 20 2 42 M-18 -4 Q8 6 16 26 M0 -19 Q18 -12 25 6',
    stroke: '#d99a4a',
    'stroke-width': 4.5,
    ...LINE,
  }) +
  tag('path', { d: 'M-46 31 Q-26 34 -9 51', stroke: '#e5483b', 'stroke-width': 10, ...LINE }) +
  tag('path', {
    d: 'M-46 31 Q-26 34 -9 51',
    stroke: '#ffd24d',
    'stroke-width': 3,
    'stroke-dasharray': '1 8',
    ...LINE,
  });

/**
 * The orange band is painted last because it hides the root: the fur ends at y 44, and the band
 * runs from 40 to 54.
 */
const tuft = () =>
  tag('path', {
    d: 'M0 44 C-22 44 -30 30 -32 18 C-50 16 -54 -4 -42 -14 C-46 -34 -26 -46 -12 -38 C-4 -54 20 -52 24 -38 C42 -42 54 -22 44 -8 C56 6 46 22 32 20 C30 34 18 44 0 44 Z',
    fill: fade(['#ffc6e6', '#c07af0']),
    ...edged('#9a55d0'),
  }) +
  tag('path', {
    d: 'M-26 -14 q8 -12 20 -8 M8 -24 q14 -4 20 8 M-22 8 q8 -8 18 -4 M10 2 q12 -4 18 6 M-8 24 q8 -6 16 0',
    stroke: '#fff',
    'stroke-width': 5,
    opacity: 0.75,
    ...LINE,
  }) +
  tag('path', { d: 'M-20 40 L20 40 L14 54 L0 46 L-14 54 Z', fill: '#ffb02e', ...edged('#c9781a') });

/**
 * The spots are given as middle and radius and flattened to 0.8 of their height, so 11 wide
 * becomes 8.8 high. The seam follows the upper edge about 10 lower. Its dashes are 9 with gaps of
 * 8, but the round ends add 2 on both sides, so they look like 13 and 4.
 */
const hide = () =>
  tag('path', {
    d: 'M-46 -40 Q-24 -30 0 -38 Q24 -30 46 -40 Q36 -14 46 6 Q38 30 42 46 Q18 38 0 48 Q-18 38 -42 46 Q-38 30 -46 6 Q-36 -14 -46 -40 Z',
    fill: fade(['#a9ec8a', '#3fae74']),
    ...edged('#2a7d52'),
  }) +
  [
    [-20, -12, 9],
    [14, -18, 7],
    [24, 10, 9],
    [-4, 12, 11],
    [-26, 24, 7],
  ]
    .map(([cx, cy, r]) => tag('ellipse', { cx, cy, rx: r, ry: r * 0.8, fill: '#2f9468', opacity: 0.7 }))
    .join('') +
  tag('path', {
    d: 'M-36 -30 Q-20 -22 0 -29 Q20 -22 36 -30',
    stroke: '#fff',
    'stroke-width': 4,
    'stroke-dasharray': '9 8',
    opacity: 0.8,
    ...LINE,
  });

/** A mask that monsters wear at carnival: it only looks like a skull. */
const mask = () =>
  tag('path', {
    d: 'M-42 -8 Q-58 4 -54 26 M42 -8 Q58 4 54 26',
    stroke: '#e5483b',
    'stroke-width': 6,
    ...LINE,
  }) +
  tag('path', {
    d: 'M-34 -30 L-44 -52 L-18 -42 Z M34 -30 L44 -52 L18 -42 Z',
    fill: '#ffb02e',
    ...edged('#b97a35'),
  }) +
  tag('path', {
    d: 'M0 -44 C30 -44 46 -24 44 0 C43 18 32 22 28 30 Q26 48 0 48 Q-26 48 -28 30 C-32 22 -43 18 -44 0 C-46 -24 -30 -44 0 -44 Z',
    fill: fade(['#ffffff', '#ffe3b8']),
    ...edged('#b97a35'),
  }) +
  [-18, 18]
    .map(
      (cx) =>
        tag('ellipse', { cx, cy: -4, rx: 12, ry: 13, fill: '#5a3a8a' }) +
        tag('circle', { cx: cx - 3, cy: -9, r: 4, fill: '#fff' }),
    )
    .join('') +
  tag('path', { d: 'M-5 16 L0 8 L5 16 Z', fill: '#b97a35' }) +
  tag('path', {
    d: 'M-16 27 Q0 38 16 27 M-6 29 v7 M6 29 v7',
    stroke: '#b97a35',
    'stroke-width': 4,
    ...LINE,
  }) +
  tag('circle', { cx: 0, cy: -30, r: 6, fill: '#3fb4ff', ...edged('#fff', 2) });

/**
 * A size of 108 leaves 1 free on either side of the box of 110. The look recolours the emoji here,
 * so no paths are needed.
 */
const wing = () => emoji('wing', 0, 0, 108, { glass: ['#8a6bf0', 0.5], light: 1.2 });

/**
 * Same size as the wing, but with its hue shifted and made a little lighter.
 */
const feather = () => emoji('feather', 0, 0, 108, { hue: 150, light: 1.15 });

/** An old map: the better it is, the more beautiful its seal and its paper. */
const map = (paper: [string, string], seal: string) => () =>
  group(
    { turn: -5 },
    tag('path', {
      d: 'M-48 -34 Q-24 -46 0 -36 Q24 -28 48 -38 L46 36 Q24 46 0 36 Q-24 28 -46 40 Z',
      fill: fade(paper),
      ...edged('#a8702a'),
    }),
    tag('path', {
      d: 'M-16 -40 L-15 33 M16 -33 L15 41',
      stroke: '#a8702a',
      'stroke-width': 2,
      opacity: 0.35,
      ...LINE,
    }),
    tag('path', { d: 'M-36 -14 q8 -12 18 -4 q4 10 -8 12 q-12 2 -10 -8 Z', fill: '#7ac46a' }),
    tag('path', {
      d: 'M-32 22 Q-14 30 -6 12 T16 -4',
      stroke: '#8a4f1d',
      'stroke-width': 4.5,
      'stroke-dasharray': '7 8',
      ...LINE,
    }),
    tag('path', { d: 'M20 -22 l14 14 m0 -14 l-14 14', stroke: '#e5483b', 'stroke-width': 7, ...LINE }),
    tag('circle', { cx: 30, cy: 30, r: 13, fill: seal, ...edged('#fff', 3) }),
    emoji('star', 30, 30, 17, { shadow: '#ffffff' }),
  );

/** Things that monsters leave behind, by prop id: each in a box of 110 around its middle. */
const TROPHIES: Record<string, () => string> = {
  105: map(['#efe3cf', '#cfbda0'], '#9aa3b0'),
  106: map(['#fff0cc', '#e8c48a'], '#4fa93a'),
  107: map(['#fff3cf', '#f2c87a'], '#2f92f2'),
  108: map(['#fffbe0', '#ffd76a'], '#e5483b'),
  200: map(['#fff0cc', '#e0b070'], '#9a6bf0'),
  201: horn,
  202: tuft,
  203: hide,
  204: mask,
  205: charm,
  206: feather,
  207: wing,
};

/**
 * Gives a function instead of a drawing, so a caller can learn whether an id has a trophy without
 * drawing it. An id that is not in the table gives undefined.
 */
export function trophy(id: string): (() => Drawing) | undefined {
  // "105_new" and "105" find the same map. The keys are written as numbers, but JavaScript keeps
  // them as strings, so the text id matches.
  const draw = TROPHIES[id.replace('_new', '')];
  // The box of 110 stands in the middle of 120, which leaves 5 around it for strokes that reach
  // over. Each call draws anew.
  return draw && (() => drawing(120, 120, group({ x: 60, y: 60 }, draw())));
}
