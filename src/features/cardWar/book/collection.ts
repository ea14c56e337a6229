import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import type { WordCard } from '../../../core/state/LoadedTables';
import { levelMonster } from '../../../widgets/levelMonster';
import { isMagic, placeOf } from '../cards/cardFace';

/** From the rarest cards to the most frequent ones. */
export const RARITIES = ['SSR', 'UR', 'SR', 'R'] as const;
export type Rarity = (typeof RARITIES)[number];

const rarityOf = ({ Level }: WordCard) => GameDataController.tranformCardLevel(Level);

/** By their numbers. */
export const cardsOf = (rarity: Rarity) =>
  Object.values(GameData.CardsData).filter((card) => rarityOf(card) === rarity);

/** The monster on the card; magic cards have none. */
export function figureOf({ CardNo }: WordCard) {
  const { island, level } = placeOf(CardNo);
  return isMagic(CardNo) ? '' : levelMonster(island, level).name;
}

/** The level in which a card is won; magic cards are won nowhere. */
export function homeOf({ CardNo }: WordCard) {
  const { island, level } = placeOf(CardNo);
  return isMagic(CardNo) ? '' : `${GameDataController.getIslandName(island)} 第${level}关`;
}

const KINDS = ['攻击卡', '攻击卡', '魔法卡'];

export const kindOf = (card: WordCard) =>
  `${rarityOf(card)}级（${KINDS[card.Type] ?? '超级攻击卡'}）-${card.Cost}消耗`;
