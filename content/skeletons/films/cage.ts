/*
 * Builds one looping five-second animation of a captive rattling his cage. The pieces are layered
 * in the order they are listed, so the bars lie over the king, and each move is keyed by the name
 * of the piece it drives. King and bars jerk at the same times, 2300 to 3300, with the hits at
 * 2300 and 2800, so these lists have to be changed together. The king swells five times in 5000,
 * once a second, which lets the first two seconds hold whole breaths and join on after the end.
 */
import { fade, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { bosses } from '../creatures/bosses';
import { shadow, text } from '../drawings';
import { portrait } from '../figure';
import { beats, pop, sway } from '../motion';
import { thing } from '../rigs/thing';

/** The king of the deep behind bars: the first two seconds are played again and again at the end. */
export const caged = thing({
  shownAt: 0.7,
  pieces: {
    shadow: { part: shadow(460, 70), at: [0, 226] },
    king: { part: { box: [-200, -90, 400, 510], draw: () => portrait(bosses().Zhangyu) }, at: [0, -178] },
    bars: {
      part: {
        box: [-236, -290, 472, 520],
        // The dome comes first, then the bars over its lower edge, then the base, which hides the
        // bar ends at 196 because it starts at 184. The lock goes last, on top of both. The curve
        // of the dome peaks halfway between -170 and -390, at -280, so with its stroke it just
        // fits the box top of -290.
        draw: () =>
          tag('path', {
            d: 'M-226 -170 Q0 -390 226 -170 Z',
            fill: fade(['#ffd05a', '#d9822a']),
            stroke: '#a85f14',
            'stroke-width': 8,
            'stroke-linejoin': 'round',
          }) +
          [-196, -118, -40, 40, 118, 196]
            .map((x) =>
              tag('path', {
                d: `M${x} -172 V196`,
                stroke: '#e6b45c',
                'stroke-width': 15,
                'stroke-linecap': 'round',
              }),
            )
            .join('') +
          tag('rect', {
            x: -228,
            y: 184,
            width: 456,
            height: 40,
            rx: 14,
            fill: '#c27a2c',
            stroke: '#8a4f1d',
            'stroke-width': 5,
          }) +
          emoji('locked', 0, 176, 92),
      },
    },
    bubble: { part: text('咕噜……', 46, '#5f35b5'), at: [150, -240] },
  },
  clips: {
    animation: {
      lasts: 5000,
      moves: {
        king: {
          ...beats([0, 1000, 2000, 2300, 2500, 2800, 3000, 3300, 5000], {
            x: [0, 0, 0, -46, 40, -46, 40, 0, 0],
          }),
          scaleY: sway(5000, 0.03, { around: 1, times: 5 }),
        },
        bars: beats([2000, 2300, 2500, 2800, 3000, 3300], { rotation: [0, -2.5, 2.5, -2.5, 2.5, 0] }),
        bubble: {
          scale: pop(3400),
          alpha: [
            [3399, 0],
            [3400, 1],
            [4700, 1],
            [5000, 0],
          ],
        },
      },
      sounds: [
        [2300, 'sound/hit.wav'],
        [2800, 'sound/hit.wav'],
      ],
    },
  },
});
