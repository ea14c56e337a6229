import type { Side } from './War';

/** What magic cards do, by their numbers. */
export const MAGIC = {
  ChouKa: 100,
  Huifu: 101,
  Nengliang: 102,
  Duoka: 103,
  Shuangbei: 104,
  Dixiao: 105,
} as const;

export interface MagicCard {
  EffectId: number;
  SendAccountId: number;
  AddNum: number | string;
}

/** Plays a card against the opponent. One who holds a shield uses it, and nothing happens but that. */
export function playMagic(card: number, side: Side, other: Side, random: () => number): MagicCard[] {
  const cast: MagicCard = { EffectId: card, SendAccountId: side.id, AddNum: 0 };
  const shield = other.hand.indexOf(MAGIC.Dixiao);
  if (shield >= 0) {
    other.hand.splice(shield, 1);
    return [cast, { EffectId: MAGIC.Dixiao, SendAccountId: other.id, AddNum: 0 }];
  }
  return [{ ...cast, AddNum: EFFECTS[card](side, other, random) }];
}

type Effect = (side: Side, other: Side, random: () => number) => number | string;

const EFFECTS: Record<number, Effect> = {
  [MAGIC.ChouKa](side) {
    const drawn = side.deck.splice(0, 2);
    side.hand.push(...drawn);
    return drawn.join();
  },
  [MAGIC.Huifu]: (side) => {
    side.blood++;
    return 1;
  },
  [MAGIC.Nengliang]: (side) => {
    side.energy++;
    return 1;
  },
  [MAGIC.Duoka](side, other, random) {
    const [taken = 0] = other.hand.splice(Math.floor(random() * other.hand.length), 1);
    if (taken) side.hand.push(taken);
    return taken;
  },
  [MAGIC.Shuangbei]: (side) => {
    side.isDoubled = true;
    return 0;
  },
};
