import { fade, tag } from '../../art/drawing';
import type { Eyes } from '../faces';
import type { Figure, Part } from '../figure';
import { type Creature, creature, type Worn } from '../rigs/creature';
import { hurt, idle, leap, run, show } from '../rigs/creatureMoves';
import { dragonHead, foxHead, tigerHead } from './heads';
import { bushyTail } from './tails';
import { armour, cape, inHand, onHead, scarf, shield, skinWings, wings, witchHat } from './wardrobe';

type Pet = Omit<Creature, 'size' | 'worn' | 'tails' | 'sign'>;

/** The game calls it "attack" when a pet is hit. */
const MOVES = { idle, skill: leap, attack: hurt, run, action: show };

/** What makes the difference between one stage of a pet and the next. */
interface Stage {
  sign?: string;
  tails?: number;
  worn: Worn[];
}

/** Each stage is a little larger than the one before. */
export const SIZES = [0.86, 0.92, 0.98, 1.04, 1.1, 1.16];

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

const dragon: Pet = {
  head: dragonHead(scales, ['#fff3c9', '#f0b64a'], ['#8ff0d8', '#2fb7b0']),
  eyes: dragonEyes,
  fur: ['#8fd8ff', '#3f94e6'],
  belly: '#eafaff',
  tail: {
    box: [-76, -46, 86, 62],
    draw: () =>
      tag('path', { d: 'M-58 -26 L-74 -44 L-48 -40 Z', fill: fade(['#8ff0d8', '#2fb7b0']) }) +
      tag('path', { d: 'M6 12 C-24 20 -56 6 -66 -36 C-48 -16 -22 -16 8 -16 Z', fill: fade(scales) }) +
      tag('path', { d: 'M-14 -15 l-8 -10 l-6 8 l-10 -9 l-3 7', fill: fade(['#8ff0d8', '#2fb7b0']) }),
  },
};

function striped(): Part {
  const way = 'M4 4 C-22 8 -44 -2 -46 -26 C-47 -42 -58 -46 -62 -38';
  const line = { d: way, fill: 'none', 'stroke-linecap': 'round' };
  return {
    box: [-76, -56, 92, 76],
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

const WHITE_WINGS = { fill: ['#ffffff', '#ffd3ea'] as [string, string], edge: '#f08fbd' };

const GOLD_WINGS = { fill: GOLD, edge: '#c98a1a' };

const STAGES: Record<string, { pet: Pet; stages: Stage[] }> = {
  huli: {
    pet: fox,
    stages: [
      { worn: [onHead('seedling', 36, 0, -34)] },
      { sign: 'cherry-blossom', worn: [onHead('cherry-blossom', 34, 33, -30)] },
      { sign: 'cherry-blossom', tails: 2, worn: [scarf(PINK), onHead('tulip', 40, 0, -32)] },
      {
        tails: 3,
        worn: [cape(PURPLE), scarf(PURPLE), witchHat(PURPLE, '#ffd76a'), inHand('magic-wand', 60, 0)],
      },
      {
        tails: 4,
        worn: [wings(WHITE_WINGS), scarf(PINK), onHead('glowing-star', 46, 0, -44), inHand('magic-wand', 60)],
      },
      {
        tails: 5,
        worn: [
          wings(GOLD_WINGS, 1.1),
          armour(['#fff', '#ffc3dc'], '#e0719c', '#ff4f93'),
          onHead('crown', 54, 0, -36),
          inHand('magic-wand', 66),
        ],
      },
    ],
  },
  leidian: {
    pet: tiger,
    stages: [
      { worn: [onHead('seedling', 36, 0, -46)] },
      { sign: 'high-voltage', worn: [onHead('high-voltage', 34, 0, -48)] },
      { sign: 'high-voltage', worn: [scarf(BLUE), shield()] },
      {
        worn: [cape(RED), scarf(RED), onHead('high-voltage', 44, 0, -46), shield(), inHand('hammer', 50, 40)],
      },
      {
        worn: [
          wings({ fill: ['#ffffff', '#ffe27a'], edge: '#e0a020' }),
          scarf(BLUE),
          onHead('glowing-star', 46, 0, -46),
          shield(48),
          inHand('hammer', 54, 40),
        ],
      },
      {
        worn: [
          wings({ fill: SILVER, edge: '#5f7896' }, 1.1),
          armour(SILVER, '#5f7896', '#ffb300'),
          onHead('crown', 54, 0, -46),
          shield(50),
          inHand('hammer', 60, 40),
        ],
      },
    ],
  },
  long: {
    pet: dragon,
    stages: [
      { worn: [onHead('seedling', 34, 0, -50)] },
      { sign: 'droplet', worn: [] },
      { sign: 'droplet', worn: [scarf(['#ffe08a', '#f59a2a']), onHead('spiral-shell', 34, 0, -44)] },
      { worn: [cape(BLUE), scarf(BLUE), onHead('gem-stone', 36, 0, -48), inHand('trident-emblem', 58, 0)] },
      {
        worn: [
          skinWings({ fill: ['#b9f3ff', '#4aa8ee'], edge: '#2a6cc0' }),
          scarf(RED),
          onHead('glowing-star', 46, 0, -48),
          inHand('trident-emblem', 62),
        ],
      },
      {
        worn: [
          skinWings({ fill: SILVER, edge: '#4a78b8' }, 1.1),
          armour(SILVER, '#4a78b8', '#2f9cff'),
          onHead('crown', 54, 0, -48),
          inHand('trident-emblem', 68),
        ],
      },
    ],
  },
};

/** The three friends in their six stages: "huli01" to "long06". */
export const pets = (): Record<string, Figure> =>
  Object.fromEntries(
    Object.entries(STAGES).flatMap(([name, { pet, stages }]) =>
      stages.map((stage, i) => [`${name}0${i + 1}`, creature({ ...pet, ...stage, size: SIZES[i] }, MOVES)]),
    ),
  );

/** The youngest ones once more, for scenes that show them at a third of their size. */
export const storyPets = (): Record<string, Figure> =>
  Object.fromEntries(
    Object.entries(STAGES).map(([name, { pet, stages }]) => [
      `${name}01`,
      creature({ ...pet, ...stages[0], size: 2.6 }, { idle, skill: leap }),
    ]),
  );
