/*
 * Describes the screen on which a pet evolves: the row of forms at the top, three tiles at each
 * side, the pet on its stone between them, and the button with its price. `tile` and `form` build
 * the repeated parts and name them by number, as in `way2` or `plate_2`, and `PetInfoDialog`
 * reaches them by these names. Amounts, ticks and most pictures of forms depend on the player, so
 * they start empty or hidden here and are set by the dialog.
 */
import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { button, pillButton } from '../../kit/buttons';
import { backdrop, box, creamPanel, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { progressBar } from '../../kit/progressBar';
import { COLOR } from '../../kit/style';
import { label, title } from '../../kit/text';
import { purseAndHelp, wayBack } from '../../kit/topBar';

/**
 * A tile is placed by its middle, so half of this size is added to the edges of its column and
 * row: the left column at 30 gives an `x` of 30 + 122 = 152. The parts inside count from the top
 * left corner of the tile instead.
 */
const TILE = { width: 244, height: 130 };
/**
 * Left edges of the two columns, with the same margin of 30 at both sides of a width of 1300: the
 * right one begins at 1300 - 30 - 244 = 1026. Tiles 1 to 3 go to the left, 4 to 6 to the right.
 */
const COLUMN = { left: 30, right: 1300 - 30 - TILE.width };
/**
 * Top of the upper row. `(nr - 1) % 3` gives the row, so tiles 1 and 4 lie at the same height;
 * tile 5 is in the second row, with its top at 238 + 142 = 380 and its middle at 445.
 */
const FIRST_ROW = 238;
/**
 * From the top of one tile to the next: 130 for the tile itself and 12 for the gap.
 */
const ROW = 142;
/** The middle of the room beside the icon of a tile. */
const TEXT = 158;
/** The bar of what there is already. */
export const WAY_THERE = { width: 220, height: 32 };

/**
 * A tile for a thing that the next form asks for, the first three at the left: `have` is how much of it the player has.
 * It has the name of its description. By its number are known the bar that fills (`way`), the tick that it is enough
 * (`met`), and the flag that it isn't.
 */
const tile = <const N extends number, const V extends string, const I extends string, const H extends string>(
  nr: N,
  names: { tile: V; icon: I; have: H; key: string; compId?: number },
  caption: string,
  skin: string,
) =>
  button(
    'img/dialog/popup_bg.png',
    {
      var: names.tile,
      name: names.key,
      sizeGrid: '44,44,56,44',
      ...TILE,
      x: COLUMN[nr > 3 ? 'right' : 'left'] + TILE.width / 2,
      y: FIRST_ROW + ((nr - 1) % 3) * ROW + TILE.height / 2,
      handFrom: 'above',
    },
    picture('img/common/itemBg1.png', { x: 12, y: 8, width: 68, height: 68 }),
    picture(skin, { var: names.icon, compId: names.compId, x: 46, y: 40, width: 54, height: 54, ...MIDDLE }),
    box(
      { var: `need${nr}` as const, ...TILE },
      label({ text: caption, x: TEXT, y: 28, size: 26, bold: true, ...MIDDLE }),
      box(
        { var: `noTips${nr}` as const, x: TEXT, y: 61, visible: false },
        node('Rect', { x: -55, y: -15, width: 110, height: 30, radius: 15, fillColor: '#f7a325' }),
        title({ text: '不达要求', y: -1, size: 25, edge: '#a8560f' }),
      ),
      progressBar({
        maskVar: `way${nr}` as const,
        x: 12,
        y: 82,
        ...WAY_THERE,
        fill: '#6cc93f',
        track: '#f0d6a4',
      }),
      title({ var: names.have, x: TILE.width / 2, y: 98, size: 28, edge: '#6b3d12' }),
      picture('img/petInfo/met.png', { var: `met${nr}` as const, x: TEXT, y: 61, visible: false, ...MIDDLE }),
    ),
  );

/**
 * Links the icon of the fourth tile (`compId`) to the animation (`target`); with different numbers
 * the animation would lose its picture. At 24 frames a second the medal is upright again at frame
 * 45, after about 1.9 seconds, and stays so until frame 70, about one second more.
 */
const MEDAL = 1;
/** The medal wobbles and rests. */
const wobble = {
  name: 'ani2',
  id: 1,
  frameRate: 24,
  action: 2 as const,
  nodes: [
    {
      target: MEDAL,
      keyframes: {
        rotation: [
          ...[0, 15, -15, 10, -10, 5].map((value, i) => ({
            index: [0, 12, 24, 30, 36, 40][i],
            value,
            tween: true,
          })),
          { index: 45, value: 0 },
          { index: 70, value: 0 },
        ],
      },
    },
  ],
};

/**
 * In the order of the stages: `form` takes its caption from here by index, so index 0 belongs to
 * `nodeImg_1`. The length also sets the distance between the forms.
 */
const FORMS = ['幼年体', '成长体', '成熟体', '进化体', '完全体', '究极体'];
/** The way from the first form to the last. */
export const WAY = 781;
/**
 * Six forms have five gaps, so this is 781 / 5 = 156.2. The first form stands at 0 and the last at
 * 781, the two ends of the bar.
 */
const STEP = WAY / (FORMS.length - 1);

/**
 * `i` counts from 0 while the names count from 1: the third form has `i` 2 and stands at 312.4
 * within the bar's box, which itself begins at 650 - 390.5 = 259.5. The type parameters keep both
 * names literal, so the dialog can use them as typed members.
 */
const form = <const V extends string, const P extends string>(image: V, plate: P, i: number) =>
  box(
    { x: i * STEP },
    picture('img/petInfo/plate.png', { var: plate, width: 92, height: 92, ...MIDDLE }),
    picture('', { var: image, y: -14, width: 106, height: 106, ...MIDDLE }),
    title({ text: FORMS[i], y: 60, size: 29, color: COLOR.dark, edge: COLOR.white }),
  );

/** How a pet grows: all of its forms, and what the next one asks for. */
export class PetInfoDialogUI extends layout({
  ...box(
    SCREEN,
    backdrop('img/petInfo/bg.jpg'),
    box(
      { var: 'petStatiusBar', x: 650 - WAY / 2, y: 140 },
      progressBar({
        maskVar: 'processMask',
        y: -9,
        width: WAY,
        height: 18,
        fill: '#ff9a1f',
        track: '#fffaf0',
      }),
      form('nodeImg_1', 'plate_1', 0),
      form('nodeImg_2', 'plate_2', 1),
      form('nodeImg_3', 'plate_3', 2),
      form('nodeImg_4', 'plate_4', 3),
      form('nodeImg_5', 'plate_5', 4),
      form('nodeImg_6', 'plate_6', 5),
    ),
    box(
      { var: 'growBox' },
      picture('img/petInfo/stone.png', { x: 330, y: 450, width: 640, height: 181 }),
      box({ var: 'petBox', x: 650, y: 526 }),
      title({ var: 'nameTxt', x: 650, y: 576, size: 36, edge: '#6a4fb0' }),
      box(
        { var: 'equipBox' },
        tile(
          1,
          { tile: 'equip1', key: 'stone', icon: 'stoneImg', have: 'stoneNeed' },
          '魂石',
          'img/common/spiritStone.png',
        ),
        tile(
          2,
          { tile: 'equip2', key: 'city', icon: 'cityImg', have: 'cityNeed' },
          '主城等级',
          'img/common/cityicon.png',
        ),
        tile(
          3,
          { tile: 'equip3', key: 'diamond', icon: 'diamondImg', have: 'diamondNeed' },
          '钻石',
          'img/common/钻石.png',
        ),
        tile(
          4,
          { tile: 'petLoveBtn', key: 'petlove', icon: 'medalImg', have: 'loveNeed', compId: MEDAL },
          '精灵培养',
          'img/petInfo/petMedal1.png',
        ),
        tile(
          5,
          { tile: 'ringImg', key: 'ring', icon: 'equip5', have: 'ringNeed' },
          '进化戒指',
          'img/common/ring.png',
        ),
        tile(6, { tile: 'equip6', key: 'risk', icon: 'riskImg', have: 'riskNeed' }, '冒险家等级', ''),
      ),
    ),
    pillButton({ var: 'brownBtn', text: '进化', x: 650, y: 648, width: 240, height: 80, size: 38 }),
    box(
      { var: 'priceBox', x: 788, y: 644, mouseEnabled: false },
      creamPanel({ y: -24, width: 156, height: 56 }),
      picture('img/common/金币.png', { x: 28, y: 0, width: 38, height: 38, ...MIDDLE }),
      title({ var: 'needGoldTxt', x: 92, y: -1, size: 26 }),
    ),
    box({ var: 'topsp' }, wayBack('精灵进化', undefined, 300), purseAndHelp('helpBtn')),
  ),
  animations: [wobble],
}) {}
