/*
 * Draws a microphone on a button, with one clip for waiting and one for listening. While it waits
 * both waves are hidden; while it listens they grow and fade. The second wave runs half a round
 * ahead: it starts at scale 1.2, jumps back to 0.8 just after 500 ms and ends at 1.2 again, so one
 * ring is on its way out while the other is young.
 */
import { fade, tag } from '../../art/drawing';
import { pic } from '../drawings';
import type { Part } from '../figure';
import { sway } from '../motion';
import { thing } from '../rigs/thing';

/**
 * The size is the diameter at the middle of the stroke. At 120 the ring reaches 63.5 from the
 * centre, within the box's 66.
 */
export const wave = (size: number): Part => ({
  box: [-size / 2 - 6, -size / 2 - 6, size + 12, size + 12],
  // No fill, so that only a ring spreads out.
  draw: () => tag('circle', { r: size / 2, fill: 'none', stroke: '#ffffff', 'stroke-width': 7 }),
});

/** A microphone that waits, and one that listens. */
export const microphone = thing({
  shownAt: 0.35,
  pieces: {
    wave1: { part: wave(120) },
    wave2: { part: wave(120) },
    button: {
      part: {
        box: [-52, -52, 104, 108],
        // The dark disc sits 5 lower and is painted first, so that just its lower rim shows, as
        // the thickness of the button.
        draw: () =>
          tag('circle', { cy: 5, r: 48, fill: '#b5600a' }) +
          tag('circle', { r: 48, fill: fade(['#ffd05a', '#ff9a1f']) }),
      },
    },
    mic: { part: pic('studio-microphone', 62) },
  },
  clips: {
    animation: {
      lasts: 2000,
      moves: {
        wave1: { alpha: [[0, 0]] },
        wave2: { alpha: [[0, 0]] },
        mic: { rotation: sway(2000, 6) },
        button: { scale: sway(2000, 0.02, { around: 1 }) },
      },
    },
    animation2: {
      lasts: 1000,
      moves: {
        wave1: {
          scale: [
            [0, 0.8, 'linear'],
            [1000, 1.6],
          ],
          alpha: [
            [0, 0.9],
            [1000, 0],
          ],
        },
        wave2: {
          scale: [
            [0, 1.2, 'linear'],
            [500, 1.6, 'jump'],
            [501, 0.8, 'linear'],
            [1000, 1.2],
          ],
          alpha: [
            [0, 0.45],
            [500, 0, 'jump'],
            [501, 0.9],
            [1000, 0.45],
          ],
        },
        mic: { scale: sway(1000, 0.09, { around: 1, times: 3 }) },
      },
    },
  },
});
