/*
 * Brings a blue and a red half of a band together with the letters V and S, holds them, and sends
 * them off again, with one clip for each stage. The clips join up: Animation1 leaves the halves at
 * -12 and 12, Animation2 holds them there with single keys, and Animation3 starts from the same
 * values. If one of these numbers changes alone, the band jumps between clips.
 */
import { fade, tag } from '../../art/drawing';
import { letters } from '../../art/lettering';
import { shine } from '../drawings';
import { beats, pop, sway } from '../motion';
import { thing } from '../rigs/thing';

/** Each half of the band reaches the edge of the widest phones, and waits beyond it. */
const [LONG, AWAY] = [840, 890];

export const versus = thing({
  shownAt: 0.8,
  pieces: {
    left: {
      part: {
        box: [-LONG - 4, -64, LONG + 8, 128],
        // The slanted edges of the halves are parallel and 34 apart: this one runs from 0 to -34,
        // the other from 34 to 0. With the offsets of 12 the gap grows to 58.
        draw: () =>
          tag('path', {
            d: `M${-LONG} -56 H0 L-34 60 H${-LONG} Z`,
            fill: fade(['#7fd6ff', '#2f92f2', '#175bb0']),
          }),
      },
    },
    right: {
      part: {
        box: [-4, -64, LONG + 8, 128],
        draw: () =>
          tag('path', {
            d: `M${LONG} 60 H0 L34 -56 H${LONG} Z`,
            fill: fade(['#ff9a8a', '#f4503f', '#a8211a']),
          }),
      },
    },
    shine: { part: shine(360, '#fff6c0') },
    v: {
      part: {
        box: [-90, -100, 170, 190],
        // The letter lands with scales of 3, 0.84, 1.1 and 1 between 260 and 660, and S does the
        // same 100 later. Its edge has the darkest blue of its half, as S has the darkest red of
        // the other.
        draw: () => letters('V', 0, 58, 170, { edge: '#175bb0', line: 26 }),
      },
      at: [-56, -6],
    },
    s: {
      part: {
        box: [-90, -100, 170, 190],
        draw: () => letters('S', 0, 58, 170, { edge: '#a8211a', line: 26 }),
      },
      at: [56, 10],
    },
  },
  clips: {
    Animation1: {
      lasts: 900,
      moves: {
        left: beats([0, 320, 420], { x: [-AWAY, 0, -12] }),
        right: beats([0, 320, 420], { x: [AWAY, 0, 12] }),
        shine: { scale: pop(320, 500) },
        v: {
          ...beats([260, 480, 560, 660], { scale: [3, 0.84, 1.1, 1] }),
          alpha: [
            [260, 0],
            [330, 1],
          ],
        },
        s: {
          ...beats([360, 580, 660, 760], { scale: [3, 0.84, 1.1, 1] }),
          alpha: [
            [360, 0],
            [430, 1],
          ],
        },
      },
    },
    Animation2: {
      lasts: 1200,
      moves: {
        left: { x: [[0, -12]] },
        right: { x: [[0, 12]] },
        shine: { scale: sway(1200, 0.12, { around: 1 }) },
        v: { rotation: sway(1200, 3) },
        s: { rotation: sway(1200, -3) },
      },
    },
    Animation3: {
      lasts: 700,
      moves: {
        left: beats([200, 700], { x: [-12, -AWAY] }),
        right: beats([200, 700], { x: [12, AWAY] }),
        shine: {
          scale: [
            [0, 1],
            [300, 1.8],
            [700, 0],
          ],
        },
        v: {
          scale: [
            [0, 1],
            [200, 1.2],
            [500, 0],
          ],
        },
        s: {
          scale: [
            [0, 1],
            [200, 1.2],
            [500, 0],
          ],
        },
      },
    },
  },
});
