import { levelUnits } from '../../content/words/levels';
import type { Reward } from '../../src/core/reward';
import { MODE_COST, type WordMode, wordModes } from '../../src/core/rules/wordMode';
import { noteWon } from '../rules/achievements';
import { isOffered, placeOf, reached } from '../rules/offered';
import { keptAs, modesAt, nameIn, namesAt, pass } from '../rules/passes';
import { unitPrize } from '../rules/prize';
import { further, isLevelPassed, playedAs } from '../rules/progress';
import { keepRecord } from '../rules/records';
import { isPassed, type Run } from '../rules/run';
import type { Session } from '../socket/Session';
import { changeStamina, pay, refreshStamina } from './gains';
import type { Player } from './Player';
import { endSet, quickest, quickestIn } from './pace';
import { advance } from './week';

interface Played {
  island: number;
  level: number;
  /** 0: all of the level's units. */
  unit: number;
  mode: WordMode;
  passed: boolean;
  costTime: number;
  /** Unknown for what the client reports as a whole. */
  startedAt?: number;
}

/**
 * Closes a word mode: the pass is kept, and stamina is exchanged for the prize. A player with too little stamina plays
 * for practice: nothing is taken and nothing paid. What nobody can have played is no pass.
 */
export function finish(session: Session, { island, level, unit, mode, startedAt, ...played }: Played) {
  const { player } = session;
  const all = levelUnits(island, level);
  const units = unit ? [unit] : all.map((_, i) => i + 1);
  const words = units.flatMap((each) => all[each - 1] ?? []).length;
  // Who tries the game out plays fewer words than the level has.
  const needed = unit ? quickestIn(mode, words) : quickest(words);
  const { isReal, costTime } = endSet(session, { needed, time: played.costTime, startedAt });
  const passed = played.passed && isReal && isOffered(player, [island, level], units, mode);
  const { times, best } = recordOf(player, island, level, unit, mode);
  // The record may be that of another unit, which once had these words as well, or have stayed there.
  const isKnown = unit ? modesAt(player.passes, island, level, unit).includes(mode) : times > 0;
  if (passed) {
    for (const each of units) keepPass(session, [island, level, each], mode);
    const isTimed = costTime >= needed;
    const shortest = isTimed ? Math.min(best || costTime, costTime) : best;
    const name = recordName(player, island, level, unit, mode);
    keepRecord(player.records, name, { times: times + 1, best: shortest });
  }
  // A player who looks in on an island ahead has not come that far.
  if (isLevelPassed(player.passes, island, level) && island <= placeOf(player).island)
    player.furthest = further(player.furthest, [island, level]);
  const isPaid = refreshStamina(session).amount >= MODE_COST;
  if (isPaid) changeStamina(session, -MODE_COST);
  const prize: Reward =
    passed && isPaid ? unitPrize(island, level, mode, isKnown ? Math.max(times, 1) + 1 : 1) : {};
  pay(session, prize);
  return { passed, prize };
}

/** Closes a set whose words were answered one by one. */
export function finishRun(session: Session, run: Run) {
  const { island, level, mode, startedAt } = run;
  const unit = run.isMerged ? 0 : run.unit;
  const costTime = session.now() - startedAt;
  const played = { island, level, unit, mode, startedAt, costTime, passed: isPassed(run) };
  return { ...finish(session, played), costTime };
}

function keepPass(session: Session, unit: [island: number, level: number, unit: number], mode: WordMode) {
  const { passes } = session.player;
  const isNew = !modesAt(passes, ...unit).includes(mode);
  pass(passes, keptAs(...unit), mode);
  if (!isNew) return;
  advance(session, wordModes[playedAs(unit[0], mode)].weekTask);
  noteWon(session.player);
}

const recordName = ({ records }: Player, island: number, level: number, unit: number, mode: WordMode) =>
  nameIn(
    records,
    namesAt(island, level, unit).map((name) => `${name}-${mode}`),
  );

export const recordOf = (player: Player, island: number, level: number, unit: number, mode: WordMode) =>
  player.records[recordName(player, island, level, unit, mode)] ?? { times: 0, best: 0 };

export const passHistory = ({ player }: Session) => reached(player).join(',');
