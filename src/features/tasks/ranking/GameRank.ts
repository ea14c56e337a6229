/*
 * Shows the ranking of one level, given by its ids, in a dialog with two tabs. A tab click goes
 * through `select`, which empties the list, asks the game service and hands the answer to
 * `showRanking`. `currentSelect` ties the steps together: it stops a second request for the open
 * tab and tells a late answer from a current one.
 */
import { fitDialog } from '../../../app/fit';
import type { Ranking, RankRow } from '../../../core/gameRecords';
import { markTab } from '../../../kit/tabs';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { drawPlayer, drawRank, timeText, UNTIMED } from '../../../widgets/ranking/drawRank';
import { PlayerCard } from '../../../widgets/ranking/PlayerCard';
import type { RankCell } from '../../../widgets/ranking/rankingParts';
import { GameRankUI } from './GameRankUI';

/** The players who passed a level the fastest ("1"), or took it on most often ("2"). The own place stands below. */
export class GameRank extends GameRankUI {
  /**
   * Unset until the constructor calls `select('1')`; a preset '1' would make that first call
   * return without asking.
   */
  private currentSelect?: '1' | '2';
  private readonly card = new PlayerCard(this);

  constructor(
    private readonly bigId: number,
    private readonly smallId: number,
    private readonly microId?: number,
  ) {
    super();
    this.name = 'GameRank';
    fitDialog(this);
    if (this.historyList.scrollBar) this.historyList.scrollBar.barVisible = false;
    this.closeBtn.on('click', this.close, this);
    this.timeTypeBtn.on('click', this.select, this, '1');
    this.countTypeBtn.on('click', this.select, this, '2');
    this.select('1');
  }

  private async select(rankType: '1' | '2') {
    if (rankType === this.currentSelect) return;
    this.currentSelect = rankType;
    markTab(this.timeTypeBtn, rankType === '1');
    markTab(this.countTypeBtn, rankType === '2');
    this.card.hide();
    this.showRows([]);
    const { bigId: BigId, smallId: SmallId, microId: MicroId } = this;
    const level = { RankType: rankType, BigId, SmallId, MicroId };
    const answer = await PbServiceManager.gameService.gameRank(this, level);
    // While one answer is under way the other tab may be chosen. An answer for "1" that arrives
    // when "2" is open is dropped, or it would fill the wrong tab.
    if (answer && rankType === this.currentSelect) this.showRanking(answer.Data);
  }

  showRanking({ RankList = [], MyRank }: Partial<Ranking> = {}) {
    this.showRows(RankList);
    this.emptyBox.visible = !RankList.length;
    // Without an own rank in the answer, the row below keeps what it showed before.
    if (MyRank) this.selfInfoBox.show([MyRank], drawOwnRow);
  }

  private showRows(rows: RankRow[]) {
    this.emptyBox.visible = false;
    this.historyList.show(rows, drawRank);
    this.historyList.scrollValue = 0;
    this.historyList.onCellTap = (index) => {
      const cell = this.historyList.cellAt(index);
      if (cell) this.card.show(rows[index].stuid, cell);
    };
  }
}

/**
 * A `rankno` of 0 or none counts as unranked and gets words in size 44 instead of a number in size
 * 56.
 */
function drawOwnRow(cell: RankCell, row: RankRow) {
  drawPlayer(cell, row);
  cell.placeTxt.text = row.rankno ? `${row.rankno}` : '未上榜';
  cell.placeTxt.fontSize = row.rankno ? 56 : 44;
  cell.sumTime.text = row.sumtime === UNTIMED ? '时间：暂无' : timeText(row);
}
