import { looks } from '../../../src/core/rules/looks';
import { smallPets } from '../../skeletons/creatures/smallPets';
import { type Figure, portrait } from '../../skeletons/figure';
import { magicPets } from '../../tables/house';
import { diamondTree, mine } from '../buildings';
import { type Drawing, drawing, group, type Pictures } from '../drawing';
import { dreamHouse, dreamHouseIds } from '../dreamHouses';
import { house as home } from '../houses';

/** One of many that are never shown together, larger than on the hub. */
const large = ({ width, height, body }: Drawing, scale = 1.4): Drawing => ({
  ...drawing(width * scale, height * scale, group({ scale }, body)),
  alone: true,
});

const levels = (name: string, draw: (level: number) => Drawing): Pictures =>
  Object.fromEntries([1, 2, 3, 4, 5].map((level) => [`${name}${level}.png`, () => large(draw(level))]));

let pets: Record<string, Figure> | undefined;

/** A magic pet as it stands; each of its forms is larger than the one before. */
function magicPet(id: string) {
  pets ??= smallPets();
  const figure = pets[looks.getMochongSkById(id) ?? ''];
  return drawing(180, 190, group({ x: 90, y: 178, scale: 1.25 }, portrait(figure)));
}

/** The landmarks of the island and the magic pets, to be looked at closely. */
export const house: Pictures = {
  'house0.png': () => large(home(1)),
  ...levels('house', home),
  ...levels('mine_', mine),
  ...levels('tree_', diamondTree),
  ...Object.fromEntries(dreamHouseIds.map((id) => [`house${id}.png`, () => large(dreamHouse(id))])),
  ...Object.fromEntries(magicPets.map(({ PropId }) => [`${PropId}.png`, () => magicPet(PropId)])),
};
