/*
 * Paints the end of a match: a sunny burst with confetti for a win, a calm evening sky for a loss,
 * and a separate wheel of light. The two backdrops go through one helper that sets their size and
 * quality, while the wheel sets only its scale. In the winning picture the rays come before the
 * glow, which hides the point where they meet.
 */
import { floating, WIDTH } from '../backdrops';
import { type Drawing, drawing, fade, glow, type Pictures, tag } from '../drawing';
import { cloud, scatter } from '../scenery';

/**
 * The rays turn about this point and the glow is centred on it, so both move together.
 */
const MIDDLE = { x: 650, y: 300 };
/**
 * Taken in turn by index, so the 90 pieces show each colour 18 times.
 */
const CONFETTI = ['#ff7a8a', '#5fd0ff', '#9be06b', '#ffffff', '#b98cf5'];

/**
 * Scale and quality stand after the spread, so they win over whatever the drawing brings along.
 */
const wide = (...body: string[]): Drawing => ({ ...drawing(WIDTH, 700, ...body), scale: 1, quality: 80 });

/**
 * Each ray is a wedge with its tip at 0 0, turned first and then moved to the middle. With 18 rays
 * the half width is about 128 at a length of 1100, some 13 degrees in all, which leaves gaps of
 * about 7 in each step of 20.
 */
const rays = (count: number, color: string, opacity: number) =>
  Array.from({ length: count }, (_, i) =>
    tag('path', {
      d: `M0 0 L${-2300 / count} -1100 H${2300 / count} Z`,
      fill: color,
      opacity,
      transform: `translate(${MIDDLE.x} ${MIDDLE.y}) rotate(${(i * 360) / count})`,
    }),
  ).join('');

/**
 * A piece is drawn around 0 0, so it turns about its own centre before it is moved. Half a turn is
 * enough, as a rectangle looks the same after 180 degrees.
 */
const confetti = () =>
  [...scatter(90, 29)]
    .map(([x, y, c], i) =>
      tag('rect', {
        x: -7,
        y: -4,
        width: 14,
        height: 8,
        rx: 2,
        fill: CONFETTI[i % CONFETTI.length],
        transform: `translate(${x * WIDTH} ${y * 660}) rotate(${c * 180})`,
      }),
    )
    .join('');

/** The backdrop at the end of a card war. */
export const cardWarResult: Pictures = {
  'won.jpg': () =>
    wide(
      tag('rect', { width: WIDTH, height: 700, fill: fade(['#ffc23d', '#ff9a3d', '#ff7a5a']) }),
      rays(18, '#fff3c0', 0.3),
      tag('circle', {
        cx: MIDDLE.x,
        cy: MIDDLE.y,
        r: 520,
        fill: glow(['#fffbe0/.9', '#fff2b0/.4', '#fff2b0/0']),
      }),
      confetti(),
      tag('ellipse', { cx: 650, cy: 720, rx: 900, ry: 130, fill: fade(['#ffe7a8', '#ffc25a']) }),
    ),
  'lost.jpg': () =>
    wide(
      tag('rect', { width: WIDTH, height: 700, fill: fade(['#3f6fd0', '#7fa8f0', '#c9dcff']) }),
      floating(50, '#fffbe0', 4),
      tag('circle', { cx: 1060, cy: 120, r: 180, fill: glow(['#fffbe0/.8', '#fffbe0/.25', '#fffbe0/0']) }),
      tag('circle', { cx: 1060, cy: 120, r: 54, fill: '#fff6cf' }),
      cloud(240, 180, 260, 0.75),
      cloud(1120, 250, 220, 0.6),
      cloud(700, 110, 160, 0.5),
      tag('ellipse', { cx: 650, cy: 720, rx: 900, ry: 130, fill: fade(['#a9d8f5', '#6fa8e0']) }),
    ),
  'light.png': () => ({
    ...drawing(
      560,
      560,
      ...Array.from({ length: 12 }, (_, i) =>
        tag('path', {
          d: 'M-10 -40 L-48 -275 H48 L10 -40 Z',
          fill: fade(['#fff6c0/0', '#fff6c0/.9']),
          transform: `translate(280 280) rotate(${i * 30})`,
        }),
      ),
      tag('circle', { cx: 280, cy: 280, r: 150, fill: glow(['#fffbe0', '#fff2b0/0.8', '#fff2b0/0']) }),
    ),
    scale: 1 as const,
  }),
};
