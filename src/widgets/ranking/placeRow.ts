/*
 * Describes a row for one ranked player and fills it. placeRow builds the parts and names them by
 * `var`, PlaceCell takes its members from those names, and drawPlace writes a player into them.
 * The values a caller adds are drawn by that caller, since drawPlace knows only the common parts.
 */
import type { Image } from '../../engine/image';
import type { Description, MembersOf } from '../../engine/layout/description';
import type { Cell } from '../../engine/list/list';
import type { Label } from '../../engine/text/label';
import { type Portrait, showAvatar } from '../../figures/avatar';
import { avatar } from '../../kit/avatar';
import { pillButton } from '../../kit/buttons';
import { box, MIDDLE, picture } from '../../kit/panels';
import { label, title } from '../../kit/text';
import { markPlace } from './markPlace';

/**
 * A usual size for callers; placeRow itself takes any size and derives positions and the sizes of
 * medal and avatar from it.
 */
export const PLACE_ROW = { width: 880, height: 92 };

/** A player with their place and what is ranked (`values`); the others can become friends. */
export const placeRow = <const C extends readonly Description[]>(
  { width, height, nameWidth }: { width: number; height: number; nameWidth: number },
  ...values: C
) => {
  // Each part is centred on this line, so a row of another height stays aligned: a height of 92
  // gives 46, and a medal of 92 - 22 = 70.
  const middle = height / 2;
  return box(
    { width, height },
    picture('img/historyRecords/normalbg.png', { var: 'bg', sizeGrid: '24,24,24,24', width, height }),
    picture('', { var: 'topIcon', x: 54, y: middle, ...MIDDLE, width: height - 22, height: height - 22 }),
    title({ var: 'rankTxt', x: 54, y: middle, size: 34 }),
    ...avatar({ x: 154, y: middle, size: Math.round(height * 0.65) }),
    label({
      var: 'nameTxt',
      x: 154 + height * 0.6,
      y: middle,
      anchorY: 0.5,
      size: 26,
      bold: true,
      width: nameWidth,
      overflow: 'hidden',
    }),
    pillButton({
      var: 'addBtn',
      textVar: 'addTxt',
      text: '添加好友',
      tone: 'green',
      mouseEnabled: true,
      x: width - 100,
      y: middle + 1,
      width: 156,
      height: 62,
      size: 25,
    }),
    ...values,
  );
};

/**
 * Built from a row without added values, so it has just the members that drawPlace needs.
 */
type PlaceCell = Cell<MembersOf<ReturnType<typeof placeRow<[]>>>>;

/** The server tells nobody a place behind this one. */
const LAST = 99;

/** A number, or where the medal says it all, nothing. */
export function showPlace(text: Label, medal: Image, rid: number | string, ground?: Image) {
  // The server's place may come as a text. 2 gives a medal and no text, 57 gives "57", and 0, 120
  // or something that is no number gives "未上榜".
  const place = Number(rid);
  const isRanked = place > 0 && place <= LAST;
  text.text = markPlace(place, medal, ground) ? '' : isRanked ? `${place}` : '未上榜';
}

export function drawPlace(cell: PlaceCell, player: Portrait & { Rid: number | string }, name: string) {
  showPlace(cell.rankTxt, cell.topIcon, player.Rid, cell.bg);
  cell.nameTxt.text = name;
  showAvatar(cell.faceImg, cell.headBox, player);
}
