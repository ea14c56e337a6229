import { assign } from '../../../engine/assign';
import { canBeTyped, cellsOf } from './letterCells';
import type { SpellingRules } from './spellingRules';

export enum InsertTypeEnum {
  /** The first attempt, into empty cells. */
  Normal = 1,
  /** The word was given up: what was wrong is shown, to be typed over. */
  Look = 2,
  /** Then the whole word is typed once more, without help. */
  Repeat = 3,
}

/**
 * What a character has led to: the word is right, or was looked up and is to be repeated, or has been repeated. Where a
 * shown word is copied, a wrong character is refused.
 */
export type Written = 'right' | 'repeat' | 'repeated' | 'refused' | undefined;

/** A word that is typed into a row of cells, in any order and with corrections. */
export class SpelledWord {
  readonly cells;
  state = InsertTypeEnum.Normal;
  /** The cell that takes the next character. */
  cursor = 0;
  /** Right, or repeated: it takes no more characters. */
  isDone = false;
  /** The word after the last gap that was copied: a player who copies the whole word still types this rest. */
  private rest = '';

  constructor(
    word: string,
    private readonly rules: Pick<SpellingRules, 'typesSigns' | 'forgivesCase' | 'tapsEmptyCells'>,
  ) {
    this.cells = cellsOf(word, rules.typesSigns);
    this.toStart();
  }

  private toStart() {
    this.cursor = Math.max(
      0,
      this.cells.findIndex(({ isFixed }) => !isFixed),
    );
  }

  /** The word without its blanks. */
  get text() {
    return this.cells.map(({ right }) => right).join('');
  }

  /** What stands in the cells, with a "?" for each that is empty. */
  get answer() {
    return this.cells.map(({ typed }) => typed || '?').join('');
  }

  /** The same with the blanks of the word. */
  get spacedAnswer() {
    return this.cells.map(({ typed, blanks }) => ' '.repeat(blanks) + (typed || '?')).join('');
  }

  get isFull() {
    return this.cells.every(({ typed }) => typed);
  }

  get rightCount() {
    return this.cells.filter(({ typed, right }) => typed === right).length;
  }

  /** The next letter that is right but for its case, when nothing else is wrong; else -1. */
  get wrongCase() {
    const { cells, cursor } = this;
    if (cells.some(({ typed, right }) => typed.toLowerCase() !== right.toLowerCase())) return -1;
    const isWrong = ({ typed, right }: (typeof cells)[number]) => typed !== right;
    return cells[cursor] && isWrong(cells[cursor]) ? cursor : cells.findIndex(isWrong);
  }

  write(character: string): Written {
    const cell = this.cells[this.cursor];
    const { typesSigns, forgivesCase } = this.rules;
    // A blank, or an apostrophe that stands there already, is no mistake.
    if (!cell || this.isDone || !canBeTyped(character, typesSigns)) return undefined;
    if (this.endsCopy(character)) return undefined;
    const isCopied = this.state === InsertTypeEnum.Look;
    if (!cell.isFixed) {
      const isRight = forgivesCase && character.toLowerCase() === cell.right.toLowerCase();
      const typed = isRight ? cell.right : character;
      if (isCopied && typed !== cell.right) return 'refused';
      cell.typed = typed;
      cell.isShown = false;
    }
    if (this.rightCount === this.cells.length) return this.complete();
    if (isCopied) this.toNextGap();
    else this.move(1);
    return undefined;
  }

  /** To the next cell that still needs a character, from the start again after the last. */
  private toNextGap() {
    const gaps = this.cells.flatMap(({ typed }, index) => (typed ? [] : [index]));
    this.cursor = gaps.find((index) => index > this.cursor) ?? gaps[0] ?? this.cursor;
  }

  /**
   * Whether the character only ends the copied word: then it is no part of the repetition, which begins with the first
   * character.
   */
  private endsCopy(character: string) {
    const isRest = character === this.rest[0] && character !== this.cells[this.cursor].right;
    this.rest = isRest ? this.rest.slice(1) : '';
    return isRest;
  }

  private complete(): Written {
    if (this.state === InsertTypeEnum.Look) {
      this.rest = this.text.slice(this.cursor + 1);
      this.state = InsertTypeEnum.Repeat;
      for (const cell of this.cells) if (!cell.isFixed) cell.typed = '';
      this.toStart();
      return 'repeat';
    }
    this.isDone = true;
    return this.state === InsertTypeEnum.Normal ? 'right' : 'repeated';
  }

  /** To the next cell on this side that can be typed in, if there is one. */
  move(way: 1 | -1) {
    let next = this.cursor + way;
    while (this.cells[next]?.isFixed) next += way;
    if (this.cells[next]) this.cursor = next;
  }

  /** Empties the cell that the cursor leaves. */
  erase() {
    const cell = this.cells[this.cursor];
    if (this.isDone || !cell) return;
    if (!cell.isFixed) cell.typed = '';
    this.move(-1);
  }

  /** Whether the cursor can be put there. */
  canGoTo(index: number) {
    const cell = this.cells[index];
    return !!cell && !cell.isFixed && (!!cell.typed || this.rules.tapsEmptyCells);
  }

  /** Shows what belongs into one cell, which is then to be typed. */
  reveal(index: number) {
    assign(this.cells[index], { typed: '', isShown: true });
    this.cursor = index;
  }

  /** Shows what belongs into each cell that is wrong. What is right stays. */
  look() {
    this.state = InsertTypeEnum.Look;
    for (const cell of this.cells) {
      cell.isShown = cell.typed !== cell.right;
      if (cell.isShown) cell.typed = '';
    }
    const wrong = this.cells.findIndex(({ isShown }) => isShown);
    if (wrong >= 0) this.cursor = wrong;
    else this.toStart();
  }
}
