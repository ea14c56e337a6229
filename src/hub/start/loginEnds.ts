/*
 * Three socket messages lead to an alert whose callback reloads the page. A closed socket first
 * goes through a check-in, which decides between the maintenance notice and the update prompt.
 */
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { page } from '../../engine/page';
import { MessageManager } from '../../net/MessageManager';

const [LOGGED_IN_ELSEWHERE, EXPIRED] = [304, 402];

const end = (reason: string) => Tool.alert(reason, () => page.reload());

/** Tells the player why the server has ended the login; the game starts anew after that. */
export function hearLoginEnds(owner: object) {
  let over = false;
  const closed = () => {
    if (over) return;
    // Codes 304 and 402 latch this; after a close with another code, the next close checks in
    // again.
    over = [LOGGED_IN_ELSEWHERE, EXPIRED].includes(Number(GameData.offLineRes));
    Tool.checkIn((maintained) => {
      if (maintained) end('系统正在维护，刷新查看详细内容。');
      else Tool.showForeceUpdate();
    });
  };
  const classOver = () => end('老师已关闭教室端！！');
  const timeUp = () => end('小勇者你好，本周的家庭闯关时间已用完！下周继续努力吧！');
  MessageManager.listen('SOCKET_CLOSE_MSG', closed, owner);
  MessageManager.listen('SOCKET_TEACHERCLOSE_MSG', classOver, owner);
  MessageManager.listen('ACCOUNT_FULL_NOTIFY_MSG', timeUp, owner);
}
