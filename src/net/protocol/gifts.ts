import type { Reward } from '../../core/reward';
import { grantedData, int, op, read, reply } from './schema';

/** A friend whom the player invited: `status` above 0 has joined, `inviter_reward_status` 1 is paid out. */
export interface Invitation {
  status: number;
  inviter_reward_status: number;
}

export const gifts = {
  ActRecAwards: op('Act.RecAwards', { ActId: int, DetailId: int }, grantedData<Reward>()),
  getInviteeRewards: read('InviteeReward.GetInviteeRewards', {}, reply<{ Data: { is_claimed: number } }>()),
  InviteeRewardClaimReward: op('InviteeReward.ClaimReward', {}, reply<{ isSuccess: boolean }>()),
  getInviteStatus: read('InviteStatus.GetInviteStatus', {}, reply<{ invite_data: Invitation[] }>()),
  /** `rewardType` 100: for friends who have joined. */
  InviterRewardClaimReward: op('InviterReward.ClaimReward', { rewardType: int }),
};
