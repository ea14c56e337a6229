/*
 * Fills the cells of a ranking from the rows of its records. drawRank is the whole path, with
 * drawPlayer for the person and timeText for the result, both of which also work alone. The type
 * of the cell follows from the layout in rankingParts.
 */
import type { RankRow } from '../../core/gameRecords';
import { showAvatar } from '../../figures/avatar';
import { DataUtil } from '../../text/DataUtil';
import { markPlace } from './markPlace';
import type { RankCell } from './rankingParts';

/** The time of a player who has passed, but nobody knows how fast. */
export const UNTIMED = 100_000_000;

export function drawRank(cell: RankCell, row: RankRow, index: number) {
  drawPlayer(cell, row);
  // The index counts from 0, the place from 1: index 0 gets a medal and no number, index 3 shows
  // "4".
  cell.placeTxt.text = markPlace(index + 1, cell.topIcon, cell.bgImg) ? '' : `${index + 1}`;
  // UNTIMED has to be caught before timeText, which would print it as a real time.
  cell.sumTime.text = row.sumtime === UNTIMED ? '已通过' : timeText(row);
}

export const timeText = ({ sumtime }: RankRow) => `时间: ${DataUtil.getTimingTime(sumtime / 1000)}`;

export function drawPlayer(cell: RankCell, row: RankRow) {
  const { headportrait, modelid, avatarbox, realname, paynum, currschool } = row;
  showAvatar(cell.faceImg, cell.headBox, {
    HeadPortrait: headportrait,
    ModelId: modelid,
    AvatarBox: avatarbox,
  });
  cell.realName.text = realname;
  // With a school under it the name moves up from the middle, 38, to 27; cells are drawn again for
  // other rows, so both cases set it.
  cell.realName.y = currschool ? 27 : 38;
  cell.schoolTxt.text = currschool;
  cell.payNum.text = `挑战次数: ${paynum}`;
}
