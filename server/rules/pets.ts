import { goods } from '../../content/tables/goods';
import { CLOSEST, FOODS, pointsToNext } from '../../src/core/rules/closeness';
import { SLOTS, slotOfAward } from '../../src/core/rules/equipment';
import { cityFor, evolutionNeeds } from '../../src/core/rules/evolution';
import type { Pet } from '../../src/core/serverRecords';
import { assign } from '../../src/engine/assign';
import type { Player } from '../player/Player';

/** Points by the quality of the food, from 1. */
const POINTS = [10, 20, 40, 70, 100];

/** How much closer a food brings the pet; nothing for food that it doesn't eat. */
export const nourishment = (food: number) => (FOODS.includes(food) ? POINTS[goods[food].Level - 1] : 0);

/** Gives the pet these points, and how many levels they raised its closeness by. */
export function feed(pet: Pet, points: number) {
  const before = pet.Closeness || 1;
  let [closeness, left] = [before, (pet.Friendliness ?? 0) + points];
  while (closeness < CLOSEST && left >= pointsToNext(closeness)) left -= pointsToNext(closeness++);
  assign(pet, { Closeness: closeness, Friendliness: closeness < CLOSEST ? left : 0 });
  return closeness - before;
}

/** The pet as the client reads it: with what its next stage asks for. */
export const petAsTold = (pet: Pet): Pet => ({ ...pet, UpNeedProp: evolutionNeeds[pet.PetLevel] });

/** What the pet still lacks that can't be paid for, in the player's words. */
export function lackOfGrowth({ houseLevel, roleLevel }: Player, pet: Pet) {
  const { NeedCloseness = 0, RoleLevel = 0 } = evolutionNeeds[pet.PetLevel] ?? {};
  if (houseLevel < cityFor(pet.PetLevel)) return '主城等级';
  if ((pet.Closeness || 1) < NeedCloseness) return '亲密度';
  return roleLevel < RoleLevel ? '冒险家等级' : undefined;
}

/**
 * Puts the piece that a won level awards on the pet, and tells its name. A piece that the pet has already is no prize.
 */
export function equip(pet: Pet | undefined, island: number, level: number) {
  const award = `${island}${String(level).padStart(2, '0')}`;
  const slot = slotOfAward(award);
  const worn = SLOTS.map((nr) => slotOfAward(`${pet?.[`Equipment${nr}`]}`));
  if (!pet || !slot || worn.includes(slot)) return undefined;
  pet[`Equipment${slot}`] = award;
  return award;
}
