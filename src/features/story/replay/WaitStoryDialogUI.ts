/*
 * Lays out the question with its two answers, which WaitStoryDialog listens to as notBtn and
 * yesBtn.
 */
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { dialogPanel } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';

/**
 * The panel is 680 wide, so its middle is at 340: the text leaves 60 on either side (60 + 560 =
 * 620), and the buttons are placed 140 to the left and right of it.
 */
export class WaitStoryDialogUI extends layout(
  dialogPanel(
    { title: '重要提醒', width: 680, height: 420, closes: false, foot: 140 },
    label({
      var: 'msgTxt',
      text: '是你自己在玩吗？\n故事里要挑选小伙伴，\n让要学单词的小朋友自己来选吧！',
      x: 60,
      y: 76,
      width: 560,
      height: 188,
      size: 30,
      leading: 12,
      align: 'center',
      valign: 'middle',
      wordWrap: true,
      bold: true,
    }),
    pillButton({ var: 'notBtn', text: '不是', tone: 'blue', x: 200, y: 328, width: 230 }),
    pillButton({ var: 'yesBtn', text: '是我', tone: 'green', x: 480, y: 328, width: 230 }),
    label({ text: '等小朋友来了，再一起看', x: 340, y: 372, anchorX: 0.5, size: 22, color: COLOR.soft }),
  ),
) {}
