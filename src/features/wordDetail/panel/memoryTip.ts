import type { Run } from '../../../engine/text/richText';
import { COLOR } from '../../../kit/style';

/** The colour of words that sound alike. */
export const ALIKE = '#e0561f';

/** A memory tip with what sounds alike marked: English words, and Chinese ones in quotes. */
export const tipRuns = (tip: string): Run[] =>
  tip
    .split(/(“[^”]*”|[A-Za-z]+(?:[ '-][A-Za-z]+)*)/)
    .map((text, i) => ({ text, color: i % 2 ? ALIKE : COLOR.dark }))
    .filter(({ text }) => text);
