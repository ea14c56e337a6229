/*
 * Describes, as plain data, the panel on which a player logs in; no handler is attached here, and
 * the `var` names are what a view reaches the nodes by. Two tabs stand above three boxes laid over
 * the same place: phone number, code sent to it, and account with password. The first box is
 * visible at the start and the other two are hidden, so whoever changes the step has to show one
 * and hide the rest. The line about the agreement lies outside of the three and stays whichever is
 * shown.
 */
import { button, pillButton } from '../../kit/buttons';
import { inputRow } from '../../kit/inputs';
import { box, creamPanel, picture } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label } from '../../kit/text';

const WIDTH = 500;
/**
 * Tops of the two rows of the account box. The phone and code boxes have a single row and put it
 * at 136, close to the middle of these two (139).
 */
const FIRST = 100;
const SECOND = 178;
/**
 * 30 + 440 = 470, which leaves 30 free on either side of the 500 wide panel.
 */
const ROW = { x: 30, width: 440 };
/** Where the reminder of the agreement hangs. */
export const TIP_Y = 432;
/**
 * Shared by the main button of all three boxes, so that it stays in place when one box gives way
 * to another.
 */
const MAIN = { x: WIDTH / 2, y: 300, width: 270, height: 68, size: 30 };

/**
 * `x` is the middle of the tab: 138 with a width of 220 reaches from 28 to 248, just where
 * `tabMark` lies at first. The const type parameters keep the names literal, so that they survive
 * in the type of the description.
 */
const tab = <const V extends string, const L extends string>(name: V, textVar: L, text: string, x: number) =>
  button(
    '',
    { var: name, x, y: 52, width: 220, height: 64, maxScale: 1.04 },
    label({
      var: textVar,
      text,
      font: FONT.title,
      size: 27,
      x: 110,
      y: 31,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
  );

/** A page of the law, to be tapped within a line of text. */
const legalLink = <const V extends string>(name: V, text: string, x: number) =>
  label({ var: name, text, x, y: 396, size: 25, color: '#1d6fc0', underline: true, mouseEnabled: true });

const phoneBox = box(
  { var: 'inputPhoneBox' },
  inputRow({
    var: 'phoneTxt',
    icon: 'img/login/phone.png',
    prompt: '请输入手机号',
    type: 'number',
    y: 136,
    ...ROW,
  }),
  pillButton({ var: 'nextBtn', textVar: 'nextBtnLabel', text: '登录及注册', tone: 'green', ...MAIN }),
);

/**
 * `codeLabel` and `codeBtn` lie on the same spot (378 and 384 across, both 170 down), so one has
 * to be hidden while the other is to be read or tapped.
 */
const codeBox = box(
  { var: 'getCodeBox', visible: false },
  label({ var: 'sentToTxt', x: WIDTH / 2, y: 96, size: 25, color: COLOR.soft, anchorX: 0.5 }),
  inputRow({
    var: 'codeTxt',
    icon: 'img/login/message.png',
    prompt: '输入验证码',
    type: 'number',
    y: 136,
    end: 176,
    handAt: { x: 108 },
    ...ROW,
  }),
  label({ var: 'codeLabel', x: 378, y: 170, size: 26, color: COLOR.soft, anchorX: 0.5, anchorY: 0.5 }),
  pillButton({
    var: 'codeBtn',
    text: '重新获取',
    tone: 'blue',
    x: 384,
    y: 170,
    width: 160,
    height: 60,
    size: 25,
  }),
  pillButton({ var: 'sureCodeBtn', textVar: 'sureCodeTxt', text: '确定', tone: 'green', ...MAIN }),
);

/**
 * The eye is placed from the row that it belongs to: 34 below the top of the row is its middle, as
 * in the code box, where 136 + 34 = 170.
 */
const accountBox = box(
  { var: 'loginBox', visible: false },
  inputRow({ var: 'userName', icon: 'img/login/icon.png', prompt: '请输入手机号码或账号', y: FIRST, ...ROW }),
  inputRow({
    var: 'pwd',
    icon: 'img/login/lock.png',
    prompt: '请输入密码',
    type: 'password',
    y: SECOND,
    end: 80,
    handAt: { x: 200 },
    ...ROW,
  }),
  button('img/login/hide.png', { var: 'pwdeye', switches: true, x: 430, y: SECOND + 34 }),
  pillButton({ var: 'loginBtn', textVar: 'loginTxt', text: '登录', tone: 'green', ...MAIN }),
);

/**
 * The tick is hidden at first, so the player starts without having agreed.
 */
const agreement = box(
  { var: 'privacyAgreeBox' },
  // A button with a hand comes to the front of its box: here it would cover the links.
  box(
    {},
    box(
      { var: 'agreeBox', switches: true, x: 70, y: 350, width: 240, height: 70, handFrom: 'left' },
      picture('img/login/tickbox.png', { x: 12, y: 17 }),
      picture('img/login/tick.png', { var: 'agreeTick', x: 12, y: 17, visible: false }),
      label({ text: '我已阅读并同意', x: 56, y: 10, size: 25 }),
    ),
  ),
  legalLink('xieyiLabel', '《用户协议》', 116),
  label({ text: '及', x: 267, y: 396, size: 25 }),
  legalLink('yisiLabel', '《隐私政策》', 293),
  box(
    { var: 'agreeTip', x: 62, y: TIP_Y },
    picture('img/login/bubble.png', {
      var: 'agreeTipBg',
      sizeGrid: '24,24,30,56',
      width: 350,
      height: 64,
      y: 64,
      scaleY: -1,
    }),
    label({
      var: 'agreeTipTxt',
      text: '请先勾选同意后再进行登录',
      x: 175,
      y: 39,
      size: 25,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
  ),
);

/** The panel for players who have an account, or a phone to open one with. */
export const loginPanel = () =>
  creamPanel(
    {
      x: 660,
      y: 104,
      width: WIDTH,
      height: 450,
    },
    picture('img/login/tab.png', {
      var: 'tabMark',
      sizeGrid: '26,28,26,28',
      x: 28,
      y: 22,
      width: 220,
      height: 60,
    }),
    tab('phoneLogin', 'phoneLoginTxt', '手机号验证登录', 138),
    tab('hadAccount', 'hadAccountTxt', '账号密码登录', 362),
    phoneBox,
    codeBox,
    accountBox,
    agreement,
    button('img/login/wechat.png', { var: 'wxLoginBtn', x: 440, y: 300, visible: false }),
  );
