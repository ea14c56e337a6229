import { passedModes, WordMode } from '../../core/rules/wordMode';

/** "Starter Unit 1" is written in two lines: "StarterUnit" over "1". */
export function linesOf(unit: string): [title: string, last: string] {
  const parts = unit.split(' ');
  const last = parts.length > 1 ? (parts.pop() ?? '') : '';
  return [parts.join(''), last];
}

const EARNING = [WordMode.Study, WordMode.Meaning, WordMode.Compose, WordMode.Dictation];

/** There are three to see; with a fourth one the island turns to gold. */
export const starsOf = (modes?: string) => passedModes(modes).filter((mode) => EARNING.includes(mode)).length;
