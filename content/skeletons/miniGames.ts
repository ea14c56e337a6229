/*
 * Builds the figures of the small games and returns them in one record, keyed by path. Shared
 * clips are declared first, then builders that join a drawn child with its props, and miniGames
 * merges all results with object spread, so a path given twice would keep the later figure. A clip
 * names the pieces it moves, so those names must match the keys of the pieces. The swings are made
 * for one duration, which is why the clip that uses them takes its length from the same number.
 * Figures declared as plain constants are built once, when the module loads.
 */
import { KIDS, kid } from '../art/kids';
import { pic, picAt, shadow, sparkle } from './drawings';
import type { Figure, Part } from './figure';
import { beats, seen, sway } from './motion';
import { type Clip, type Moves, type Piece, thing } from './rigs/thing';

type Role = keyof typeof KIDS;

/** A child in one piece that stands at 0. */
const child = (role: Role, high: number): Part => ({
  box: [-high * 0.42, -high * 1.16, high * 0.84, high * 1.22],
  // The feet stand at 0 and negative y is up. With a height of 150 the box runs from -174 to 9,
  // which leaves room above the head and a little below the feet.
  draw: () => kid(KIDS[role], 0, 0, high),
});

const LASTS = 2000;
/**
 * Both keys and clip must span LASTS, or the loop shows a seam. The stretch swings twice in 2000
 * ms and has keys at -250 and 250, then every 500 ms, so the value at 2000 meets the value at 0.
 */
const breathing: Moves = { scaleY: sway(LASTS, 0.02, { around: 1, times: 2 }), rotation: sway(LASTS, 1.5) };
/**
 * The tilt comes 0.2 of a swing later than the rise, which is 400 ms of the 2000.
 */
const floating: Moves = { y: sway(LASTS, 6), rotation: sway(LASTS, 3, { late: 0.2 }) };

const stands: Clip = { lasts: LASTS, moves: { kid: breathing } };
/**
 * Crouches at 130, is highest at 360 with y -80, is squashed by the landing at 560 and upright at
 * 700. The shadow is narrowest at 360 too, so a change to the peak has to be made in both tracks.
 */
const jumps: Clip = {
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
/**
 * Two bounces, the second lower, and then the child stays down: the last keys keep a turn of 86
 * degrees and an x of 48. The clip does not come back to its start, so it is not one to loop.
 */
const tumbles: Clip = {
  lasts: 1100,
  moves: {
    kid: beats([0, 200, 420, 600, 760, 1100], {
      y: [0, -44, 0, -12, 0, 0],
      rotation: [0, 40, 84, 76, 86, 86],
      x: [0, 14, 40, 46, 48, 48],
    }),
  },
};

/** A child on its own, as it runs along a track. */
const runner = (role: Role) =>
  thing({
    shownAt: 0.35,
    pieces: { shadow: { part: shadow(80) }, kid: { part: child(role, 150) } },
    clips: {
      idle: stands,
      run: {
        lasts: 480,
        moves: {
          kid: {
            y: sway(480, -7, { around: -7, times: 2 }),
            rotation: sway(480, 5, { around: 6 }),
            scaleY: sway(480, 0.05, { around: 1, times: 2, late: 0.2 }),
          },
          shadow: { scaleX: sway(480, 0.12, { around: 0.9, times: 2 }) },
        },
      },
      jump: jumps,
      ctrl: {
        lasts: 600,
        moves: {
          kid: beats([0, 120, 440, 600], {
            scaleY: [1, 0.62, 0.62, 1],
            scaleX: [1, 1.2, 1.2, 1],
            rotation: [0, 8, 8, 0],
          }),
        },
      },
      fall: tumbles,
    },
  });

interface Ride {
  role: Role;
  shownAt: number;
  high?: number;
  /** What it sits in or holds: behind it or in front. */
  behind?: Piece;
  front?: Piece;
  clips: Record<string, Clip>;
}

/**
 * Shared clips such as flies move the kid, the front and the behind, though many rides lack one of
 * these. The filter drops tracks for a missing front, and it keeps names other than kid and front
 * only if there is a behind. That is how the shadow track of jumps falls away for a child without
 * props. Just lasts and moves are copied, so another field of a clip would be lost here.
 */
const ride = ({ role, shownAt, high = 130, behind, front, clips }: Ride) =>
  thing({
    shownAt,
    pieces: {
      ...(behind ? { behind } : {}),
      kid: { part: child(role, high) },
      ...(front ? { front } : {}),
    },
    clips: Object.fromEntries(
      Object.entries(clips).map(([name, { lasts, moves = {} }]) => [
        name,
        {
          lasts,
          moves: Object.fromEntries(
            Object.entries(moves).filter(
              ([piece]) => piece === 'kid' || (piece === 'front' ? front : behind),
            ),
          ),
        },
      ]),
    ),
  });

const flies: Clip = { lasts: LASTS, moves: { kid: floating, front: floating, behind: floating } };
/**
 * The three pieces get equal keys, so child and vehicle shake as one. In 400 ms they swing twice
 * sideways and three times up and down, while the tilt stays between -5 and -7 degrees.
 */
const speeds: Clip = {
  lasts: 400,
  moves: Object.fromEntries(
    ['kid', 'front', 'behind'].map((piece) => [
      piece,
      {
        x: sway(400, 3, { times: 2 }),
        y: sway(400, 2, { times: 3 }),
        rotation: sway(400, 1, { around: -6 }),
      },
    ]),
  ),
};

/** Most games number their figures by role like this. */
const USUAL = { 101: 3, 102: 1, 103: 2 };

/**
 * Turns a table of role to number into entries of path and figure. With USUAL, role 101 has the
 * number 3 and so becomes ren03. Two roles with the same number would make the same path, and the
 * later one would replace the earlier.
 */
const each = (numbers: Record<Role, number>, make: (role: Role, number: number) => [string, Figure]) =>
  Object.fromEntries(Object.entries(numbers).map(([role, number]) => make(role, number)));

/**
 * Two pulls in 900 ms, the second higher, with a tilt to either side. It ends at the height where
 * it began, so the clip itself gains no height.
 */
const climbs: Clip = {
  lasts: 900,
  moves: { kid: beats([0, 220, 450, 680, 900], { y: [0, -16, -8, -24, 0], rotation: [0, -8, 0, 8, 0] }) },
};

/**
 * All three children stand on the same spot in one figure, and the name of the clip decides which
 * of them is seen.
 */
const crossers = (): Figure => {
  const names = { 101: 'idle', 102: 'idle2', 103: 'idle3' };
  // The jumps are not numbered like the idles: 102 has idle2 and jump_stree, 103 has idle3 and
  // jump_two. Both tables must have the same roles as keys.
  const jumpNames = { 101: 'jump_one', 102: 'jump_stree', 103: 'jump_two' };
  // Gives the moves to one child and hides the others with a single key of alpha 0. A clip that
  // left this out would show three children on top of each other. The result has tracks for the
  // children alone, so the shadow keeps its width during these jumps.
  const only = (shown: string, moves: Moves) =>
    Object.fromEntries(
      Object.keys(names).map((role): [string, Moves] => [
        `kid${role}`,
        role === shown ? moves : { alpha: [[0, 0]] },
      ]),
    );
  return thing({
    shownAt: 0.6,
    pieces: {
      shadow: { part: shadow(90) },
      ...Object.fromEntries(
        Object.keys(names).map((role): [string, Piece] => [`kid${role}`, { part: child(role, 160) }]),
      ),
    },
    clips: {
      ...Object.fromEntries(
        Object.entries(names).map(([role, name]): [string, Clip] => [
          name,
          { lasts: LASTS, moves: only(role, breathing) },
        ]),
      ),
      ...Object.fromEntries(
        Object.entries(jumpNames).map(([role, name]): [string, Clip] => [
          name,
          { lasts: jumps.lasts, moves: only(role, jumps.moves?.kid ?? {}) },
        ]),
      ),
    },
  });
};

/**
 * Both splashes are hidden by a key of their own in clips where the whale stays in the water,
 * because a piece without an alpha track is drawn in full.
 */
const dry: Record<string, Moves> = { splash1: { alpha: [[0, 0]] }, splash2: { alpha: [[0, 0]] } };
/**
 * The drops rise for the whole clip but are seen only in its middle. For 1100 ms they appear from
 * 220, are full from 300 to 720 and are gone at 880.
 */
const splash = (lasts: number): Moves => ({
  alpha: seen(lasts * 0.2, lasts * 0.8),
  y: [
    [0, 0],
    [lasts, -50],
  ],
});
/**
 * Times are fractions of the duration, so the slow and the quick version share one movement. For
 * 1100 ms the whale starts at y 220, shoots up to -50 at 550, dips to 12 at 825 and rests at 0.
 * Ending at 0 lets the swimming clip take over from there.
 */
const surfaces = (lasts: number): Clip => ({
  lasts,
  moves: {
    whale: beats([0, lasts * 0.5, lasts * 0.75, lasts], { y: [220, -50, 12, 0], rotation: [14, -8, 3, 0] }),
    splash1: splash(lasts),
    splash2: splash(lasts),
  },
});
const swims: Clip = {
  lasts: LASTS,
  moves: { whale: { y: sway(LASTS, 8), rotation: sway(LASTS, 2, { late: 0.2 }) }, ...dry },
};

/**
 * Built once, so repeated calls of miniGames hand out the same object. When it eats, width and
 * height change against each other, 1.12 with 0.88 and then 0.92 with 1.12, which makes the body
 * look soft.
 */
const whale = thing({
  shownAt: 0.5,
  pieces: {
    whale: { part: pic('spouting-whale', 300) },
    splash1: { part: pic('sweat-droplets', 90), at: [-130, 60] },
    splash2: { part: pic('sweat-droplets', 90, { flip: true }), at: [130, 60] },
  },
  clips: {
    appear_one: surfaces(1100),
    appear_two: surfaces(900),
    idle_one: swims,
    idle_two: swims,
    eat_two: {
      lasts: 900,
      moves: {
        whale: beats([0, 200, 380, 520, 700, 900], {
          scaleX: [1, 1.12, 0.92, 1.06, 0.98, 1],
          scaleY: [1, 0.88, 1.12, 0.95, 1.02, 1],
          rotation: [0, -10, 6, 0, 0, 0],
        }),
        ...dry,
      },
    },
  },
});

/** Holds a fish until it is cut. */
const rope = thing({
  shownAt: 0.45,
  pieces: { low: { part: picAt('knot', 60, 0, 40) }, high: { part: picAt('knot', 60, 0, -10) } },
  clips: {
    jump_two: {
      lasts: 600,
      moves: {
        low: {
          y: [
            [120, 0],
            [600, 160],
          ],
          rotation: [
            [120, 0],
            [600, 60],
          ],
          alpha: [
            [400, 1],
            [600, 0],
          ],
        },
        high: {
          y: [
            [120, 0],
            [400, -40],
          ],
          alpha: [
            [300, 1],
            [500, 0],
          ],
        },
      },
    },
  },
});

/**
 * The figure has one clip, named by the caller. The picture is raised by 0.44 of its size, -132
 * for a size of 300, and the shadow grows with it. There are two bobs in a loop, so 2400 ms gives
 * one every 1200 ms and 700 ms a quick one every 350 ms.
 */
const dragon = (animal: string, size: number, clip: string, lasts: number): Figure =>
  thing({
    shownAt: 0.9,
    pieces: {
      shadow: { part: shadow(size * 0.8) },
      dragon: { part: picAt(animal, size, 0, -size * 0.44, { flip: true }) },
    },
    clips: {
      [clip]: {
        lasts,
        moves: {
          dragon: {
            y: sway(lasts, -5, { around: -4, times: 2 }),
            rotation: sway(lasts, 3),
            scaleY: sway(lasts, 0.03, { around: 1, times: 2, late: 0.1 }),
          },
        },
      },
    },
  });

/**
 * The broom swings twice in a loop, but the dust is seen just from 500 to 1100, around the turn of
 * the broom at 750, so it rises for one of the two sweeps.
 */
const cleaner = thing({
  shownAt: 0.7,
  pieces: {
    shadow: { part: shadow(110) },
    man: { part: picAt('man-farmer-light', 150, 0, -70) },
    broom: { part: picAt('broom', 100, 0, -30), at: [52, -40] },
    dust: { part: sparkle(20), at: [70, -4] },
  },
  clips: {
    Idle: {
      lasts: LASTS,
      moves: {
        man: breathing,
        broom: { rotation: sway(LASTS, 14, { times: 2 }) },
        dust: { alpha: seen(500, 1100) },
      },
    },
  },
});

/** Who plays along in the small games, by path. */
export const miniGames = (): Record<string, Figure> => ({
  ...each({ 101: 1, 102: 3, 103: 2 }, (role, number) => [`spine/renwu_00${number}`, runner(role)]),
  'spine/smallgame/jumpgrid/renwu': crossers(),
  'spine/smallgame/jumpgrid/jingyu': whale,
  'spine/smallgame/jumpgrid/shengzhi': rope,
  ...each({ 101: 2, 102: 1, 103: 3 }, (role, number) => [
    `spine/smallgame/airship/Bike${number}`,
    ride({
      role,
      shownAt: 0.3,
      high: 120,
      front: { part: pic('flying-saucer', 150), at: [0, 6] },
      clips: { Idle: flies, Revive: speeds },
    }),
  ]),
  'spine/smallgame/zoo/cleaner': cleaner,
  ...each({ 101: 3, 102: 2, 103: 1 }, (role, number) => [
    `spine/smallgame/biggun/rw0${number}`,
    ride({
      role,
      shownAt: 0.45,
      high: 150,
      front: { part: pic('water-pistol', 90, { flip: true }), at: [52, -52] },
      clips: {
        idle: { lasts: LASTS, moves: { kid: breathing, front: { rotation: sway(LASTS, 3) } } },
        attack: {
          lasts: 600,
          moves: {
            kid: beats([0, 140, 260, 600], { x: [0, -10, 4, 0], rotation: [0, -7, 3, 0] }),
            front: beats([0, 140, 260, 600], { x: [0, -22, 8, 0], rotation: [0, -18, 5, 0] }),
          },
        },
      },
    }),
  ]),
  ...each(USUAL, (role, number) => [
    `spine/smallgame/fishing/ren0${number}`,
    ride({
      role,
      shownAt: 0.32,
      front: { part: picAt('fishing-pole', 110, 34, -34, { flip: true }), at: [26, -44] },
      clips: { idle: { lasts: LASTS, moves: { kid: breathing, front: { rotation: sway(LASTS, 5) } } } },
    }),
  ]),
  ...each(USUAL, (role, number) => [
    `spine/smallgame/racegame/ren0${number}`,
    ride({
      role,
      shownAt: 0.3,
      clips: {
        Idle: { lasts: 800, moves: { kid: { y: sway(800, 2, { times: 4 }), rotation: sway(800, 1.5) } } },
        Speed: { ...speeds, lasts: 1200 },
      },
    }),
  ]),
  ...each(USUAL, (role, number) => [
    `spine/smallgame/parachute/ren0${number}`,
    ride({
      role,
      shownAt: 0.3,
      high: 110,
      behind: { part: picAt('parachute', 220, 0, -120) },
      clips: {
        [number === 1 ? 'idol' : 'idoi']: flies,
        [number === 1 ? 'luo2' : 'luo']: {
          lasts: 1200,
          moves: Object.fromEntries(
            ['kid', 'behind'].map((piece) => [
              piece,
              beats([0, 200, 500, 800, 1200], { y: [0, 40, 90, 40, 0], rotation: [0, 16, -14, 8, 0] }),
            ]),
          ),
        },
      },
    }),
  ]),
  'spine/smallgame/dragonEgg/nan': ride({ role: '101', shownAt: 0.18, clips: { daiji: stands, 1: climbs } }),
  'spine/smallgame/dragonEgg/nvhai': ride({
    role: '102',
    shownAt: 0.18,
    clips: { daiji: stands, jump: jumps },
  }),
  'spine/smallgame/dragonEgg/xiaohai': ride({
    role: '103',
    shownAt: 0.18,
    clips: { daiji: stands, jump: jumps },
  }),
  'spine/smallgame/dragonEgg/guaiA10e': dragon('dragon', 300, 'std', 2400),
  'spine/smallgame/dragonEgg/guaiD2a': dragon('sauropod', 110, 'walk', 700),
});
