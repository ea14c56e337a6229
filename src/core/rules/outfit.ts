import type { DressUp } from '../serverRecords';
import type { Garment } from '../state/LoadedTables';
import { dressData } from '../tables/dressData';

const SKELETONS: Record<number, string> = { 102: 'nvhai01', 103: 'nanhai01' };

/** The skeleton that shows a role with its clothes. */
export const roleSkeleton = (roleId: number) => SKELETONS[roleId] ?? 'nanhai02';

/** Of the girl's own hair, what would show behind any other. */
const PLAITS = 'plaits';

export const clothesSlots = (skeleton: string) => [
  ...Object.values(dressData[skeleton] ?? {}).flat(),
  PLAITS,
];

/** A role's skeleton shows all clothes at once. These slots of it must be emptied, so that only the worn ones stay. */
export function slotsToEmpty(skeleton: string, outfit: DressUp, garments: Record<string, Garment>) {
  const worn = Object.values(outfit).flatMap((prop) => garments[prop]?.Ass.split(',') ?? []);
  const shown = new Set([...worn, ...(outfit.Hair ? [] : [PLAITS])]);
  return clothesSlots(skeleton).filter((slot) => !shown.has(slot));
}

const PLACES = [
  ...(['Hair', 'Hat', 'Clothes', 'Trousers', 'Shoes', 'Gloves', 'Face'] as const),
  ...(['Ornament1', 'Ornament2', 'Ornament3', 'Ornament4', 'Ornament5', 'Ornament6'] as const),
];

/** What somebody wears, beside other fields of a record. */
export type Worn = Partial<Record<(typeof PLACES)[number], number>>;

/** Numbers of the other fields may happen to be those of clothes. */
export const outfitOf = (worn: Worn): DressUp =>
  Object.fromEntries(PLACES.flatMap((place) => (worn[place] ? [[place, worn[place]]] : [])));

/** Skins look different on each role, and some only exist for one. */
export const skinFor = (skin: number, role: number) => (skin + 3000) * 1000 + role;
