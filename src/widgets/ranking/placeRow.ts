import type { Description, MembersOf } from '../../engine/layout/description';
import type { Cell } from '../../engine/list/list';
import { type Portrait, showAvatar } from '../../figures/avatar';
import { avatar } from '../../kit/avatar';
import { pillButton } from '../../kit/buttons';
import { box, picture } from '../../kit/panels';
import { label, title } from '../../kit/text';

export const PLACE_ROW = { width: 880, height: 92 };
const MIDDLE = PLACE_ROW.height / 2;

/** A player with their place and what is ranked (`values`); the others can become friends. */
export const placeRow = <const C extends readonly Description[]>(nameWidth: number, ...values: C) =>
  box(
    PLACE_ROW,
    picture('img/historyRecords/normalbg.png', { var: 'bg', ...PLACE_ROW }),
    title({ var: 'rankTxt', x: 54, y: MIDDLE, size: 30 }),
    ...avatar({ x: 150, y: MIDDLE, size: 60 }),
    label({
      ...{ var: 'nameTxt', x: 208, y: MIDDLE, anchorY: 0.5 },
      ...{ size: 26, bold: true, width: nameWidth, overflow: 'hidden' },
    }),
    pillButton({
      ...{ var: 'addBtn', textVar: 'addTxt', text: '添加好友', tone: 'green', mouseEnabled: true },
      ...{ x: 780, y: MIDDLE + 1, width: 156, height: 62, size: 25 },
    }),
    ...values,
  );

type PlaceCell = Cell<MembersOf<ReturnType<typeof placeRow<[]>>>>;

/** The server tells nobody a place behind this one. */
const LAST = 99;
const WITH_MEDAL = 3;

export function drawPlace(cell: PlaceCell, player: Portrait & { Rid: number | string }, name: string) {
  const place = Number(player.Rid);
  const isRanked = place > 0 && place <= LAST;
  // The first three have their place in the picture.
  const hasMedal = isRanked && place <= WITH_MEDAL;
  cell.bg.skin = `img/historyRecords/${hasMedal ? `top${place}` : 'normalbg'}.png`;
  cell.rankTxt.text = hasMedal ? '' : isRanked ? `${place}` : '未上榜';
  cell.nameTxt.text = name;
  showAvatar(cell.faceImg, cell.headBox, player);
}
