/*
 * Asks for the words of one day and shows them in a list, where the part of the cell that was
 * tapped decides between collecting, hearing and opening a word. NewWord_List redraws the cells,
 * and each drawing asks isCollected anew, so the stars follow the collection without another
 * request.
 */
import { keepFit } from '../../app/fit';
import { patiently } from '../../app/patiently';
import type { LightWord } from '../../core/wordRecords';
import { MessageManager } from '../../net/MessageManager';
import { PbServiceManager } from '../../service/PbServiceManager';
import { collect, isCollected } from '../../widgets/collection';
import { openWordDetail } from '../../widgets/openWordDetail';
import { drawWord, sayWord } from '../lists/drawWord';
import { DayWordDialogUI } from './DayWordDialogUI';

/** The words that were learnt on a day. A star takes them into the collection. */
export class DayWordDialog extends DayWordDialogUI {
  constructor(private readonly reportDay: string) {
    super();
    this.name = 'DayWordDialog';
    this.closeBtn.on('click', this.close, this);
    MessageManager.listen('NewWord_List', () => this.itemViewList.refresh(), this);
    keepFit(this);
    // Keeps what stands before the first space, so 'A B' gives 'A'. The request still carries the
    // whole string.
    this.titleImg.text = reportDay.split(' ')[0];
    this.load();
  }

  private async load() {
    const asked = { ReportDay: this.reportDay };
    const answer = await patiently(this, PbServiceManager.gameService.MonthPrizeWord, asked);
    // An answer without Data counts as a day without words and shows 共计0词; with no answer the
    // dialog stays as it is.
    if (answer) this.showWords(answer.Data ?? []);
  }

  private showWords(words: readonly LightWord[]) {
    this.totalNumTxt.text = `共计${words.length}词`;
    this.itemViewList.show(words, (cell, word) => {
      cell.itemTitleTxt.visible = cell.maskImg.visible = false;
      cell.tagIcon.skin = `img/common/star${isCollected(word.Word) ? '' : '_g'}.png`;
      drawWord(cell, word);
    });
    this.itemViewList.onCellTap = (index, part) => {
      const { Word } = words[index];
      if (part === 'tagIcon') collect(Word);
      else if (part === 'soundBtn') sayWord(Word);
      else openWordDetail(Word);
    };
  }
}
