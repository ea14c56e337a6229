import { COATS } from '../../art/coats';
import { creatures, monsterFigure } from '../../tables/monsters';
import type { Figure } from '../figure';
import { critter } from '../rigs/critter';
import { EYES } from './animals';

export const monsterOf = (island: number, pic: string): Figure =>
  critter({ pic, look: COATS[island - 1].look, eyes: EYES[pic] });

/** Each kind in the colours of each island. */
export const monsters = (): Record<string, Figure> =>
  Object.fromEntries(
    COATS.flatMap((_, i) => creatures.map(({ pic }) => [monsterFigure(i + 1, pic), monsterOf(i + 1, pic)])),
  );
