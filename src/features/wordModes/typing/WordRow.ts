import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { stage } from '../../../engine/stage';
import type { Label } from '../../../engine/text/label';
import { tween } from '../../../engine/time/tween';
import { EffectUtil } from '../../../figures/EffectUtil';
import { SoundUtil } from '../../../sound/SoundUtil';
import type { CopyModeViewUI } from '../copy/CopyModeViewUI';
import { WORD } from './typingScreen';

type Row = Pick<
  CopyModeViewUI,
  'wordScrollView' | 'wordRow' | 'wordTxtBox' | 'putWordTxtBox' | 'newLetterTxt'
> & { cursorTxtBox?: Label };

const widthOf = (text: GameNode) => text.width * text.scaleX;

/** The visible part of a word in grey, over which the typed letters appear. */
export class WordRow {
  constructor(private readonly ui: Row) {
    ui.wordScrollView.scroller.barVisible = false;
    stage.on('fonts', this.refit, ui.wordRow);
  }

  private get width() {
    const { wordTxtBox, putWordTxtBox, cursorTxtBox } = this.ui;
    return Math.max(...[wordTxtBox, putWordTxtBox, cursorTxtBox].map((text) => (text ? widthOf(text) : 0)));
  }

  /** The letter that jumped in last stood where the letters of another font stand. */
  private readonly refit = () => {
    this.ui.newLetterTxt.text = '';
    this.fit();
    this.centre();
  };

  /** Makes long words smaller: all that is to be copied has to be in sight. */
  private fit() {
    const { wordScrollView: view, wordRow, wordTxtBox, putWordTxtBox, cursorTxtBox, newLetterTxt } = this.ui;
    const fullWidth = (widthOf(wordTxtBox) * 2 * WORD.size) / wordTxtBox.fontSize;
    const share = Math.min(1, view.width / Math.max(1, fullWidth));
    const fontSize = Math.floor(2 * WORD.size * share);
    for (const text of [wordTxtBox, putWordTxtBox, cursorTxtBox, newLetterTxt])
      if (text) assign(text, { fontSize, stroke: 2 * WORD.stroke * share });
    wordRow.y = ((1 - share) * view.height) / 2;
  }

  private centre() {
    const { wordScrollView: view, wordRow } = this.ui;
    wordRow.x = Math.max(0, (view.width - this.width) / 2);
  }

  /** A cursor stands where the next letter goes. */
  show(seen: string, typed = '', cursor = false) {
    const { wordTxtBox, putWordTxtBox, cursorTxtBox, newLetterTxt } = this.ui;
    wordTxtBox.text = seen;
    putWordTxtBox.text = typed;
    newLetterTxt.text = '';
    if (cursorTxtBox) cursorTxtBox.text = cursor ? `${typed}_` : '';
    this.fit();
    this.centre();
    this.follow();
  }

  /** The letter at this place is new: it jumps in. */
  greet(place: number) {
    const { text } = this.ui.putWordTxtBox;
    this.jump(text[place], (place + 0.5) / text.length);
  }

  /** The typed letters are wrong, and gone. */
  refuse() {
    SoundUtil.playLocalSound('sound/wrong.wav');
    EffectUtil.shake(this.ui.wordScrollView, true);
  }

  /** The whole word jumps; one that is too long for the row stays in it. */
  cheer() {
    if (!this.ui.wordScrollView.maxScrollX) this.jump(this.ui.putWordTxtBox.text, 0.5);
  }

  /** `place` is a part of the way through the typed letters. */
  private jump(text: string, place: number) {
    const { wordScrollView: view, wordRow, putWordTxtBox, newLetterTxt: fresh } = this.ui;
    fresh.text = text;
    fresh.x = view.x + wordRow.x - view.scrollX + place * widthOf(putWordTxtBox);
    fresh.scale = text.length > 1 ? 0.62 : 0.85;
    tween(fresh, { scaleX: 0.5, scaleY: 0.5 }, 260, { ease: 'backOut' });
  }

  /** The end of the typed letters stays in the middle of a word that is too long for the row. */
  private follow() {
    const { wordScrollView: view, putWordTxtBox } = this.ui;
    const half = view.width / 2;
    const { width } = this;
    view.scrollTo(
      width < view.width ? 0 : Math.min(Math.max(widthOf(putWordTxtBox) - half, 0), width - half),
    );
  }
}
