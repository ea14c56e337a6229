import type { Account } from '../Accounts';
import { Ranking } from './Ranking';
import type { Standing } from './standing';

const NAMES = ['words', 'power', 'minutes', 'score', 'seenAt'] as const;
export type RankingName = (typeof NAMES)[number];

/** Only who has chosen a role is ranked. */
const valueIn = (name: RankingName, standing?: Standing) => (standing?.hasRole ? standing[name] : undefined);

/** All accounts of this server by what is known, reached or fought for, and by when they were last there. */
export class Rankings {
  private readonly rankings: Record<RankingName, Ranking>;

  constructor(accounts: Account[]) {
    const rankingBy = (name: RankingName) =>
      new Ranking(
        accounts.flatMap(({ id, standing }) => {
          const value = valueIn(name, standing);
          return value === undefined ? [] : { id, value };
        }),
      );
    this.rankings = Object.fromEntries(NAMES.map((name) => [name, rankingBy(name)])) as typeof this.rankings;
  }

  by = (name: RankingName) => this.rankings[name];

  /** A standing that there wasn't before, or isn't any more, is none. */
  move(id: number, from?: Standing, to?: Standing) {
    for (const name of NAMES) {
      const [before, value] = [valueIn(name, from), valueIn(name, to)];
      if (before === value) continue;
      if (before !== undefined) this.rankings[name].remove({ id, value: before });
      if (value !== undefined) this.rankings[name].add({ id, value });
    }
  }
}
