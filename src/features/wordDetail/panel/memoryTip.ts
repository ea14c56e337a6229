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

/**
 * What the word sounds like is quoted before the tip says so: “马克杯”的“马克”就是照着 mug 的读音来的. Anything else in
 * quotes is a meaning or what somebody says.
 */
export const soundsLike = (tip: string) => tip.match(/“([^”]*)”[^“]*(?:的读音|读音相近|听起来)/)?.[1];
