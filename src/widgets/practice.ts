import { openScreen } from '../app/openScreen';
import { SOURCE_CODE } from '../core/rules/wordPlay/sources';
import { storage } from '../core/storage';
import type { LightWord } from '../core/wordRecords';
import { MessageManager } from '../net/MessageManager';
import { notePlayedMode } from '../service/playedLevel';

/** Words on the islands are reviewed apart from those of textbooks. */
export type Source = 0 | 1;

export const SOURCES = ['单词大冒险', '教材单词'];

/** Who hears of the answers. Those to words of other lists are told to nobody. */
export const ANSWERS_OF = { review: 1, errorBook: 2 };

type Words = readonly LightWord[];

const all = (words: Words, key: 'Word' | 'Cn' | 'Symbol') => words.map((word) => word[key]);
/** The dictation takes its texts in one piece. */
const joined = (texts: string[]) => texts.map((text) => text.replaceAll('|', '/')).join('|');

/** The word modes, with words of any list. */
export const practise = {
  meaning: (words: Words, code: number = SOURCE_CODE.review) =>
    openScreen('ListenAndPick', code, -1, [...words]),

  compose(words: Words) {
    const wordData = {
      Words: all(words, 'Word'),
      WordsCn: all(words, 'Cn'),
      Symbols: all(words, 'Symbol'),
    };
    return openScreen('NewComposeWordView', SOURCE_CODE.reviewSet, -1, -1, { wordData });
  },

  dictation(words: Words, title = '听写模式', list = ANSWERS_OF.review) {
    notePlayedMode('');
    const texts = { word: joined(all(words, 'Word')), wordCn: joined(all(words, 'Cn')) };
    return openScreen('SpellWordView', texts, title, -1, -1, SOURCE_CODE.reviewSet, list);
  },
};

const MODES = {
  1: { name: '词译', start: practise.meaning },
  2: { name: '拼写', start: practise.compose },
  3: { name: '听写', start: practise.dictation },
};

export type ReviewMode = keyof typeof MODES;

/** How the player likes to review, by what the device remembers. */
export const reviewMode = {
  get chosen(): ReviewMode {
    const stored = Number(storage.getItem('reviewMode'));
    return stored in MODES ? (stored as ReviewMode) : 1;
  },
  choose(mode: ReviewMode) {
    storage.setItem('reviewMode', String(mode));
    MessageManager.sendMessage('reviewModeSelect');
  },
  get name() {
    return MODES[reviewMode.chosen].name;
  },
};

/** Reviews words of the plan in the way that the player likes. */
export async function reviewWords(words: Words, source: Source) {
  const screen = await MODES[reviewMode.chosen].start(words);
  screen?.setSourceTxt(SOURCES[source]);
  return screen;
}
