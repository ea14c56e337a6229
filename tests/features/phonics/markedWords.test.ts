import { expect, test } from 'vitest';
import { colorOf, markedWords } from '../../../src/features/phonics/dubbing/markedWords';

test.each([
  ['Hello,can you', 'hello can you', 'Hello,can|can|you'],
  ['It is a cake!', 'it is a cake', 'It|is|a|cake!'],
  ['No, not now!', 'no not now', 'No,|not|now!'],
  // What was said beside the sentence stays as it was heard, and what wasn't judged is not shown.
  ['Where - is it?', 'where is it please', 'Where|is|it?|please'],
])('"%s" shows its words as they are written', (sentence, judged, shown) => {
  const words = judged.split(' ').map((Word) => ({ Word, PronAccuracy: 90 }));
  const marked = markedWords(sentence, words);
  expect(marked.map(({ Word }) => Word).join('|')).toBe(shown);
  // They may be written so already.
  expect(markedWords(sentence, marked)).toEqual(marked);
});

test('green, blue and orange begin at their marks', () => {
  const [orange, blue, alsoBlue, green] = [59, 60, 79, 80].map(colorOf);
  expect([orange, blue, alsoBlue, green]).toEqual(['#e97200', '#0077ca', '#0077ca', '#009b33']);
});
