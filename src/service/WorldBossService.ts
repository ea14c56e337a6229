import { Service } from './Service';

/** The bosses of the week. Answers reach the screens as events. */
export class WorldBossService extends Service {
  constructor() {
    super('WorldBossService');
    this.raiseGranted('WorldBoss_Info', 'WorldBoss_Get', 'WorldBoss_Submit', 'WorldBoss_RecAwards');
  }

  BossInfo() {
    this.call('WorldBoss_Info', {});
  }

  BossGet(BossNo: number) {
    this.call('WorldBoss_Get', { BossNo });
  }

  /** `Answer` is the chosen word, or "timeout"; `CostTime` in seconds. */
  BossSubmit(Title: string, Answer: string, CostTime: number, BossNo: number) {
    this.call('WorldBoss_Submit', { Title, Answer, CostTime, BossNo });
  }

  RecAwards(BossNo: number) {
    this.call('WorldBoss_RecAwards', { BossNo });
  }
}
