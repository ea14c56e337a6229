/*
 * Lays out the level ranking: two tabs, a scrolling list, and a single row for the player below
 * it. Both lists are built from the same `rankRow`, so one way of drawing a player fits either.
 * The `var` names become the members that the dialog class reaches through `this`.
 */
import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { dialogPanel, SCROLLS } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';
import { emptyRanking, playerCard, RANK_ROW, rankRow, rankTab } from '../../../widgets/ranking/rankingParts';

export class GameRankUI extends layout(
  dialogPanel(
    { title: '排行榜', width: 820, height: 640, foot: 146 },
    rankTab('timeTypeBtn', '速度排行榜', 270),
    rankTab('countTypeBtn', '次数排行榜', 550),
    emptyRanking(410, 300),
    list(
      { var: 'historyList', x: 40, y: 134, width: RANK_ROW.width, height: 352, spaceY: 8, ...SCROLLS },
      rankRow(),
    ),
    label({ text: '我的排名：', x: 50, y: 503, size: 22, color: COLOR.soft }),
    list({ var: 'selfInfoBox', x: 40, y: 534, repeatY: 1 }, rankRow()),
    playerCard(),
  ),
) {}
