import { assign } from '../../../engine/assign';
import type { Label } from '../../../engine/text/label';
import { EffectUtil } from '../../../figures/EffectUtil';
import { SoundUtil } from '../../../sound/SoundUtil';
import type { CopyModeViewUI } from '../copy/CopyModeViewUI';

/** The letters lie in two rows at most, between the word and the end of the book. Where they are many, they are smaller. */
const ROWS = 2;
const IN_ROW = 5;
const ROOM = { width: 520, height: 140 };

/** The rest of a word up to the next blank: its letters, which part it is, and of how many. */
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
    const inRow = Math.max(IN_ROW, Math.ceil(letters.length / ROWS));
    list.repeatX = Math.max(1, Math.min(letters.length, inRow));
    list.repeatY = Math.max(1, Math.ceil(letters.length / inRow));
    list.show(letters, ({ charTxt, bg2 }, letter) => {
      charTxt.text = letter;
      bg2.visible = false;
    });
    const scale = Math.min(1, ROOM.width / list.width, ROOM.height / list.height);
    assign(list, { scale, x: (-scale * list.width) / 2, y: (-scale * list.height) / 2 });
    counter.text = `(${number}/${count})`;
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
