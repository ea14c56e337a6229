/*
 * Runs three rankings of players on one screen. A tab picks an entry of `RANKINGS`, whose `ask`
 * fetches the rows and whose `textOf` writes the ranked value into them. `selected` is an index
 * into both the tabs and that table, so the two must keep the same order. The list and the
 * player's own row are drawn by the same function, and a tap on the button in a row sends a friend
 * request.
 */
import { keepFit } from '../../app/fit';
import { lockWhile } from '../../app/lockWhile';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { showAvatar } from '../../figures/avatar';
import { MessageManager } from '../../net/MessageManager';
import type { Ranking, RankRow } from '../../net/protocol/account';
import { PbServiceManager } from '../../service/PbServiceManager';
import { tabSkin } from '../../widgets/ranking/drawRank';
import { type PlaceCell, RankingDialogUI } from './RankingDialogUI';

/** Nobody is told a place behind this one. */
const LAST = 99;
const WITH_MEDAL = 3;

/**
 * The table below holds the service's methods by themselves, so they are called without
 * `accountService` as their `this` and must not depend on it.
 */
const { accountService, friendService } = PbServiceManager;

/** What players are ranked by, in the order of the tabs. */
const RANKINGS = [
  { ask: accountService.wordNumRank, textOf: ({ Num }: RankRow) => `词汇量：${Num}` },
  { ask: accountService.ceRank, textOf: ({ Ce }: RankRow) => `战力：${Ce}` },
  { ask: accountService.gameNumRank, textOf: ({ Num }: RankRow) => `努力值：${Num}` },
];

/** Who knows the most words, is the strongest, and studies the most; and where the player stands among them. */
export class RankingDialog extends RankingDialogUI {
  /**
   * No tab has -1, so the `select(0)` that ends the constructor isn't dismissed as a repeated tap.
   */
  private selected = -1;

  constructor() {
    super();
    this.name = 'RankingDialog';
    this.popupEffect = this.closeEffect = null;
    keepFit(this);
    this.closeBtn.on('click', this.close, this);
    for (const [i, tab] of this.tabs.entries()) tab.on('click', this.select, this, i);
    MessageManager.listen('MyFriend_ApplyTo', ({ Msg }) => Msg && Tool.tip(Msg), this);
    this.select(0);
  }

  private get tabs() {
    return [this.wordRankBtn, this.fightRankBtn, this.effortRankBtn];
  }

  /**
   * `selected` changes before the request starts, so a second tap on the same tab sends nothing.
   * The old rows stay on show until the answer is there.
   */
  private async select(nr: number) {
    if (nr === this.selected) return;
    this.selected = nr;
    for (const [i, tab] of this.tabs.entries()) tab.skin = tabSkin(i === nr);
    const ranking = await RANKINGS[nr].ask(this);
    // Another one was chosen meanwhile.
    if (ranking && nr === this.selected) this.showRanking(ranking.Data);
  }

  private showRanking({ RankList, MyRank }: Ranking) {
    // Read from `selected`, which is why an answer may only come here while its own tab is still
    // chosen: word counts would otherwise be labelled as strength.
    const { textOf } = RANKINGS[this.selected];
    this.rankList.scrollValue = 0;
    // Only the button of a row reacts; taps elsewhere on it do nothing. The handler is replaced
    // with each ranking, so that the index points into the rows on show.
    this.rankList.onCellTap = (index, part) => {
      const button = this.rankList.cellAt(index)?.addBtn;
      if (part === 'addBtn' && button) this.befriend(RankList[index], button);
    };
    this.rankList.show(RankList, (cell, row) => draw(cell, row, textOf(row)));
    this.selfList.show([MyRank], (cell, row) => {
      draw(cell, row, textOf(row));
      cell.addBtn.visible = false;
    });
  }

  private befriend({ AccountId }: RankRow, button: PlaceCell['addBtn']) {
    // Players can meet themselves in the list, where the button is visible; they get a tip and no
    // request is sent.
    if (AccountId === GameData.accountInfoModule.accountId) return Tool.tip('不能添加自己');
    lockWhile(button, friendService.friendApplyTo(this, { FriendId: AccountId }));
  }
}

/**
 * The place comes from `Rid`, not from the position in the list. 2 gives the picture top2 without
 * a number, 57 the normal one with "57". With 0, 100 or text that is no number the row reads
 * "未上榜", because NaN fails the comparison too.
 */
function draw(cell: PlaceCell, row: RankRow, value: string) {
  const { Rid, RealName, Level } = row;
  const place = Number(Rid);
  const isRanked = place > 0 && place <= LAST;
  // The first three have it in their picture.
  const hasMedal = isRanked && place <= WITH_MEDAL;
  cell.bg.skin = `img/historyRecords/${hasMedal ? `top${place}` : 'normalbg'}.png`;
  cell.rankTxt.text = hasMedal ? '' : isRanked ? `${place}` : '未上榜';
  cell.nameTxt.text = `${RealName} Lv${Level}`;
  cell.wordTxt.text = value;
  showAvatar(cell.faceImg, cell.headBox, row);
}
