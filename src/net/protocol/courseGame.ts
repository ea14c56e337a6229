/*
 * Describes the requests that list the stars and medals of the course games, submit a played game
 * and claim a medal's reward. `Star` accepts 1 to 3, so a submission with 0 stars doesn't fit.
 */
import type { Reward } from '../../core/reward';
import { answerEvent, int, oneOf, op, reply, text } from './schema';

/** Mini games of the courses: stars, and a medal for each game. */
export const courseGame = {
  CourseGame_List: op(
    'CourseGame.List',
    {},
    answerEvent<{
      Data: { CourseId: number; Star: number }[];
      RecMedalIdList: { MedalId: number }[];
      PassedNum: number;
    }>(),
  ),
  CourseGame_Submit: op(
    'CourseGame.Submit',
    { CourseId: int, GameName: text, Star: oneOf(1, 2, 3), CostTime: int },
    answerEvent<{ Data?: Reward }>(),
  ),
  CourseGame_RecAwards: op(
    'CourseGame.RecAwards',
    { MedalId: int },
    reply<{ Awards: Reward & { MedalId: number } }>(),
  ),
};
