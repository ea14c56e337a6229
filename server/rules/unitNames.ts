import { islandUnits, type Unit } from '../../content/words';
import { lessonsAt, levelType, levelUnits } from '../../content/words/levels';
import type { Word } from '../../content/words/Word';
import { LevelType } from '../../src/core/rules/levelType';
import { firstNow } from './firstWords';

/** The key of things that are kept under their place: island, level and unit, and for records also the mode. */
export const PLACE = /^(\d+)-(\d+)-(\d+)(.*)$/;

/**
 * The name under which a unit of an island is kept. Lessons grow and move, so the name comes from the unit's first
 * word, as in "2-you". Reviews, whole levels (unit 0) and the deep sea go by their place: "2-5-1".
 */
export function unitKey(island: number, level: number, unit: number) {
  const lesson = lessonsAt(island, level)[unit - 1];
  return lesson ? nameOf(island, lesson) : `${island}-${level}-${unit}`;
}

const nameOf = (island: number, { entries }: Unit) => `${island}-${entries[0].name}`;

const lessons = new Map(
  islandUnits.flatMap((units, i) => units.map((unit) => [nameOf(i + 1, unit), unit] as const)),
);

/** The names of lessons, by each of their words. */
const homes = new Map(
  [...lessons].flatMap(([key, { entries }]) => entries.map(({ name }) => [name, key] as const)),
);

/** The name that a lesson has now, should it have moved to another island or lost its first word since it was kept. */
export const nameNow = (key: string) =>
  key.replace(/^\d+-(\D+?)(?=-\d+$|$)/, (name, first) =>
    lessons.has(name) ? name : (homes.get(firstNow(first)) ?? name),
  );

/** What was learnt in a unit that is kept. Reviews only ask what other levels teach. */
export function wordsOf(key: string): readonly Word[] {
  const lesson = lessons.get(key);
  if (lesson) return lesson.words;
  const [island, level, unit] = key.split('-').map(Number);
  return levelType(island, level) === LevelType.Ordinary ? (levelUnits(island, level)[unit - 1] ?? []) : [];
}
