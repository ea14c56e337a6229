import { unused } from './schema';

export const activity = {
  Act_List: unused('Act.List'),
  Act_RecAwards: unused('Act.RecAwards'),
  InviteeReward_GetInviteeRewards: unused('InviteeReward.GetInviteeRewards'),
  InviteeReward_ClaimReward: unused('InviteeReward.ClaimReward'),
  InviteStatus_GetInviteStatus: unused('InviteStatus.GetInviteStatus'),
  InviterReward_ClaimReward: unused('InviterReward.ClaimReward'),
};
