/*
 * Maps the file name of each zoo picture to a function that builds it, so nothing is drawn until
 * such a function is called. Flowers and straws get their places from remainders of their index
 * instead of chance, which keeps the pictures the same from run to run. The meadow also carries
 * its own scale and quality beside the drawing.
 */
import { drawing, fade, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { path, rect } from '../frames';
import { cloud, sun, tree } from '../scenery';
import { soundButton } from '../signs';

/**
 * The order sets the file names: the lion becomes animal1.png and the penguin animal7.png, so a
 * name put in the middle renumbers those after it.
 */
const ANIMALS = ['lion', 'panda', 'elephant', 'giraffe', 'monkey-face', 'tiger-face', 'penguin'];

/** A meadow with a hill behind it, where the animals live. */
const meadow = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, fade(['#58c0f7', '#bfeaff'])),
    sun(686, 88, 36),
    cloud(470, 126, 120),
    cloud(880, 122, 128),
    path('M0 150 Q325 96 650 140 T1300 130 V700 H0 Z', fade(['#d3f59a', '#9be06b'])),
    tree(30, 200, 190),
    tree(330, 170, 110),
    tree(985, 170, 120),
    tree(1275, 205, 200),
    path('M0 224 Q650 194 1300 224 V700 H0 Z', fade(['#b6ee7c', '#7fd655', '#56ad3f'])),
    ...[...Array(26).keys()]
      .map((i) => ({ i, x: (i * 397) % 1300, y: 262 + ((i * 173) % 408) }))
      // The heaps of hay and the helpers would cover some of the others by half.
      .filter(({ x, y }) => y < (Math.abs(x - 650) > 410 ? 430 : 300))
      .map(({ i, x, y }) => emoji(['tulip', 'blossom', 'sunflower'][i % 3], x, y, 26)),
    path('M0 650 Q650 612 1300 650 V700 H0 Z', '#4c9e38'),
  ),
  scale: 1 as const,
  quality: 82,
});

/** One post and the boards to the next one, which hides their ends. */
const fence = () =>
  drawing(
    118,
    92,
    ...[20, 56].map((y) => rect([8, y, 106, 15], 0, fade(['#f0c285', '#cf9350']), '#8a4f1d', 3)),
    path('M2 90 V14 L14 3 L26 14 V90 Z', fade(['#f3c98f', '#c08040']), '#8a4f1d', 3),
  );

const STRAWS = ['#ffe27a', '#f7c948', '#fff0a8', '#eab038', '#ffd960'];

/** A heap of straws, each of which hangs down from its top and sticks out a little. */
const hay = () => {
  const straws = [...Array(90).keys()].map((i) => {
    // Runs from -1 at the left to 1 at the right. As 61 and 90 share no factor, the 90 straws get
    // 90 different places, and neighbours in the list lie far apart.
    const side = ((i * 61) % 90) / 44.5 - 1;
    // Outer straws start lower, as on a round heap: straw 0 has side -1 and goes from 49, 48 to
    // 13, 108.
    const top = 22 + 26 * side * side + ((i * 29) % 34);
    const foot = 118 + ((i * 17) % 15) - 10 * side * side;
    return `M${75 + 26 * side} ${top} Q${75 + 56 * side} ${top + 14} ${75 + 62 * side} ${foot}`;
  });
  // Drawn twice: first with a thick brown edge, then plain above the brown straws, so that brown
  // shows only around the heap and not inside it.
  const mound = 'M14 122 Q10 66 44 34 Q75 6 106 34 Q140 66 136 122 Q75 138 14 122 Z';
  return drawing(
    150,
    142,
    tag('ellipse', { cx: 75, cy: 126, rx: 70, ry: 13, fill: '#1d4a2a', opacity: 0.25 }),
    path(mound, '#a8691d', '#a8691d', 7),
    ...straws.map((straw) => path(straw, 'none', '#a8691d', 9)),
    path(mound, '#eab038'),
    ...straws.map((straw, i) => path(straw, 'none', STRAWS[i % STRAWS.length], 4.5)),
    ...[-34, -12, 16, 38].map((turn) =>
      group({ x: 75, y: 34, turn }, path('M0 4 Q3 -12 0 -24', 'none', '#a8691d', 8)),
    ),
    ...[-34, -12, 16, 38].map((turn) =>
      group({ x: 75, y: 34, turn }, path('M0 8 Q3 -12 0 -24', 'none', '#ffe27a', 4.5)),
    ),
  );
};

/**
 * Leaves 2 free on each side: size 112 gives a square of 116 with the emoji at 58, 58.
 */
const animal = (name: string, size = 112) =>
  drawing(size + 4, size + 4, emoji(name, size / 2 + 2, size / 2 + 2, size));

/** Animals hide in the zoo. */
export const zoo: Pictures = {
  'bg.jpg': meadow,
  'fence.png': fence,
  'card.png': () => drawing(124, 96, rect([3, 3, 118, 90], 26, fade(['#fffdf5', '#ffe9bd']), '#c57d33', 4)),
  'lid.png': hay,
  'speaker.png': () => soundButton('blue', 78),
  'zebra.png': () => animal('zebra', 130),
  'hippo.png': () => animal('hippopotamus', 130),
  ...Object.fromEntries(ANIMALS.map((name, i) => [`animal${i + 1}.png`, () => animal(name)])),
};
