/*
 * Draws the machine that stirs its balls, and the ball that opens to show a gift. The machine is
 * layered: the back of the glass, the pile, then the front with the body, and the handle on top.
 * Each ball sways with its own delay and neighbours in the list spin opposite ways, so the pile
 * looks stirred. The prize ball holds its halves and gift on one empty piece, so rocking and
 * squashing move them together.
 */
import { fade, group, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { rect } from '../../art/frames';
import { pic, shadow, shine, sparkle } from '../drawings';
import type { Part } from '../figure';
import { beats, pop, seen, sway, turning } from '../motion';
import { type Moves, type Piece, thing } from '../rigs/thing';

/**
 * Used in turn along the pile. The second colour is also the ball in the hatch, so the order
 * matters there too.
 */
const BALLS = ['#ff7a93', '#ffc53d', '#5fc0ff', '#8fe07a', '#b48cf5'];

/**
 * The radius of 17 and half the outline make 18, inside the box's 19.
 */
const ball = (color: string): Part => ({
  box: [-19, -19, 38, 38],
  // A white disc with its upper half painted over in colour; the outline and the glint follow so
  // that they lie on both halves.
  draw: () =>
    tag('circle', { r: 17, fill: '#fff' }) +
    tag('path', { d: 'M-17 0 A17 17 0 0 1 17 0 Z', fill: color }) +
    tag('circle', { r: 17, fill: 'none', stroke: '#00000022', 'stroke-width': 2 }) +
    tag('circle', { cx: -6, cy: -8, r: 4, fill: '#fff', opacity: 0.8 }),
});

/** From the top down: the lower ones lie in front. */
const PILE: [number, number][] = [
  [-24, -180],
  [10, -184],
  [36, -174],
  [-44, -158],
  [-14, -160],
  [18, -158],
  [48, -152],
  [-54, -132],
  [-28, -136],
  [2, -134],
  [30, -132],
  [54, -128],
];

/** A glass full of balls that are stirred when the handle turns. */
export const machine = thing({
  shownAt: 2,
  pieces: {
    shadow: { part: shadow(172, 22) },
    glass: {
      part: {
        box: [-84, -226, 168, 130],
        // Only the tinted back of the glass, behind the balls. Its curve is the same as the
        // outline in the front piece, so change both together.
        draw: () =>
          tag('path', {
            d: 'M-78 -104 C-90 -190 -46 -222 0 -222 C46 -222 90 -190 78 -104 Z',
            fill: '#e6f8ff',
            opacity: 0.85,
          }),
      },
    },
    ...Object.fromEntries(
      PILE.map((at, i): [string, Piece] => [`ball${i}`, { part: ball(BALLS[i % 5]), at }]),
    ),
    front: {
      part: {
        box: [-92, -228, 184, 232],
        // The outline has no fill, so the balls show through it. The golden rim starts at -114 and
        // covers the foot of the lowest ball, which reaches -111. In the hatch the order does the
        // work: dark hole, ball at 0.8 of its size, then the lip from -28, which hides the ball's
        // lower part, down to about -22.
        draw: () =>
          tag('path', {
            d: 'M-78 -104 C-90 -190 -46 -222 0 -222 C46 -222 90 -190 78 -104',
            fill: 'none',
            stroke: '#8fd0f0',
            'stroke-width': 6,
          }) +
          tag('path', {
            d: 'M-58 -130 C-62 -170 -44 -196 -24 -206',
            fill: 'none',
            stroke: '#fff',
            'stroke-width': 9,
            'stroke-linecap': 'round',
            opacity: 0.8,
          }) +
          tag('path', {
            d: 'M-80 -106 H80 L74 -6 Q0 6 -74 -6 Z',
            fill: fade(['#ff8fb0', '#ffa9c2', '#f2558e', '#c23470'], 'right'),
            stroke: '#a82a5c',
            'stroke-width': 5,
            'stroke-linejoin': 'round',
          }) +
          tag('path', { d: 'M-78 -98 H78 L77 -82 Q0 -72 -77 -82 Z', fill: '#7a1f42', opacity: 0.28 }) +
          rect([-88, -114, 176, 22], 11, fade(['#ffe58a', '#ffb52e', '#e8871a']), '#b5600a', 4) +
          rect([-78, -110, 110, 5], 2.5, '#fff', undefined, 0, 0.6) +
          rect([-82, -14, 164, 16], 8, fade(['#d8447e', '#8f2450']), '#7a1f42', 3) +
          rect([16, -68, 52, 50], 14, '#ffd0de', '#a82a5c', 3) +
          rect([22, -62, 40, 40], 10, fade(['#4a1028', '#8f2450'])) +
          group({ x: 42, y: -36, scale: 0.8 }, ball(BALLS[1]).draw()) +
          rect([18, -28, 48, 12], 6, fade(['#ffb3c8', '#e0447c']), '#a82a5c', 2.5) +
          emoji('star', -59, -34, 24),
      },
    },
    handle: {
      part: {
        box: [-26, -26, 52, 52],
        // The bar across the disc shows the turn. Both are centred on 0 0, so the handle spins on
        // the spot.
        draw: () =>
          tag('circle', { r: 22, fill: '#fff6e0', stroke: '#c57d33', 'stroke-width': 5 }) +
          tag('rect', { x: -22, y: -6, width: 44, height: 12, rx: 6, fill: '#ff9a1f' }),
      },
      at: [-22, -58],
    },
  },
  clips: {
    animation: {
      lasts: 1600,
      moves: {
        handle: { rotation: turning(1600, 360) },
        ...Object.fromEntries(
          PILE.map((_, i): [string, Moves] => [
            `ball${i}`,
            {
              x: sway(1600, 8, { times: 2, late: i * 0.17 }),
              y: sway(1600, -9, { times: 4, late: i * 0.23, around: -5 }),
              rotation: turning(1600, i % 2 ? 360 : -360),
            },
          ]),
        ),
        front: { rotation: sway(1600, 0.8, { times: 4 }) },
      },
    },
  },
});

/**
 * Both halves meet at y 0, and their boxes reach 4 past that seam. The colour tints only the top;
 * the bottom is white to grey. The gift is listed before the halves, so it stays behind them until
 * they part: by 520 ms the top is up 74 and the bottom down 22, which leaves a gap of 96.
 */
const halfBall = (color: string, top: boolean): Part => ({
  box: [-56, top ? -56 : -4, 112, 60],
  // The two arcs share their ends and radius; only the sweep flag differs, 1 for the upper bow and
  // 0 for the lower. The brackets around the choice below are needed, because + binds tighter than
  // the question mark.
  draw: () =>
    tag('path', {
      d: top ? 'M-52 0 A52 52 0 0 1 52 0 Z' : 'M-52 0 A52 52 0 0 0 52 0 Z',
      fill: top ? fade(['#ffe08a', color]) : fade(['#ffffff', '#dfe6f0']),
    }) +
    (top
      ? tag('path', {
          d: 'M-32 -22 Q-22 -38 -6 -42',
          fill: 'none',
          stroke: '#fff',
          'stroke-width': 7,
          'stroke-linecap': 'round',
          opacity: 0.8,
        })
      : ''),
});

/** The ball that fell out: it rocks, then opens. */
export const prizeBall = thing({
  shownAt: 1.8,
  pieces: {
    shine: { part: shine(230, '#fff0a0') },
    ball: {},
    gift: { part: pic('wrapped-gift', 62), on: 'ball' },
    bottom: { part: halfBall('#ff9a1f', false), on: 'ball' },
    top: { part: halfBall('#ff9a1f', true), on: 'ball' },
    spark: { part: sparkle(34), at: [62, -52] },
  },
  clips: {
    ani_idle_3: {
      lasts: 1200,
      moves: {
        shine: { alpha: [[0, 0.6]] },
        ball: beats([0, 200, 400, 600, 800, 1200], { rotation: [0, -16, 14, -10, 6, 0] }),
        gift: { alpha: [[0, 0]] },
        spark: { alpha: seen(200, 900) },
      },
    },
    ani_open_1: {
      lasts: 1300,
      moves: {
        shine: {
          scale: [
            [200, 0.4],
            [600, 1.6],
            [1300, 1.2],
          ],
        },
        ball: beats([0, 180, 360], { scaleY: [1, 0.82, 1] }),
        top: beats([180, 520, 1300], { y: [0, -74, -66], rotation: [0, -28, -20] }),
        bottom: beats([180, 520], { y: [0, 22] }),
        gift: { scale: pop(320, 420), y: sway(1300, 4, { times: 2 }) },
        spark: { alpha: seen(400, 1200), rotation: turning(1300, 180) },
      },
    },
  },
});
