/*
 * Lays out the ranking dialog: three tabs for the periods, a list of rows and a card for one
 * player. The notice for an empty ranking lies within the area of the list, so it is meant to be
 * seen only without rows.
 */
import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { dialogPanel, SCROLLS } from '../../../kit/panels';
import { emptyRanking, playerCard, RANK_ROW, rankRow, rankTab } from '../../../widgets/ranking/rankingParts';

const TAB = 210;

export class WordRecordDialogUI extends layout(
  dialogPanel(
    { title: '排行榜', width: 820, height: 620, foot: 30 },
    rankTab('monthBtn', '月度排行榜', 180, TAB),
    rankTab('yearBtn', '年度排行榜', 410, TAB),
    rankTab('allBtn', '总排行榜', 640, TAB),
    emptyRanking(410, 330),
    list(
      { var: 'historyList', x: 40, y: 136, width: RANK_ROW.width, height: 442, spaceY: 8, ...SCROLLS },
      rankRow(),
    ),
    playerCard(),
  ),
) {}
