import { page } from '../engine/page';
import { wallClock } from '../engine/time/clock';
import { sayQuestion } from '../sound/sayQuestion';
import { AlertDialog } from './dialogs/AlertDialog';
import { showWait } from './showWait';
import { Tool } from './Tool';

const LOOK_EVERY = 100;

/** No player who has to start anew is held for longer. */
const A_FEW_SECONDS = 5_000;

/**
 * For players who leave by their own wish: what they have won and done arrives first. On a line that stays dead they
 * decide themselves.
 */
export const whenSaved = (leave: () => void) =>
  awaitSaved(leave, () =>
    Tool.confirmLoss(
      ['unsaved', '网络不稳定，刚才的成绩还没有保存，现在退出就会丢失。确定要退出吗？'],
      ['退出', leave],
      ['再等等'],
    ),
  );

/** For a game that has to start anew: on a dead line its players at least know how to lose nothing. */
export function reloadWhenSaved() {
  const reload = () => page.reload();
  const tell = () => {
    const alert = new AlertDialog('刚才的成绩还没有保存。等网络恢复了再点确定，就不会丢啦！', reload);
    alert.popup();
    sayQuestion('unkept', alert);
  };
  awaitSaved(reload, tell, A_FEW_SECONDS);
}

function awaitSaved(leave: () => void, giveUp: () => void, patience?: number) {
  if (!page.hasUnsaved()) return leave();
  const look = {};
  const end = () => {
    wallClock.cancelAll(look);
    endWait();
  };
  const endWait = showWait(() => {
    end();
    giveUp();
  }, patience);
  const arrived = () => {
    if (page.hasUnsaved()) return;
    end();
    leave();
  };
  wallClock.every(LOOK_EVERY, arrived, look);
}
