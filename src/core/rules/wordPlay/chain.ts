import { type LevelKind, type WordMode, wordModes } from '../wordMode';

export interface Ended {
  PassFlag?: number;
  modeType?: LevelKind;
  /** A level outside of the chain. */
  specialLvl?: boolean;
}

/**
 * The modes that the result of this one offers next, the main way first; the same mode stands for another try. None:
 * the chain ends here.
 */
export function waysOn(mode: WordMode, { PassFlag, modeType, specialLvl }: Ended): readonly WordMode[] {
  const { canBeLost, closes, next } = wordModes[mode];
  const isLost = canBeLost && PassFlag !== 1;
  const kind = modeType ?? (specialLvl ? 1 : 0);
  const endsReview = kind !== 0 && closes.includes(kind);
  return isLost || endsReview ? [mode] : next;
}
