import { expect, it } from 'vitest';
import { courseGames } from '../../content/phonics/courseGames';
import { phonicsLessons } from '../../content/phonics/lessons';
import { alike } from '../../content/phonics/questions/ears';
import { letterSymbols } from '../../content/sounds/scores/gameVoices';
import { medals } from '../../content/tables/medals';
import { islandUnits, words, wordsIn } from '../../content/words';
import { isVowel } from '../../content/words/phonetics';
import { pictureAt } from '../../server/content/pictures';
import { voiceAt } from '../../server/content/voices';
import { commaList, letterOf, partnersOf } from '../../src/core/rules/courseQuestions/lists';
import { partsAsked } from '../../src/core/rules/courseQuestions/partsAsked';
import { beside, wrongAnswers, wrongAnswersInCave } from '../../src/core/rules/courseQuestions/pools';
import { fillGap, gapOf, shownAndSaid } from '../../src/core/rules/courseQuestions/titles';
import { gameRecords } from '../../src/core/tables/miniGames';

const lessons = courseGames();
const stages = lessons.flatMap(({ Id, GameName, Stars }) =>
  Stars.map(({ Details }, stage) => ({ Id, GameName, stage, Details })),
);
const questions = stages.flatMap(({ Id, GameName, stage, Details }) =>
  Details.map((asked) => {
    const { Title, Answer, Option } = asked;
    const name = `${Id} ${GameName} ${stage + 1} ${Title} ${Answer}`;
    return { GameName, stage, Title, Option, answers: commaList(Answer), asked, name };
  }),
);
type Question = (typeof questions)[number];

const groups = phonicsLessons().flatMap((lesson) => lesson.groups);
const symbolsOf = new Map(groups.map(({ letters, symbols }) => [letters, symbols]));
const known = new Map(words.map((word) => [word.word, word]));
const plain = (symbols: string) => symbols.replace(/[ˈˌ]/g, '');
const isSaid = (item: string) => !!voiceAt(`words/${item}`);

/** Where wrong answers come from; in other games the answers stand against each other. */
const pools: Record<string, typeof wrongAnswers> = {
  山洞探险: wrongAnswersInCave,
  跳格子: wrongAnswers,
  炮击怪兽: wrongAnswers,
  疯狂赛车: wrongAnswers,
};

/** What may stand beside each right answer. */
function rivals({ GameName, answers, asked }: Question): [right: string, wrong: string[]][] {
  const pool = pools[GameName]?.(asked.Option);
  if (pool) return answers.map((right) => [right, beside(asked, right, pool)]);
  return partsAsked([asked]).map(({ target, wrong }) => [target, wrong]);
}
const choosing = questions.filter(({ GameName }) => !['海钓王', '字母排序', '听音选字母'].includes(GameName));

it('gives each game a screen, a picture, a preload set and a medal of its own', () => {
  const lists: (string | number)[][] = [
    ...(['screen', 'pict', 'source'] as const).map((fact) => gameRecords.map((game) => game[fact])),
    medals.map(({ MedalId }) => MedalId),
  ];
  expect(lists.flatMap((list) => list.filter((each, i) => list.indexOf(each) < i))).toEqual([]);
});

it('leaves each lesson a number of its own, under which players keep their stars', () => {
  expect(new Set(lessons.map(({ Id }) => Id)).size).toBe(lessons.length);
  const titles = ['ABC', '短元音 a：at an ap', '元音组合 oa 和 ow', '词尾 tion、ture 和 ful'];
  expect(titles.map((title) => lessons.find(({ Info }) => Info === title)?.Id)).toEqual([1, 15, 51, 78]);
});

/** What games can play with: answers of the first question, stage from 0, number of questions. */
const needs: Record<string, (answers: number, stage: number, questions: number) => boolean> = {
  喂鲸鱼: (answers, stage, questions) => questions === 1 && answers >= [3, 4, 6][stage],
  Bingo: (answers, stage, questions) => questions === 1 && answers === (stage + 3) ** 2,
  动物园: (answers, _, questions) => questions === 1 && answers >= 4 && answers <= 7,
  怪物开窗: (answers, _, questions) => questions === 1 && answers === 3,
  山洞探险: (answers, _, questions) => questions === 1 && answers > 3,
  疯狂赛车: (answers, _, questions) => questions === 1 && answers > 3,
  海钓王: (answers, _, questions) => answers === 1 && questions >= 2 && questions <= 5,
  跳格子: (answers, _, questions) => (questions === 7 ? answers === 1 : questions === 1),
  降落伞: (answers, stage) => stage > 0 || answers >= 5,
};

it('asks each game what it can play with', () => {
  const wrong = stages.filter(({ GameName, stage, Details }) => {
    const answers = commaList(Details[0].Answer);
    return (
      new Set(answers).size < answers.length ||
      needs[GameName]?.(answers.length, stage, Details.length) === false
    );
  });
  expect(wrong).toEqual([]);
  const runs = questions.filter(({ GameName }) => ['字母排序', '听音选字母'].includes(GameName));
  expect(runs.filter(({ answers }) => !/^[A-Z]+$/.test(answers.join(' ')))).toEqual([]);
  const thin = choosing.filter((question) => rivals(question).some(([, wrong]) => wrong.length < 2));
  expect(thin.map(({ name }) => name)).toEqual([]);
});

/** How it sounds in this stage; the names of letters are all different. */
function soundsOf(item: string, stage: number): string[] {
  const letter = letterOf(item);
  if (letter) return [stage ? letterSymbols[letter] : letter];
  const word = known.get(item);
  return word ? [word.uk, word.us].map(plain) : [symbolsOf.get(item) ?? item];
}

it('never lets things stand against each other that sound alike', () => {
  const isShort = (item: string) => !!letterOf(item) || symbolsOf.has(item);
  const faults = choosing
    .filter(({ Title }) => !/^找出|字母是哪个/.test(Title))
    .flatMap((question) =>
      rivals(question).flatMap(([right, wrong]) => {
        const heard = soundsOf(right, question.stage);
        const isTwin = (item: string) =>
          soundsOf(item, question.stage).some((sound) =>
            isShort(right) && isShort(item) ? alike(heard[0], sound) : heard.includes(sound),
          );
        return wrong.filter(isTwin).map((item) => `${question.name}: ${right} and ${item}`);
      }),
    );
  expect(faults).toEqual([]);
});

const vowelsOf = (word: string) =>
  (known.get(word)?.sounds ?? []).map(({ uk }) => uk.replace('j', '')).filter(isVowel);
const has = (letters: string) => (word: string) => word.includes(letters);
/** A word that the list doesn't know is simple enough to sound as it is written. */
const sounds = (letters: string) => (word: string) =>
  plain(known.get(word)?.uk ?? '').includes(symbolsOf.get(letters) as string) ||
  (!known.has(word) && word.includes(letters));

it.each<[RegExp, (what: string) => ((word: string) => boolean)[]]>([
  [/^找出有 (\w+) 的单词$/, (letters) => [has(letters), sounds(letters)]],
  [/^找出元音和 (\w+) 一样的单词$/, (model) => [(word) => vowelsOf(word).join() === vowelsOf(model).join()]],
  [
    /^找出 (\w) 不发音的单词$/,
    (letter) => [(word) => !known.get(word)?.sounds.some(({ letters, uk }) => letters === letter && uk)],
  ],
])('%o: right words are right, and wrong ones are wrong in all', (title, traitsFor) => {
  const asked = questions.filter(({ Title }) => title.test(Title));
  expect(asked.length).toBeGreaterThan(1);
  for (const { name, Title, answers, Option } of asked) {
    const traits = traitsFor(title.exec(Title)?.[1] as string);
    expect([name, answers.filter((word) => !traits.every((trait) => trait(word)))]).toEqual([name, []]);
    expect([name, commaList(Option).filter((word) => traits.some((trait) => trait(word)))]).toEqual([
      name,
      [],
    ]);
  }
});

it('gives every fish to all baits that make a word of it, and to no other', () => {
  for (const { Id, stage, Details } of stages.filter(({ GameName }) => GameName === '海钓王')) {
    const fish = new Set(Details.flatMap(({ Option }) => commaList(Option)));
    const bites = (word: string, bait: string) =>
      word.includes('__') ? isSaid(fillGap(word, bait)) : word.includes(bait.replace('-', ''));
    for (const { Answer, Option } of Details) {
      const fitting = [...fish].filter((word) => bites(word, Answer));
      expect([Id, stage, Answer, fitting.sort()]).toEqual([Id, stage, Answer, commaList(Option).sort()]);
    }
  }
});

const partners = ({ Title, Option }: Question) => (Title.startsWith('匹配') ? partnersOf(Option).flat() : []);

it('matches no letters with a word that is the same', () => {
  const same = choosing.filter((question) =>
    partners(question).some((word) => question.answers.includes(word)),
  );
  expect(same.map(({ name }) => name)).toEqual([]);
});

const inWords = choosing.flatMap((question) => [
  ...rivals(question).flatMap(([right, wrong]) => [right, ...wrong]),
  ...partners(question),
]);

const withPictures = choosing.filter(({ Title }) => Title.includes('图片'));

it('never lets words stand against each other that have the same picture', () => {
  const look = (item: string) => JSON.stringify(known.get(item)?.picture);
  const twins = withPictures.flatMap((question) =>
    rivals(question).flatMap(([right, wrong]) =>
      wrong
        .filter((item) => look(item) === look(right))
        .map((item) => `${question.name}: ${right} and ${item}`),
    ),
  );
  expect(twins).toEqual([]);
});

it('has a voice for all that is said, and a picture for all that is shown', () => {
  const filled = questions.flatMap(({ Title, answers }) => {
    const gap = gapOf(Title);
    return gap ? [fillGap(gap, answers[0])] : (shownAndSaid(Title).said ?? []);
  });
  const spoken = [...inWords, ...filled].filter((item) => !letterOf(item) && !item.includes('|'));
  expect([...new Set(spoken)].filter((item) => !isSaid(item))).toEqual([]);
  const shown = withPictures.flatMap(rivals).flat(2);
  const isDrawn = (item: string) =>
    !!known.get(item)?.picture.length && !!pictureAt(`smallgame/imgs/words/${item}.png`);
  expect([...new Set(shown)].filter((item) => !isDrawn(item))).toEqual([]);
});

it('says each letter group as its words do, and mostly takes words that the first four islands teach', () => {
  expect(groups.filter(({ letters, symbols }) => symbolsOf.get(letters) !== symbols)).toEqual([]);
  const strange = groups.flatMap(({ letters, words }) => {
    const inside = letters.replace('-', '');
    return words.filter((word) => !has(inside)(word) || !sounds(letters)(word));
  });
  expect(strange).toEqual([]);
  const taught = new Set(wordsIn(islandUnits.slice(0, 4).flat()).map(({ word }) => word));
  const used = [...new Set(groups.flatMap(({ words }) => words))];
  expect(used.filter((word) => taught.has(word)).length / used.length).toBeGreaterThan(0.9);
  expect(used.filter((word) => /^(ass|beer|dead|die|drunk|gun|hell|kill|sex|war|wine)$/.test(word))).toEqual(
    [],
  );
});
