/*
 * Shows the ranking of one set for the period whose tab is selected, starting with 30 days. Each
 * change of tab empties the list, asks through TRAININGS and shows the players in the order they
 * arrive, which also gives them their rank. The field days guards this: it stops a repeated
 * request for the same tab and tells late answers from current ones. A tap on a row opens the
 * player card beside it.
 */
import { fitDialog } from '../../../app/fit';
import type { RankRow } from '../../../core/gameRecords';
import type { WordEntrance } from '../../../core/PbConst';
import type { BestPlayer } from '../../../core/textbookRecords';
import { markTab } from '../../../kit/tabs';
import { drawRank } from '../../../widgets/ranking/drawRank';
import { PlayerCard } from '../../../widgets/ranking/PlayerCard';
import { type Days, TRAININGS } from '../training';
import { WordRecordDialogUI } from './WordRecordDialogUI';

/** The players who have spelled a unit or a class the fastest: this month, this year, and ever. */
export class WordRecordDialog extends WordRecordDialogUI {
  /**
   * The period shown or being fetched; undefined after a failed request, so that the same tab can
   * be tapped again.
   */
  private days?: Days;
  private readonly card = new PlayerCard(this);
  private readonly tabs = [
    [this.monthBtn, 30],
    [this.yearBtn, 365],
    [this.allBtn, 9999],
  ] as const;

  constructor(
    private readonly entrance: WordEntrance,
    private readonly id: number,
  ) {
    super();
    this.name = 'WordRecordDialog';
    fitDialog(this);
    if (this.historyList.scrollBar) this.historyList.scrollBar.barVisible = false;
    this.closeBtn.on('click', this.close, this);
    for (const [tab, days] of this.tabs) tab.on('click', this.select, this, days);
    this.select(30);
  }

  private async select(days: Days) {
    if (days === this.days) return;
    this.days = days;
    for (const [tab, its] of this.tabs) markTab(tab, its === days);
    this.card.hide();
    this.emptyBox.visible = false;
    // The old rows go before the request, so they don't stand under the newly marked tab while it
    // runs.
    this.showRows([]);
    const players = await TRAININGS[this.entrance].ranking(this, this.id, days);
    // Another tab was selected meanwhile, and these players belong to the earlier period.
    if (days !== this.days) return;
    if (players) this.showRanking(players);
    // The next tap asks again.
    else this.days = undefined;
  }

  /**
   * No players, or an empty list, brings up the notice instead of rows.
   */
  showRanking(players: readonly BestPlayer[] = []) {
    this.showRows(players.map(rowOf));
    this.emptyBox.visible = !players.length;
  }

  private showRows(rows: RankRow[]) {
    const { historyList, card } = this;
    historyList.show(rows, drawRank);
    historyList.scrollValue = 0;
    // Set anew with the rows, so that the index finds the player who is shown there.
    historyList.onCellTap = (index) => {
      const cell = historyList.cellAt(index);
      if (cell) card.show(rows[index].stuid, cell);
    };
  }
}

/** The rankings of levels write the same fields in small letters. */
const rowOf = (player: BestPlayer, index: number): RankRow => ({
  rankno: index + 1,
  realname: player.RealName,
  sumtime: player.SumTime,
  paynum: player.PayNum,
  currschool: player.CurrSchool ?? '',
  headportrait: player.HeadPortrait,
  avatarbox: player.AvatarBox,
  modelid: player.ModelId,
  stuid: player.StuId,
});
