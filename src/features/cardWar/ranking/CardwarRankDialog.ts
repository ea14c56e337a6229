/*
 * Asks for the ranking once, while the dialog is being built, and fills two lists from that single
 * answer: the ranked players in rankList, the player's own row in selfList. Both are drawn by the
 * same function, and only the first offers friendship, whose changes show when that list is
 * refreshed. Without an answer neither list is filled.
 */
import { fitDialog } from '../../../app/fit';
import { showHelp } from '../../../app/showHelp';
import { cardWar } from '../../../core/rules/cardWar';
import type { CardRankRow } from '../../../net/protocol/cardWar';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { Friendship } from '../../../widgets/ranking/Friendship';
import { drawPlace } from '../../../widgets/ranking/placeRow';
import { CardwarRankDialogUI } from './CardwarRankDialogUI';

type RankCell = CardwarRankDialogUI['rankList']['shownCells'][number];

/** The players with the most points of the card war, and where the player stands among them. */
export class CardwarRankDialog extends CardwarRankDialogUI {
  private readonly friendship = new Friendship(this, () => this.rankList.refresh());

  constructor() {
    super();
    this.name = 'CardwarRankDialog';
    fitDialog(this);
    if (this.rankList.scrollBar) this.rankList.scrollBar.barVisible = false;
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', () => showHelp('词牌大作战积分'), this);
    this.showRanking();
  }

  private async showRanking() {
    const answer = await PbServiceManager.cardGameService.getCardGameRank(this);
    if (!answer) return;
    const { RankList, MyRank } = answer.Data;
    this.emptyBox.visible = !RankList.length;
    this.rankList.show(RankList, (cell, row) => {
      draw(cell, row);
      this.friendship.show(cell.addBtn, cell.addTxt, row.AccountId);
    });
    // The index of the tap is looked up in the same RankList that was shown, so button and account
    // belong together. A tap for which no cell is found is dropped.
    this.rankList.onCellTap = (index, part) => {
      const cell = this.rankList.cellAt(index);
      if (part === 'addBtn' && cell) this.friendship.befriend(cell.addBtn, RankList[index].AccountId);
    };
    this.selfList.show([MyRank], (cell, row) => {
      draw(cell, row);
      // Nobody befriends themselves, but this row shares its layout with the others and so brings
      // the button along.
      cell.addBtn.visible = false;
    });
  }
}

function draw(cell: RankCell, row: CardRankRow) {
  drawPlace(cell, row, row.RealName);
  cell.levelTxt.text = `段位：${cardWar.getDanByScore(row.Num)}`;
  cell.wordTxt.text = `积分：${row.Num}`;
}
