/*
 * Gathers the slips of all lessons into the one array that readLessons began, and sorts it by
 * place at the end. The same Vocabulary is handed on from lesson to lesson. Checks that need one
 * lesson (its sentences, the size of its units) run inside the loop; those that compare words
 * across lessons wait until it is over.
 */
import type { Slip } from '../slips';
import { slipIn } from './check';
import { exerciseSlips } from './exerciseSlips';
import { lessonFiles } from './lessonFiles';
import { namingFaults } from './namingFaults';
import { levelOf } from './playedAt';
import type { Lesson } from './read';
import { entriesIn, isJoined, readLessons } from './readLessons';
import { MOST_UNKNOWN, readThrough, Vocabulary } from './understood';

const percent = (part: number) => `${(part * 100).toFixed(1)} %`;

/** All that is wrong with these lessons, also what is played all the same, and how well each is understood. */
export function lookThrough(files = lessonFiles()) {
  const { lessons, slips } = readLessons(files, levelOf);
  const known = new Vocabulary();
  const sizes = new Map<string, string>();
  for (const lesson of lessons) {
    const { hard, share, unknown } = readThrough(
      lesson.units.map(({ entries }) => entries),
      known,
    );
    // This unknown hides the outer one: it holds the new words of one sentence, not of the lesson.
    for (const { entry, sentence, unknown } of hard)
      slips.push(
        slipIn(entry, [
          `例句“${sentence}”里不止一个没学过的单词：${unknown.join('、')}`,
          `"${sentence}" has more than one new word: ${unknown.join(', ')}`,
        ]),
      );
    // If MOST_UNKNOWN were 0.1, a share of 0.89 would get a slip and 0.9 none.
    if (share < 1 - MOST_UNKNOWN) slips.push(strange(lesson, share, unknown));
    slips.push(...sizeSlips(lesson));
    const size = `${entriesIn([lesson]).length} words in ${lesson.units.length} units`;
    sizes.set(lesson.file, `${size}, ${percent(share)} of their sentences known`);
  }
  slips.push(...namingSlips(lessons), ...exerciseSlips(entriesIn(lessons)));
  const placeIn = ({ file, line = 0 }: Slip) => files.indexOf(file) + line / 1e6;
  return { sizes, slips: slips.sort((a, b) => placeIn(a) - placeIn(b)) };
}

function strange({ file }: Lesson, share: number, unknown: string[]): Slip {
  const [known, wanted] = [share, 1 - MOST_UNKNOWN].map(percent);
  const words = [...new Set(unknown)].join(', ');
  return {
    file,
    fault: [
      `例句里只有 ${known} 的单词是学过的，孩子会读不懂，要达到 ${wanted}。没学过的有：${words}`,
      `only ${known} of the words in its sentences are known, make it ${wanted}: ${words}`,
    ],
  };
}

const sizeSlips = ({ units }: Lesson): Slip[] =>
  units
    .filter(({ entries }) => entries.length < 4 || entries.length > 6)
    .map((unit) => {
      const { file, line, group, entries } = unit;
      const [advice, inEnglish] = isJoined(unit)
        ? ['中间少了一行“== ”标题，请补上', 'write the heading that is missing among them']
        : ['每组要有 4 到 6 个', 'make it 4 to 6'];
      const { length } = entries;
      const fault = [
        `这一组有 ${length} 个单词，${advice}`,
        `its unit has ${length} words, ${inEnglish}`,
      ] as const;
      // A unit without entries has no first name, so its group stands in.
      return { file, line, name: entries[0]?.name ?? group, fault };
    });

/** What is said of a word that can't be played is looked at when it can. */
function namingSlips(lessons: Lesson[]): Slip[] {
  const entries = entriesIn(lessons);
  const taught = new Map(entries.flatMap(({ word }) => (word ? [[word.word, word]] : [])));
  // The quotes keep "cat" from being found in "catch". They must match those in the English texts
  // of namingFaults, which the filter below searches.
  const broken = entries.filter(({ word }) => !word).map(({ name }) => `"${name}"`);
  return entries.flatMap((entry) =>
    (entry.word ? namingFaults(entry.word, taught) : [])
      .filter(([, fault]) => !broken.some((name) => fault.includes(name)))
      .map((fault) => slipIn(entry, fault)),
  );
}
