/** Names all that is wrong with lesson files, what to do, and where their units are played: `npx tsx content/words/look.ts FILE...` */
import { filesAsked } from '../filesAsked';
import { placeOf, told } from '../slips';
import { lessonFiles } from './lessonFiles';
import { lookThrough } from './lookThrough';
import { unitPlaces } from './playedAt';

/** "冰雪岛 19-1: hamster, badger" */
const placesIn = (asked: string) =>
  unitPlaces.flatMap(({ file, place, words }) =>
    file === asked && words.length ? `${place}: ${words.join(', ')}` : [],
  );

const asked = filesAsked('words/lessons');
const played = lessonFiles();
const { sizes, slips } = lookThrough([...new Set([...played, ...asked])]);
for (const file of asked)
  if (!played.includes(file))
    slips.unshift({
      file,
      fault: [
        '游戏不读这里的文件，请移到 island1、island2 这样的文件夹里',
        'is not played from here, move it to a folder as island1',
      ],
    });
const lines = slips.map(told);
for (const file of asked) {
  const name = placeOf({ file });
  // A word of another file may clash with one of this.
  const own = lines.filter((line) => line.includes(name));
  console.log(
    [
      ...placesIn(file),
      `${name}：${own.length} 处要改 / ${own.length} slips, ${sizes.get(file)}`,
      ...own,
    ].join('\n'),
  );
  if (own.length) process.exitCode = 1;
}
