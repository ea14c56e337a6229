/*
 * Builds a round badge as plain markup around 0, 0, and leaves its place and scale to the caller.
 * Later shapes cover earlier ones, so the glow comes first and the crown last.
 */
import { fade, glow, tag } from './drawing';
import { emoji } from './emoji';

const LEAF = 'M0 0 C-16 -10 -22 -30 -10 -46 C6 -36 10 -16 0 0 Z';

/** A golden seal between two twigs of laurel. The number of the level comes into its middle. */
export const levelBadge = () => {
  // Both twigs use the same sums; a side of -1 mirrors the finished leaf to the left.
  const twig = (side: number) =>
    Array.from({ length: 7 }, (_, i) => {
      // Degrees clockwise from the top: the leaves climb from 128, low at the side, to 128 - 6 *
      // 17 = 26, beside the crown.
      const turn = 128 - i * 17;
      const [x, y] = [Math.sin((turn * Math.PI) / 180) * 116, -Math.cos((turn * Math.PI) / 180) * 104];
      return tag('path', {
        d: LEAF,
        fill: fade(['#fff0a0', '#ffb62e']),
        stroke: '#b8780f',
        'stroke-width': 2.5,
        transform: `scale(${side} 1) translate(${x} ${y}) rotate(${turn - 78})`,
      });
    }).join('');
  const points = Array.from({ length: 32 }, (_, i) => {
    // Even points lie at 95 and odd ones at 84, so 32 points give 16 teeth.
    const [angle, far] = [(i * Math.PI) / 16, i % 2 ? 84 : 95];
    return `${Math.sin(angle) * far} ${-Math.cos(angle) * far}`;
  });
  return [
    tag('circle', { r: 124, fill: glow(['#fff6b0', '#ffe25a/0.5', '#ffe25a/0']) }),
    twig(1),
    twig(-1),
    tag('path', {
      d: `M${points.join(' L')} Z`,
      fill: fade(['#fff3b0', '#ffb62e']),
      stroke: '#b8780f',
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }),
    tag('circle', { r: 70, fill: fade(['#ffa94a', '#f0722a']), stroke: '#fff3c9', 'stroke-width': 5 }),
    tag('path', { d: 'M-56 -22 A60 60 0 0 1 56 -22 Q0 -46 -56 -22 Z', fill: '#fff', opacity: 0.28 }),
    emoji('crown', 0, -98, 52),
  ].join('');
};
