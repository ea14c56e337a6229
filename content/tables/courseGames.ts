/*
 * Builds the mini games of two courses as plain data: first the letters, then the groups of
 * letters. A game's name picks its entry in letterStages or groupStages, and that entry is called
 * with stage 0, 1 and 2 to draft the questions. The inner function of courseGames wraps the drafts
 * of both courses in the same shape and numbers them with one shared counter.
 */
import type { CourseGame } from '../../src/core/courseRecords';
import type { LetterGroup } from '../texts/letterGroups';
import { phonicsLessons } from '../texts/phonics';
import { ask, type Draft } from './questions/ask';
import { baits } from './questions/baits';
import { fill, hear, hearInWord, hearOneOf, inParts, matchGroups, see } from './questions/groups';
import { clear, type Lesson, lessonAt, practised } from './questions/Lesson';
import * as letters from './questions/letters';
import { findWords, listen, mixed, neighbours, pictured } from './questions/words';
import { rows } from './rows';

/** The first lessons. Their numbers are kept as those of the others in `../texts/phonics.ts`. */
const letterCourse = rows<{ id: number; info: string; game: string; letters: string }>(`
#id | info                      | game       | letters
1   | ABC                       | 怪物开窗   | ABC
2   | DEF                       | 跳格子     | DEF
3   | GHI                       | 炮击怪兽   | GHI
4   | 复习1（A-I）              | 字母排序   | ABCDEFGHI
5   | JK                        | 跳格子     | JK
6   | LMN                       | 怪物开窗   | LMN
7   | OPQ                       | 炮击怪兽   | OPQ
8   | 复习2（J-Q）              | 听音选字母 | JKLMNOPQ
9   | RST                       | 怪物开窗   | RST
10  | UVW                       | 跳格子     | UVW
11  | XYZ                       | 炮击怪兽   | XYZ
12  | 复习3（R-Z）              | 听音选字母 | RSTUVWXYZ
13  | 字母的分类1：元音和辅音   | 山洞探险   | AEIOU
14  | 总复习（A-Z）             | 字母排序   | ABCDEFGHIJKLMNOPQRSTUVWXYZ
`);

const { inOrder, hearNames, hearSounds, hearWords } = letters;

/** What each game asks in its three stages, ever harder. */
const letterStages: Record<string, ((letters: string[]) => Draft[])[]> = {
  怪物开窗: [letters.matchCases, letters.matchNames, letters.matchWords],
  跳格子: [letters.otherCase, hearSounds, (all) => hearWords(all, '听音选单词/图片')],
  炮击怪兽: [hearNames, hearSounds, (all) => hearWords(all, '听音选图片/单词')],
  // The same letters, but against the clock, or by their sounds.
  字母排序: [inOrder, inOrder, inOrder],
  听音选字母: [inOrder, inOrder, inOrder],
  山洞探险: [letters.findVowels, letters.findCapitalVowels, letters.findConsonants],
};

/**
 * Here letters is the field of each group that is left, not the module imported under that name.
 */
const clearLetters = (lesson: Lesson) => clear(practised(lesson)).map(({ letters }) => letters);

/** Words, and then their pictures too. */
const hearWord = (lesson: Lesson, stage: number, title: Draft['Title']) =>
  stage === 1 ? listen('听音选单词', mixed(lesson, 1), 8) : listen(title, pictured(lesson), 8);

/** A word from its parts; where they don't sound by themselves, once more by its gap. */
function build(lesson: Lesson): Draft[] {
  // An empty list is what sends a lesson on to fill.
  const words = inParts(lesson, '看词听选', 0);
  return words.length ? words : fill(lesson, 1);
}

/**
 * Each name that a phonics lesson gives as its game needs an entry here: the lookup has no
 * fallback, so a name without one throws while the table is built. Bare functions such as baits
 * get the lesson and the stage as well.
 */
const groupStages: Record<string, (lesson: Lesson, stage: number) => Draft[]> = {
  海钓王: baits,
  飞船探险: (lesson, stage) => [hear, see, fill][stage](lesson),
  // The second stage calls fill without a number, while build passes 1 when it falls back on it in
  // the third.
  恐龙蛋: (lesson, stage) => [hear, fill, build][stage](lesson),
  // The number given to inParts is one behind the stage: stage 1 passes 0 and stage 2 passes 1.
  降落伞: (lesson, stage) =>
    stage ? inParts(lesson, stage === 1 ? '听音选词' : '看词听选', stage - 1) : hearOneOf(lesson),
  疯狂赛车: findWords,
  山洞探险: (lesson, stage) =>
    stage < 2 ? findWords(lesson, stage) : listen('听音选单词', neighbours(lesson), 8),
  // The title given here only shows in the last stage, since hearWord uses its own for stage 1.
  跳格子: (lesson, stage) => (stage ? hearWord(lesson, stage, '听音选单词/图片') : hearInWord(lesson)),
  炮击怪兽: (lesson, stage) => (stage ? hearWord(lesson, stage, '听音选图片/单词') : hearOneOf(lesson)),
  怪物开窗: matchGroups,
  // Pictures, then words, then words that rhyme.
  喂鲸鱼: (lesson, stage) => [
    ask(
      stage ? '' : '听音选图片',
      [pictured(lesson), mixed(lesson, 1), neighbours(lesson)][stage].slice(0, 12),
    ),
  ],
  // Letter groups, then words, then words that rhyme.
  动物园: (lesson, stage) => [
    ask('', [clearLetters(lesson), mixed(lesson), neighbours(lesson)][stage].slice(0, [4, 5, 7][stage])),
  ],
  // At most 9, 16 and 25 words, the squares of 3, 4 and 5.
  Bingo: (lesson, stage) => [ask('', mixed(lesson, stage).slice(0, (stage + 3) ** 2))],
};

/**
 * Needs at least one group. A single group would be named at both ends.
 */
const reviewTitle = (groups: LetterGroup[]): string =>
  `复习（${groups[0].letters}-${groups[groups.length - 1].letters}）`;

/** The lessons of the phonics course, each with its mini game. */
export function courseGames(): CourseGame[] {
  // Question ids run on through all stages, games and both courses, and start from 1 again with
  // each call. Adding a question or moving a lesson therefore shifts the ids of all that come
  // after it.
  let questions = 0;
  const game = (
    Id: number,
    head: Pick<CourseGame, 'Level' | 'Unit' | 'Info' | 'GameName' | 'Type'>,
    ofStage: (stage: number) => Draft[],
  ): CourseGame => ({
    Id,
    Course: String(Id),
    ...head,
    Stars: [0, 1, 2].map((stage) => ({
      Star: stage + 1,
      Details: ofStage(stage).map((question) => ({ Id: ++questions, ...question })),
    })),
  });

  // Spreading the string gives each stage a new list of single letters, "ABC" becoming A, B and C.
  // Lesson 14 counts as a review too, because its info contains the same two characters.
  const letterGames = letterCourse.map(({ id, info, game: GameName, letters }, index) =>
    game(
      id,
      {
        Level: 'L1',
        Unit: `L1-Lesson ${index + 1}`,
        Info: info,
        GameName,
        Type: info.includes('复习') ? '复习' : '学习',
      },
      (stage) => letterStages[GameName][stage]([...letters]),
    ),
  );
  // The whole list stays at hand because a lesson's place is counted from it: lessons of the same
  // level up to this one, without reviews. Two lessons, a review and another lesson of one level
  // give places 1, 2 and 3, and the review is named by its level alone.
  const lessons = phonicsLessons();
  const groupGames = lessons.map((_, index) => {
    const lesson = lessonAt(lessons, index);
    const { id, level, game: GameName, isReview, title } = lesson;
    const place = lessons.slice(0, index + 1).filter((each) => each.level === level && !each.isReview).length;
    return game(
      id,
      {
        Level: level,
        Unit: isReview ? `Level ${level.slice(1)}` : `${level}-Lesson ${place}`,
        Info: isReview ? reviewTitle(lesson.groups) : title,
        GameName,
        Type: isReview ? '复习' : '学习',
      },
      (stage) => groupStages[GameName](lesson, stage),
    );
  });
  // The questions already have their ids here; letters come first to match that order.
  return [...letterGames, ...groupGames];
}
