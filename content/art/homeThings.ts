/*
 * Draws household things out of simple shapes and gives them to `boxed` as a table from name to
 * drawing function. Each function takes no arguments and joins its pieces into one string, back to
 * front, so the order of the pieces decides what hides what. The coordinates lie around a middle
 * of 0, with negative `y` upwards, and mostly stay within about 16 units to each side. Helpers
 * cover what recurs: bars, bottles, books, drapes and sugar cubes.
 */
import { fade, group, line, tag } from './drawing';
import { emoji } from './emoji';
import { boxed, shape } from './objects';

/**
 * One array shared by many pieces, so it must not be changed in place.
 */
const WOOD = ['#f0b26b', '#c97f3a'];
const DARK_WOOD = '#8a5220';

/**
 * `x` and `y` are the upper left corner, unlike the ellipses and circles here, which are placed by
 * their middle. An `rx` of half the height rounds the ends fully, as in the folds of the blanket.
 */
const bar = (x: number, y: number, width: number, height: number, colors: string[], edge: string, rx = 1) =>
  tag('rect', { x, y, width, height, rx, fill: fade(colors), stroke: edge, 'stroke-width': 0.6 });

/** A bottle with something in it. */
const bottle = (glass: string[], edge: string) =>
  shape(
    'M-2.6 -11 H2.6 V-5 Q7.5 -2 7.5 4 V12.5 Q7.5 15 5 15 H-5 Q-7.5 15 -7.5 12.5 V4 Q-7.5 -2 -2.6 -5 Z',
    glass,
    edge,
  ) +
  bar(-2.4, -15.4, 4.8, 5, ['#d9a066', '#a86b32'], DARK_WOOD) +
  line('M-4.8 4 V11', 1.6, '#fff');

/**
 * Six colours for seven books, so the last book on a shelf has the colour of the first.
 */
const BOOKS = ['#e5483b', '#ffc02e', '#4fa4f0', '#58b84a', '#a86fe0', '#f2701d'];

/** A row of books on a shelf that lies at y. */
const books = (y: number, first: number) =>
  [0, 1, 2, 3, 4, 5, 6]
    .map((i) => {
      // Three heights take turns: with `first` 0 they are 6.4, 5.7, 5, and then again from the
      // start. With `first` 2 the row begins at 5.
      const height = 6.4 - ((i * 7 + first) % 3) * 0.7;
      const fill = BOOKS[(i + first) % BOOKS.length];
      // Subtracting the height from `y` lets tall and short books stand on the same board. Seven
      // of them reach from -10.6 to 10.4, just inside the bookshelf's compartments.
      return tag('rect', { x: -10.6 + i * 3.05, y: y - height, width: 2.7, height, rx: 0.4, fill });
    })
    .join('');

/**
 * Drawn as the right half of the pair; a `side` of -1 mirrors it around the middle of the window.
 */
const drape = (side: 1 | -1) =>
  group(
    { scaleX: side, scale: 1 },
    shape('M1 -13 H14.5 V14 H8 Q9 2 1 -13 Z', ['#ff9d94', '#e5483b'], '#a82a2a') +
      line('M6 -12 Q11 0 10.6 13 M10.4 -12 Q12.6 0 12.6 13', 0.6, '#a82a2a'),
  );

/**
 * Top, left and right face share the corner at 0 0, and their different shades make the cube look
 * solid.
 */
const cube = (x: number, y: number) =>
  group(
    { x, y },
    shape('M0 -4 L4 -2 L0 0 L-4 -2 Z', ['#fff', '#fff'], '#a9b8cc'),
    shape('M-4 -2 L0 0 V4.6 L-4 2.6 Z', ['#e9f0f8', '#d4dfec'], '#a9b8cc'),
    shape('M4 -2 L0 0 V4.6 L4 2.6 Z', ['#f6f9fd', '#e3ebf4'], '#a9b8cc'),
  );

/** Things that stand, hang and lie about at home, and that the emoji set lacks. */
export const homeThings = boxed({
  // The blue ellipse at the bottom peeks out 1.6 below the plate and gives it thickness. The
  // hollow runs from dark to light, against the rim, and so seems to sink in.
  plate: () =>
    tag('ellipse', { cy: 3.4, rx: 15, ry: 7.4, fill: '#7fa6cf' }) +
    tag('ellipse', {
      cy: 1.6,
      rx: 15.4,
      ry: 7.6,
      fill: fade(['#ffffff', '#dcebf8']),
      stroke: '#5d8fc4',
      'stroke-width': 0.7,
    }) +
    tag('ellipse', { cy: 1.6, rx: 13, ry: 6, fill: 'none', stroke: '#4fa4f0', 'stroke-width': 0.9 }) +
    tag('ellipse', { cy: 2.2, rx: 9.4, ry: 3.9, fill: fade(['#d3e4f4', '#ffffff']) }),
  // The back legs end at 10 and the front ones at 15, which gives the table depth. The top is
  // drawn after them to hide where they begin.
  table: () =>
    bar(-10.5, -2, 2.4, 12, WOOD, DARK_WOOD) +
    bar(8.1, -2, 2.4, 12, WOOD, DARK_WOOD) +
    bar(-15, 0, 3, 15, WOOD, DARK_WOOD) +
    bar(12, 0, 3, 15, WOOD, DARK_WOOD) +
    shape('M-11.5 -8 H11.5 L16 -1 H-16 Z', ['#ffd39a', '#f0b26b'], DARK_WOOD) +
    bar(-16, -1, 32, 2.8, WOOD, DARK_WOOD),
  // The drawers are 4.4 apart and 3.6 high, so 0.8 of the case shows between them, and the last
  // ends at 13.4, inside the case that ends at 14.
  desk: () =>
    bar(-14, -1, 2.6, 15, WOOD, DARK_WOOD) +
    bar(2.5, -1, 12, 15, WOOD, DARK_WOOD) +
    [1, 5.4, 9.8]
      .map(
        (y) =>
          bar(3.7, y, 9.6, 3.6, ['#ffd39a', '#f0b26b'], DARK_WOOD) +
          line(`M7.3 ${y + 1.8} h2.4`, 0.9, DARK_WOOD),
      )
      .join('') +
    bar(-16, -3.6, 32, 3, ['#ffd39a', '#e09a50'], DARK_WOOD) +
    emoji('open-book', -7, -7.4, 10) +
    emoji('pencil', 9, -8.6, 9),
  lamp: () =>
    tag('ellipse', { cy: 3, rx: 14, ry: 10, fill: '#fff3a8', opacity: 0.8 }) +
    bar(-1, 0, 2, 13, ['#7ba6d8', '#41699c'], '#2f4f7a') +
    bar(-6, 12, 12, 3, ['#7ba6d8', '#41699c'], '#2f4f7a', 1.5) +
    shape('M-5 -14 H5 L10.5 1 H-10.5 Z', ['#ffe27a', '#ffb52e'], '#c97f12'),
  // The plant and the bear sit on the board because each is raised by half its size from the
  // board's top at -0.4: 15.6 / 2 + 0.4 is 8.2. Change size and height together.
  shelf: () =>
    tag('rect', { x: -15, y: 3, width: 30.6, height: 2.8, rx: 1, fill: DARK_WOOD, opacity: 0.2 }) +
    line('M-10 3 v2.6 M10 3 v2.6', 2, DARK_WOOD) +
    bar(-16, -0.4, 32, 4, WOOD, DARK_WOOD) +
    emoji('potted-plant', -8, -8.2, 15.6) +
    emoji('teddy-bear', 6.8, -7.4, 14),
  // The three numbers are the floors of the compartments, on which the books stand. Passing `i *
  // 2` starts each row at another colour and height, so the shelves don't look alike.
  bookshelf: () =>
    bar(-13, -15.5, 26, 31, ['#b9773a', '#9a5f2a'], DARK_WOOD) +
    [-6.2, 3.4, 13]
      .map((y, i) => bar(-11.4, y - 7.8, 22.8, 7.8, ['#7a4a1e', '#8f5a28'], DARK_WOOD, 0.4) + books(y, i * 2))
      .join(''),
  toothpaste: () =>
    group(
      { turn: -18 },
      shape('M-15 -6.4 L7 -4.6 L10 -2 V2 L7 4.6 L-15 6.4 Z', ['#ffffff', '#cfe6f7'], '#5d8fc4'),
      shape('M-15 -6.4 L-9 -5.9 V5.9 L-15 6.4 Z', ['#5fc7f0', '#2f92d2'], '#2a6f9e'),
      line('M-6 2.2 Q-1 -4 5 1.6', 2.2, '#2f92d2'),
      line('M-6 0 Q-1 -6 5 -0.6', 1.6, '#ff6f7d'),
      bar(9.6, -2.6, 3, 5.2, ['#5fc7f0', '#2f92d2'], '#2a6f9e'),
      shape('M12.8 -1.8 Q17.4 -3 17 0.4 Q16.8 3.2 12.8 1.8 Z', ['#ffffff', '#bfeee0'], '#6fbfa6'),
    ),
  // The outer strings end at -10 1 and 10 1, exactly where the arms end, so a hand can't be moved
  // without its string. The turned bar is the short arm of the wooden cross.
  puppet: () =>
    line('M-5 -14 L-10 1 M0 -14 V-6 M5 -14 L10 1', 0.5, '#7b6a8c') +
    group({ turn: 90, y: -14 }, bar(-2, -0.9, 4, 1.8, WOOD, DARK_WOOD, 0.6)) +
    bar(-7, -15, 14, 2, WOOD, DARK_WOOD, 1) +
    line('M-3 3 L-7 5 L-10 1 M3 3 L7 5 L10 1 M-2 10 L-4 13 L-3 16 M2 10 L5 12.4 L4 16', 2.2, '#c97f3a') +
    shape('M-3.6 1.6 H3.6 L5 10.6 H-5 Z', ['#ff7f6e', '#e5483b'], '#a82a2a') +
    tag('circle', {
      cy: -2.6,
      r: 4.6,
      fill: fade(['#ffdcae', '#f0b26b']),
      stroke: DARK_WOOD,
      'stroke-width': 0.6,
    }) +
    shape('M-5 -4.4 L0.6 -10.4 L5 -4.4 Z', ['#5fc7f0', '#2f92d2'], '#2a6f9e') +
    tag('circle', { cx: -1.8, cy: -2.6, r: 0.7, fill: '#3a2a1a' }) +
    tag('circle', { cx: 1.8, cy: -2.6, r: 0.7, fill: '#3a2a1a' }) +
    line('M-1.8 -0.4 Q0 1 1.8 -0.4', 0.7, '#a82a2a'),
  zongzi: () =>
    shape(
      'M0 -13.5 Q3 -13.5 5 -10 L15 8 Q16.5 12 12 12.6 H-12 Q-16.5 12 -15 8 L-5 -10 Q-3 -13.5 0 -13.5 Z',
      ['#7fc95a', '#3f8f3a'],
      '#2a6b2c',
    ) +
    line('M0 -13 Q-3 0 -9 12 M2 -12.6 Q5 0 12 11', 0.8, '#2a6b2c') +
    line('M-8.6 -3.6 Q0 0.4 8.6 -3.6 M-12.6 4 Q0 8.6 12.6 4', 1.7, '#ffe9b8') +
    line('M0 -1.6 L-4 -6 M0 -1.6 L4 -6', 1.4, '#ffe9b8'),
  // The rail comes first, and the towel starts slightly above it, so the cloth seems to hang over
  // it.
  towel: () =>
    bar(-15.5, -13, 31, 2.2, ['#e6edf5', '#9fb0c6'], '#6d7f97') +
    shape('M-10.5 -13.4 H10.5 V13 H-10.5 Z', ['#9fe3f5', '#57bfe0'], '#2f8fb5') +
    [3.5, 7.5].map((y) => tag('rect', { x: -10.2, y, width: 20.4, height: 1.9, fill: '#fff' })).join('') +
    line([-9, -6, -3, 0, 3, 6, 9].map((x) => `M${x} 13.4 v1.8`).join(' '), 1, '#57bfe0'),
  pillow: () =>
    shape(
      'M-15 -9.5 Q-13 -11.5 -10 -10.4 Q0 -13 10 -10.4 Q13 -11.5 15 -9.5 Q16 -7 14.8 -4 Q16 0 14.8 4 Q16 7 15 9.5 Q13 11.5 10 10.4 Q0 13 -10 10.4 Q-13 11.5 -15 9.5 Q-16 7 -14.8 4 Q-16 0 -14.8 -4 Q-16 -7 -15 -9.5 Z',
      ['#ffffff', '#c9dcf5'],
      '#7d9cc6',
    ) +
    line(
      'M-11.5 -7 Q-8 -6 -6.5 -3.5 M11.5 -7 Q8 -6 6.5 -3.5 M-11.5 7 Q-8 6 -6.5 3.5 M11.5 7 Q8 6 6.5 3.5',
      0.8,
      '#9db8dc',
    ),
  // The folds are stacked from the bottom up, 5.4 apart but 5.6 high, so each overlaps the one
  // below by 0.2 and no gap shows.
  blanket: () =>
    [8, 2.6, -2.8]
      .map(
        (y) =>
          bar(-14, y, 28, 5.6, ['#ffb0c8', '#f2709c'], '#b83d6a', 2.8) +
          line(`M-8 ${y + 0.4} v4.8 M0 ${y + 0.4} v4.8 M8 ${y + 0.4} v4.8`, 1.4, '#ffe3ec'),
      )
      .join('') +
    shape('M-11 -9.5 H11 L14.5 -2 H-14.5 Z', ['#ffd0de', '#ff9dbb'], '#b83d6a') +
    line('M-6 -9 L-8 -2.4 M0 -9 V-2.4 M6 -9 L8 -2.4', 1.4, '#fff'),
  // The rod comes last to cover the upper edges of both drapes.
  curtain: () =>
    bar(-12, -12, 24, 25, ['#a5e6ff', '#eafcff'], '#7b6a8c') +
    line('M0 -12 V13 M-12 1 H12', 1, '#fff') +
    drape(1) +
    drape(-1) +
    bar(-16, -15, 32, 2.4, WOOD, DARK_WOOD, 1.2),
  // Walls and floor share the corners at -11 -2, 11 -2, -16 4 and 16 4. The joints between the
  // boards spread towards the front, which makes the room look deep.
  floor: () =>
    shape(
      'M-11 -14 H11 V-2 H-11 Z M-16 -16 L-11 -14 V-2 L-16 4 Z M16 -16 L11 -14 V-2 L16 4 Z',
      ['#e3f1ff', '#c4dcf5'],
      '#9fb9d8',
    ) +
    shape('M-11 -2 H11 L16 4 V13 H-16 V4 Z', ['#f7c383', '#c97f3a'], DARK_WOOD) +
    line(
      'M-7 -1.6 L-12 12.6 M-3.4 -1.6 L-6 12.6 M0 -1.6 V12.6 M3.4 -1.6 L6 12.6 M7 -1.6 L12 12.6',
      0.7,
      DARK_WOOD,
    ) +
    line('M-9.4 5 h4.8 M0 8.6 h5 M-5.6 10 h5.4 M3.8 2 h4.4', 0.7, DARK_WOOD),
  // Each step starts 6.3 further right and 5.4 higher, and is narrower by the same 6.3, so all of
  // them end at 16. The red strip is 6.6 wide and covers the part of a step that the next one
  // leaves free.
  stairs: () =>
    [0, 1, 2, 3, 4]
      .map(
        (i) =>
          bar(-16 + i * 6.3, 9.6 - i * 5.4, 32 - i * 6.3, 5.6, WOOD, DARK_WOOD, 0.4) +
          tag('rect', { x: -16 + i * 6.3, y: 9.4 - i * 5.4, width: 6.6, height: 1.6, fill: '#e5483b' }),
      )
      .join(''),
  // The call reaches the helper above, not this entry: a key of an object is no variable in its
  // functions.
  bottle: () => bottle(['#9ff0c8', '#3fb98a'], '#1f7f5a'),
  oil: () =>
    bottle(['#ffe98f', '#f5b91f'], '#b07d0a') +
    tag('rect', { x: -7.4, y: 3, width: 14.8, height: 8, fill: '#fffbe6' }) +
    emoji('olive', 0, 7, 7.4),
  glass: () =>
    shape('M-9 -14 H9 L7 13 Q7 15 5 15 H-5 Q-7 15 -7 13 Z', ['#ffffff', '#d6effb'], '#6fa8cc') +
    shape(
      'M-8.2 -4 Q0 -2 8.2 -4 L6.6 12.4 Q6.4 14 5 14 H-5 Q-6.4 14 -6.6 12.4 Z',
      ['#9fe0fb', '#4fb6ec'],
      '#4fa4d8',
    ) +
    line('M-5.6 -10 L-4.6 9', 1.2, '#fff'),
  // The bowl is drawn after the cubes and hides what lies below its rim at 0, so they seem to be
  // inside. The dots on it are strokes of no length, which show up only with round or square line
  // ends.
  sugar: () =>
    [
      [-4.4, -4],
      [4.4, -4],
      [0, -8.4],
      [0, -1],
    ]
      .map(([x, y]) => cube(x, y))
      .join('') +
    shape('M-14 0 H14 Q13 14 0 14 Q-13 14 -14 0 Z', ['#a9c8ff', '#5f8fe8'], '#3a62b5') +
    line('M-9 6 h0 M-3 7.6 h0 M3 7.6 h0 M9 6 h0', 2, '#fff'),
  // The same curve twice, 10 and then 8.4 thick, leaves a dark rim of 0.8 on either side.
  sausage: () =>
    line('M-10.5 -4 Q0 10 10.5 -4', 10, '#8f3a1e') +
    line('M-10.5 -4 Q0 10 10.5 -4', 8.4, '#d9683f') +
    line('M-9.4 -5.4 Q0 6 9.4 -5.4', 1.6, '#f7a67f') +
    line('M-6.5 -1.6 l-3 3.6 M0.8 1 l-1.8 5 M7.4 -1.4 l1.4 4.4', 1.3, '#8f3a1e'),
  // The group tilts the eraser as one piece, while the squiggle it rubs over stays level outside
  // it. The blue sleeve covers the pink from -3 on.
  eraser: () =>
    line('M-14 12 q3 -3 6 0 t6 0 t6 0', 1, '#8a94a6') +
    group(
      { y: -1, turn: -28 },
      bar(-14, -6, 28, 12, ['#ffb3c4', '#f27a98'], '#b8456a', 3),
      bar(-3, -6.3, 17.4, 12.6, ['#6fb8ff', '#3b82dc'], '#2a5fa8', 1.6),
      tag('rect', { x: 0, y: -6, width: 3, height: 12, fill: '#fff' }),
    ),
  glue: () =>
    shape('M-2 -15 H2 L4 -7 H-4 Z', ['#ffb04a', '#f2701d'], '#b54e0c') +
    bar(-6, -8, 12, 4, ['#ffb04a', '#f2701d'], '#b54e0c') +
    shape(
      'M-6 -4 H6 Q9 -1 9 3 V13 Q9 15.4 6.6 15.4 H-6.6 Q-9 15.4 -9 13 V3 Q-9 -1 -6 -4 Z',
      ['#ffffff', '#dfe8f3'],
      '#8fa3bf',
    ) +
    tag('rect', { x: -8.8, y: 2, width: 17.6, height: 9, fill: '#4fa4f0' }) +
    line('M-4.5 6.5 q2.2 -4 4.5 0 t4.5 0', 1.5, '#fff') +
    tag('path', {
      d: 'M9 -15 q3.6 4.6 0 6 q-3.6 -1.4 0 -6 Z',
      fill: '#fff',
      stroke: '#8fa3bf',
      'stroke-width': 0.6,
    }),
  'greeting-card': () =>
    shape('M-12 -12 L-15 -9 V14 L-12 13 Z', ['#d3e0f0', '#b7c9de'], '#8fa3bf') +
    bar(-12, -13, 25, 27, ['#fff6fa', '#ffd9e6'], '#d97a9c') +
    emoji('red-heart', 0.5, -2, 15) +
    line('M-6 9.6 H7', 1.4, '#d97a9c'),
});
