/*
 * Builds the animated figures of the home island and hands them out in one record. Each is a
 * `thing` made of pieces, which may hang on one another, and of clips whose moves name those
 * pieces. Many names are generated with an index, so the lists that make pieces and the loops that
 * move them have to agree. The diamond trees are built by level on each call of `homeland`, the
 * other figures once when the module loads. Staggered moves are timed to finish within their clip.
 */
import { fade, glow, tag } from '../art/drawing';
import { emoji } from '../art/emoji';
import { tree } from '../art/scenery';
import { crystal } from '../art/treasures';
import { pic, picAt, shadow, shine, sparkle } from './drawings';
import type { Figure, Part } from './figure';
import { beats, pop, seen, sway, turning } from './motion';
import { type Clip, type Moves, type Piece, thing } from './rigs/thing';

/**
 * Three blades a third of a turn apart, each starting at the centre. The swirl hangs on `disc`, an
 * undrawn piece squeezed to 0.86 of its width, so it turns inside a fixed upright oval instead of
 * turning the oval with it.
 */
const swirl: Part = {
  box: [-64, -64, 128, 128],
  draw: () =>
    tag('circle', { r: 62, fill: glow(['#ffffff', '#bdf0ff', '#7aa8ff', '#7a6bf0/0']) }) +
    [0, 120, 240]
      .map((turn) =>
        tag('path', {
          d: 'M0 0 C20 -10 42 -10 52 18 C40 4 22 6 0 0 Z M4 8 C22 14 34 26 30 46 C24 30 14 22 4 8 Z',
          fill: '#ffffff',
          opacity: 0.75,
          transform: `rotate(${turn})`,
        }),
      )
      .join(''),
};

/** The light that turns within the gate to the islands. */
const portal = thing({
  shownAt: 0.4,
  pieces: {
    shine: { part: shine(190, '#bdf0ff') },
    disc: { scale: [0.86, 1] },
    swirl: { part: swirl, on: 'disc' },
    ...Object.fromEntries(
      [
        [-34, 34],
        [28, 46],
        [-8, 56],
        [40, 18],
        [-46, 8],
      ].map((at, i): [string, Piece] => [`spark${i}`, { part: sparkle(20), at: [at[0], at[1]] }]),
    ),
  },
  clips: {
    animation: {
      lasts: 3000,
      moves: {
        shine: { scale: sway(3000, 0.08, { around: 1, times: 2 }) },
        swirl: { rotation: turning(3000), scale: sway(3000, 0.05, { around: 1, times: 2 }) },
        ...Object.fromEntries(
          Array.from({ length: 5 }, (_, i): [string, Moves] => {
            // Sparks start 520 apart and rise for 900, so the last of the five runs from 2080 to
            // 2980, just inside the clip of 3000. A sixth would run past the end.
            const from = i * 520;
            return [
              `spark${i}`,
              {
                y: [
                  [from, 0],
                  [from + 900, -70],
                ],
                alpha: seen(from, from + 900, 400),
                rotation: turning(3000, 180),
              },
            ];
          }),
        ),
      },
    },
  },
});

/**
 * The cross makes the turning visible. With a radius of 11 the rim measures about 69, and the cart
 * rolls 70 to the side, so one turn out and one back match the distance without sliding. Another
 * radius or distance calls for another angle.
 */
const wheel: Part = {
  box: [-13, -13, 26, 26],
  draw: () =>
    tag('circle', { r: 11, fill: '#5f6b80', stroke: '#39445c', 'stroke-width': 3 }) +
    tag('path', { d: 'M0 -9 V9 M-9 0 H9', stroke: '#c9d3e2', 'stroke-width': 3 }),
};

/** A cart full of crystals that comes out of the mine and goes back for more. */
const cart = thing({
  shownAt: 0.7,
  pieces: {
    shadow: { part: shadow(110) },
    cart: {},
    load: {
      part: {
        box: [-44, -46, 88, 58],
        // Later crystals cover earlier ones, so the largest stands in front. The load is a piece
        // apart from the tub so that it can hop on its own beats; its highest hop, -6 at 740,
        // comes as the cart pulls up.
        draw: () => crystal(-20, -12, 36) + crystal(18, -12, 38) + crystal(-1, -18, 46),
      },
      on: 'cart',
      at: [0, -46],
    },
    tub: {
      part: {
        box: [-50, -52, 100, 42],
        // The ground is at 0: the tub ends at -14, and the wheels, centred at -11, reach up over
        // that edge. The rim comes last to cover the top of the wall.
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

/**
 * A wave of four equal arcs, centred on 0. Each `t` mirrors the control point of the arc before,
 * so crests and troughs alternate: at a width of 54 the line starts at -27 and moves on by 13.5
 * four times to 27. The box adds 4 at either side for the round caps.
 */
const ripple = (wide: number): Part => ({
  box: [-wide / 2 - 4, -9, wide + 8, 18],
  draw: () =>
    tag('path', {
      d: `M${-wide / 2} 0 q${wide / 8} -8 ${wide / 4} 0 t${wide / 4} 0 t${wide / 4} 0 t${wide / 4} 0`,
      fill: 'none',
      stroke: '#fff',
      'stroke-width': 4,
      'stroke-linecap': 'round',
    }),
});

/** Ripples that drift down the river, with a paper boat. */
const river = thing({
  shownAt: 0.45,
  pieces: {
    ...Object.fromEntries(
      [
        [-60, -18, 54],
        [30, -8, 70],
        [-30, 12, 64],
        [60, 22, 50],
      ].map(([x, y, wide], i): [string, Piece] => [`ripple${i}`, { part: ripple(wide), at: [x, y] }]),
    ),
    boat: {
      part: {
        box: [-28, -40, 56, 48],
        draw: () =>
          tag('path', { d: 'M0 -38 L18 -10 H-18 Z', fill: '#fff' }) +
          tag('path', { d: 'M0 -38 L18 -10 H0 Z', fill: '#ffd9e4' }) +
          tag('path', { d: 'M-26 -12 H26 L14 4 H-14 Z', fill: fade(['#ff9fb8', '#ef5a83']) }),
      },
    },
  },
  clips: {
    animation: {
      lasts: 6000,
      moves: {
        ...Object.fromEntries(
          [0, 1, 2, 3].map((i): [string, Moves] => {
            // Ripples start 1300 apart and last 2100, so the fourth runs from 3900 to 6000, the
            // very end of the clip. Each has alpha 0 at both ends of its drift, so its leap back
            // from 26 to -16 is not seen.
            const from = i * 1300;
            return [
              `ripple${i}`,
              {
                x: [
                  [from, -16, 'linear'],
                  [from + 2100, 26],
                ],
                alpha: [
                  [from, 0],
                  [from + 700, 0.7],
                  [from + 1400, 0.7],
                  [from + 2100, 0],
                ],
              },
            ];
          }),
        ),
        boat: { x: sway(6000, 58), y: sway(6000, 3, { times: 4 }), rotation: sway(6000, 5, { times: 3 }) },
      },
    },
  },
});

const FISH: [string, string] = ['#ffc04a', '#f2702a'];
/**
 * Makes the tail, the top fin and the side fin. Each outline has its root at or around the origin,
 * so a swing or a stretch leaves the joint in place. The box is not worked out from the path, so a
 * longer outline needs a larger box from the caller.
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
const airship = thing({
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
        // The lower ends lie at 42; the basket hangs at 36 with its rim from 4 to 12, which is 40
        // to 48 here, so the rim hides them. The ropes inherit the ship's lean and counter it: in
        // `run` the ship leans around -5 and the ropes around -5 * -1.6 = 8, which leaves about 3
        // the other way.
        draw: () =>
          tag('path', { d: 'M-34 0 L-22 42 M34 0 L22 42 M0 0 V42', stroke: '#8a5a30', 'stroke-width': 3 }),
      },
      on: 'ship',
      at: [-6, -36],
    },
    basket: {
      part: {
        box: [-36, -6, 72, 46],
        // The bear comes first so that the wicker and the rim, drawn over it, make it sit inside
        // the basket.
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
        // Pupil and glint are each set 3 further left than the circle under them, which turns the
        // gaze in the direction of flight. The side fin hangs on this piece, not on the ship, so
        // it follows the slight swelling of the body.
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

/**
 * Three overlapping discs that read as one cloud, laid around 0 so that it grows evenly when
 * scaled.
 */
const puff: Part = {
  box: [-30, -26, 60, 52],
  draw: () =>
    [
      [-12, 4, 15],
      [10, 6, 14],
      [0, -8, 17],
    ]
      .map(([cx, cy, r]) => tag('circle', { cx, cy, r, fill: '#fff' }))
      .join(''),
};

/** What the air over the crater tells: the island that comes next. */
const SIGNS = ['gear', 'snowflake', 'coin', 'droplet', 'trident-emblem', 'graduation-cap'];

/** The volcano glows more with each island that is reached, and shows the sign of the next. */
const volcano = thing({
  shownAt: 0.9,
  pieces: {
    shadow: { part: shadow(250, 44), at: [0, 2] },
    ...Object.fromEntries([0, 1, 2].map((i): [string, Piece] => [`puff${i}`, { part: puff, at: [0, -140] }])),
    ...Object.fromEntries(
      SIGNS.map((sign, i): [string, Piece] => [`sign${i + 1}`, { part: pic(sign, 44), at: [0, -176] }]),
    ),
    hill: {
      part: {
        box: [-118, -146, 236, 158],
        // The foot is at 0, and the orange pool covers -137 to -121. The lava streams are separate
        // pieces that begin at -128 and -126, within the pool, so they seem to spill out of it.
        // Moving the crater means moving the streams, puffs and signs as well.
        draw: () =>
          tag('path', {
            d: 'M-114 0 C-84 -24 -60 -92 -40 -132 Q0 -146 40 -132 C60 -92 84 -24 114 0 Q0 12 -114 0 Z',
            fill: fade(['#c98b7a', '#8a5a62', '#5f4258']),
          }) +
          tag('path', {
            d: 'M-40 -132 C-60 -92 -84 -24 -114 0 Q-70 6 -40 6 C-40 -50 -30 -100 -40 -132 Z',
            fill: '#fff',
            opacity: 0.13,
          }) +
          tag('ellipse', { cy: -131, rx: 40, ry: 11, fill: '#5f2f3a' }) +
          tag('ellipse', { cy: -129, rx: 33, ry: 8, fill: '#ff8a2e' }) +
          tag('path', {
            d: 'M-104 0 q10 -20 24 -8 q14 -18 26 8 Z M60 4 q12 -20 24 -8 q14 -14 24 6 Z',
            fill: '#6fcf5a',
          }),
      },
    },
    ...Object.fromEntries(
      [
        'M-26 -128 Q-24 -96 -40 -72 Q-48 -54 -42 -46 Q-32 -42 -28 -56 Q-14 -92 -12 -126 Z',
        'M22 -128 Q22 -104 38 -82 Q50 -62 44 -52 Q34 -48 28 -62 Q14 -94 8 -126 Z',
        'M-8 -126 Q-10 -80 -6 -48 Q-4 -24 4 -24 Q14 -26 10 -50 Q6 -90 10 -126 Z',
      ].map((d, i): [string, Piece] => [
        `lava${i + 1}`,
        {
          part: {
            box: [-52, -134, 104, 114],
            draw: () => tag('path', { d, fill: fade(['#ffe46a', '#ff8a2e', '#f2502e']) }),
          },
        },
      ]),
    ),
  },
  clips: Object.fromEntries(
    SIGNS.map((_, i): [number, Clip] => {
      const lasts = 3600;
      // Levels count from 1 and double as clip names, so each entry in `SIGNS` brings both a piece
      // and a clip. Level 1 shows `sign1`, the gear; the other signs are set to alpha 0, since
      // they are all pieces of the same figure.
      const level = i + 1;
      // Pulses around 0.84, up to 1. A stream is lit when twice its number is at most `level + 1`:
      // the first from level 1, the second from 3, the third from 5. At level 4 the limit is 5, so
      // 2 and 4 pass but 6 does not, and two streams run.
      const glowing = { alpha: sway(lasts, 0.16, { around: 0.84, times: 3 }) };
      return [
        level,
        {
          lasts,
          moves: {
            hill: { scaleY: sway(lasts, 0.012, { around: 1, times: 3 }) },
            ...Object.fromEntries(
              [1, 2, 3].map((lava): [string, Moves] => [
                `lava${lava}`,
                lava * 2 <= level + 1 ? glowing : { alpha: [[0, 0]] },
              ]),
            ),
            ...Object.fromEntries(
              [0, 1, 2].map((puff): [string, Moves] => {
                // The third puff runs from 2000 to 3600, exactly the end of the clip. The middle
                // one drifts right, the others left. They swell more at higher levels, to 0.98 at
                // level 1 and 1.38 at level 6.
                const from = puff * 1000;
                return [
                  `puff${puff}`,
                  {
                    y: [
                      [from, 14],
                      [from + 1600, -64],
                    ],
                    x: [
                      [from, 0],
                      [from + 1600, puff % 2 ? 20 : -18],
                    ],
                    scale: [
                      [from, 0.4],
                      [from + 1600, 0.9 + level * 0.08],
                    ],
                    alpha: [
                      [from, 0],
                      [from + 200, 0.85],
                      [from + 900, 0.7],
                      [from + 1600, 0],
                    ],
                  },
                ];
              }),
            ),
            ...Object.fromEntries(
              SIGNS.map((_, sign): [string, Moves] => [
                `sign${sign + 1}`,
                sign === i
                  ? { y: sway(lasts, 7, { times: 2 }), rotation: sway(lasts, 6, { late: 0.2 }) }
                  : { alpha: [[0, 0]] },
              ]),
            ),
          },
        },
      ];
    }),
  ),
});

/**
 * The drops do not hang on the can, so its tilt turns neither them nor their path. Their starts
 * take turns at x -54, -62 and -70 through `i % 3`, which spreads the water out.
 */
const drop: Part = {
  box: [-8, -11, 16, 24],
  draw: () =>
    tag('path', { d: 'M0 -9 Q6 0 6 4 A6 6 0 0 1 -6 4 Q-6 0 0 -9 Z', fill: fade(['#bdf0ff', '#2f9cf0']) }),
};

/** Tips over and waters what stands to its left. */
const can = thing({
  shownAt: 0.4,
  pieces: {
    ...Object.fromEntries(
      Array.from({ length: 8 }, (_, i): [string, Piece] => [
        `drop${i}`,
        { part: drop, at: [-54 - (i % 3) * 8, -22] },
      ]),
    ),
    can: {
      part: {
        box: [-62, -46, 112, 84],
        // Handle and spout come before the body, which covers their inner ends. The spout points
        // left, so it is a negative rotation that pours.
        draw: () =>
          tag('path', {
            d: 'M18 -14 C50 -34 54 18 22 22',
            fill: 'none',
            stroke: '#2f7d19',
            'stroke-width': 8,
            'stroke-linecap': 'round',
          }) +
          tag('path', { d: 'M-22 16 L-50 -24 L-42 -30 L-20 -6 Z', fill: '#55b833' }) +
          tag('ellipse', {
            cx: -47,
            cy: -28,
            rx: 13,
            ry: 7,
            fill: '#a6e86a',
            transform: 'rotate(-38 -47 -28)',
          }) +
          tag('path', { d: 'M-24 -20 H24 L28 32 Q0 40 -28 32 Z', fill: fade(['#a6e86a', '#4fae33']) }) +
          tag('ellipse', { cy: -20, rx: 24, ry: 7, fill: '#2f7d19' }) +
          tag('path', { d: 'M-14 -24 Q0 -50 14 -24', fill: 'none', stroke: '#2f7d19', 'stroke-width': 6 }) +
          emoji('sunflower', 0, 9, 28),
      },
    },
  },
  clips: {
    jiaoshui: {
      lasts: 2400,
      moves: {
        can: beats([0, 260, 620, 1900, 2200, 2400], {
          rotation: [0, 8, -42, -38, 4, 0],
          y: [0, 0, -8, -8, 0, 0],
          scale: [0.6, 1.06, 1, 1, 1, 1],
        }),
        ...Object.fromEntries(
          Array.from({ length: 8 }, (_, i): [string, Moves] => {
            // The can is fully tipped at 620 and starts to right itself after 1900. The first drop
            // leaves at 640 and the eighth at 640 + 7 * 130 = 1550, so they all leave while it is
            // tipped. The count of 8 must equal the one among the pieces.
            const from = 640 + i * 130;
            return [
              `drop${i}`,
              {
                y: [
                  [from, 0, 'linear'],
                  [from + 420, 78],
                ],
                x: [
                  [from, 0],
                  [from + 420, -14],
                ],
                alpha: seen(from, from + 420, 90),
              },
            ];
          }),
        ),
      },
    },
  },
});

/**
 * Places for the gems: x is measured on a tree 150 high, y is a share of the height. The order
 * matters, as level n takes the first n + 1 entries: three at level 2, all six at level 5. Level 1
 * has a single spot of its own.
 */
const GEMS: [number, number][] = [
  [-28, -0.62],
  [26, -0.66],
  [0, -0.84],
  [-44, -0.46],
  [42, -0.48],
  [2, -0.52],
];
const gem = pic('gem-stone', 26);

/** The tree that bears diamonds: it sways, and shakes them when it is picked. */
function diamondTree(level: number): Figure {
  // Gives 80 for level 1, then 154, 176, 198 and 220. Shadow, gems, spark and the grown tree
  // derive from this number and stay in proportion, but the seedling's picture has a fixed size of
  // 92.
  const height = level === 1 ? 80 : 110 + level * 22;
  const seedling = picAt('seedling', 92, 0, -40);
  const grown: Part = {
    box: [-height * 0.5, -height * 1.06, height, height * 1.12],
    draw: () => tree(0, 0, height, ['#a8f0e0', '#2fa58f']),
  };
  // Gems hang on the tree, so its sway carries them. At level 3 the height is 176, so the first
  // gem sits at x -28 * 176 / 150 = -32.9 and y -0.62 * 176 = -109.1, with a scale of 0.7 + 0.27 =
  // 0.97.
  const gems = (level === 1 ? [[14, -1.04]] : GEMS.slice(0, level + 1)).map(([x, y], i): [string, Piece] => [
    `gem${i}`,
    { part: gem, on: 'tree', at: [(x * height) / 150, y * height], scale: 0.7 + level * 0.09 },
  ]);
  // Both clips take the names from here, so they move exactly the gems that this level has.
  const names = gems.map(([name]) => name);
  // Clip 1 is the calm sway, in which each gem is 0.13 later than the one before, so they don't
  // swing as one. Clip 2 is the shake, and ends with the gems back in place.
  return thing({
    shownAt: level === 5 ? 0.7 : 0.9,
    pieces: {
      shadow: { part: shadow(height * 0.8) },
      tree: { part: level === 1 ? seedling : grown },
      ...Object.fromEntries(gems),
      spark: { part: sparkle(24), on: 'tree', at: [height * 0.22, -height * 0.9] },
    },
    clips: {
      1: {
        lasts: 3600,
        moves: {
          tree: { rotation: sway(3600, 1.6), scaleY: sway(3600, 0.012, { around: 1, times: 2 }) },
          ...Object.fromEntries(
            names.map((name, i): [string, Moves] => [
              name,
              { rotation: sway(3600, 9, { times: 2, late: i * 0.13 }) },
            ]),
          ),
          spark: { alpha: seen(600, 1500), rotation: turning(3600, 180) },
        },
      },
      2: {
        lasts: 1500,
        moves: {
          tree: beats([0, 140, 280, 420, 560, 700, 860, 1100, 1500], {
            rotation: [0, -5, 5, -4, 4, -2, 2, 0, 0],
            scaleY: [1, 0.95, 1.04, 0.97, 1.03, 1, 1, 1, 1],
          }),
          ...Object.fromEntries(
            names.map((name, i): [string, Moves] => {
              // Gems drop 70 apart, the first at 240 and a sixth at 590. That one has shrunk by
              // 590 + 480 = 1070, before they all reappear at 1240. To keep the keys in order of
              // time, `from + 480` must stay below 1239, which leaves room for eight gems at this
              // spacing.
              const from = 240 + i * 70;
              // Each gem hops up 14, then falls to 54 while it fades. It is put back unseen: `y`
              // is 0 again at 1239, just before alpha turns to 1 at 1240. The scale then restarts
              // from 0, a key that stands in for the first one of `pop`, which `slice(1)` cuts
              // off. The pop takes 260 and so fills the clip to 1500.
              return [
                name,
                {
                  y: [
                    [from, 0],
                    [from + 140, -14],
                    [from + 460, 54, 'jump'],
                    [1239, 0],
                  ],
                  scale: [
                    [from, 1],
                    [from + 140, 1.25],
                    [from + 480, 0.7],
                    [1240, 0],
                    ...pop(1240, 260).slice(1),
                  ],
                  alpha: [
                    [from + 300, 1],
                    [from + 460, 0],
                    [1239, 0],
                    [1240, 1],
                  ],
                },
              ];
            }),
          ),
          spark: {
            alpha: seen(300, 1000),
            scale: [
              [300, 1],
              [600, 2],
              [1000, 1],
            ],
          },
        },
      },
    },
  });
}

/** A pick that strikes sparks. */
const pick = thing({
  shownAt: 0.4,
  pieces: {
    spark1: { part: sparkle(26, '#fff3a0'), at: [-30, 14] },
    spark2: { part: sparkle(18, '#ffffff'), at: [-44, -4] },
    pick: { part: picAt('pick', 84, -6, -30), at: [16, 34] },
  },
  clips: {
    animation: {
      lasts: 900,
      moves: {
        pick: beats([0, 330, 470, 560, 900], { rotation: [0, 34, -28, -22, 0] }),
        spark1: {
          alpha: seen(460, 760),
          scale: [
            [460, 0.3],
            [600, 1.3],
            [760, 0.6],
          ],
        },
        spark2: {
          alpha: seen(490, 830),
          x: [
            [490, 0],
            [830, -22],
          ],
          y: [
            [490, 0],
            [830, -16],
          ],
        },
      },
    },
  },
});

/** Searches for its north. */
const compass = thing({
  shownAt: 0.4,
  pieces: { shadow: { part: shadow(80), at: [0, 46] }, compass: { part: pic('compass', 84) } },
  clips: {
    animation: {
      lasts: 2400,
      moves: {
        compass: {
          rotation: beats([0, 400, 800, 1150, 1450, 1700, 2400], { y: [0, 60, -44, 28, -14, 0, 0] }).y,
          y: sway(2400, 4, { times: 2 }),
        },
      },
    },
  },
});

/** What moves on the player's own island, by path. */
export const homeland = (): Record<string, Figure> => ({
  'newspine/unlimit/chuansongmen': portal,
  'newspine/unlimit/kuangche': cart,
  'newspine/main/hedao': river,
  'newspine/unlimit/jinyufeiting': airship,
  'newspine/unlimit/huoshan': volcano,
  'img/house/JiaoSui': can,
  'img/house/KaiKuang': pick,
  'img/house/LuoPan': compass,
  ...Object.fromEntries(
    [1, 2, 3, 4, 5].map((level) => [`newspine/unlimit/ShuRen0${level}`, diamondTree(level)]),
  ),
});
