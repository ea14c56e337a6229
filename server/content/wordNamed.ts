import { tryOutWords, type Word, words } from '../../content/words';
import { findWord } from '../../content/words/records';

const plain = (text: string) => text.toLowerCase().replaceAll(' ', '');
const byName = new Map([...tryOutWords, ...words].map((word) => [plain(word.word), word]));

/** A word of the list whatever its case and blanks: some screens ask for "icecream". But "march" is not "March". */
export const wordNamed = (text: string): Word | undefined => findWord(text) ?? byName.get(plain(text));
