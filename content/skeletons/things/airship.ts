/*
 * Builds the airship from jointed pieces and gives it an idle and a run clip. The empty piece
 * `ship` carries the body, the tail, the top fin and the ropes; the basket hangs on the ropes and
 * the side fin on the body, so each follows what it hangs on. Both clips come from one table and
 * share their moves, differing in length, beats and lean. Running leans the ship by -5, and the
 * factor -1.6 swings the ropes by 8 the other way.
 */
import { fade, glow, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import type { Part } from '../figure';
import { sway } from '../motion';
import { type Clip, thing } from '../rigs/thing';

const FISH: [string, string] = ['#ffc04a', '#f2702a'];

/**
 * The outline must be drawn around 0, where the fin joins the ship, because turning and stretching
 * start from there. The box has to hold the stroke too: the tail's ends at 70 across, just beyond
 * its outline.
 */
const fin = (d: string, box: Part['box']): Part => ({
  box,
  draw: () =>
    tag('path', {
      d,
      fill: fade(['#ffe08a', '#f59a2a']),
      stroke: '#e0661f',
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
});

/** An airship in the shape of a goldfish. It flies to the left. */
export const airship = thing({
  shownAt: 0.9,
  pieces: {
    ship: {},
    tail: {
      part: fin(
        'M0 0 C24 -40 54 -44 66 -34 C54 -18 54 -8 60 2 C68 16 62 38 50 42 C36 34 14 22 0 0 Z',
        [-4, -46, 74, 92],
      ),
      on: 'ship',
      at: [66, -74],
    },
    ropes: {
      part: {
        box: [-40, -4, 80, 50],
        // The ropes are tied at height 0, so they swing from the ship. They end at 42, and the
        // basket hangs at 36 with its rim from 4 to 12, which puts the rim at 40 to 48, over the
        // rope ends.
        draw: () =>
          tag('path', { d: 'M-34 0 L-22 42 M34 0 L22 42 M0 0 V42', stroke: '#8a5a30', 'stroke-width': 3 }),
      },
      on: 'ship',
      at: [-6, -36],
    },
    basket: {
      part: {
        box: [-36, -6, 72, 46],
        // The bear comes first, so that the basket and its rim cover its lower part.
        draw: () =>
          emoji('bear', -10, -2 + 8, 26) +
          tag('path', { d: 'M-32 8 H32 L26 36 Q0 42 -26 36 Z', fill: fade(['#e0a868', '#a8662c']) }) +
          tag('path', { d: 'M-29 19 H29 M-27 29 H27', stroke: '#8a5424', 'stroke-width': 2.5 }) +
          tag('rect', { x: -35, y: 4, width: 70, height: 8, rx: 4, fill: '#8a5424' }),
      },
      on: 'ropes',
      at: [0, 36],
    },
    top: {
      part: fin('M-26 0 C-18 -36 14 -44 34 -36 C28 -20 30 -8 34 0 Z', [-30, -44, 70, 48]),
      on: 'ship',
      at: [8, -116],
    },
    body: {
      part: {
        box: [-84, -52, 166, 104],
        // The outline is centred on 0, so the slight change of height in the clips squeezes it
        // from above and below alike. The belly, shine and scales go over the outline, then the
        // eye: white, pupil and glint, each a little further left, the way the ship flies.
        draw: () =>
          tag('path', {
            d: 'M-80 4 C-76 -34 -36 -50 4 -50 C44 -50 70 -22 80 0 C70 24 44 50 4 50 C-36 50 -76 38 -80 4 Z',
            fill: fade(FISH),
          }) +
          tag('path', {
            d: 'M-70 22 C-40 52 20 56 56 30 C20 40 -30 36 -70 22 Z',
            fill: '#fff3d0',
            opacity: 0.8,
          }) +
          tag('ellipse', { cx: -14, cy: -26, rx: 44, ry: 18, fill: glow(['#fff/.65', '#fff/0']) }) +
          tag('path', {
            d: 'M8 -14 q10 10 0 22 M26 -18 q10 12 0 26 M44 -12 q8 10 0 20',
            fill: 'none',
            stroke: '#e0661f',
            'stroke-width': 3.5,
            'stroke-linecap': 'round',
            opacity: 0.6,
          }) +
          tag('circle', { cx: -44, cy: -8, r: 14, fill: '#fff' }) +
          tag('circle', { cx: -47, cy: -7, r: 8, fill: '#2a1830' }) +
          tag('circle', { cx: -50, cy: -10, r: 3, fill: '#fff' }) +
          tag('ellipse', { cx: -36, cy: 14, rx: 8, ry: 5, fill: '#ff7f93', opacity: 0.6 }) +
          tag('path', {
            d: 'M-76 12 q8 8 16 2',
            fill: 'none',
            stroke: '#8a2f12',
            'stroke-width': 4,
            'stroke-linecap': 'round',
          }),
      },
      on: 'ship',
      at: [0, -74],
    },
    side: {
      part: fin('M0 0 C16 2 34 12 36 30 C22 34 4 26 -6 10 Z', [-10, -4, 50, 40]),
      on: 'body',
      at: [2, 12],
    },
  },
  clips: Object.fromEntries(
    [
      { name: 'idle', lasts: 3200, beat: 3, lean: 0 },
      { name: 'run', lasts: 1600, beat: 4, lean: -5 },
    ].map(({ name, lasts, beat, lean }): [string, Clip] => [
      name,
      {
        lasts,
        moves: {
          ship: { y: sway(lasts, 6), rotation: sway(lasts, 1.5, { around: lean, late: 0.2 }) },
          tail: {
            scaleX: sway(lasts, 0.16, { around: 0.95, times: beat }),
            rotation: sway(lasts, 7, { times: beat, late: 0.1 }),
          },
          side: { rotation: sway(lasts, 14, { times: beat }) },
          top: { scaleX: sway(lasts, 0.06, { around: 1, times: beat, late: 0.3 }) },
          body: { scaleY: sway(lasts, 0.015, { around: 1, times: 2 }) },
          ropes: { rotation: sway(lasts, 4, { around: lean * -1.6, late: 0.35 }) },
        },
      },
    ]),
  ),
});
