import { words } from '../words';
import { meant } from '../words/records';

/** Sentences in which the parts of a phrase stand apart, with blanks in their place: "___ it ___, please." */
export const gapSentences = () =>
  Object.fromEntries(
    words.flatMap(({ word, more }) => {
      if (!more.apart) return [];
      const sentence = more.apart.en;
      const digging = word
        .split(' ')
        .reduce((text, part) => text.replace(new RegExp(`\\b${part}\\b`, 'i'), '___'), sentence);
      return [[word, { word, En: sentence, sentence, digging }]];
    }),
  );

/** Words that quizzes draw from. */
export const randomWords = () => words.map((word) => ({ Word: word.word, ...meant(word) }));
