/*
 * Lays out the welcome panel: a picture with the figure's place at the left, and the avatar, name,
 * three lines of text and the claim button at the right. The name given here is only a filler
 * until the dialog sets it.
 */
import { layout } from '../../engine/layout/layout';
import { avatar } from '../../kit/avatar';
import { closeButton, pillButton } from '../../kit/buttons';
import { box, creamPanel, picture, SCREEN } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label } from '../../kit/text';

/**
 * Centre of the right half. With the anchor at 0.5 a line stays centred however long it is, and
 * the button uses the same 592.
 */
const line = { x: 592, anchorX: 0.5 };

export class InviteeRewardDialogUI extends layout(
  box(
    SCREEN,
    creamPanel(
      { var: 'shareImg', x: 230, y: 110, width: 840, height: 482, mouseEnabled: true },
      picture('img/sharegift/stars.png', { x: 34, y: 32 }),
      box({ var: 'dressImg', x: 199, y: 392 }),
      ...avatar({ face: 'photoFrame', x: 480, y: 92, size: 66 }),
      label({ var: 'uNameTxt', text: 'User Name', x: 536, y: 76, width: 250, size: 30, overflow: 'hidden' }),
      label({ text: '你来了勇士，送你一套专属人物', y: 168, size: 26, ...line }),
      label({ text: '“星河精灵套装”', y: 214, size: 38, bold: true, color: COLOR.right, ...line }),
      label({ text: '快来和我一起快乐背单词吧！', y: 276, size: 26, ...line }),
      pillButton({
        var: 'getRewardBtn',
        text: '领取奖励',
        tone: 'green',
        x: 592,
        y: 376,
        width: 270,
        height: 84,
        size: 36,
      }),
      closeButton({ x: 832, y: 8 }),
    ),
  ),
) {}
