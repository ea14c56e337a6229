import type { WarTurn } from '../../../core/rules/cardWar';
import type { DataOf } from '../../../net/protocol';
import type { CardWord } from '../../../net/protocol/cardWar';
import type { Who } from '../CardGameManager';
import type { Spell } from './spells';

/** What the player can do now. */
export type Turn = 'discard' | 'monsters' | 'magic';

/** What the player waits for. `stuck`: no card fits, which the player has to read. */
export type Wait = WarTurn | 'stuck';

export type Ending = DataOf<'CardGame.End'>;

/** What a war looks like. Promises are kept when the player has seen it. */
export interface Scene {
  deal(): Promise<void>;
  discard(thrown: readonly number[]): Promise<void>;
  /** It is the player's turn, also again after a magic card. */
  invite(turn: Turn): void;
  showTime(left: number, of: number): void;
  wait(what: Wait): void;
  /** The cards leave the hand for the table. */
  play(cards: readonly number[]): Promise<void>;
  attack(cards: readonly number[]): Promise<void>;
  /** `answered` hears how many were wrong, unless `stopAsking` comes before. */
  ask(words: readonly CardWord[], areMeanings: boolean, answered: (wrong: number) => void): void;
  stopAsking(): void;
  /** With two spells, the first one was cancelled. */
  enchant(spells: readonly Spell[]): Promise<void>;
  fight(lost: Record<Who, number>): Promise<void>;
  beginRound(drawn: readonly number[]): Promise<void>;
  end(ending: Ending): void;
  /** The server knows nothing of this war any more. */
  vanish(): void;
}
