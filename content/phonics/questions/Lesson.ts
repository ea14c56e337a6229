import type { LetterGroup } from '../../texts/letterGroups';
import type { PhonicsLesson } from '../lessons';
import { alike, endsInVowel, hasVowel, isHeardIn } from './ears';

export interface Lesson extends PhonicsLesson {
  /** The groups of this lesson, and then those of the lessons before, the newest first. */
  soFar: LetterGroup[];
}

export function lessonAt(lessons: PhonicsLesson[], index: number): Lesson {
  const before = lessons.slice(0, index).filter(({ isReview }) => !isReview);
  const soFar = new Map<string, LetterGroup>();
  for (const group of [lessons[index], ...before.reverse()].flatMap(({ groups }) => groups)) {
    if (!soFar.has(group.letters)) soFar.set(group.letters, group);
  }
  return { ...lessons[index], soFar: [...soFar.values()] };
}

/** A word with the group that it is learned for. */
export type Taught = [word: string, group: LetterGroup];

/** The letters themselves: "-er" only stands at the end. */
export const lettersOf = ({ letters }: LetterGroup): string => letters.replace('-', '');

/** The first word of each group, then the second of each, and so on; a stage begins with words of its own. */
export function acrossGroups(groups: LetterGroup[], stage = 0): Taught[] {
  const longest = Math.max(...groups.map(({ words }) => words.length));
  return Array.from({ length: longest }, (_, row) => (row + stage) % longest).flatMap((row) =>
    groups.filter(({ words }) => words[row]).map((group): Taught => [group.words[row], group]),
  );
}

/** Groups that sound different from each other: of groups that sound alike only the first. */
export function clear(groups: LetterGroup[]): LetterGroup[] {
  const chosen: LetterGroup[] = [];
  for (const group of groups) {
    if (!chosen.some(({ symbols }) => alike(symbols, group.symbols))) chosen.push(group);
  }
  return chosen;
}

const isVocal = ({ symbols }: LetterGroup) => hasVowel(symbols);

/** Groups of one kind could stand in each other's place: "bl" and "tr", "ck" and "ng", "ee" and "oa", "at" and "ight". */
const kindOf = (group: LetterGroup) =>
  isVocal(group) ? `vowel ${endsInVowel(group.symbols)}` : group.words[0].startsWith(lettersOf(group));

/** The groups of a lesson, and older ones of their kinds. */
export function practised(lesson: Lesson): LetterGroup[] {
  const kinds = lesson.groups.map(kindOf);
  return lesson.soFar.filter((group) => kinds.includes(kindOf(group)));
}

/** What a group is mixed with: groups like it that sound different, and are not in the word that is said. */
export function others(lesson: Lesson, group: LetterGroup, word = ''): string[] {
  const strangers = lesson.soFar
    .filter(({ symbols }) => !alike(symbols, group.symbols) && !isHeardIn(symbols, word))
    .filter((other) => !word.includes(lettersOf(other)));
  const similar = [kindOf, isVocal]
    .map((trait) => strangers.filter((other) => trait(other) === trait(group)))
    .find(({ length }) => length > 1);
  return (similar ?? strangers).slice(0, 4).map(({ letters }) => letters);
}
