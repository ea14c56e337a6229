import { pic, rays, shine } from '../drawings';
import { sway, turning } from '../motion';
import { type Clip, type Moves, type Piece, thing } from '../rigs/thing';
import { wave } from './microphone';

const EVOLVES = 23_000;

/** When the old form gives way to the new one. */
const TURNS = 21_000;

const COLORS: Record<string, string[]> = {
  animation: ['#fff3a0', 'high-voltage'],
  animation2: ['#ffc0dc', 'cherry-blossom'],
  animation3: ['#a8e0ff', 'droplet'],
};

const ORBITS = [0, 1, 2, 3, 4, 5, 6, 7];

/** Signs of its power circle the pet, faster and nearer, until all is light. */
export const evolution = thing({
  shownAt: 0.7,
  scale: 1,
  pieces: {
    ...Object.fromEntries(
      Object.entries(COLORS).map(([name, [color]]): [string, Piece] => [
        `glow-${name}`,
        { part: shine(420, color), at: [0, 70] },
      ]),
    ),
    orbit: { at: [0, 70] },
    ...Object.fromEntries(
      ORBITS.map((i): [string, Piece] => [
        `sign${i}`,
        { on: 'orbit', at: [Math.cos((i * Math.PI) / 4) * 230, Math.sin((i * Math.PI) / 4) * 150] },
      ]),
    ),
    flash: { part: shine(760, '#ffffff'), at: [0, 40] },
  },
  more: Object.fromEntries(Object.entries(COLORS).map(([name, [, sign]]) => [name, pic(sign, 54)])),
  clips: Object.fromEntries(
    Object.keys(COLORS).map((name): [string, Clip] => [
      name,
      {
        lasts: EVOLVES,
        moves: {
          ...Object.fromEntries(
            Object.keys(COLORS).map((other): [string, Moves] => [
              `glow-${other}`,
              other === name
                ? {
                    scale: [
                      [0, 0.2],
                      [TURNS, 1.7],
                      [EVOLVES, 0.6],
                    ],
                    alpha: [
                      [0, 0],
                      [2000, 0.6],
                      [TURNS, 1],
                      [EVOLVES, 0],
                    ],
                  }
                : { alpha: [[0, 0]] },
            ]),
          ),
          orbit: {
            rotation: [
              [0, 0],
              [TURNS, 3600],
              [EVOLVES, 3700],
            ],
            scale: [
              [0, 1.5],
              [TURNS - 1500, 0.9],
              [TURNS, 0.1],
              [EVOLVES, 0],
            ],
          },
          ...Object.fromEntries(
            ORBITS.map((i): [string, Moves] => [
              `sign${i}`,
              {
                show: [[0, name]],
                rotation: [
                  [0, 0],
                  [TURNS, -3600],
                ],
                alpha: [
                  [i * 500, 0],
                  [i * 500 + 600, 1],
                  [TURNS - 100, 1],
                  [TURNS, 0],
                ],
              },
            ]),
          ),
          flash: {
            scale: [
              [TURNS - 700, 0],
              [TURNS, 2.2],
              [EVOLVES, 2.6],
            ],
            alpha: [
              [TURNS - 700, 0],
              [TURNS - 100, 1],
              [TURNS + 300, 1],
              [EVOLVES, 0],
            ],
          },
        },
      },
    ]),
  ),
});

export const evolutionGround = thing({
  shownAt: 0.7,
  scale: 1,
  pieces: {
    rays: { part: rays(900, '#fff3c0', 12), at: [0, 60] },
    ring1: { part: wave(300), at: [0, 180], scale: [1, 0.34] },
    ring2: { part: wave(300), at: [0, 180], scale: [1, 0.34] },
  },
  clips: {
    animation: {
      lasts: EVOLVES,
      moves: {
        rays: {
          rotation: turning(EVOLVES, 720),
          alpha: [
            [0, 0],
            [3000, 0.7],
            [TURNS, 1],
            [EVOLVES, 0.8],
          ],
        },
        ring1: { scale: sway(EVOLVES, 0.3, { around: 1.2, times: 11 }) },
        ring2: { scale: sway(EVOLVES, 0.3, { around: 1.2, times: 11, late: 0.5 }) },
      },
    },
  },
});
