import { readFileSync } from 'node:fs';
import { lessonUnits } from '../../../content/words';
import { bookUnits, joinLessons } from '../../../content/words/books/units';
import type { Group } from '../../../content/words/Word';
import { namesIn } from '../../rules/passes';
import { spelledNow } from '../../rules/spelledAnew';

/** The lessons when players were last kept by unit: what these were asks nothing of the lessons of today, nor of their slips. */
const lessons = readFileSync(new URL('lessons.txt', import.meta.url), 'utf8')
  .trim()
  .split('\n')
  .map((line) => {
    const [group, names] = line.split(': ');
    return { group: group as Group, entries: names.split('|').map((name) => ({ name, file: '', line: 0 })) };
  });

/** First words that had moved to another unit before. Beside each stands the one that began its old unit then. */
const moved: Record<string, string> = {
  'hurry up': 'give up',
  strict: 'generous',
  traffic: 'vehicle',
  email: 'internet',
  'take turns': 'take notes',
  blackboard: 'glue',
  classmate: 'monitor',
  grandfather: 'roommate',
  gym: 'canteen',
  exercise: 'fit',
  shall: 'barely',
  trousers: 'blouse',
  half: 'pair',
};

export const firstThen = (word: string) => moved[spelledNow(word)] ?? spelledNow(word);

type Units = Parameters<typeof namesIn>[0][];

/** Finds the words of a unit by its first one. Who has added lessons of their own has units that only stand there. */
function finder(then: Units, now: Units) {
  const units = new Map(
    [...now, ...then].flatMap((unit) => namesIn(unit).map((name) => [name, unit] as const)),
  );
  return (first: string) => {
    const unit = units.get(firstThen(first));
    return unit && namesIn(unit);
  };
}

export const lessonWith = finder(lessons, lessonUnits);
export const bookUnitWith = finder(joinLessons(lessons), bookUnits);
