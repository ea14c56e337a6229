import type { Topic } from '../lessons';
import { ask, type Draft } from './ask';
import { distinct, hasPicture, hasVowel, isHeardIn, onlyVowel, sounds } from './ears';
import { acrossGroups, type Lesson, lettersOf } from './Lesson';

/** Questions about whole words: which of them is said, and which have the letters or the sound of the lesson. */

/** Words from all over the lesson, which sound as different as they can. */
export const mixed = ({ groups }: Lesson, stage = 0): string[] =>
  distinct(acrossGroups(groups, stage).map(([word]) => word));

/** Words that rhyme, or begin alike, beside each other. */
export const neighbours = ({ groups }: Lesson): string[] => distinct(groups.flatMap(({ words }) => words));

export const pictured = (lesson: Lesson, stage = 0): string[] => mixed(lesson, stage).filter(hasPicture);

/** One of the words is said. The first ones are asked, and any may stand beside them. */
export const listen = (title: Draft['Title'], words: string[], count: number): Draft[] => [
  ask(title, words.slice(0, count), words.slice(0, count + 4)),
];

/** Words, and then their pictures too. */
export const hearWord = (lesson: Lesson, stage: number, title: Draft['Title']): Draft[] =>
  stage === 1 ? listen('听音选单词', mixed(lesson, 1), 8) : listen(title, pictured(lesson), 8);

const wordsSoFar = ({ soFar }: Lesson) => distinct(soFar.flatMap(({ words }) => words));
const find = (title: Draft['Title'], right: string[], wrong: string[]): Draft[] => [
  ask(title, right, wrong.slice(0, 10)),
];

function findLetters(lesson: Lesson, place: number): Draft[] {
  const group = lesson.groups[place];
  const letters = lettersOf(group);
  const wrong = wordsSoFar(lesson).filter(
    (word) => !word.includes(letters) && !isHeardIn(group.symbols, word),
  );
  return find(`找出有 ${letters} 的单词`, group.words, wrong);
}

/** Words whose vowel sounds as in the first word of a group. Later the wrong ones are written with the same letter. */
function findVowel(lesson: Lesson, place: number, stage: number): Draft[] {
  const [model] = lesson.groups[place].words;
  const vowel = onlyVowel(model);
  const isRight = (word: string) => onlyVowel(word) === vowel;
  const [letter] = /[aeiou]/.exec(model) ?? [''];
  const looksClose = (word: string) => word.includes(letter) === stage > 0;
  const wrong = wordsSoFar(lesson)
    .filter((word) => onlyVowel(word) && !isRight(word))
    .sort((a, b) => Number(looksClose(b)) - Number(looksClose(a)));
  return find(`找出元音和 ${model} 一样的单词`, neighbours(lesson).filter(isRight), wrong);
}

/** Words in which the letter that the group keeps silent is heard are wrong: "king" beside "knee". */
function findSilent(lesson: Lesson, place: number): Draft[] {
  const { letters, words } = lesson.groups[place];
  const silent = letters === 'mb' ? 'b' : letters[0];
  const wrong = wordsSoFar(lesson).filter((word) => sounds(silent, word));
  return find(`找出 ${silent} 不发音的单词`, words, wrong);
}

/** Each group has its turn; those with a vowel are also asked for by its sound. */
function findGroup(lesson: Lesson, stage: number): Draft[] {
  const place = Math.min(stage, lesson.groups.length - 1);
  const { symbols, words } = lesson.groups[place];
  const isOfVowel = hasVowel(symbols) && onlyVowel(words[0]);
  return isOfVowel && (stage === 2 || words.length < 3)
    ? findVowel(lesson, place, stage)
    : findLetters(lesson, place);
}

/** The first and the last group have the two sounds of the vowel. */
const findTwoVowels = (lesson: Lesson, stage: number) =>
  findVowel(lesson, [0, lesson.groups.length - 1, 1][stage], stage);

const finders: { [topic in Topic]?: typeof findGroup } = {
  短音和长音: findTwoVowels,
  两个声音: findTwoVowels,
  不发音: findSilent,
};

/** What the lesson is about, in each of its stages. */
export const findWords = (lesson: Lesson, stage: number): Draft[] =>
  (finders[lesson.topic] ?? findGroup)(lesson, stage);
