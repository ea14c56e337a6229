export interface ExampleSentence {
  Sentence: string;
  Cn: string;
}

type Ask = (word: string, meaning: string, done: (sentence?: ExampleSentence) => void) => void;

let ask: Ask = () => {};

/** Sentences come from the server: the service that asks it connects itself at start. */
export function onSentenceAsked(answer: Ask) {
  ask = answer;
}

export const exampleSentence = {
  /** A sentence that uses the word in this meaning. A second question before the answer takes the place of the first. */
  getSentenceByWord(word: string, meaning: string, done: (sentence?: ExampleSentence) => void) {
    ask(word, meaning, done);
  },
};
