import { fade, tag } from '../../art/drawing';
import type { Look } from '../../art/emoji';
import { type Eyes, head } from '../faces';
import type { Figure, Part } from '../figure';
import { type Creature, creature, HEAD, type Worn } from '../rigs/creature';
import { hurt, idle, stomp } from '../rigs/creatureMoves';
import { EYES } from './animals';
import { noTail } from './tails';
import { inHand, onHead, scarf, shield, skinWings } from './wardrobe';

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

/** A body under a head that we have drawn. */
export const withHead = (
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

/** A round head with pointed ears and a long nose. */
function goblin(light: string, skin: string, edge: string): Part {
  const outlined = { stroke: edge, 'stroke-width': 2.6, 'stroke-linejoin': 'round' };
  const ear = (side: 1 | -1) =>
    tag('path', {
      ...{ d: 'M34 -16 C46 -34 58 -38 63 -37 C62 -14 54 6 38 12 Z', transform: `scale(${side} 1)` },
      ...{ fill: skin, ...outlined },
    });
  const draw = () =>
    [
      ear(-1),
      ear(1),
      tag('path', {
        ...{
          d: 'M0 -52 C32 -52 46 -28 44 2 C42 34 26 53 0 53 C-26 53 -42 34 -44 2 C-46 -28 -32 -52 0 -52 Z',
        },
        fill: fade([light, skin]),
        ...outlined,
      }),
      tag('path', {
        ...{ d: 'M-14 1 C-6 -9 18 -7 46 4 C62 8 61 22 50 21 C34 20 16 27 -4 25 C-17 23 -20 9 -14 1 Z' },
        ...{ fill: light, ...outlined },
      }),
      tag('ellipse', { cx: 12, cy: 3, rx: 8, ry: 2.6, fill: '#ffffff', opacity: 0.7 }),
      tag('path', {
        ...{ d: 'M-14 43 Q0 30 14 42', fill: 'none' },
        ...{ stroke: '#9a2436', 'stroke-width': 7, 'stroke-linecap': 'round' },
      }),
    ].join('');
  return { box: [-66, -66, 132, 132], draw };
}

export const STEEL: Colors = ['#eef4fb', '#93a5bd'];

/** As broad as its owner's face, and held on the side to which nobody looks. */
const axe: Worn = {
  ...{ name: 'shield', on: 'armL', x: -6, y: 30 },
  part: {
    box: [-110, -130, 150, 150],
    draw: () =>
      // The arm comes before the body, so that it is seen to hold the axe.
      tag('path', {
        ...{ d: 'M9 -25 Q2 -14 0 -4', fill: 'none', stroke: '#8fc65a' },
        ...{ 'stroke-width': 22, 'stroke-linecap': 'round' },
      }) +
      tag(
        'g',
        { transform: 'scale(-.85 .85) rotate(20)', 'stroke-width': 2.6, 'stroke-linejoin': 'round' },
        tag('rect', { x: -5, y: -96, width: 10, height: 108, rx: 5, fill: '#9a6236', stroke: '#6b3d1c' }),
        tag('path', {
          d: 'M-7 -88 C14 -90 32 -100 42 -112 C60 -88 60 -54 42 -30 C32 -42 14 -52 -7 -54 Z',
          ...{ fill: fade(STEEL), stroke: '#62748c' },
        }),
        tag('path', {
          ...{ d: 'M42 -112 C60 -88 60 -54 42 -30 C50 -54 50 -88 42 -112 Z', fill: '#ffffff', opacity: 0.75 },
        }),
        // The fist around it.
        tag('path', {
          ...{
            d: 'M-17 -14 C-12 -24 8 -24 13 -14 C16 -2 8 8 -3 8 C-14 8 -20 -2 -17 -14 Z M-12 -7 H6 M-12 0 H5',
          },
          ...{ fill: '#8fc65a', stroke: '#6f9f3c' },
        }),
      ),
  },
};

/** Breaks the flat top of a goblin's head. */
const tuft: Worn = {
  ...onHead('goblin', 60, 0, -25),
  part: {
    box: [-36, -34, 72, 68],
    draw: () =>
      tag('path', {
        ...{
          d: 'M-34 18 C-34 -4 -24 -14 -16 -18 C-14 -12 -10 -12 -6 -30 C0 -18 6 -18 12 -28 C14 -16 34 -8 34 18 C22 4 10 12 0 4 C-10 12 -22 4 -34 18 Z',
        },
        ...{ fill: '#3f6d2a', stroke: '#2f5420', 'stroke-width': 2.6, 'stroke-linejoin': 'round' },
      }),
  },
};

const GREEN: Colors = ['#a9d86a', '#5f9a3a'];

export const LAVA: Colors = ['#ff9a5a', '#c9402f'];

/** Monsters of the word books. Those that the game mirrors look to the right. */
const BOOK: Record<string, Creature> = {
  10006: beast('lion', ['#ffd07a', '#d98a2e'], '#fff0cf', {
    facing: 'left',
    tail: tail(['#c98a5a', '#8a4f2e'], '#e0492f'),
    worn: [skinWings({ fill: LAVA, edge: '#8f2418' })],
  }),
  10009: beast('goblin', GREEN, '#e6f5c0', {
    ...{ head: goblin('#d2f59a', '#a4d65e', '#6f9f3c'), facing: 'left', tail: noTail },
    worn: [axe, tuft, scarf(['#c98a5a', '#8a4f2e'])],
  }),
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
  10121: beast('goblin', ['#a9c4ff', '#4f74d8'], '#fff0c0', {
    head: goblin('#d3e2ff', '#94b4f8', '#5f80cc'),
    worn: [inHand('money-bag', 58, 0, 12, 20), onHead('top-hat', 58, 0, -50)],
  }),
};

export const bookMonsters = (): Record<string, Figure> =>
  Object.fromEntries(
    Object.entries(BOOK).map(([id, monster]) => [
      id,
      creature({ ...monster, size: 2.3 }, { idle, atk1: stomp, hit: hurt }),
    ]),
  );
