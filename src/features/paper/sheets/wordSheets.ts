import { stage } from '../../../engine/stage';
import type { Label } from '../../../engine/text/label';
import { fitText } from '../../../kit/runTime/fitText';
import type { PrintedWord } from '../../../text/paper/cardKinds';
import { askedBeside } from '../../../text/paper/tables';
import { CopyTestViewUI, MeanTestViewUI, ReviewCardViewUI } from './wordSheetsUI';

/** A word of the list. Once it has been looked up, its parts by sound are known, too. */
export const spelled = ({ Phonic, Word }: PrintedWord) => Phonic || Word;

/** The word on one line, smaller where it is long: no word is cut off or broken in two. */
function spell(label: Label, word: string, room: number) {
  label.text = word;
  fitText(label, room);
}

/** The lines show how high letters are, so a long word to copy becomes narrower, not smaller. */
function narrow(label: Label, room: number) {
  label.scaleX = 0.5 * Math.min(1, (2 * room) / label.width);
  stage.on('fonts', narrow, label, label, room);
}

/** The rows of a sheet with one word each. */
export const ON_A_PAGE = 18;
const TO_COPY = 14;

/** A sheet to test yourself: in one half the meanings are missing, in the other the words. */
export class MeanTestView extends MeanTestViewUI {
  constructor(words: readonly PrintedWord[], title: string) {
    super();
    this.sourceTxt.text = title;
    const onPage = words.slice(0, ON_A_PAGE);
    this.wordList.show(onPage, (cell, word, index) => {
      cell.idxTxt.text = cell.idxTxt1.text = `${index + 1}`;
      spell(cell.wordTxt, spelled(word), 106);
      cell.meanTxt.text = onPage[askedBeside(index, onPage.length)].Cn;
    });
  }
}

/** A sheet to copy each word three times. Rows without a word can be written on, too. */
export class CopyTestView extends CopyTestViewUI {
  constructor(words: readonly PrintedWord[], title: string) {
    super();
    this.sourceTxt.text = title;
    const rows = Array.from({ length: TO_COPY }, (_, i): PrintedWord | undefined => words[i]);
    this.wordList.show(rows, (cell, word, index) => {
      cell.wordBox.visible = !!word;
      if (!word) return;
      cell.idxTxt.text = `${index + 1}`;
      cell.wordTxt.text = word.Word;
      narrow(cell.wordTxt, 111);
      cell.cnTxt.text = word.Cn;
    });
  }
}

/** A sheet to tick off each review, on the days on which words are about to be forgotten. */
export class ReviewCardView extends ReviewCardViewUI {
  constructor(words: readonly PrintedWord[], title: string) {
    super();
    this.sourceTxt.text = title;
    this.wordList.show(words.slice(0, ON_A_PAGE), (cell, word, index) => {
      cell.idxTxt.text = `${index + 1}`;
      spell(cell.wordTxt, spelled(word), 150);
      cell.meanTxt.text = word.Cn;
    });
  }
}
