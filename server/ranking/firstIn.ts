import type { Account, Accounts } from '../Accounts';

interface Ranked {
  account: Account;
  number: number;
  told: number[];
}

/** The first accounts of some orders of `places.ts` together, each with its best place among those that count. */
export function firstIn(
  accounts: Accounts,
  orders: string[],
  count: number,
  counts = (_told: number[]) => true,
): Ranked[] {
  const first = orders.flatMap((order) => {
    const best = new Map<Account, Ranked>();
    for (const place of accounts.inOrder(order)) {
      if (!best.has(place.account) && counts(place.told)) best.set(place.account, place);
      if (best.size === count) break;
    }
    return [...best.values()];
  });
  const ranked = new Map<Account, Ranked>();
  for (const place of first.sort((a, b) => a.number - b.number))
    if (!ranked.has(place.account)) ranked.set(place.account, place);
  return [...ranked.values()].slice(0, count);
}
