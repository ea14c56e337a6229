import { drawing, fade, glow, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { pill, rect } from '../frames';
import { main } from './main';

/** What goods stand on: a round stage, seen a little from above. */
const stand = () =>
  drawing(
    420,
    120,
    tag('ellipse', { cx: 210, cy: 74, rx: 206, ry: 44, fill: '#8a4f1d' }),
    tag('ellipse', { cx: 210, cy: 58, rx: 206, ry: 46, fill: fade(['#ffcf57', '#ff9a1f']) }),
    tag('ellipse', { cx: 210, cy: 54, rx: 176, ry: 35, fill: fade(['#fff6dd', '#ffe3a6']) }),
  );

const shine = () => ({
  ...drawing(
    480,
    480,
    tag('circle', { cx: 240, cy: 240, r: 240, fill: glow(['#fffbe0/0.95', '#fff2b0/0.5', '#fff2b0/0']) }),
  ),
  scale: 1 as const,
});

/** The wall of a room, with a window to the sky. */
const wall = () => ({
  ...drawing(
    800,
    460,
    rect([0, 0, 800, 460], 28, fade(['#fff3d6', '#ffe0b0'])),
    ...Array.from({ length: 9 }, (_, i) => rect([40 + i * 86, 0, 34, 460], 0, '#fff', undefined, 0, 0.28)),
    rect([300, 70, 200, 170], 22, fade(['#7fd2fb', '#e2f8ff']), '#c57d33', 10),
    tag('path', { d: 'M400 72 V238 M302 155 H498', stroke: '#c57d33', 'stroke-width': 8 }),
    emoji('framed-picture', 160, 160, 110),
    emoji('mantelpiece-clock', 640, 150, 100),
  ),
  scale: 1 as const,
});

/** Wooden boards. */
const boards = () => ({
  ...drawing(
    800,
    140,
    rect([0, 0, 800, 140], 24, fade(['#e2a862', '#b9763a'])),
    tag('path', {
      d: 'M0 36 H800 M0 82 H800 M180 0 V36 M520 0 V36 M90 36 V82 M400 36 V82 M690 36 V82 M250 82 V140 M580 82 V140',
      stroke: '#8f5424',
      'stroke-width': 3,
      opacity: 0.45,
    }),
  ),
  scale: 1 as const,
});

/** A broad ribbon of light behind what was won. */
const banner = () => ({
  ...drawing(
    1300,
    300,
    tag('rect', {
      width: 1300,
      height: 300,
      fill: fade(['#0a3a5e/0', '#0a3a5e/0.8', '#0a3a5e/0.8', '#0a3a5e/0']),
    }),
    tag('rect', {
      y: 40,
      width: 1300,
      height: 4,
      fill: fade(['#ffcf57/0', '#ffcf57', '#ffcf57/0'], 'right'),
    }),
    tag('rect', {
      y: 256,
      width: 1300,
      height: 4,
      fill: fade(['#ffcf57/0', '#ffcf57', '#ffcf57/0'], 'right'),
    }),
  ),
  scale: 1 as const,
});

/** Pictures of the shop. */
export const market: Pictures = {
  'baseseat.png': stand,
  'glow.png': shine,
  'houseBg.png': wall,
  'houseFloor.png': boards,
  'tab_bg.png': () => pill('blue', 150, 66),
  '组74.png': banner,
  '获得奖励.png': main['rewardTitle.png'],
};
