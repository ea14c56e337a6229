/*
 * Draws the loose parts that are laid over or beside a card: frames in three metals, rank labels,
 * small flags, the disc for the cost and the shade of a locked card. One function gives the shape
 * and the map at the end gives the colours, mostly as light, full and edge. The rank labels use
 * the same colours as the bookmarks in cardBook.ts, so change both together. Labels of more than
 * two letters get the smaller type, 19 instead of 23, to fit the same width.
 */
import { drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { path, rect } from '../frames';
import { letters } from '../lettering';

/**
 * Shared by the frame and the lock, so that both cover the same card exactly. The frame's outer
 * stroke is 10 wide on a box set in by 5, so it runs from the very edge to 10 inside.
 */
const CARD = { width: 139, height: 207 };

/** The frame that holds a card: `bar` carries the rarity and the cost. */
const frame = (light: string, full: string, edge: string) =>
  drawing(
    CARD.width,
    CARD.height,
    rect([5, 5, CARD.width - 10, CARD.height - 10], 16, 'none', edge, 10),
    rect([5, 5, CARD.width - 10, CARD.height - 10], 16, 'none', fade([light, full, light]), 6.5),
    ...[6, CARD.width - 6].flatMap((x) =>
      [6, CARD.height - 6].map((y) => tag('circle', { cx: x, cy: y, r: 5, fill: light, stroke: edge })),
    ),
  );

/** How rare a card is. */
const rarity = (text: string, light: string, full: string, edge: string) =>
  drawing(
    60,
    36,
    rect([2, 2, 56, 32], 12, fade([light, full]), edge, 3),
    letters(text, 30, 26, text.length > 2 ? 19 : 23, { fill: '#fff', font: 'word' }),
  );

/**
 * The notch comes from the point at 17 25 between two tips at 32. The star is written in relative
 * steps after its first point, so moving that point moves the whole star.
 */
const flag = (light: string, full: string, edge: string) =>
  drawing(
    34,
    40,
    path('M4 3 H30 V32 L17 25 L4 32 Z', fade([light, full]), edge, 3),
    path('M17 8 l2.6 5.4 5.9 .8 -4.3 4.1 1 5.9 -5.2 -2.8 -5.2 2.8 1 -5.9 -4.3 -4.1 5.9 -.8 Z', '#fff'),
  );

/** How much energy a card takes. */
const cost = () =>
  drawing(
    44,
    44,
    tag('circle', {
      cx: 22,
      cy: 22,
      r: 19,
      fill: fade(['#8fe0ff', '#2b84e8']),
      stroke: '#134a94',
      'stroke-width': 4,
    }),
    tag('ellipse', { cx: 17, cy: 14, rx: 8, ry: 4.5, fill: '#fff', opacity: 0.6 }),
  );

/**
 * At an opacity of 0.55 the shade lets the card below show through.
 */
const lock = () =>
  drawing(
    CARD.width,
    CARD.height,
    rect([0, 0, CARD.width, CARD.height], 18, '#0a2540', undefined, 0, 0.55),
    emoji('locked', CARD.width / 2, CARD.height / 2, 54),
  );

/** Parts that cards of the card war carry, wherever they are shown. */
export const cardWar: Pictures = {
  'tongbian.png': () => frame('#f3b07a', '#b5642a', '#7a3c12'),
  'yinbian.png': () => frame('#ffffff', '#a9bccf', '#5f7488'),
  'jinbian.png': () => frame('#fff3a6', '#f2a91c', '#a8650a'),
  'level_R.png': () => rarity('R', '#9be06b', '#4fae35', '#2c6b1c'),
  'level_SR.png': () => rarity('SR', '#7fc9ff', '#2f7fe0', '#184d91'),
  'level_UR.png': () => rarity('UR', '#d7a2ff', '#8a4fe0', '#4f2391'),
  'level_SSR.png': () => rarity('SSR', '#ffd25e', '#f4731f', '#9c3a08'),
  'flag_r.png': () => flag('#ff9a8a', '#ea4433', '#96211a'),
  'flag_g.png': () => flag('#b2ee7c', '#4fae35', '#2c6b1c'),
  'flag_b.png': () => flag('#8fd4ff', '#2f7fe0', '#184d91'),
  'cost.png': cost,
  'lock.png': lock,
};
