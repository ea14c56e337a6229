/*
 * Turns the lessons of the course into game records while the module loads. Each lesson gets the
 * questions of its game for three stages, then goes through `gameFaults`, and the first fault
 * found there keeps it out of the course. Faults are thrown as `Unfit` inside `readLine`, which
 * knows the line where the lesson is written, so one bad lesson doesn't stop the others.
 */
import type { CourseGame } from '../../src/core/courseRecords';
import { type Fault, Unfit } from '../slips';
import { wordsWithSlip } from '../words';
import { readLine } from '../written';
import { games } from './course';
import { gameFaults } from './gameFaults';
import { type PhonicsLesson, phonicsLessons } from './lessons';
import { lessonAt } from './questions/Lesson';

/** What the game of a lesson asks in each stage, counted from 0. */
function questionsOf(index: number) {
  const lesson = lessonAt(phonicsLessons, index);
  const { letters, game } = lesson;
  const { ofLetters, ofGroups } = games[game];
  // Some games can ask about both, so the lesson decides: with letters it never falls back to
  // `ofGroups`, nor the other way round.
  if (letters && ofLetters) return ofLetters.map((ask) => ask([...letters]));
  if (!letters && ofGroups) return [0, 1, 2].map((stage) => ofGroups(lesson, stage));
  throw new Unfit(
    `${game}不能考${letters ? '字母' : '字母组合'}，请换一个游戏`,
    `${game} has no questions about ${letters ? 'letters' : 'letter groups'}; take another game`,
  );
}

/** Reviews of letter groups are not counted. */
const isCounted = ({ letters, isReview }: PhonicsLesson) => !!letters || !isReview;

/**
 * Runs through the whole course, so that no two questions share a number. A lesson refused after
 * its questions were made has used up its numbers, which leaves a gap.
 */
let questions = 0;

function gameOf(lesson: PhonicsLesson, index: number): CourseGame {
  const { id, level, game, title, isReview } = lesson;
  // Counts within the level, this lesson included: the third counted lesson of L2 is "2级 第3课". A
  // lesson that `gameFaults` refuses still counts here.
  const place = phonicsLessons.slice(0, index + 1).filter((each) => each.level === level && isCounted(each));
  return {
    Id: id,
    Course: String(id),
    Level: level,
    Unit: `${level.slice(1)}级 ${isCounted(lesson) ? `第${place.length}课` : '复习'}`,
    Info: title,
    GameName: game,
    Type: isReview ? '复习' : '学习',
    Stars: questionsOf(index).map((asked, stage) => ({
      Star: stage + 1,
      Details: asked.map((question) => ({ Id: ++questions, ...question })),
    })),
  };
}

const ADVICE: Fault = wordsWithSlip.size
  ? ['请先改正写错的单词', 'first mend the words that have a slip']
  : ['请换单词或者换游戏', 'take other words or another game'];

/** The lessons of the phonics course, each with its mini game. One that can't be played well is left out and named. */
export const courseGames = phonicsLessons.flatMap((lesson, index) =>
  readLine<CourseGame[]>(lesson.line, () => {
    const game = gameOf(lesson, index);
    // `gameFaults` is a generator, so its work stops at the first fault.
    const [fault] = gameFaults(game);
    if (fault) throw new Unfit(`${fault[0]}，${ADVICE[0]}`, `${fault[1]}; ${ADVICE[1]}`);
    return [game];
  }, []),
);
