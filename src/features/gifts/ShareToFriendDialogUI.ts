/*
 * Lays out the card to be shared at the left and the buttons for sharing it at the right, on a
 * dark ground. Only what lies within shareImg gets into the shared picture; the buttons, the close
 * button and the note for parents stand outside it for that reason.
 */
import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { avatar } from '../../kit/avatar';
import { closeButton, pillButton } from '../../kit/buttons';
import { box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label, title } from '../../kit/text';

const SCALE = 1.32;
/**
 * Inner places are given in the card's own measure and then enlarged. On the screen it is 500 *
 * 1.32 = 660 wide, so the close button stands at 120 + 660 = 780.
 */
const CARD = { x: 120, y: 46, width: 500, height: 461, scale: SCALE };
/**
 * Shared by the three buttons, which stand 110 apart. The dialog may move the last one to the
 * place of the second.
 */
const ways = { x: 1000, width: 270, height: 84, size: 34 };

/**
 * qcodeImg and wordsTxt start empty and are filled by the dialog. The note under the buttons stays
 * hidden until the code's address turns out to open only on this computer.
 */
export class ShareToFriendDialogUI extends layout(
  box(
    SCREEN,
    // The page beneath has buttons and texts of its own in these places.
    node('Rect', { x: -1300, y: -700, width: 3900, height: 2100, fillColor: '#0b3f6e', alpha: 0.95 }),
    box(
      { var: 'shareImg', ...CARD },
      picture('img/sharegift/sharebg.png'),
      picture('img/sharegift/slogon.png', { x: 250, y: 56, ...MIDDLE }),
      box({ var: 'wingBox', x: 118, y: 318 }),
      box({ var: 'roleBox', x: 118, y: 396 }),
      ...avatar({ face: 'photoFrame', x: 282, y: 164, size: 50 }),
      label({ var: 'uNameTxt', text: 'User Name', x: 326, y: 150, width: 148, size: 23, overflow: 'hidden' }),
      label({ text: '我已经学会了', x: 360, y: 204, anchorX: 0.5, size: 22, color: COLOR.soft }),
      title({ var: 'wordsTxt', x: 360, y: 252, size: 34 }),
      picture('', { var: 'qcodeImg', x: 250, y: 304, width: 126, height: 126 }),
      label({
        text: '扫码注册\n下载APP\n免费体验',
        x: 384,
        y: 320,
        width: 92,
        height: 96,
        size: 22,
        leading: 8,
        valign: 'middle',
      }),
    ),
    closeButton({ x: CARD.x + CARD.width * SCALE, y: 50 }),
    pillButton({ var: 'toFriendBtn', text: '分享给好友', tone: 'green', y: 250, ...ways }),
    pillButton({ var: 'timelineBtn', text: '分享到朋友圈', tone: 'blue', y: 360, ...ways }),
    pillButton({ var: 'saveImgBtn', text: '保存图片', y: 470, ...ways }),
    label({
      var: 'onlyHereTxt',
      visible: false,
      x: ways.x,
      y: 530,
      width: 360,
      anchorX: 0.5,
      align: 'center',
      text: '给家长：这个码现在只有这台电脑\n能打开。想用家里的手机扫，\n请装游戏的人把游戏共享出来。',
      size: 22,
      leading: 8,
      color: '#cfe6f5',
    }),
  ),
) {}
