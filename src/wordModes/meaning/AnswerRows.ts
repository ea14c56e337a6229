/*
 * Fills a list with the meanings offered for a word, passes on which one is tapped and marks that
 * row as right or wrong. It doesn't know the right answer: the option object travels in the row's
 * record and back to the caller, who decides and then calls judge() with the same row number. Each
 * show() replaces the records of the word before.
 */
import type { MeaningOption } from '../../core/wordRecords';
import type { Image } from '../../engine/image';
import type { Cell, List } from '../../engine/list/list';
import type { GameNode } from '../../engine/node';
import type { Label } from '../../engine/text/label';
import { tween } from '../../engine/time/tween';
import { EffectUtil } from '../../util/EffectUtil';
import { liveCell } from '../parts/liveCell';
import { partsOf } from '../parts/partsOf';

const NORMAL = 'img/wordGame/img_option_normal.png';
const JUDGED = {
  right: { row: 'img/wordGame/img_option_right.png', mark: 'img/wordGame/img_right.png' },
  wrong: { row: 'img/wordGame/img_option_wrong.png', mark: 'img/wordGame/img_wrong.png' },
};
const FONT_SIZE = 64;

/** Rides along in the record of a row. */
interface Offered {
  option: MeaningOption;
}

interface Row {
  optionImg: Image;
  optionTxt: Label;
  symbolIcon: Image;
}

type Pick = (option: MeaningOption, row: number) => void;

/** The meanings to pick from. */
export class AnswerRows {
  constructor(
    private readonly list: List<object>,
    pick: Pick,
  ) {
    list.onCellTap = (row, record) => pick((record as Offered).option, row);
    list.renderHandler = (cell, row) => {
      fitText(cell);
      liveCell(cell, row);
    };
  }

  show(options: readonly MeaningOption[]) {
    this.list.array = options.map((option) => ({
      option,
      optionTxt: { text: option.Cn },
      optionImg: { skin: NORMAL },
      symbolIcon: { skin: '' },
    }));
  }

  /** A wrong pick tells which word it means. */
  judge(row: number, isRight: boolean) {
    const cell = this.list.cellAt(row);
    if (!cell) return;
    const look = isRight ? JUDGED.right : JUDGED.wrong;
    const { optionImg, optionTxt, symbolIcon: mark } = partsOf<Row>(cell);
    optionImg.skin = look.row;
    mark.skin = look.mark;
    mark.scale = 0.3;
    tween(mark, { scaleX: 1, scaleY: 1 }, 250, { ease: 'backOut' });
    if (isRight) return;
    // Only the label grows, not its record, so the text has to be fitted once more.
    optionTxt.text += ` = ${(cell.record as unknown as Offered).option.En}`;
    fitText(cell);
    EffectUtil.shake(cell, true);
  }

  rowOf(option: MeaningOption): GameNode | undefined {
    // Found by identity, so it takes the very object that was given to show(); undefined while no
    // shown cell holds it.
    return this.list.shownCells.find(({ record }) => record.option === option);
  }
}

function fitText(cell: Cell) {
  const { optionTxt: text } = partsOf<Row>(cell);
  // Back to full size first, since the text is measured there; otherwise one already shrunk to 51
  // would seem to fit and jump back to 64. A width of 480 and a text of 600 give 64 * 0.8 = 51.2,
  // so 51.
  text.fontSize = FONT_SIZE;
  text.fontSize = Math.floor(FONT_SIZE * Math.min(1, text.width / text.textWidth));
}
