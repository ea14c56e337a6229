import type { Slip } from '../slips';
import { slipIn } from './check';
import { exerciseSlips } from './exerciseSlips';
import { lessonFiles } from './lessonFiles';
import { namingFaults } from './namingFaults';
import type { Lesson } from './read';
import { entriesIn, isJoined, readLessons } from './readLessons';
import { MOST_UNKNOWN, readThrough, Vocabulary } from './understood';

const percent = (part: number) => `${(part * 100).toFixed(1)} %`;

/** All that is wrong with these lessons, also what is played all the same, and how well each is understood. */
export function lookThrough(files = lessonFiles()) {
  const { lessons, slips } = readLessons(files);
  const known = new Vocabulary();
  const titles = new Map<string, string>();
  for (const lesson of lessons) {
    const { hard, share, unknown } = readThrough(
      lesson.units.map(({ entries }) => entries),
      known,
    );
    for (const { entry, sentence, unknown } of hard)
      slips.push(slipIn(entry, `"${sentence}" has more than one new word: ${unknown.join(', ')}`));
    if (share < 1 - MOST_UNKNOWN) slips.push(strange(lesson, share, unknown));
    slips.push(...sizeSlips(lesson));
    const size = `${entriesIn([lesson]).length} words in ${lesson.units.length} units`;
    titles.set(lesson.file, `${size}, ${percent(share)} of their sentences known`);
  }
  slips.push(...namingSlips(lessons), ...exerciseSlips(entriesIn(lessons)));
  const placeIn = ({ file, line = 0 }: Slip) => files.indexOf(file) + line / 1e6;
  return { titles, slips: slips.sort((a, b) => placeIn(a) - placeIn(b)) };
}

const strange = ({ file }: Lesson, share: number, unknown: string[]): Slip => ({
  file,
  what: `sentences: only ${percent(share)} of their words are known, make it ${percent(1 - MOST_UNKNOWN)}: ${[...new Set(unknown)].join(', ')}`,
});

const sizeSlips = ({ units }: Lesson): Slip[] =>
  units
    .filter(({ entries }) => entries.length < 4 || entries.length > 6)
    .map((unit) => {
      const { file, line, group, entries } = unit;
      const advice = isJoined(unit) ? 'write the heading that is missing among them' : 'make it 4 to 6';
      const what = `${entries[0]?.name ?? group}: its unit has ${entries.length} words, ${advice}`;
      return { file, line, what };
    });

/** What is said of a word that can't be played is looked at when it can. */
function namingSlips(lessons: Lesson[]): Slip[] {
  const entries = entriesIn(lessons);
  const taught = new Map(entries.flatMap(({ word }) => (word ? [[word.word, word]] : [])));
  const broken = entries.filter(({ word }) => !word).map(({ name }) => `"${name}"`);
  return entries.flatMap((entry) =>
    (entry.word ? namingFaults(entry.word, taught) : [])
      .filter((fault) => !broken.some((name) => fault.includes(name)))
      .map((fault) => slipIn(entry, fault)),
  );
}
