import type { Label } from '../../engine/text/label';
import { EffectUtil } from '../../figures/EffectUtil';
import { SoundUtil } from '../../sound/SoundUtil';
import type { CopyModeViewUI } from '../copy/CopyModeViewUI';

const IN_ROW = 5;
const BELOW = 20;

/** What is left of a word up to the next blank: its letters, which part it is, and of how many. */
export interface Part {
  number: number;
  count: number;
  letters: readonly string[];
}

/** Offers only the letters that are left to type of a word, or of its part up to the next blank. */
export class LetterList {
  private letters: readonly string[] = [];

  /** `take` says whether the letter belongs here. */
  constructor(
    private readonly list: CopyModeViewUI['wordKeyList'],
    private readonly counter: Label,
    take: (letter: string) => boolean,
  ) {
    list.onCellTap = (place) => take(this.letters[place]) || this.refuse(place);
  }

  show({ number, count, letters }: Part) {
    const { list, counter } = this;
    this.letters = letters;
    for (const cell of list.shownCells) EffectUtil.removeShake(cell);
    list.repeatX = Math.max(1, Math.min(letters.length, IN_ROW));
    list.repeatY = Math.max(1, Math.ceil(letters.length / IN_ROW));
    list.show(letters, ({ charTxt, bg2 }, letter) => {
      charTxt.text = letter;
      bg2.visible = false;
    });
    list.x = -list.width / 2;
    list.y = -list.height / 2;
    counter.text = `(${number}/${count})`;
    counter.y = list.height / 2 + BELOW;
    counter.visible = count > 1 && letters.length > 0;
  }

  private refuse(place: number) {
    const cell = this.list.cellAt(place);
    SoundUtil.playLocalSound('sound/wrong.wav');
    if (!cell || cell.bg2.visible) return;
    cell.bg2.visible = true;
    EffectUtil.shake(cell, true, () => {
      cell.bg2.visible = false;
    });
  }
}
