import { readFileSync } from 'node:fs';
import { relative } from 'node:path';
import { faultsIn } from './check';
import { lessonFiles } from './lessonFiles';
import { namingFaults } from './namingFaults';
import { readUnits } from './read';
import { MOST_UNKNOWN, readThrough, Vocabulary } from './understood';
import type { Word } from './Word';

interface Lesson {
  file: string;
  units: Word[][];
  /** Lines that can't be read at all. */
  broken: string[];
}

export interface Look {
  file: string;
  /** File, size, and how well its sentences are understood. */
  title: string;
  faults: string[];
}

const nameOf = (file?: string) => (file ? relative(process.cwd(), file) : '');
const percent = (part: number) => `${(part * 100).toFixed(1)} %`;

/** Reads entry by entry, so that a broken one doesn't hide the others. */
function read(file: string): Lesson {
  const broken: string[] = [];
  const readEntry = (heading: string, entry: string): Word[] => {
    try {
      return readUnits(`${heading}\n${entry}`).flat();
    } catch (error) {
      broken.push(`${entry.split(' |')[0].replaceAll('·', '')}: ${(error as Error).message}`);
      return [];
    }
  };
  const units = readFileSync(file, 'utf8')
    .split(/^(?=== )/m)
    .filter((unit) => unit.startsWith('== '))
    .map((unit) => {
      const [heading, ...entries] = unit.split(/\n(?=[^ \n])/);
      return entries.flatMap((entry) => readEntry(heading, entry));
    });
  return { file, units, broken };
}

/** All faults of these lessons, clashes with words of other lessons included. */
export function lookThrough(files: string[] = lessonFiles()): Look[] {
  const lessons = [...new Set([...lessonFiles(), ...files])].map(read);
  const words = lessons.flatMap(({ units }) => units.flat());
  const taught = new Map(words.map((word) => [word.word, word]));
  const places = new Map(lessons.flatMap(({ file, units }) => units.flat().map((word) => [word, file])));
  const twins = faultsIn(words);

  const known = new Vocabulary();
  return lessons.flatMap((lesson) => {
    const { file, units, broken } = lesson;
    const asked = files.includes(file);
    const reading = readThrough(units, known);
    if (!asked) return [];
    const faults = [...broken];
    for (const { word, what, twin } of twins) {
      if (places.get(word) === file)
        faults.push(`${word.word}: ${what}${twin ? ` in ${nameOf(places.get(twin))}` : ''}`);
      else if (twin && places.get(twin) === file)
        faults.push(`${twin.word}: same word or meaning as "${word.word}" in ${nameOf(places.get(word))}`);
    }
    for (const unit of units) faults.push(...unitFaults(unit, taught));
    faults.push(...readingFaults(reading));
    const size = `${units.flat().length} words in ${units.length} units`;
    const title = `${nameOf(file)}: ${size}, ${percent(reading.share)} of their sentences known`;
    return [{ file, title, faults }];
  });
}

function unitFaults(unit: Word[], taught: Map<string, Word>): string[] {
  const [first] = unit;
  const size =
    unit.length < 4 || unit.length > 6
      ? [`${first?.word ?? 'a heading'}: its unit has ${unit.length} words, make it 4 to 6`]
      : [];
  return [
    ...size,
    ...unit.flatMap((word) => namingFaults(word, taught).map((fault) => `${word.word}: ${fault}`)),
  ];
}

function readingFaults({ hard, share, unknown }: ReturnType<typeof readThrough>): string[] {
  const faults = hard.map(
    ({ word, sentence, unknown }) =>
      `${word.word}: "${sentence}" has more than one new word: ${unknown.join(', ')}`,
  );
  if (share >= 1 - MOST_UNKNOWN) return faults;
  const rest = [...new Set(unknown)].join(', ');
  return [
    ...faults,
    `sentences: only ${percent(share)} of their words are known, make it ${percent(1 - MOST_UNKNOWN)}: ${rest}`,
  ];
}
