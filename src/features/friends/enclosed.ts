import type { PropGain, Reward } from '../../core/reward';
import { isRecord } from '../../net/protocol/schema';

const isGain = (entry: unknown): entry is PropGain =>
  isRecord(entry) && Number.isSafeInteger(entry.PropID) && Number.isSafeInteger(entry.Change);

/**
 * The content of a letter: money under its name, and things in lists under any other. Nothing in a text that can't be
 * read.
 */
export function enclosed(awards: string): Reward {
  try {
    const { Coin = 0, Diamond = 0, Exp = 0, ...lists } = JSON.parse(awards);
    return {
      Coin: Number(Coin),
      Diamond: Number(Diamond),
      Exp: Number(Exp),
      Props: Object.values(lists).flat().filter(isGain),
    };
  } catch {
    return {};
  }
}
