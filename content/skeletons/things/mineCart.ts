/*
 * Sends a loaded cart out to the right and slightly down, lets it stand, and brings it back within
 * 2600 ms. Load, tub and wheels hang on an empty piece called cart and travel with it, while each
 * keeps its own small moves. The load hops 40 ms after the tub and is thrown highest just after
 * the cart arrives. The shadow is not on the cart, so its path repeats the cart's and must change
 * with it.
 */
import { fade, tag } from '../../art/drawing';
import { crystal } from '../../art/treasures';
import { shadow } from '../drawings';
import type { Part } from '../figure';
import { beats } from '../motion';
import { thing } from '../rigs/thing';

/**
 * One full turn goes with 70 of travel, close to the rim's length of 2 * 3.14 * 11 = 69, so the
 * wheels seem to roll and not slide. Change the way and the turn together.
 */
const wheel: Part = {
  box: [-13, -13, 26, 26],
  // The cross makes the turning visible; a plain disc would look still.
  draw: () =>
    tag('circle', { r: 11, fill: '#5f6b80', stroke: '#39445c', 'stroke-width': 3 }) +
    tag('path', { d: 'M0 -9 V9 M-9 0 H9', stroke: '#c9d3e2', 'stroke-width': 3 }),
};

/** A cart full of crystals that comes out of the mine and goes back for more. */
export const cart = thing({
  shownAt: 0.7,
  pieces: {
    shadow: { part: shadow(110) },
    cart: {},
    load: {
      part: {
        box: [-44, -46, 88, 58],
        // The largest crystal comes last and lies in front. The tub is listed after the load and
        // hides its foot.
        draw: () => crystal(-20, -12, 36) + crystal(18, -12, 38) + crystal(-1, -18, 46),
      },
      on: 'cart',
      at: [0, -46],
    },
    tub: {
      part: {
        box: [-50, -52, 100, 42],
        // The rim is painted last, from -51 to -42, and covers the upper edge of the wood at -48.
        draw: () =>
          tag('path', {
            d: 'M-46 -48 H46 L36 -14 H-36 Z',
            fill: fade(['#d99a5a', '#9a5f2e']),
            stroke: '#6b3d12',
            'stroke-width': 4,
            'stroke-linejoin': 'round',
          }) +
          tag('path', { d: 'M-40 -31 H40', stroke: '#6b3d12', 'stroke-width': 3, opacity: 0.5 }) +
          tag('rect', { x: -49, y: -51, width: 98, height: 9, rx: 4, fill: '#8b98ad' }),
      },
      on: 'cart',
    },
    wheel1: { part: wheel, on: 'cart', at: [-23, -11] },
    wheel2: { part: wheel, on: 'cart', at: [23, -11] },
  },
  clips: {
    animation: {
      lasts: 2600,
      moves: {
        cart: beats([0, 700, 820, 1700, 1900, 2600], {
          x: [0, 70, 74, 74, 70, 0],
          y: [0, 10, 10, 10, 10, 0],
          rotation: [0, 2, -4, 0, 0, 0],
        }),
        shadow: beats([0, 700, 1900, 2600], { x: [0, 70, 70, 0], y: [0, 10, 10, 0] }),
        tub: beats([0, 120, 240, 360, 480, 700, 820], { y: [0, -2, 0, -2, 0, -1, 0] }),
        load: beats([0, 160, 280, 400, 520, 740, 880, 1000, 1300, 1500], {
          y: [0, -4, 0, -3, 0, -6, 1, 0, 0, 0],
        }),
        wheel1: beats([0, 700, 1900, 2600], { rotation: [0, 360, 360, 0] }),
        wheel2: beats([0, 700, 1900, 2600], { rotation: [0, 360, 360, 0] }),
      },
    },
  },
});
