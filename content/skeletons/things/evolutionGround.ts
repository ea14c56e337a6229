/*
 * Lays the ground effects under an evolving pet in one clip: a circle of signs, a pillar of light,
 * rising sparks, two shock waves and turning rays. Circle and waves hang on an empty floor piece
 * that is squashed to 0.24 of its height, so they can be drawn and turned as true circles and
 * still lie flat. The times come from the same film table as the effects around the pet, which
 * keeps both in step. Circle and pillar grow until at.falls, fade towards at.breath and flare up
 * again at at.burst, when the waves and rays join in.
 */
import { evolutionFilm as at } from '../../../src/core/tables/evolutionFilm';
import { fade, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { rays, sparkle } from '../drawings';
import type { Part } from '../figure';
import { turning } from '../motion';
import { type Moves, type Piece, thing } from '../rigs/thing';
import { wave } from './microphone';

const line = (width: number) => ({ fill: 'none', stroke: '#fff3b0', 'stroke-width': width });

/** The ring of signs that wakes around the pet, drawn from above. */
const circle: Part = {
  box: [-236, -236, 472, 472],
  // The corners of both triangles lie on the inner ring of 176. The signs stand at 202, midway
  // between the rings, 60 degrees apart, and so each is above a corner.
  draw: () =>
    tag('circle', { r: 228, ...line(7) }) +
    tag('circle', { r: 176, ...line(4) }) +
    tag('path', { d: 'M0 -176 L152 88 H-152 Z M0 176 L152 -88 H-152 Z', ...line(4) }) +
    ['high-voltage', 'star', 'cherry-blossom', 'star', 'droplet', 'star']
      .map((sign, i) => tag('g', { transform: `rotate(${i * 60}) translate(0 -202)` }, emoji(sign, 0, 0, 38)))
      .join(''),
};

/** Light that stands over the circle. */
const pillar: Part = {
  box: [-194, -644, 388, 696],
  // The foot is curved with radii 190 and 46, nearly the same flattening as the floor, so the
  // light seems to stand on the circle.
  draw: () =>
    tag('path', {
      d: 'M-190 0 A190 46 0 0 0 190 0 L150 -640 H-150 Z',
      fill: fade(['#fff3b0/0', '#fff3b0/.35', '#fffbe0/.8']),
    }),
  detail: 0.5,
};

/**
 * Each number gives a mote its place, size and start. Turning by 2.4 radians from one to the next
 * scatters them around the pet: mote 1 is at about -114, 27.
 */
const MOTES = Array.from({ length: 12 }, (_, i) => i);
/**
 * Twelve starts that are 200 apart fill exactly one rise, so sparks keep coming without a pause.
 */
const RISE = 2400;

/** Sparks that rise from the ground, again and again. */
function rising(i: number): Moves {
  const starts: number[] = [];
  // 5 and 12 have no common divisor, so no two motes share a start: mote 1 begins at 3000, mote 5
  // at 2200. A rise must end by 600 after at.falls or it isn't begun. With no starts at all the
  // mote just stays hidden.
  for (let from = 2000 + ((i * 5) % 12) * 200; from + RISE <= at.falls + 600; from += RISE) starts.push(from);
  return {
    y: starts.flatMap((from) => [
      [from, 0, 'linear'],
      [from + RISE - 10, -420, 'jump'],
    ]),
    alpha: [
      [0, 0],
      ...starts.flatMap((from): [number, number][] => [
        [from, 0],
        [from + 400, 1],
        [from + RISE - 10, 0],
      ]),
    ],
  };
}

/**
 * The key at from repeats alpha 0, or the wave would fade in slowly from the start of the film. It
 * then grows 25 times as large while it fades.
 */
const shock = (from: number): Moves => ({
  scale: [
    [from, 0.2],
    [from + 1300, 5],
  ],
  alpha: [
    [0, 0],
    [from, 0],
    [from + 60, 1],
    [from + 1300, 0],
  ],
});

/** The ground beneath and behind the pet that evolves. */
export const evolutionGround = thing({
  shownAt: 0.7,
  scale: 1,
  pieces: {
    rays: { part: { ...rays(1100, '#fff3a0', 14), detail: 0.5 }, at: [0, -130] },
    floor: { scale: [1, 0.24] },
    circle: { part: circle, on: 'floor' },
    shock1: { part: wave(300), on: 'floor' },
    shock2: { part: wave(300), on: 'floor' },
    pillar: { part: pillar },
    ...Object.fromEntries(
      MOTES.map((i): [string, Piece] => [
        `mote${i}`,
        {
          part: sparkle(24 + (i % 3) * 8, '#fff6c0'),
          at: [Math.cos(i * 2.4) * (120 + (i % 4) * 34), Math.sin(i * 2.4) * 40],
        },
      ]),
    ),
  },
  clips: {
    animation: {
      lasts: at.ends,
      moves: {
        rays: {
          rotation: turning(at.ends, 300),
          alpha: [
            [0, 0],
            [at.burst - 200, 0],
            [at.burst + 300, 0.95],
            [at.ends, 0.7],
          ],
        },
        circle: {
          rotation: turning(at.ends, 900),
          alpha: [
            [0, 0],
            [1800, 0],
            [at.trembles + 1200, 0.9],
            [at.falls, 1],
            [at.breath, 0.15],
            [at.burst - 300, 0.15],
            [at.burst, 1],
            [at.ends, 0.6],
          ],
          scale: [
            [1800, 0.3],
            [at.trembles + 1200, 1],
          ],
        },
        pillar: {
          alpha: [
            [0, 0],
            [at.glows, 0],
            [at.wavers, 0.7],
            [at.falls, 1],
            [at.breath - 400, 0],
            [at.burst - 100, 0],
            [at.burst, 1],
            [at.burst + 2600, 0],
          ],
          scaleX: [
            [at.glows, 0.3],
            [at.falls, 1],
            [at.breath - 400, 0.05],
            [at.burst - 100, 1.4],
          ],
        },
        shock1: shock(at.burst - 100),
        shock2: shock(at.burst + 250),
        ...Object.fromEntries(MOTES.map((i) => [`mote${i}`, rising(i)])),
      },
    },
  },
});
