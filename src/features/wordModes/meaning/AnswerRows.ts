import type { MeaningOption } from '../../../core/wordRecords';
import { tween } from '../../../engine/time/tween';
import { EffectUtil } from '../../../figures/EffectUtil';
import { writeMessage } from '../../../kit/message';
import { COLOR } from '../../../kit/style';
import { liveCell, STEPPED_BACK } from '../parts/liveCell';
import type { ListenAndPickUI } from './ListenAndPickUI';

const NORMAL = 'img/wordGame/img_option_normal.png';
const JUDGED = {
  right: { row: 'img/wordGame/img_option_right.png', mark: 'img/wordGame/img_right.png' },
  wrong: { row: 'img/wordGame/img_option_wrong.png', mark: 'img/wordGame/img_wrong.png' },
};
const LARGEST = 42;

type Pick = (option: MeaningOption, row: number) => void;

/** The meanings to pick from. */
export class AnswerRows {
  private options: readonly MeaningOption[] = [];

  constructor(
    private readonly list: ListenAndPickUI['answerList'],
    pick: Pick,
  ) {
    // A wrong row stays wrong.
    list.onCellTap = (row) => list.cellAt(row)?.symbolIcon.skin || pick(this.options[row], row);
  }

  show(options: readonly MeaningOption[]) {
    this.options = options;
    this.list.show(options, (cell, { Cn }, row) => {
      cell.optionImg.skin = NORMAL;
      cell.symbolIcon.skin = '';
      cell.alpha = 1;
      cell.optionTxt.color = COLOR.dark;
      writeMessage(cell.optionTxt, Cn, LARGEST);
      liveCell(cell, row);
    });
  }

  /** A wrong pick tells which word it means. */
  judge(row: number, isRight: boolean) {
    const cell = this.list.cellAt(row);
    if (!cell) return;
    const look = isRight ? JUDGED.right : JUDGED.wrong;
    const { optionImg, optionTxt, symbolIcon: mark } = cell;
    optionImg.skin = look.row;
    mark.skin = look.mark;
    mark.scale = 0.3;
    tween(mark, { scaleX: 1, scaleY: 1 }, 250, { ease: 'backOut' });
    if (isRight) return;
    writeMessage(optionTxt, `${optionTxt.text} = ${this.options[row].En}`, LARGEST);
    EffectUtil.shake(cell, true);
  }

  /** The tap was felt, but doesn't count. */
  refuse(row: number) {
    const cell = this.list.cellAt(row);
    if (cell) EffectUtil.shake(cell, true);
  }

  /** After a miss the right answer turns green, and the other wrong ones step back. */
  leave(right: MeaningOption) {
    for (const [row, cell] of this.list.shownCells.entries())
      if (this.options[row] === right) cell.optionTxt.color = COLOR.right;
      else if (!cell.symbolIcon.skin) cell.alpha = STEPPED_BACK;
  }

  /** Nobody needs this answer any more. */
  get steppedBack() {
    return this.list.shownCells.find(({ alpha }) => alpha === STEPPED_BACK);
  }

  /** Makes the choice easier: one wrong answer steps back. */
  ease(right: MeaningOption) {
    const cell = this.list.cellAt(this.options.findIndex((option) => option !== right));
    if (cell) cell.alpha = STEPPED_BACK;
  }

  rowOf(option: MeaningOption) {
    return this.list.cellAt(this.options.indexOf(option));
  }
}
