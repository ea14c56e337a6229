import type { LetterGroup } from '../../texts/letterGroups';
import { ask, type Draft } from './ask';
import { isHeardIn } from './ears';
import { acrossGroups, clear, type Lesson, others, practised, type Taught } from './Lesson';

/** Questions about letter groups: how they sound, and where they stand in a word. */

/** The groups of the lesson, and some of the lessons before, each a question of its own. */
const each = (lesson: Lesson, title: Draft['Title']): Draft[] =>
  practised(lesson)
    .slice(0, 5)
    .map((group) => ask(title, [group.letters], others(lesson, group)));

export const hear = (lesson: Lesson) => each(lesson, '听音选组合');
export const see = (lesson: Lesson) => each(lesson, '看组合听选');

const lettersOfAll = (groups: LetterGroup[]) => groups.map(({ letters }) => letters);

/** Groups that are said and stand against each other. */
export function hearOneOf(lesson: Lesson): Draft[] {
  const letters = lettersOfAll(clear(practised(lesson)).slice(0, 8));
  return [ask('听音选组合', letters, letters)];
}

/** "r__n", to be filled with "ai". */
export const fill = (lesson: Lesson, stage = 0): Draft[] =>
  acrossGroups(lesson.groups, stage)
    .slice(0, 5)
    .map(([word, group]) =>
      ask(`听音填空:${word.replace(group.letters, '__')}`, [group.letters], others(lesson, group, word)),
    );

/** "pet" is said, and "et" is in it. */
export const hearInWord = (lesson: Lesson): Draft[] =>
  acrossGroups(lesson.groups)
    .slice(0, 7)
    .map(([word, group]) => ask(`听单词，选组合|${word}`, [group.letters], others(lesson, group, word)));

/** Consonants that have one sound, and share it with no other. */
const CLEAR = 'bdfghjlmnprtv';

/** "l" + "ou" + "d" */
function partsOf([word, { letters }]: Taught): string[] | undefined {
  const [before, after] = word.split(letters);
  const isClear = [before, after].every((part) => part.length < 2 && CLEAR.includes(part));
  return before && isClear ? [before, letters, after].filter(Boolean) : undefined;
}

/** Words to be put together, if possible one for each group. */
export function inParts(lesson: Lesson, title: Draft['Title'], stage: number): Draft[] {
  const words = acrossGroups(lesson.groups, stage).filter(partsOf);
  const isFirst = ([, group]: Taught, place: number) =>
    words.findIndex(([, other]) => other === group) === place;
  const firstOnes = words.filter(isFirst);
  return [...firstOnes, ...words.filter((word) => !firstOnes.includes(word))].slice(0, 3).map((taught) => {
    const [word, group] = taught;
    const parts = partsOf(taught) as string[];
    const pools = parts.map((part) => (part === group.letters ? others(lesson, group, word).join() : '辅音'));
    return { Title: title, Answer: parts.join(), Option: pools.join('|') };
  });
}

/** A word from its parts; where they don't sound by themselves, once more by its gap. */
export function build(lesson: Lesson): Draft[] {
  const words = inParts(lesson, '看词听选', 0);
  return words.length ? words : fill(lesson, 1);
}

/** Three groups, each written and said; then groups and words that have them. */
export function matchGroups({ groups }: Lesson, stage: number): Draft[] {
  const different = clear(groups);
  const three = stage < 2 ? different.slice(0, 3) : different.slice(-3);
  if (!stage) return [ask('匹配字母名跟字母音', lettersOfAll(three))];
  const partners = three.map((group) => {
    const half = Math.ceil(group.words.length / 2);
    const strangers = three.filter((other) => other !== group);
    return (stage === 1 ? group.words.slice(0, half) : group.words.slice(half))
      .filter(
        (word) =>
          word !== group.letters &&
          !strangers.some(({ letters, symbols }) => word.includes(letters) || isHeardIn(symbols, word)),
      )
      .join('|');
  });
  return [ask('匹配字母组合和单词', lettersOfAll(three), partners)];
}
