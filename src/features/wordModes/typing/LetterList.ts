import { assign } from '../../../engine/assign';
import type { Label } from '../../../engine/text/label';
import { EffectUtil } from '../../../figures/EffectUtil';
import { SoundUtil } from '../../../sound/SoundUtil';
import { KEY_SKIN } from '../../../widgets/typing/keyBox';
import { pulse } from '../../../widgets/typing/pulse';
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
  /** The letters of the part. Each keeps its place; that of a used one is empty. */
  private letters: readonly string[] = [];
  private readonly used = new Set<number>();
  private number = 0;
  private tapped = -1;
  private stopPulse = () => {};

  /** `take` says whether the letter belongs here. */
  constructor(
    private readonly list: CopyModeViewUI['wordKeyList'],
    private readonly counter: Label,
    take: (letter: string) => boolean,
  ) {
    list.onCellTap = (place) => {
      this.tapped = place;
      if (!take(this.letters[place])) this.refuse(place);
    };
  }

  /** Another word begins. */
  begin() {
    this.number = 0;
  }

  /** `next` is the letter that glows. Most exercises don't tell which one comes next. */
  show({ number, count, letters }: Part, next = '') {
    if (number !== this.number) this.layOut(letters);
    this.number = number;
    this.take(letters);
    this.draw(next);
    assign(this.counter, { text: `(${number}/${count})`, visible: count > 1 && letters.length > 0 });
  }

  private layOut(letters: readonly string[]) {
    const { list } = this;
    this.letters = letters;
    this.used.clear();
    const inRow = Math.max(IN_ROW, Math.ceil(letters.length / ROWS));
    list.repeatX = Math.max(1, Math.min(letters.length, inRow));
    list.repeatY = Math.max(1, Math.ceil(letters.length / inRow));
  }

  /** Of equal letters the one that was tapped is used, else the first one. */
  private take(left: readonly string[]) {
    const rest = [...left];
    const rank = (place: number) => (this.used.has(place) ? 2 : +(place === this.tapped));
    const places = [...this.letters.keys()].reverse().sort((one, other) => rank(one) - rank(other));
    this.tapped = -1;
    this.used.clear();
    for (const place of places) {
      const at = rest.indexOf(this.letters[place]);
      if (at < 0) this.used.add(place);
      else rest.splice(at, 1);
    }
  }

  private draw(next: string) {
    const { list, letters, used } = this;
    this.stopPulse();
    for (const cell of list.shownCells) EffectUtil.removeShake(cell);
    const wanted = letters.findIndex((letter, place) => letter === next && !used.has(place));
    list.show(letters, (cell, letter, place) => {
      cell.charTxt.text = letter;
      cell.bg2.visible = false;
      cell.cap.skin = place === wanted ? KEY_SKIN.wanted : KEY_SKIN.plain;
      cell.visible = !used.has(place);
    });
    const called = list.cellAt(wanted);
    this.stopPulse = called ? pulse(called) : () => {};
    const scale = Math.min(1, ROOM.width / list.width, ROOM.height / list.height);
    assign(list, { scale, x: (-scale * list.width) / 2, y: (-scale * list.height) / 2 });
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
