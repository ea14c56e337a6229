import { miniGames } from '../../src/core/tables/miniGames';
import { monsterNames } from '../tables/monsters';
import { tryOutWords, words } from '../words';
import { partSymbols } from '../words/sounds';
import { spelledFor } from '../words/spelledFor';
import { guide } from './guide';
import { spoken } from './spoken';

export interface Spoken {
  text: string;
  language: 'zh' | 'en';
  /** How a part of a word sounds, in phonetic symbols: its letters alone would be read wrongly. */
  symbols?: string;
}

const loadingGame = ['hat', 'horse', 'cup', 'box', 'pig', 'book'];

/** Every packaged voice, by the path of its file. */
export const voices = (): Record<string, Spoken> => ({
  ...inChinese({
    ...spoken,
    ...guideLines(),
    ...Object.fromEntries(Object.values(miniGames).map(({ pict, des }) => [`game/${pict}`, des])),
    ...Object.fromEntries(monsterNames().map(({ id, name }) => [`monster/${id}`, `${name}！`])),
  }),
  ...Object.fromEntries(
    words
      .filter(({ word }) => loadingGame.includes(word))
      .map(({ word }) => [`sound/loading/${word}.wav`, sayWord(word)]),
  ),
  ...tryOutVoices(),
});

const sayWord = (word: string): Spoken => ({ text: spelledFor(word, 'en-us'), language: 'en' });

const inChinese = (lines: Record<string, string>): Record<string, Spoken> =>
  Object.fromEntries(
    Object.entries(lines).map(([name, text]) => [`sound/${name}.wav`, { text, language: 'zh' }]),
  );

/** The bubbles of the guide that have a voice. */
const guideLines = (): Record<string, string> =>
  Object.fromEntries(
    Object.values(guide())
      .flatMap((steps) => Object.values(steps))
      .filter(({ sound }) => sound)
      .map(({ sound, msg }) => [`guide/${sound}`, msg]),
  );

/** The try-out words and their parts. */
const tryOutVoices = (): Record<string, Spoken> =>
  Object.fromEntries(
    tryOutWords.flatMap((word): [string, Spoken][] => [
      [`sound/demo/${word.word.toLowerCase()}.wav`, sayWord(word.word)],
      ...word.parts.map((part, index): [string, Spoken] => [
        `sound/demo/${part}.wav`,
        { text: part, language: 'en', symbols: partSymbols(word, index) },
      ]),
    ]),
  );
