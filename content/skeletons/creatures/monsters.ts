import { COATS } from '../../art/coats';
import { tag } from '../../art/drawing';
import { inLook, type Look } from '../../art/emoji';
import { creatures, monsterFigure } from '../../tables/monsters';
import type { Figure, Part } from '../figure';
import { type Creature, creature } from '../rigs/creature';
import { hurt, idle, stomp } from '../rigs/creatureMoves';
import { critter } from '../rigs/critter';
import { EYES } from './animals';
import { LIMBS } from './limbs';
import { beast } from './rivals';
import { bushyTail, curl, noTail } from './tails';

const tusks: Part = {
  box: [-30, -12, 60, 24],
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
const BODIES: Record<string, [fur: [string, string], belly: string, more?: Partial<Creature>]> = {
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

export function monsterOf(island: number, pic: string): Figure {
  const { look } = COATS[island - 1];
  const body = BODIES[pic];
  if (!body) return critter({ pic, look, eyes: EYES[pic], limbs: LIMBS[pic] });
  const [fur, belly, more] = body;
  const standing = creature(beast(pic, fur, belly, { facing: 'left', size: 0.92, ...more }), {
    idle,
    attack: stomp,
    injury: hurt,
  });
  return coated(standing, look);
}

/** Two that the game always shows five times as large. */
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
