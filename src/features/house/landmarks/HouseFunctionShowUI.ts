/*
 * Lays out the house dialog: a row of tabs, and under it landmarkBox and petBox, which take the
 * same room and are shown in turn. Named parts are filled in by the landmark and the pet panel,
 * while the rest stays as it is described here. Some parts have no place of their own here,
 * because the panels reckon it from the number of rows or forms. The exported sizes serve that
 * reckoning, so a size changed here reaches both the layout and the panels.
 */
import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button, pillButton } from '../../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture } from '../../../kit/panels';
import { progressBar } from '../../../kit/progressBar';
import { COLOR, TONE } from '../../../kit/style';
import { tab } from '../../../kit/tabs';
import { label, title } from '../../../kit/text';

const WIDTH = 1140;
const TAB = { width: 190, height: 64 };

/** How wide the bars of a counted goal and of the coins are when there is enough. */
export const GOAL_BAR = 123;
/**
 * LandmarkPanel cuts the mask to the share of the price that the player has: 300 coins of 400 give
 * 288 * 0.75 = 216.
 */
export const COIN_BAR = 288;

/** The room of all forms of a magic pet, and of one. */
export const FORMS = 898;
/**
 * Three forms take 810 of the 898, so a centred row of them begins at 44.
 */
export const FORM = 270;

/** What a row tells of. */
const caption = <const V extends string | undefined = undefined>(
  width: number,
  words: { var?: V; text?: string },
) =>
  box(
    { x: 10, y: 8 },
    node('Rect', { width, height: 40, radius: 20, fillColor: '#6cbf45' }),
    title({ ...words, x: width / 2, y: 20, size: 24, stroke: 0 }),
  );

/**
 * The 262 in factSpace is the height from the list at y 150 to the needs at y 412. The mine has
 * three effects and the row with its level, so four facts take 224, and the 38 left over give 9.5
 * after each.
 */
const FACT = { width: 548, height: 56 };

/** The room from one fact to the next, so that they fill the page however many they are. */
export const factSpace = (count: number) => (262 - count * FACT.height) / count;

/** What the next level takes: as many rows as there are share the height. */
export const NEEDS = { height: 146, row: 48 };

/**
 * The icon and laterBox share the right end of the row. LandmarkPanel shows the icon when there is
 * no later value, and laterBox when there is one.
 */
const fact = box(
  { ...FACT },
  node('Rect', { ...FACT, radius: 20, fillColor: '#fff0cf' }),
  caption(96, { var: 'captionTxt' }),
  label({ var: 'factTxt', x: 122, y: 28, anchorY: 0.5, size: 27 }),
  picture('', { var: 'factImg', x: 510, y: 28, ...MIDDLE, width: 46, height: 46 }),
  box(
    { var: 'laterBox', x: 404, y: 28 },
    picture('img/house/nextimg.png', { x: 0, y: 0, ...MIDDLE }),
    label({ var: 'laterTxt', x: 26, y: 0, anchorY: 0.5, size: 28, bold: true, color: '#f07a00' }),
  ),
);

/**
 * The bar is for counted goals only; half done, its mask is 61.5 wide. Two goals and the row of
 * coins take 3 * 48 = 144 of the 146 in NEEDS, so there is no room for a higher row.
 */
const goal = box(
  { width: 396, height: NEEDS.row },
  label({ var: 'goalTxt', x: 0, y: 24, anchorY: 0.5, size: 26 }),
  box(
    { var: 'barBox', x: 212, y: 14 },
    progressBar({ maskVar: 'barMask', width: GOAL_BAR, height: 20, fill: '#6cbf45' }),
  ),
  picture('img/common/checkbox.png', { var: 'checkImg', x: 370, y: 24, ...MIDDLE }),
);

/**
 * upBtn and topTxt stand in one place: the button is for the player's own house below the highest
 * level, the words for the highest level. In a friend's house below that level neither shows, and
 * LandmarkPanel moves the scene down from 150 to 200, which is why sceneBox has no y here. lastTxt
 * and coinsBox also share a row and get their y from the panel; the coins show only where there is
 * a price, the words only where there is none.
 */
const landmark = box(
  { var: 'landmarkBox' },
  box(
    { var: 'sceneBox', x: 42 },
    picture('img/house/lawn.png'),
    picture('', { var: 'landmarkImg', x: 240, y: 288, anchorX: 0.5, anchorY: 1 }),
    picture('img/house/tag.png', { x: 12, y: 12, width: 150, sizeGrid: '22,26,24,26' }),
    title({ var: 'tagTxt', x: 84, y: 33, size: 28 }),
    button('img/house/pre.png', { var: 'preArrow', x: 40, y: 180 }),
    button('img/house/next.png', { var: 'nextArrow', x: 440, y: 180 }),
  ),
  // It costs more than all else, so it calls nobody.
  button(
    TONE.blue.skin,
    { var: 'upBtn', x: 282, y: 514, sizeGrid: '30,36,36,36', width: 320, height: 84 },
    title({ var: 'upTxt', text: '升级', edge: TONE.blue.edge, y: 38, size: 34 }),
    box(
      { var: 'priceBox', x: 140, y: 38 },
      picture('img/common/金币.png', { x: 18, ...MIDDLE, width: 42, height: 42 }),
      title({ var: 'upPrice', edge: TONE.blue.edge, x: 46, anchorX: 0, size: 28 }),
    ),
  ),
  title({ var: 'topTxt', text: '已满级', x: 282, y: 514, size: 38 }),
  list({ var: 'factList', x: 550, y: 150, repeatX: 1, spaceY: 8 }, fact),
  box(
    { x: 550, y: 412 },
    node('Rect', { width: 548, height: NEEDS.height, radius: 20, fillColor: '#fff0cf' }),
    caption(124, { var: 'needTxt', text: '升级需要' }),
    list({ var: 'goalList', x: 148, repeatX: 1 }, goal),
    label({
      var: 'lastTxt',
      text: '已经是最高等级了',
      x: 148,
      anchorY: 0.5,
      size: 26,
      color: COLOR.soft,
    }),
    box(
      { var: 'coinsBox', x: 148 },
      picture('img/common/金币.png', { x: 22, y: 0, ...MIDDLE, width: 44, height: 44 }),
      box(
        { x: 56, y: -17 },
        progressBar({ maskVar: 'coinsMask', width: COIN_BAR, height: 34, fill: '#ffb52e' }),
        title({ var: 'coinsTxt', x: COIN_BAR / 2, y: 17, size: 24 }),
      ),
      picture('img/common/checkbox.png', { var: 'coinsCheck', x: 370, y: 0, ...MIDDLE }),
    ),
  ),
);

/**
 * The icon is anchored at its foot, so pictures of any height stand on the line at y 195. The
 * arrow is centred on the right edge and reaches into the next cell, so the last form must hide
 * it.
 */
const form = box(
  { width: FORM, height: 240 },
  picture('', { var: 'icon', x: FORM / 2, y: 195, anchorX: 0.5, anchorY: 1 }),
  title({ var: 'petName', x: FORM / 2, y: 215, size: 28 }),
  picture('img/house/jiantou.png', { var: 'arrow', x: FORM, y: 110, ...MIDDLE }),
);

/**
 * One demand of the next form: its words, a value, and a mark for when it is met. The names passed
 * as value and flag become parts of the dialog, such as needLevelTxt and levelFlag, and the const
 * type parameters keep them as exact names for the types.
 */
const need = <const V extends string, const F extends string>(text: string, value: V, flag: F, y: number) =>
  box(
    { x: 24, y },
    label({ text, y: 0, anchorY: 0.5, size: 26 }),
    label({ var: value, x: 150, y: 0, anchorY: 0.5, size: 28, bold: true }),
    picture('img/house/complete.png', { var: flag, x: 290, ...MIDDLE }),
  );

/**
 * formsBox gets its x from MagicPetPanel. Beside ownedBox, which ends at 42 + 146 = 188, it stands
 * at 206; without that column it stands at (1140 - 898) / 2 = 121, the middle of the dialog.
 * petList and petSelectAni are placed there too, by the number of forms. nextFormBox and
 * lastFormTxt share the lower board, and exactly one of them is visible once the panel has drawn.
 */
const magicPet = box(
  { var: 'petBox', visible: false },
  box(
    { var: 'ownedBox', x: 42, y: 150 },
    node('Rect', { width: 146, height: 408, radius: 24, fillColor: '#fff0cf' }),
    title({ text: '我的魔宠', x: 73, y: 26, size: 26 }),
    list(
      {
        var: 'ownedList',
        x: 13,
        y: 50,
        width: 120,
        height: 350,
        repeatX: 1,
        spaceY: 8,
        vScrollBarSkin: 'hidden',
      },
      box(
        { width: 120, height: 110 },
        picture('img/dialog/list_bg.png', {
          var: 'ownedBg',
          sizeGrid: '20,20,20,20',
          width: 120,
          height: 110,
        }),
        picture('', { var: 'ownedImg', x: 60, y: 55, ...MIDDLE, width: 96, height: 101 }),
      ),
    ),
  ),
  box(
    { var: 'formsBox', y: 150 },
    picture('img/house/meadow.png'),
    node('Animation', {
      var: 'petSelectAni',
      source: 'house/PetSelectAni.ani',
      y: 180,
      ...MIDDLE,
      width: 190,
      height: 56,
    }),
    list({ var: 'petList', repeatY: 1 }, form),
    node('Rect', { y: 252, width: FORMS, height: 156, radius: 24, fillColor: '#fff0cf' }),
    box(
      { var: 'nextFormBox' },
      label({ text: '进化至下一阶段需要：', x: 24, y: 30 + 252, anchorY: 0.5, size: 26, bold: true }),
      need('人物等级', 'needLevelTxt', 'levelFlag', 326),
      need('冒险等级', 'riskLevelTxt', 'riskFlag', 374),
      picture('img/common/金币.png', { x: 408, y: 330, ...MIDDLE, width: 42, height: 42 }),
      label({ var: 'needGoldTxt', x: 438, y: 330, anchorY: 0.5, size: 28, bold: true }),
      pillButton({
        var: 'lvupBtn',
        text: '进化',
        tone: 'blue',
        x: 760,
        y: 330,
        width: 220,
        height: 84,
        size: 36,
      }),
    ),
    label({
      var: 'lastFormTxt',
      text: '已经是最终形态了',
      x: FORMS / 2,
      y: 330,
      ...MIDDLE,
      size: 30,
      color: COLOR.soft,
    }),
  ),
);

/**
 * The tabs are centred: four of 190 and three gaps of 12, the 36 in the sum, take 796 and leave
 * 172 on each side. A further tab changes both the 4 and the 36.
 */
export class HouseFunctionShowUI extends layout(
  dialogPanel(
    { title: '主城', titleVar: 'titleTxt', width: WIDTH, height: 600, foot: 26 },
    button('img/common/问题.png', { var: 'helpBtn', x: 8, y: 4 }),
    list(
      { var: 'tabList', x: (WIDTH - 4 * TAB.width - 36) / 2, y: 76, repeatY: 1, spaceX: 12 },
      tab({ ...TAB, size: 30 }),
    ),
    landmark,
    magicPet,
  ),
) {}
