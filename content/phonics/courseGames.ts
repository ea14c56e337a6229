import type { CourseGame } from '../../src/core/courseRecords';
import type { LessonGameName } from '../../src/core/tables/miniGames';
import type { LetterGroup } from '../texts/letterGroups';
import { games } from './course';
import { lettersFirst, phonicsLessons } from './lessons';
import type { Draft } from './questions/ask';
import { lessonAt } from './questions/Lesson';

const reviewTitle = (groups: LetterGroup[]): string =>
  `复习（${groups[0].letters}-${groups[groups.length - 1].letters}）`;

/** What a game asks in lessons of this kind. */
function asked<Kind extends 'ofLetters' | 'ofGroups'>(game: LessonGameName, kind: Kind) {
  const questions = games[game]?.[kind];
  if (!questions) throw new Error(`A lesson is played with "${game}", which has no questions ${kind}`);
  return questions;
}

/** The lessons of the phonics course, each with its mini game. */
export function courseGames(): CourseGame[] {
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

  const letterGames = lettersFirst().map(({ id, info, game: GameName, topic, letters }, index) =>
    game(
      id,
      {
        Level: 'L1',
        Unit: `1级 第${index + 1}课`,
        Info: info,
        GameName,
        Type: topic === '复习' ? '复习' : '学习',
      },
      (stage) => asked(GameName, 'ofLetters')[stage]([...letters]),
    ),
  );
  const lessons = phonicsLessons();
  const groupGames = lessons.map((_, index) => {
    const lesson = lessonAt(lessons, index);
    const { id, level, game: GameName, isReview, title } = lesson;
    const place = lessons.slice(0, index + 1).filter((each) => each.level === level && !each.isReview).length;
    return game(
      id,
      {
        Level: level,
        Unit: `${level.slice(1)}级 ${isReview ? '复习' : `第${place}课`}`,
        Info: isReview ? reviewTitle(lesson.groups) : title,
        GameName,
        Type: isReview ? '复习' : '学习',
      },
      (stage) => asked(GameName, 'ofGroups')(lesson, stage),
    );
  });
  return [...letterGames, ...groupGames];
}
