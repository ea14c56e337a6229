/*
 * Describes the shop screen as one tree of nodes and holds no behaviour of its own. The nodes
 * given a `var` are what other code works with: `guideThroughShop`, for one, shows `guideLabel`
 * and counts down in `guideTxt`. The two lists get their cell layouts from `kind` and `itemCell`.
 * The hint, the refresh row and the countdown start hidden, so whoever needs them has to make them
 * visible.
 */
import { Shelf, shelfNames } from '../../core/rules/goods';
import { list, node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { amount } from '../../kit/amounts';
import { button, pillButton } from '../../kit/buttons';
import { backdrop, box, creamPanel, MIDDLE, picture, SCREEN, SCROLLS } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { tab } from '../../kit/tabs';
import { label, title } from '../../kit/text';
import { wayBack } from '../../kit/topBar';
import { itemCell } from './itemCell';

/**
 * The cream panel; the goods, the hint and the refresh row are placed from its edges and move
 * along with it. Only the tabs' `y` and the column of kinds have numbers of their own.
 */
const PAGE = { x: 576, y: 146, width: 714, height: 546 };
/**
 * Three cards of 222 and two gaps of 10 make 686, exactly the list's width of 714 - 28. A wider
 * gap or card no longer fits three in a row.
 */
const SPACE = 10;
/** Where the hero stands. */
const STAND = { x: 250, y: 606 };

/** All nine kinds of clothes are in sight, one below the other. */
const KIND = { width: 84, height: 65 };

/**
 * Tabs are 200 wide in steps of 210, so `at` 0, 1 and 2 start at 586, 796 and 1006. They end at y
 * 143, just above the panel at 146. The `const` type parameter keeps the literal name, so that
 * each tab stays a member of its own in the types.
 */
const shelfTab = <const V extends string>(named: V, text: string, at: number) =>
  tab({ var: named, text, x: PAGE.x + 10 + at * 210, y: 79, width: 200, height: 64, size: 30 });

/**
 * Nine cells of 65 with gaps of 2 take 601, from y 92 down to 693, level with the panel's lower
 * edge at 692. The icon has no picture until a kind is drawn into the cell.
 */
const kind = () =>
  box(
    { ...KIND, mouseEnabled: true },
    picture('img/market/kind.png', { var: 'bg', sizeGrid: '22,22,22,22', ...KIND }),
    picture('', { var: 'icon', x: KIND.width / 2, y: KIND.height / 2, width: 60, height: 60, ...MIDDLE }),
  );

/** The hero on a stage at the left; at the right what there is to buy. */
export class ShopDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/market/bg.jpg'),
    picture('img/market/stage.png', { x: STAND.x, y: 668, anchorX: 0.5, anchorY: 1 }),
    picture('img/market/glow.png', { x: STAND.x, y: 400, ...MIDDLE, alpha: 0.7 }),
    picture('img/market/baseseat.png', { x: STAND.x, y: STAND.y + 20, ...MIDDLE, width: 380, height: 108 }),
    box({ var: 'roleAniBox', ...STAND }),
    list({ var: 'typeList', x: 486, y: 92, repeatX: 1, spaceY: 2 }, kind()),
    shelfTab('dressBtn', shelfNames[Shelf.Looks], 0),
    shelfTab('diamondBtn', shelfNames[Shelf.Others], 1),
    shelfTab('chipBtn', shelfNames[Shelf.Fragments], 2),
    creamPanel({ ...PAGE, mouseEnabled: true }),
    label({
      var: 'hintTxt',
      text: '点一下，就能试穿！',
      visible: false,
      x: PAGE.x + PAGE.width / 2,
      y: PAGE.y + PAGE.height - 34,
      ...MIDDLE,
      size: 27,
      font: FONT.title,
      color: COLOR.soft,
    }),
    list(
      {
        var: 'propList',
        x: PAGE.x + 14,
        y: PAGE.y + 12,
        width: PAGE.width - 28,
        height: PAGE.height - 30,
        repeatX: 3,
        spaceX: SPACE,
        spaceY: SPACE,
        ...SCROLLS,
      },
      itemCell(),
    ),
    box(
      { var: 'chipBox', x: PAGE.x, y: PAGE.y + PAGE.height - 38, visible: false },
      label({ var: 'refreshTimeTxt', x: 22, anchorY: 0.5, size: 23, bold: true }),
      label({ text: '每周刷新次数：', x: 356, anchorY: 0.5, size: 23, color: COLOR.soft }),
      label({ var: 'refreshCountTxt', x: 517, anchorY: 0.5, size: 23, bold: true }),
      pillButton({
        var: 'refreshBtn',
        text: '刷新',
        tone: 'green',
        x: 632,
        width: 132,
        height: 52,
        size: 26,
      }),
    ),
    box(
      { var: 'topsp' },
      wayBack('商城', undefined, 300),
      box(
        { var: 'guideLabel', x: 400, y: 42, visible: false },
        node('Rect', {
          x: -110,
          y: -24,
          width: 220,
          height: 48,
          radius: 24,
          fillColor: '#0b3f6e',
          alpha: 0.62,
        }),
        title({ var: 'guideTxt', text: '倒计时：20s', size: 27, edge: '#0b3f6e' }),
      ),
      box(
        { var: 'top_right' },
        amount({ textVar: 'goldTxt', skin: 'img/common/金币.png', x: -690, width: 180 }),
        amount({ textVar: 'diamondTxt', skin: 'img/common/钻石.png', x: -482, width: 180 }),
        amount({ textVar: 'chipTxt', skin: 'img/common/spiritStone.png', x: -274, width: 180 }),
        button('img/common/问题.png', { var: 'explainBtn', x: -46, y: 42 }),
      ),
    ),
  ),
) {}
