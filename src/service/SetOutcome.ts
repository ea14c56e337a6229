import type { Reward } from '../core/reward';
import type { WordSource } from '../core/rules/wordPlay/sources';
import type { Owner } from '../engine/owner';
import { MessageManager } from '../net/MessageManager';
import type { SetProgress } from '../net/protocol/adventure';
import { submitAnswer, type WordAnswer } from './wordAnswers';

/** How a set of words ended, as the result dialogs take it. */
export interface SetResult extends Reward {
  /** 1 passed, 2 not; absent when the server hasn't said. */
  PassFlag?: 1 | 2;
  addExp?: number;
  CardNo?: number;
  CostTime?: number;
  /** In the order in which they were played. */
  words?: PlayedWord[];
  /** How many words the set has: more than were played when the player went on from another day. */
  wordCount?: number;
}

export interface PlayedWord {
  word: string;
  /** Known at the first answer. */
  isRight: boolean;
}

/**
 * Brings the answers of a set to the server, and keeps what they earn. The reply to the last word tells the result; it
 * may come after the player is done. Replies to the answers of another try say nothing about this one.
 */
export class SetOutcome {
  wordCount?: number;
  private result: SetResult = { addExp: 0, Diamond: 0, Coin: 0 };
  private readonly words = new Map<string, PlayedWord>();
  private ended?: (result?: SetResult) => void;
  /** Answers that are on their way. */
  private open = 0;

  constructor(
    readonly source: WordSource,
    owner: Owner,
  ) {
    if (source.kind === 'textbook')
      MessageManager.addMessage('Account_AddExp', owner, ({ AddExp }) => this.gain(AddExp));
  }

  async submit(answer: WordAnswer) {
    const { word } = answer.word;
    if (!this.words.has(word)) this.words.set(word, { word, isRight: answer.right });
    this.open++;
    const reply = await submitAnswer(this.source, answer);
    this.open--;
    if (reply) this.read(reply);
    this.tell();
  }

  get isPassed() {
    return this.result.PassFlag === 1;
  }

  /** Nobody judges the other sources, so there is nothing to wait for. */
  get isKnown() {
    const { kind } = this.source;
    return this.result.PassFlag !== undefined || (kind !== 'unit' && kind !== 'textbook');
  }

  /** Gives nothing when the server has heard all answers, and doesn't know the set. */
  whenKnown() {
    return new Promise<SetResult | undefined>((ended) => {
      this.ended = ended;
      this.tell();
    });
  }

  private read({ PassFlag, Data, CardNo, CostTime }: SetProgress) {
    if (PassFlag !== 1 && PassFlag !== 2) return;
    const { addExp } = this.result;
    this.result = { ...Data, addExp, PassFlag, CardNo, CostTime };
  }

  private gain(experience = 0) {
    this.result.addExp = experience;
  }

  private tell() {
    const { isKnown, result, words, wordCount } = this;
    if (!isKnown && this.open) return;
    this.ended?.(isKnown ? { ...result, words: [...words.values()], wordCount } : undefined);
  }
}
