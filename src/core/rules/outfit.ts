import type { DressUp } from '../serverRecords';
import type { Garment } from '../state/LoadedTables';
import { dressData, type RoleSkeleton, SKINS } from '../tables/dressData';
import { hasSkin, skinSuits } from '../tables/skinSuits';

const SKELETONS: Record<number, string> = { 102: 'nvhai01', 103: 'nanhai01' };

/** The skeleton that shows a role with its clothes. */
export const roleSkeleton = (roleId: number) => SKELETONS[roleId] ?? 'nanhai02';

/** The part of the girl's own hair that would show behind any other. */
const PLAITS = 'plaits';

export const clothesSlots = (skeleton: string) => [
  ...Object.values(dressData[skeleton] ?? {}).flat(),
  PLAITS,
];

/** The hair that each role begins with. */
export const FIRST_HAIR: Record<number, number> = { 101: 9180, 102: 9190, 103: 9200 };

/** A worn skin is a whole suit over all other clothes; only the face is still the player's own. */
function suitOver(skeleton: string, { Skin }: DressUp) {
  const { suit } = skinSuits[Skin] ?? {};
  if (suit && hasSkin(SKINS[skeleton as RoleSkeleton]?.role, Skin)) return dressData[skeleton][suit];
}

/** A role's skeleton shows all clothes at once. These slots of it must be emptied, so that only the worn ones stay. */
export function slotsToEmpty(skeleton: string, outfit: DressUp, garments: Record<string, Garment>) {
  const suit = suitOver(skeleton, outfit);
  const pieces = suit ? [outfit.Face] : Object.values(outfit);
  const worn = pieces.flatMap((prop) => garments[prop]?.Ass.split(',') ?? []);
  const shown = new Set([...worn, ...(suit ?? []), ...(suit || outfit.Hair ? [] : [PLAITS])]);
  return clothesSlots(skeleton).filter((slot) => !shown.has(slot));
}

const PLACES = [
  ...(['Hair', 'Hat', 'Clothes', 'Trousers', 'Shoes', 'Gloves', 'Face', 'Skin'] as const),
  ...(['Ornament1', 'Ornament2', 'Ornament3', 'Ornament4', 'Ornament5', 'Ornament6'] as const),
];

/** What somebody wears, beside other fields of a record. */
export type Worn = Partial<Record<(typeof PLACES)[number], number>>;

/** Numbers of the other fields may happen to be those of clothes. */
export const outfitOf = (worn: Worn): DressUp =>
  Object.fromEntries(PLACES.flatMap((place) => (worn[place] ? [[place, worn[place]]] : [])));

/** The number of the model that a role is in a skin; `faceOf` reads the role from it. */
export const modelInSkin = (role: number, skin: number) => (skin + 3000) * 1000 + role;
