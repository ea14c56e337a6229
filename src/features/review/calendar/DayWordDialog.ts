/*
 * Asks the server for the words of one day as soon as it is built, then shows them with their
 * count.
 */
import { keepFit } from '../../../app/fit';
import { patiently } from '../../../app/patiently';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { showWords } from '../../../widgets/wordRows/showWords';
import { DayWordDialogUI } from './DayWordDialogUI';

/** The words that were learnt on a day. */
export class DayWordDialog extends DayWordDialogUI {
  constructor(private readonly reportDay: string) {
    super();
    this.name = 'DayWordDialog';
    this.closeBtn.on('click', this.close, this);
    keepFit(this);
    // The heading takes the part before the first space; the request in load sends the full
    // string.
    this.titleImg.text = reportDay.split(' ')[0];
    this.load();
  }

  private async load() {
    const asked = { ReportDay: this.reportDay };
    const answer = await patiently(this, PbServiceManager.gameService.MonthPrizeWord, asked);
    // Without an answer the list and the count stay as laid out, whereas an answer without Data
    // counts as 0 words.
    if (!answer) return;
    const words = answer.Data ?? [];
    this.totalNumTxt.text = `共计${words.length}词`;
    showWords(this.itemViewList, words);
  }
}
