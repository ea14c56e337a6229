import { type Place, placesIn } from '../ranking/places';
import type { Change, Database } from './Database';

/** The places of each player lie here once more, by field: so those are known that no longer hold. */
const PLACES = 'places';
const NONE = 'null';

/** Each place is a text of its own, by the number that it stands under. */
const placeOf = (player: number, [kind, id]: Place) => ({ kind, id, part: `${player}` });

function without(places: Place[], others: Place[]) {
  const known = new Set(others.map(String));
  return places.filter((place) => !known.has(`${place}`));
}

/** What changes in the orders with these fields of a player. One who is gone has no place. */
export function movesOf(
  database: Database,
  id: number,
  player: object | undefined,
  isTouched: (field: string) => boolean,
): Change[] {
  const fields = (player ?? {}) as Record<string, unknown>;
  return placesIn.flatMap(([field, placesOf]) => {
    if (!isTouched(field)) return [];
    const now = fields[field] ? placesOf(fields[field]) : [];
    const text = now.length ? JSON.stringify(now) : NONE;
    const kept = database.read(PLACES, id, field);
    if (text === kept) return [];
    const before: Place[] = JSON.parse(kept) ?? [];
    return [
      { kind: PLACES, id, part: field, text: text === NONE ? undefined : text },
      ...without(before, now).map((place) => placeOf(id, place)),
      ...without(now, before).map((place) => ({
        ...placeOf(id, place),
        text: JSON.stringify(place.slice(2)),
      })),
    ];
  });
}
