/*
 * Lists course games, submits a result and claims a medal's awards. Everybody hears the list and a
 * granted result, while the claimed awards reach only the asker; the player reads the text of a
 * refused result.
 */
import type { Reward } from '../../core/reward';
import { answerEvent, grantedAnswer, int, oneOf, op, read, reply, text } from './schema';

/** Mini games of the courses: stars, and a medal for each game. */
export const miniGames = {
  GameList: read(
    'CourseGame.List',
    {},
    answerEvent<{
      Data: { CourseId: number; Star: number }[];
      RecMedalIdList: { MedalId: number }[];
      PassedNum: number;
    }>(),
  ),
  GameSubmit: op(
    'CourseGame.Submit',
    { CourseId: int, GameName: text, Star: oneOf(1, 2, 3), CostTime: int },
    grantedAnswer<{ Data?: Reward }>(),
  ),
  GameRecAwards: op(
    'CourseGame.RecAwards',
    { MedalId: int },
    reply<{ Awards: Reward & { MedalId: number } }>(),
  ),
};
