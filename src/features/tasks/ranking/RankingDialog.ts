/*
 * Shows three rankings of players under three tabs, with the player's own place in a panel beside
 * the list. A tab click runs `select`, which marks the tab, asks the service through `RANKINGS`
 * and passes the answer to `showRanking`, which fills the list and then the own panel. `selected`
 * is the shared state: it picks the question as well as the wording of each row.
 */
import { keepFit } from '../../../app/fit';
import { showAvatar } from '../../../figures/avatar';
import { fitText } from '../../../kit/runTime/fitText';
import { markTab } from '../../../kit/tabs';
import type { Ranking, RankRow } from '../../../net/protocol/leaderboards';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { leadBack } from '../../../widgets/leadBack';
import { Friendship, isOwn } from '../../../widgets/ranking/Friendship';
import { drawPlace, showPlace } from '../../../widgets/ranking/placeRow';
import { RankingDialogUI } from './RankingDialogUI';

const { accountService } = PbServiceManager;

/**
 * Widths that the own texts are fitted to: name and score get 270 of the panel's 316, the place
 * gets 116.
 */
const OWN_ROOM = 270;
const PLACE_ROOM = 116;

/** What players are ranked by, in the order of the tabs. */
const RANKINGS = [
  { ask: accountService.wordNumRank, textOf: ({ Num }: RankRow) => `词汇量：${Num}` },
  { ask: accountService.ceRank, textOf: ({ Ce }: RankRow) => `战力：${Ce}` },
  { ask: accountService.gameNumRank, textOf: ({ Num }: RankRow) => `努力值：${Num}` },
];

/**
 * The players who know the most words, are the strongest, or study the most; and where the player stands among them.
 */
export class RankingDialog extends RankingDialogUI {
  /**
   * Starts at -1, which is no tab, so that `select(0)` in the constructor isn't taken for a
   * repeated choice.
   */
  private selected = -1;
  private readonly friendship = new Friendship(this, () => this.rankList.refresh());

  constructor() {
    super();
    this.name = 'RankingDialog';
    this.popupEffect = this.closeEffect = null;
    keepFit(this);
    this.closeBtn.on('click', this.close, this);
    leadBack(this, this.closeBtn);
    for (const [i, tab] of this.tabs.entries()) tab.on('click', this.select, this, i);
    this.select(0);
  }

  /**
   * The order must match `RANKINGS`, since the index of a tab picks its question and its text.
   */
  private get tabs() {
    return [this.wordRankBtn, this.fightRankBtn, this.effortRankBtn];
  }

  private async select(nr: number) {
    if (nr === this.selected) return;
    this.selected = nr;
    for (const [i, tab] of this.tabs.entries()) markTab(tab, i === nr);
    const ranking = await RANKINGS[nr].ask(this);
    // Another ranking was chosen meanwhile.
    if (ranking && nr === this.selected) this.showRanking(ranking.Data);
  }

  private showRanking({ RankList, MyRank }: Ranking) {
    const { textOf } = RANKINGS[this.selected];
    this.rankList.scrollValue = 0;
    // The handler closes over the `RankList` of this answer, so an index always belongs to the
    // rows on show. It is replaced with each ranking.
    this.rankList.onCellTap = (index, part) => {
      const cell = this.rankList.cellAt(index);
      if (part === 'addBtn' && cell) this.friendship.befriend(cell.addBtn, RankList[index].AccountId);
    };
    this.rankList.show(RankList, (cell, row) => {
      drawPlace(cell, row, nameOf(row));
      cell.wordTxt.text = textOf(row);
      // Set for both outcomes, so a cell drawn again for someone else doesn't keep the frame.
      cell.ownFrame.visible = isOwn(row.AccountId);
      this.friendship.show(cell.addBtn, cell.addTxt, row.AccountId);
    });
    this.showOwn(MyRank);
  }

  private showOwn(row: RankRow) {
    showPlace(this.selfRankTxt, this.selfTopIcon, row.Rid);
    fitText(this.selfRankTxt, PLACE_ROOM);
    showAvatar(this.myFaceImg, this.myHeadBox, row);
    for (const [text, written] of [
      [this.selfNameTxt, nameOf(row)],
      [this.slefWordTxt, RANKINGS[this.selected].textOf(row)],
    ] as const) {
      // The text is written first, because fitting depends on what is written.
      text.text = written;
      fitText(text, OWN_ROOM);
    }
  }
}

/**
 * A const isn't hoisted like a function, but it is read only when rows are drawn, after the module
 * has loaded.
 */
const nameOf = ({ RealName, Level }: RankRow) => `${RealName} Lv${Level}`;
