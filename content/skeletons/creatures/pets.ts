/*
 * Builds three pets in six stages each by joining what stays the same for a pet with what a stage
 * adds. STAGES ties the fox, tiger and dragon constants to their lists of stages. `pets` spreads
 * pet, stage and the entry of BUILDS at the same position into `creature`, so the place in a list
 * decides both the number in the name and the proportions of the body. `storyPets` takes the first
 * stage of each, with a size of its own and two moves.
 */
import { fade, tag } from '../../art/drawing';
import type { Eyes } from '../faces';
import type { Figure, Part } from '../figure';
import { type Build, type Creature, creature, type Worn } from '../rigs/creature';
import { hurt, idle, leap, run, show } from '../rigs/creatureMoves';
import { crest, eggShell, gown, halo, mane, mark, ruff } from './growth';
import { dragonHead, foxHead, tigerHead } from './heads';
import { bushyTail } from './tails';
import { armour, cape, inHand, onHead, scarf, shield, skinWings, wings, witchHat } from './wardrobe';

/**
 * Leaves out what changes from stage to stage, so the compiler refuses those fields on a pet
 * constant.
 */
type Pet = Omit<Creature, 'size' | 'worn' | 'tails' | 'sign'>;

/** The game calls it "attack" when a pet is hit. */
const MOVES = { idle, skill: leap, attack: hurt, run, action: show };

/** The difference between one stage of a pet and the next. */
interface Stage {
  sign?: string;
  tails?: number;
  /**
   * The full outfit of a stage, not an addition to the one before: what a pet keeps, such as the
   * tiger's shield, is listed again each time.
   */
  worn: Worn[];
}

/** From a cub that is nearly all head to a proud grown one. */
export const BUILDS: (Build & { size: number })[] = [
  { size: 0.84, tall: 0.72, head: 1.02, arms: 46 },
  { size: 0.9, tall: 0.86, head: 0.99, arms: 36 },
  { size: 0.97, tall: 1, head: 0.96, arms: 28 },
  { size: 1.04, tall: 1.14, head: 0.93, arms: 26 },
  { size: 1.1, tall: 1.26, head: 0.9, arms: 24 },
  { size: 1.16, tall: 1.38, head: 0.88, arms: 22 },
];

/**
 * The eyes mirror each other about x = 16, 5.2 to either side. The tiger and the dragon keep this
 * symmetry with 5.3 and 5.4.
 */
const foxEyes: Eyes = {
  at: [
    [10.8, 16.8],
    [21.2, 16.8],
  ],
  size: 3.1,
  iris: '#ff6fae',
};

const foxFur: [string, string] = ['#ffb3a4', '#f0708c'];

const fox: Pet = {
  head: foxHead(foxFur, ['#ffffff', '#ffe6ee'], '#8f3557'),
  eyes: foxEyes,
  fur: foxFur,
  belly: '#fff1f6',
  tail: bushyTail(foxFur, '#fff1f6'),
};

const tigerEyes: Eyes = {
  at: [
    [10.7, 16.4],
    [21.3, 16.4],
  ],
  size: 3.1,
  iris: '#ff9a2e',
};

/**
 * `striped` is called while the module loads, although it stands further down. That works because
 * a function declaration is hoisted; as a const arrow function it would have to move above this
 * line.
 */
const tiger: Pet = {
  head: tigerHead(['#ffd45e', '#f7a52a'], ['#fffdf0', '#ffeec4'], '#6a4030'),
  eyes: tigerEyes,
  fur: ['#ffd45e', '#f29a1f'],
  belly: '#fff6d0',
  tail: striped(),
};

const dragonEyes: Eyes = {
  at: [
    [10.6, 15.4],
    [21.4, 15.4],
  ],
  size: 3.1,
  iris: '#3fd0ff',
};

const scales: [string, string] = ['#a9e6ff', '#3f94e6'];

/**
 * The greens of the spikes are the values of FINS, written out. FINS is a const declared below,
 * and reading it in the `dragonHead` call would throw as the module loads.
 */
const dragon: Pet = {
  head: dragonHead(scales, ['#fff3c9', '#f0b64a'], ['#8ff0d8', '#2fb7b0']),
  eyes: dragonEyes,
  fur: ['#8fd8ff', '#3f94e6'],
  belly: '#eafaff',
  tail: {
    box: [-76, -46, 86, 62],
    // SVG paints in the order of the string: the point at the end lies under the tail, the spikes
    // on the back lie over it.
    draw: () =>
      tag('path', { d: 'M-58 -26 L-74 -44 L-48 -40 Z', fill: fade(['#8ff0d8', '#2fb7b0']) }) +
      tag('path', { d: 'M6 12 C-24 20 -56 6 -66 -36 C-48 -16 -22 -16 8 -16 Z', fill: fade(scales) }) +
      tag('path', { d: 'M-14 -15 l-8 -10 l-6 8 l-10 -9 l-3 7', fill: fade(['#8ff0d8', '#2fb7b0']) }),
  },
};

/**
 * One curve is stroked twice, whole in the fur colour and then dashed in brown; a short third path
 * colours the tip. The dashes read 0 on, 16 off, then 7 on and 12 off, so stripes lie at 16 to 23,
 * 35 to 42 and 54 to 61 along the curve. The last gap of 100 makes the pattern 161 long, more than
 * the curve, so it doesn't start again.
 */
function striped(): Part {
  const way = 'M4 4 C-22 8 -44 -2 -46 -26 C-47 -42 -58 -46 -62 -38';
  const line = { d: way, fill: 'none', 'stroke-linecap': 'round' };
  return {
    box: [-76, -56, 92, 76],
    // The stripes need butt ends, set after the spread so that they win over the round ones. Round
    // ends at a width of 16 would lengthen a dash from 7 to 23 and close the gaps of 12.
    draw: () =>
      tag('path', { ...line, stroke: '#f5aa30', 'stroke-width': 16 }) +
      tag('path', {
        ...line,
        stroke: '#5a3a2a',
        'stroke-width': 16,
        'stroke-linecap': 'butt',
        'stroke-dasharray': '0 16 7 12 7 12 7 100',
      }) +
      tag('path', {
        d: 'M-54 -45 Q-58 -47 -62 -38',
        fill: 'none',
        stroke: '#5a3a2a',
        'stroke-width': 16,
        'stroke-linecap': 'round',
      }),
  };
}

const PINK: [string, string] = ['#ffd0e6', '#f25f9c'];

const PURPLE: [string, string] = ['#b58cf5', '#6a3fc4'];

const RED: [string, string] = ['#ff7a6a', '#c22f3f'];

const BLUE: [string, string] = ['#7fc8ff', '#2f6fd6'];

const SILVER: [string, string] = ['#ffffff', '#a9bdd2'];

const GOLD: [string, string] = ['#fff3b0', '#ffb62e'];

/**
 * The cast is needed because an array inside an object literal is typed as string[], while `wings`
 * asks for a pair. GOLD is declared as a pair, so GOLD_WINGS does without.
 */
const WHITE_WINGS = { fill: ['#ffffff', '#ffd3ea'] as [string, string], edge: '#f08fbd' };

const GOLD_WINGS = { fill: GOLD, edge: '#c98a1a' };

const CREAM: [string, string] = ['#ffffff', '#ffdfe9'];

const GOLDEN_FUR: [string, string] = ['#ffb347', '#d9701f'];

const FINS: [string, string] = ['#8ff0d8', '#2fb7b0'];

/**
 * The key and the position make the name: the fourth entry of `leidian` is leidian04, built with
 * BUILDS[3]. BUILDS has six entries, so a seventh stage needs a seventh build, or reading its size
 * throws. The `...[ ]` groups inside `worn` flatten into one list and carry no meaning of their
 * own.
 */
const STAGES: Record<string, { pet: Pet; stages: Stage[] }> = {
  huli: {
    pet: fox,
    stages: [
      { worn: [eggShell(['#fff2f8', '#ffa6cb'], '#f2679c')] },
      { sign: 'cherry-blossom', worn: [onHead('cherry-blossom', 38, 33, -30)] },
      {
        tails: 2,
        worn: [
          mark('cherry-blossom'),
          ruff(CREAM),
          scarf(PINK),
          inHand('tulip', 46, 20),
          onHead('cherry-blossom', 38, 33, -30),
        ],
      },
      {
        tails: 3,
        worn: [
          ...[cape(PURPLE), ruff(CREAM, 1.06), scarf(PURPLE)],
          ...[witchHat(PURPLE, '#ffd76a'), inHand('magic-wand', 64, 0)],
        ],
      },
      {
        tails: 4,
        worn: [
          ...[wings(WHITE_WINGS, 0.98), gown(['#ffffff', '#ffc3dc'], '#f08fbd'), ruff(CREAM, 1.1)],
          ...[mark('cherry-blossom'), onHead('glowing-star', 48, 0, -42), inHand('magic-wand', 68)],
        ],
      },
      {
        tails: 5,
        worn: [
          ...[halo(['#fff3b0', '#ffc93a']), wings(GOLD_WINGS, 1.05), gown(['#fff6d8', '#ff9cc4'], '#ffb62e')],
          ...[armour(['#fff', '#ffc3dc'], '#e0719c', '#ff4f93'), mark('cherry-blossom', 26)],
          ...[onHead('crown', 62, 0, -34), inHand('magic-wand', 84)],
        ],
      },
    ],
  },
  leidian: {
    pet: tiger,
    stages: [
      { worn: [eggShell(['#fffef2', '#ffe08a'], '#f58a1f', 0.94, -38)] },
      { sign: 'high-voltage', worn: [onHead('high-voltage', 40, 0, -46)] },
      { worn: [mane(GOLDEN_FUR, 0.9), mark('high-voltage', 28, -36), scarf(BLUE), shield(46)] },
      {
        worn: [
          ...[cape(RED), mane(GOLDEN_FUR), scarf(RED), mark('high-voltage', 28, -36)],
          ...[shield(50), inHand('hammer', 56, 90)],
        ],
      },
      {
        worn: [
          ...[wings({ fill: ['#ffffff', '#ffe27a'], edge: '#e0a020' }, 0.98), mane(GOLDEN_FUR, 1.06)],
          ...[armour(['#9fc8ff', '#3f6fe0'], '#24449c', '#ffd23a'), onHead('high-voltage', 58, 0, -44)],
          ...[shield(54), inHand('hammer', 62, 90)],
        ],
      },
      {
        worn: [
          ...[
            halo(['#fff3b0', '#ffc93a']),
            wings({ fill: SILVER, edge: '#5f7896' }, 1.05),
            mane(GOLDEN_FUR, 1.08),
          ],
          ...[armour(SILVER, '#5f7896', '#ffb300'), mark('high-voltage', 28, -34)],
          ...[onHead('crown', 62, 0, -44), shield(58), inHand('hammer', 70, 90)],
        ],
      },
    ],
  },
  long: {
    pet: dragon,
    stages: [
      { worn: [eggShell(['#ecfcff', '#7cc6f8'], '#3f94e6', 0.86, -36)] },
      { sign: 'droplet', worn: [onHead('spiral-shell', 36, 0, -42)] },
      {
        worn: [
          ...[skinWings({ fill: ['#b9f3ff', '#4aa8ee'], edge: '#2a6cc0' }, 0.66), crest(FINS, 0.86)],
          ...[mark('droplet', 26), scarf(['#ffe08a', '#f59a2a'])],
        ],
      },
      {
        worn: [
          ...[cape(BLUE), crest(FINS, 0.94), scarf(BLUE)],
          ...[onHead('gem-stone', 42, 0, -46), inHand('trident-emblem', 62, 0)],
        ],
      },
      {
        worn: [
          ...[skinWings({ fill: ['#b9f3ff', '#4aa8ee'], edge: '#2a6cc0' }, 0.98), crest(FINS, 1.02)],
          ...[armour(['#c8fff0', '#3fb7b0'], '#1f7f88', '#ffd23a'), onHead('glowing-star', 48, 0, -46)],
          inHand('trident-emblem', 70),
        ],
      },
      {
        worn: [
          ...[
            halo(['#d8f8ff', '#5fc8f5']),
            skinWings({ fill: SILVER, edge: '#4a78b8' }, 1.05),
            crest(['#e6f6ff', '#6fa6dc'], 1.08),
          ],
          ...[armour(SILVER, '#4a78b8', '#2f9cff'), mark('droplet', 26)],
          ...[onHead('crown', 62, 0, -46), inHand('trident-emblem', 80)],
        ],
      },
    ],
  },
};

/** The three friends in their six stages: "huli01" to "long06". */
export const pets = (): Record<string, Figure> =>
  Object.fromEntries(
    Object.entries(STAGES).flatMap(([name, { pet, stages }]) =>
      stages.map((stage, i) => [
        `${name}0${i + 1}`,
        creature({ ...pet, ...stage, build: BUILDS[i], size: BUILDS[i].size }, MOVES),
      ]),
    ),
  );

/** The youngest pets once more, for scenes that show them at a third of their size. */
export const storyPets = (): Record<string, Figure> =>
  Object.fromEntries(
    Object.entries(STAGES).map(([name, { pet, stages }]) => [
      `${name}01`,
      creature({ ...pet, ...stages[0], build: BUILDS[0], size: 2.6 }, { idle, skill: leap }),
    ]),
  );
