/*
 * Draws pictures of bones in which the part in question is orange and the rest pale. trunk takes
 * one palette for the ribs and one for the spine, so two pictures share it with the palettes
 * swapped.
 */
import { both, group, line } from './drawing';
import { emoji } from './emoji';
import { boxed, shape } from './objects';

const BONE = { light: '#ffffff', shade: '#d3cce6', edge: '#7d72a0' };
const MEANT = { light: '#ffb45e', shade: '#f2701d', edge: '#a8440c' };

const bone = (d: string, { light, shade, edge }: typeof BONE) => shape(d, [light, shade], edge);

/** Head, ribs and spine, of which one part is meant. */
const trunk = (ribs: typeof BONE, spine: typeof BONE) =>
  both((side) =>
    group(
      { scale: 1, scaleX: side },
      ...[6.6, 8.4, 9.2, 8.8, 7.4].map((wide, i) => {
        const y = -4.6 + i * 3;
        const d = `M0 ${y} Q${wide} ${y - 2} ${wide} ${y + 1.6} Q${wide} ${y + 3.4} 3 ${y + 3.4}`;
        // The same line twice: the thin light one on top leaves 0.55 of the dark one as an outline
        // on each side.
        return line(d, 2.3, ribs.edge) + line(d, 1.2, ribs.light);
      }),
    ),
  ) +
  bone('M-7.6 11 Q-3 10 0 12 Q3 10 7.6 11 Q7.6 15.6 3 16 L0 14.4 L-3 16 Q-7.6 15.6 -7.6 11 Z', BONE) +
  Array.from({ length: 9 }, (_, i) => {
    // Vertebrae are 1.8 high and 2.2 apart, which leaves gaps of 0.4.
    const y = -6.8 + i * 2.2;
    return bone(`M-1.9 ${y} H1.9 L1.5 ${y + 1.8} H-1.5 Z`, spine);
  }).join('') +
  emoji('skull', 0, -11.6, 9.6);

/** What is under the skin. */
export const bones = boxed({
  ribs: () => trunk(MEANT, BONE),
  spine: () => trunk(BONE, MEANT),
  jaw: () =>
    emoji('skull', 0, -4.6, 23) +
    bone(
      'M-10.4 -1 Q-8.6 -2.4 -7.4 -0.4 Q-7 9 0 9.4 Q7 9 7.4 -0.4 Q8.6 -2.4 10.4 -1 Q10.6 9 6 13.6 Q0 17 -6 13.6 Q-10.6 9 -10.4 -1 Z',
      MEANT,
    ) +
    line('M-4.4 8 v-1.4 M-1.5 8.8 v-1.4 M1.5 8.8 v-1.4 M4.4 8 v-1.4', 2.2, '#fff'),
});
