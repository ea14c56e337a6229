import { RichAlertDialog } from '../../app/dialogs/RichAlertDialog';
import { wallClock } from '../../engine/time/clock';
import { nextMonday } from './Week';

const piece = (str: string, color = '#966d4b') => ({ str, color, bold: true });

/** All nine bosses are beaten: tells when the next ones come. */
export const weekIsOver = () =>
  new RichAlertDialog([
    [piece('本周Boss挑战活动已经结束。')],
    [piece('想要挑战Boss的话，')],
    [piece('记得'), piece(nextMonday(new Date(wallClock.now())), '#ff0000'), piece('再来哦~')],
  ]).popup();
