import type { GameNode } from '../../engine/node';
import { stage } from '../../engine/stage';
import { tween } from '../../engine/time/tween';
import type { CopyModeViewUI } from '../../ui/newWordGame/CopyModeViewUI';

type Row = Pick<
  CopyModeViewUI,
  'wordScrollView' | 'wordRow' | 'wordTxtBox' | 'putWordTxtBox' | 'newLetterTxt'
>;

const widthOf = (text: GameNode) => text.width * text.scaleX;

/** The word in grey, over which the letters appear that are typed. */
export class WordRow {
  private word = '';

  constructor(private readonly ui: Row) {
    ui.wordScrollView.scroller.barVisible = false;
    stage.on('fonts', this.centre, ui.wordRow);
  }

  private readonly centre = () => {
    const { wordScrollView: view, wordRow, wordTxtBox } = this.ui;
    wordRow.x = Math.max(0, (view.width - widthOf(wordTxtBox)) / 2);
  };

  show(word: string) {
    const { wordScrollView, wordTxtBox, putWordTxtBox, newLetterTxt } = this.ui;
    this.word = word;
    wordTxtBox.text = word;
    putWordTxtBox.text = newLetterTxt.text = '';
    this.centre();
    wordScrollView.scrollTo(0);
  }

  /** The letter before this place is new, and jumps in. */
  write(length: number, letter: number) {
    const { wordScrollView: view, wordTxtBox, putWordTxtBox: typed, newLetterTxt: fresh } = this.ui;
    typed.text = this.word.slice(0, length);
    this.follow(widthOf(typed), widthOf(wordTxtBox));
    const sign = widthOf(wordTxtBox) / this.word.length;
    fresh.text = this.word[letter];
    fresh.x = view.x + this.ui.wordRow.x - view.scrollX + (letter + 0.5) * sign;
    fresh.scale = 0.85;
    tween(fresh, { scaleX: 0.5, scaleY: 0.5 }, 260, { ease: 'backOut' });
  }

  /** The end of what is typed stays in the middle of a word that is too long for the row. */
  private follow(typed: number, whole: number) {
    const { wordScrollView: view } = this.ui;
    const half = view.width / 2;
    if (whole >= view.width) view.scrollTo(Math.min(Math.max(typed - half, 0), whole - half));
  }
}
