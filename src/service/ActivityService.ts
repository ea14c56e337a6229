import type { Reward } from '../core/reward';
import { type Done, type Failed, Service } from './Service';

/** Rewards of activities and of invited friends. */
export class ActivityService extends Service {
  constructor() {
    super('ActivityService');
  }

  ActRecAwards(ActId: number, DetailId: number, done?: (reward: Reward) => void, failed?: Failed) {
    this.fetch('Act_RecAwards', { ActId, DetailId }, done, failed);
  }

  getInviteeRewards(done?: Done<'InviteeReward_GetInviteeRewards'>, failed?: Failed) {
    this.ask('InviteeReward_GetInviteeRewards', {}, done, failed);
  }

  InviteeRewardClaimReward(done?: Done<'InviteeReward_ClaimReward'>, failed?: Failed) {
    this.ask('InviteeReward_ClaimReward', {}, done, failed);
  }

  getInviteStatus(done?: Done<'InviteStatus_GetInviteStatus'>, failed?: Failed) {
    this.ask('InviteStatus_GetInviteStatus', {}, done, failed);
  }

  InviterRewardClaimReward(rewardType: number, done?: Done<'InviterReward_ClaimReward'>, failed?: Failed) {
    this.ask('InviterReward_ClaimReward', { rewardType }, done, failed);
  }
}
