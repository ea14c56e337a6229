import type { CopiedWord } from '../../core/rules/wordPlay/CopiedWord';
import type { Cell, List } from '../../engine/list/list';
import type { Label } from '../../engine/text/label';
import { EffectUtil } from '../../util/EffectUtil';
import { SoundUtil } from '../../util/SoundUtil';

const IN_ROW = 5;
const BELOW = 20;

/** Offers only the letters that are left to type of a word, or of its part up to the next blank. */
export class LetterList {
  /** `typed` says whether the letter was the right one. */
  constructor(
    private readonly list: List<object>,
    private readonly counter: Label,
    typed: (letter: string) => boolean,
  ) {
    list.onCellTap = (place, record) => {
      const cell = list.cellAt(place);
      if (!typed((record as { letter: string }).letter) && cell) this.refuse(cell);
    };
  }

  show({ number, count, letters }: CopiedWord['part']) {
    const { list, counter } = this;
    for (const cell of list.shownCells) EffectUtil.removeShake(cell);
    list.repeatX = Math.max(1, Math.min(letters.length, IN_ROW));
    list.repeatY = Math.max(1, Math.ceil(letters.length / IN_ROW));
    list.array = letters.map((letter) => ({ letter, charTxt: { text: letter }, bg2: { visible: false } }));
    list.x = -list.width / 2;
    list.y = -list.height / 2;
    counter.text = `(${number}/${count})`;
    counter.y = list.height / 2 + BELOW;
    counter.visible = count > 1 && letters.length > 0;
  }

  private refuse(cell: Cell) {
    SoundUtil.playLocalSound('sound/wrong.wav');
    const mark = cell.child('bg2');
    if (!mark || mark.visible) return;
    mark.visible = true;
    EffectUtil.shake(cell, true, () => {
      mark.visible = false;
    });
  }
}
