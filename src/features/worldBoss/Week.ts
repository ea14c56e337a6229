import { TRIES } from '../../core/rules/worldBoss';
import type { BossGame } from '../../net/protocol/worldBoss';
import { LAST_BOSS } from './bosses';

/** Why a fight can't start. */
export type Hindrance = 'beaten' | 'weekIsOver' | 'noTries' | 'locked';

/** How far all players have come with the bosses of the week. */
export class Week {
  private readonly left: Record<number, number> = {};

  /** `status` names the bosses "Boss1" to "Boss9". */
  constructor(
    private readonly totals: readonly number[] = [],
    status: Record<string, number> = {},
  ) {
    for (const [name, left] of Object.entries(status))
      if (name.startsWith('Boss')) this.left[Number(name.slice(4))] = left;
  }

  wordsLeft(boss: number) {
    return Math.max(this.left[boss] ?? 0, 0);
  }

  /** What somebody has struck down since. */
  update({ BossNo, LastNum }: BossGame) {
    this.left[BossNo] = LastNum;
  }

  total(boss: number) {
    return this.totals[boss - 1] ?? 0;
  }

  isBeaten(boss: number) {
    return this.wordsLeft(boss) === 0;
  }

  /** Counts the words that somebody has struck down since. */
  isLocked(boss: number) {
    return boss > 1 && !this.isBeaten(boss - 1);
  }

  /** The boss to fight now; the last one when all are beaten. */
  get open() {
    for (let boss = 1; boss < LAST_BOSS; boss++) if (!this.isBeaten(boss)) return boss;
    return LAST_BOSS;
  }

  hindrance({ BossNo, LastNum, SubmitNum }: BossGame, tries = TRIES): Hindrance | undefined {
    if (LastNum <= 0) return this.isBeaten(LAST_BOSS) ? 'weekIsOver' : 'beaten';
    if (SubmitNum >= tries) return 'noTries';
    return this.isLocked(BossNo) ? 'locked' : undefined;
  }
}

/** When new bosses come: "下周一 (12月28日)". */
export function nextMonday(today: Date) {
  const monday = new Date(today);
  monday.setDate(today.getDate() + 8 - (today.getDay() || 7));
  return `下周一 (${monday.getMonth() + 1}月${monday.getDate()}日)`;
}
