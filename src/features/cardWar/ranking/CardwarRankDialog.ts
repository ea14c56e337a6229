import { fitDialog } from '../../../app/fit';
import { showHelp } from '../../../app/showHelp';
import { Tool } from '../../../app/Tool';
import { cardWar } from '../../../core/rules/cardWar';
import { MessageManager } from '../../../net/MessageManager';
import type { CardRankRow } from '../../../net/protocol/cardWar';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { befriend, drawPlace } from '../../../widgets/ranking/placeRow';
import { CardwarRankDialogUI } from './CardwarRankDialogUI';

type RankCell = CardwarRankDialogUI['rankList']['shownCells'][number];

/** The players with the most points of the card war, and where the player stands among them. */
export class CardwarRankDialog extends CardwarRankDialogUI {
  constructor() {
    super();
    this.name = 'CardwarRankDialog';
    fitDialog(this);
    if (this.rankList.scrollBar) this.rankList.scrollBar.barVisible = false;
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', () => showHelp('词牌大作战积分'), this);
    MessageManager.addMessage('MyFriend_ApplyTo', this, ({ Msg }) => Msg && Tool.tip(Msg));
    this.showRanking();
  }

  private async showRanking() {
    const answer = await PbServiceManager.cardGameService.getCardGameRank(this);
    if (!answer) return;
    const { RankList, MyRank } = answer.Data;
    this.emptyTxt.visible = !RankList.length;
    this.rankList.show(RankList, draw);
    this.rankList.onCellTap = (index, part) => {
      const cell = this.rankList.cellAt(index);
      if (part === 'addBtn' && cell) befriend(this, RankList[index].AccountId, cell);
    };
    this.selfList.show([MyRank], (cell, row) => {
      draw(cell, row);
      cell.addBtn.visible = false;
    });
  }
}

function draw(cell: RankCell, row: CardRankRow) {
  drawPlace(cell, row, row.RealName);
  cell.levelTxt.text = `段位：${cardWar.getDanByScore(row.Num)}`;
  cell.wordTxt.text = `积分：${row.Num}`;
}
