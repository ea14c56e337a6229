import { EffectType } from '../../../core/rules/cardWar';
import type { MagicCard } from '../../../net/protocol/cardWar';
import type { CardGameManager, Who } from '../CardGameManager';

/** A magic card that has its effect. */
export interface Spell {
  card: number;
  by: Who;
  /** Cards that change hands. */
  moved: number[];
}

const { ChouKa, Huifu, Nengliang, Duoka, Dixiao } = EffectType;

export function spellOf(war: CardGameManager, { EffectId, SendAccountId, AddNum }: MagicCard): Spell {
  const cards = EffectId === ChouKa || EffectId === Duoka ? `${AddNum}`.split(',').map(Number) : [];
  return { card: EffectId, by: war.whoIs(SendAccountId), moved: cards.filter(Boolean) };
}

/** What the spell changes, as far as the player knows of it. Only the server counts whose attacks are doubled. */
export function feel(war: CardGameManager, { card, by, moved }: Spell) {
  const isOwn = by === 'self';
  if (card === Huifu) war[by].Blood++;
  if (card === Nengliang && isOwn) {
    war.Cost++;
    war.TotalCost++;
  }
  if (card === Dixiao && isOwn) war.lose([Dixiao]);
  if (card === Duoka && !isOwn) war.lose(moved);
  if (!isOwn) return;
  war.handCards.push(...moved);
  if (card === ChouKa) war.deck -= moved.length;
}
