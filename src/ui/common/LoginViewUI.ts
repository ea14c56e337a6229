/*
 * Lays out the login screen: scenery and figures at the back, then a box with two input rows and
 * the login button. `field` builds both rows and gives the input its name, so `userName` and `pwd`
 * differ only in sign, prompt, type and height on the box.
 */
import { node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import { pillButton } from '../kit/buttons';
import { backdrop, box, picture, SCREEN } from '../kit/panels';
import { COLOR } from '../kit/style';
import { title } from '../kit/text';

/** A row to type in, with its sign at the left. */
const field = <const V extends string>(
  name: V,
  icon: string,
  input: { prompt: string; type?: 'password' },
  y: number,
) =>
  box(
    { x: 50, y, width: 420, height: 68 },
    picture('img/login/input.png', { sizeGrid: '29,31,29,31', width: 420, height: 68 }),
    picture(icon, { x: 22, y: 14 }),
    node('TextInput', {
      var: name,
      x: 74,
      y: 4,
      width: 330,
      height: 60,
      fontSize: 26,
      color: COLOR.dark,
      promptColor: '#c7a06b',
      ...input,
    }),
  );

/**
 * Later children cover earlier ones, so the backdrop must stay first. `loginBox` is an image that
 * holds the form, so moving or hiding it takes the inputs along. Positions inside count from its
 * corner: x 260 is the middle of its 520, and rows of 420 at x 50 leave 50 on both sides.
 */
export class LoginViewUI extends viewLayout(
  'ui.common.LoginViewUI',
  box(
    SCREEN,
    backdrop('img/loading/bg.jpg'),
    picture('img/loading/meadow.png', { x: 650, y: 218, anchorX: 0.5 }),
    picture('img/loading/logo.png', { x: 650, y: 24, anchorX: 0.5 }),
    picture('img/login/friends.png', { var: 'roleImg', x: 180, y: 236 }),
    node(
      'Image',
      {
        var: 'loginBox',
        skin: 'img/dialog/popup_bg.png',
        sizeGrid: '44,44,56,44',
        x: 620,
        y: 220,
        width: 520,
        height: 370,
      },
      title({ text: '登录', size: 34, x: 260, y: 46 }),
      field('userName', 'img/login/icon.png', { prompt: '请输入手机号码或账号' }, 86),
      field('pwd', 'img/login/lock.png', { prompt: '请输入密码', type: 'password' }, 170),
      pillButton({
        var: 'loginBtn',
        textVar: 'loginTxt',
        text: '登录',
        x: 260,
        y: 300,
        width: 260,
        height: 72,
        size: 34,
      }),
    ),
  ),
) {}
