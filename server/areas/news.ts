import { timeText } from '../rules/day';
import type { Answers } from '../socket/handlers';

/** Notices that the hub asks for when it opens. */
export const news = {
  'SysNotice.List': ({ player }) => ({
    Data: [
      {
        Title: '欢迎来到词屿',
        CreateTime: timeText(player.createTime),
        Content: '/assets/imgs/notice/welcome.png',
      },
    ],
  }),
} satisfies Answers<'news'>;
