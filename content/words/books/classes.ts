import { themeNames } from '../../../src/core/tables/wordThemes';
import { type Unit, wordsIn } from '..';
import { groups } from '../Word';
import { bookUnits } from './units';

/** Words about the same, for training apart from any book: "动物 1". */
interface WordClass extends Pick<Unit, 'entries' | 'words'> {
  name: string;
}

const UNITS = 2;

/** Every theme in classes of about twenty words, the easy ones first. */
export const wordClasses: WordClass[] = groups.flatMap((group) => {
  const units = bookUnits.filter((unit) => unit.group === group);
  const count = Math.ceil(units.length / UNITS);
  return Array.from({ length: count }, (_, i) => {
    const own = units.slice(UNITS * i, UNITS * (i + 1));
    return {
      name: `${themeNames[group]} ${i + 1}`,
      entries: own.flatMap(({ entries }) => entries),
      words: wordsIn(own),
    };
  });
});
