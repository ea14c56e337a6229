/*
 * Lays out two pages on one dialog panel: the registration form and the result that follows it.
 * Both lie in the same area, and QuickRegisterDialog switches between them by the visibility of
 * registerBox and succBox. The names given as var are the fields it works with.
 */
import { layout } from '../../engine/layout/layout';
import { button, pillButton } from '../../kit/buttons';
import { checkedRow } from '../../kit/inputs';
import { box, dialogPanel, picture } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label } from '../../kit/text';

const WIDTH = 680;
/**
 * Leaves 56 free on both sides: 680 - 112 = 568, and 56 + 568 + 56 = 680.
 */
const ROW = { x: 56, width: WIDTH - 112 };
/**
 * Spread into labels and pictures, which need the anchor to be centred on 340. The pill buttons
 * take just the x, as they are placed by their middle.
 */
const MIDDLE = { x: WIDTH / 2, anchorX: 0.5 };
/**
 * The tip repeats PASSWORD_HINT of QuickRegisterDialog, which puts its own text back after a
 * check; change both together.
 */
const PASSWORD = { icon: 'img/login/lock.png', tip: '密码应该设为3-32个字符' };

/**
 * The rows follow one another at a distance of 110: 78, 188, 298. The submit button reaches from
 * 418 to 502, below the line at 576 - 164 = 412 where the foot begins.
 */
const form = box(
  { var: 'registerBox' },
  checkedRow({
    var: 'accountTxt',
    name: 'account',
    prompt: '输入账号',
    y: 78,
    ...ROW,
    icon: 'img/login/icon.png',
    iconVar: 'unameIcon',
    warnVar: 'unameWarn',
    tipVar: 'unameTip',
    tip: '账号名建议使用真名首字母+生日，如：qmd1207',
    required: true,
  }),
  checkedRow({
    var: 'passwordTxt',
    name: 'password',
    prompt: '输入密码',
    y: 188,
    ...ROW,
    ...PASSWORD,
    iconVar: 'passIcon',
    warnVar: 'passWarn',
    tipVar: 'passTip',
    required: true,
  }),
  checkedRow({
    var: 'surePassTxt',
    name: 'surePass',
    prompt: '再次输入密码',
    y: 298,
    ...ROW,
    ...PASSWORD,
    iconVar: 'surePassIcon',
    warnVar: 'surePassWarn',
    tipVar: 'surePassTip',
    required: true,
  }),
  pillButton({ var: 'registerBtn', text: '提交注册', x: MIDDLE.x, y: 460, width: 320, height: 84, size: 40 }),
  button(
    '',
    { var: 'loginTxt', x: MIDDLE.x, y: 530, width: 320, height: 48, maxScale: 1.04 },
    label({ text: '已有账号，点击', x: 62, y: 10, size: 22 }),
    label({ text: '登录', x: 216, y: 10, size: 22, color: '#1d6fc0', underline: true }),
  ),
);

/**
 * Starts hidden; the two empty labels get their text in showAccount before this box is shown.
 */
const done = box(
  { var: 'succBox', visible: false },
  picture('img/loading/right.png', { ...MIDDLE, y: 76 }),
  label({ text: '恭喜你注册成功啦，登录账号为：', ...MIDDLE, y: 160, size: 26 }),
  label({ var: 'newAccountTxt', ...MIDDLE, y: 198, size: 52, font: FONT.word, bold: true, color: '#e8731c' }),
  label({ var: 'newPasswordTxt', ...MIDDLE, y: 270, size: 28 }),
  label({
    text: '请一定要记住你的密码哟！\n若密码太过简单，建议登录后及时修改。',
    ...MIDDLE,
    y: 322,
    size: 22,
    leading: 8,
    align: 'center',
    color: COLOR.wrong,
  }),
  pillButton({
    var: 'loginBtn',
    text: '登录',
    tone: 'green',
    x: MIDDLE.x,
    y: 488,
    width: 320,
    height: 84,
    size: 40,
  }),
);

export class QuickRegisterDialogUI extends layout(
  dialogPanel({ title: '账号注册', titleVar: 'titleTxt', width: WIDTH, height: 576, foot: 164 }, form, done),
) {}
