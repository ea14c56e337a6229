import { WordMode } from '../wordMode';

export interface Ended {
  PassFlag?: number;
  /** 2 is the last level of an island. */
  modeType?: number;
  /** A compose level outside of the chain. */
  specialLvl?: boolean;
}

/**
 * The modes that the result of this one offers next, the main way first; the same mode stands for another try. None:
 * the chain ends here.
 */
export function waysOn(mode: WordMode, { PassFlag, modeType, specialLvl }: Ended): WordMode[] {
  const passed = PassFlag === 1;
  switch (mode) {
    case WordMode.Study:
      return [WordMode.Meaning];
    case WordMode.Meaning:
      return [passed && modeType !== 2 ? WordMode.Copy : mode];
    case WordMode.Copy:
      return [WordMode.Compose];
    case WordMode.Compose:
      return passed && !specialLvl ? [WordMode.Dictation, WordMode.Reading] : [mode];
    case WordMode.Reading:
      return [];
    default:
      return passed ? [] : [mode];
  }
}
