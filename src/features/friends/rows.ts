import type { MembersOf } from '../../engine/layout/description';
import { list, node } from '../../engine/layout/description';
import type { Cell } from '../../engine/list/list';
import { avatar } from '../../kit/avatar';
import { pillButton } from '../../kit/buttons';
import { box, picture, SCROLLS } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label, title } from '../../kit/text';
import { medalRow } from '../../widgets/medalRow';

export const ROW = { width: 650, height: 96 };
export const ROWS = { repeatX: 1, spaceY: 8, ...SCROLLS };
const MIDDLE = ROW.height / 2;
const STRETCHED = { sizeGrid: '26,30,26,30' };

export const rowSkin = (isSelected: boolean) => `img/friend/${isSelected ? 'selectBg' : 'normalbg'}.png`;

/** The ground of a row, with the face of somebody at its left. */
export const personGround = (size = ROW) =>
  [
    picture(rowSkin(false), { var: 'bgImg', ...STRETCHED, ...size }),
    ...avatar({ x: 52, y: size.height / 2, size: Math.round(size.height * 0.64) }),
  ] as const;

const name = (width: number) =>
  label({ var: 'realName', x: 104, y: 32, anchorY: 0.5, size: 32, bold: true, width, overflow: 'hidden' });

const below = <const V extends string>(named: V) =>
  label({ var: named, x: 104, y: 68, anchorY: 0.5, size: 25, color: COLOR.soft });

/** Since when somebody is away, or when a letter came; it ends at x. */
const state = (x: number, y = MIDDLE) =>
  label({ var: 'stateTxt', x, y, anchorX: 1, anchorY: 0.5, size: 24, color: COLOR.soft });

const arrow = label({ text: '›', x: ROW.width - 20, y: MIDDLE - 4, anchorX: 0.5, anchorY: 0.5, size: 40 });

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

/** So much larger than elsewhere medals can be told apart. */
const MEDAL = 1.5;

export const friendRow = () =>
  box(
    { ...ROW, mouseEnabled: true },
    ...personGround(),
    name(228),
    picture('img/friend/swords.png', { x: 101, y: 55, width: 26, height: 26 }),
    label({ text: '战:', x: 128, y: 68, anchorY: 0.5, size: 25, color: COLOR.soft }),
    label({ var: 'ceTxt', x: 159, y: 68, anchorY: 0.5, size: 25, color: COLOR.soft }),
    box({ x: 358, y: MIDDLE - 32, scale: MEDAL }, medalRow('medalList', 0, 0, 50 / MEDAL)),
    label({ var: 'stateTxt', x: 236, y: 68, anchorY: 0.5, size: 25, color: COLOR.soft }),
    arrow,
    newBadge('newMsgBox', 'newMsgTxt', { x: 66, y: 4 }),
  );

/** Somebody who could be a friend. */
export const strangerRow = () =>
  box(
    ROW,
    ...personGround(),
    name(230),
    below('idTxt'),
    state(484),
    pillButton({
      ...{ var: 'addBtn', textVar: 'addTxt', text: '加好友', tone: 'green', mouseEnabled: true },
      ...{ x: 568, y: MIDDLE + 2, width: 136, height: 62, size: 25 },
    }),
  );

/** Somebody who wants to be a friend. */
export const applicantRow = () =>
  box(
    ROW,
    ...personGround(),
    name(220),
    below('idTxt'),
    pillButton({
      ...{ var: 'ignoeBtn', text: '忽略', tone: 'blue', mouseEnabled: true },
      ...{ x: 438, y: MIDDLE + 2, width: 118, height: 62, size: 25 },
    }),
    pillButton({
      ...{ var: 'receiveBtn', text: '同意', tone: 'green', mouseEnabled: true },
      ...{ x: 568, y: MIDDLE + 2, width: 118, height: 62, size: 25 },
    }),
  );

export const letterRow = () =>
  box(
    { ...ROW, mouseEnabled: true },
    picture(rowSkin(false), { var: 'bgImg', ...STRETCHED, ...ROW }),
    picture('img/friend/tx_old.png', { x: 52, y: MIDDLE, width: 66, height: 66, anchorX: 0.5, anchorY: 0.5 }),
    label({ var: 'realName', x: 104, y: 32, anchorY: 0.5, size: 25, bold: true }),
    label({ var: 'islandTxt', text: '系统消息', x: 104, y: 68, anchorY: 0.5, size: 24, color: COLOR.soft }),
    label({ var: 'startTxt', x: 206, y: 68, anchorY: 0.5, size: 24 }),
    list(
      { var: 'giftList', x: 236, y: 12, repeatY: 1, spaceX: 8 },
      box({ width: 36, height: 36 }, picture('', { var: 'icon', width: 36, height: 36 })),
    ),
    state(ROW.width - 50, 32),
    arrow,
    node('Circle', {
      ...{ var: 'canRecIcon', x: 80, y: 18, radius: 11, visible: false },
      ...{ fillColor: '#ff3b3b', lineColor: '#ffffff', lineWidth: 3 },
    }),
  );

export type FriendCell = Cell<MembersOf<ReturnType<typeof friendRow>>>;
export type StrangerCell = Cell<MembersOf<ReturnType<typeof strangerRow>>>;
