import { GameModeEnum } from '../../core/PbConst';

/** What the buttons of a result offer, and the mode that each stands for. "再次挑战" is the same mode again. */
export const NEXT_MODES: Record<string, number> = {
  词译模式练习: GameModeEnum.Meaning,
  抄写模式练习: GameModeEnum.Copy,
  拼写模式练习: GameModeEnum.Group,
  听写模式练习: GameModeEnum.Break,
  朗读模式练习: 4,
};

export const AGAIN = '再次挑战';

export interface Ended {
  PassFlag?: number;
  /** 2 is the last level of an island. */
  modeType?: number;
  /** A compose level outside of the chain. */
  specialLvl?: boolean;
}

/** The ways on from a mode that has ended; nothing: the chain ends here. */
export function waysOn(mode: number, { PassFlag, modeType, specialLvl }: Ended): string[] {
  const passed = PassFlag === 1;
  switch (mode) {
    case 0:
      return ['词译模式练习'];
    case 7:
      return [passed && modeType !== 2 ? '抄写模式练习' : AGAIN];
    case 3:
      return ['拼写模式练习'];
    case 1:
      return passed && !specialLvl ? ['听写模式练习', '朗读模式练习'] : [AGAIN];
    case 4:
      return [];
    default:
      return passed ? [] : [AGAIN];
  }
}
