import type { Remove } from '../../engine/events';

/** Under this key the device keeps when the guide ended. */
export const GUIDE_END = 'guideEndTime';

/** The newbie guide, and screens that others must know of. */
export class Guide {
  isInGuide = true;
  guideStep = -1;
  startPoint?: 'spell' | 'wordwar';
  /** After the guide the account can be reset for an hour. A reminder comes halfway. */
  ResetTipTime = 30 * 60 * 1000;
  ResetEndTime = 60 * 60 * 1000;
  /** Set while the reminder waits; calling it stops it. */
  resetTimer?: Remove;

  isNewAccount?: boolean;
  isInGrammarTrain?: boolean;
  /** Fits the design of 1300 x 700 to the stage. */
  scaleNum = 1;
}
