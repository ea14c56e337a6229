/*
 * Paints the menu pictures that play outdoors, in a cave and on a road. A scene lists its parts
 * from back to front, and the later part covers the earlier one, so the order of the arguments
 * carries meaning. In the hatching scene the shell has to follow the t-rex, or the monster would
 * stand before it and not in it; the kart likewise comes after the fox, whose lower half it hides.
 * Small helpers draw around their own origin and are then moved into place by a group, while hills
 * and roads are given directly in the units of the scene.
 */
import { fade, glow, group, tag } from '../drawing';
import { emoji } from '../emoji';
import { path, rect } from '../frames';
import { letters } from '../lettering';
import { cloud, shade, sun, tree } from '../scenery';
import { block, child, friend, GRASS, ground, HIGH, hill, monster, SKY, scene, shine, WIDE } from './parts';

/**
 * The origin is the middle of the threshold, so x is the middle of the mouth and its foot lies at
 * 214. The mouth is 72 wide and 90 high: an x of 234 covers 198 to 270, and an x of 340 covers 304
 * to 376, which leaves 34 between them, less the 3.5 that each edge adds. The top is at 124, and
 * the bats have their feet at 116 and 104, so a higher arch would run into them. The hill is drawn
 * later and passes close to the threshold, so a change of 214 needs a look at its curve too.
 */
const cavern = (x: number, letter: string, light: string) =>
  group(
    { x, y: 214 },
    path('M-36 0 V-50 Q-36 -90 0 -90 Q36 -90 36 -50 V0 Z', fade([light, '#fff6c0']), '#4a3050', 7),
    letters(letter, 0, -22, 54, { font: 'word', edge: '#8a4f1d', line: 8 }),
  );

/** Through the right door, past the bats. */
export const running = () =>
  scene(
    ground(['#2a1f4a', '#4a3470', '#7a4f8a']),
    path(
      'M0 0 H400 V70 L372 40 L346 92 L318 36 L286 74 L256 30 L226 62 L196 28 L168 80 L136 34 L104 62 L72 30 L42 96 L0 60 Z',
      fade(['#1c1436', '#3a2a5e']),
    ),
    tag('circle', { cx: 130, cy: 190, r: 190, fill: glow(['#ffd36a/0.55', '#ffd36a/0']) }),
    cavern(234, 'e', '#ffb02e'),
    cavern(340, 't', '#8fd8ff'),
    hill('M0 226 Q130 204 230 214 T400 212', ['#9a6bb0', '#4f3470']),
    monster(6, 'bat', 196, 116, 58),
    monster(4, 'bat', 292, 104, 46, true),
    shade(104, 272, 110, 0.3),
    child('101', 104, 272, 146),
    emoji('flashlight', 154, 210, 48, { turn: 45 }),
    emoji('gem-stone', 222, 262, 34),
    emoji('gem-stone', 352, 268, 28),
    emoji('rock', 288, 268, 48),
  );

/** Animals with the letters that they begin with. */
export const zoo = () =>
  scene(
    ground(SKY),
    cloud(70, 58, 100),
    cloud(340, 54, 90),
    tree(26, 206, 130),
    tree(376, 206, 140),
    hill('M0 196 Q200 172 400 196', GRASS),
    path('M58 196 V78 Q200 8 342 78 V196', 'none', '#8f5a2c', 16),
    path('M58 196 V78 Q200 8 342 78 V196', 'none', '#d99a58', 8),
    rect([120, 28, 160, 58], 20, fade(['#ffd05a', '#ff9a1f']), '#b5600a', 5),
    letters('ZOO', 200, 74, 48, { edge: '#b5600a' }),
    emoji('giraffe', 200, 152, 116),
    emoji('elephant', 84, 190, 112),
    emoji('lion', 314, 190, 106),
    emoji('monkey-face', 150, 236, 62),
    block('E', 70, 262, 50, 'blue', -6),
    block('M', 200, 262, 50, 'red', 4),
    block('L', 326, 262, 50, 'green', 7),
  );

/** Something hatches, and it is called by its letters. */
export const dragonEgg = () =>
  scene(
    ground(['#ff9d70', '#ffcf8a', '#fff0c0']),
    path('M210 176 L296 52 L326 52 L400 168 V220 H190 Z', fade(['#a8604f', '#6d3f4a'])),
    path('M284 70 L296 52 H326 L338 72 Q324 82 312 72 Q300 84 284 70 Z', fade(['#ffe27a', '#ff7a2e'])),
    cloud(318, 40, 90, 0.7),
    monster(1, 'sauropod', 104, 226, 150, true),
    hill('M0 206 Q130 186 240 206 T400 200', GRASS),
    emoji('palm-tree', 372, 168, 96),
    egg('ou', 134, 252, 62, ['#dff7ff', '#6fc4f0']),
    egg('ai', 330, 252, 62, ['#ffe0ee', '#f56a9a']),
    shine(232, 206, 104, '#fffbe0', 14),
    monster(3, 't-rex', 232, 240, 96),
    path(
      'M184 236 L196 216 L212 236 L230 214 L248 236 L266 216 L280 236 Q282 288 232 288 Q182 288 184 236 Z',
      fade(['#fffbe8', '#ffd98a']),
      '#b5780f',
      4,
    ),
    letters('oy', 232, 276, 36, { font: 'word', edge: '#b5780f', line: 5 }),
  );

/**
 * The shape is drawn 100 wide and scaled as a whole, so the edge and the letters shrink with it: a
 * width of 62 gives 0.62, and the edge of 6 becomes about 3.7. The origin is not the middle of the
 * height, for the egg reaches 78 up and 58 down; at a y of 252 it runs from about 204 to 288,
 * which still fits above the lower end of the scene. As a const it has no value until the module
 * has run down to here. The scene above may use it only because its body runs when it is called.
 */
const egg = (text: string, x: number, y: number, width: number, colors: string[]) =>
  group(
    { x, y, scale: width / 100 },
    path(
      'M-50 10 C-50 -40 -24 -78 0 -78 C24 -78 50 -40 50 10 C50 42 26 58 0 58 C-26 58 -50 42 -50 10 Z',
      fade(colors),
      '#6b3d12',
      6,
    ),
    letters(text, 0, 24, 56, { font: 'word', edge: '#6b3d12', line: 8 }),
  );

/** Ready, aim: the gun stands before the gate of the monsters. */
export const bigGun = () =>
  scene(
    ground(SKY),
    cloud(100, 60, 110),
    rect([270, 66, 140, 160], 6, fade(['#c9b6e8', '#8a76b8']), '#5f4a90', 4),
    ...[262, 304, 346, 388].map((x) => rect([x, 44, 28, 34], 4, '#a892d0', '#5f4a90', 4)),
    path(
      'M306 226 V150 Q306 112 342 112 Q378 112 378 150 V226 Z',
      fade(['#2a1f4a', '#5a3f80']),
      '#5f4a90',
      5,
    ),
    hill('M0 214 Q140 196 260 212 T400 210', ['#ffdc85', '#d9a54a']),
    monster(5, 'octopus', 336, 232, 84),
    monster(2, 'goblin', 268, 274, 92),
    block('p', 268, 166, 42, 'green', -6),
    block('q', 344, 134, 38, 'blue', 6),
    group(
      { x: 104, y: 226 },
      group(
        { turn: -14 },
        rect([-30, -34, 128, 60], 26, fade(['#7a8ba8', '#3f4c68']), '#26304a', 5),
        rect([84, -40, 20, 72], 8, fade(['#ffd05a', '#e08a1f']), '#8f5a1f', 4),
      ),
      tag('circle', { cx: 0, cy: 26, r: 34, fill: '#c57d33', stroke: '#6b3d12', 'stroke-width': 6 }),
      path('M-30 26 H30 M0 -4 V56 M-21 5 L21 47 M21 5 L-21 47', 'none', '#6b3d12', 5),
      tag('circle', { cx: 0, cy: 26, r: 9, fill: '#ffd05a' }),
    ),
    emoji('collision', 216, 178, 66),
    friend('103', 40, 286, 112),
  );

/** Which lane says the right word? */
export const race = () =>
  scene(
    ground(SKY),
    sun(60, 48, 18),
    cloud(300, 56, 120),
    hill('M0 130 Q100 90 200 128 T400 116', ['#c6f59a', '#7fd655']),
    path(`M164 126 H236 L${WIDE + 60} ${HIGH} H-60 Z`, fade(['#8a94a8', '#59627a'])),
    path(`M164 126 L-60 ${HIGH} M236 126 L${WIDE + 60} ${HIGH}`, 'none', '#fff', 8),
    ...[
      [200, 134, 5, 14],
      [200, 164, 8, 22],
      [200, 208, 12, 34],
    ].map(([x, y, width, height]) => rect([x - width / 2, y, width, height], 3, '#fff')),
    emoji('chequered-flag', 132, 92, 62),
    tree(352, 172, 90),
    tree(46, 176, 96),
    block('sh', 130, 176, 50, 'green', -5),
    block('th', 276, 176, 50, 'red', 5),
    path(
      'M74 232 h34 M62 254 h42 M78 276 h30 M296 232 h34 M300 254 h42 M296 276 h30',
      'none',
      '#ffffffcc',
      6,
    ),
    kart(200, 254),
  );

/** Seen from behind, with the fox at the wheel. */
const kart = (x: number, y: number) =>
  group(
    { x, y },
    tag('ellipse', { cy: 40, rx: 92, ry: 12, fill: '#26304a', opacity: 0.35 }),
    friend('102', 0, -8, 124),
    rect([-92, -6, 34, 46], 12, '#26304a'),
    rect([58, -6, 34, 46], 12, '#26304a'),
    path('M-64 34 Q-70 -14 -40 -20 H40 Q70 -14 64 34 Z', fade(['#ff8a7a', '#e5383b']), '#a8211a', 5),
    rect([-52, -34, 104, 12], 6, fade(['#ffd05a', '#ff9a1f']), '#b5600a', 3),
    letters('1', 0, 24, 34, { edge: '#a8211a' }),
    tag('circle', { cx: -44, cy: 16, r: 8, fill: '#ffe27a' }),
    tag('circle', { cx: 44, cy: 16, r: 8, fill: '#ffe27a' }),
  );
