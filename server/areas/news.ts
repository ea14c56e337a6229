import { timeText } from '../rules/day';
import type { Handlers } from '../socket/handlers';

/** Notices and invitations that the hub asks for when it opens. */
export const news: Handlers = {
  'SysNotice.List': ({ player }) => ({
    Data: [
      {
        Title: '欢迎来到词屿',
        CreateTime: timeText(player.createTime),
        Content: '/assets/imgs/notice/welcome.png',
      },
    ],
  }),

  /** Nobody was invited to this machine, so no gift waits. */
  'InviteeReward.GetInviteeRewards': () => ({ Data: { is_claimed: 1 } }),
};
