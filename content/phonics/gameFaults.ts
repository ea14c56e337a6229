/*
 * Checks whether the questions made for a lesson can be played fairly, and yields each fault in
 * Chinese and English. For every stage it first counts questions and answers, then looks at each
 * right answer beside the wrong ones that the game may show with it: they must differ in sound, in
 * picture, and in whatever the title asks for. Fishing has its own check of baits against fish.
 * The tables below are built once from the word list and the lessons, so both must be read before.
 * The caller takes only the first fault, so the order of the checks decides which one is told.
 */
import type { CourseGame, Question } from '../../src/core/courseRecords';
import { commaList, letterOf, partnersOf } from '../../src/core/rules/courseQuestions/lists';
import { partsAsked } from '../../src/core/rules/courseQuestions/partsAsked';
import { beside, wrongAnswers, wrongAnswersInCave } from '../../src/core/rules/courseQuestions/pools';
import { fillGap } from '../../src/core/rules/courseQuestions/titles';
import type { Fault } from '../slips';
import { letterSymbols } from '../sounds/scores/gameVoices';
import { words } from '../words';
import { wordNamed } from '../words/findWord';
import { isVowel } from '../words/phonetics';
import { courseVoices, phonicsLessons } from './lessons';
import { alike } from './questions/ears';

/** What games can play with: answers of the first question, stage from 0, number of questions. */
const needs: Record<string, (answers: number, stage: number, questions: number) => boolean> = {
  // At least 3, 4 and 6 answers in stages 0, 1 and 2. More are welcome, as the course cuts them at
  // 12.
  喂鲸鱼: (answers, stage, questions) => questions === 1 && answers >= [3, 4, 6][stage],
  Bingo: (answers, stage, questions) => questions === 1 && answers === (stage + 3) ** 2,
  动物园: (answers, _, questions) => questions === 1 && answers >= 4 && answers <= 7,
  怪物开窗: (answers, _, questions) => questions === 1 && answers === 3,
  山洞探险: (answers, _, questions) => questions === 1 && answers > 3,
  疯狂赛车: (answers, _, questions) => questions === 1 && answers > 3,
  海钓王: (answers, _, questions) => answers === 1 && questions >= 2 && questions <= 5,
  // Either seven questions, the first with a single answer, or one question with however many
  // answers.
  跳格子: (answers, _, questions) => (questions === 7 ? answers === 1 : questions === 1),
  // Only stage 0 needs five answers. Later stages pass here with any number and depend on the
  // checks of their choices.
  降落伞: (answers, stage) => stage > 0 || answers >= 5,
};

/** Where wrong answers come from; in other games the answers stand against each other. */
const pools: Record<string, typeof wrongAnswers> = {
  山洞探险: wrongAnswersInCave,
  跳格子: wrongAnswers,
  炮击怪兽: wrongAnswers,
  疯狂赛车: wrongAnswers,
};

/** What may stand beside each right answer. */
export function rivals(game: string, asked: Question): [right: string, wrong: string[]][] {
  // Without an entry in `pools` this is undefined, and the wrong answers come from the parts of
  // the question itself.
  const pool = pools[game]?.(asked.Option);
  if (pool) return commaList(asked.Answer).map((right) => [right, beside(asked, right, pool)]);
  return partsAsked([asked]).map(({ target, wrong }) => [target, wrong]);
}

/** These ask for no choice among answers. */
const WITHOUT_CHOICE = ['海钓王', '字母排序', '听音选字母'];

const known = new Map(words.map((word) => [word.word, word]));
/**
 * Drops the stress marks, so that "ˈæpl" and "æpl" compare as equal.
 */
const plain = (symbols: string) => symbols.replace(/[ˈˌ]/g, '');
const groups = phonicsLessons.flatMap((lesson) => lesson.groups);
/**
 * Reviews bring the same groups again. That changes nothing, as `lessons.ts` refuses letters that
 * have other symbols in another lesson.
 */
const symbolsOf = new Map(groups.map(({ letters, symbols }) => [letters, symbols]));
const voices = courseVoices();
const isWord = (text: string) => voices.has(text.toLowerCase()) || !!wordNamed(text);

/** How it sounds in this stage; the names of letters are all different. */
function soundsOf(item: string, stage: number): string[] {
  const letter = letterOf(item);
  // Stage 0 compares the letters themselves, as their names are heard there; from stage 1 on their
  // sounds count.
  if (letter) return [stage ? letterSymbols[letter] : letter];
  const word = known.get(item);
  // The word list comes first, with both accents. Then comes the sound of a taught group, and an
  // item that neither knows stands for itself.
  return word ? [word.uk, word.us].map(plain) : [symbolsOf.get(item) ?? item];
}

function isTwin(right: string, item: string, stage: number) {
  const isShort = (text: string) => !!letterOf(text) || symbolsOf.has(text);
  const heard = soundsOf(right, stage);
  // Two letters or groups are twins as soon as `alike` says so. Once a whole word is among them,
  // the symbols must be equal, but one accent is enough: "see" and "sea" are twins.
  return soundsOf(item, stage).some((sound) =>
    isShort(right) && isShort(item) ? alike(heard[0], sound) : heard.includes(sound),
  );
}

/**
 * As text, pictures compare by what is in them and not by which object they are.
 */
const look = (item: string) => JSON.stringify(known.get(item)?.picture);
const isDrawn = (item: string) => !!known.get(item)?.picture.length;

/**
 * Without the "j", a sound written "juː" counts as the vowel "uː".
 */
const vowelsOf = (word: string) =>
  (known.get(word)?.sounds ?? []).map(({ uk }) => uk.replace('j', '')).filter(isVowel);
const has = (letters: string) => (word: string) => word.includes(letters);
/** A word that the list doesn't know is simple enough to sound as it is written. */
const sounds = (letters: string) => (word: string) =>
  plain(known.get(word)?.uk ?? '').includes(symbolsOf.get(letters) as string) ||
  (!known.has(word) && word.includes(letters));

/** Right words have all of these traits, and wrong ones none. */
const traitsFor: [title: RegExp, (what: string) => ((word: string) => boolean)[]][] = [
  [/^找出有 (\w+) 的单词$/, (letters) => [has(letters), sounds(letters)]],
  [/^找出元音和 (\w+) 一样的单词$/, (model) => [(word) => vowelsOf(word).join() === vowelsOf(model).join()]],
  [
    /^找出 (\w) 不发音的单词$/,
    (letter) => [(word) => !known.get(word)?.sounds.some(({ letters, uk }) => letters === letter && uk)],
  ],
];

function* choiceFaults(game: string, asked: Question, stage: number): Generator<Fault> {
  const { Title, Answer, Option } = asked;
  const choices = rivals(game, asked);
  for (const [right, wrong] of choices) {
    // With two wrong answers a child has at least three things to choose from.
    if (wrong.length < 2)
      yield [`“${right}”旁边的错误答案太少`, `"${right}" has too few wrong answers beside it`];
    // In these titles the choice is made by letters or by a trait of the word, so an equal sound
    // doesn't make two answers right.
    const twin = /^找出|字母是哪个/.test(Title)
      ? undefined
      : wrong.find((item) => isTwin(right, item, stage));
    if (twin) yield [`“${right}”和“${twin}”读音一样`, `"${right}" and "${twin}" sound alike`];
    // Pictures matter only where the title speaks of them; other words may go undrawn.
    if (!Title.includes('图片')) continue;
    const same = wrong.find((item) => look(item) === look(right));
    if (same) yield [`“${right}”和“${same}”的图一样`, `"${right}" and "${same}" have the same picture`];
    const undrawn = [right, ...wrong].find((item) => !isDrawn(item));
    if (undrawn) yield [`“${undrawn}”没有图`, `"${undrawn}" has no picture`];
  }
  if (Title.startsWith('匹配')) {
    // A partner that is itself among the answers would stand on both sides of the match.
    const same = partnersOf(Option)
      .flat()
      .find((word) => commaList(Answer).includes(word));
    if (same) yield [`“${same}”和它自己配成了一对`, `"${same}" is matched with itself`];
  }
  for (const [title, traitsOf] of traitsFor) {
    // The part in brackets is what the title asks for: "找出有 ea 的单词" gives "ea".
    const what = title.exec(Title)?.[1];
    if (!what) continue;
    const traits = traitsOf(what);
    // Right words are tried first and fail if they lack one trait; wrong ones fail if they have
    // even one. So "bread" can't be a wrong answer for "ea", however it sounds, because the
    // letters are in it.
    const strange =
      commaList(Answer).find((word) => !traits.every((trait) => trait(word))) ??
      commaList(Option).find((word) => traits.some((trait) => trait(word)));
    if (strange)
      yield [
        `在“${Title}”里，“${strange}”是对是错说不清`,
        `"${strange}" may be right or wrong in "${Title}"`,
      ];
  }
}

/** Every fish goes to all baits that make a word of it, and to no other. */
function* fishFaults(baits: Question[]): Generator<Fault> {
  const fish = new Set(baits.flatMap(({ Option }) => commaList(Option)));
  // A fish with a gap bites if the filled gap makes a word. Any other bites if it holds the
  // letters of the bait without the hyphen: "duck" bites on "-ck".
  const bites = (word: string, bait: string) =>
    word.includes('__') ? isWord(fillGap(word, bait)) : word.includes(bait.replace('-', ''));
  for (const { Answer, Option } of baits) {
    // Looks at the fish of all baits, so it finds both a listed fish that doesn't bite and one
    // listed only elsewhere that would bite here too.
    const strange = [...fish].find((word) => bites(word, Answer) !== commaList(Option).includes(word));
    if (strange)
      yield [`“${strange}”配不配“${Answer}”说不清`, `"${strange}" may or may not go with "${Answer}"`];
  }
}

/** What is wrong with the questions of a lesson, as far as a program can tell; its game or its words have to change. */
export function* gameFaults({ GameName, Stars }: CourseGame): Generator<Fault> {
  for (const [stage, { Details }] of Stars.entries()) {
    const answers = commaList(Details[0]?.Answer ?? '');
    // Only the answers of the first question are counted. A game without an entry in `needs` is
    // content with one answer.
    const isPlayable = needs[GameName]?.(answers.length, stage, Details.length) ?? answers.length > 0;
    // An answer given twice is told as a wrong number of words, too.
    if (!isPlayable || new Set(answers).size < answers.length)
      yield [
        `${GameName}第 ${stage + 1} 关的单词太少或太多`,
        `stage ${stage + 1} of ${GameName} has too few or too many words`,
      ];
    if (GameName === '海钓王') yield* fishFaults(Details);
    // Fishing has had its own check above; for the two letter games the count is all that is
    // checked.
    if (WITHOUT_CHOICE.includes(GameName)) continue;
    for (const asked of Details) yield* choiceFaults(GameName, asked, stage);
  }
}
