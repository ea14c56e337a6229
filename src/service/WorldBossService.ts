import { worldBoss } from '../net/protocol/worldBoss';
import { type Failed, Service } from './Service';

/** The bosses of the week. */
export class WorldBossService extends Service<typeof worldBoss> {
  constructor() {
    super('WorldBossService', worldBoss);
  }

  BossInfo(failed?: Failed) {
    this.request('WorldBoss_Info', {}, failed);
  }

  BossGet(BossNo: number, failed?: Failed) {
    this.request('WorldBoss_Get', { BossNo }, failed);
  }

  /** `Answer` is the chosen word, or "timeout"; `CostTime` in seconds. */
  BossSubmit(Title: string, Answer: string, CostTime: number, BossNo: number, failed?: Failed) {
    this.request('WorldBoss_Submit', { Title, Answer, CostTime, BossNo }, failed);
  }

  RecAwards(BossNo: number, failed?: Failed) {
    this.request('WorldBoss_RecAwards', { BossNo }, failed);
  }
}
