import { tryOutWords, words } from '../words';
import { findWord } from '../words/findWord';
import { relatedWords } from '../words/related';

/** Words that no picture says. Screens know of them beforehand, and give the room of the picture to the word. */
export const undrawnWords = (): string[] => {
  const taught = [...words, ...tryOutWords].map(({ word }) => word);
  return [...new Set([...taught, ...relatedWords])].filter((word) => !findWord(word)?.picture.length);
};
