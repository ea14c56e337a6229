import { WordMode } from '../../wordMode';

/** What the buttons of the result dialog call the next exercise. */
const MODES: Record<string, WordMode> = {
  词译模式练习: WordMode.Meaning,
  抄写模式练习: WordMode.Copy,
  拼写模式练习: WordMode.Compose,
  听写模式练习: WordMode.Dictation,
  朗读模式练习: WordMode.Reading,
};

const AGAIN = '再次挑战';

/** The word mode that a pressed label asks for; nothing when the player just leaves. */
export const modeOfLabel = (label: string, current: WordMode): WordMode | undefined =>
  label === AGAIN ? current : MODES[label];

export interface Ended {
  PassFlag?: number;
  /** 2 is the last level of an island. */
  modeType?: number;
  /** A compose level outside of the chain. */
  specialLvl?: boolean;
}

/** What the result of a mode offers next, the main way first. Nothing: the chain ends here. */
export function waysOn(mode: WordMode, { PassFlag, modeType, specialLvl }: Ended): string[] {
  const passed = PassFlag === 1;
  switch (mode) {
    case WordMode.Study:
      return ['词译模式练习'];
    case WordMode.Meaning:
      return [passed && modeType !== 2 ? '抄写模式练习' : AGAIN];
    case WordMode.Copy:
      return ['拼写模式练习'];
    case WordMode.Compose:
      return passed && !specialLvl ? ['听写模式练习', '朗读模式练习'] : [AGAIN];
    case WordMode.Reading:
      return [];
    default:
      return passed ? [] : [AGAIN];
  }
}
