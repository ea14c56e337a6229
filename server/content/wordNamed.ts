import { tryOutWords, type Word, words } from '../../content/words';

const plain = (text: string) => text.toLowerCase().replaceAll(' ', '');
const byName = new Map([...words, ...tryOutWords].map((word) => [plain(word.word), word]));

/** A word of the list whatever its case and blanks: some screens ask for "icecream". */
export const wordNamed = (text: string): Word | undefined => byName.get(plain(text));
