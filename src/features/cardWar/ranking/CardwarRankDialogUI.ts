/*
 * Lays out the ranking: a scrolling list, a notice for when it is empty, and the player's own row
 * below. Both lists repeat the same row, which lets one function in the dialog draw the cells of
 * either.
 */
import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { dialogPanel, SCROLLS } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';
import { PLACE_ROW, placeRow } from '../../../widgets/ranking/placeRow';
import { emptyRanking } from '../../../widgets/ranking/rankingParts';

/**
 * Goes with anchorY 0.5: both labels are centred on this height.
 */
const MIDDLE = PLACE_ROW.height / 2;

/**
 * Called once for each list, so that neither shares its description with the other.
 */
const row = () =>
  placeRow(
    { ...PLACE_ROW, nameWidth: 206 },
    label({ var: 'levelTxt', x: 420, y: MIDDLE, anchorY: 0.5, size: 23 }),
    label({ var: 'wordTxt', x: 554, y: MIDDLE, anchorY: 0.5, size: 23 }),
  );

export class CardwarRankDialogUI extends layout(
  dialogPanel(
    { title: '排行榜', width: 970, height: 640, foot: 146 },
    button('img/common/问题.png', { var: 'helpBtn', x: 60, y: 22 }),
    list(
      {
        var: 'rankList',
        x: 42,
        y: 80,
        width: PLACE_ROW.width + 8,
        height: 392,
        repeatX: 1,
        spaceY: 6,
        ...SCROLLS,
      },
      row(),
    ),
    emptyRanking(485, 280),
    label({ text: '我的排名：', x: 50, y: 497, size: 22, color: COLOR.soft }),
    list({ var: 'selfList', x: 42, y: 526, repeatX: 1 }, row()),
  ),
) {}
