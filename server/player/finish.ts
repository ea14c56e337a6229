import { LevelType, levelType } from '../../content/words/levels';
import type { Reward } from '../../src/net/protocol/reward';
import { unitPrize } from '../rules/prize';
import { further, isLevelPassed, type Mode, unitKey, unitsOf } from '../rules/progress';
import { MODE_COST } from '../rules/stamina';
import type { Session } from '../socket/Session';
import { changeStamina, pay, refreshStamina } from './gains';

interface Played {
  island: number;
  level: number;
  /** None: all of the level's units. */
  unit?: number;
  mode: Mode;
  passed: boolean;
  costTime: number;
}

const LONGEST_MS = 30 * 60_000;

/**
 * Closes a word mode: the pass is kept, and stamina is exchanged for the prize. Who has too little of it left
 * plays for practice: nothing is taken and nothing paid.
 */
export function finish(session: Session, { island, level, unit, mode, passed, costTime }: Played): Reward {
  const { player } = session;
  player.studyMs += Math.min(Math.max(costTime, 0), LONGEST_MS);
  const units = unit ? [unit] : unitsOf(player.passes, island, level).map(({ MicroId }) => MicroId);
  if (passed) for (const each of units) keepPass(session, unitKey(island, level, each), mode);
  if (isLevelPassed(player.passes, island, level))
    player.furthest = further(player.furthest, [island, level]);
  if (refreshStamina(session).amount < MODE_COST) return {};
  changeStamina(session, -MODE_COST);
  if (!passed) return {};
  const prize = unitPrize(island, level, mode, Math.random);
  pay(session, prize);
  return prize;
}

function keepPass({ player }: Session, key: string, mode: Mode) {
  const modes = player.passes[key] ?? [];
  if (!modes.includes(mode)) player.passes[key] = [...modes, mode];
  const counted = `${key}-${mode}`;
  player.played[counted] = (player.played[counted] ?? 0) + 1;
}

export const passHistory = ({ player }: Session) => player.furthest.join(',');

/** The card of a level is won with its first compose pass; that of a review with any first pass. */
export function winCard({ player }: Session, island: number, level: number) {
  const card = 100_000 + 1000 * island + level;
  if (island > 6 || player.cards.includes(card)) return;
  player.cards.push(card);
  return card;
}

export const isReview = (island: number, level: number) => levelType(island, level) !== LevelType.Ordinary;
