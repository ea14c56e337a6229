/*
 * Builds the rows for friends, strangers, applicants and letters from shared measures and small
 * pieces, and exports the measures for the layout around them. The `var` names in a row become the
 * members of its cells. Rows of friends and letters have an arrow and can be narrowed with
 * `fitRow` when the side panel comes out, while the other two keep the full width and end in
 * buttons.
 */
import type { MembersOf } from '../../engine/layout/description';
import { list, node } from '../../engine/layout/description';
import type { Cell } from '../../engine/list/list';
import type { GameNode } from '../../engine/node';
import { avatar } from '../../kit/avatar';
import { pillButton } from '../../kit/buttons';
import { box, picture, SCROLLS } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label, title } from '../../kit/text';
import { medalRow } from '../../widgets/medalRow';

/**
 * The panel's width follows from it: 1012 + 74 = 1086 when alone, and 650 + 74 = 724 beside the
 * side panel. With the gap of 8, one row takes 130 of a list's height.
 */
export const ROW = { width: 1012, height: 122 };
/** How wide a row is beside a friend or a letter. */
export const NARROW = 650;
/** What the panel has around its rows. */
export const AROUND_ROWS = 74;
export const ROWS = { repeatX: 1, spaceY: 8, ...SCROLLS };
/**
 * 61, from which the two lines of text come to lie at 41 and 84.
 */
const MIDDLE = ROW.height / 2;
/**
 * Keeps the edges of the ground unstretched, as one picture serves rows 1012 and 650 wide.
 */
const STRETCHED = { sizeGrid: '26,30,26,30' } as const;

export const rowSkin = (isSelected: boolean) => `img/friend/${isSelected ? 'selectBg' : 'normalbg'}.png`;

/** The ground of a row, with the face of somebody at its left. */
export const personGround = (size = ROW, face = 66) =>
  [
    picture(rowSkin(false), { var: 'bgImg', ...STRETCHED, ...size }),
    ...avatar({ x: face, y: size.height / 2, size: Math.round(size.height * 0.64) }),
  ] as const;

/** Where the texts begin, and their two lines. */
const TEXT = { x: 134, upper: MIDDLE - 20, lower: MIDDLE + 23 };

/**
 * A longer name is cut off at `width`, which has to end before the next thing in the row: a
 * friend's ends at 134 + 264 = 398, and the medals begin at 470.
 */
const name = (width: number) =>
  label({
    var: 'realName',
    x: TEXT.x,
    y: TEXT.upper,
    anchorY: 0.5,
    size: 34,
    bold: true,
    width,
    overflow: 'hidden',
  });

const below = <const V extends string>(named: V, x = TEXT.x) =>
  label({ var: named, x, y: TEXT.lower, anchorY: 0.5, size: 26, color: COLOR.soft });

/**
 * Has no `x` of its own, so a row that holds it must go through `fitRow` to get the arrow to its
 * end.
 */
const arrow = label({ var: 'arrow', text: '›', y: MIDDLE - 4, anchorX: 0.5, anchorY: 0.5, size: 40 });

/** Gives a row its ground and its end. */
export function fitRow(cell: GameNode & { bgImg: GameNode; arrow: GameNode }, width: number) {
  cell.width = cell.bgImg.width = width;
  // 992 in a full row and 630 in a narrow one.
  cell.arrow.x = width - 20;
}

/** How much is new, in red. */
export const newBadge = <const B extends string, const T extends string>(
  named: B,
  text: T,
  at: { x: number; y: number; width?: number },
) => {
  const { x, y, width = 36 } = at;
  return box(
    { var: named, x, y, visible: false },
    picture('img/friend/weidu.png', { sizeGrid: '14,15,14,15', width, height: 32 }),
    title({ var: text, x: width / 2, y: 15, size: 25, edge: '#b3261e' }),
  );
};

/** Says that something new waits. */
export const newDot = <const V extends string>(named: V, x: number, y: number) =>
  node('Circle', {
    var: named,
    x,
    y,
    radius: 12,
    visible: false,
    fillColor: '#ff3b3b',
    lineColor: '#ffffff',
    lineWidth: 3,
  });

/** An answer to somebody, at the end of their row. */
const ANSWER = { mouseEnabled: true, y: MIDDLE + 2, width: 140, height: 70, size: 29 };

/** Medals are so much larger than elsewhere that their pictures can be told apart. */
const MEDAL = 2.5;

/**
 * The whole row takes taps, while a stranger's leaves them to its button. 84 / `MEDAL` is 33.6,
 * which the scale of 2.5 brings back to 84. In the lower line the number begins at 191 and the
 * state at 272, so the number has 81 before they touch.
 */
export const friendRow = () =>
  box(
    { ...ROW, mouseEnabled: true },
    ...personGround(),
    name(264),
    picture('img/friend/swords.png', { x: TEXT.x - 3, y: TEXT.lower - 13, width: 26, height: 26 }),
    label({ text: '战:', x: TEXT.x + 25, y: TEXT.lower, anchorY: 0.5, size: 26, color: COLOR.soft }),
    below('ceTxt', TEXT.x + 57),
    box({ var: 'medalBox', x: 470, y: 8, scale: MEDAL }, medalRow('medalList', 0, 0, 84 / MEDAL)),
    below('stateTxt', TEXT.x + 138),
    arrow,
    newBadge('newMsgBox', 'newMsgTxt', { x: 84, y: 8 }),
  );

/** Somebody who could be a friend. */
export const strangerRow = () =>
  box(
    ROW,
    ...personGround(),
    name(420),
    below('idTxt'),
    label({
      var: 'stateTxt',
      x: ROW.width - 190,
      y: MIDDLE,
      anchorX: 1,
      anchorY: 0.5,
      size: 26,
      color: COLOR.soft,
    }),
    pillButton({
      var: 'addBtn',
      textVar: 'addTxt',
      text: '加好友',
      tone: 'green',
      ...ANSWER,
      x: ROW.width - 96,
      width: 156,
    }),
  );

/** Somebody who wants to be a friend. */
export const applicantRow = () =>
  box(
    ROW,
    ...personGround(),
    name(460),
    below('idTxt'),
    pillButton({ var: 'ignoeBtn', text: '忽略', tone: 'blue', ...ANSWER, x: ROW.width - 256 }),
    pillButton({ var: 'receiveBtn', text: '同意', tone: 'green', ...ANSWER, x: ROW.width - 96 }),
  );

/**
 * Four gifts take 4 × 40 + 3 × 8 = 184, from 270 to 454, and so stay clear of the time, whose
 * right end is at 600 in a narrow row. The time and the arrow get their `x` when the row is drawn,
 * as it depends on the width.
 */
export const letterRow = () =>
  box(
    { ...ROW, mouseEnabled: true },
    picture(rowSkin(false), { var: 'bgImg', ...STRETCHED, ...ROW }),
    picture('img/friend/tx_old.png', { x: 66, y: MIDDLE, width: 84, height: 84, anchorX: 0.5, anchorY: 0.5 }),
    label({ var: 'realName', x: TEXT.x, y: TEXT.upper, anchorY: 0.5, size: 28, bold: true }),
    label({
      var: 'islandTxt',
      text: '系统消息',
      x: TEXT.x,
      y: TEXT.lower,
      anchorY: 0.5,
      size: 24,
      color: COLOR.soft,
    }),
    label({ var: 'startTxt', x: TEXT.x + 106, y: TEXT.lower, anchorY: 0.5, size: 25 }),
    list(
      { var: 'giftList', x: TEXT.x + 136, y: TEXT.upper - 20, repeatY: 1, spaceX: 8 },
      box({ width: 40, height: 40 }, picture('', { var: 'icon', width: 40, height: 40 })),
    ),
    label({ var: 'stateTxt', y: TEXT.upper, anchorX: 1, anchorY: 0.5, size: 24, color: COLOR.soft }),
    arrow,
    newDot('canRecIcon', 100, 24),
  );

/**
 * Derived from the builder, so a `var` renamed there shows up as a type error where the cell is
 * used.
 */
export type FriendCell = Cell<MembersOf<ReturnType<typeof friendRow>>>;
export type StrangerCell = Cell<MembersOf<ReturnType<typeof strangerRow>>>;
