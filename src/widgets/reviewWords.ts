import { WordList } from '../core/rules/wordList';
import { WordMode, wordModes } from '../core/rules/wordMode';
import { storage } from '../core/storage';
import type { LightWord } from '../core/wordRecords';
import { TestDis } from '../net/TestDis';
import { openWords } from './playing/openWords';

/** Words of the islands and those of textbooks are reviewed apart. */
export type Plan = 0 | 1;

export const PLANS = ['单词大冒险', '教材单词'];

const MODES = { 1: WordMode.Meaning, 2: WordMode.Compose, 3: WordMode.Dictation } as const;

export type ReviewMode = keyof typeof MODES;

/** How the player likes to review, by what the device remembers. */
export const reviewMode = {
  get chosen(): ReviewMode {
    const stored = Number(storage.getItem('reviewMode'));
    return stored in MODES ? (stored as ReviewMode) : 1;
  },
  choose(mode: ReviewMode) {
    storage.setItem('reviewMode', String(mode));
    TestDis.Emit('reviewModeSelect');
  },
  get name() {
    return wordModes[MODES[reviewMode.chosen]].title;
  },
};

/** Reviews words of a plan in the way that the player likes. */
export const reviewWords = (words: readonly LightWord[], plan: Plan) =>
  openWords(MODES[reviewMode.chosen], words, WordList.Review, PLANS[plan]);
