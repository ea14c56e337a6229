/*
 * Lays out a message panel with one button in the middle, at x 320 of 640; the named parts are
 * filled by the dialog class.
 */
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { messageLabel } from '../../kit/message';
import { dialogPanel } from '../../kit/panels';

export class AlertDialogUI extends layout(
  dialogPanel(
    { title: '说明', titleVar: 'titleTxt', width: 640, height: 377, closes: false },
    messageLabel('道具使用成功'),
    pillButton({ var: 'okBtn', textVar: 'okTxt', text: '确定', x: 320, y: 314 }),
  ),
) {}
