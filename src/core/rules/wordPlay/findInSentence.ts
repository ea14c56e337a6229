export interface Found {
  before: string;
  /** The word as the sentence has it, with its ending: "apples". */
  word: string;
  after: string;
}

const END_OF_WORD = /[ ,.!?:;]/;

/** The first place of a word in a sentence, whatever its case. */
export function findInSentence(sentence: string, word: string): Found | undefined {
  const start = sentence.toLowerCase().indexOf(word.toLowerCase());
  if (start < 0 || !word) return undefined;
  const rest = sentence.slice(start + word.length);
  const ending = rest.search(END_OF_WORD);
  const end = ending < 0 ? sentence.length : start + word.length + ending;
  return { before: sentence.slice(0, start), word: sentence.slice(start, end), after: sentence.slice(end) };
}
