import type { Reply } from '../net/protocol';
import type { Reward } from '../net/protocol/reward';
import { Service } from './Service';

/** Rewards of activities and of invited friends. */
export class ActivityService extends Service {
  constructor() {
    super('ActivityService');
  }

  ActRecAwards(ActId: number, DetailId: number, done?: (reward: Reward) => void) {
    this.fetch('Act_RecAwards', { ActId, DetailId }, done);
  }

  getInviteeRewards(done?: (reply: Reply<'InviteeReward_GetInviteeRewards'>) => void) {
    this.ask('InviteeReward_GetInviteeRewards', {}, done);
  }

  InviteeRewardClaimReward(done?: (reply: Reply<'InviteeReward_ClaimReward'>) => void) {
    this.ask('InviteeReward_ClaimReward', {}, done);
  }

  getInviteStatus(done?: (reply: Reply<'InviteStatus_GetInviteStatus'>) => void) {
    this.ask('InviteStatus_GetInviteStatus', {}, done);
  }

  InviterRewardClaimReward(rewardType: number, done?: (reply: Reply<'InviterReward_ClaimReward'>) => void) {
    this.ask('InviterReward_ClaimReward', { rewardType }, done);
  }
}
