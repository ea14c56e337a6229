import { FIRST_SUIT, garments } from '../../content/tables/dress';
import { islands } from '../../content/words/lessonFiles';
import { levelCount, levelsOf } from '../../content/words/levels';
import { GuideStep } from '../../src/core/guideStep';
import { LADDER } from '../../src/core/rules/wordMode';
import type { DressUp, Pet } from '../../src/core/serverRecords';
import { assign } from '../../src/engine/assign';
import { noteWon } from '../rules/achievements';
import { MINUTE_MS } from '../rules/day';
import { type Passes, pass, unitNames } from '../rules/passes';
import { further } from '../rules/progress';
import type { Player } from './Player';

/** A suit of a role. The first one comes with its everyday face. */
export function firstClothes(roleId: number, suit = FIRST_SUIT): DressUp {
  const own = Object.values(garments()).filter(({ RoleId, Suit }) => RoleId === roleId && Suit === suit);
  return Object.fromEntries(own.map(({ DressUpType, PropId }) => [DressUpType, Number(PropId)]));
}

/** The pieces of a suit that a role has, without its face. */
export const clothesOf = (roleId: number, suit: string) => {
  const { Face, ...clothes } = firstClothes(roleId, suit);
  return Object.values(clothes);
};

/** The props of a player with what they wear, which belongs to the bag, too, and with the magic pet of the house. */
export const withWorn = ({
  props,
  dressUp,
  wingId,
  home,
}: Pick<Player, 'props' | 'dressUp' | 'wingId' | 'home'>) => ({
  ...Object.fromEntries(
    [...Object.values(dressUp), wingId, home.magicPet].flatMap((id) => (id ? [[id, 1]] : [])),
  ),
  ...props,
});

/** The pet that comes with the role. */
export const firstPet = (roleId: number, now: number): Pet => ({
  PetId: roleId,
  PetModelId: roleId,
  PetLevel: 1,
  CreateTime: now,
  Closeness: 1,
  Friendliness: 0,
});

/** The hour that the game offers for starting over, and half an hour for slow clocks and long thoughts. */
const START_OVER_MS = 90 * MINUTE_MS;
/** Steps are reported with the way that the guide started on, in thousands. */
const isGuided = (step: number) => step % 1000 >= GuideStep.GoOn;

/** A step of the guide was shown; the last ones end it. */
export function followGuide(player: Player, step: number, now: number) {
  if (isGuided(step) && !isGuided(player.step)) player.guidedAt = now;
  player.step = step;
}

export const mayStartOver = ({ guidedAt = 0 }: Player, now: number) => now - guidedAt < START_OVER_MS;

/** Leads back to the story and the choice of a role; what was learnt and won stays. */
export function startOver(player: Player) {
  assign(player, { startsOver: false, roleId: 0, modelId: 0, step: 0, dressUp: {}, pets: [] });
}

/** Passes units in the order in which they are learnt, with all that can be played in them; all of them without a count. */
export function passUnits(passes: Passes, count?: number) {
  const units = islands.flatMap((island) => levelsOf(island).flatMap((level) => unitNames(island, level)));
  for (const names of units.slice(0, count)) pass(passes, names, ...LADDER);
  return passes;
}

/** Passes all islands, whatever they teach by now. */
export function winAll(player: Player) {
  passUnits(player.passes);
  player.furthest = further(player.furthest, [6, levelCount(6)]);
  noteWon(player);
}
