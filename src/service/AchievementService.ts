import { Service } from './Service';

/** Achievements and medals. A refused claim is told without `Data`. */
export class AchievementService extends Service {
  constructor() {
    super('AchievementService');
    this.raiseData('Ach_Info', 'Ach_RecAwards');
  }

  achInfo() {
    this.call('Ach_Info', {});
  }

  achRecAwards(AchConfId: number) {
    this.call('Ach_RecAwards', { AchConfId });
  }
}
