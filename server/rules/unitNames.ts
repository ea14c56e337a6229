import { islandUnits, lessonUnits } from '../../content/words';
import { levelType, levelUnits } from '../../content/words/levels';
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
  const words = levelUnits(island, level)[unit - 1];
  return keys.get(words) ?? `${island}-${level}-${unit}`;
}

/** The names of lessons. */
const keys = new Map(
  islandUnits.flatMap((units, i) =>
    units.map(({ entries, words }): [Word[], string] => [words, `${i + 1}-${entries[0].name}`]),
  ),
);
const lessons = new Map([...keys].map(([words, key]) => [key, words]));

const homes = new Map(
  lessonUnits.flatMap(({ entries, words }) => entries.map(({ name }) => [name, keys.get(words)] as const)),
);

/** The name that a lesson has now, should it have moved to another island or lost its first word since it was kept. */
export const nameNow = (key: string) =>
  key.replace(/^\d+-(\D+?)(?=-\d+$|$)/, (name, first) =>
    lessons.has(name) ? name : (homes.get(firstNow(first)) ?? name),
  );

/** What was learnt in a unit that is kept. Reviews only ask what other levels teach. */
export function wordsOf(key: string): readonly Word[] {
  const lesson = lessons.get(key);
  if (lesson) return lesson;
  const [island, level, unit] = key.split('-').map(Number);
  return levelType(island, level) === LevelType.Ordinary ? (levelUnits(island, level)[unit - 1] ?? []) : [];
}
