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
const heightOf = (text: GameNode) => text.height * text.scaleY;

/** Phrases with more letters have larger ones on two lines. */
const ONE_LINE = 30;

/** The blank that is nearest to the middle of a long phrase. */
function foldOf(phrase: string) {
  const fromMiddle = (at: number) => Math.abs(at - phrase.length / 2);
  const blanks = [...phrase.matchAll(/ /g)].map(({ index }) => index);
  const [middle = -1] = blanks.sort((one, other) => fromMiddle(one) - fromMiddle(other));
  return phrase.length > ONE_LINE ? middle : -1;
}

/** The visible part of a word in grey, over which the typed letters appear. */
export class WordRow {
  private phrase = '';
  /** Where the second line begins. */
  private fold = -1;

  constructor(private readonly ui: Row) {
    ui.wordScrollView.scroller.barVisible = false;
    stage.on('fonts', this.refit, ui.wordRow);
  }

  private get texts() {
    const { wordTxtBox, putWordTxtBox, cursorTxtBox } = this.ui;
    return [wordTxtBox, putWordTxtBox, ...(cursorTxtBox ? [cursorTxtBox] : [])];
  }

  private get width() {
    return Math.max(...this.texts.map(widthOf));
  }

  private get height() {
    return Math.max(...this.texts.map(heightOf));
  }

  /** The letter that jumped in last stood where the letters of another font stand. */
  private readonly refit = () => {
    this.ui.newLetterTxt.text = '';
    this.fit();
    this.centre();
  };

  /** Makes long phrases smaller: all of them has to be in sight. What still hides counts, too, or each word would shrink them. */
  private fit() {
    const { wordScrollView: view, wordRow, wordTxtBox } = this.ui;
    const seen = wordTxtBox.text;
    wordTxtBox.text = this.folded(this.phrase);
    this.write(1);
    const share = Math.min(1, view.width / widthOf(wordTxtBox), view.height / heightOf(wordTxtBox));
    wordTxtBox.text = seen;
    this.write(share);
    wordRow.y = (view.height - this.height) / 2;
  }

  /** In this part of the full size. */
  private write(share: number) {
    const look = { fontSize: Math.floor(2 * WORD.size * share), stroke: 2 * WORD.stroke * share };
    for (const text of [...this.texts, this.ui.newLetterTxt]) assign(text, look);
  }

  private centre() {
    const { wordScrollView: view, wordRow } = this.ui;
    wordRow.x = Math.max(0, (view.width - this.width) / 2);
  }

  /** A word or phrase follows, of which some may be hidden at first. */
  begin(phrase: string) {
    this.phrase = phrase;
    this.fold = foldOf(phrase);
  }

  private folded = (text: string) =>
    text[this.fold] === ' ' ? `${text.slice(0, this.fold)}\n${text.slice(this.fold + 1)}` : text;

  /** A cursor stands where the next letter goes. */
  show(seen: string, typed = '', cursor = false) {
    const { wordTxtBox, putWordTxtBox, cursorTxtBox, newLetterTxt } = this.ui;
    wordTxtBox.text = this.folded(seen);
    putWordTxtBox.text = this.folded(typed);
    newLetterTxt.text = '';
    if (cursorTxtBox) cursorTxtBox.text = cursor ? this.folded(`${typed}_`) : '';
    this.fit();
    this.centre();
    this.follow();
  }

  /** The letter at this place is new: it jumps in. */
  greet(place: number) {
    const lines = this.ui.putWordTxtBox.text.split('\n');
    const row = place > lines[0].length ? 1 : 0;
    const column = row ? place - lines[0].length - 1 : place;
    const longest = Math.max(...lines.map(({ length }) => length));
    this.jump(lines[row][column], (column + 0.5) / longest, (row + 0.5) / lines.length);
  }

  /** The typed letters are wrong, and gone. */
  refuse() {
    SoundUtil.playLocalSound('sound/wrong.wav');
    EffectUtil.shake(this.ui.wordScrollView, true);
  }

  /** The whole word jumps; one that is too long for the row stays in it. */
  cheer() {
    if (!this.ui.wordScrollView.maxScrollX) this.jump(this.ui.putWordTxtBox.text, 0.5, 0.5);
  }

  /** Both are parts of the way through the typed letters. */
  private jump(text: string, across: number, down: number) {
    const { wordScrollView: view, wordRow, putWordTxtBox, newLetterTxt: fresh } = this.ui;
    fresh.text = text;
    fresh.x = view.x + wordRow.x - view.scrollX + across * widthOf(putWordTxtBox);
    fresh.y = view.y + wordRow.y + down * heightOf(putWordTxtBox);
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
