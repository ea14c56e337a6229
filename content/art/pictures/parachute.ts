import { drawing, fade, glow, type Pictures, tag } from '../drawing';
import { path, rect } from '../frames';
import { bush, cloud, island, sun, tree } from '../scenery';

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
      1100,
      460,
      tree(250, 130, 150),
      tree(850, 130, 170),
      island(550, 120, 1040, 'grass', false),
      bush(420, 130, 90),
    ),
};
