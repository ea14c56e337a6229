import type { Reward } from '../../core/reward';
import { grantedData, int, lasting, op, reply } from './schema';

/** A friend whom the player invited: `status` above 0 has joined, `inviter_reward_status` 1 is paid out. */
export interface Invitation {
  status: number;
  inviter_reward_status: number;
}

export const activity = {
  ActRecAwards: lasting(op('Act.RecAwards', { ActId: int, DetailId: int }, grantedData<Reward>())),
  getInviteeRewards: op('InviteeReward.GetInviteeRewards', {}, reply<{ Data: { is_claimed: number } }>()),
  InviteeRewardClaimReward: lasting(op('InviteeReward.ClaimReward', {}, reply<{ isSuccess: boolean }>())),
  getInviteStatus: op('InviteStatus.GetInviteStatus', {}, reply<{ invite_data: Invitation[] }>()),
  /** `rewardType` 100: for friends who have joined. */
  InviterRewardClaimReward: lasting(op('InviterReward.ClaimReward', { rewardType: int })),
};
