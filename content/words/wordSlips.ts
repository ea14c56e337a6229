import type { Slip } from '../slips';
import { tryOutWords } from '.';
import { faultsIn } from './check';
import { lessonPath } from './lessonFiles';
import { lookThrough } from './lookThrough';

/** All that is wrong with the lessons. */
export const wordSlips = (): Slip[] => [
  ...faultsIn(tryOutWords).map(({ word, what }) => ({
    file: lessonPath('try-out.txt'),
    what: `${word.word}: ${what}`,
  })),
  ...lookThrough().flatMap(({ file, faults }) => faults.map((what) => ({ file, what }))),
];
