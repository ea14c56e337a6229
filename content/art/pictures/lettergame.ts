import { drawing, fade, type Pictures, tag } from '../drawing';
import { bush, cloud, sun } from '../scenery';

/** A green hill under a wide sky, with room for the board of letters. */
const hill = () => ({
  ...drawing(
    1300,
    700,
    tag('rect', { width: 1300, height: 700, fill: fade(['#5cc6fb', '#b8ecff', '#eafcff']) }),
    sun(1120, 110, 46),
    cloud(200, 140, 230),
    cloud(640, 100, 160),
    tag('path', { d: 'M0 540 Q325 440 650 530 T1300 520 V700 H0 Z', fill: fade(['#b4f07a', '#7fd655']) }),
    tag('path', { d: 'M0 620 Q325 570 650 616 T1300 610 V700 H0 Z', fill: fade(['#8fdc62', '#56ad3f']) }),
    bush(70, 640, 130),
    bush(1220, 636, 150),
  ),
  scale: 1 as const,
  quality: 80,
});

/** Pictures of the game in which letters find their places. */
export const lettergame: Pictures = { 'bg.jpg': hill };
