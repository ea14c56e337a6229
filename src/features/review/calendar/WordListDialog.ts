/*
 * Fills a dialog with the words it is given and starts an exercise in meaning or in spelling with
 * the first of them. The constructor does all the drawing, since the words don't change while the
 * dialog is open. Both exercises take the same part of the list, open their screen first and close
 * the dialog after that.
 */
import { fitDialog } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { WordList } from '../../../core/rules/wordList';
import { WordMode } from '../../../core/rules/wordMode';
import type { LightWord } from '../../../core/wordRecords';
import { playersPet } from '../../../figures/playersPet';
import { writeMeanings, writeMessage } from '../../../kit/message';
import { notePlayedMode } from '../../../service/playedLevel';
import { openWords } from '../../../widgets/playing/openWords';
import { showWordImage } from '../../../widgets/wordRows/wordImage';
import { WORD_Y, WordListDialogUI } from './WordListDialogUI';

/**
 * The list shows every word, but an exercise takes no more than this: of 50 words the first 20, of
 * 7 all.
 */
const MOST = 20;
const REVIEW_BOOK = '复习本';

/** Words that are due today, and two ways to review the first of them. */
export class WordListDialog extends WordListDialogUI {
  constructor(private readonly words: readonly LightWord[]) {
    super();
    this.name = 'WordListDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.reviewBtn.on('click', this.reviewMeanings, this);
    this.spellReviewBtn.on('click', this.reviewSpelling, this);
    // Without words the buttons are hidden, so neither exercise can be started from here with an
    // empty list.
    this.reviewBtn.visible = this.spellReviewBtn.visible = words.length > 0;
    this.noWordsImg.visible = !words.length;
    this.petBox.addChild(playersPet(1.2));
    this.wordList.show(words, (cell, { Word, Cn }) => {
      const hasImg = showWordImage(cell, Word);
      // The layout gives the word no height of its own, so it is placed here: at 148 under a
      // picture, or at 66 with the meaning below it. A picture takes the place of the meaning.
      cell.wordTxt.y = hasImg ? WORD_Y.below : WORD_Y.alone;
      writeMessage(cell.wordTxt, Word);
      writeMeanings(cell.cnTxt, hasImg ? '' : Cn, 30);
    });
  }

  private async reviewMeanings() {
    await openWords(WordMode.Meaning, this.words.slice(0, MOST), WordList.Review, REVIEW_BOOK);
    this.close();
  }

  private async reviewSpelling() {
    notePlayedMode('');
    const words = this.words.slice(0, MOST);
    const screen = await openScreen('WordGameView', WordMode.Dictation, -1, -1, -1, words);
    // Opening may give no screen; the dialog closes all the same.
    screen?.setSourceTxt(REVIEW_BOOK);
    this.close();
  }
}
