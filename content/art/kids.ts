import type { Suit } from '../../src/core/tables/dressData';
import { type Figure, portrait } from '../skeletons/figure';
import { faceParts } from '../skeletons/roles/kidFaces';
import { dressedRoles } from '../skeletons/roles/roles';
import { group } from './drawing';

interface Kid {
  figure: string;
  color: string;
  iris: string;
}

/** The three roles that a player can be. */
export const KIDS: Record<string, Kid> = {
  101: { figure: 'RWQB03', color: '#7fd6ff', iris: '#4f9cf0' },
  102: { figure: 'RWQB01', color: '#ff9fc0', iris: '#e05fa8' },
  103: { figure: 'RWQB02', color: '#a6e86a', iris: '#5fbf4a' },
};

const EMPTY_HANDS = { blink: null, book: null, letter0: null, letter1: null, letter2: null };
/** The height of a figure from its feet to its hair. */
const HIGH = 565;

let figures: Record<string, Figure> | undefined;

function figureOf({ figure }: Kid, hair?: Suit) {
  if (hair) return dressedRoles(hair)[figure];
  figures ??= dressedRoles();
  return figures[figure];
}

/** A child that stands at x, y. */
export const kid = (who: Kid, x: number, y: number, height: number) =>
  group({ x, y, scale: height / HIGH }, portrait(figureOf(who), EMPTY_HANDS));

/** The head alone, with its middle at x, y, in one of its six moods. */
export function kidFace(who: Kid, x: number, y: number, size: number, mood = 'changtai', hair?: Suit) {
  const figure = figureOf(who, hair);
  const places = figure.places.filter(({ bone = '' }) => bone === 'head' || bone === 'back');
  const parts = { ...figure.parts, ...faceParts(who.iris) };
  const scale = size / 300;
  return group(
    { x, y: y + 392 * scale, scale },
    portrait({ ...figure, parts, places }, { ...EMPTY_HANDS, face: mood }),
  );
}
