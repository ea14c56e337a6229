import { lessonUnits, type Word } from '..';
import { type Group, groups } from '../Word';

const FEWEST = 8;
const MOST = 12;

/** Two lessons about the same theme make one unit of a book, which stands where the second one does. */
function joinLessons(lessons: Word[][]): Word[][] {
  const units: Word[][] = [];
  const begun = new Map<Group, Word[]>();
  for (const lesson of lessons.filter(({ length }) => length)) {
    const [{ group }] = lesson;
    const unit = [...(begun.get(group) ?? []), ...lesson];
    if (unit.length < FEWEST) begun.set(group, unit);
    else {
      begun.delete(group);
      units.push(unit);
    }
  }
  for (const word of [...begun.values()].flat()) lastWithRoom(units, word)?.push(word);
  return units;
}

/** A lesson without a partner is dealt to the units before it. */
const lastWithRoom = (units: Word[][], { group }: Word) =>
  units.findLast((unit) => unit[0].group === group && unit.length < MOST);

/** All words in units of about ten that belong together, the easy ones first. */
export const bookUnits: Word[][] = joinLessons(lessonUnits);

/** The same units, theme by theme. */
export const byTheme = (units: Word[][]): Word[][] =>
  groups.flatMap((group) => units.filter(([word]) => word.group === group));
