/*
 * Shows a table of due words, with a row for each day and a column for each source. The
 * constructor asks for the numbers, and showDue draws them whenever a Memo_Nums message arrives.
 * Tapping a book of today fetches its words and opens them in a list. The day kept from the last
 * message marks today's row and dates that request, while isAutoOpen decides whether closing asks
 * first.
 */
import { keepFit } from '../../../app/fit';
import { patiently } from '../../../app/patiently';
import { showHelp } from '../../../app/showHelp';
import { GameDataController } from '../../../core/controller/GameDataController';
import { type DueWords, ELSEWHERE } from '../../../core/gameRecords';
import { assign } from '../../../engine/assign';
import { clock } from '../../../engine/time/clock';
import { fitText } from '../../../kit/runTime/fitText';
import { MessageManager } from '../../../net/MessageManager';
import type { Granted } from '../../../net/protocol';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { encourage } from '../encourage';
import { ExitTipDialog } from './ExitTipDialog';
import { ReviewBookUI } from './ReviewBookUI';
import { WordListDialog } from './WordListDialog';

const ISLANDS = [1, 2, 3, 4, 5, 6];
/**
 * This order is shared by the headings and by the books of every row, and a tapped index is turned
 * back into a source through it.
 */
const SOURCES = [...ISLANDS, ELSEWHERE];
const ROWS = 5;
const NAME_ROOM = 128;
const TIP_MS = 2000;
const TODAY = { fillColor: '#ffe08c', lineColor: '#ff9a1f' };
const LATER = { fillColor: '#fff3d6', lineColor: '#f3dcae' };

/**
 * One row of the table: the day as the server writes it, and the number of due words by source.
 */
interface DueDay {
  day: string;
  counts: Map<number, number>;
}

/** The days on which words are due. Words of today can be reviewed from here. */
export class ReviewBook extends ReviewBookUI {
  /**
   * Empty until the first message has come, which is how showDue tells the first one from later
   * updates.
   */
  private currentDay = '';

  /** `isAutoOpen`: the book opened unasked, because words are due. Then it asks before it closes. */
  constructor(private isAutoOpen = false) {
    super();
    this.name = 'ReviewBook';
    this.closeBtn.on('click', this.onClose, this);
    this.helpBtn.on('click', () => showHelp('复习总览'), this);
    // Listening starts before memoNums is called further down, so its answer cannot come too early
    // to be heard.
    MessageManager.addMessage('Memo_Nums', this, this.showDue);
    keepFit(this);
    this.sourceList.show(SOURCES, (cell, source) => {
      cell.nameTxt.text = source === ELSEWHERE ? '其他单词' : GameDataController.getIslandName(source);
      fitText(cell.nameTxt, NAME_ROOM);
      cell.sourceImg.skin = `img/review/source${source}.png`;
    });
    PbServiceManager.gameService.memoNums(this);
    this.tips.visible = isAutoOpen;
    if (isAutoOpen) clock.after(TIP_MS, () => this.hideTip(), this);
  }

  private hideTip() {
    this.tips.visible = false;
  }

  // ---- what is due

  private showDue({ Data = [], CurrentDay = '' }: Partial<Granted<'Memo.Nums'>>) {
    // Must be read before currentDay is overwritten, or the encouragement would never be given.
    const isFirst = !this.currentDay;
    this.currentDay = CurrentDay;
    const days = dueDays(Data).slice(0, ROWS);
    // With no row for today there is nothing to stay for, so closing no longer asks. Nothing sets
    // the flag back to true.
    if (!days.some(({ day }) => day === CurrentDay)) this.isAutoOpen = false;
    else if (isFirst) encourage();
    this.noDatesBox.visible = !days.length;
    this.dateList.show(days, (row, { day, counts }) => {
      const isToday = day === CurrentDay;
      row.dateTxt.text = isToday ? '今天' : day;
      assign(row.ground, isToday ? TODAY : LATER);
      row.bookList.show(SOURCES, (cell, source) => {
        // A source without an entry counts as 0, which hides its book but keeps its column, so the
        // others stay under their headings.
        const count = counts.get(source) ?? 0;
        cell.book.visible = cell.redPoint.visible = count > 0;
        cell.book.skin = `img/review/dueBook${source}.png`;
        cell.gray = !isToday;
        cell.book.alpha = isToday ? 1 : 0.6;
        cell.errorCountTxt.text = `${count}`;
      });
      // Set anew at each showing, because the handler holds the day and counts of this row and a
      // row may stand for another day after an update.
      row.bookList.onCellTap = (index) => {
        // A missing or zero count stops here too, so an empty place in today's row asks the server
        // for nothing.
        if (isToday && counts.get(SOURCES[index])) this.openWords(SOURCES[index]);
      };
    });
  }

  private async openWords(source: number) {
    const asked = { ReportDate: this.currentDay, Source: `${source}` };
    const answer = await patiently(this, PbServiceManager.gameService.memoWords, asked);
    if (answer) new WordListDialog(answer.Data ?? []).popup();
  }

  private onClose() {
    // The callback closes the book itself; a player who chooses to stay closes only the question.
    if (this.isAutoOpen) new ExitTipDialog(() => this.close()).popup();
    else this.close();
  }
}

/** In the order in which the server names the days. */
function dueDays(entries: readonly DueWords[]): DueDay[] {
  // A Map keeps the order in which keys were first set, so the days need no sorting. Entries (A,
  // 1, 3), (B, 1, 4) and (A, 2, 5) give A with 1→3 and 2→5, then B with 1→4.
  const days = new Map<string, Map<number, number>>();
  for (const { NextTime, Source, Num } of entries) {
    const counts = days.get(NextTime) ?? new Map<number, number>();
    // A second entry for the same day and source replaces the first; the numbers are not added up.
    days.set(NextTime, counts.set(Source, Num));
  }
  return [...days].map(([day, counts]) => ({ day, counts }));
}
