import { lessonUnits, type Unit, withWords } from '..';
import { type Group, groups } from '../Word';

const FEWEST = 8;
const MOST = 12;

type Written = Pick<Unit, 'group' | 'entries'>;

/** Two lessons about the same theme make one unit of a book, which stands where the second one does. */
export function joinLessons(lessons: Written[]): Written[] {
  const units: Written[] = [];
  const begun = new Map<Group, Unit['entries']>();
  for (const { group, entries } of lessons) {
    const unit = { group, entries: [...(begun.get(group) ?? []), ...entries] };
    if (unit.entries.length < FEWEST) begun.set(group, unit.entries);
    else {
      begun.delete(group);
      units.push(unit);
    }
  }
  for (const [group, rest] of begun)
    for (const entry of rest) {
      const unit = lastWithRoom(units, group);
      if (unit) unit.entries.push(entry);
      else units.push({ group, entries: [entry] });
    }
  return units;
}

/** A lesson without a partner is dealt to the units before it, as far as there is room. */
const lastWithRoom = (units: Written[], group: Group) =>
  units.findLast((unit) => unit.group === group && unit.entries.length < MOST);

/** All words in units of about ten that belong together, the easy ones first. */
export const bookUnits: Unit[] = withWords(joinLessons(lessonUnits));

/** The same units, theme by theme. */
export const byTheme = (units: Unit[]): Unit[] =>
  groups.flatMap((group) => units.filter((unit) => unit.group === group));
