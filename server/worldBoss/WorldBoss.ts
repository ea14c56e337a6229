import { TRIES } from '../../src/core/rules/worldBoss';
import { random } from '../../src/engine/random';
import { islanderIds } from '../player/islanders';
import { HOUR_MS } from '../rules/day';
import { during } from '../rules/during';
import { weekOf } from '../rules/week';
import type { Store } from '../store/Store';
import { BOSS } from './settings';

/** Words that were taken from a boss, by account. */
type Taken = Record<number, number>;

interface Week {
  week: string;
  /** The hour up to which the islanders have struck, counted from 1970. */
  hour: number;
  /**
   * By each islander, and by all players together: each of them keeps the own ones. A week that an older server has begun
   * has theirs, too.
   */
  taken: Taken[];
  /** How many bosses have fallen in weeks that are over, by their Mondays. */
  fallen?: Record<string, number>;
}

/** Stands for all players. No account has this number. */
const PLAYERS = 0;

const WEEK_HOURS = 7 * 24;
const firstHour = (monday: string) => Date.parse(`${monday}T00:00+08:00`) / HOUR_MS;
const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** The nine bosses that all players of this server fight together. Each Monday they are back. */
export class WorldBoss {
  private readonly kept: Week;

  constructor(
    private readonly store: Store,
    private readonly now: () => number,
  ) {
    this.kept = store.load<Week>('worldBoss').get(0) ?? { week: '', hour: 0, taken: [] };
  }

  /** Words that a boss has left. */
  left(boss: number) {
    return leftOf(this.thisWeek(), boss);
  }

  /** Whether a boss has fallen in a week that is over. */
  hasFallen(boss: number, monday: string) {
    const { fallen = {} } = this.thisWeek();
    return boss <= (fallen[monday] ?? 0);
  }

  /** The bosses are fought one after the other. */
  isOpen = (boss: number) => boss === 1 || this.left(boss - 1) === 0;

  /** A player who joins in counts, also without taking a word. */
  strike(boss: number, words: number) {
    const taken = this.thisWeek().taken[boss - 1];
    taken[PLAYERS] = (taken[PLAYERS] ?? 0) + words;
    this.keep();
  }

  /** The words of islanders, and of players as an older server has left them. */
  fighters = (boss: number): Taken => ({ ...this.thisWeek().taken[boss - 1] });

  /** What can't be written now goes out with what the players do next. */
  private keep = () => this.store.save('worldBoss', 0, this.kept).catch(() => {});

  private thisWeek() {
    const monday = weekOf(this.now());
    const none = { hour: firstHour(monday), taken: BOSS.words.map(() => ({})) };
    const week = during(this.kept, 'week', monday, none, (ended) => this.countFallen(ended));
    const hour = Math.floor(this.now() / HOUR_MS);
    if (week.hour < hour) this.keep();
    this.helpUntil(week, hour);
    return week;
  }

  /** Nobody may have looked at the last hours of a week. A clock that leaps ahead for a while brings them once more. */
  private countFallen(ended: Week) {
    const week = structuredClone(ended);
    this.helpUntil(week, firstHour(week.week) + WEEK_HOURS);
    const count = BOSS.words.filter((_, i) => leftOf(week, i + 1) === 0).length;
    this.kept.fallen = { ...this.kept.fallen, [week.week]: count };
    // Counted anew after a restart, the last hours could end otherwise for those who come later.
    this.keep();
  }

  private helpUntil(week: Week, hour: number) {
    for (; week.hour < hour; week.hour++) this.help(week);
  }

  private help(week: Week) {
    const { chance, leave } = BOSS.islanders;
    for (const islander of islanderIds) {
      const boss = BOSS.words.findIndex((_, i) => leftOf(week, i + 1) > 0) + 1;
      if (!boss) return;
      const taken = week.taken[boss - 1];
      const mayStrike = PLAYERS in taken || leftOf(week, boss) > leave;
      const words = taken[islander] ?? 0;
      if (mayStrike && words < TRIES && random() < chance) taken[islander] = words + 1;
    }
  }
}

const leftOf = ({ taken }: Week, boss: number) =>
  Math.max(BOSS.words[boss - 1] - sum(Object.values(taken[boss - 1])), 0);
