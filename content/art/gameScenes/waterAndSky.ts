/*
 * Draws the pictures behind five word games, each exported as a function without arguments that
 * gives its list of pieces to `scene`. The pieces are strings of SVG, and SVG paints in the order
 * of the text, so whatever stands later in a list covers what stands earlier. Small helpers draw
 * the things that carry letters: leaves, swimming words, planets and boards. Some of these are
 * constants declared below the scene that uses them, which works because a scene reads them when
 * it is called. Calling a scene while this module is still loading could fail.
 */
import { fade, glow, group, tag } from '../drawing';
import { emoji } from '../emoji';
import { path, rect } from '../frames';
import { letters } from '../lettering';
import { cloud, skyAndSea, sun } from '../scenery';
import { block, friend, ground, HIGH, monster, scene, WIDE } from './parts';

/**
 * The last two digits of each colour are its opacity: 44 is 68 of 255, about a quarter, and aa
 * about two thirds, so the rim stands out while the water shows through. Half of the rim lies
 * outside `r`: a bubble of 8 reaches 9 from its middle.
 */
const bubble = (x: number, y: number, r: number) =>
  tag('circle', { cx: x, cy: y, r, fill: '#ffffff44', stroke: '#ffffffaa', 'stroke-width': 2 });

/**
 * The leaf is drawn around its own middle, 120 units wide, and then scaled, so edge and letter
 * grow with it: at a width of 150 the scale is 1.25 and the letter of 44 becomes 55. The arc takes
 * the long way round from one point of the rim to the other, which leaves the wedge between them
 * open as the notch. `isRight` changes colours and nothing else, gold for green, with the letter's
 * edge matching the leaf's.
 */
const pad = (x: number, y: number, width: number, letter: string, isRight = false) =>
  group(
    { x, y, scale: width / 120 },
    tag('ellipse', { cy: 10, rx: 60, ry: 26, fill: '#0c67a8', opacity: 0.3 }),
    path(
      'M0 0 L58 -12 A60 26 0 1 1 30 -23 Z',
      fade(isRight ? ['#ffe985', '#f0a52e'] : ['#a5ec6d', '#3f9f3a']),
      isRight ? '#b5780f' : '#2f7d19',
      4,
    ),
    letters(letter, -10, 14, 44, { font: 'word', edge: isRight ? '#b5780f' : '#2f7d19', line: 7 }),
  );

/** From leaf to leaf over the pond. */
export const jumpGrid = () =>
  scene(
    ground(['#a6f5e6', '#4fc8dc', '#1f8fc0']),
    path('M0 0 H400 V54 Q300 78 200 56 T0 62 Z', fade(['#c6f59a', '#7fd655'])),
    emoji('tulip', 42, 44, 40),
    emoji('sunflower', 356, 40, 46),
    emoji('herb', 300, 52, 34),
    ...[96, 148, 226, 280].map((y, i) =>
      path(`M${30 + i * 70} ${y} q14 -8 28 0 t28 0`, 'none', '#ffffff88', 4),
    ),
    pad(88, 118, 92, 'a'),
    pad(206, 106, 92, 'e', true),
    pad(322, 124, 92, 'i'),
    pad(70, 196, 122, 'o'),
    pad(330, 204, 122, 'u'),
    pad(200, 258, 150, 'e', true),
    path('M200 226 Q178 150 204 128', 'none', '#ffffff', 6, '2 14'),
    monster(1, 'frog', 200, 212, 104),
  );

/** The whale opens wide for the right fish. */
export const fish = () =>
  scene(
    ground(['#8fd8ff', '#dff7ff']),
    path('M0 128 L54 60 L96 110 L150 44 L206 122 Z', fade(['#ffffff', '#b8e6fa'])),
    path('M236 124 L300 52 L350 104 L400 70 V130 Z', fade(['#ffffff', '#b8e6fa'])),
    tag('rect', { y: 120, width: WIDE, height: HIGH, fill: fade(['#5fdcf0', '#1f8fd2', '#155fa8']) }),
    path('M0 128 q25 -10 50 0 t50 0 t50 0 t50 0 t50 0 t50 0 t50 0 t50 0', 'none', '#ffffff99', 5),
    emoji('spouting-whale', 128, 186, 224, { flip: true }),
    path('M262 178 Q300 158 400 164 V214 Q330 230 268 204 Z', fade(['#ffffff', '#bfe9fb']), '#7fc0e0', 4),
    emoji('penguin', 344, 130, 96, { flip: true }),
    swimmer('ee', 246, 92, 70, '#ff9a1f', -24),
    path('M300 92 Q270 60 240 66', 'none', '#ffffff', 5, '2 12'),
    swimmer('oo', 300, 256, 62, '#55b833', 6),
    swimmer('ea', 214, 272, 54, '#f56a9a', -5),
    bubble(352, 240, 8),
    bubble(366, 262, 5),
  );

/**
 * Tail first, then the body over its root, then shine, eye and word. The drawing looks to the
 * left, and `width` is measured in units of 100: the body runs from -50 to 44 and the tail on to
 * 62, so at 108 the whole reaches from 54 left of `x` to about 67 right of it. `turn` tilts the
 * word along with the body. Mirroring the group to make it look right would also write the word
 * backwards.
 */
const swimmer = (text: string, x: number, y: number, width: number, color: string, turn = 0) =>
  group(
    { x, y, scale: width / 100, turn },
    path('M34 0 L62 -26 Q54 0 62 26 Z', color, '#26304a', 4),
    path('M-50 0 Q-20 -40 18 -28 Q40 -18 44 0 Q40 18 18 28 Q-20 40 -50 0 Z', color, '#26304a', 4),
    tag('ellipse', { cx: 0, cy: -18, rx: 22, ry: 6, fill: '#fff', opacity: 0.35 }),
    tag('circle', { cx: -30, cy: -5, r: 7, fill: '#fff' }),
    tag('circle', { cx: -32, cy: -5, r: 4, fill: '#26304a' }),
    letters(text, 10, 15, 40, { font: 'word', edge: '#26304a', line: 5 }),
  );

/** What bites on the letters of the hook? */
export const fishing = () =>
  scene(
    skyAndSea(WIDE, HIGH, 116),
    sun(346, 40, 18),
    cloud(70, 50, 100),
    friend('103', 138, 112, 104),
    path('M52 96 Q130 118 216 92 L200 132 Q130 150 72 132 Z', fade(['#e0a05a', '#a8602e']), '#6b3d12', 5),
    path('M50 96 Q130 118 218 92', 'none', '#ffd98a', 6),
    path('M166 84 Q230 20 286 36', 'none', '#6b3d12', 6),
    path('M286 36 V196', 'none', '#ffffff', 3),
    path('M286 196 v12 q0 14 -12 14 q-10 0 -10 -10', 'none', '#e8eef5', 6),
    block('at', 286, 178, 42, 'orange'),
    swimmer('cat', 206, 232, 108, '#ff7a5a', 180 - 186),
    swimmer('hat', 82, 206, 92, '#9a6bf0', 6),
    group({ x: 350, y: 252, scaleX: -1 }, emoji('tropical-fish', 0, 0, 62)),
    emoji('coral', 40, 276, 58),
    emoji('spiral-shell', 132, 284, 30),
    ...[
      [250, 190, 6],
      [262, 168, 4],
      [150, 176, 5],
      [366, 200, 6],
    ].map(([x, y, r]) => bubble(x, y, r)),
  );

/**
 * The group moves the planet but doesn't scale it, so sizes are worked out from `r` while the ring
 * and the letter's edge keep their thickness. For an `r` of 36 the halo reaches 48.6, the ring
 * runs from -52.2 to 52.2, and the letters are 37.8 high. The halo appends its opacity to the
 * first colour, so that colour must come without one of its own. The ring crosses the disc and the
 * text lies over both.
 */
const planet = (x: number, y: number, r: number, colors: string[], text: string) =>
  group(
    { x, y },
    tag('circle', { r: r * 1.35, fill: glow([`${colors[0]}/0.5`, `${colors[0]}/0`]) }),
    tag('circle', { r, fill: fade(colors) }),
    tag('ellipse', { cx: -r * 0.3, cy: -r * 0.5, rx: r * 0.4, ry: r * 0.2, fill: '#fff', opacity: 0.35 }),
    path(`M${-r * 1.45} ${r * 0.3} Q0 ${r * 0.95} ${r * 1.45} ${-r * 0.3}`, 'none', '#ffffffaa', 5),
    letters(text, 0, r * 0.38, r * 1.05, { font: 'word', edge: '#26205a', line: 7 }),
  );

/** Three planets, one of them is right. */
export const airship = () =>
  scene(
    ground(['#1c1a5a', '#4a2f9c', '#9a4fb8']),
    ...Array.from({ length: 26 }, (_, i) =>
      tag('circle', { cx: (i * 97) % WIDE, cy: (i * 53) % HIGH, r: 1 + (i % 3), fill: '#fff', opacity: 0.8 }),
    ),
    emoji('glowing-star', 66, 56, 40),
    planet(336, 58, 36, ['#ffd05a', '#ff7a2e'], 'ar'),
    planet(318, 158, 42, ['#a6e86a', '#2f9a72'], 'or'),
    planet(340, 254, 34, ['#ff9fc8', '#d04a9a'], 'er'),
    path('M20 206 Q80 196 118 176 L112 204 Q70 230 20 236 Z', fade(['#ffe27a/0', '#ff7a2e'], 'right')),
    group(
      { x: 172, y: 158, turn: -12 },
      path(
        'M-66 20 L-92 52 L-30 34 Z M-66 -20 L-92 -52 L-30 -34 Z',
        fade(['#ff8a7a', '#e5383b']),
        '#a8211a',
        4,
      ),
      path(
        'M-70 -28 H10 Q62 -28 86 0 Q62 28 10 28 H-70 Q-82 0 -70 -28 Z',
        fade(['#ffffff', '#b8c8e8']),
        '#5a6a98',
        5,
      ),
      path('M40 -23 Q66 -16 86 0 Q66 16 40 23 Q48 0 40 -23 Z', fade(['#ff8a7a', '#e5383b']), '#a8211a', 4),
      tag('circle', { cx: -8, cy: 0, r: 32, fill: '#8fe0ff', stroke: '#5a6a98', 'stroke-width': 6 }),
    ),
    friend('101', 164, 184, 50),
    path('M256 158 h18 M250 140 l14 -8', 'none', '#ffffffcc', 5, '1 10'),
  );

/**
 * Drawn 160 units wide around the middle of the hem. The cords come first so that the cloth hides
 * their upper ends, and they meet 96 units below: with a width of 190 the scale is 1.1875, which
 * puts the knot 114 under `y`. The white panel uses the same hem points at -27, 0 and 27 as the
 * cloth, so change both paths together or the scallops no longer match. The edge stays dark red
 * whatever `colors` holds.
 */
const canopy = (x: number, y: number, width: number, colors: string[]) =>
  group(
    { x, y, scale: width / 160 },
    path('M-78 0 L0 96 L78 0 M-28 4 L0 96 L28 4', 'none', '#ffffffdd', 3),
    path(
      'M-80 4 Q-80 -70 0 -70 Q80 -70 80 4 Q66 -12 53 4 Q40 -12 27 4 Q13 -12 0 4 Q-13 -12 -27 4 Q-40 -12 -53 4 Q-66 -12 -80 4 Z',
      fade(colors),
      '#a8211a',
      4,
    ),
    path('M-27 4 Q-30 -50 0 -70 Q30 -50 27 4 Q13 -12 0 4 Q-13 -12 -27 4 Z', '#ffffff', undefined),
  );

/** Down through the clouds to the right answer. */
export const parachute = () =>
  scene(
    ground(['#3fa8f0', '#9fe0ff', '#eafcff']),
    cloud(60, 130, 130),
    cloud(352, 108, 120),
    cloud(322, 40, 80, 0.7),
    canopy(196, 88, 190, ['#ff8a7a', '#e5383b']),
    friend('102', 196, 248, 92),
    ...(
      [
        ['ight', 70, 'orange'],
        ['ind', 330, 'green'],
      ] as const
    ).map(([text, x, tone]) => sign(text, x, 246, tone)),
    path('M150 262 q-18 8 -30 4 M244 262 q18 8 30 4', 'none', '#ffffff', 5, '2 10'),
    emoji('kite', 46, 52, 58),
    emoji('bird', 340, 172, 34),
  );

/**
 * Without a group around them, the three parts use the coordinates of the scene. The cloud comes
 * first and so lies behind the lower part of the board. For `x` 70 and `y` 246 the board spans 22
 * to 118 across and 212 to 264 down. It doesn't widen for longer text. The `as const` on the list
 * in `parachute` keeps each tone a literal, as this parameter's type demands.
 */
const sign = (text: string, x: number, y: number, tone: 'orange' | 'green') =>
  cloud(x, y + 34, 132) +
  rect(
    [x - 48, y - 34, 96, 52],
    16,
    tone === 'orange' ? fade(['#ffd05a', '#ff9a1f']) : fade(['#a6e86a', '#55b833']),
    '#fff',
    4,
  ) +
  letters(text, x, y + 6, 38, { font: 'word', edge: tone === 'orange' ? '#b5600a' : '#2f7d19', line: 6 });
