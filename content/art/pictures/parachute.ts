/*
 * Draws a sky, a cloud, a bubble and a grassy ground as separate pictures, each made when its
 * function in the table is called.
 */
import { drawing, fade, glow, type Pictures, tag } from '../drawing';
import { path, rect } from '../frames';
import { bush, cloud, island, sun, tree } from '../scenery';

/**
 * The spread comes first so that the scale and quality below win over whatever `drawing` returns.
 * Without `as const` the scale would widen from the literal 1 to any number.
 */
const sky = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, fade(['#3f9df0', '#8fd4ff', '#e9f8ff'])),
    sun(1110, 130, 52),
    ...[island(180, 620, 150), island(1130, 600, 190, 'sand'), island(640, 660, 120)].map((each) =>
      tag('g', { opacity: 0.55 }, each),
    ),
  ),
  scale: 1 as const,
  quality: 82,
});

/**
 * The rim has radius 78 and stroke 5, so it reaches 80.5 and stays inside the half size of 85.
 */
const bubble = () =>
  drawing(
    170,
    170,
    tag('circle', { cx: 85, cy: 85, r: 80, fill: glow(['#ffffff/0.55', '#6fd0ff/0.85', '#2f92f2/0.95']) }),
    tag('circle', {
      cx: 85,
      cy: 85,
      r: 78,
      fill: 'none',
      stroke: '#ffffff',
      'stroke-width': 5,
      opacity: 0.8,
    }),
    path('M38 62 Q50 34 80 28', 'none', '#ffffff', 10),
  );

/** Bubbles rise past a parachute. */
export const parachute: Pictures = {
  'bg.jpg': sky,
  'cloud.png': () => drawing(300, 150, cloud(150, 130, 280)),
  'drop.png': bubble,
  'ground.png': () =>
    drawing(
      1200,
      620,
      island(600, 320, 1140, 'grass', false),
      tree(210, 270, 190),
      tree(330, 225, 130),
      tree(960, 240, 200),
      bush(760, 205, 90),
      bush(1050, 330, 110),
      bush(250, 400, 120),
    ),
};
