/*
 * Draws a run through a cave: depths and walls at the back, strips and blocks of rock that form
 * the ways, doors in several layers, things in the way, and the signs. The rock is built from a
 * few shared parts: `rough` makes an uneven line that ends at its starting height, `above` closes
 * it into a shape, `embedded` strews stones and `moss` covers the upper edge. Equal seeds give
 * equal edges, which is what lets neighbouring pictures join. The table at the end ties the file
 * names to functions that draw on demand.
 */
import { type Drawing, define, drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji, type Look } from '../emoji';
import { path, rect } from '../frames';
import { KIDS, kid } from '../kids';
import { bush, cloud, scatter, shade, sun, tree } from '../scenery';
import { icon } from '../signs';
import { coinIcon } from '../treasures';

/** Rock reaches above and below the design, where the screen is higher. */
const HIGH = 940;

/**
 * From light to dark. Ground you stand on uses this order, and rock that hangs overhead the
 * reverse, so the lightest part lies at the open way in both cases.
 */
const ROCK = ['#7a68b4', '#5b4a97', '#41347a'];
const MOSS = ['#b9f07e', '#62bd4c'];

/** A rough line from the left to the right. The next picture goes on at the height where this one ends. */
function rough(width: number, y: number, depth: number, seed: number, steps = Math.round(width / 44)) {
  // The heights stay within half of `depth` around `y`: 30 with a depth of 18 gives 21 to 39.
  // There must be at least one step, or the line has no starting height; the default falls to 0
  // for widths below 22.
  const tops = [...scatter(steps, seed)].map(([chance]) => y + depth * (chance - 0.5));
  const long = width / steps;
  // The list of ends is the list of starts moved on by one, with the first height put last. That
  // closes the circle: the line arrives at the height where it began, and the picture can follow
  // itself.
  const curves = [...tops.slice(1), tops[0]].map((top, i) => {
    const [from, to] = [i * long, (i + 1) * long];
    // Both control points lie in the middle of the piece, each at the height of its own end. So
    // every piece starts and ends level, and the joints show no kink.
    return `C${from + long / 2} ${tops[i]} ${to - long / 2} ${top} ${to} ${top}`;
  });
  return { start: tops[0], line: curves.join(' ') };
}

/**
 * Fills everything between the line and the upper border, so the rough side is the lower one.
 * `start` must be the height where `line` begins, or the left border would not meet it.
 */
const above = ({ start, line }: ReturnType<typeof rough>) => `M0 ${start} ${line} V0 H0 Z`;

/**
 * For large, soft pictures. The declared return type lets `scale` be the plain 1 without `as
 * const`.
 */
const soft = (width: number, height: number, ...body: string[]): Drawing => ({
  ...drawing(width, height, ...body),
  scale: 1,
  quality: 82,
});

/**
 * Full `strength` in the centre and nothing at the radius `r`, so a light has no visible border.
 */
const light = (x: number, y: number, r: number, color: string, strength = 0.6) =>
  tag('circle', { cx: x, cy: y, r, fill: glow([`${color}/${strength}`, `${color}/0`]) });

/** Deep in the mountain, where something shines: in each stage in other colours. */
const depths = (rock: string[], left: string, right: string) => () =>
  soft(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, fade(rock)),
    light(300, 330, 420, left, 0.5),
    light(1020, 420, 460, right, 0.45),
    ...[...scatter(60, 21)].map(([x, y, size]) =>
      tag('circle', {
        cx: x * 1300,
        cy: y * 700,
        r: 1 + size * 2.4,
        fill: '#dff8ff',
        opacity: 0.3 + size * 0.5,
      }),
    ),
  );

/** Stone that hangs down and stone that grows up, in a box of 700 by `HIGH`. */
const stones = (seed: number, colors: [string, string], size: number) =>
  [...scatter(7, seed)]
    .map(([a, b], i) => {
      const x = 40 + i * 94 + a * 20;
      // `b` lengthens the hanging stone and shortens the one below it, so they keep apart: at 0
      // they are 210 and 430 long, at 1 they are 470 and 190. Of the 940 about 280 to 300 stay
      // free between the tips.
      const [wide, hangs, grows] = [size * (0.7 + a * 0.6), 210 + b * 260, 190 + (1 - b) * 240];
      return (
        path(
          `M${x - wide} 0 Q${x - wide * 0.3} ${hangs * 0.5} ${x} ${hangs} Q${x + wide * 0.3} ${hangs * 0.5} ${x + wide} 0 Z`,
          colors[0],
        ) +
        path(
          `M${x - wide} ${HIGH} Q${x - wide * 0.3} ${HIGH - grows * 0.5} ${x} ${HIGH - grows} Q${x + wide * 0.3} ${HIGH - grows * 0.5} ${x + wide} ${HIGH} Z`,
          colors[1],
        )
      );
    })
    .join('');

const far = () => soft(700, HIGH, stones(5, ['#33297a', '#4b419c'], 50));

/**
 * `x`, `y` is the foot, and `size` 100 the scale at which it is drawn. The upright point comes
 * last on purpose: it is the tallest, with its tip at 114 against 74 and 94, and must stand before
 * the two leaning ones.
 */
const crystal = (x: number, y: number, size: number, colors: [string, string]) =>
  group(
    { x, y, scale: size / 100, opacity: 0.6 },
    light(0, -40, 100, colors[0], 0.45),
    ...[-26, 24, 0].map((turn, i) =>
      group(
        { turn },
        path(`M-13 0 L-15 ${-50 - i * 18} L0 ${-74 - i * 20} L15 ${-50 - i * 18} L13 0 Z`, fade([...colors])),
        path(`M-6 -4 L-8 ${-48 - i * 18} L0 ${-68 - i * 20} Z`, '#ffffff66'),
      ),
    ),
  );

/**
 * The first colour is also that of the glow. Without the declared type these would be arrays of
 * any length, which `crystal` does not accept.
 */
const CYAN: [string, string] = ['#a8fbff', '#3fb8e0'];
const PINK: [string, string] = ['#ffc4f0', '#e06cc8'];

/** Crystals and mushrooms light up the wall behind the ways. */
const wall = () =>
  soft(
    900,
    HIGH,
    ...[110, 470, 780].map((x, i) =>
      path(
        `M${x - 60} 0 Q${x - 22} ${HIGH / 2} ${x - 70} ${HIGH} H${x + 74} Q${x + 20} ${HIGH / 2} ${x + 60} 0 Z`,
        fade(i % 2 ? ['#5a4ca8', '#4a3d94'] : ['#54469f', '#463a8c']),
      ),
    ),
    ...[240, 612].map((x, i) => {
      const y = 318 + i * 6;
      // A large crystal with a smaller one 46 to its right; the second pair swaps the two colours.
      return crystal(x, y, 76, i ? PINK : CYAN) + crystal(x + 46, y, 46, i ? CYAN : PINK);
    }),
    ...[320, 700].map((x, i) => crystal(x, 566, 80, i ? CYAN : PINK)),
    ...[180, 560].map(
      (x) => light(x, 740, 90, '#ffe9a0', 0.5) + emoji('mushroom', x, 752, 70, { opacity: 0.7 }),
    ),
    emoji('spider-web', 404, 360, 90, { opacity: 0.35 }),
  );

/** Moss hangs over the edge in tufts. */
const moss = (width: number, seed: number) =>
  path(above(rough(width, 30, 18, seed, Math.round(width / 26))), fade(MOSS)) +
  rect([0, 0, width, 14], 0, '#c9f792');

/**
 * The number of stones follows the area, one for about 6500 square units: a width of 520 from 40
 * to 240 gives 16. Thus a thin ledge and a deep block look equally dense. Centres keep 20 away
 * from the sides, and bigger stones are the lighter ones.
 */
const embedded = (width: number, from: number, to: number, seed: number) =>
  [...scatter(Math.round((width * (to - from)) / 6500), seed)]
    .map(([x, y, size]) =>
      tag('ellipse', {
        cx: 20 + x * (width - 40),
        cy: from + y * (to - from),
        rx: 8 + size * 20,
        ry: 5 + size * 11,
        fill: size > 0.5 ? '#8f7ccb' : '#392d6c',
        opacity: 0.45,
      }),
    )
    .join('');

/** The ground of one of the ways, 12 below the upper edge of the picture. */
const ledge = () =>
  drawing(
    520,
    62,
    path(above(rough(520, 48, 14, 12)), fade(ROCK)),
    embedded(520, 26, 42, 9),
    moss(520, 4),
    ...[70, 250, 436].map((x, i) => emoji(['blossom', 'herb', 'shamrock'][i], x, 14, 22)),
  );

/**
 * The rock starts at 6, hidden behind the moss, whose solid strip covers the first 14. Moss comes
 * last for that reason.
 */
const ground = () =>
  soft(
    520,
    270,
    rect([0, 6, 520, 264], 0, fade([ROCK[0], ROCK[1], ROCK[2], '#2b2159'])),
    embedded(520, 40, 240, 31),
    emoji('gem-stone', 130, 96, 40, { turn: -20 }),
    emoji('bone', 380, 120, 58, { turn: 24, opacity: 0.8 }),
    moss(520, 8),
  );

const ceiling = () => {
  // The edge runs between 105 and 131, so it fits into the height of 140 and leaves the rest below
  // it transparent.
  const edge = above(rough(520, 118, 26, 17));
  return soft(520, 140, path(edge, fade(['#2b2159', ROCK[2], ROCK[1]])), embedded(520, 10, 96, 3));
};

/** Solid rock over the upper way, and under the middle one. */
const rock = (seed: number, found: (y: number) => string) => ({
  // The seed of the edge is fixed at 41, whatever `seed` says. Both kinds of rock therefore have
  // the same lower line and can stand side by side in any order; `seed` changes only the stones
  // inside.
  upper: () =>
    soft(
      260,
      414,
      path(above(rough(260, 396, 18, 41)), fade(['#2b2159', ROCK[2], ROCK[1], ROCK[0]])),
      embedded(260, 20, 370, seed),
      found(270),
    ),
  // Moss with width 260 and seed 19 is the same for both kinds and also in `end`, so the ground
  // goes on without a step. The 5 added to the seed keeps the stones from repeating those of the
  // upper block.
  lower: () =>
    soft(
      260,
      500,
      rect([0, 6, 260, 494], 0, fade([ROCK[0], ROCK[1], ROCK[2], '#2b2159'])),
      embedded(260, 40, 470, seed + 5),
      found(150),
      moss(260, 19),
    ),
});

/**
 * `found` gets the height from the block, 270 in the upper and 150 in the lower one, so one
 * description serves both.
 */
const old = rock(8, (y) => emoji('sauropod', 130, y, 120, { shadow: '#a795d8', opacity: 0.55, flip: true }));
/**
 * Each row is x, a shift in height, and size. The x also sets turn and hue, so the gems lean by
 * -40, 2 and 60 degrees and differ in colour.
 */
const rich = rock(27, (y) =>
  [
    [70, 0, 34],
    [112, 24, 46],
    [170, -14, 30],
  ]
    .map(([x, dy, size]) => emoji('gem-stone', x, y + dy, size, { turn: x - 110, hue: x }))
    .join(''),
);

/** Where rock ends and the ways open; drawn for its right edge. */
const brink = () => {
  // Eighteen points, one in the middle of each equal part of the height, with x between 20 and 64.
  // That stays inside the width of 74, so the ragged edge is never cut straight.
  const edge = [...scatter(18, 14)].map(([chance], i) => `L${20 + chance * 44} ${(i + 0.5) * (HIGH / 18)}`);
  return soft(
    74,
    HIGH,
    path(`M0 0 ${edge.join(' ')} L0 ${HIGH} Z`, fade([ROCK[2], ROCK[1], ROCK[1], ROCK[2]])),
  );
};

/** An opening 206 high that stands on its ground; 12 of it lie beneath the moss. */
const ARCH = 'M22 206 V88 Q22 14 100 14 Q178 14 178 88 V206 Z';

/**
 * The opening runs from 30 to 170, narrower than `ARCH` from 22 to 178. Laid over `passage`, the
 * frame therefore hides the outer rim of the light, and no gap shows between them.
 */
const frame = () =>
  drawing(
    200,
    206,
    path(
      'M0 206 V84 Q0 0 100 0 Q200 0 200 84 V206 H170 V92 Q170 28 100 28 Q30 28 30 92 V206 Z',
      fade(['#fff0cf', '#e0b074', '#b57f46']),
      '#7a4a1d',
      4,
    ),
    ...[
      [14, 120],
      [14, 164],
      [186, 120],
      [186, 164],
    ].map(([x, y]) => rect([x - 11, y, 22, 3], 1, '#7a4a1d', undefined, 0, 0.5)),
    path('M84 2 H116 L110 32 H90 Z', '#ffd257', '#7a4a1d', 3),
  );

/** What is behind a door: light. */
const passage = () => drawing(200, 206, path(ARCH, glow(['#fffbe0', '#ffe27a', '#ff9f4a'])));

/**
 * The leaf is 140 wide without its stroke, just like the opening of `frame`; change both together.
 */
const leaf = () =>
  drawing(
    148,
    182,
    path('M4 180 V76 Q4 4 74 4 Q144 4 144 76 V180 Z', fade(['#7fd0f5', '#3f93d8', '#2f6fb8']), '#1f4f8a', 5),
    ...[40, 74, 108].map((x) => rect([x - 1.5, 14, 3, 164], 1, '#1f4f8a', undefined, 0, 0.45)),
    rect([6, 150, 136, 12], 4, '#ffd257', '#a8741a', 2),
    rect([10, 44, 128, 12], 4, '#ffd257', '#a8741a', 2),
  );

/**
 * The first shape reaches down to 83 and the second to 76, so a strip of the edge colour remains
 * visible below and gives the board thickness. Both boards have the same size and can be exchanged
 * in place.
 */
const board = (colors: string[], edge: string) =>
  drawing(
    196,
    86,
    rect([4, 9, 188, 74], 22, edge),
    rect([4, 4, 188, 72], 22, fade(colors), edge, 5),
    rect([20, 11, 156, 12], 6, '#fff', undefined, 0, 0.3),
  );

/** Solid rock with one way through, the middle one. The others are nailed up. */
const end = () => {
  // Works in both directions: from 398 to 0 each step is about -57, so the points climb, and from
  // 561 to `HIGH` they descend. Six points in seven parts leave out the two ends, which the
  // surrounding path sets itself.
  const edge = (from: number, to: number, seed: number) => {
    const long = (to - from) / 7;
    return [...scatter(6, seed)]
      .map(([chance], i) => `L${4 + chance * 34} ${from + (i + 1) * long}`)
      .join(' ');
  };
  // `y` is the top of an arch 206 high, so 142 puts its foot at 348. The frame is drawn over the
  // dark opening, and the boards over both.
  const nailedUp = (y: number) =>
    group(
      { x: 50, y },
      path(ARCH, '#1d1547'),
      frame().body,
      ...[-12, 10, -6].map((turn, i) =>
        group(
          { x: 100, y: 74 + i * 48, turn },
          rect([-98, -16, 196, 32], 8, fade(['#e2a05c', '#b06a30']), '#6b3d12', 4),
          ...[-82, 82].map((x) => tag('circle', { cx: x, r: 4, fill: '#6b3d12' })),
        ),
      ),
    );
  // The two pieces of rock leave 398 to 561 open for the middle way. Its arch starts at 367 and
  // ends at 573, which is 12 below the ground at 561.
  return soft(
    300,
    HIGH,
    path(`M300 0 V398 H30 L30 398 ${edge(398, 0, 6)} L24 0 Z`, fade(['#2b2159', ROCK[2], ROCK[1], ROCK[0]])),
    path(
      `M300 561 H24 ${edge(561, HIGH, 9)} L30 ${HIGH} H300 Z`,
      fade([ROCK[0], ROCK[1], ROCK[2], '#2b2159']),
    ),
    group({ x: 40, y: 561 }, moss(260, 19)),
    nailedUp(142),
    nailedUp(591),
    group({ x: 50, y: 367 }, path(ARCH, glow(['#fffbe0', '#ffe27a', '#ff9f4a']))),
  );
};

/** A summer day, which the player leaves. Its light falls a little way into the cave. */
const entrance = () => {
  // White parts of the mask show the landscape, and what is not painted stays hidden. The strip
  // from white to black lets daylight run out along the middle way; it overlaps the white shape
  // slightly, so no line appears between them. `userSpaceOnUse` makes the numbers units of the
  // picture rather than shares of the masked shape.
  const seen = define((id) =>
    tag(
      'mask',
      { id, maskUnits: 'userSpaceOnUse', x: 0, y: 0, width: 760, height: HIGH },
      path(`M0 0 H470 Q420 210 520 396 V562 Q480 720 580 ${HIGH} H0 Z`, '#fff'),
      rect([519, 386, 241, 177], 0, fade(['#ffffff', '#000000'], 'right')),
    ),
  );
  // Only the landscape is masked. The strokes of rock that follow trace the curved border of the
  // mask and cover its sharp cut, so a change to one curve needs the same change in the other.
  return soft(
    760,
    HIGH,
    tag(
      'g',
      { mask: `url(#${seen})` },
      rect([0, 0, 760, HIGH], 0, fade(['#4fb8f5', '#a5e6ff', '#eafcff'])),
      sun(190, 240, 44),
      cloud(400, 300, 160, 0.95),
      cloud(90, 380, 130, 0.8),
      path('M0 520 Q180 420 360 500 T760 470 V940 H0 Z', fade(['#a8e6a0', '#6fc68a'])),
      tree(70, 570, 190),
      tree(250, 560, 150),
      rect([0, 561, 760, 380], 0, fade(['#8fdc5a', '#5cb040', '#8a5f36', '#5f3f22', '#4a3018'])),
      bush(160, 572, 110),
      emoji('sunflower', 330, 536, 62),
      emoji('tulip', 424, 540, 46),
    ),
    path('M474 -10 Q424 210 524 396', 'none', ROCK[0], 26),
    path('M466 -10 Q416 210 514 390', 'none', '#a795d8', 7),
    path(`M522 576 Q484 720 584 ${HIGH}`, 'none', ROCK[1], 22),
  );
};

/** What hangs and grows at the mouth of the cave, before the player. */
const mouth = () =>
  soft(
    200,
    HIGH,
    ...[
      [46, 150],
      [78, 96],
      [112, 128],
      [146, 70],
    ].map(([x, long], i) =>
      group(
        { x, y: 372 },
        path(`M0 0 Q${i % 2 ? 12 : -12} ${long / 2} 0 ${long}`, 'none', '#3f8f3a', 5),
        ...[0.25, 0.5, 0.75, 1].map((part) =>
          emoji('herb', part * 5, long * part, 26, { turn: 150 + part * 60 }),
        ),
      ),
    ),
    bush(100, 378, 150),
    emoji('hibiscus', 74, 352, 44),
    emoji('blossom', 130, 360, 34),
    bush(120, 582, 96),
  );

/** Flat stones and plants close to the eye, out of focus. */
const near = () =>
  soft(
    1100,
    50,
    ...[...scatter(6, 33)].map(([x, y, size], i) => {
      // The stones stand 170 apart with up to 60 of play. `high` lies between 14 and 42, so the
      // tops, at 48 less `high`, stay inside the height of 50.
      const [at, wide, high] = [80 + i * 170 + x * 60, 50 + size * 50, 14 + y * 28];
      return path(
        `M${at - wide} 50 Q${at - wide * 0.7} ${50 - high} ${at} ${48 - high} Q${at + wide * 0.8} ${50 - high} ${at + wide} 50 Z`,
        '#1a123f',
      );
    }),
  );

/** A stone or a crate that lies in the way, and that nobody overlooks. */
const block = (name: string, look?: Look) =>
  drawing(
    160,
    150,
    light(80, 78, 78, '#fff0b0', 0.95),
    shade(80, 140, 110, 0.4),
    emoji(name, 80, 86, 116, look),
  );

/**
 * The darker shape reaches 12 lower than the wooden one and shows as its thickness. The pale field
 * of 628 by 150 stays empty here.
 */
const sign = () =>
  drawing(
    680,
    210,
    rect([8, 18, 664, 188], 36, '#6b3d12'),
    rect([8, 8, 664, 186], 36, fade(['#f2bd7c', '#c98343']), '#6b3d12', 6),
    rect([26, 26, 628, 150], 24, fade(['#fff6e0', '#ffe3ae']), '#a8672f', 3),
  );

/** What the player learns before the first run: the two ways to leave a lane, and what to do at a door. */
const howTo = () =>
  drawing(
    560,
    170,
    rect([0, 0, 560, 170], 24, fade(['#4a3f9a', '#6f63c4'])),
    ...[56, 112, 164].map((y) => rect([0, y, 560, 6], 0, MOSS[1])),
    kid(KIDS[102], 130, 108, 52),
    path('M176 74 Q214 70 222 36 M210 46 L223 32 L233 49', 'none', '#fff', 8),
    path('M176 94 Q214 98 222 134 M210 123 L223 138 L233 121', 'none', '#fff', 8),
    emoji('rock', 300, 38, 36),
    emoji('coin', 300, 144, 34),
    emoji('coin', 342, 144, 34),
    ...[0, 1, 2].map((i) =>
      group(
        { x: 440, y: 4 + i * 55, scale: 0.25 },
        frame().body,
        path(ARCH, i === 2 ? '#7ee05a' : '#3f93d8'),
      ),
    ),
  );

/** Three ways lead through the mountain, with doors that ask, and things to jump out of the way of. */
export const runninggame: Pictures = {
  'sky1.jpg': depths(['#241a5c', '#3d3390', '#5d55b8', '#4a3f9a'], '#5fe0e8', '#ff9fe0'),
  'sky2.jpg': depths(['#0f3a5c', '#176a80', '#2f9f98', '#1f6f80'], '#b8ff9a', '#7af0ff'),
  'sky3.jpg': depths(['#4a1450', '#8f2a5f', '#e0684f', '#a8405a'], '#ffe27a', '#ff8f4a'),
  'far.png': far,
  'wall.png': wall,
  'floor.png': ledge,
  'ground.png': ground,
  'ceiling.png': ceiling,
  'rockA.png': old.upper,
  'rockB.png': rich.upper,
  'depthA.png': rich.lower,
  'depthB.png': old.lower,
  'brink.png': brink,
  'near.png': near,
  'EntranceBckg.png': entrance,
  'EntranceOverlay.png': mouth,
  'frame.png': frame,
  'passage.png': passage,
  'leaf.png': leaf,
  'AnswerArea.png': () => board(['#ffb45c', '#f07f22'], '#9c4a08'),
  'AnswerArea_eccort.png': () => board(['#a8f07a', '#4fb832'], '#2f7d19'),
  'end.png': end,
  'jinji.png': () => block('cactus'),
  'xiaofang.png': () => block('rock'),
  'zhadan.png': () => block('bomb', { glass: ['#ff5a4a', 0.75] }),
  'Coin.png': () => coinIcon(56),
  'dust.png': () => drawing(40, 40, light(20, 20, 20, '#f2e6ff', 0.95)),
  'bat.png': () => icon('bat', 70),
  'flag.png': () => icon('triangular-flag', 34),
  'sign.png': sign,
  'desImg.png': howTo,
};
