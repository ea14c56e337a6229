/*
 * Draws a house at evening in separate layers: meadow, house, and the parts of a window. The house
 * itself has only wall, roof, ivy and lanterns; room, frame, shutter and flowers are pictures of
 * their own. Two shutters of 88 make 176, just under the 180 of the room. The stars of the meadow
 * come from multiplication and remainder, not from chance, so each run gives the same sky: star 7
 * is at 1477 % 1300 = 177 across and 20 + 469 % 170 = 149 down.
 */
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { path, rect } from '../frames';
import { bush, cloud, sun, tree } from '../scenery';
import { soundButton, woodSign } from '../signs';

/**
 * The flower box takes its colours from here. Other pieces write the same browns out, so a change
 * here doesn't reach them.
 */
const WOOD = { light: '#e2a05c', full: '#c47a3a', dark: '#8a4f1d' };

/** An evening meadow, so that the windows shine. */
const evening = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, fade(['#6f7fe0', '#b79bf0', '#ffc9a8', '#ffe6b0'])),
    sun(1232, 300, 40),
    ...[...Array(26).keys()].map((i) =>
      tag('circle', {
        cx: (i * 211) % 1300,
        cy: 20 + ((i * 67) % 170),
        r: 1.5 + (i % 3),
        fill: '#fff',
        opacity: 0.8,
      }),
    ),
    cloud(170, 220, 220, 0.75),
    cloud(1090, 170, 180, 0.6),
    path('M0 540 Q325 470 650 530 T1300 520 V700 H0 Z', fade(['#8fd36a', '#5fae4d'])),
    path('M0 610 Q325 570 650 610 T1300 600 V700 H0 Z', fade(['#74c455', '#3f8f3a'])),
    tree(60, 620, 300),
    tree(1250, 630, 320),
    bush(150, 660, 130),
    bush(1150, 664, 130),
  ),
  scale: 1 as const,
  quality: 82,
});

/**
 * Boards, posts, eaves and base are measured from this box. The ivy, the lanterns, the top of the
 * roof and the shadow have fixed heights, so they stay where they are when the wall moves.
 */
const WALL = { x: 60, y: 70, width: 980, height: 494 };
/**
 * An odd number gives the first and the last tile the same colour. The middles are 986 / 24, about
 * 41, apart and a tile is 42 wide, so neighbours just touch; with 24 tiles there would be gaps.
 */
const TILES = 25;

/** Boards in four colours, one above the other. */
function boards() {
  const { x, y, width, height } = WALL;
  // Must divide the height of the wall without a rest: 494 / 38 = 13. An array can't have a broken
  // length, so a height of 40 would throw an error.
  const high = 38;
  // Taken in turn and then from the start again, so the thirteenth board has the first colour.
  const colours = ['#ff9f8a', '#ff9380', '#ffa995', '#ff8c78'];
  // Each board has a dark seam in its lowest 4 units: the first one covers 70 to 108, its seam 104
  // to 108.
  return [...Array(height / high).keys()]
    .map(
      (i) =>
        rect([x, y + i * high, width, high], 0, colours[i % colours.length]) +
        rect([x, y + (i + 1) * high - 4, width, 4], 0, '#d9604f', undefined, 0, 0.55),
    )
    .join('');
}

/** Leaves climb up between the windows. */
const ivy = (x: number) =>
  path(`M${x} 566 q-26 -50 0 -100 t0 -100`, 'none', '#4f9e45', 7) +
  [...Array(9).keys()]
    .map((i) =>
      group(
        { x: x + (i % 2 ? 4 : -4), y: 552 - i * 22, scaleX: i % 2 ? 1 : -1 },
        path('M0 0 Q14 -26 40 -18 Q30 8 0 0 Z', fade(['#a6e86a', '#4fb332']), '#3f8f3a', 2),
      ),
    )
    .join('');

/**
 * The glow has twice the radius of the paper lantern and is drawn first, so it shines out from
 * behind.
 */
const lantern = (x: number) =>
  tag('circle', { cx: x, cy: 226, r: 84, fill: glow(['#fff3b0/0.8', '#fff3b0/0']) }) +
  emoji('red-paper-lantern', x, 226, 84);

/** The house in which monsters live: two storeys of windows below a roof of tiles. */
function house() {
  const { x, y, width, height } = WALL;
  // Slopes from 40 and 1060 at the eaves to a flat top between 150 and 950.
  const roof = `M${x - 20} ${y - 4} L${x + 90} 40 H${x + width - 90} L${x + width + 20} ${y - 4} Z`;
  // The first and the last tile lie on the posts, and all hang from the eaves.
  const tiles = [...Array(TILES).keys()].map((i) =>
    tag('circle', {
      cx: x - 3 + (i * (width + 6)) / (TILES - 1),
      cy: y + 10,
      r: 21,
      fill: i % 2 ? '#5b6ee0' : '#7385f0',
    }),
  );
  // Reaches down to 56, below the top of the roof at 40. The roof is drawn after it and hides the
  // foot.
  const chimney = group(
    { x: x + width - 210, y: 0 },
    rect([0, 6, 74, 50], 8, fade(['#e27a63', '#b5523f'])),
    rect([-8, 0, 90, 20], 8, '#8f3d2e'),
  );
  // The order hides the joints. The eaves cover the upper halves of the tiles, so only round lower
  // edges hang out, and the base covers the feet of the posts and the roots of the ivy at 566.
  return drawing(
    1100,
    600,
    chimney,
    path(roof, fade(['#8a9bff', '#5b6ee0']), '#3f4fb0', 5),
    boards(),
    rect([x, y, width, 34], 0, fade(['#7a2c22/0.5', '#7a2c22/0'])),
    rect([x - 14, y, 22, height], 8, '#fff3dc', '#e0b98a', 3),
    rect([x + width - 8, y, 22, height], 8, '#fff3dc', '#e0b98a', 3),
    ...tiles,
    rect([x - 26, y - 9, width + 52, 20], 10, fade(['#7385f0', '#5b6ee0']), '#3f4fb0', 3),
    ...[x + 310, x + 670].flatMap((at) => [ivy(at), lantern(at)]),
    tag('ellipse', { cx: 550, cy: 584, rx: 546, ry: 14, fill: '#1d4a2a', opacity: 0.3 }),
    rect([x - 24, y + height - 8, width + 48, 26], 10, '#b98a63', '#8a5f3d', 3),
  );
}

/** A warm light behind the monster. */
const room = () =>
  drawing(
    180,
    186,
    rect([0, 0, 180, 186], 26, '#4a3b8f'),
    rect([0, 0, 180, 186], 26, glow(['#ffe9a0', '#ffb35c/0.9', '#7a4fa0/0.4'])),
  );

/**
 * Both outlines are unfilled, so what lies behind the window stays visible. The sill comes last
 * and covers the lower edge.
 */
const frame = () =>
  drawing(
    210,
    220,
    rect([14, 9, 182, 188], 28, 'none', '#8a4f1d', 14),
    rect([14, 9, 182, 188], 28, 'none', '#ffe7b8', 9),
    rect([2, 192, 206, 22], 10, fade(['#ffe7b8', '#e3b877']), '#8a4f1d', 3),
  );

/** One half of a shutter, with a heart cut out of its boards. */
const shutter = () =>
  drawing(
    88,
    178,
    rect([2, 2, 84, 174], 12, fade(['#6fd0c0', '#3aa596']), '#1f7568', 4),
    ...[22, 44, 66].map((x) => rect([x - 1.5, 8, 3, 162], 1, '#1f7568', undefined, 0, 0.45)),
    rect([8, 20, 72, 14], 7, '#2b8c7e'),
    rect([8, 144, 72, 14], 7, '#2b8c7e'),
    emoji('yellow-heart', 44, 88, 40),
  );

/**
 * Flowers and places are paired by their index, so both lists need the same length. The box is
 * drawn over the stems from 34 down.
 */
const flowers = () =>
  drawing(
    196,
    66,
    ...[24, 60, 98, 136, 172].map((x, i) =>
      emoji(['blossom', 'tulip', 'sunflower', 'hibiscus', 'blossom'][i], x, 22, 42),
    ),
    rect([6, 34, 184, 28], 12, fade([WOOD.light, WOOD.full]), WOOD.dark, 3),
  );

/**
 * The inset of 3 leaves room for the outer half of the edge, which is 2 wide, so nothing is cut
 * off.
 */
const plate = () => drawing(150, 54, rect([3, 3, 144, 48], 20, '#fffaf0', '#c57d33', 4));

/** The house of the monsters that are looked for two by two. */
export const matchgame: Pictures = {
  'bg.jpg': evening,
  'house.png': house,
  'room.png': room,
  'frame.png': frame,
  'shutter.png': shutter,
  'flowers.png': flowers,
  'sign.png': () => woodSign(460),
  'plate.png': plate,
  'speaker.png': () => soundButton('blue', 56),
};
