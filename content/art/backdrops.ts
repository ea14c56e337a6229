/*
 * Builds the pieces of scenery that stand behind and beside a place: hills, woods, mountains,
 * columns, water and fire. Each function returns SVG markup as a string, in units of a place that
 * is 1300 wide and has its lower edge at 700. Standing pieces take the position of their foot and
 * grow upwards from it, which means towards smaller y. Pieces for the two sides are drawn once for
 * the left and mirrored through a side of 1 or -1, which both supplies.
 */
import { fade, glow, group, tag } from './drawing';
import { bush, scatter } from './scenery';

/** How wide places are in which all this stands. */
export const WIDTH = 1300;

/**
 * Calls draw for the left edge with side 1 and for the right edge with side -1. A piece is
 * mirrored only if its draw uses side as scaleX; one that ignores it appears the same way round
 * twice.
 */
export const both = (draw: (x: number, side: number) => string) => draw(0, 1) + draw(WIDTH, -1);

/** A range of soft hills, with its tops at these heights from left to right. */
export const hills = (tops: number[], colors: string[], opacity?: number) => {
  // Needs at least two heights, as the width is shared among the gaps between them: five heights
  // give steps of 325.
  const step = WIDTH / (tops.length - 1);
  // After slice(1) the index is one behind, so tops[i] is the height where this curve starts and y
  // the one where it ends. Both control points are level with their own end, so neighbouring
  // curves join without a kink.
  const curve = tops
    .slice(1)
    .map((y, i) => `C${step * (i + 0.45)} ${tops[i]} ${step * (i + 0.55)} ${y} ${step * (i + 1)} ${y}`);
  return tag('path', { d: `M0 ${tops[0]} ${curve.join(' ')} V700 H0 Z`, fill: fade(colors), opacity });
};

/** Beams that fall in from above. */
export const beams = (color: string, opacity: number) =>
  [120, 330, 610, 860, 1090]
    .map((x, i) =>
      tag('path', {
        d: `M${x} -10 h${50 + i * 9} l${-130 - i * 12} 520 h${-120 - i * 14} Z`,
        fill: fade([`${color}/${opacity}`, `${color}/0`]),
      }),
    )
    .join('');

/** Small lights, flakes or bubbles in the air. */
export const floating = (count: number, color: string, size: number, ring = false) =>
  [...scatter(count, 77)]
    .map(([x, y, c]) =>
      tag('circle', {
        cx: x * WIDTH,
        cy: 20 + y * 420,
        r: size * (0.35 + c),
        fill: ring ? '#fff' : color,
        'fill-opacity': ring ? 0.16 : 0.4 + c * 0.5,
        stroke: ring ? color : undefined,
        'stroke-width': ring ? 2 : undefined,
        'stroke-opacity': 0.6,
      }),
    )
    .join('');

/** Crowns of a wood in the distance, each lit from above. */
export const wood = (foot: number, size: number, colors: [light: string, full: string], seed: number) =>
  [...scatter(24, seed)]
    .map(([a, b]) => [a * 26, size * (0.7 + b * 0.5)])
    .map(([shift, r], i) =>
      tag('circle', { cx: i * 58 - 20 + shift, cy: foot - r * 0.5, r: r * 0.72, fill: fade(colors) }),
    )
    .join('');

/**
 * The cap repeats the summit curve of the rock and starts on its slopes at 0.6 of the height, so
 * change the two paths together or rock will show beside the cap. The curve does not reach its
 * control point at 1.06: the real summit is at 0.99 of the height, 198 for a height of 200.
 */
export const peak = (x: number, foot: number, width: number, height: number, rock: string[], cap: string) =>
  group(
    { x, y: foot },
    tag('path', {
      d: `M${-width / 2} 0 L${-width * 0.1} ${-height * 0.92} Q0 ${-height * 1.06} ${width * 0.1} ${-height * 0.92} L${width / 2} 0 Z`,
      fill: fade(rock),
    }),
    tag('path', {
      d: `M${-width * 0.24} ${-height * 0.6} L${-width * 0.1} ${-height * 0.92} Q0 ${-height * 1.06} ${width * 0.1} ${-height * 0.92} L${width * 0.24} ${-height * 0.6} L${width * 0.13} ${-height * 0.68} L${width * 0.04} ${-height * 0.52} L${-width * 0.07} ${-height * 0.66} L${-width * 0.15} ${-height * 0.54} Z`,
      fill: cap,
    }),
    tag('path', {
      d: `M${width * 0.03} ${-height * 0.99} Q${width * 0.07} ${-height * 0.98} ${width * 0.1} ${-height * 0.92} L${width / 2} 0 H${width * 0.16} Z`,
      fill: '#1d2f6b',
      opacity: 0.12,
    }),
  );

/**
 * The shaft is 38 wide and ends at the given height. A whole column gets a capital that rises 12
 * above that. A broken one gets a jagged edge whose steps add up to the same 38, begun 1 unit
 * lower so that no gap shows.
 */
export const column = (x: number, foot: number, height: number, colors: string[], broken = false) =>
  group(
    { x, y: foot },
    tag('rect', { x: -19, y: -height, width: 38, height, fill: fade(colors) }),
    tag('path', {
      d: `M-8 ${-height + 12} V-14 M6 ${-height + 12} V-14`,
      stroke: '#2a2468',
      'stroke-width': 4,
      opacity: 0.18,
    }),
    tag('rect', { x: -28, y: -14, width: 56, height: 16, rx: 5, fill: colors[0] }),
    broken
      ? tag('path', { d: `M-19 ${-height + 1} l10 -14 l9 9 l9 -16 l10 21 Z`, fill: colors[0] })
      : tag('rect', { x: -29, y: -height - 12, width: 58, height: 18, rx: 6, fill: colors[0] }),
  );

/** Long leaves that sway in the water. */
export const kelp = (x: number, foot: number, height: number, colors: string[]) =>
  [-16, 0, 17]
    .map((dx, i) => {
      // The middle leaf has the full height and its neighbours 0.72 and 0.6 of it. The path below
      // climbs by 0.52 + 0.48 of this and comes down by 0.5 + 0.5, so it ends level with the foot.
      const high = height * [0.72, 1, 0.6][i];
      return tag('path', {
        d: `M${x + dx - 6} ${foot} q-18 ${-high * 0.28} 2 ${-high * 0.52} q14 ${-high * 0.24} 2 ${-high * 0.48} q26 ${high * 0.2} 14 ${high * 0.5} q-14 ${high * 0.24} -4 ${high * 0.5} Z`,
        fill: fade(colors),
      });
    })
    .join('');

/** A wall of rock with water that falls from it, at the left; turned round at the right. */
export const cliff = (x: number, side: number) =>
  group(
    { x, y: 440, scaleX: side },
    tag('path', {
      d: 'M-10 0 V-330 Q60 -352 120 -322 Q196 -316 212 -262 Q262 -236 258 -168 Q300 -120 292 -62 Q330 -30 336 0 Z',
      fill: fade(['#b48aa8', '#86709e', '#6b6a98']),
    }),
    tag('path', {
      d: 'M212 -262 Q262 -236 258 -168 Q300 -120 292 -62 Q330 -30 336 0 H246 Q256 -80 214 -140 Q222 -210 212 -262 Z',
      fill: '#3a2a66',
      opacity: 0.16,
    }),
    tag('path', {
      d: 'M84 -328 Q120 -338 158 -314 Q176 -180 186 6 H70 Q86 -180 84 -328 Z',
      fill: fade(['#f4feff', '#9fe6ff', '#58bff0']),
    }),
    tag('path', {
      d: 'M104 -312 V-40 M126 -300 V-90 M146 -290 V-20 M116 -150 V-10',
      stroke: '#fff',
      'stroke-width': 7,
      'stroke-linecap': 'round',
      opacity: 0.75,
    }),
    ...[60, 92, 128, 166, 198].map((cx, i) =>
      tag('circle', { cx, cy: -4 + (i % 2) * 6, r: 24, fill: '#fff', opacity: 0.85 }),
    ),
    bush(34, -322, 110, ['#a5ec8d', '#3fa873']),
    bush(206, -256, 92, ['#b8f09a', '#45b07a']),
    bush(272, -158, 76, ['#a5ec8d', '#3fa873']),
  );

/**
 * A size of 100 draws the mountain 184 wide with its rim 84 above the foot; 300 makes that 552 and
 * 252. The glow comes first, so the mountain hides its lower part.
 */
export const volcano = (x: number, foot: number, size: number) =>
  group(
    { x, y: foot, scale: size / 100 },
    tag('circle', { cy: -84, r: 74, fill: glow(['#ff9a4a/.8', '#ff5a3a/.3', '#ff5a3a/0']) }),
    tag('path', {
      d: 'M-92 0 C-58 -16 -36 -56 -22 -84 Q0 -76 22 -84 C36 -56 58 -16 92 0 Z',
      fill: fade(['#9a4f7c', '#5f3578', '#36245f']),
    }),
    tag('path', {
      d: 'M-22 -84 Q0 -76 22 -84 Q28 -70 24 -56 Q18 -62 14 -52 Q14 -26 6 -24 Q0 -26 0 -48 Q-6 -56 -10 -44 Q-16 -40 -18 -56 Q-24 -66 -22 -84 Z',
      fill: fade(['#ffe27a', '#ff7a3a', '#e8403a']),
    }),
  );

/**
 * Takes the place first and the colours afterwards. The shape starts 10 units outside the side
 * edge and 4 below the bottom, so the background cannot show along the border.
 */
const dune = (x: number, side: number) => (colors: string[]) =>
  group(
    { x, y: 700, scaleX: side },
    tag('path', { d: 'M-10 4 V-84 Q70 -112 136 -62 Q206 -52 240 4 Z', fill: fade(colors) }),
  );
export const corners = (colors: string[]) => both((x, side) => dune(x, side)(colors));
