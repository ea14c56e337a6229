import { tryOutWords, words } from '.';
import type { Word } from './Word';

/** A word of the try-out that has a lesson as well is told of as in its lesson. */
const taught = [...tryOutWords, ...words];
const byText = new Map(taught.map((word) => [word.word, word]));

export const findWord = (text: string): Word | undefined => byText.get(text);

/** The words of a list, without those that no lesson teaches any more. */
export const findWords = (texts: readonly string[]) => texts.flatMap((text) => findWord(text) ?? []);

/** The try-out has "fantastic" in another meaning than its lesson. */
export const findMeant = (text: string, cn: string): Word | undefined =>
  [findWord(text), ...tryOutWords].find((each) => each?.word === text && each.cn === cn) ?? findWord(text);

const plain = (text: string) => text.toLowerCase().replaceAll(' ', '');
const byName = new Map(taught.map((word) => [plain(word.word), word]));

/** A word of the list whatever its case and blanks: some screens ask for "icecream". But "march" is not "March". */
export const wordNamed = (text: string): Word | undefined => findWord(text) ?? byName.get(plain(text));
