import { RichAlertDialog } from '../../app/dialogs/RichAlertDialog';
import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import { wallClock } from '../../engine/time/clock';
import { playersPet } from '../../figures/playersPet';
import { LAST_BOSS } from './bosses';
import { nextMonday } from './Week';

const piece = (str: string, color = '#966d4b') => ({ str, color, bold: true });

/** All nine bosses are beaten: tells when the next ones come. */
export function weekIsOver() {
  const dialog = new RichAlertDialog([
    [piece('本周Boss挑战活动已经结束。')],
    [piece('想要挑战Boss的话，')],
    [piece('记得'), piece(nextMonday(new Date(wallClock.now())), '#ff0000'), piece('再来哦~')],
  ]);
  // The pet that has won, and the last one that it has beaten.
  dialog.besideBox.addChild(assign(playersPet(0.6), { x: 86, y: 220 }));
  const skin = `img/worldBoss/b${LAST_BOSS}.png`;
  dialog.besideBox.addChild(assign(new Image(), { skin, x: 504, y: 120, width: 88, height: 88 }));
  return dialog.popup();
}
