import { isLetter } from './DictatedWord';

/** A word that is typed letter by letter. Blanks and other signs fill in by themselves. */
export class CopiedWord {
  /** How many of its signs stand there, those included that come before the next letter. */
  length = 0;
  isDone = false;

  constructor(readonly text: string) {
    this.skipSigns();
  }

  private skipSigns() {
    while (this.length < this.text.length && !isLetter(this.text[this.length])) this.length++;
  }

  /** The letter that comes next; none in a text without letters, which any key completes. */
  get expected() {
    return this.text[this.length] ?? '';
  }

  get written() {
    return this.text.slice(0, this.length);
  }

  /** Writes the letter when it is the right one. */
  type(letter: string) {
    if (this.isDone || (this.expected && letter.toLowerCase() !== this.expected.toLowerCase())) return false;
    this.length++;
    this.skipSigns();
    this.isDone = this.length >= this.text.length;
    return true;
  }

  /** The part between two blanks that is being typed, and its letters that are left. */
  get part() {
    const { text, length } = this;
    return {
      number: text.slice(0, length).split(' ').length,
      count: text.split(' ').length,
      letters: [...text.slice(length).split(' ')[0]].filter(isLetter),
    };
  }
}
