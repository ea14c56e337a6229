import { tryOutWords, words } from '../words';
import { findWord } from '../words/findWord';

/** Words that no picture says. Screens know of them beforehand, and give the room of the picture to the word. */
export const undrawnWords = (): string[] =>
  [...words, ...tryOutWords].flatMap(({ word }) => (findWord(word)?.picture.length ? [] : [word]));
