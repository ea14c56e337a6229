/*
 * Describes the parts of the ranking screens: tabs, the notice for an empty list, a row, and the
 * card of a tapped player. These functions only return descriptions; the names under `var` become
 * members that other code fills, drawRank for the row and PlayerCard for the card. The notice and
 * the card start hidden, so whoever uses them has to show them.
 */
import type { MembersOf } from '../../engine/layout/description';
import type { Cell } from '../../engine/list/list';
import { avatar } from '../../kit/avatar';
import { closeButton, pillButton } from '../../kit/buttons';
import { box, creamPanel, MIDDLE, picture } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { tab } from '../../kit/tabs';
import { label, title } from '../../kit/text';

/**
 * Both the row and its ground take this size, so the ground fills the row. The parts stand at y
 * 38, half of the height; a change of the height has to move them, too, and the places that
 * drawPlayer gives to the name.
 */
export const RANK_ROW = { width: 740, height: 76 };

/** Chooses one of several rankings. */
export const rankTab = <const V extends string>(name: V, text: string, x: number, width = 250, y = 96) =>
  tab({ var: name, text, x: x - width / 2, y: y - 30, width, height: 60, size: 26 });

/** In place of the rows, as long as nobody has a place. */
export const emptyRanking = (x: number, y: number) =>
  box(
    { var: 'emptyBox', x, y, visible: false },
    picture('img/historyRecords/cup.png', { y: -40, ...MIDDLE }),
    label({ text: '还没有人上榜，快来挑战吧！', y: 96, ...MIDDLE, size: 32, font: FONT.title }),
  );

/** A player in a ranking. */
export const rankRow = () =>
  box(
    RANK_ROW,
    picture('img/historyRecords/normalbg.png', { var: 'bgImg', sizeGrid: '24,24,24,24', ...RANK_ROW }),
    picture('', { var: 'topIcon', x: 46, y: 38, ...MIDDLE, width: 58, height: 58 }),
    title({ var: 'placeTxt', x: 46, y: 38, size: 28 }),
    ...avatar({ x: 122, y: 38, size: 50 }),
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
    label({
      var: 'schoolTxt',
      x: 172,
      y: 55,
      anchorY: 0.5,
      size: 22,
      color: COLOR.soft,
      width: 190,
      overflow: 'hidden',
    }),
    label({ var: 'sumTime', x: 368, y: 38, anchorY: 0.5, size: 22 }),
    label({ var: 'payNum', x: 562, y: 38, anchorY: 0.5, size: 22 }),
  );

/**
 * Follows from the `var` names in rankRow: a part renamed there no longer compiles in drawRank
 * until it is renamed there as well.
 */
export type RankCell = Cell<MembersOf<ReturnType<typeof rankRow>>>;

/**
 * The box takes all of this, while the panel inside sets x back to 0, as it is placed relative to
 * the box. The parts centre on x 125, half of the width. PlayerCard reads the height to centre the
 * card on a row.
 */
const CARD = { x: 834, width: 250, height: 430 };

/** Who a player of the ranking is, at its right. */
export const playerCard = () =>
  box(
    { var: 'otherInfoBox', visible: false, ...CARD },
    creamPanel({ ...CARD, x: 0, mouseEnabled: true }),
    title({ var: 'titleTxt', x: 125, y: 42, size: 28 }),
    picture('img/role/islet.png', { x: 125, y: 206, width: 200, height: 80, anchorX: 0.5 }),
    box({ var: 'roleAniBox', x: 125, y: 244 }),
    label({ var: 'islandTxt', x: 125, y: 278, anchorX: 0.5, size: 22 }),
    label({ var: 'wordNumTxt', x: 125, y: 304, anchorX: 0.5, size: 22 }),
    pillButton({
      var: 'addFriendBtn',
      textVar: 'addFriendTxt',
      text: '添加好友',
      tone: 'green',
      x: 125,
      y: 378,
      width: 180,
      size: 26,
    }),
    closeButton({ var: 'closeOhterBtn', x: 236, y: 14, width: 48, height: 48 }),
  );
