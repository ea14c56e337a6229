/*
 * Describes the ranking dialog of a level: two tabs, a scrolling list, the player's own row and a
 * card for one player. Each `var` names a member of the class that `layout` builds, and GameRank
 * reaches the parts by these names. Both lists are made from `rankRow`, so their cells have the
 * same members and share the code that fills them.
 */
import { list, type MembersOf } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import type { Cell } from '../../engine/list/list';
import { button, closeButton, pillButton } from '../../kit/buttons';
import { box, dialogPanel, picture } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label, title } from '../../kit/text';

/**
 * Also sets the background of a row and the width of the list, which therefore change together.
 */
const ROW = { width: 740, height: 76 };
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };

/**
 * The `const` type parameter keeps the name as a literal type, so that the finished class can have
 * a member `timeTypeBtn` and not just some string. The text stands at x 125, half the width of the
 * tab.
 */
const tab = <const V extends string>(name: V, text: string, x: number) =>
  button(
    '',
    { var: name, x, y: 96, width: 250, height: 58, sizeGrid: '30,36,36,36' },
    title({ text, x: 125, y: 26, size: 26 }),
  );

/** A player in a ranking. */
const rankRow = () =>
  box(
    ROW,
    picture('img/historyRecords/normalbg.png', { var: 'bgImg', ...ROW }),
    title({ var: 'placeTxt', x: 46, y: 38, size: 28 }),
    picture('', { var: 'faceImg', x: 122, y: 38, width: 50, height: 50, ...MIDDLE }),
    picture('', { var: 'headBox', x: 122, y: 38, width: 68, height: 68, ...MIDDLE }),
    label({
      var: 'realName',
      x: 172,
      y: 38,
      anchorY: 0.5,
      size: 22,
      bold: true,
      width: 190,
      overflow: 'hidden',
    }),
    label({ var: 'sumTime', x: 368, y: 38, anchorY: 0.5, size: 22 }),
    label({ var: 'payNum', x: 562, y: 38, anchorY: 0.5, size: 22 }),
  );

/**
 * Derived from the row itself: when a `var` is renamed there, code that still uses the old name no
 * longer compiles.
 */
export type RankCell = Cell<MembersOf<ReturnType<typeof rankRow>>>;

/**
 * The panel is 820 wide, so the card begins 14 to the right of it. Its background spreads the same
 * values but sets x back to 0, since it is placed within the box.
 */
const CARD = { x: 834, width: 250, height: 430 };

/** Who a player of the ranking is, at its right. */
const playerCard = () =>
  box(
    { var: 'otherInfoBox', visible: false, ...CARD },
    picture('img/dialog/popup_bg.png', { ...CARD, x: 0, sizeGrid: '44,44,56,44', mouseEnabled: true }),
    title({ var: 'titleTxt', x: 125, y: 42, size: 28 }),
    picture('img/role/islet.png', { x: 125, y: 206, width: 200, height: 80, anchorX: 0.5 }),
    box({ var: 'wingsBox', x: 125, y: 160 }),
    box({ var: 'roleAniBox', x: 125, y: 244 }),
    label({ var: 'islandTxt', x: 125, y: 278, anchorX: 0.5, size: 21 }),
    label({ var: 'wordNumTxt', x: 125, y: 304, anchorX: 0.5, size: 21 }),
    pillButton({
      var: 'addFriendBtn',
      text: '添加好友',
      tone: 'green',
      x: 125,
      y: 378,
      width: 180,
      size: 26,
    }),
    closeButton({ var: 'closeOhterBtn', x: 236, y: 14, width: 48, height: 48 }),
  );

/**
 * A row takes 76 and a gap of 8, so four rows fill 336 of the list's 352 and the edge of a fifth
 * shows that there is more. The list ends at 134 + 352 = 486, above the label of the own row at
 * 503; that row ends at 534 + 76 = 610, within the height of 640.
 */
export class GameRankUI extends layout(
  dialogPanel(
    { title: '排行榜', width: 820, height: 640, foot: 146 },
    tab('timeTypeBtn', '速度排行榜', 270),
    tab('countTypeBtn', '次数排行榜', 550),
    label({
      var: 'emptyTxt',
      text: '还没有人上榜，快来挑战吧！',
      x: 410,
      y: 300,
      ...MIDDLE,
      color: COLOR.soft,
      visible: false,
    }),
    list(
      {
        ...{ var: 'historyList', x: 40, y: 134, width: ROW.width, height: 352 },
        ...{ spaceY: 8, vScrollBarSkin: 'img/common/vscroll.png' },
      },
      rankRow(),
    ),
    label({ text: '我的排名：', x: 50, y: 503, size: 21, color: COLOR.soft }),
    list({ var: 'selfInfoBox', x: 40, y: 534, repeatY: 1 }, rankRow()),
    playerCard(),
  ),
) {}
