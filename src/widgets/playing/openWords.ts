import { openScreen } from '../../app/openScreen';
import type { WordList } from '../../core/rules/wordList';
import { WordMode } from '../../core/rules/wordMode';
import { kindOf, SOURCE_CODE } from '../../core/rules/wordPlay/sources';
import { wordSets } from '../../core/rules/wordSets';
import type { LightWord } from '../../core/wordRecords';
import { notePlayedMode } from '../../service/playedLevel';

type Words = readonly LightWord[];

const NONE = -1;
const ANY_MONSTER = -1;

/** The modes that take words of a list, and what their screens are made with. Only reviews are composed. */
const openings = {
  [WordMode.Meaning]: (words: Words, list: WordList) =>
    openScreen('ListenAndPick', SOURCE_CODE[kindOf(list)], NONE, [...words], ANY_MONSTER),

  [WordMode.Compose]: (words: Words) =>
    openScreen('NewComposeWordView', SOURCE_CODE.reviewSet, NONE, ANY_MONSTER, wordSets.compose(words)),

  [WordMode.Dictation](words: Words, list: WordList) {
    notePlayedMode('');
    const set = wordSets.dictation(words);
    return openScreen('SpellWordView', set, '', ANY_MONSTER, NONE, SOURCE_CODE.reviewSet, list);
  },
};

/** Opens the screen of a mode with words of a list, which hears of the answers; `name` tells the player which one. */
export async function openWords(mode: keyof typeof openings, words: Words, list: WordList, name: string) {
  const screen = await openings[mode](words, list);
  screen?.setSourceTxt(name);
  return screen;
}
