import { DISCOUNTS, type Good, goods } from '../../content/tables/goods';
import { PropTypeEnum } from '../../src/core/PbConst';
import { Shelf } from '../../src/core/rules/goods';
import { oneOf, random } from '../../src/engine/random';

/** A thing of today's offer, with its discount in percent. */
interface Offered {
  id: number;
  discount: number;
}

/** What the fragment area offers a player on a day. Nothing is sold twice. */
export interface Offer {
  day: string;
  things: Offered[];
  sold: number[];
}

/** Two rows of the shop. */
const SIZE = 6;

const onShelf = Object.values(goods).filter((good) => good.Shelf === Shelf.Fragments);
const isPet = ({ ModuleId }: Good) => ModuleId === PropTypeEnum.MoChong;

/** Fragments of every kind, and magic pets that the player hasn't got. Things that were sold stay sold. */
export function drawOffer({ things, sold }: Pick<Offer, 'things' | 'sold'>, owned: Record<number, number>) {
  const drawn = things.filter(({ id }) => sold.includes(id));
  const rest = onShelf.filter(({ PropId }) => !sold.includes(PropId));
  const fragments = rest.filter((good) => !isPet(good));
  const pets = rest.filter((good) => isPet(good) && !owned[good.PropId]);
  while (drawn.length < SIZE) {
    const good = fragments.shift() ?? pets.splice(Math.floor(random() * pets.length), 1)[0];
    if (!good) break;
    drawn.push({ id: good.PropId, discount: oneOf(DISCOUNTS) });
  }
  return drawn.sort((a, b) => a.id - b.id);
}
