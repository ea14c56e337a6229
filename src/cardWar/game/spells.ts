import type { CardGameManager, Who } from '../CardGameManager';
import { SHIELD } from './handRules';

/** As the server tells it: `AddNum` names the cards that are drawn or taken. */
export interface MagicCard {
  EffectId: number;
  SendAccountId: number;
  AddNum: number | string;
}

/** A magic card that has its effect. */
export interface Spell {
  card: number;
  by: Who;
  /** Cards that change hands. */
  moved: number[];
}

const [DRAW, HEAL, POWER, TAKE] = [100, 101, 102, 103];
export const MAGIC = { DRAW, HEAL, POWER, TAKE, SHIELD };

export function spellOf(war: CardGameManager, { EffectId, SendAccountId, AddNum }: MagicCard): Spell {
  const cards = EffectId === DRAW || EffectId === TAKE ? `${AddNum}`.split(',').map(Number) : [];
  return { card: EffectId, by: war.whoIs(SendAccountId), moved: cards.filter(Boolean) };
}

/** What it changes, as far as the player knows of it. Whose attacks are doubled only the server counts. */
export function feel(war: CardGameManager, { card, by, moved }: Spell) {
  const isOwn = by === 'self';
  if (card === HEAL) war[by].Blood++;
  if (card === POWER && isOwn) {
    war.Cost++;
    war.TotalCost++;
  }
  if (card === SHIELD && isOwn) war.lose([SHIELD]);
  if (card === TAKE && !isOwn) war.lose(moved);
  if (!isOwn) return;
  war.handCards.push(...moved);
  if (card === DRAW) war.deck -= moved.length;
}
