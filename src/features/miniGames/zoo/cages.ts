import { commaList, soundsAlike } from '../../../core/rules/courseQuestions/lists';
import { shuffle } from '../../../engine/random';

/** The thing under a heap of hay: an answer to read, the same to hear, or the star. */
export interface Hidden {
  item: string;
  kind: 'word' | 'sound' | 'star';
}

/** Each answer twice, and the star of the stage, in any order. */
export const hide = (answers: string): Hidden[] =>
  shuffle([
    ...commaList(answers).flatMap((item): Hidden[] => [
      { item, kind: 'word' },
      { item, kind: 'sound' },
    ]),
    { item: '', kind: 'star' },
  ]);

/** Whether one heap is read and the other heard, and both sound the same. */
export const arePair = (one: Hidden, other: Hidden, alike: string) =>
  [one.kind, other.kind].sort().join() === 'sound,word' && soundsAlike(alike, one.item, other.item);
