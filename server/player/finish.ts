import type { Reward } from '../../src/core/reward';
import { travelOn } from '../../src/core/rules/islandProgress';
import { MODE_COST, type WordMode, wordModes } from '../../src/core/rules/wordMode';
import { dayOf } from '../rules/day';
import { unitPrize } from '../rules/prize';
import { further, isLevelPassed, unitsOf } from '../rules/progress';
import { unitKey } from '../rules/unitNames';
import type { Session } from '../socket/Session';
import { changeStamina, pay, refreshStamina } from './gains';
import type { Player } from './Player';
import { advance } from './week';

interface Played {
  island: number;
  level: number;
  /** 0: all of the level's units. */
  unit: number;
  mode: WordMode;
  passed: boolean;
  costTime: number;
}

/** A player who comes back to a half-played set the next day has not played all night. */
const LONGEST_MS = 30 * 60_000;

/**
 * Gives what counts of the time that a set took, and adds it to today: never more than has passed since the last set.
 */
export function countStudy({ player, now }: Session, time: number) {
  const day = dayOf(now());
  const counted = Math.min(Math.max(time, 0), LONGEST_MS);
  const passed = Math.max(now() - (player.studiedUntil ?? 0), 0);
  player.studiedUntil = now();
  player.studied[day] = (player.studied[day] ?? 0) + Math.min(counted, passed);
  return counted;
}

/**
 * Closes a word mode: the pass is kept, and stamina is exchanged for the prize. A player with too little stamina plays
 * for practice: nothing is taken and nothing paid.
 */
export function finish(session: Session, { island, level, unit, mode, passed, ...played }: Played): Reward {
  const { player } = session;
  const costTime = countStudy(session, played.costTime);
  if (passed) {
    const units = unit ? [unit] : unitsOf(player.passes, island, level).map(({ MicroId }) => MicroId);
    for (const each of units) keepPass(session, unitKey(island, level, each), mode);
    const record = recordOf(player, island, level, unit, mode);
    const best = record.times ? Math.min(record.best, costTime) : costTime;
    player.records[recordKey(island, level, unit, mode)] = { times: record.times + 1, best };
  }
  if (isLevelPassed(player.passes, island, level) && island <= reachedIsland(player))
    player.furthest = further(player.furthest, [island, level]);
  if (refreshStamina(session).amount < MODE_COST) return {};
  changeStamina(session, -MODE_COST);
  if (!passed) return {};
  const prize = unitPrize(island, level, mode, Math.random);
  pay(session, prize);
  return prize;
}

/** A player who looks in on an island ahead has not come that far. */
function reachedIsland({ furthest: [island, level] }: Player) {
  return Math.max(travelOn({ island, level }).island, 1);
}

function keepPass(session: Session, key: string, mode: WordMode) {
  const { passes } = session.player;
  const modes = passes[key] ?? [];
  if (modes.includes(mode)) return;
  passes[key] = [...modes, mode];
  advance(session, wordModes[mode].weekTask);
}

const recordKey = (island: number, level: number, unit: number, mode: WordMode) =>
  `${unitKey(island, level, unit)}-${mode}`;

export const recordOf = ({ records }: Player, island: number, level: number, unit: number, mode: WordMode) =>
  records[recordKey(island, level, unit, mode)] ?? { times: 0, best: 0 };

export const passHistory = ({ player }: Session) => player.furthest.join(',');
