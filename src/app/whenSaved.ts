import { page } from '../engine/page';
import { wallClock } from '../engine/time/clock';
import { showWait } from './showWait';
import { Tool } from './Tool';

const LOOK_EVERY = 100;

/**
 * For players who leave by their own wish: what they have won and done arrives first. On a line that stays dead they
 * decide themselves.
 */
export function whenSaved(leave: () => void) {
  if (!page.hasUnsaved()) return leave();
  const look = {};
  const end = () => {
    wallClock.cancelAll(look);
    endWait();
  };
  const endWait = showWait(() => {
    end();
    Tool.confirmLoss('网络不稳定，刚才的成绩还没有保存，现在退出就会丢失。确定要退出吗？', leave);
  });
  const arrived = () => {
    if (page.hasUnsaved()) return;
    end();
    leave();
  };
  wallClock.every(LOOK_EVERY, arrived, look);
}
