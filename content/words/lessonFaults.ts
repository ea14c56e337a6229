import { tryOutWords, words } from '.';
import { faultsIn } from './check';
import { lookThrough } from './lookThrough';
import { isWhole } from './untilWritten';

/** All that is wrong with the lessons, one line each. */
export function lessonFaults(): string[] {
  const found = isWhole(words) ? lookThrough().flatMap(({ faults }) => faults) : tell(words);
  return [...tell(tryOutWords), ...found];
}

const tell = (list: typeof words) => faultsIn(list).map(({ word, what }) => `${word.word}: ${what}`);
