import { PropTypeEnum } from '../../src/core/PbConst';
import type { Decomposable } from '../../src/net/protocol/craft';
import { FIRST_SUIT, garments } from './dress';
import { type Good, goods } from './goods';
import { magicPets } from './house';

const { Wings, House, Headbox, Skin, MoChong, Dress } = PropTypeEnum;

/** The prop ids of the fragments. */
const FRAGMENT = { any: 20, pet: 21, suit: 22 };
/** How many fragments make a thing of this quality, and how many one of the seven pieces of a suit. */
const SIZES = [0, 5, 8, 12, 16, 20];
const PIECE = 5;

/** Taking apart gives back so much of what making or buying takes. */
const SHARE = 0.2;

/** Rare things are made of fragments: pets of the house, skins and the best suit, and the finest wings and houses. */
function fragmentOf({ ModuleId, Level, Diamond }: Good) {
  if (ModuleId === MoChong) return FRAGMENT.pet;
  if (ModuleId === Skin || (ModuleId === Dress && Diamond)) return FRAGMENT.suit;
  if ((ModuleId === Wings || ModuleId === House) && Level >= 4) return FRAGMENT.any;
}

const sizeOf = ({ ModuleId, Level }: Good) => (ModuleId === Dress ? PIECE : SIZES[Level]);

const grown = magicPets.filter(({ Level }) => Number(Level) > 1).map(({ PropId }) => Number(PropId));

/** Recipes by the id of the thing that is made. Pets are made young. */
export const recipes = new Map(
  Object.values(goods).flatMap((good) => {
    const fragment = fragmentOf(good);
    if (!fragment || grown.includes(good.PropId)) return [];
    return [[good.PropId, { good, fragment, size: sizeOf(good) }]];
  }),
);

/** Clothes that come anew with each choice of a role are worth nothing. */
const gifts = Object.values(garments())
  .filter(({ Suit }) => Suit === FIRST_SUIT)
  .map(({ PropId }) => Number(PropId));

type Parts = Decomposable['ResolveInfo'];

/** Soul stones in the ores of the mine. */
const ORES: Record<number, Parts> = {
  41: { Stone: 5 },
  42: { Stone: 8 },
  43: { Stone: 12 },
  44: { Stone: 20 },
  45: { Stone: 30 },
};

const part = (price: number) => Math.floor(price * SHARE);

/** What a thing gives when it is taken apart; nothing for a thing that stays whole. */
export function partsOf(good: Good): Parts | undefined {
  const { PropId, ModuleId, Coin, Diamond } = good;
  if (gifts.includes(PropId)) return;
  const fragment = fragmentOf(good);
  if (fragment) return { ResolveProp: { PropId: fragment, Num: part(sizeOf(good)) } };
  const isKept = [Wings, House, Headbox, Dress].some((kind) => kind === ModuleId);
  if (isKept && (Coin || Diamond)) return { Coin: part(Coin), Diamond: part(Diamond) };
  return ORES[PropId];
}
