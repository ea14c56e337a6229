/*
 * Draws the decorative frames around a player's picture, as SVG markup on a square of 136 units.
 * Small shapes are drawn around the point 0,0, and at moves them out onto the ring and turns them
 * there; both, around, onTop and atFoot all go through it. A frame is a function that joins such
 * strings, so what comes later covers what comes before. avatarFrame looks one up by id and hands
 * back a function, so nothing is drawn until that is called.
 */
import { type Drawing, drawing, fade, group, tag } from './drawing';
import { emoji } from './emoji';

const SIZE = 136;
const C = SIZE / 2;
/** So far from the middle nothing hides the face. */
const OPEN = 45;

const ring = (colors: string[], edge: string, width = 9) => {
  // Moves the middle line outwards by half the width, so that the coloured band starts at OPEN: a
  // width of 9 gives r 49.5 and a band from 45 to 54. The edge below it is 4 wider and shows 2
  // units on either side.
  const r = OPEN + width / 2;
  const line = { cx: C, cy: C, r, fill: 'none' };
  return (
    tag('circle', { ...line, stroke: edge, 'stroke-width': width + 4 }) +
    tag('circle', { ...line, stroke: fade(colors), 'stroke-width': width }) +
    tag('circle', { ...line, r: r + width * 0.2, stroke: '#fff', 'stroke-width': width * 0.2, opacity: 0.45 })
  );
};

/** Puts something on the ring, turned with it; 0 degrees are at the top. */
const at = (degrees: number, drawn: string, far = OPEN + 6, turn = degrees) => {
  // Degrees run clockwise and y grows downwards, hence the minus before the cosine: 90 degrees at
  // the default distance of 51 lands at x 119, y 68.
  const angle = (degrees * Math.PI) / 180;
  return group({ x: C + far * Math.sin(angle), y: C - far * Math.cos(angle), turn }, drawn);
};
const both = (degrees: number, drawn: string, far?: number) =>
  at(degrees, drawn, far) + at(-degrees, drawn, far);
const around = (count: number, draw: (i: number) => string, from = 0) =>
  Array.from({ length: count }, (_, i) => at(from + (i * 360) / count, draw(i))).join('');
const thing = (name: string, size: number) => emoji(name, 0, 0, size);
/** As far out as the picture has room for it. */
const onTop = (name: string, size: number) => at(0, thing(name, size), C - 1 - size / 2);
/**
 * The turn of 0 keeps the thing upright; the default would stand it on its head at 180 degrees.
 */
const atFoot = (name: string, size: number) => at(180, thing(name, size), C - 1 - size / 2, 0);

const shape = (d: string, colors: string[], stroke: string) =>
  tag('path', { d, fill: fade(colors), stroke, 'stroke-width': 1.8, 'stroke-linejoin': 'round' });
const bead = (r: number, fill: string, stroke = '#fff') =>
  tag('circle', { cx: 0, cy: 0, r, fill, stroke, 'stroke-width': 1.8 });

const leaf = (colors: string[], edge: string) => shape('M-13 4 Q-4 -13 14 -3 Q3 11 -13 4 Z', colors, edge);
const ice = (long: number) => shape(`M-7 4 L0 ${-long} L7 4 Z`, ['#ffffff', '#8fdcff'], '#3f9fd8');
const wave = () =>
  shape(
    'M-14 6 Q-14 -12 2 -13 Q13 -13 12 -4 Q10 -9 4 -7 Q-1 -4 4 1 Q8 5 14 6 Z',
    ['#ffffff', '#5fc4ff'],
    '#1568c0',
  );
const fin = () => shape('M-8 5 Q-9 -8 0 -17 Q9 -8 8 5 Z', ['#ffc6f0', '#b06af5'], '#5f2fb0');

const RAINBOW = ['#f4503f', '#ff9a1f', '#ffd53d', '#55c03a', '#2f92f2', '#9a6bf0'];
/** A rainbow all around, or an arc of so many degrees over the top. */
const rainbow = (degrees = 360, inner = OPEN + 1.5) => {
  const arc = (r: number, stroke: string, width: number) => {
    // One dash of this length is the visible arc. The gap of 999 is longer than the circumference
    // at these radii, so no second dash appears. A circle's stroke starts at the right, so turning
    // it by -90 - degrees / 2 centres the arc on the top.
    const length = (2 * Math.PI * r * degrees) / 360;
    return tag('circle', {
      cx: C,
      cy: C,
      r,
      fill: 'none',
      stroke,
      'stroke-width': width,
      'stroke-dasharray': `${length} 999`,
      transform: `rotate(${-90 - degrees / 2} ${C} ${C})`,
    });
  };
  // Red is outermost and each next colour lies 2.4 further in. The width of 2.6 makes neighbours
  // overlap by 0.2, so no white shows between them.
  const colors = RAINBOW.map((color, i) => arc(inner + 12 - i * 2.4, color, 2.6));
  return arc(inner + 6, '#ffffff', 18) + colors.join('');
};

const GEMS = ['#f4503f', '#2f92f2', '#55c03a'];
const golden = () => leaf(['#fff6b8', '#ffc53d'], '#b5600a');

/** Each frame is prouder than the one before; most belong to an island. */
const FRAMES: Record<string, () => string> = {
  800: () => ring(['#ffe680', '#ffa51f'], '#b5600a', 7) + onTop('star', 26),
  801: () =>
    ring(['#c58a4a', '#8a5a2a'], '#5f3a18', 6) +
    around(16, (i) => leaf(i % 2 ? ['#c9f08a', '#6cc644'] : ['#9be070', '#3f9c34'], '#2f7d19')) +
    both(150, thing('cherry-blossom', 24)) +
    atFoot('mushroom', 34),
  // The teeth come before the ring, which covers their feet. Starting the beads at 360 / 28, half
  // a step of 14, puts each one between two teeth.
  802: () =>
    around(14, () => shape('M-6 6 L-4 -9 H4 L6 6 Z', ['#ffe2b0', '#c9783a'], '#7a4018')) +
    ring(['#ffd9a0', '#c9783a'], '#7a4018', 9) +
    around(14, () => bead(2.8, '#fff0c0', '#7a4018'), 360 / 28) +
    onTop('gear', 40) +
    atFoot('tropical-fish', 36),
  803: () =>
    around(20, (i) => ice(i % 2 ? 10 : 17)) +
    ring(['#f2fdff', '#6fc8f5'], '#2f8acb', 8) +
    both(140, thing('snowflake', 24)) +
    onTop('snowflake', 42),
  804: () =>
    ring(['#ffe680', '#e88f14'], '#8a4f0a', 12) +
    around(15, (i) => bead(4.4, GEMS[i % 3], '#fff3b8')) +
    both(152, thing('coin', 24)) +
    atFoot('coin', 30) +
    onTop('anchor', 42),
  805: () =>
    around(14, wave) +
    ring(['#e8fbff', '#2fa8f0', '#1568c0'], '#0f55a5', 8) +
    rainbow(104, OPEN + 5) +
    both(52, thing('cloud', 27), 54) +
    atFoot('droplet', 38),
  806: () =>
    around(16, fin) +
    ring(['#e6d0ff', '#8a5af0', '#2f92c8'], '#3f1f96', 10) +
    around(16, () => bead(3.6, '#fff6fb', '#d9b8ff'), 360 / 32) +
    both(148, thing('coral', 32), 53) +
    atFoot('spiral-shell', 36) +
    onTop('trident-emblem', 42),
  807: () =>
    rainbow() +
    both(58, thing('sparkles', 26), 55) +
    both(150, thing('cloud', 40), 52) +
    atFoot('cloud', 46) +
    onTop('glowing-star', 40),
  808: () =>
    both(118, golden(), 61) +
    both(134, golden(), 61) +
    both(150, golden(), 61) +
    both(102, golden(), 61) +
    ring(['#fff3a8', '#ffbe2e', '#e88a14'], '#9a4f08', 12) +
    around(16, (i) => bead(i % 2 ? 3 : 4.6, i % 2 ? '#ffffff' : '#ee3b5a', '#fff3b8'), 360 / 32) +
    atFoot('gem-stone', 34) +
    onTop('crown', 50),
};

/** The frame of a player's picture, by its prop id. */
export function avatarFrame(id: string): (() => Drawing) | undefined {
  const draw = FRAMES[id];
  return draw && (() => drawing(SIZE, SIZE, draw()));
}
