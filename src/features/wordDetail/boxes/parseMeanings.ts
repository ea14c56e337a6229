/** Longer marks first. The point stands for any sign, as in "vt" and "vi". */
const PART_OF_SPEECH = /prep.|pron.|conj.|adv.|adj.|aux.|int.|art.|num.|n.|v.|ad/g;

/** Cuts a text of all meanings before each part of speech. */
export const parseMeanings = (text: string): string[] =>
  text
    .replace(PART_OF_SPEECH, (mark) => `\n${mark}`)
    .split('\n')
    .map((meaning) => meaning.trim())
    .filter(Boolean);
