import { LADDER, type WordMode, wordModes } from '../../../core/rules/wordMode';

/** What to do in each word mode. */
export const C_MODEL_TIP = Object.fromEntries(LADDER.map((mode) => [mode, wordModes[mode].tip])) as Record<
  WordMode,
  string
>;
