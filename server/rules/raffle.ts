import type { Reward } from '../../src/core/reward';
import { prizeMachine } from '../../src/core/tables/prizeMachine';
import { oneOf } from '../../src/engine/random';

/** Tickets for the prize machine: those left, those spent so far, and the chests that were opened on the way. */
export interface Raffle {
  tickets: number;
  spent: number;
  opened: number[];
}

/** How many words were known in their reviews: each has brought a ticket. */
export const remembered = ({ tickets, spent }: Raffle) => tickets + spent;

export const newRaffle = (): Raffle => ({ tickets: 0, spent: 0, opened: [] });

const { draw: DRAW, parts, tools, ring: RING } = prizeMachine;
const TEN_DRAWS = 10 * DRAW;
/** Each prize is listed as often as it comes. */
const PRIZES = [...parts, ...parts, ...parts, ...tools, ...tools, RING];

/** What so many tickets bring. Ten draws at once always hold a ring. */
export function drawn(tickets: number): Reward {
  const found = Array.from({ length: tickets / DRAW }, () => oneOf(PRIZES));
  if (tickets === TEN_DRAWS && !found.includes(RING)) found[0] = RING;
  const counts = new Map<number, number>();
  for (const id of found) counts.set(id, (counts.get(id) ?? 0) + 1);
  return { Props: [...counts].map(([PropID, Change]) => ({ PropID, Change })) };
}

export const isDraw = (tickets: number) => tickets === DRAW || tickets === TEN_DRAWS;

/** The chests beside the machine, by the tickets that were spent until then. */
export const raffleChests: Record<number, Reward> = {
  300: { Coin: 2000, Diamond: 10, Props: [{ PropID: RING, Change: 1 }] },
  600: { Coin: 4000, Diamond: 20, Props: [{ PropID: RING, Change: 2 }] },
  1000: { Coin: 8000, Diamond: 50, Props: [{ PropID: RING, Change: 5 }] },
};
