import { tag } from '../../art/drawing';
import type { Look } from '../../art/emoji';
import { type Eyes, head } from '../faces';
import type { Figure, Part } from '../figure';
import { type Creature, creature, HEAD } from '../rigs/creature';
import { die, flee, hurt, idle, run, stomp } from '../rigs/creatureMoves';
import { EYES } from './animals';
import { clownHead, dragonHead, rexHead } from './heads';
import { noTail } from './tails';
import { armour, cape, inHand, onHead, scarf, shield, skinWings, wings } from './wardrobe';

type Colors = [string, string];

const tail = (colors: Colors, tip: string): Part => ({
  box: [-84, -64, 96, 82],
  draw: () =>
    tag('path', {
      d: 'M4 6 C-30 14 -58 0 -60 -30',
      fill: 'none',
      stroke: colors[1],
      'stroke-width': 15,
      'stroke-linecap': 'round',
    }) + tag('path', { d: 'M-60 -24 Q-80 -34 -68 -60 Q-56 -50 -48 -34 Z', fill: tip }),
});

const TAILLESS = ['bear', 'alien', 'ghost', 'cupcake', 'robot'];

/** A body under an animal's face. */
export function beast(
  pic: string,
  fur: Colors,
  belly: string,
  more: Partial<Creature> = {},
  look?: Look,
): Creature {
  const eyes = EYES[pic] as Eyes;
  return {
    head: head(pic, HEAD, eyes, look),
    eyes,
    fur,
    belly,
    tail: TAILLESS.includes(pic) ? noTail : tail(fur, fur[0]),
    ...more,
  };
}

const withHead = (
  drawn: Part,
  fur: Colors,
  belly: string,
  iris: string,
  worn: Creature['worn'],
): Creature => ({
  head: drawn,
  eyes: {
    at: [
      [10.5, 14],
      [21.5, 14],
    ],
    size: 3,
    iris,
  },
  fur,
  belly,
  tail: tail(fur, '#ffd76a'),
  worn,
});

const GREEN: Colors = ['#a9d86a', '#5f9a3a'];

const STEEL: Colors = ['#eef4fb', '#93a5bd'];

const LAVA: Colors = ['#ff9a5a', '#c9402f'];

/** Monsters of the word books. Those that the game mirrors look to the right. */
const BOOK: Record<string, Creature> = {
  10006: beast('lion', ['#ffd07a', '#d98a2e'], '#fff0cf', {
    facing: 'left',
    tail: tail(['#c98a5a', '#8a4f2e'], '#e0492f'),
    worn: [skinWings({ fill: LAVA, edge: '#8f2418' })],
  }),
  10009: beast(
    'goblin',
    GREEN,
    '#e6f5c0',
    { facing: 'left', worn: [inHand('axe', 76, 30), scarf(['#c98a5a', '#8a4f2e'])] },
    { hue: 110, light: 1.35 },
  ),
  10018: beast(
    'bear',
    ['#b6d0a8', '#6f9a7a'],
    '#e8d0b0',
    { worn: [onHead('adhesive-bandage', 44, 26, -26, 20), scarf(['#d0a0e0', '#8a5cb0'])] },
    { light: 1.35, glass: ['#c4e8a8', 0.6] },
  ),
  10024: beast(
    'ogre',
    ['#b88a6a', '#7a4f3a'],
    '#ead0b0',
    { worn: [inHand('bone', 70, 20), shield(50)] },
    { light: 1.5, glass: ['#b0805a', 0.7] },
  ),
  10053: {
    ...beast(
      'robot',
      ['#d8f4ff', '#6fb8e6'],
      '#3f6a90',
      { sign: 'gem-stone', worn: [onHead('gem-stone', 46, 0, -52)] },
      { glass: ['#8fdcff', 0.55] },
    ),
  },
  10093: beast(
    'ogre',
    ['#dff4ff', '#7fb8e0'],
    '#f3fbff',
    { worn: [onHead('snowflake', 44, 0, -46), inHand('ice', 54)] },
    { light: 2, glass: ['#a8dcff', 0.85] },
  ),
  10121: beast(
    'goblin',
    ['#a9c4ff', '#4f74d8'],
    '#fff0c0',
    { worn: [inHand('money-bag', 66), onHead('top-hat', 58, 0, -50)] },
    { hue: 215, light: 1.5 },
  ),
};

/** The nine that all players fight together. The first and the fourth run, the others escape. */
const WORLD: Record<string, { scale: number; runs?: boolean; creature: Creature }> = {
  boss_ztfs: {
    scale: 0.5,
    runs: true,
    creature: beast(
      'pig-face',
      ['#d08a6a', '#8f4f3a'],
      '#ffd8c0',
      { worn: [inHand('trident-emblem', 74), armour(STEEL, '#5f7896', '#e0492f')] },
      { glass: ['#c98060', 0.5] },
    ),
  },
  boss_dx: {
    scale: 0.6,
    creature: beast('cupcake', ['#ffd0e4', '#f27fb0'], '#fff6e0', {
      sign: 'candy',
      worn: [onHead('cherries', 50, 0, -46), inHand('lollipop', 70)],
    }),
  },
  boss_my: {
    scale: 0.5,
    creature: beast(
      'bear',
      ['#d8b8ff', '#9a6be0'],
      '#f4e8ff',
      { worn: [cape(['#ff9a8a', '#c9402f']), scarf(['#ffd76a', '#e09a2e'])] },
      { light: 1.3, glass: ['#b48cf0', 0.65] },
    ),
  },
  boss_wg: {
    scale: 0.6,
    runs: true,
    creature: withHead(rexHead(LAVA, ['#6a4f5a', '#3f2f3a']), LAVA, '#ffd76a', '#ffd23a', [
      onHead('fire', 56, 0, -50),
    ]),
  },
  boss_hyl: {
    scale: 0.5,
    creature: withHead(
      dragonHead(['#ffb08a', '#e0492f'], ['#fff3c9', '#f0b64a'], ['#ffd76a', '#ff8a2e']),
      LAVA,
      '#fff0c0',
      '#ffb02e',
      [skinWings({ fill: ['#ffb14a', '#e0492f'], edge: '#8f2418' }, 1.1), onHead('crown', 54, 0, -48)],
    ),
  },
  boss_xc: {
    scale: 0.5,
    creature: {
      ...withHead(clownHead(['#ffb04a', '#ff6f61']), ['#ff9ac4', '#8a5cf0'], '#fff6c0', '#8a5cf0', [
        onHead('party-popper', 50, 30, -40),
        inHand('balloon', 74),
      ]),
      sign: 'balloon',
      tail: noTail,
    },
  },
  boss_bsz: {
    scale: 0.6,
    creature: beast(
      'alien',
      ['#9fd8ff', '#3f7fd0'],
      '#e6f6ff',
      { sign: 'ringed-planet', worn: [inHand('water-pistol', 60)] },
      { glass: ['#5fa8f5', 0.8] },
    ),
  },
  boss_sn: {
    scale: 0.5,
    creature: beast(
      'ghost',
      ['#c9d8ff', '#6f7fe0'],
      '#eef2ff',
      { worn: [wings({ fill: ['#dfe6ff', '#8f9cf0'], edge: '#5f6bc4' }), inHand('crystal-ball', 56)] },
      { glass: ['#8f9cf5', 0.6] },
    ),
  },
  boss_stg: {
    scale: 0.5,
    creature: beast(
      'lion',
      ['#a79ae0', '#5f52a8'],
      '#ffe9b0',
      {
        worn: [
          cape(['#ffd76a', '#b8780f']),
          armour(['#fff0a8', '#ffb62e'], '#8a5a14', '#e0492f'),
          onHead('crown', 56, 0, -46),
        ],
      },
      { light: 1.35, glass: ['#9a86f0', 0.62] },
    ),
  },
};

export const bookMonsters = (): Record<string, Figure> =>
  Object.fromEntries(
    Object.entries(BOOK).map(([id, monster]) => [
      id,
      creature({ ...monster, size: 2.3 }, { idle, atk1: stomp, hit: hurt }),
    ]),
  );

export const worldBosses = (): Record<string, Figure> =>
  Object.fromEntries(
    Object.entries(WORLD).map(([name, { scale, runs, creature: boss }]) => [
      name,
      creature(
        { ...boss, size: 1.65 / scale, facing: 'left' },
        { idle, attack: stomp, hit: hurt, die, ...(runs ? { run } : { escape: flee }) },
      ),
    ]),
  );
