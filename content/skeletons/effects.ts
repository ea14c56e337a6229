/*
 * Builds the effects around the creatures: frames, lights, a train, the change of a pet. Each
 * constant calls `thing` with pieces, which are Parts with a place, and clips, which move pieces
 * over time in milliseconds; a name in `moves` has to match one in `pieces`. Some Parts, such as
 * `trainWheel` and the lamps, are made once and placed several times. Tracks that have to start
 * over in mid-clip, like the second puff of smoke, jump back while their piece is transparent.
 * `effects` lists the finished figures under their paths.
 */
import { fade, glow, tag } from '../art/drawing';
import { emoji } from '../art/emoji';
import { bosses } from './bosses';
import { pic, rays, shadow, shine, sparkle, text } from './drawings';
import { type Figure, type Part, portrait } from './figure';
import { beats, pop, seen, sway, turning } from './motion';
import { type Clip, type Moves, type Piece, thing } from './rigs/thing';

/** Points on the edge of a rectangle, one after the other. */
const around = (count: number, width: number, height: number): [number, number][] =>
  Array.from({ length: count }, (_, i) => {
    // The distance walked along the edge, clockwise from the upper left corner. With 20 points on
    // 150 by 150 the way round is 600 and a step is 30, so points 5, 10 and 15 fall on the other
    // corners.
    const way = ((i / count) * 2 * (width + height)) % (2 * (width + height));
    // Top edge, left to right. The cases test the distance in rising order, so each can take the
    // edges before it as passed.
    if (way < width) return [way - width / 2, -height / 2];
    // Right edge, downwards: in the example, `way` = 150 gives y = 150 - 150 - 75 = -75.
    if (way < width + height) return [width / 2, way - width - height / 2];
    // Bottom edge, right to left: 300 gives x = 225 + 150 - 300 = 75.
    if (way < 2 * width + height) return [width * 1.5 + height - way, height / 2];
    // Left edge, back up: 450 gives y = 300 + 225 - 450 = 75. The list stops one step before the
    // start.
    return [-width / 2, 2 * width + height * 1.5 - way];
  });

/**
 * The 12 on each side leave room for the widest line, which is 14 wide and reaches 7 beyond the
 * rectangle.
 */
const frame = (width: number, height: number): Part => ({
  box: [-width / 2 - 12, -height / 2 - 12, width + 24, height + 24],
  // Three outlines of the same rectangle, widest first; in the opposite order the wide ones would
  // cover the narrow.
  draw: () =>
    [
      ['#ffd23a', 14, 0.35],
      ['#ffb62e', 8, 1],
      ['#fff6c0', 3, 1],
    ]
      .map(([stroke, wide, opacity]) =>
        tag('rect', {
          x: -width / 2,
          y: -height / 2,
          width,
          height,
          rx: 14,
          fill: 'none',
          stroke,
          'stroke-width': wide,
          opacity,
        }),
      )
      .join(''),
});

/** Frames of what is chosen, small and large, with a light that runs around. */
const chosenFrames = thing({
  shownAt: 0.44,
  pieces: {
    small: { part: frame(88, 88) },
    large: { part: frame(140, 196) },
    light: { part: shine(44, '#ffffff') },
  },
  clips: Object.fromEntries(
    [
      { name: 'xiao', shown: 'small', other: 'large', size: [88, 88] },
      { name: 'da', shown: 'large', other: 'small', size: [140, 196] },
    ].map(({ name, shown, other, size: [width, height] }): [string, Clip] => {
      // The start is added again as a 25th point. Point i is reached after i * 1600 / 24 ms, so
      // the light is back at its corner at 1600 and the clip can repeat without a jump. On both
      // frames the corners fall on points, which keeps the light from cutting across them: 140 by
      // 196 gives steps of 28, with corners at 5, 12 and 17.
      const way = [...around(24, width, height), [-width / 2, -height / 2]];
      return [
        name,
        {
          lasts: 1600,
          moves: {
            [shown]: { scale: sway(1600, 0.02, { around: 1.01, times: 2 }) },
            [other]: { alpha: [[0, 0]] },
            light: {
              x: way.map(([x], i) => [(i * 1600) / 24, x, 'linear']),
              y: way.map(([, y], i) => [(i * 1600) / 24, y, 'linear']),
            },
          },
        },
      ];
    }),
  ),
});

/** Turning rays behind what can be taken. */
const highlight = thing({
  shownAt: 1,
  pieces: {
    shine: { part: shine(150) },
    rays: { part: rays(170) },
    spark1: { part: sparkle(20), at: [-46, -36] },
    spark2: { part: sparkle(16), at: [48, 22] },
  },
  clips: {
    huangse: {
      lasts: 3000,
      moves: {
        rays: { rotation: turning(3000, 72) },
        shine: { scale: sway(3000, 0.08, { around: 1, times: 3 }) },
        spark1: { alpha: seen(300, 1300), rotation: turning(3000, 180) },
        spark2: { alpha: seen(1500, 2600), rotation: turning(3000, 180) },
      },
    },
  },
});

/**
 * The number of lamps has to stay even. Colour and beat go by i % 2, and with an odd number the
 * last lamp and the first would be neighbours of the same kind.
 */
const LAMPS = around(20, 150, 150);
const lamp = (color: string): Part => ({
  box: [-10, -10, 20, 20],
  draw: () =>
    tag('circle', { r: 9, fill: glow([`${color}/.9`, `${color}/0`]) }) +
    tag('circle', { r: 5, fill: color }) +
    tag('circle', { cx: -1.5, cy: -1.5, r: 1.8, fill: '#fff' }),
});
/**
 * Two Parts serve the twenty pieces. The clip takes `late` from the same i % 2, so lamps of one
 * colour blink together and the two colours take turns.
 */
const lamps = [lamp('#ffe27a'), lamp('#ff8fb0')];

/** Lamps that blink in turn around a prize. */
const lampRing = thing({
  shownAt: 0.5,
  pieces: Object.fromEntries(LAMPS.map((at, i): [string, Piece] => [`lamp${i}`, { part: lamps[i % 2], at }])),
  clips: {
    '02': {
      lasts: 900,
      moves: Object.fromEntries(
        LAMPS.map((_, i): [string, Moves] => [
          `lamp${i}`,
          {
            alpha: sway(900, 0.4, { around: 0.6, late: (i % 2) / 2 }),
            scale: sway(900, 0.2, { around: 1, late: (i % 2) / 2 }),
          },
        ]),
      ),
    },
  },
});

/** Shows where the player stands: a pin that hops over its shadow. */
const here = thing({
  shownAt: 0.15,
  pieces: {
    shadow: { part: shadow(46) },
    pin: { part: { box: [-30, -72, 60, 74], draw: () => emoji('round-pushpin', 0, -34, 66) } },
  },
  clips: {
    animation: {
      lasts: 1100,
      moves: {
        pin: beats([0, 300, 550, 680, 1100], { y: [0, -22, 0, 0, 0], scaleY: [1, 1.06, 0.86, 1, 1] }),
        shadow: beats([0, 300, 550], { scaleX: [1, 0.7, 1] }),
      },
    },
  },
});

/**
 * The line reaches 3.5 beyond the radius, within the 6 that the box adds. In `animation2` the
 * microphone sends out two rings half a cycle apart: at 0 ms the first has scale 0.8 and the
 * second 1.2, halfway to 1.6. The second gets there at 500, when its alpha is 0, and is back at
 * 0.8 one millisecond later.
 */
const wave = (size: number): Part => ({
  box: [-size / 2 - 6, -size / 2 - 6, size + 12, size + 12],
  draw: () => tag('circle', { r: size / 2, fill: 'none', stroke: '#ffffff', 'stroke-width': 7 }),
});

/** A microphone that waits, and one that listens. */
const microphone = thing({
  shownAt: 0.35,
  pieces: {
    wave1: { part: wave(120) },
    wave2: { part: wave(120) },
    button: {
      part: {
        box: [-52, -52, 104, 108],
        // The darker disc stands 5 lower and shows as a rim below, which is why the box reaches 56
        // down but 52 up.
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

/** The magic book is thrown, opens, and takes the monster in. */
const capture = thing({
  shownAt: 0.7,
  pieces: {
    light: { part: shine(300, '#d3b3ff') },
    rays: { part: rays(340, '#e6d0ff') },
    ...Object.fromEntries(
      [0, 1, 2, 3, 4, 5].map((i): [string, Piece] => [
        `spark${i}`,
        { part: sparkle(26, i % 2 ? '#ffe27a' : '#ffffff') },
      ]),
    ),
    closed: { part: pic('closed-book', 110) },
    open: { part: pic('open-book', 130) },
  },
  clips: {
    throw: {
      lasts: 2200,
      moves: {
        closed: {
          ...beats([0, 600, 640], { x: [-520, 0, 0], rotation: [-540, 0, 0] }),
          y: [
            [0, 120],
            [320, -150],
            [600, 0],
          ],
          scale: [
            [0, 0.6],
            [600, 1],
          ],
          alpha: [
            [0, 1],
            [640, 1, 'jump'],
            [641, 0],
            [1640, 0, 'jump'],
            [1641, 1],
          ],
        },
        open: {
          scale: [
            [640, 0.6],
            [820, 1.15],
            [940, 1],
            [1560, 1.1],
            [1640, 0.8],
          ],
          alpha: [
            [639, 0, 'jump'],
            [640, 1],
            [1640, 1, 'jump'],
            [1641, 0],
          ],
        },
        light: {
          scale: [
            [640, 0],
            [1000, 1.3],
            [1560, 0.3],
            [1700, 0],
          ],
        },
        rays: {
          scale: [
            [700, 0],
            [1000, 1],
            [1560, 0.2],
            [1640, 0],
          ],
          rotation: turning(2200, 240),
        },
        ...Object.fromEntries(
          [0, 1, 2, 3, 4, 5].map((i): [string, Moves] => {
            // Six sparks, 60 degrees apart; the 6 has to match the lists of numbers here and in
            // `pieces`.
            const angle = (i / 6) * Math.PI * 2;
            // Each starts 70 ms after the one before. The first flies from 760 to 1400, once the
            // book has appeared open at 640; the last flies from 1110 to 1750, inside the 2200 of
            // the clip.
            const from = 760 + i * 70;
            // From an ellipse around the book to its middle, shrinking on the way: spark 1 starts
            // at 95, 129.9. `seen` gets the same two times, which ties the visibility to the
            // flight.
            return [
              `spark${i}`,
              {
                x: [
                  [from, Math.cos(angle) * 190],
                  [from + 640, 0],
                ],
                y: [
                  [from, Math.sin(angle) * 150],
                  [from + 640, 0],
                ],
                scale: [
                  [from, 1.3],
                  [from + 640, 0.3],
                ],
                alpha: seen(from, from + 640),
              },
            ];
          }),
        ),
      },
    },
  },
});

/**
 * Drawn around 0 0 so that it turns on its axle. The clips turn it by a full 360 degrees in 800
 * ms, so it ends as it began.
 */
const trainWheel: Part = {
  box: [-17, -17, 34, 34],
  // The cross makes the turning visible; a plain disc would seem to stand still.
  draw: () =>
    tag('circle', { r: 13, fill: '#ffd24d', stroke: '#8a4f1d', 'stroke-width': 4 }) +
    tag('path', { d: 'M0 -10 V10 M-10 0 H10', stroke: '#8a4f1d', 'stroke-width': 3 }),
};
/**
 * `puff0` moves by 54, -40 in 800 ms and fades. `puff1` takes the same path half a clip later: it
 * starts at 27, -20, reaches the end at 400 with alpha 0 and begins again at 401. So there is
 * smoke in view when the loop closes.
 */
const puff: Part = {
  box: [-20, -18, 40, 36],
  draw: () =>
    [
      [-7, 3, 10],
      [7, 4, 9],
      [0, -5, 11],
    ]
      .map(([cx, cy, r]) => tag('circle', { cx, cy, r, fill: '#fff' }))
      .join(''),
};
/**
 * Shakes the engine's body and the carriage's floor alike, while the wheels just turn. The 800 has
 * to equal `lasts` in both clips, and 4 and 2 are whole numbers of swings, so that the loop
 * closes.
 */
const rattle: Moves = { y: sway(800, 1.6, { times: 4 }), rotation: sway(800, 0.6, { times: 2 }) };

/** It draws the parts of a word; it drives to the left. */
const engine = thing({
  shownAt: 0.17,
  pieces: {
    ...Object.fromEntries([0, 1].map((i): [string, Piece] => [`puff${i}`, { part: puff, at: [-40, -108] }])),
    engine: {
      part: {
        box: [-80, -114, 160, 106],
        // Later shapes cover earlier ones: the boiler hides the foot of the chimney, and the cab
        // hides the boiler's right end from 14 to 26. The pupils lie 2 to the left of the eyes'
        // middle, the way the engine drives.
        draw: () =>
          tag('path', { d: 'M-54 -70 V-104 H-26 V-70 Z', fill: '#8a4f1d' }) +
          tag('rect', { x: -60, y: -110, width: 40, height: 12, rx: 5, fill: '#ffb62e' }) +
          tag('rect', { x: -70, y: -74, width: 96, height: 54, rx: 24, fill: fade(['#ff9a8a', '#e0402f']) }) +
          tag('path', { d: 'M14 -100 H70 V-16 H14 Z', fill: fade(['#7fd6ff', '#2f92f2']) }) +
          tag('rect', { x: 6, y: -108, width: 72, height: 12, rx: 6, fill: '#175bb0' }) +
          tag('rect', { x: 26, y: -86, width: 32, height: 28, rx: 6, fill: '#e6f8ff' }) +
          tag('path', { d: 'M-76 -22 H74 V-12 H-76 Z', fill: '#5f3514' }) +
          [-50, -28]
            .map(
              (x) =>
                tag('circle', { cx: x, cy: -52, r: 9, fill: '#fff' }) +
                tag('circle', { cx: x - 2, cy: -51, r: 4.5, fill: '#2a1830' }),
            )
            .join('') +
          tag('path', {
            d: 'M-50 -36 Q-40 -28 -30 -36',
            fill: 'none',
            stroke: '#7a1f18',
            'stroke-width': 4,
            'stroke-linecap': 'round',
          }),
      },
    },
    ...Object.fromEntries(
      [-46, -8, 44].map((x, i): [string, Piece] => [`wheel${i}`, { part: trainWheel, at: [x, -12] }]),
    ),
  },
  clips: {
    animation: {
      lasts: 800,
      moves: {
        engine: rattle,
        ...Object.fromEntries(
          [0, 1, 2].map((i): [string, Moves] => [`wheel${i}`, { rotation: turning(800, -360) }]),
        ),
        puff0: {
          x: [
            [0, 0],
            [800, 54],
          ],
          y: [
            [0, 0],
            [800, -40],
          ],
          scale: [
            [0, 0.4],
            [800, 1.3],
          ],
          alpha: [
            [0, 0.9],
            [800, 0],
          ],
        },
        puff1: {
          x: [
            [0, 27],
            [400, 54, 'jump'],
            [401, 0],
            [800, 27],
          ],
          y: [
            [0, -20],
            [400, -40, 'jump'],
            [401, 0],
            [800, -20],
          ],
          scale: [
            [0, 0.85],
            [400, 1.3, 'jump'],
            [401, 0.4],
            [800, 0.85],
          ],
          alpha: [
            [0, 0.45],
            [400, 0, 'jump'],
            [401, 0.9],
            [800, 0.45],
          ],
        },
      },
    },
  },
});

/** The word part stands above its floor. */
const carriage = thing({
  shownAt: 0.19,
  pieces: {
    car: {
      part: {
        box: [-74, -36, 148, 30],
        // The stubs at both ends reach 72, past the floor's 66, and still fit the box at 74.
        draw: () =>
          tag('path', {
            d: 'M-66 -32 H66 L60 -12 H-60 Z',
            fill: fade(['#ffd05a', '#ff9a1f']),
            stroke: '#b5600a',
            'stroke-width': 3,
          }) + tag('path', { d: 'M-72 -18 H-62 M62 -18 H72', stroke: '#5f3514', 'stroke-width': 6 }),
      },
    },
    wheel0: { part: trainWheel, at: [-36, -8] },
    wheel1: { part: trainWheel, at: [36, -8] },
  },
  clips: {
    animation: {
      lasts: 800,
      moves: {
        car: rattle,
        wheel0: { rotation: turning(800, -360) },
        wheel1: { rotation: turning(800, -360) },
      },
    },
  },
});

/**
 * Shared with `evolutionGround`, so both figures last equally long. The flash fades in the two
 * seconds after TURNS. Its keys go up to TURNS + 300, so this has to stay above 21300 or they fall
 * out of order.
 */
const EVOLVES = 23_000;
/** When the old form gives way to the new one. */
const TURNS = 21_000;
/**
 * By the name of the clip: the colour of its glow and the sign that circles. The name holds things
 * together, as it appears in the glow piece, in `more` as the key of the picture, and in `show`,
 * where the signs ask for that picture. The glows of all three clips are pieces of one figure, so
 * each clip sets the other two to alpha 0. A new entry brings its own clip, glow and picture.
 */
const COLORS: Record<string, string[]> = {
  animation: ['#fff3a0', 'high-voltage'],
  animation2: ['#ffc0dc', 'cherry-blossom'],
  animation3: ['#a8e0ff', 'droplet'],
};
/**
 * Eight places on an ellipse, 45 degrees apart: sign 0 at 230, 0 and sign 2 at 0, 150. Another
 * count needs another divisor than the 4 in those angles. The signs appear 500 ms apart, the last
 * from 3500 to 4100. `orbit` makes ten turns, 3600 degrees, by TURNS, and each sign turns by -3600
 * between the same keys, so the two cancel out and the pictures stay upright.
 */
const ORBITS = [0, 1, 2, 3, 4, 5, 6, 7];

/** Signs of its power circle the pet, faster and nearer, until all is light. */
const evolution = thing({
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

/**
 * Goes with `evolution` and keeps its times. The rays make two whole turns and are still at alpha
 * 0.8 at the end, when the flash of the other figure has gone. The rings share one place and one
 * swing; `late` alone sets them apart, and without it they would look like a single ring.
 */
const evolutionGround = thing({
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

/** The king of the deep behind bars: the first two seconds are played again and again at the end. */
const caged = thing({
  shownAt: 0.7,
  pieces: {
    shadow: { part: shadow(460, 70), at: [0, 226] },
    king: { part: { box: [-200, -90, 400, 510], draw: () => portrait(bosses().Zhangyu) }, at: [0, -178] },
    bars: {
      part: {
        box: [-236, -290, 472, 520],
        // The order gives the depth: dome, bars, beam, lock. The bars run down to 196, behind the
        // beam that starts at 184, which hides their lower ends. The clip tilts the cage at 2300,
        // 2500, 2800 and 3000, the times at which the king reaches -46 or 40, and the two sounds
        // fall on its moves to -46; these times have to be changed together.
        draw: () =>
          tag('path', {
            d: 'M-226 -170 Q0 -390 226 -170 Z',
            fill: fade(['#ffd05a', '#d9822a']),
            stroke: '#a85f14',
            'stroke-width': 8,
            'stroke-linejoin': 'round',
          }) +
          [-196, -118, -40, 40, 118, 196]
            .map((x) =>
              tag('path', {
                d: `M${x} -172 V196`,
                stroke: '#e6b45c',
                'stroke-width': 15,
                'stroke-linecap': 'round',
              }),
            )
            .join('') +
          tag('rect', {
            x: -228,
            y: 184,
            width: 456,
            height: 40,
            rx: 14,
            fill: '#c27a2c',
            stroke: '#8a4f1d',
            'stroke-width': 5,
          }) +
          emoji('locked', 0, 176, 92),
      },
    },
    bubble: { part: text('咕噜……', 46, '#5f35b5'), at: [150, -240] },
  },
  clips: {
    animation: {
      lasts: 5000,
      moves: {
        king: {
          ...beats([0, 1000, 2000, 2300, 2500, 2800, 3000, 3300, 5000], {
            x: [0, 0, 0, -46, 40, -46, 40, 0, 0],
          }),
          scaleY: sway(5000, 0.03, { around: 1, times: 5 }),
        },
        bars: beats([2000, 2300, 2500, 2800, 3000, 3300], { rotation: [0, -2.5, 2.5, -2.5, 2.5, 0] }),
        bubble: {
          scale: pop(3400),
          alpha: [
            [3399, 0],
            [3400, 1],
            [4700, 1],
            [5000, 0],
          ],
        },
      },
      sounds: [
        [2300, 'sound/hit.wav'],
        [2800, 'sound/hit.wav'],
      ],
    },
  },
});

/** Frames, lights, tools and transformations: by path. */
export const effects = (): Record<string, Figure> => ({
  'spine/biankuang': chosenFrames,
  'spine/icon': here,
  'spine/shoufu': capture,
  'spine/huoCheTou': engine,
  'spine/huoCheXiang': carriage,
  'newspine/unlimit/guangxiao_1': highlight,
  'newspine/unlimit/zmd': lampRing,
  'newspine/unlimit/huatong': microphone,
  'newspine/unlimit/jinhua_c1': evolution,
  'newspine/unlimit/jinhua_c3': evolutionGround,
  'newspine/unlimit/story/Diwumu': caged,
});
