import type { Reply } from '../net/protocol';
import { type Failed, Service } from './Service';

/** Stars and medals of the mini games. */
export class CourseGameService extends Service {
  constructor() {
    super('CourseGameService');
    this.raise('CourseGame_List', 'CourseGame_Submit');
  }

  GameList(failed?: Failed) {
    this.call('CourseGame_List', {}, undefined, failed);
  }

  GameSubmit(CourseId: number, GameName: string, Star: 1 | 2 | 3, CostTime = 0, failed?: Failed) {
    this.call('CourseGame_Submit', { CourseId, GameName, Star, CostTime }, undefined, failed);
  }

  GameRecAwards(MedalId: number, done: (reply: Reply<'CourseGame_RecAwards'>) => void, failed?: Failed) {
    this.ask('CourseGame_RecAwards', { MedalId }, done, failed);
  }
}
