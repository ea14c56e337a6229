/*
 * Fills the ranking dialog of one level. A tap on a tab asks the game service for that ranking,
 * and the answer goes through `showRanking` into the list and the player's own row.
 * `currentSelect` holds the chosen tab and decides whether a late answer is still wanted. A tap on
 * a row shows that player on the card, which is hidden again when the tab changes.
 */
import { fitDialog } from '../../app/fit';
import { GameData } from '../../core/GameData';
import type { Ranking, RankRow } from '../../core/gameRecords';
import { ImgUtil } from '../../figures/ImgUtil';
import { PbServiceManager } from '../../service/PbServiceManager';
import { DataUtil } from '../../text/DataUtil';
import { GameRankUI, type RankCell } from './GameRankUI';
import { PlayerCard } from './PlayerCard';

/** Passed, but nobody knows how fast. */
const UNTIMED = 100_000_000;
const FACES = [101, 102, 103];
const SELECTED = 'img/historyRecords/选中.png';
const UNSELECTED = 'img/historyRecords/按钮.png';

/** Who passed a level the fastest ("1"), and who took it on most often ("2"). The own place stands below. */
export class GameRank extends GameRankUI {
  /**
   * Undefined until the constructor selects "1"; otherwise that first call would be taken for a
   * repeated tap and ask for nothing.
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
    this.timeTypeBtn.skin = rankType === '1' ? SELECTED : UNSELECTED;
    this.countTypeBtn.skin = rankType === '2' ? SELECTED : UNSELECTED;
    this.card.hide();
    // Emptied before the request, so that rows of the other ranking don't stand under the new tab.
    // The own row keeps its old content until an answer brings `MyRank`.
    this.showRows([]);
    const { bigId: BigId, smallId: SmallId, microId: MicroId } = this;
    const level = { RankType: rankType, BigId, SmallId, MicroId };
    const answer = await PbServiceManager.gameService.gameRank(this, level);
    // An answer for "1" that arrives after a tap on "2" is dropped here.
    if (answer && rankType === this.currentSelect) this.showRanking(answer.Data);
  }

  /**
   * Without a list the hint for an empty ranking appears; without `MyRank` the own row is left as
   * it was.
   */
  showRanking({ RankList = [], MyRank }: Partial<Ranking> = {}) {
    this.showRows(RankList);
    this.emptyTxt.visible = !RankList.length;
    if (MyRank) this.selfInfoBox.show([MyRank], drawOwnRow);
  }

  /**
   * Hides the hint too, so `showRanking` must set it after this call, not before.
   */
  private showRows(rows: RankRow[]) {
    this.emptyTxt.visible = false;
    this.historyList.show(rows, drawRow);
    this.historyList.scrollValue = 0;
    // Set anew with each list, because the index has to be looked up in the rows now on show.
    this.historyList.onCellTap = (index) => {
      const cell = this.historyList.cellAt(index);
      if (cell) this.card.show(rows[index].stuid, cell);
    };
  }
}

/**
 * Goes by the position in the list, not by `rankno`: index 0 gets the picture top1 and no number,
 * index 3 the normal one and "4".
 */
function drawRow(cell: RankCell, row: RankRow, index: number) {
  drawPlayer(cell, row);
  // The first three have it in their picture.
  cell.bgImg.skin = `img/historyRecords/${index < 3 ? `top${index + 1}` : 'normalbg'}.png`;
  cell.placeTxt.text = index < 3 ? '' : `${index + 1}`;
  cell.sumTime.text = row.sumtime === UNTIMED ? '已通过' : timeText(row);
}

/**
 * Here the place comes from the server, as this list has just one row. A `rankno` of 0 or none
 * reads "未上榜", in smaller type because it is longer than a number.
 */
function drawOwnRow(cell: RankCell, row: RankRow) {
  drawPlayer(cell, row);
  cell.placeTxt.text = row.rankno ? `${row.rankno}` : '未上榜';
  cell.placeTxt.fontSize = row.rankno ? 56 : 44;
  cell.sumTime.text = row.sumtime === UNTIMED ? '时间：暂无' : timeText(row);
}

const timeText = ({ sumtime }: RankRow) => `时间: ${DataUtil.getTimingTime(sumtime / 1000)}`;

/** Who has no picture of their own shows the face of their role; skins end in the digits of theirs. */
function drawPlayer(cell: RankCell, { headportrait, modelid, avatarbox, realname, paynum }: RankRow) {
  // A `modelid` of 5102 leaves 102, which is a face; one that leaves 7 matches none and gets 101.
  const face = FACES.find((role) => role === modelid % 1000) ?? FACES[0];
  // A portrait with "http" in it is passed over as well, in favour of the role's face.
  const isOwn = headportrait && !headportrait.includes('http');
  cell.faceImg.skin = ImgUtil.getAvatarUrl(isOwn ? headportrait : face);
  cell.headBox.skin = ImgUtil.getPropImgUrl(avatarbox || GameData.defautBox);
  cell.realName.text = realname;
  cell.payNum.text = `挑战次数: ${paynum}`;
}
