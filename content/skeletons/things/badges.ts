import { fade, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { rays, sparkle } from '../drawings';
import type { Figure, Part } from '../figure';
import { beats, pop, seen, sway, turning } from '../motion';
import { type Clip, thing } from '../rigs/thing';
import type { Colors } from './chest';

const MEDALS: Record<string, { colors: Colors; sign: string }> = {
  qingtong: { colors: ['#f0b48a', '#b5703c', '#74421d'], sign: 'star' },
  baiyin: { colors: ['#ffffff', '#b3c0d0', '#6f7f95'], sign: 'star' },
  huangjin: { colors: ['#fff0a0', '#ffb62e', '#a8690f'], sign: 'star' },
  bojin: { colors: ['#e0fff6', '#7fd0c4', '#2f8a80'], sign: 'glowing-star' },
  zhuanshi: { colors: ['#d3f2ff', '#5fb0f5', '#1f62b0'], sign: 'gem-stone' },
  wangzhe: { colors: ['#e6d0ff', '#9a6bf0', '#55309c'], sign: 'crown' },
  quesheng: { colors: ['#ffd0c0', '#f4503f', '#961c16'], sign: 'trophy' },
};

const emblem = ([light, full, dark]: Colors, sign: string): Part => ({
  box: [-92, -96, 184, 196],
  draw: () =>
    tag('path', {
      d: 'M0 -90 L74 -62 Q84 14 48 58 Q24 84 0 94 Q-24 84 -48 58 Q-84 14 -74 -62 Z',
      fill: dark,
    }) +
    tag('path', {
      d: 'M0 -78 L62 -54 Q70 10 40 48 Q20 70 0 80 Q-20 70 -40 48 Q-70 10 -62 -54 Z',
      fill: fade([light, full]),
    }) +
    tag('path', { d: 'M0 -78 L-62 -54 Q-70 10 -40 48 Q-20 70 0 80 Z', fill: '#fff', opacity: 0.22 }) +
    emoji(sign, 0, -4, 78),
});

const medalWing: Part = {
  box: [0, -50, 96, 84],
  draw: () =>
    tag('path', {
      d: 'M4 20 C14 -30 50 -46 90 -42 C94 -26 86 -16 76 -10 C82 4 70 12 60 12 C52 26 28 32 4 20 Z',
      fill: fade(['#fff6d0', '#ffc53d']),
      stroke: '#b8780f',
      'stroke-width': 3.5,
      'stroke-linejoin': 'round',
    }),
};

/** The badge of a rank, and how it is won and lost. */
function medal({ colors, sign }: { colors: Colors; sign: string }, clips: Record<string, Clip>): Figure {
  const shines = Object.values(clips).includes(rises);
  return thing({
    shownAt: 0.7,
    pieces: {
      ...(shines ? { rays: { part: rays(420, colors[0]) } } : {}),
      left: { part: medalWing, at: [-58, -10], scale: [-1, 1] },
      right: { part: medalWing, at: [58, -10] },
      medal: { part: emblem(colors, sign) },
      spark1: { part: sparkle(30), at: [-50, -74] },
      spark2: { part: sparkle(24), at: [58, 34] },
    },
    clips,
  });
}

export const rests: Clip = {
  lasts: 2800,
  moves: {
    medal: { y: sway(2800, 4), scaleX: sway(2800, 0.02, { around: 1, times: 2 }) },
    left: { rotation: sway(2800, 7, { times: 2 }), y: sway(2800, 4) },
    right: { rotation: sway(2800, -7, { times: 2 }), y: sway(2800, 4) },
    spark1: { alpha: seen(300, 1200), rotation: turning(2800, 180) },
    spark2: { alpha: seen(1500, 2400), rotation: turning(2800, 180) },
  },
};

const rises: Clip = {
  lasts: 2200,
  moves: {
    rays: {
      scale: pop(500, 600),
      rotation: turning(2200, 60),
      alpha: [
        [0, 0],
        [500, 1],
        [1800, 1],
        [2200, 0],
      ],
    },
    medal: beats([0, 500, 620, 760, 900], { scale: [2.8, 0.84, 1.1, 0.96, 1], rotation: [-180, 0, 0, 0, 0] }),
    left: { scaleX: pop(760, 500) },
    right: { scaleX: pop(760, 500) },
    spark1: { alpha: seen(800, 1700), scale: pop(800) },
    spark2: { alpha: seen(1100, 2000), scale: pop(1100) },
  },
};

const falls: Clip = {
  lasts: 1800,
  moves: {
    left: beats([0, 500, 900], { rotation: [0, 40, 70], y: [0, 10, 190] }),
    right: beats([0, 500, 900], { rotation: [0, -40, -70], y: [0, 10, 190] }),
    medal: beats([0, 200, 400, 600, 1000, 1300, 1800], {
      rotation: [0, -9, 9, -5, 0, 0, 0],
      scale: [1, 1, 1, 1, 0.8, 1.04, 1],
    }),
    spark1: { alpha: [[0, 0]] },
    spark2: { alpha: [[0, 0]] },
  },
};

/** Files and their animations as the card war names them: the first two promotions lie in files of their own kind. */
export function medals(): Record<string, Figure> {
  const names = Object.keys(MEDALS);
  return Object.fromEntries(
    names.flatMap((name, level): [string, Figure][] => [
      [`daiji_${name}`, medal(MEDALS[name], { [`daiji_${name}`]: rests })],
      [
        `${level === 1 || level === 2 ? 'shengli' : 'shengji'}_${name}`,
        medal(MEDALS[name], { [`shengji_${name}`]: rises }),
      ],
      [`jiangji_${name}`, medal(MEDALS[name], { [`jiangji_${name}`]: falls })],
    ]),
  );
}
