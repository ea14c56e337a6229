import { assign } from '../../../engine/assign';
import { viewLayout } from '../../../engine/layout/layout';
import { tween } from '../../../engine/time/tween';
import { ImgUtil } from '../../../figures/ImgUtil';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { fitText } from '../../../kit/runTime/fitText';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';

const WIDTH = 100;
/** The scale of a cell that isn't asked, and of one that is. */
const SMALL = 0.9;
const LARGE = 1.16;

class GridViewUI extends viewLayout(
  box(
    { width: 108, height: 108, pivotX: 54, pivotY: 54, mouseEnabled: true },
    picture('', { var: 'padImg', x: 54, y: 60, scaleX: 0.86, scaleY: 0.86, ...MIDDLE }),
    label({
      var: 'wordTxt',
      x: 54,
      y: 52,
      size: 46,
      font: FONT.word,
      bold: true,
      color: '#23405c',
      stroke: 7,
      strokeColor: '#ffffff',
      ...MIDDLE,
    }),
    picture('', { var: 'wordImg', x: 54, y: 46, width: 92, height: 92, ...MIDDLE }),
  ),
) {}

/** A place to jump on, with a word or a picture while its row is asked. */
export class GridView extends GridViewUI {
  word = '';

  constructor(private readonly size: number) {
    super();
    this.scale = size;
  }

  rest(pad: string) {
    this.padImg.skin = pad;
    this.clear();
    assign(this as GridView, { alpha: 0.7, scale: this.size * SMALL });
  }

  clear() {
    this.word = this.wordTxt.text = this.wordImg.skin = '';
  }

  /** The cell comes up from below with its word or picture. */
  ask(word: string, pictured: boolean, delay: number) {
    const { wordTxt, wordImg, size } = this;
    this.word = word;
    wordImg.skin = pictured ? ImgUtil.getWordDrawingUrl(word) : '';
    wordTxt.text = pictured ? '' : word;
    fitText(wordTxt, WIDTH);
    assign(this as GridView, { alpha: 1, scale: size * SMALL });
    tween(this as GridView, { scaleX: size * LARGE, scaleY: size * LARGE }, 320, { ease: 'backOut', delay });
  }

  /** Nobody came onto the cell, and the game goes on. */
  sink() {
    const small = this.size * SMALL;
    this.clear();
    tween(this as GridView, { alpha: 0.45, scaleX: small, scaleY: small }, 300);
  }

  /** The cell gives way when the player lands on it. */
  dip() {
    const { size } = this;
    assign(this as GridView, { scaleX: size * 1.16, scaleY: size * 0.82 });
    tween(this as GridView, { scaleX: size, scaleY: size }, 600, { ease: 'elasticOut' });
  }

  /** Shows that this cell would have been the right one. */
  wave() {
    const { size } = this;
    this.toTop();
    tween(this as GridView, { scaleX: size * 1.4, scaleY: size * 1.4 }, 900, { ease: 'elasticOut' });
  }
}
