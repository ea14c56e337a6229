/*
 * Lays out a question panel with two buttons, each 122 from the middle of its 640 width: cancel at
 * 198, OK at 442. The close button starts hidden, and the title picture has a name so that the
 * dialog can change its look.
 */
import { layout } from '../../engine/layout/layout';
import { closeButton, pillButton } from '../../kit/buttons';
import { messageLabel } from '../../kit/message';
import { dialogPanel, picture } from '../../kit/panels';

export class ConfirmDialogUI extends layout(
  dialogPanel(
    {
      title: '提示',
      titleVar: 'titleTxt',
      titleImgVar: 'titleImg',
      width: 640,
      height: 377,
      closes: false,
    },
    picture('img/dialog/msgicon.png', { x: -22, y: -26, width: 76, height: 76, rotation: -10 }),
    messageLabel('继续答题会重置之前的答案，是否重置？'),
    pillButton({ var: 'cancelBtn', textVar: 'cancelTxt', text: '取消', tone: 'blue', x: 198, y: 314 }),
    pillButton({ var: 'okBtn', textVar: 'okTxt', text: '确定', tone: 'green', x: 442, y: 314 }),
    closeButton({ x: 632, y: 4, visible: false }),
  ),
) {}
