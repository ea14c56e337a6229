import { TRIES } from '../../src/core/rules/worldBoss';
import { during } from '../rules/during';
import { weekOf } from '../rules/week';
import type { Store } from '../store/Store';
import { BOSS } from './settings';

interface Week {
  week: string;
  /** The hour up to which the islanders have struck, counted from 1970. */
  hour: number;
  /** For each boss the words that everybody who fought it has taken, by account. */
  taken: Record<number, number>[];
}

const HOUR_MS = 3_600_000;
const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** The nine bosses that all players of this server fight together. Each Monday they are back. */
export class WorldBoss {
  private readonly kept: Week;

  constructor(
    private readonly store: Store,
    private readonly islanders: readonly number[],
    private readonly now: () => number,
    private readonly random = Math.random,
  ) {
    this.kept = store.load<Week>('worldBoss').get(0) ?? { week: '', hour: 0, taken: [] };
  }

  /** Words that a boss has left. */
  left(boss: number) {
    return leftOf(this.thisWeek(), boss);
  }

  /** The bosses are fought one after the other. */
  isOpen = (boss: number) => boss === 1 || this.left(boss - 1) === 0;

  /** A player who joins in counts, also without taking a word. */
  strike(boss: number, account: number, words: number) {
    const taken = this.thisWeek().taken[boss - 1];
    taken[account] = (taken[account] ?? 0) + words;
  }

  takenBy = (boss: number, account: number) => this.thisWeek().taken[boss - 1][account] ?? 0;

  /** Accounts and the words they took, the most first. */
  ranking(boss: number) {
    return Object.entries(this.thisWeek().taken[boss - 1])
      .map(([account, words]) => ({ account: Number(account), words }))
      .filter(({ words }) => words > 0)
      .sort((a, b) => b.words - a.words);
  }

  /** What can't be written now goes out with what the players do next. */
  keep = () => this.store.save('worldBoss', 0, this.kept).catch(() => {});

  private thisWeek() {
    const monday = weekOf(this.now());
    const week = during(this.kept, 'week', monday, {
      hour: Date.parse(`${monday}T00:00+08:00`) / HOUR_MS,
      taken: BOSS.words.map(() => ({})),
    });
    const hour = Math.floor(this.now() / HOUR_MS);
    if (week.hour < hour) this.keep();
    for (; week.hour < hour; week.hour++) this.help(week);
    return week;
  }

  private help(week: Week) {
    const { chance, leave } = BOSS.islanders;
    for (const islander of this.islanders) {
      const boss = BOSS.words.findIndex((_, i) => leftOf(week, i + 1) > 0) + 1;
      if (!boss) return;
      const taken = week.taken[boss - 1];
      const hasPlayers = Object.keys(taken).some((id) => !this.islanders.includes(Number(id)));
      const mayStrike = hasPlayers || leftOf(week, boss) > leave;
      const words = taken[islander] ?? 0;
      if (mayStrike && words < TRIES && this.random() < chance) taken[islander] = words + 1;
    }
  }
}

const leftOf = ({ taken }: Week, boss: number) =>
  Math.max(BOSS.words[boss - 1] - sum(Object.values(taken[boss - 1])), 0);
