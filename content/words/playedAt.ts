import { titles } from '../../src/core/rules/titles';
import { islands } from './lessonFiles';
import { lessonsAt, ordinaryLevels } from './levels';

/** Each unit with the place where players find it: "冰雪岛 19-1". */
export const unitPlaces = islands.flatMap((island) =>
  ordinaryLevels(island).flatMap((level) =>
    lessonsAt(island, level).map(({ entries }, i) => ({
      file: entries[0].file,
      place: `${titles.getIslandName(island)} ${level}-${i + 1}`,
      // The others have a slip.
      words: entries.flatMap(({ word }) => word?.word ?? []),
    })),
  ),
);

export const levelOf = (word: string) => unitPlaces.find(({ words }) => words.includes(word))?.place;
