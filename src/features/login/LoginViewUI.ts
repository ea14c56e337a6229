/*
 * Describes the login screen as a tree of plain descriptions and lets viewLayout turn it into the
 * base class of LoginViewUI. A name given as var becomes a field of the view, which is how
 * PhoneForm reaches its controls, so renaming one here changes the class for its users. No
 * behaviour is attached in this module: handlers, real texts and the switching between parts
 * belong to the code that holds the view. Several parts start hidden, such as knownBox, returnBtn
 * and serverList, and wait for that code to show them.
 */
import { list, node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import { button, pillButton } from '../../kit/buttons';
import { box, picture, SCREEN } from '../../kit/panels';
import { COLOR, TONE } from '../../kit/style';
import { label, title } from '../../kit/text';
import { loginPanel } from './loginPanel';
import { loginSea } from './loginSea';
import { playerFaces, ringedFace } from './playerFaces';

/**
 * The wording that comeBackTxt starts with, exported so that other modules can set or compare it
 * without a second copy.
 */
export const COME_BACK = '继续冒险';

/** The largest button of the screen: a new player needs nothing else. */
const newPlayer = box(
  { var: 'newPlayerBox', x: 345, y: 598 },
  title({ var: 'newPlayerTxt', text: '第一次来？点这里出发！', y: -78, size: 30, edge: '#2f7d19' }),
  pillButton({
    var: 'registerBtn',
    textVar: 'registerLabel',
    text: '无手机号注册',
    width: 390,
    height: 104,
    size: 48,
  }),
);

/** For the only player whom this device knows; new ones have their button beside it. */
const knownPlayer = box(
  { var: 'knownBox', x: 210, y: 598, visible: false },
  button(
    TONE.orange.skin,
    {
      var: 'comeBackBtn',
      sizeGrid: '30,36,36,36',
      width: 390,
      height: 112,
      handFrom: 'below',
      handAt: { x: 356, y: 16 },
    },
    box({ x: 62, y: 52 }, ...ringedFace('knownRing', 'knownFace')),
    title({ var: 'knownTxt', x: 246, y: 30, size: 28 }),
    title({ var: 'comeBackTxt', text: COME_BACK, x: 246, y: 72, size: 44 }),
  ),
);

/**
 * No x is passed on, so the parent box has to do the horizontal placing: homeIcon stands at x 50,
 * the middle of the 100 wide homePage. The y counts from that parent too.
 */
const small = (text: string, y: number) => title({ text, y, size: 25, edge: '#175bb0', underline: true });

/** Links of the web page; the phone app has none of them. */
const webLinks = box(
  { var: 'topSp' },
  box(
    { var: 'top_right' },
    box(
      { var: 'homePage', x: -112, y: 8, width: 100, height: 92 },
      button('img/login/home.png', { x: 50, y: 34 }),
      box({ var: 'homeIcon', x: 50, y: 80 }, small('关于我们', 0)),
    ),
    box(
      { var: 'downloadBox', x: -330, y: 8 },
      pillButton({
        var: 'andriodBtn',
        text: '安卓',
        tone: 'blue',
        x: 50,
        y: 34,
        width: 96,
        height: 60,
        size: 24,
      }),
      pillButton({
        var: 'appleBtn',
        switches: true,
        text: '苹果',
        tone: 'blue',
        x: 156,
        y: 34,
        width: 96,
        height: 60,
        size: 24,
      }),
      picture('', { var: 'appleCode', x: 96, y: 74, width: 120, height: 120, visible: false }),
    ),
  ),
  box(
    { var: 'top_left' },
    pillButton({
      var: 'returnBtn',
      text: '返回',
      tone: 'blue',
      x: 84,
      y: 48,
      width: 130,
      height: 62,
      size: 28,
      visible: false,
    }),
  ),
);

/**
 * The picture is inset by 8 on both sides of the square: 8 + 96 + 8 = 112. The box is 28 higher
 * than the square to make room for the caption at y 128. No x is set here for codeImg.
 */
const customerService = box(
  { var: 'codeImg', y: 290, width: 112, height: 140 },
  node('Rect', {
    width: 112,
    height: 112,
    radius: 18,
    fillColor: COLOR.page,
    lineColor: COLOR.edge,
    lineWidth: 3,
  }),
  picture('', { var: 'kfCode', x: 8, y: 8, width: 96, height: 96 }),
  title({ text: '客服', x: 56, y: 128, size: 22, edge: '#175bb0' }),
);

/**
 * Both labels of bottomSp spread this last, so its values would win over a size or colour written
 * before it.
 */
const small2 = { size: 22, color: COLOR.white, stroke: 3, strokeColor: '#175bb0' };

/**
 * As placed here, the two main buttons would overlap: 390 wide around x 210 reaches from 15 to
 * 405, around x 345 from 150 to 540. Code that shows knownBox therefore has to move or hide
 * newPlayerBox, and consentTxt, which shares its x of 345, with it. In serverList, chosen and
 * nameTxt belong to the row that is repeated for the entries; a row of 44 plus a space of 6 puts
 * the third one 100 below the first.
 */
export class LoginViewUI extends viewLayout(
  box(
    SCREEN,
    loginSea(),
    playerFaces(),
    newPlayer,
    knownPlayer,
    title({
      var: 'consentTxt',
      text: '点击即表示同意用户协议和隐私政策',
      x: 345,
      y: 676,
      size: 26,
      edge: '#175bb0',
    }),
    customerService,
    loginPanel(),
    webLinks,
    box(
      { var: 'bottomSp' },
      label({ var: 'beianTxt', x: 910, y: -28, anchorX: 0.5, ...small2 }),
      label({ var: 'hotVersion', anchorX: 1, y: -28, ...small2 }),
    ),
    box({ var: 'testBox', x: 600, width: 90, height: 90 }),
    list(
      { var: 'serverList', x: 16, y: 120, repeatX: 1, spaceY: 6, visible: false },
      box(
        { width: 200, height: 44 },
        node('Rect', {
          var: 'chosen',
          width: 200,
          height: 44,
          radius: 12,
          fillColor: '#ffffff',
          alpha: 0.6,
        }),
        label({ var: 'nameTxt', x: 16, y: 8, size: 22 }),
      ),
    ),
  ),
) {}
