import { achievement } from '../net/protocol/achievement';
import { type Failed, Service } from './Service';

/** Achievements and medals. */
export class AchievementService extends Service<typeof achievement> {
  constructor() {
    super('AchievementService', achievement);
  }

  achInfo(failed?: Failed) {
    this.request('Ach_Info', {}, failed);
  }

  achRecAwards(AchConfId: number, failed?: Failed) {
    this.request('Ach_RecAwards', { AchConfId }, failed);
  }
}
