import { DEEP_SEA, lastLevelOf, type Place } from './islandProgress';

interface Reached {
  roleId: number;
  pet?: { model: number; level: number };
  place: Place;
}

const upTo = (count: number) => Array.from({ length: count }, (_, i) => i + 1);

/**
 * The pictures that a player may choose: the role, the pet in each of its forms so far ("102-3"), and who is beaten on
 * the islands ("2-10").
 */
export function avatarKeys({ roleId, pet, place: { island, level } }: Reached) {
  const forms = pet ? upTo(pet.level).reverse() : [];
  const islands = upTo(Math.min(island, DEEP_SEA - 1));
  const beaten = (nr: number) => upTo(nr === island ? Math.min(level, lastLevelOf(nr)) : lastLevelOf(nr));
  return [
    `${roleId}`,
    ...forms.map((form) => `${pet?.model}-${form}`),
    ...islands.flatMap((nr) => beaten(nr).map((each) => `${nr}-${each}`)),
  ];
}
