import type { GameNode } from '../../engine/node';
import { stage } from '../../engine/stage';
import { tween } from '../../engine/time/tween';
import type { CopyModeViewUI } from './CopyModeViewUI';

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

  /** So many signs stand there now; the letter that is new jumps in. */
  write(length: number, letter: number) {
    const { wordTxtBox, putWordTxtBox: typed } = this.ui;
    typed.text = this.word.slice(0, length);
    this.follow(widthOf(typed), widthOf(wordTxtBox));
    this.jump(this.word[letter], (letter + 0.5) / this.word.length);
  }

  /** The whole word jumps; one that is too long for the row stays in it. */
  cheer() {
    if (!this.ui.wordScrollView.maxScrollX) this.jump(this.word, 0.5);
  }

  /** `place` is a part of the way through the word. */
  private jump(text: string, place: number) {
    const { wordScrollView: view, wordRow, wordTxtBox, newLetterTxt: fresh } = this.ui;
    fresh.text = text;
    fresh.x = view.x + wordRow.x - view.scrollX + place * widthOf(wordTxtBox);
    fresh.scale = text.length > 1 ? 0.62 : 0.85;
    tween(fresh, { scaleX: 0.5, scaleY: 0.5 }, 260, { ease: 'backOut' });
  }

  /** The end of what is typed stays in the middle of a word that is too long for the row. */
  private follow(typed: number, whole: number) {
    const { wordScrollView: view } = this.ui;
    const half = view.width / 2;
    if (whole >= view.width) view.scrollTo(Math.min(Math.max(typed - half, 0), whole - half));
  }
}
