/*
 * Puts bodies under heads and gathers the monsters of the word books. `beast` starts from an emoji
 * face and looks its eyes up in EYES; `withHead` takes a drawn head and places the eyes itself.
 * Both return a plain Creature, so a caller can still change it before handing it to `creature`,
 * as `bookMonsters` does with the size.
 */
import { tag } from '../../art/drawing';
import type { Look } from '../../art/emoji';
import { type Eyes, head } from '../faces';
import type { Figure, Part } from '../figure';
import { type Creature, creature, HEAD } from '../rigs/creature';
import { hurt, idle, stomp } from '../rigs/creatureMoves';
import { EYES } from './animals';
import { crystalRobot } from './crystalRobot';
import { goblins } from './goblin';
import { lion } from './lion';
import { patchwork } from './patchwork';
import { noTail } from './tails';
import { inHand, onHead, shield } from './wardrobe';

type Colors = [string, string];

/**
 * The pointed tip is painted over the round end of the stroke at -60 -30.
 */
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

/**
 * Matched against the exact `pic`. A `tail` passed to `beast` in `more` still wins, since `more`
 * is spread last.
 */
const TAILLESS = ['bear', 'alien', 'ghost', 'cupcake', 'robot'];

/** A body under an animal's face. */
export function beast(
  pic: string,
  fur: Colors,
  belly: string,
  more: Partial<Creature> = {},
  look?: Look,
): Creature {
  // The cast checks nothing at run time, so a new `pic` needs its entry in EYES first.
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

export const STEEL: Colors = ['#eef4fb', '#93a5bd'];

export const LAVA: Colors = ['#ff9a5a', '#c9402f'];

/** Monsters of the word books. Those that the game mirrors look to the right. */
const BOOK: Record<string, Creature> = {
  10024: beast(
    'ogre',
    ['#b88a6a', '#7a4f3a'],
    '#ead0b0',
    { worn: [inHand('bone', 70, 20), shield(50)] },
    { light: 1.5, glass: ['#b0805a', 0.7] },
  ),
  10093: beast(
    'ogre',
    ['#dff4ff', '#7fb8e0'],
    '#f3fbff',
    { worn: [onHead('snowflake', 44, 0, -46), inHand('ice', 54)] },
    { light: 2, glass: ['#a8dcff', 0.85] },
  ),
};

/**
 * Where an id occurs twice the later entry wins, so `goblins` would replace one listed above it.
 */
export const bookMonsters = (): Record<string, Figure> => ({
  ...Object.fromEntries(
    Object.entries(BOOK).map(([id, monster]) => [
      id,
      creature({ ...monster, size: 2.3 }, { idle, atk1: stomp, hit: hurt }),
    ]),
  ),
  10006: lion(),
  10018: patchwork(),
  10053: crystalRobot(),
  ...goblins(),
});
