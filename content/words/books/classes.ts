import { themeNames } from '../../../src/core/tables/wordThemes';
import { groups, type Word } from '../Word';
import { bookUnits } from './units';

/** Words about the same, for training apart from any book: "动物 1". */
interface WordClass {
  name: string;
  words: Word[];
}

const UNITS = 2;

/** Every theme in classes of about twenty words, the easy ones first. */
export const wordClasses: WordClass[] = groups.flatMap((group) => {
  const units = bookUnits.filter(([word]) => word.group === group);
  const count = Math.ceil(units.length / UNITS);
  return Array.from({ length: count }, (_, i) => ({
    name: `${themeNames[group]} ${i + 1}`,
    words: units.slice(UNITS * i, UNITS * (i + 1)).flat(),
  }));
});
