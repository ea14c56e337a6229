import type { Reward } from '../../core/reward';
import { int, op, reply, unused } from './schema';

/** A friend whom the player invited: `status` above 0 has joined, `inviter_reward_status` 1 is paid out. */
export interface Invitation {
  status: number;
  inviter_reward_status: number;
}

export const activity = {
  Act_RecAwards: op('Act.RecAwards', { ActId: int, DetailId: int }, reply<{ Data: Reward }>()),
  InviteeReward_GetInviteeRewards: op(
    'InviteeReward.GetInviteeRewards',
    {},
    reply<{ Data: { is_claimed: number } }>(),
  ),
  InviteeReward_ClaimReward: op('InviteeReward.ClaimReward', {}, reply<{ isSuccess: boolean }>()),
  InviteStatus_GetInviteStatus: op(
    'InviteStatus.GetInviteStatus',
    {},
    reply<{ invite_data: Invitation[]; reward_data: unknown; headportrait: string }>(),
  ),
  InviterReward_ClaimReward: op('InviterReward.ClaimReward', { rewardType: int }),
  Act_List: unused('Act.List'),
};
