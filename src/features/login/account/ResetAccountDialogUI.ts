import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { dialogPanel } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';
import { friendsCard } from '../../../widgets/friendsCard';

/** Where the texts stand, beside the friends. */
const TEXT = { x: 580, anchorX: 0.5 };

/** To stay is the large and bright answer; to give the friends away takes a second look. */
export class ResetAccountDialogUI extends layout(
  dialogPanel(
    { title: '重要提醒', titleVar: 'titleTxt', width: 800, height: 520, foot: 156 },
    friendsCard(42, 70),
    label({
      text: '请在1小时内选择是否重新选择角色',
      color: COLOR.warn,
      ...TEXT,
      y: 92,
      size: 22,
      bold: true,
    }),
    label({
      ...{ var: 'msgTxt', text: '是否重新选择您喜欢的精灵、角色人物并开始新手引导？' },
      ...{ ...TEXT, y: 140, width: 350, height: 180, size: 26, leading: 14 },
      ...{ align: 'center', valign: 'middle', wordWrap: true },
    }),
    pillButton({
      var: 'resetBtn',
      text: '是',
      tone: 'blue',
      x: 170,
      y: 430,
      width: 130,
      height: 60,
      size: 26,
    }),
    pillButton({ var: 'okBtn', text: '否', x: 500, y: 422, width: 320, height: 88, size: 48 }),
    label({ text: '(稍后可在设置中重选)', x: 500, y: 474, anchorX: 0.5, size: 20, color: COLOR.soft }),
  ),
) {}
