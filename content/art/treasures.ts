/*
 * Draws coins and crystals in a box of about 100 and scales them to the size asked for. coinOf
 * takes the colours and the sign first and returns the function that places such a coin, so both
 * coins share one shape. The icons put a single piece in the middle of a square drawing of its
 * own.
 */
import { drawing, fade, group, tag } from './drawing';

/**
 * What sets one coin apart from another; radii and gloss are fixed in coinOf.
 */
interface Coin {
  /**
   * Fills a disc that lies 3 lower than the rim, so it shows as a thin edge at the foot.
   */
  edge: string;
  /**
   * Seen as a ring about 11 wide, between the radius of 46 and that of the face, 35.
   */
  rim: string[];
  face: string[];
  /**
   * The stroke around the face.
   */
  line: string;
  /** What is on its face. */
  sign: Record<string, string | number>;
  /**
   * Fades over the sign. It is set after the sign is spread, so a fill in there would be
   * overridden.
   */
  paint: string[];
}

/** About 100 wide, with a sign on its face. */
const coinOf =
  ({ edge, rim, face, line, sign, paint }: Coin) =>
  (x: number, y: number, size: number) =>
    group(
      { x, y, scale: size / 100 },
      tag('circle', { cx: 0, cy: 3, r: 46, fill: edge }),
      tag('circle', { cx: 0, cy: 0, r: 46, fill: fade(rim) }),
      tag('circle', { cx: 0, cy: 0, r: 35, fill: fade(face), stroke: line, 'stroke-width': 3 }),
      tag('path', { ...sign, fill: fade(paint), 'stroke-linejoin': 'round' }),
      tag('path', {
        d: 'M-34 -22 A41 41 0 0 1 -8 -40',
        fill: 'none',
        stroke: '#fff',
        'stroke-width': 6,
        'stroke-linecap': 'round',
        opacity: 0.8,
      }),
    );

/** Gold, with a star. */
export const coin = coinOf({
  edge: '#b8690f',
  rim: ['#ffe67a', '#ffab1f'],
  face: ['#f79a12', '#ffc23a'],
  line: '#fff2b0',
  sign: {
    d: 'M0 -25 L7 -9 L24 -7 L11 5 L15 22 L0 13 L-15 22 L-11 5 L-24 -7 L-7 -9 Z',
    stroke: '#fff4bd',
    'stroke-width': 5,
  },
  paint: ['#fff4bd', '#fff4bd'],
});

/** The coin that buys privileges: a crown on violet, so that nobody takes it for gold. */
export const privilegeCoin = coinOf({
  edge: '#9a4f08',
  rim: ['#fff0a0', '#ffb02e'],
  face: ['#b98aff', '#6f3fd6'],
  line: '#9a4f08',
  sign: {
    d: 'M-22 15 L-25 -13 L-11 -3 L0 -22 L11 -3 L25 -13 L22 15 Z',
    stroke: '#7a3f08',
    'stroke-width': 2.5,
  },
  paint: ['#fffbe0', '#ffd24d'],
});

/** A glowing violet crystal: the soul stones of the mine. */
export const crystal = (x: number, y: number, size: number) =>
  group(
    { x, y, scale: size / 100 },
    tag('path', { d: 'M-30 -8 L-44 10 L-34 40 L-14 42 L-16 6 Z', fill: '#7d45d9' }),
    tag('path', { d: 'M28 -2 L43 14 L35 40 L12 42 L12 10 Z', fill: '#6a37c4' }),
    tag('path', { d: 'M0 -48 L24 -18 L20 42 H-20 L-24 -18 Z', fill: fade(['#e3c4ff', '#9a5cf2']) }),
    tag('path', { d: 'M0 -48 L-24 -18 L-4 -10 Z', fill: '#fff', opacity: 0.55 }),
    tag('path', { d: 'M-4 -10 L24 -18 L20 42 H2 Z', fill: '#5b23b8', opacity: 0.28 }),
    tag('path', { d: 'M26 -50 q2 12 13 14 q-11 2 -13 14 q-2 -12 -13 -14 q11 -2 13 -14 Z', fill: '#fff' }),
  );

/**
 * At 60 the scale is 0.588, and the lower edge of the coin ends at 58.8, just inside the square.
 */
export const coinIcon = (size = 60) => drawing(size, size, coin(size / 2, size / 2, size * 0.98));
/**
 * The crystal reaches from -50, the tip of its sparkle, to 42, so its middle lies too high; the 2
 * evens that out. At 60 it takes about 2.6 to 56.7.
 */
export const crystalIcon = (size = 60) => drawing(size, size, crystal(size / 2, size / 2 + 2, size * 0.98));
export const privilegeCoinIcon = (size = 60) =>
  drawing(size, size, privilegeCoin(size / 2, size / 2, size * 0.98));
