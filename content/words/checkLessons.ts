/*
 * Puts the tryout words through checkWords first, then the main list too unless isWhole accepts
 * it, in which case lookThrough supplies the faults.
 */
import { tryOutWords, words } from '.';
import { checkWords } from './check';
import { lookThrough } from './lookThrough';
import { isWhole } from './untilWritten';

/** Refuses lessons with faults, naming them all. */
export function checkLessons(): void {
  checkWords(tryOutWords);
  if (!isWhole(words)) {
    checkWords(words);
    return;
  }
  const faulty = lookThrough().filter(({ faults }) => faults.length);
  // One error carries everything: each title on its own line, its faults below.
  if (faulty.length) throw new Error(faulty.flatMap(({ title, faults }) => [title, ...faults]).join('\n'));
}
