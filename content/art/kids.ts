import { fade, group, tag } from './drawing';
import { emoji } from './emoji';
import { shade } from './scenery';

export interface Kid {
  head: string;
  skin: string;
  /** Light and full colour. */
  top: [string, string];
  legs: [string, string];
  shoes: string;
  skirt?: boolean;
  /** On the chest. */
  badge: string;
}

/** The three roles that a player can be. */
export const KIDS: Record<string, Kid> = {
  101: {
    head: 'child-light',
    skin: '#f7c9b0',
    top: ['#7fd6ff', '#2f8df0'],
    legs: ['#5c6a86', '#39445c'],
    shoes: '#ff9a1f',
    badge: 'high-voltage',
  },
  102: {
    head: 'girl-light',
    skin: '#f7c9b0',
    top: ['#ff9fc0', '#f2558e'],
    legs: ['#fbd0b8', '#f0b195'],
    shoes: '#8a5cf0',
    skirt: true,
    badge: 'cherry-blossom',
  },
  103: {
    head: 'boy-light',
    skin: '#f7c9b0',
    top: ['#a6e86a', '#4fb332'],
    legs: ['#e7b267', '#b97f35'],
    shoes: '#ef5a43',
    badge: 'dragon-face',
  },
};

/** A child 200 high that stands at x, y. */
export function kid(
  { head, skin, top, legs, shoes, skirt, badge }: Kid,
  x: number,
  y: number,
  height: number,
) {
  const leg = (side: number) =>
    tag('rect', { x: side * 15 - 11, y: -52, width: 22, height: 46, rx: 9, fill: fade(legs) }) +
    tag('path', {
      d: `M${side * 15 - 14} 0 v-7 q1 -9 14 -9 q13 0 15 9 v7 q0 3 -4 3 h-21 q-4 0 -4 -3 Z`,
      fill: shoes,
    });
  const arm = (side: number) =>
    group(
      { x: side * 28, y: -88, turn: side * -24 },
      tag('rect', { x: -9, y: -6, width: 18, height: 42, rx: 9, fill: fade(top) }),
      tag('circle', { cx: 0, cy: 38, r: 8.5, fill: skin }),
    );
  const body = skirt
    ? 'M-24 -98 Q0 -106 24 -98 Q32 -66 44 -40 Q0 -26 -44 -40 Q-32 -66 -24 -98 Z'
    : 'M-26 -98 Q0 -106 26 -98 Q33 -70 32 -44 Q0 -34 -32 -44 Q-33 -70 -26 -98 Z';
  return group(
    { x, y, scale: height / 200 },
    shade(0, 2, 96),
    leg(-1),
    leg(1),
    arm(-1),
    arm(1),
    tag('path', { d: body, fill: fade(top) }),
    tag('path', { d: 'M-18 -100 Q0 -86 18 -100 L14 -92 Q0 -80 -14 -92 Z', fill: '#fff', opacity: 0.85 }),
    emoji(badge, 0, -66, 22),
    emoji(head, 0, -146, 106),
  );
}
