import { magicPets } from '../../content/tables/house';
import type { Reward } from '../../src/core/reward';
import { random } from '../../src/engine/random';
import { HOUR_MS } from './day';
import { treasure } from './finds';
import type { Home } from './home';

export const HUNT_MS = 2 * HOUR_MS;

/** What each form of a magic pet finds at least; with luck it is twice as much. */
const COINS = 400;
const DIAMONDS = 3;

/** What the magic pet has found, once it is back. A hunt that began by a clock that was ahead isn't longer for it. */
export function bringHome(home: Home, now: number): Reward | undefined {
  const { hunt } = home;
  if (!hunt) return;
  hunt.endsAt = Math.min(hunt.endsAt, now + HUNT_MS);
  if (hunt.endsAt > now) return;
  home.hunt = undefined;
  const stage = Number(magicPets.find(({ PropId }) => Number(PropId) === hunt.pet)?.Level ?? 1);
  const some = (least: number) => Math.round(least * stage * (1 + random()));
  return { Coin: some(COINS), Diamond: some(DIAMONDS), Props: treasure() };
}
