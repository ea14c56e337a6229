import type { Account, Accounts } from '../Accounts';

interface Ranked {
  account: Account;
  number: number;
  told: number[];
}

/** Nobody reads further. */
export const LONGEST = 100;
/** So many places of an order are looked through at most. Only where fewer than one in fifty counts can that be too few. */
const MOST_LOOKED_AT = 5000;

/** The first accounts of some orders of `places.ts` together, each with its best place among those that count. */
export function firstIn(accounts: Accounts, orders: string[], counts = (_told: number[]) => true): Ranked[] {
  const first = orders.flatMap((order) => {
    const best = new Map<Account, Ranked>();
    let lookedAt = 0;
    for (const place of accounts.inOrder(order)) {
      if (!best.has(place.account) && counts(place.told)) best.set(place.account, place);
      if (best.size === LONGEST || ++lookedAt === MOST_LOOKED_AT) break;
    }
    return [...best.values()];
  });
  const ranked = new Map<Account, Ranked>();
  for (const place of first.sort((a, b) => a.number - b.number))
    if (!ranked.has(place.account)) ranked.set(place.account, place);
  return [...ranked.values()].slice(0, LONGEST);
}
