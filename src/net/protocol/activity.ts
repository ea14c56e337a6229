import type { Reward } from '../../core/reward';
import { int, op, reply } from './schema';

/** A friend whom the player invited: `status` above 0 has joined, `inviter_reward_status` 1 is paid out. */
export interface Invitation {
  status: number;
  inviter_reward_status: number;
}

export const activity = {
  ActRecAwards: op('Act.RecAwards', { ActId: int, DetailId: int }, reply<{ Data: Reward }>()),
  getInviteeRewards: op('InviteeReward.GetInviteeRewards', {}, reply<{ Data: { is_claimed: number } }>()),
  InviteeRewardClaimReward: op('InviteeReward.ClaimReward', {}, reply<{ isSuccess: boolean }>()),
  getInviteStatus: op(
    'InviteStatus.GetInviteStatus',
    {},
    reply<{ invite_data: Invitation[]; reward_data: unknown; headportrait: string }>(),
  ),
  /** `rewardType` 100: for friends who have joined. */
  InviterRewardClaimReward: op('InviterReward.ClaimReward', { rewardType: int }),
};
