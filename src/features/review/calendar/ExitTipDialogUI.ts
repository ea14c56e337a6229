/*
 * Lays out the question put to a leaving player: the pet at the left, the text beside it and two
 * buttons below.
 */
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { box, dialogPanel } from '../../../kit/panels';
import { label } from '../../../kit/text';

/**
 * The buttons at 230 and 530 lie 150 to either side of the middle, 380. Another width needs new
 * places for them, and for the text, which ends at 240 + 470 = 710.
 */
const WIDTH = 760;

export class ExitTipDialogUI extends layout(
  dialogPanel(
    { title: '小提醒', width: WIDTH, height: 440 },
    box({ var: 'petBox', x: 130, y: 300 }),
    label({
      var: 'msgTxt',
      text: '主人，你真的要退出吗？\n重复是学习之母，只有不断重复才能精进自己。\n快去复习吧, 加油！再坚持一会就能获得奖励了，你一定行！',
      x: 240,
      y: 80,
      width: 470,
      height: 230,
      valign: 'middle',
      size: 26,
      leading: 10,
      wordWrap: true,
    }),
    pillButton({
      var: 'nextTimeBtn',
      text: '退出',
      textVar: 'leftLabel',
      tone: 'blue',
      x: 230,
      y: 377,
      width: 220,
    }),
    pillButton({ var: 'reviewBtn', text: '继续复习', tone: 'green', x: 530, y: 377, width: 220 }),
  ),
) {}
