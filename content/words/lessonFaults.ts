import { tryOutWords } from '.';
import { faultsIn } from './check';
import { lookThrough } from './lookThrough';

/** All that is wrong with the lessons, one line each. */
export const lessonFaults = (): string[] => [
  ...faultsIn(tryOutWords).map(({ word, what }) => `${word.word}: ${what}`),
  ...lookThrough().flatMap(({ faults }) => faults),
];
