import { DataUtil } from '../text/DataUtil';

/** Words are American in the folder "en", sentences are British there. */
export const wordVoice = (word: string, american: boolean) =>
  `/assets/sounds/glossary/words/${american ? 'en' : 'uk'}/${word}.wav`;

/** The letters of the word, one after the other. */
export const spellingVoice = (word: string) => `/assets/sounds/glossary/words/${word.toLowerCase()}.wav`;

export const sentenceVoice = (sentence: string, american: boolean) =>
  `/assets/sounds/sentence/${american ? 'us' : 'en'}/${DataUtil.hex_md5(sentence)}.wav`;

/** One sound by its name, as "[k]", or "[l]2" for a doubled one. */
export function phoneticVoice(name: string) {
  const bytes = String.fromCharCode(...new TextEncoder().encode(name));
  return `/assets/sounds/phonetic/${DataUtil.hex_md5(bytes)}.wav`;
}
