import { type Place, placesIn } from '../ranking/places';
import { type Change, type Database, NOTHING } from './Database';
import { fieldOf, type Parts } from './parts';

/** The places of each player lie here once more, by the parts that they follow from: so those are known that no longer hold. */
const PLACES = 'places';

/** Each place is a text of its own, by the number that it stands under. */
const placeOf = (player: number, [kind, id]: Place): Change => ({ kind, id, part: `${player}` });

function without(places: Place[], others: Place[]) {
  const known = new Set(others.map(String));
  return places.filter((place) => !known.has(`${place}`));
}

/** The places that follow from parts of a player. Short fields, which stand together, have a say each. */
const placesFrom = (parts: Parts) =>
  Array.from(parts)
    .filter(([part]) => !part || fieldOf(part) in placesIn)
    .flatMap(([part, text = NOTHING]) => {
      const value = JSON.parse(text);
      return Object.entries(part ? { [part]: value } : value);
    })
    .flatMap(([part, value]) => {
      const placesOf = placesIn[fieldOf(part)];
      return placesOf ? { part, places: value ? placesOf(value) : [] } : [];
    });

/** What changes in the orders with these parts of a player; without any, the player is gone. */
export function movesOf(database: Database, id: number, parts?: Parts): Change[] {
  const gone = () => database.partsOf(PLACES, id).map((part) => ({ part, places: [] }));
  const moves = (parts ? placesFrom(parts) : gone()).flatMap(({ part, places }): Change[] => {
    const text = places.length ? JSON.stringify(places) : NOTHING;
    const kept = database.read(PLACES, id, part);
    if (text === kept) return [];
    const before: Place[] = JSON.parse(kept) ?? [];
    return [
      { kind: PLACES, id, part, text: text === NOTHING ? undefined : text },
      ...without(before, places).map((place) => placeOf(id, place)),
      ...without(places, before).map((place) => ({
        ...placeOf(id, place),
        text: JSON.stringify(place.slice(2)),
      })),
    ];
  });
  // What is lost here may have come to stand in another part.
  return moves.sort((a, b) => Number(!!a.text) - Number(!!b.text));
}
