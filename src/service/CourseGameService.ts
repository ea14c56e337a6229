import { courseGame } from '../net/protocol/courseGame';
import { type Done, type Failed, Service } from './Service';

/** Stars and medals of the mini games. */
export class CourseGameService extends Service<typeof courseGame> {
  constructor() {
    super('CourseGameService', courseGame);
  }

  GameList(failed?: Failed) {
    this.request('CourseGame_List', {}, failed);
  }

  GameSubmit(CourseId: number, GameName: string, Star: 1 | 2 | 3, CostTime = 0, failed?: Failed) {
    this.request('CourseGame_Submit', { CourseId, GameName, Star, CostTime }, failed);
  }

  GameRecAwards(MedalId: number, done: Done<'CourseGame_RecAwards'>, failed?: Failed) {
    this.ask('CourseGame_RecAwards', { MedalId }, done, failed);
  }
}
