/*
 * Makes the figures of the monsters, one for each kind on each island, and two small dragons with
 * fixed colours. Kinds listed in `BODIES` get a body on the creature rig; the others become
 * critters made from their picture. Both take the same mix of colours, but a critter gets it as an
 * option, while a creature is finished first and then has its parts recoloured. The result is a
 * table from figure name to figure.
 */
import { COATS } from '../../art/coats';
import { tag } from '../../art/drawing';
import { inLook, type Look } from '../../art/emoji';
import { creatures, monsterFigure } from '../../tables/monsters';
import type { Figure, Part } from '../figure';
import { type Creature, creature } from '../rigs/creature';
import { hurt, idle, stomp } from '../rigs/creatureMoves';
import { critter } from '../rigs/critter';
import { EYES, FLIGHTS } from './animals';
import { LIMBS } from './limbs';
import { beast } from './rivals';
import { bushyTail, curl, noTail } from './tails';

const tusks: Part = {
  box: [-30, -12, 60, 24],
  // One tusk is drawn for the right side and mirrored by the scale.
  draw: () =>
    [-1, 1]
      .map((side) =>
        tag('path', {
          d: 'M12 6 Q24 6 25 -11 Q14 -8 12 6 Z',
          fill: '#fffbe8',
          stroke: '#d8c8a0',
          transform: `scale(${side} 1)`,
        }),
      )
      .join(''),
};

/** Kinds that the emoji set knows only by their faces: fur, belly, and what else they have. */
export const BODIES: Record<string, [fur: [string, string], belly: string, more?: Partial<Creature>]> = {
  frog: [['#7fe0a0', '#2fae72'], '#ffe08a', { tail: noTail }],
  'pig-face': [
    ['#ffb0c0', '#f06a90'],
    '#ffe0e6',
    { worn: [{ name: 'tusks', on: 'head', y: 20, part: tusks }], tail: curl('#f06a90') },
  ],
  raccoon: [['#c4c2cc', '#85808f'], '#efeef4', { tail: bushyTail(['#c4c2cc', '#85808f'], '#55505f') }],
  wolf: [['#b4b4b8', '#77777f'], '#ecebf2', { tail: bushyTail(['#b4b4b8', '#77777f'], '#ecebf2') }],
  goblin: [['#ff7a6a', '#d42f4a'], '#ffd9a0'],
  ogre: [['#a070c0', '#5f3a8a'], '#e8c8f0'],
};

/** Animals that are grey or brown by nature shine in colours of their own here. */
const BRIGHT: Record<string, Look> = {
  chipmunk: { colour: 1.4, light: 1.08 },
  snail: { hue: 285, colour: 1.35, light: 1.4 },
  hedgehog: { hue: 225, colour: 1.5, light: 1.3 },
  bat: { hue: 245, colour: 2, light: 1.35 },
  beaver: { hue: 350, colour: 1.8, light: 1.5 },
  spider: { light: 2.2, glass: ['#7a5cff', 0.5] },
  owl: { colour: 1.7, light: 1.4 },
  skunk: { light: 1.6, glass: ['#8a6cff', 0.5] },
  scorpion: { hue: 335, colour: 1.9, light: 1.6 },
  raccoon: { light: 1.1, glass: ['#5fc4ff', 0.45] },
  gorilla: { light: 1.7, glass: ['#5a8cff', 0.6] },
  badger: { light: 1.7, glass: ['#38c8b8', 0.55] },
  wolf: { light: 1.15, glass: ['#8aa0ff', 0.5] },
  rhinoceros: { light: 1.25, glass: ['#a88cff', 0.6] },
  shark: { light: 1.1, glass: ['#4ab4ff', 0.5] },
  mammoth: { hue: 355, colour: 1.6, light: 1.45 },
  'alien-monster': { colour: 1.8, light: 1.35 },
};

/**
 * Parts whose names begin with `eyes-` or `shadow` are passed on by `coated` as they are.
 */
const EYE_PARTS = /^(eyes-|shadow)/;

/** The whole figure in the colours of an island; its eyes keep their own. */
const coated = (figure: Figure, look: Look): Figure => ({
  ...figure,
  parts: Object.fromEntries(
    Object.entries(figure.parts).map(([name, part]) => [
      name,
      EYE_PARTS.test(name) ? part : { ...part, draw: () => inLook(look, part.draw()) },
    ]),
  ),
});

/**
 * `island` counts from 1, and `COATS` must have an entry for it: for 0 or a number past the end,
 * reading `look` throws.
 */
export function monsterOf(island: number, pic: string): Figure {
  // The island's coat is spread last and wins field by field. A chipmunk keeps its `colour` of 1.4
  // unless the coat sets `colour` too. Kinds without an entry in `BRIGHT`, such as the frog, just
  // take the coat.
  const look = { ...BRIGHT[pic], ...COATS[island - 1].look };
  const body = BODIES[pic];
  if (!body) return critter({ pic, look, eyes: EYES[pic], limbs: LIMBS[pic], flight: FLIGHTS[pic] });
  const [fur, belly, more] = body;
  // `more` comes last, so a kind can replace the facing and size set here as well as add a tail or
  // tusks. Goblin and ogre have none, and spreading undefined adds nothing.
  const standing = creature(beast(pic, fur, belly, { facing: 'left', size: 0.92, ...more }), {
    idle,
    attack: stomp,
    injury: hurt,
  });
  // The colours are laid over the drawn parts, so fur, belly and tusks all change, not only the
  // two fur tones given above.
  return coated(standing, look);
}

/** Two monsters that the game always shows five times as large. */
const small = (look: Look) =>
  critter({ pic: 'dragon', look, eyes: EYES.dragon, limbs: LIMBS.dragon, size: 0.2 });

/** Each kind in the colours of each island. */
export const monsters = (): Record<string, Figure> => ({
  ...Object.fromEntries(
    COATS.flatMap((_, i) => creatures.map(({ pic }) => [monsterFigure(i + 1, pic), monsterOf(i + 1, pic)])),
  ),
  '02hongyilong': small({ glass: ['#ff5a4a', 0.7] }),
  '03huangyilong': small({ glass: ['#ffc52e', 0.7] }),
});
