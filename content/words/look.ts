/** Names all that is wrong with lesson files, and what to do: `npx tsx content/words/look.ts FILE...` */
import { readFileSync } from 'node:fs';
import { relative, resolve } from 'node:path';
import { faultsIn } from './check';
import { lessonFiles } from './lessonFiles';
import { differences, masterUnits } from './master';
import { readUnits } from './read';
import { MOST_UNKNOWN, readThrough, Vocabulary } from './understood';
import type { Word } from './Word';

interface Lesson {
  file: string;
  units: Word[][];
  /** Lines that can't be read at all. */
  broken: string[];
}

const name = (file: string) => relative(process.cwd(), file);

/** Reads entry by entry, so that a broken one doesn't hide the others. */
function read(file: string): Lesson {
  const broken: string[] = [];
  const units = readFileSync(file, 'utf8')
    .split(/^(?=== )/m)
    .flatMap((unit) => {
      const [heading, ...entries] = unit.split(/\n(?=[^ \n])/);
      if (!heading.startsWith('== ')) return [];
      return [
        entries.flatMap((entry) => {
          try {
            return readUnits(`${heading}\n${entry}`).flat();
          } catch (error) {
            broken.push(`${entry.split(' |')[0].replaceAll('·', '')}: ${(error as Error).message}`);
            return [];
          }
        }),
      ];
    });
  return { file, units, broken };
}

const asked = process.argv.slice(2).map((file) => resolve(file));
const lessons = [...new Set([...lessonFiles(), ...asked])].map(read);
const places = new Map(
  lessons.flatMap(({ file, units }) => units.flat().map((word) => [word, file] as const)),
);
const master = masterUnits();
const taught = new Set([...[...places.keys()].map(({ word }) => word), ...master.flat()]);
const faults = faultsIn([...places.keys()]);

/** What learners know when they come to a lesson. */
function knownBefore({ file, units }: Lesson): Vocabulary {
  const vocabulary = new Vocabulary();
  const first = units[0]?.[0]?.word ?? '';
  const planned = master.findIndex((unit) => unit.includes(first));
  const before =
    planned < 0
      ? lessons
          .slice(
            0,
            lessons.findIndex((lesson) => lesson.file === file),
          )
          .flatMap((lesson) => lesson.units.flat())
      : master.slice(0, planned).flat();
  for (const word of before) vocabulary.learn(typeof word === 'string' ? word : word.word);
  return vocabulary;
}

for (const lesson of lessons.filter(({ file }) => asked.includes(file))) {
  const { file, units, broken } = lesson;
  const found = [...broken];
  for (const { word, what, twin } of faults) {
    if (places.get(word) === file)
      found.push(`${word.word}: ${what}${twin ? ` in ${name(places.get(twin) ?? '')}` : ''}`);
    else if (twin && places.get(twin) === file)
      found.push(`${twin.word}: same word or meaning as "${word.word}" in ${name(places.get(word) ?? '')}`);
  }
  for (const unit of units) {
    if (unit.length < 4 || unit.length > 6)
      found.push(`${unit[0]?.word ?? 'a heading'}: its unit has ${unit.length} words, make it 4 to 6`);
    found.push(...differences(unit.map(({ word }) => word)));
    for (const { word, more } of unit)
      for (const other of more.lookalike ?? [])
        if (!taught.has(other)) found.push(`${word}: looks like "${other}", which nobody learns`);
  }
  const { hard, share, unknown } = readThrough(units, knownBefore(lesson));
  for (const { word, sentence, unknown } of hard)
    found.push(`${word.word}: "${sentence}" has more than one new word: ${unknown.join(', ')}`);
  const percent = (part: number) => `${(part * 100).toFixed(1)} %`;
  if (share < 1 - MOST_UNKNOWN)
    found.push(
      `sentences: only ${percent(share)} of their words are known, make it 90 %: ${[...new Set(unknown)].join(', ')}`,
    );
  console.log(
    [
      `${name(file)}: ${units.flat().length} words in ${units.length} units, ${percent(share)} of their sentences known, ${found.length} faults`,
      ...found,
    ].join('\n  '),
  );
  if (found.length) process.exitCode = 1;
}
