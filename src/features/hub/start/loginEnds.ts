/*
 * Registers three message handlers for the owner. A closed socket goes through `Tool.checkIn`,
 * whose answer picks the maintenance reload or the other notice; the class and time messages alert
 * and reload directly.
 */
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { MessageManager } from '../../../net/MessageManager';
import { alertAndReload, reloadForMaintenance } from '../../../net/shell';

const [LOGGED_IN_ELSEWHERE, EXPIRED] = [304, 402];

/** Tells the player why the server has ended the login; the game starts anew after that. */
export function hearLoginEnds(owner: object) {
  let over = false;
  const closed = () => {
    if (over) return;
    // Only 304 or 402, also as text, silences later closes; after another code the next close is
    // handled again.
    over = [LOGGED_IN_ELSEWHERE, EXPIRED].includes(Number(GameData.offLineRes));
    Tool.checkIn((maintained) => {
      if (maintained) reloadForMaintenance();
      else Tool.showForeceUpdate();
    });
  };
  const classOver = () => alertAndReload('老师已关闭教室端！！');
  const timeUp = () => alertAndReload('小勇者你好，本周的家庭闯关时间已用完！下周继续努力吧！');
  MessageManager.addMessage('SOCKET_CLOSE_MSG', owner, closed);
  MessageManager.addMessage('SOCKET_TEACHERCLOSE_MSG', owner, classOver);
  MessageManager.addMessage('ACCOUNT_FULL_NOTIFY_MSG', owner, timeUp);
}
