/** Names all that is wrong with lesson files, what to do, and where their units are played: `npx tsx content/words/look.ts FILE...` */
import { titles } from '../../src/core/rules/titles';
import { filesAsked } from '../filesAsked';
import { placeOf, told } from '../slips';
import { islands, lessonFiles } from './lessonFiles';
import { lessonsAt, ordinaryLevels } from './levels';
import { lookThrough } from './lookThrough';

/** "冰雪岛 19-1: hamster, badger" */
const placesIn = (file: string) =>
  islands.flatMap((island) =>
    ordinaryLevels(island).flatMap((level) =>
      lessonsAt(island, level).flatMap(({ entries }, i) =>
        entries[0].file === file
          ? `${titles.getIslandName(island)} ${level}-${i + 1}: ${entries.map(({ name }) => name).join(', ')}`
          : [],
      ),
    ),
  );

const asked = filesAsked('words/lessons');
const { titles: sizes, slips } = lookThrough([...new Set([...lessonFiles(), ...asked])]);
const lines = slips.map(told);
for (const file of asked) {
  const name = placeOf({ file });
  // A word of another file may clash with one of this.
  const own = lines.filter((line) => line.includes(name));
  console.log(
    [
      ...placesIn(file),
      `${name}：${own.length} 处写错 / ${own.length} slips, ${sizes.get(file)}`,
      ...own,
    ].join('\n'),
  );
  if (own.length) process.exitCode = 1;
}
