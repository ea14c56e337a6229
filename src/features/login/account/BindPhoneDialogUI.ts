/*
 * Lays out the form for binding a phone: a warning, the number, the code with its button, and the
 * confirming button. BindPhoneDialog and CodeButton work with the fields named here.
 */
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { inputRow } from '../../../kit/inputs';
import { dialogPanel } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';

/**
 * 600 - 2 × 56 = 488, which leaves equal margins.
 */
const ROW = { x: 56, width: 488 };

/**
 * The end of 196 and codeBtn belong together: the last 196 of the row begin at 348, and the
 * button, 176 wide around 450, reaches from 362 to 538.
 */
export class BindPhoneDialogUI extends layout(
  dialogPanel(
    { title: '手机号绑定', width: 600, height: 423 },
    label({
      text: '注意：只能绑定1次手机号，后续不能换绑哦~',
      x: 300,
      y: 80,
      anchorX: 0.5,
      size: 22,
      color: COLOR.wrong,
    }),
    inputRow({
      var: 'phoneTxt',
      icon: 'img/login/phone.png',
      prompt: '请输入手机号',
      type: 'number',
      y: 122,
      ...ROW,
    }),
    inputRow({
      var: 'codeTxt',
      icon: 'img/login/message.png',
      prompt: '输入验证码',
      type: 'number',
      y: 210,
      end: 196,
      ...ROW,
    }),
    pillButton({
      var: 'codeBtn',
      textVar: 'codeLabel',
      text: '获取验证码',
      tone: 'blue',
      x: 450,
      y: 244,
      width: 176,
      height: 60,
      size: 25,
    }),
    pillButton({ var: 'bindBtn', text: '确认绑定', x: 300, y: 360, width: 240 }),
  ),
) {}
