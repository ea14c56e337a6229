import { activity } from '../net/protocol/activity';
import { type Done, type DoneData, type Failed, Service } from './Service';

/** Rewards of activities and of invited friends. */
export class ActivityService extends Service<typeof activity> {
  constructor() {
    super('ActivityService', activity);
  }

  ActRecAwards(ActId: number, DetailId: number, done: DoneData<'Act_RecAwards'>, failed?: Failed) {
    this.fetch('Act_RecAwards', { ActId, DetailId }, done, failed);
  }

  getInviteeRewards(done: Done<'InviteeReward_GetInviteeRewards'>, failed?: Failed) {
    this.ask('InviteeReward_GetInviteeRewards', {}, done, failed);
  }

  InviteeRewardClaimReward(done: Done<'InviteeReward_ClaimReward'>, failed?: Failed) {
    this.ask('InviteeReward_ClaimReward', {}, done, failed);
  }

  getInviteStatus(done: Done<'InviteStatus_GetInviteStatus'>, failed?: Failed) {
    this.ask('InviteStatus_GetInviteStatus', {}, done, failed);
  }

  /** `rewardType` 100: for friends who have joined. */
  InviterRewardClaimReward(rewardType: number, done: Done<'InviterReward_ClaimReward'>, failed?: Failed) {
    this.ask('InviterReward_ClaimReward', { rewardType }, done, failed);
  }
}
