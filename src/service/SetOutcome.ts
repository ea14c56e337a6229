import { GameData } from '../core/GameData';
import type { Reward } from '../core/reward';
import type { WordSource } from '../core/rules/wordPlay/sources';
import { isDead } from '../engine/owner';
import { wallClock } from '../engine/time/clock';
import { MessageManager } from '../net/MessageManager';
import type { SetProgress } from '../net/protocol/wordGame';
import { submitAnswer, type WordAnswer } from './wordAnswers';

/** How a set of words ended, as the result dialogs take it. */
export interface SetResult extends Reward {
  /** 1 passed, 2 not; absent when the server hasn't said. */
  PassFlag?: 1 | 2;
  addExp?: number;
  CardNo?: number;
  CostTime?: number;
}

const LONGEST_WAIT = 8_000;

/**
 * Brings the answers of a set to the server, and keeps what they earn. The reply to the last word tells it; that may
 * come after the player is done. Replies to the answers of another try say nothing about this one.
 */
export class SetOutcome {
  private result: SetResult = { addExp: 0, Diamond: 0, Coin: 0 };
  private waiting?: (result: SetResult) => void;
  private late?: () => void;

  constructor(
    private readonly source: WordSource,
    private readonly owner: { name: string },
  ) {
    if (source.kind === 'textbook')
      MessageManager.listen('Account_AddExp', owner.name, ({ AddExp }) => this.gain(AddExp), owner);
  }

  submit(answer: WordAnswer) {
    submitAnswer(this.source, answer, (reply) => this.read(reply));
  }

  /** Nobody judges the other sources, so there is nothing to wait for. */
  get isKnown() {
    const { kind } = this.source;
    return this.result.PassFlag !== undefined || (kind !== 'unit' && kind !== 'textbook');
  }

  /** `done` gets the result as soon as it is known. `late` runs when nothing has come for long; it still may. */
  whenKnown(done: (result: SetResult) => void, late: () => void) {
    if (this.isKnown) return done(this.result);
    this.waiting = done;
    this.late = late;
    wallClock.after(LONGEST_WAIT, late, this.owner);
  }

  private read({ PassFlag, PassHistory, Data, CardNo, CostTime }: SetProgress) {
    if (PassFlag !== 1 && PassFlag !== 2) return;
    if (PassFlag === 1) noteFurthest(PassHistory);
    const { addExp } = this.result;
    this.result = { ...Data, addExp, PassFlag, CardNo, CostTime };
    this.tell();
  }

  private gain(experience = 0) {
    this.result.addExp = experience;
  }

  private tell() {
    const { waiting, late } = this;
    this.waiting = this.late = undefined;
    if (late) wallClock.cancel(late, this.owner);
    if (!isDead(this.owner)) waiting?.(this.result);
  }
}

/** The level after this one is open now. Nobody falls back. */
function noteFurthest(passHistory = '') {
  const [island, level] = passHistory.split(',').map(Number);
  if (island === GameData.nowBigID) GameData.nowSmallID = Math.max(GameData.nowSmallID, level);
}
