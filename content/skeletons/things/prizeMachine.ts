import { fade, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { pic, shadow, shine, sparkle } from '../drawings';
import type { Part } from '../figure';
import { beats, pop, seen, sway, turning } from '../motion';
import { type Moves, type Piece, thing } from '../rigs/thing';

const BALLS = ['#ff7a93', '#ffc53d', '#5fc0ff', '#8fe07a', '#b48cf5'];

const ball = (color: string): Part => ({
  box: [-19, -19, 38, 38],
  draw: () =>
    tag('circle', { r: 17, fill: '#fff' }) +
    tag('path', { d: 'M-17 0 A17 17 0 0 1 17 0 Z', fill: color }) +
    tag('circle', { r: 17, fill: 'none', stroke: '#00000022', 'stroke-width': 2 }) +
    tag('circle', { cx: -6, cy: -8, r: 4, fill: '#fff', opacity: 0.8 }),
});

const PILE: [number, number][] = [
  [-46, -128],
  [-14, -122],
  [20, -126],
  [50, -130],
  [-30, -156],
  [4, -154],
  [36, -158],
];

/** A glass full of balls that are stirred when the handle turns. */
export const machine = thing({
  shownAt: 2,
  pieces: {
    shadow: { part: shadow(190) },
    glass: {
      part: {
        box: [-84, -226, 168, 130],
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
            d: 'M-84 -106 H84 L74 -4 Q0 6 -74 -4 Z',
            fill: fade(['#ff9fb8', '#f2558e']),
            stroke: '#a82a5c',
            'stroke-width': 5,
            'stroke-linejoin': 'round',
          }) +
          tag('rect', { x: 22, y: -62, width: 44, height: 46, rx: 12, fill: '#7a1f42' }) +
          emoji('star', -44, -28, 30),
      },
    },
    handle: {
      part: {
        box: [-26, -26, 52, 52],
        draw: () =>
          tag('circle', { r: 22, fill: '#fff6e0', stroke: '#c57d33', 'stroke-width': 5 }) +
          tag('rect', { x: -22, y: -6, width: 44, height: 12, rx: 6, fill: '#ff9a1f' }),
      },
      at: [-24, -68],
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
              x: sway(1600, 13, { times: 2, late: i * 0.17 }),
              y: sway(1600, -16, { times: 4, late: i * 0.23, around: -12 }),
              rotation: turning(1600, i % 2 ? 360 : -360),
            },
          ]),
        ),
        front: { rotation: sway(1600, 0.8, { times: 4 }) },
      },
    },
  },
});

const halfBall = (color: string, top: boolean): Part => ({
  box: [-56, top ? -56 : -4, 112, 60],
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
