/*
 * Changes the hands, decks, blood and energy of both sides in place, once War has taken the card's
 * cost, and returns what both players are told.
 */
import { EffectType } from '../../src/core/rules/cardWar';
import { random } from '../../src/engine/random';
import type { MagicCard } from '../../src/net/protocol/cardWar';
import type { Side } from './War';

/** Plays a card against the opponent. An opponent who holds a shield uses it, and nothing happens but that. */
export function playMagic(card: number, side: Side, other: Side): MagicCard[] {
  const cast: MagicCard = { EffectId: card, SendAccountId: side.id, AddNum: 0 };
  const shield = other.hand.indexOf(EffectType.Dixiao);
  if (shield >= 0) {
    other.hand.splice(shield, 1);
    return [cast, { EffectId: EffectType.Dixiao, SendAccountId: other.id, AddNum: 0 }];
  }
  return [{ ...cast, AddNum: EFFECTS[card](side, other) }];
}

type Effect = (side: Side, other: Side) => number | string;

const EFFECTS: Record<number, Effect> = {
  [EffectType.ChouKa](side) {
    // War.pay has just put the cast card at the end, so a deck that was empty gives back that very
    // card.
    const drawn = side.deck.splice(0, 2);
    side.hand.push(...drawn);
    return drawn.join();
  },
  [EffectType.Huifu]: (side) => {
    side.blood++;
    return 1;
  },
  [EffectType.Nengliang]: (side) => {
    // Lasts for this round only, as openRound sets energy anew.
    side.energy++;
    return 1;
  },
  [EffectType.Duoka](side, other) {
    // From an empty hand comes 0, and nothing is pushed.
    const [taken = 0] = other.hand.splice(Math.floor(random() * other.hand.length), 1);
    if (taken) side.hand.push(taken);
    return taken;
  },
  [EffectType.Shuangbei]: (side) => {
    // War.answer then takes two blood for each of the opponent's mistakes, until openRound clears
    // this.
    side.isDoubled = true;
    return 0;
  },
};
