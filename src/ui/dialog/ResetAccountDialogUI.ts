/*
 * Lays out the question whether to choose the character again, with a warning above and two
 * answers below.
 */
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../kit/buttons';
import { dialogPanel } from '../kit/panels';
import { COLOR } from '../kit/style';
import { label } from '../kit/text';

/**
 * `okBtn` is the refusal, "否", and `resetBtn` the consent, "是"; mixing them up would reverse the
 * player's answer. Both stand 136 from the middle, 340, and the hint about choosing later shares x
 * 204 with the refusal it belongs to.
 */
export class ResetAccountDialogUI extends layout(
  'ui.dialog.ResetAccountDialogUI',
  dialogPanel(
    { title: '重要提醒', titleVar: 'titleTxt', width: 680, height: 452, foot: 146 },
    label({
      ...{ text: '请在1小时内选择是否重新选择角色', color: COLOR.warn },
      ...{ x: 340, y: 86, anchorX: 0.5, size: 26, bold: true },
    }),
    label({
      ...{ var: 'msgTxt', text: '是否重新选择您喜欢的精灵、角色人物并开始新手引导？' },
      ...{ x: 60, y: 136, width: 560, height: 150, size: 30, leading: 10 },
      ...{ align: 'center', valign: 'middle', wordWrap: true },
    }),
    pillButton({ var: 'okBtn', text: '否', tone: 'blue', x: 204, y: 352 }),
    pillButton({ var: 'resetBtn', text: '是', tone: 'green', x: 476, y: 352 }),
    label({ text: '(稍后可在设置中重选)', x: 204, y: 392, anchorX: 0.5, size: 20, color: COLOR.warn }),
  ),
) {}
