import { GameData } from '../../../core/GameData';
import { wallClock } from '../../../engine/time/clock';
import { PbServiceManager } from '../../../service/PbServiceManager';

/** Measures how long the player looks at a word, and how long the typing takes. */
export class SpellTimes {
  private shownAt = 0;
  private typedAt?: number;

  constructor(private readonly island: number) {}

  start() {
    this.shownAt = wallClock.now();
    this.typedAt = undefined;
  }

  type() {
    this.typedAt ??= wallClock.now();
  }

  /** Since the word was shown. */
  get total() {
    return wallClock.now() - this.shownAt;
  }

  /** For the statistics. */
  report(letters: string) {
    const { accountService } = PbServiceManager;
    const typing = wallClock.now() - (this.typedAt ?? this.shownAt);
    accountService.spellTimeUpRequest(accountService, {
      AccountId: GameData.userInfoModule.accountId,
      BigId: this.island,
      Word: letters,
      TotalTime: this.total,
      WordTime: typing,
      LetterTime: Math.floor(typing / letters.length),
    });
  }
}
