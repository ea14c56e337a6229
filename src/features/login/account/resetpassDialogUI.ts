/*
 * Describes both states of the password dialog on one panel: `labelBox` with the two input rows,
 * and `succBox`, hidden at first. ResetPassDialg swaps their visibility after success.
 */
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { checkedRow } from '../../../kit/inputs';
import { box, dialogPanel, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';

/**
 * Shared by both rows. Each spans 56 to 56 + 448 = 504, which leaves 56 on either side of the 560
 * wide panel.
 */
const ROW = {
  x: 56,
  width: 448,
  type: 'password' as const,
  icon: 'img/login/lock.png',
  tip: '密码应该设为3-20个字符',
};

/**
 * `sureBtn` stands outside both boxes, so it stays through the swap, and `btnLabel` lets its text
 * change.
 */
export class resetpassDialogUI extends layout(
  dialogPanel(
    { title: '重置密码', titleVar: 'titleTxt', width: 560, height: 443 },
    box(
      { var: 'labelBox' },
      checkedRow({
        var: 'passwordTxt',
        prompt: '输入密码',
        iconVar: 'passIcon',
        tipVar: 'passTip',
        y: 84,
        ...ROW,
      }),
      checkedRow({
        var: 'surePassTxt',
        prompt: '再次输入密码',
        iconVar: 'surePassIcon',
        tipVar: 'surePassTip',
        y: 202,
        ...ROW,
      }),
    ),
    box(
      { var: 'succBox', visible: false },
      picture('img/loading/right.png', { x: 280, y: 92, anchorX: 0.5 }),
      label({ text: '恭喜您密码修改成功啦,登录密码为：', x: 280, y: 186, anchorX: 0.5, size: 26 }),
      label({ var: 'newPassTxt', x: 280, y: 234, anchorX: 0.5, size: 44, font: FONT.word, bold: true }),
    ),
    pillButton({ var: 'sureBtn', textVar: 'btnLabel', text: '提交', x: 280, y: 380, width: 220 }),
  ),
) {}
