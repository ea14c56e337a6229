import type { Suit } from '../../../src/core/tables/dressData';
import { type Drawing, drawing, fade, glow, type Pictures, tag } from '../drawing';
import { rect } from '../frames';
import { KIDS, kidFace } from '../kids';
import { letters } from '../lettering';

/**
 * Turns behind a title. Every other ray is shorter, so that the turning is seen. Towards their ends the rays turn orange:
 * thin yellow would be olive over the dark blue behind it. A glow between them keeps the gaps from being dark stripes.
 */
const light = (): Drawing => ({
  ...drawing(
    900,
    900,
    tag('circle', {
      cx: 450,
      cy: 450,
      r: 440,
      fill: glow([
        '#ffc848',
        '#ffb03a',
        '#ff9440',
        '#f8705a/0.92',
        '#c25fb8/0.6',
        '#6a4fe0/0.2',
        '#5b4bd8/0',
      ]),
    }),
    tag(
      'g',
      { transform: 'translate(450 450)' },
      ...Array.from({ length: 20 }, (_, i) => {
        const long = i % 2 ? 350 : 448;
        const wide = long * 0.105;
        return tag('path', {
          d: `M0 0 L${-wide} ${-long} H${wide} Z`,
          fill: fade([
            // Orange that fades on the dark blue behind it would be brown.
            ...['#5b4bd8/0', '#6a4fe0/0.1', '#9a55e4/0.28', '#d85ab8/0.52', '#ff7868/0.8'],
            ...['#ffa042/0.94', '#ffb83a', '#ffc848', '#ffd65a', '#ffe68a'],
          ]),
          transform: `rotate(${i * 18})`,
        });
      }),
    ),
    tag('circle', {
      cx: 450,
      cy: 450,
      r: 260,
      fill: glow(['#fffbe0', '#ffeb9a/0.95', '#ffc440/0.55', '#f07a6a/0.2', '#c25fb8/0']),
    }),
  ),
  scale: 1,
  quality: 95,
  alone: true,
});

/** A title on rays of light, for good news. */
function cheer(text: string): Drawing {
  const rays = Array.from({ length: 14 }, (_, i) =>
    tag('path', {
      d: 'M-9 -40 L-20 -150 H20 L9 -40 Z',
      fill: fade(['#ffe98f/0', '#ffe98f/0.9']),
      transform: `rotate(${(i * 360) / 14})`,
    }),
  ).join('');
  return drawing(
    480,
    190,
    tag('g', { transform: 'translate(240 95) scale(1.55 .62)' }, rays),
    tag('path', { d: 'M40 62 H440 L418 98 L440 134 H40 L62 98 Z', fill: '#c2541a' }),
    rect([72, 48, 336, 92], 26, fade(['#ffcf57', '#ff8f1f']), '#c2541a', 5),
    rect([90, 56, 300, 24], 12, '#fff', undefined, 0, 0.28),
    letters(text, 240, 113, 54, { edge: '#a8460a', line: 11 }),
  );
}

/** The face of a role in a round frame. */
/** The portrait of a role, in its first hair or in that of another suit. */
export const face = (role: string, hair?: Suit) =>
  drawing(
    110,
    110,
    tag('circle', { cx: 55, cy: 55, r: 52, fill: fade([KIDS[role].color, '#fff3cf']) }),
    kidFace(KIDS[role], 55, 56, 74, 'changtai', hair),
  );

export const main: Pictures = {
  'light.png': light,
  'rewardTitle.png': () => cheer('获得奖励'),
  '获得奖励.png': () => cheer('获得奖励'),
  'mochongTitle.png': () => cheer('魔宠礼物'),
  ...Object.fromEntries(Object.keys(KIDS).map((role) => [`tx_${role}.png`, () => face(role)])),
};

export const mainNew: Pictures = {
  'title_gift.png': () => cheer('在线好礼'),
};
