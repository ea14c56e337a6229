/*
 * Builds the island bosses as plain Creature records and turns them into figures. A record names
 * its head, eyes, colours, tail and worn pieces, and some also bring their own arms; the drawings
 * are SVG strings put together inside draw functions. bosses() then runs the records through
 * creature() with one size, direction and foot height and the same two moves. Those shared
 * settings are spread after the record, so they win over anything a record says about them.
 */
import { fade, glow, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { type Eyes, eyeParts, head } from '../faces';
import type { Figure, Part } from '../figure';
import { type Creature, creature, HEAD } from '../rigs/creature';
import { idle, stomp } from '../rigs/creatureMoves';
import { rexHead } from './heads';
import { armour, cape, inHand, onHead } from './wardrobe';

/**
 * Draws nothing, for bosses whose shape has no tail. Five records share this one object, so
 * changing it in place would change all five.
 */
const NO_TAIL: Part = { box: [0, 0, 2, 2], draw: () => '' };

/**
 * The side mirrors the horn about its own root before the translate moves it, so x is not mirrored
 * and the caller has to sign it. With side -1 and x -50 the tip at 4 lands at -54, and with 1 and
 * 50 at 54.
 */
const horn = (side: number, x: number, y: number) =>
  tag('path', {
    d: 'M-9 6 Q0 -2 4 -30 Q16 -16 12 6 Z',
    fill: fade(['#fff3d0', '#e0a04e']),
    transform: `translate(${x} ${y}) scale(${side} 1)`,
  });

/** A wide grin with a few teeth. */
const grin = (x: number, y: number, width: number, teeth: number[]) =>
  tag('path', {
    d: `M${x - width} ${y} Q${x} ${y + width * 1.15} ${x + width} ${y} Q${x} ${y + width * 0.3} ${x - width} ${y} Z`,
    fill: '#5a1f2a',
    stroke: '#5a1f2a',
    'stroke-width': 3,
    'stroke-linejoin': 'round',
  }) +
  teeth
    .map((at) =>
      tag('path', { d: `M${x + at - 4} ${y + 4.5} h8 l-4 9 Z`, fill: '#fff', 'stroke-linejoin': 'round' }),
    )
    .join('');

/**
 * Eye positions are not in the units of the head paths, which are centred on 0. Here the pair is
 * centred on 16: 11.2 and 20.8 both lie 4.8 away from it.
 */
const treeEyes: Eyes = {
  at: [
    [11.2, 15.6],
    [20.8, 15.6],
  ],
  size: 3.1,
  kind: 'goofy',
};

const BARK: [string, string] = ['#b9825a', '#7a4b32'];

/**
 * The arm hangs down from the shoulder at 0, 0. The box is left, top, width and height, so it ends
 * at -9 + 62 = 53, a little below the leaf tips at 48.
 */
const leafHand = (): Part => ({
  box: [-22, -9, 44, 62],
  draw: () =>
    tag('path', { d: 'M-8 -4 Q0 -10 8 -4 L7 30 Q0 36 -7 30 Z', fill: fade(BARK) }) +
    tag('path', {
      d: 'M0 24 Q-18 20 -20 34 Q-10 38 -8 48 Q0 40 8 48 Q10 38 20 34 Q18 20 0 24 Z',
      fill: fade(['#a6e05a', '#4c9f35']),
    }),
});

const tree: Creature = {
  head: {
    box: [-72, -78, 144, 142],
    // Later strings are painted over earlier ones. The soft light goes on before the apples, brows
    // and grin, so it brightens the leaves alone.
    draw: () =>
      tag('path', {
        d: 'M0 -76 C22 -76 34 -62 34 -50 C56 -48 64 -30 58 -16 C76 -4 74 24 56 34 C52 54 28 62 10 54 C-8 66 -36 60 -46 44 C-70 42 -78 14 -62 -4 C-70 -22 -58 -44 -36 -46 C-36 -64 -20 -76 0 -76 Z',
        fill: fade(['#b4e868', '#3f9a3c']),
      }) +
      tag('ellipse', { cx: 14, cy: -26, rx: 46, ry: 38, fill: glow(['#fff/.35', '#fff/0']) }) +
      emoji('red-apple', -46, 22, 22) +
      emoji('red-apple', 40, -34, 20) +
      emoji('red-apple', 50, 30, 18) +
      tag('path', {
        d: 'M-36 -22 L-12 -12 M36 -22 L12 -12',
        stroke: '#2f5a1f',
        'stroke-width': 7,
        'stroke-linecap': 'round',
      }) +
      grin(0, 20, 22, [-9, 9]),
  },
  eyes: treeEyes,
  fur: BARK,
  belly: '#d9a878',
  tail: NO_TAIL,
  limbs: { arm: leafHand() },
  worn: [onHead('crown', 58, 0, -62)],
};

/**
 * The same object goes to head() and to the eyes field below, which keeps the drawn head and its
 * eyes in agreement when a position is changed.
 */
const robotEyes: Eyes = {
  at: [
    [10.2, 14.5],
    [21.6, 14.5],
  ],
  size: 2.9,
  clear: [1.8, 3],
  kind: 'lamp',
  iris: '#3fe0ff',
};

const STEEL: [string, string] = ['#eef4fb', '#93a5bd'];

const robot: Creature = {
  head: head('robot', HEAD, robotEyes, { glass: ['#b9cbe6', 0.3] }),
  eyes: robotEyes,
  fur: STEEL,
  belly: '#4a5d78',
  sign: 'gear',
  tail: NO_TAIL,
  limbs: {
    arm: {
      box: [-22, -12, 44, 64],
      // The dashes make a ribbed tube: from y 6 they cover 6 to 11, 13 to 18, 20 to 25 and 27 to
      // 28. The claw is painted last and hides the short leftover dash, since its upper edge
      // starts at 26.
      draw: () =>
        tag('circle', { r: 11, fill: '#ff5f7e' }) +
        tag('path', { d: 'M0 6 V28', stroke: '#7588a3', 'stroke-width': 11, 'stroke-dasharray': '5 2' }) +
        tag('path', {
          d: 'M-17 46 Q-20 26 0 26 Q20 26 17 46 L9 48 Q10 37 0 37 Q-10 37 -9 48 Z',
          fill: fade(STEEL),
        }),
    },
  },
  worn: [onHead('crown', 52, 0, -50)],
};

const yetiEyes: Eyes = {
  at: [
    [11.8, 15.4],
    [20.2, 15.4],
  ],
  size: 2.9,
  kind: 'goofy',
};

const ICE: [string, string] = ['#ddf3ff', '#86bfe6'];

const yeti: Creature = {
  head: {
    box: [-76, -82, 152, 154],
    // The horns come first so that the fur covers their roots; painted later they would lie on top
    // of the head. The blue face follows the fur, and the brows, nose, cheeks and grin need it
    // beneath them.
    draw: () =>
      horn(-1, -50, -42) +
      horn(1, 50, -42) +
      tag('path', {
        d: 'M0 -62 Q12 -76 24 -60 Q46 -64 50 -42 Q70 -34 62 -12 Q78 2 64 18 Q72 38 52 42 Q48 62 26 54 Q14 70 0 58 Q-14 70 -26 54 Q-48 62 -52 42 Q-72 38 -64 18 Q-78 2 -62 -12 Q-70 -34 -50 -42 Q-46 -64 -24 -60 Q-12 -76 0 -62 Z',
        fill: fade(['#ffffff', '#a4d4f4']),
      }) +
      tag('path', {
        d: 'M0 -20 Q16 -34 34 -22 Q48 -8 42 14 Q34 46 0 47 Q-34 46 -42 14 Q-48 -8 -34 -22 Q-16 -34 0 -20 Z',
        fill: fade(['#a9ccff', '#6c90e4']),
      }) +
      tag('path', {
        d: 'M-36 -27 Q-22 -30 -9 -17 M36 -27 Q22 -30 9 -17',
        fill: 'none',
        stroke: '#fff',
        'stroke-width': 9,
        'stroke-linecap': 'round',
      }) +
      tag('ellipse', { cy: 11, rx: 7, ry: 4.5, fill: '#34509c' }) +
      tag('ellipse', { cx: -31, cy: 16, rx: 7, ry: 4.5, fill: '#ff9ac4', opacity: 0.6 }) +
      tag('ellipse', { cx: 31, cy: 16, rx: 7, ry: 4.5, fill: '#ff9ac4', opacity: 0.6 }) +
      grin(0, 21, 20, [-9, 9]),
  },
  eyes: yetiEyes,
  fur: ICE,
  belly: '#f3fbff',
  tail: NO_TAIL,
  limbs: {
    arm: {
      box: [-19, -14, 38, 66],
      draw: () =>
        tag('path', { d: 'M-12 -4 Q0 -18 12 -4 L17 34 Q16 50 0 50 Q-16 50 -17 34 Z', fill: fade(ICE) }) +
        tag('path', {
          d: 'M-6 40 v8 M6 40 v8',
          stroke: '#5f93ba',
          'stroke-width': 2.5,
          'stroke-linecap': 'round',
        }),
    },
  },
  worn: [onHead('crown', 52, 0, -56)],
};

const ogreEyes: Eyes = {
  at: [
    [11, 15.6],
    [21, 15.6],
  ],
  size: 3,
  clear: [4.3, 4.3],
  kind: 'goofy',
};

/**
 * The second head of the twins is only a part, not a creature. It uses the same 116 and the same
 * eyes as the first head, and eyeParts() below gets that 116 too, so the three must change
 * together.
 */
const silver = head('ogre', 116, ogreEyes, { light: 2.1, glass: ['#c8d6ea', 0.8] });

/**
 * The main head moves 42 to the left and the silver one hangs on the body 42 to the right, 84
 * apart. The second pair of eyes hangs on head2, so it follows that head, and it is given the open
 * eyes only.
 */
const twins: Creature = {
  head: head('ogre', 116, ogreEyes, { light: 1.9, glass: ['#ffc23a', 0.7] }),
  headAt: [-42, -38],
  eyes: ogreEyes,
  fur: ['#ffe08a', '#d99a2b'],
  belly: '#e9eff7',
  tail: NO_TAIL,
  worn: [
    { name: 'head2', on: 'body', x: 42, y: -102, part: silver },
    { name: 'eyes2', on: 'head2', y: -1.5, part: eyeParts(ogreEyes, 116)['eyes-open'] },
    onHead('crown', 46, 0, -44),
    inHand('wood', 58, 60),
  ],
};

const rexEyes: Eyes = {
  at: [
    [10.4, 12.6],
    [21.6, 12.6],
  ],
  size: 3,
  iris: '#ffc02e',
};

/**
 * The green pair is written out for the head, the fur and the tail, so a new colour has to be set
 * in three places.
 */
const rex: Creature = {
  head: rexHead(['#7be3a8', '#23997c'], STEEL),
  eyes: rexEyes,
  fur: ['#7be3a8', '#23997c'],
  belly: '#fff2c4',
  tail: {
    box: [-92, -42, 104, 62],
    // The spikes use relative steps from -6, -20 along the back of the tail: the first tip is at
    // -12, -32 and the last point at -51, -26. The path is left open, and the fill closes it with
    // a straight line.
    draw: () =>
      tag('path', {
        d: 'M8 14 C-30 22 -72 10 -90 -38 C-62 -14 -24 -22 8 -20 Z',
        fill: fade(['#7be3a8', '#23997c']),
      }) + tag('path', { d: 'M-6 -20 l-6 -12 l-9 10 l-8 -10 l-8 9 l-8 -8 l-6 5', fill: fade(STEEL) }),
  },
  worn: [cape(['#ff8a5a', '#c9402f']), armour(STEEL, '#5f7896', '#ff8a2e'), onHead('crown', 52, 0, -50)],
};

const squidEyes: Eyes = {
  at: [
    [11, 18],
    [21, 18],
  ],
  size: 3.4,
  kind: 'goofy',
};

const SEA: [string, string] = ['#c0a2ff', '#5b4fd6'];

/**
 * The caller signs x, while side only mirrors the drawing. The casts keep 'body' a literal and the
 * box a tuple; without them TypeScript would infer string and number[] for the returned object.
 */
const tentacle = (side: number, x: number, name: string) => ({
  name,
  on: 'body' as const,
  behind: true,
  x,
  y: -22,
  part: {
    box: [-56, -18, 112, 50] as Part['box'],
    // The transform mirrors the path alone, so the suckers multiply their x by side themselves.
    // They shrink and rise towards the tip: x 14, 26 and 38 get y 15, 13 and 11, with radii 3.2,
    // 2.8 and 2.4.
    draw: () =>
      tag('path', {
        d: 'M-6 -14 C20 -16 28 14 46 2 C52 -4 58 4 52 12 C38 32 4 28 -10 10 Z',
        fill: fade(SEA),
        transform: `scale(${side} 1)`,
      }) +
      [14, 26, 38]
        .map((at, i) => tag('circle', { cx: at * side, cy: 15 - i * 2, r: 3.2 - i * 0.4, fill: '#ffd3f0' }))
        .join(''),
  },
});

const squid: Creature = {
  head: {
    box: [-66, -70, 132, 134],
    // The index spaces the three spots: y -26, -15 and -4 with radii 5, 4 and 3. They sit on the
    // left, away from the light at the upper right.
    draw: () =>
      tag('path', {
        d: 'M0 -68 C44 -68 64 -34 58 4 C56 34 44 60 0 60 C-44 60 -56 34 -58 4 C-64 -34 -44 -68 0 -68 Z',
        fill: fade(SEA),
      }) +
      tag('ellipse', { cx: 18, cy: -34, rx: 34, ry: 28, fill: glow(['#fff/.5', '#fff/0']) }) +
      [-38, -30, -46]
        .map((x, i) => tag('circle', { cx: x, cy: -26 + i * 11, r: 5 - i, fill: '#4a3fb8', opacity: 0.5 }))
        .join('') +
      tag('ellipse', { cx: -40, cy: 26, rx: 9, ry: 6, fill: '#ff7fc0', opacity: 0.6 }) +
      tag('ellipse', { cx: 40, cy: 26, rx: 9, ry: 6, fill: '#ff7fc0', opacity: 0.6 }) +
      grin(0, 28, 15, [6]),
  },
  headAt: [0, -36],
  eyes: squidEyes,
  fur: SEA,
  belly: '#e3d6ff',
  tail: NO_TAIL,
  worn: [
    tentacle(-1, -22, 'tail2'),
    tentacle(1, 22, 'tail3'),
    tentacle(-1, -14, 'armL2'),
    tentacle(1, 14, 'armR2'),
    onHead('crown', 56, 0, -56),
    inHand('trident-emblem', 62, 0),
  ],
};

/**
 * The guardians of the last level of each island. They are shown at half their size or less, from the top of their box.
 */
export const bosses = (): Record<string, Figure> =>
  Object.fromEntries(
    Object.entries({
      Shuren: tree,
      Jiqiren: robot,
      Shouren: yeti,
      Shuangtouren: twins,
      Bawanglong: rex,
      Zhangyu: squid,
    }).map(([name, boss]) => [
      name,
      creature({ ...boss, size: 2.4, facing: 'left', feetAt: 400 }, { idle, skill: stomp }),
    ]),
  );
