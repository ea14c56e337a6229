import { randomInt, shuffle } from '../../../engine/random';

const MEANINGS = {
  hat: 'n.帽子',
  horse: 'n.马',
  cup: 'n.杯子',
  box: 'n.盒子',
  pig: 'n.猪',
  book: 'n.书',
};

type LoadingWord = keyof typeof MEANINGS;

export interface Question {
  word: LoadingWord;
  meaning: string;
  /** Three different words, shown as pictures. */
  pictures: LoadingWord[];
  /** The place of the picture that shows the word. */
  right: number;
}

export function nextQuestion(): Question {
  const [word, ...others] = shuffle(Object.keys(MEANINGS) as LoadingWord[]);
  const right = randomInt(0, 2);
  const pictures = others.slice(0, 2);
  pictures.splice(right, 0, word);
  return { word, meaning: MEANINGS[word], pictures, right };
}
