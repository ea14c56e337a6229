import type { CourseGame } from '../../src/core/courseRecords';
import { type LetterGroup, phonicsLessons } from '../texts/phonics';
import { words } from '../words';
import { rows } from './rows';

/** One question of a mini game: `Answer` lists what is right, `Option` what it is mixed with. */
interface Question {
  Title: string;
  Answer: string;
  Option: string;
}

const ask = (Title: string, answers: string[], options: string[] = []): Question => ({
  Title,
  Answer: answers.join(),
  Option: options.join(),
});

/** So many of a list from a place on, beginning anew at its end. */
const some = <T>(list: T[], count: number, from = 0): T[] =>
  Array.from({ length: count }, (_, index) => list[(from + index) % list.length]);

const wordsOf = (groups: LetterGroup[]): string[] => [...new Set(groups.flatMap((group) => group.words))];
const lettersOf = (groups: LetterGroup[]): string[] => groups.map(({ letters }) => letters);

/** Words of one group against those of the others. */
function findGroup(groups: LetterGroup[], stage: number): Question {
  const { letters, words } = groups[stage % groups.length];
  const others = wordsOf(groups).filter((word) => !word.includes(letters));
  return ask(`找出含有${letters}的单词`, words, others);
}

const listen = (groups: LetterGroup[], count: number, stage: number): Question => {
  const all = wordsOf(groups);
  return ask('听音选单词', some(all, count, stage * count), all);
};

/** "r__n", to be filled with "ai". */
const gapped = (groups: LetterGroup[], stage: number): Question[] =>
  groups.map(({ letters, words }) =>
    ask(`听音填空:${words[stage % words.length].replace(letters, '__')}`, [letters], lettersOf(groups)),
  );

/** A word to be put together from the letters before, of and after its group. */
const inParts = (groups: LetterGroup[], stage: number): Question[] =>
  groups.map((group) => {
    const word = group.words[stage % group.words.length];
    const [before, after] = word.split(group.letters);
    const parts = [before, group.letters, after].filter(Boolean);
    const pools = parts.map((part) => (part === group.letters ? lettersOf(groups).join() : '辅音'));
    return { Title: '听音选词', Answer: parts.join(), Option: pools.join('|') };
  });

/** A letter group is a bait, its words are the fish. In the last stage they lack the letters of the bait. */
const baits = (groups: LetterGroup[], stage: number): Question[] =>
  groups.map(({ letters, words }) => {
    const gap = (word: string) =>
      word.startsWith(letters) || word.endsWith(letters) ? word.replace(letters, '__') : word;
    return ask('', [letters], stage === 2 ? words.map(gap) : words);
  });

/** The questions of a stage, 0 to 2, by game. */
const stages: Record<string, (groups: LetterGroup[], stage: number) => Question[]> = {
  海钓王: baits,
  飞船探险: gapped,
  恐龙蛋: gapped,
  降落伞: inParts,
  疯狂赛车: (groups, stage) => [findGroup(groups, stage)],
  山洞探险: (groups, stage) => [stage < 2 ? findGroup(groups, stage) : listen(groups, 6, 0)],
  跳格子: (groups, stage) => [listen(groups, 7, stage)],
  炮击怪兽: (groups, stage) => [listen(groups, 5, stage)],
  喂鲸鱼: (groups, stage) => [ask('', some(wordsOf(groups), [3, 4, 6][stage], stage * 4))],
  动物园: (groups, stage) => [ask('', some(wordsOf(groups), [4, 5, 7][stage], stage * 5))],
  Bingo: (groups, stage) => [ask('', some(wordsOf(groups), (stage + 3) ** 2))],
  怪物开窗: (groups, stage) => [
    ask('匹配字母名跟字母音', stage ? some(wordsOf(groups), 3, stage * 4) : some(lettersOf(groups), 3)),
  ],
};

const letterCourse = rows<{ info: string; game: string; letters: string }>(`
info                      | game       | letters
ABC                       | 怪物开窗   | ABC
DEF                       | 跳格子     | DEF
GHI                       | 炮击怪兽   | GHI
复习1（A-I）              | 字母排序   | ABCDEFGHI
JK                        | 跳格子     | JK
LMN                       | 怪物开窗   | LMN
OPQ                       | 炮击怪兽   | OPQ
复习2（J-Q）              | 听音选字母 | JKLMNOPQ
RST                       | 怪物开窗   | RST
UVW                       | 跳格子     | UVW
XYZ                       | 炮击怪兽   | XYZ
复习3（R-Z）              | 听音选字母 | RSTUVWXYZ
字母的分类1：元音和辅音   | 山洞探险   | AEIOU
总复习（A-Z）             | 字母排序   | ABCDEFGHIJKLMNOPQRSTUVWXYZ
`);

const small = (letters: string[]): string[] => letters.map((letter) => letter.toLowerCase());
const both = (letters: string[]): string[] => letters.map((letter) => letter + letter.toLowerCase());

/** Words that begin with a letter; for x, words that have one. */
const withLetter = (letter: string): string[] => {
  const short = words.map(({ word }) => word).filter((word) => !word.includes(' '));
  const first = short.filter((word) => word.startsWith(letter.toLowerCase()));
  return (first.length ? first : short.filter((word) => word.includes(letter.toLowerCase()))).slice(0, 3);
};

const consonants = [...'BCDFGHJKLMNPQRSTVWXYZ'];

/** Capital letters, then small ones or both, then words with them. */
const letterStages: Record<string, (letters: string[], stage: number) => Question> = {
  怪物开窗: (letters, stage) =>
    [
      ask(
        '匹配大写和小写字母',
        letters.map((letter) => `${letter}|${letter.toLowerCase()}`),
      ),
      ask('匹配字母名跟字母音', both(letters)),
      ask(
        '匹配字母和单词',
        both(letters),
        letters.map((letter) => withLetter(letter).join('|')),
      ),
    ][stage],
  跳格子: (letters, stage) => letterQuiz(letters, stage, '听音选单词/图片'),
  炮击怪兽: (letters, stage) => letterQuiz(letters, stage, '听音选图片/单词'),
  // The letters are asked one by one, so they are written as a run.
  字母排序: (letters, stage) => run(letters, stage),
  听音选字母: (letters, stage) => run(letters, stage),
  山洞探险: (vowels, stage) =>
    [
      ask('找出元音字母', vowels, consonants),
      ask('找出元音字母', small(vowels), small(consonants)),
      ask('找出辅音字母', some(consonants, 6), vowels),
    ][stage],
};

function letterQuiz(letters: string[], stage: number, title: string): Question {
  if (stage === 2) {
    const known = letters.flatMap(withLetter);
    return ask(title, known, [...known, 'cat', 'sun', 'milk']);
  }
  return ask('听音选字母', stage ? both(letters) : letters, [stage ? '*[Aa-Zz]' : '*[A-Z]']);
}

function run(letters: string[], stage: number): Question {
  const size = Math.ceil(letters.length / 3);
  return ask('', [letters.slice(stage * size, (stage + 1) * size).join('')]);
}

const reviewTitle = (groups: LetterGroup[]): string =>
  `复习（${groups[0].letters}-${groups[groups.length - 1].letters}）`;

/** The lessons of the phonics course, each with its mini game. */
export function courseGames(): CourseGame[] {
  let questions = 0;
  const numbered = (list: Question[]) => list.map((question) => ({ Id: ++questions, ...question }));
  const game = (
    Id: number,
    head: Pick<CourseGame, 'Level' | 'Unit' | 'Info' | 'GameName' | 'Type'>,
    ofStage: (stage: number) => Question[],
  ): CourseGame => ({
    Id,
    Course: String(Id),
    ...head,
    Stars: [0, 1, 2].map((stage) => ({ Star: stage + 1, Details: numbered(ofStage(stage)) })),
  });

  const letters = letterCourse.map(({ info, game: GameName, letters }, index) =>
    game(
      index + 1,
      {
        Level: 'L1',
        Unit: `L1-Lesson ${index + 1}`,
        Info: info,
        GameName,
        Type: info.includes('复习') ? '复习' : '学习',
      },
      (stage) => [letterStages[GameName]([...letters], stage)],
    ),
  );
  const lessons = phonicsLessons();
  const groups = lessons.map((lesson, index) => {
    const { level, game: GameName, isReview, title } = lesson;
    const place = lessons.slice(0, index + 1).filter((each) => each.level === level && !each.isReview).length;
    return game(
      letters.length + index + 1,
      {
        Level: level,
        Unit: isReview ? `Level ${level.slice(1)}` : `${level}-Lesson ${place}`,
        Info: isReview ? reviewTitle(lesson.groups) : title,
        GameName,
        Type: isReview ? '复习' : '学习',
      },
      (stage) => stages[GameName](lesson.groups, stage),
    );
  });
  return [...letters, ...groups];
}
