import { GameDataController } from '../../core/controller/GameDataController';
import { progress } from '../../core/progress';
import { reachOn, travelOn } from '../../core/rules/islandProgress';
import { isUnitClosed, passedModes } from '../../core/rules/wordMode';
import type { LevelStatus } from '../../net/protocol/adventure';
import { reviewOf } from './won';

/**
 * Where the player goes on: the first open unit near the furthest level, and when none is left there, what was left out
 * before. Quizzes on the way may have been passed over; a quiz that shows as beaten calls nobody back.
 */
export const nextTile = (levels: readonly LevelStatus[], furthest: number) =>
  openTile(levels.slice(Math.max(0, furthest - 3), furthest)) ?? openTile(levels.slice(0, furthest));

function openTile(levels: readonly LevelStatus[]) {
  for (const { SmallId, SmallType, Micros } of levels) {
    if (SmallType && reviewOf(Micros, SmallId, SmallType).isWon) continue;
    const open = Micros.find(({ GameModes }) => !isUnitClosed(passedModes(GameModes), SmallType));
    if (open) return { level: SmallId, unit: SmallType ? undefined : open.MicroId };
  }
  return undefined;
}

/** The way of the player over an island: how far it is open, and where it leads now. */
export class WayOn {
  constructor(
    private readonly island: number,
    private readonly levels: readonly LevelStatus[],
  ) {}

  /** The highest level that may be played. */
  get reach() {
    const isReview = (level: number) => !!GameDataController.levelTypeOf(this.island, level);
    return reachOn(this.island, progress.place, isReview);
  }

  get next() {
    return nextTile(this.levels, this.reach);
  }

  /** Where nothing is left to win, the way leads back: from there the furthest island calls. */
  get leadsBack() {
    return travelOn(progress.place).island > this.island && !this.next;
  }

  /** A level is done when all its units are closed. */
  note({ SmallId: level, SmallType, Micros }: LevelStatus) {
    const isDone = Micros.every(({ GameModes }) => isUnitClosed(passedModes(GameModes), SmallType));
    if (isDone && level >= this.reach) progress.passed({ island: this.island, level });
  }
}
