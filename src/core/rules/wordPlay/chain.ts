import { LevelType } from '../levelType';
import { type WordMode, wordModes } from '../wordMode';

export interface Ended {
  PassFlag?: number;
  modeType?: LevelType;
  /** A level outside of the chain. */
  specialLvl?: boolean;
}

const kindOf = ({ modeType, specialLvl }: Ended): LevelType =>
  modeType ?? (specialLvl ? LevelType.UnitQuiz : LevelType.Ordinary);

/** Whether a pass in this mode wins its unit. */
export const closesUnit = (mode: WordMode, ended: Ended) => wordModes[mode].closes.includes(kindOf(ended));

/**
 * The modes that the result of this one offers next, the main way first; the same mode stands for another try. None:
 * the chain ends here.
 */
export function waysOn(mode: WordMode, ended: Ended): readonly WordMode[] {
  const { canBeLost, next } = wordModes[mode];
  const isLost = canBeLost && ended.PassFlag !== 1;
  const endsReview = kindOf(ended) !== LevelType.Ordinary && closesUnit(mode, ended);
  return isLost || endsReview ? [mode] : next;
}
