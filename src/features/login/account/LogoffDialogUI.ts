/*
 * Lays out the form for deleting an account as a column of rows above a farewell line and the
 * submit button. It holds the rows for both kinds of account, and LogoffDialog hides those that
 * don't apply. That dialog also centres the column around MIDDLE, which is why the sizes of the
 * panel are constants here.
 */
import { type Description, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { box, dialogPanel, picture } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';
import { writingSheet } from './feedbackParts';

/**
 * With rows at x 44 this fills the panel evenly: 44 + 632 + 44 = 720.
 */
const ROW = { width: 632, height: 62 };
/**
 * The foot begins at 612 - 156 = 456, so MIDDLE is (60 + 456) / 2 = 258. A column 296 high would
 * then start at 258 - 148 = 110.
 */
const PANEL = { width: 720, height: 612, foot: 156 };
/** The middle of the page on which the rows stand. */
export const MIDDLE = (60 + PANEL.height - PANEL.foot) / 2;
/** Room of the button behind the code. */
const CODE_BUTTON = 190;

/**
 * Builds one row: background, input and whatever stands behind them. The const type parameters
 * keep the names as literal types, so the layout can offer them as typed fields. The width must
 * follow the spread of ROW to replace its 632. With an end of 190 the background shrinks to 442
 * and the input to 394, which keeps the margin of 24 on both sides: 24 + 394 + 24 = 442.
 */
const field = <const R extends string, const V extends string, const C extends readonly Description[]>(
  row: R,
  name: V,
  prompt: string,
  { type = 'text', end = 0 }: { type?: 'text' | 'password' | 'number'; end?: number } = {},
  ...more: C
) =>
  box(
    { var: row, ...ROW },
    picture('img/dialog/list_bg.png', { sizeGrid: '28,28,28,28', ...ROW, width: ROW.width - end }),
    node('TextInput', {
      var: name,
      x: 24,
      y: 3,
      width: 584 - end,
      height: 56,
      type,
      fontSize: 26,
      color: COLOR.dark,
      prompt,
      promptColor: '#c7a06b',
    }),
    ...more,
  );

/**
 * The rows box gets no y, since LogoffDialog sets it after choosing the visible rows. The code
 * button is placed by its middle at 632 - 88 = 544 and so ends flush with the row, 14 behind the
 * shortened background.
 */
export class LogoffDialogUI extends layout(
  dialogPanel(
    { title: '注销账号', ...PANEL },
    node(
      'VBox',
      { var: 'rows', x: 44, space: 8 },
      field('accountRow', 'accountTxt', '输入账号'),
      field('passwordRow', 'passwordTxt', '输入密码', { type: 'password' }),
      field('phoneRow', 'phoneTxt', '手机号', { type: 'number' }),
      field(
        'codeRow',
        'codeTxt',
        '输入验证码',
        { type: 'number', end: CODE_BUTTON },
        pillButton({
          var: 'codeBtn',
          textVar: 'codeLabel',
          text: '获取验证码',
          tone: 'blue',
          x: ROW.width - 88,
          y: 31,
          width: 176,
          height: 60,
          size: 25,
        }),
      ),
      writingSheet('reasonTxt', '注销原因/建议', { x: 0, y: 0, width: 632, height: 156 }),
    ),
    label({
      text: '亲爱的召唤师，很抱歉没能一直陪你走下去',
      x: 360,
      y: 470,
      anchorX: 0.5,
      size: 22,
      color: COLOR.soft,
    }),
    pillButton({ var: 'logoffBtn', text: '提交注销', tone: 'blue', x: 360, y: 546, width: 240 }),
  ),
) {}
