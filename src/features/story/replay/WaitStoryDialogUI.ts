import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { dialogPanel } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';

export class WaitStoryDialogUI extends layout(
  dialogPanel(
    { title: '重要提醒', width: 680, height: 420, closes: false, foot: 140 },
    label({
      ...{ text: '开始前因为涉及到初始动画引导和人物选择,为提高 学习者的主动性，请务必确定是学习者本人操作' },
      ...{ x: 60, y: 76, width: 560, height: 188, size: 28, leading: 8, color: COLOR.warn },
      ...{ align: 'center', valign: 'middle', wordWrap: true, bold: true },
    }),
    pillButton({ var: 'notBtn', text: '我不是本人', tone: 'blue', x: 200, y: 328, width: 230 }),
    pillButton({ var: 'yesBtn', text: '我是学习者', tone: 'green', x: 480, y: 328, width: 230 }),
    label({ text: '（等待学习者一起观看）', x: 340, y: 372, anchorX: 0.5, size: 22, color: COLOR.soft }),
  ),
) {}
