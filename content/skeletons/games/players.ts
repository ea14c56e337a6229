import { playerFigures } from '../../../src/core/tables/playerFigures';
import { KIDS, kid } from '../../art/kids';
import type { Figure, Part } from '../figure';
import { beats, sway } from '../motion';
import { type Clip, type Moves, thing } from '../rigs/thing';
import { player } from '../roles/roles';
import { anglerMoves, gunnerMoves, playerMoves } from './playerMoves';

type Role = keyof typeof KIDS;

/** A child in one piece that stands at 0. */
export const child = (role: Role, high: number): Part => ({
  box: [-high * 0.42, -high * 1.16, high * 0.84, high * 1.22],
  draw: () => kid(KIDS[role], 0, 0, high),
});

export const LASTS = 2000;

export const breathing: Moves = {
  scaleY: sway(LASTS, 0.02, { around: 1, times: 2 }),
  rotation: sway(LASTS, 1.5),
};

export const stands: Clip = { lasts: LASTS, moves: { kid: breathing } };

export const jumps: Clip = {
  lasts: 700,
  moves: {
    kid: beats([0, 130, 360, 560, 700], {
      y: [0, 0, -80, 0, 0],
      scaleY: [1, 0.82, 1.1, 0.86, 1],
      rotation: [0, 0, -6, 4, 0],
    }),
    shadow: beats([0, 360, 560], { scaleX: [1, 0.6, 1] }),
  },
};

/** The size of a figure that is shown at 0.3, and is 130 high then. */
const SIZE = 1.84;

/** A child on its own, as it runs along a track. */
export const runner = (role: Role) => player(Number(role), playerMoves, SIZE);

/** The player at the gun, shown at 0.45, and 170 high then. */
export const gunner = (role: Role) => player(Number(role), gunnerMoves, 1.6);

/** The player with a rod, shown at 0.4, and 150 high then. */
export const angler = (role: Role) => player(Number(role), anglerMoves, 1.6);

interface Ride {
  role: Role;
  shownAt: number;
  clips: Record<string, Clip>;
}

export const ride = ({ role, shownAt, clips }: Ride) =>
  thing({
    shownAt,
    pieces: { kid: { part: child(role, 130) } },
    clips: Object.fromEntries(
      Object.entries(clips).map(([name, { lasts, moves }]) => [
        name,
        { lasts, moves: { kid: moves?.kid ?? {} } },
      ]),
    ),
  });

export const speeds: Clip = {
  lasts: 400,
  moves: {
    kid: {
      x: sway(400, 3, { times: 2 }),
      y: sway(400, 2, { times: 3 }),
      rotation: sway(400, 1, { around: -6 }),
    },
  },
};

export const climbs: Clip = {
  lasts: 900,
  moves: { kid: beats([0, 220, 450, 680, 900], { y: [0, -16, -8, -24, 0], rotation: [0, -8, 0, 8, 0] }) },
};

/** The player as a figure of a game, drawn for each role. */
export const players = (game: keyof typeof playerFigures, draw: (role: Role) => Figure) =>
  Object.fromEntries(Object.entries(playerFigures[game]).map(([role, path]) => [path, draw(role)]));
