import { CELL, rowOf } from '../../../core/rules/spelling/letterCells';
import type { SpelledWord } from '../../../core/rules/spelling/SpelledWord';
import { assign } from '../../../engine/assign';
import type { MembersOf } from '../../../engine/layout/description';
import { stopTweens, tween } from '../../../engine/time/tween';
import { EffectUtil } from '../../../figures/EffectUtil';
import type { letterRow } from './cellParts';

type List = MembersOf<ReturnType<typeof letterRow>>['charList'];

const MIDDLE = 650;
/** Pet and monster stand at both ends: a longer row would cover their faces. */
const WIDEST = 650;
const HOP = 26;

/** Shows a word that is spelled. */
export class LetterRow {
  /** The scale of a short word. */
  largest = 1;

  constructor(private readonly list: List) {}

  /** A new word has a row of its own, in the middle and never too wide. */
  lay(word: SpelledWord) {
    const { list, largest } = this;
    const { places, width, scale: share } = rowOf(word.cells, WIDEST / largest);
    const scale = largest * share;
    for (const cell of list.shownCells) stopTweens(cell);
    EffectUtil.removeShake(list);
    list.show(word.cells, (cell, { right, isFixed, typed, isShown }, index) => {
      cell.bg.visible = !isFixed;
      cell.grayImg.visible = isShown;
      cell.realTxt.text = right;
      cell.charTxt.text = typed;
      cell.insertImg.visible = index === word.cursor && !word.isDone && !isFixed;
    });
    for (const [i, cell] of list.shownCells.entries()) assign(cell, { x: places[i], y: 0 });
    assign(list, { scale, x: MIDDLE - (width * scale) / 2, y: (CELL.height * (1 - scale)) / 2 });
  }

  /** The word has changed, or the cursor has moved. */
  update() {
    this.list.refresh();
  }

  /** A letter falls into its place. */
  write(place: number) {
    this.update();
    const letter = this.list.cellAt(place)?.charTxt;
    if (!letter) return;
    letter.scale = 0.8;
    tween(letter, { scaleX: 0.5, scaleY: 0.5 }, 180, { ease: 'backOut' });
  }

  /** All cells are full, and the word isn't right. */
  refuse() {
    EffectUtil.shake(this.list, true);
  }

  /** The letters of a right word hop one after the other. */
  cheer() {
    for (const [i, cell] of this.list.shownCells.entries()) {
      const back = () => tween(cell, { y: 0 }, 160, { ease: 'bounceOut' });
      tween(cell, { y: -HOP }, 120, { ease: 'quadOut', delay: 35 * i, done: back });
    }
  }
}
