/*
 * Builds three small cards of 240 by 160, each by a function that runs when the map at the end is
 * read and called. Each one hands its sky colours and SVG pieces to cover, which paints the sky,
 * lays the pieces over it in argument order and clips the lot to rounded corners.
 */
import { type Drawing, define, drawing, fade, glow, tag } from '../drawing';
import { KIDS, kid } from '../kids';
import { cloud, scatter } from '../scenery';
import { thing } from '../things';
import { chief, king, kingPart, pet } from './cast';

const [WIDE, HIGH] = [240, 160];

/** What an act of the opening film is about, on a card of its own. */
function cover(sky: string[], ...inside: string[]): Drawing {
  // One rectangle serves as both clip and sky, so the two outlines cannot drift apart.
  const page = { width: WIDE, height: HIGH, rx: 18 };
  const clip = define((id) => tag('clipPath', { id }, tag('rect', page)));
  const scene = tag('rect', { ...page, fill: fade(sky) }) + inside.join('');
  return { ...drawing(WIDE, HIGH, tag('g', { 'clip-path': `url(#${clip})` }, scene)), alone: true };
}

/**
 * Ten bumps of 30 units run from x -10 to 290, past both sides of the card, and the shape closes
 * at y 170, below its edge. The clip in cover trims the surplus, so no end of the wave shows.
 */
const waves = (y: number, colors: string[]) =>
  tag('path', { d: `M-10 ${y} q15 -12 30 0 ${'t30 0 '.repeat(9)} V170 H-10 Z`, fill: fade(colors) });

const sand = tag('path', { d: 'M0 118 Q120 96 240 118 V160 H0 Z', fill: fade(['#ffeebb', '#e6b468']) });

const bigKing = () =>
  cover(
    ['#1d1a4c', '#5a4aa8', '#b07ad0'],
    ...[...scatter(16, 3)].map(([a, b, c]) =>
      tag('circle', { cx: a * WIDE, cy: b * 80, r: 0.8 + c * 1.4, fill: '#fff', opacity: 0.8 }),
    ),
    kingPart('feeler', 52, 92, { scale: 0.34 }),
    kingPart('trident', 196, 84, { scale: 0.36 }),
    king(122, 38, { scale: 0.38 }),
    waves(122, ['#7a8ee6', '#33449c']),
  );

const oldChief = () =>
  cover(
    ['#8fb0f5', '#ffc9b8', '#ffefb8'],
    tag('circle', { cx: 130, cy: 92, r: 90, fill: glow(['#fff/.9', '#fff/0']) }),
    tag('rect', { y: 92, width: WIDE, height: 40, fill: fade(['#b8e8e6', '#62c8e4']) }),
    sand,
    thing('palm-tree', 220, 66, 110),
    chief(88, 146, { scale: 0.5 }),
    pet('leidian01', 146, 142, { scale: 0.3 }),
    pet('huli01', 182, 146, { scale: 0.3 }),
    pet('long01', 216, 142, { scale: 0.3 }),
  );

const children = () =>
  cover(
    ['#5cc6fb', '#c9f2ff'],
    cloud(40, 46, 60, 0.9),
    cloud(206, 40, 60, 0.9),
    tag('path', { d: 'M0 116 Q120 92 240 116 V160 H0 Z', fill: fade(['#b6ef78', '#5cb53f']) }),
    kid(KIDS[101], 58, 142, 112),
    kid(KIDS[103], 184, 142, 112),
    kid(KIDS[102], 121, 150, 128),
  );

export const covers = { 'simg1.png': bigKing, 'simg2.png': oldChief, 'simg3.png': children };
