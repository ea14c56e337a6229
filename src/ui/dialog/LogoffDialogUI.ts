/*
 * Lays out the form for closing an account: three input rows, a larger sheet for the reason, a
 * farewell line and the submit button.
 */
import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../kit/buttons';
import { box, dialogPanel, picture } from '../kit/panels';
import { COLOR } from '../kit/style';
import { label } from '../kit/text';
import { writingSheet } from './feedbackParts';

/**
 * The input, 584 wide from x 24, ends at 608, inside the row's 632. Without a type it takes plain
 * text.
 */
const field = <const V extends string>(
  name: V,
  prompt: string,
  y: number,
  type: 'text' | 'password' | 'number' = 'text',
) =>
  box(
    { x: 44, y },
    picture('img/dialog/list_bg.png', { sizeGrid: '28,28,28,28', width: 632, height: 62 }),
    node('TextInput', {
      ...{ var: name, x: 24, y: 3, width: 584, height: 56, type },
      ...{ fontSize: 26, color: COLOR.dark, prompt, promptColor: '#c7a06b' },
    }),
  );

/**
 * Rows are 62 high and start 70 apart, so the sheet at 286 follows in the same step. It ends at
 * 442, above the foot, which takes the lowest 156 of 612.
 */
export class LogoffDialogUI extends layout(
  'ui.dialog.LogoffDialogUI',
  dialogPanel(
    { title: '注销账号', width: 720, height: 612, foot: 156 },
    field('accountTxt', '输入账号', 76),
    field('passwordTxt', '输入密码', 146, 'password'),
    field('phoneTxt', '手机号', 216, 'number'),
    writingSheet('reasonTxt', '注销原因/建议', { x: 44, y: 286, width: 632, height: 156 }),
    label({
      text: '亲爱的召唤师，很抱歉没能一直陪你走下去',
      x: 360,
      y: 470,
      anchorX: 0.5,
      size: 22,
      color: COLOR.soft,
    }),
    pillButton({ var: 'logoffBtn', text: '提交注销', x: 360, y: 546, width: 240 }),
  ),
) {}
