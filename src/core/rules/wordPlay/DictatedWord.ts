export const isLetter = (sign: string) => /[a-z]/i.test(sign);
/** Signs count for nothing; blanks between words do. */
const heard = (text: string) => text.replace(/[^a-z\s]/gi, '');

/**
 * What a key has led to: more letters to come, a part that is right, one that is wrong, one that was copied, or a letter
 * that doesn't belong there.
 */
export type Judged = 'open' | 'right' | 'wrong' | 'copied' | 'refused';

/**
 * A word that is written down from hearing it, part by part up to the next blank. A part that was wrong is shown to be
 * copied, then written from memory once more. Signs between the letters fill in by themselves.
 */
export class DictatedWord {
  /** So many signs of the word are done. */
  private done = 0;
  private letters = '';
  /** The part is shown, to be copied. */
  isShown = false;
  /** The letters of the last part were right, but for capitals. */
  lacksCapitals = false;

  constructor(readonly text: string) {
    this.begin();
  }

  private begin() {
    this.letters = '';
    this.done += signsAt(this.text, this.done);
    if (this.isDone || heard(this.part)) return;
    // A part without letters needs no writing.
    this.done = this.endOfPart + 1;
    this.begin();
  }

  get isDone() {
    return this.done >= this.text.length;
  }

  private get endOfPart() {
    const blank = this.text.indexOf(' ', this.done);
    return blank < 0 ? this.text.length : blank;
  }

  /** What is still to be written up to the next blank. */
  private get part() {
    return this.text.slice(this.done, this.endOfPart);
  }

  /** What stands there: all that is done, and the letters that were typed since. */
  get written() {
    return this.text.slice(0, this.done) + this.letters;
  }

  /** What may be seen of the word. */
  get shown() {
    return this.isShown ? this.written + this.part.slice(this.letters.length) : this.text.slice(0, this.done);
  }

  /** The letter that belongs here. */
  get expected() {
    return this.part[this.letters.length] ?? '';
  }

  /** The part that is being written, and its letters that aren't used yet. */
  get left() {
    const letters = [...this.part].filter(isLetter);
    for (const used of this.letters) if (letters.includes(used)) letters.splice(letters.indexOf(used), 1);
    return {
      number: this.text.slice(0, this.done).split(' ').length,
      count: this.text.split(' ').length,
      letters,
    };
  }

  /** Nothing of the part is written yet. */
  get isFresh() {
    return !this.letters;
  }

  type(letter: string): Judged {
    if (this.isDone || !isLetter(letter)) return 'open';
    // One letter too many would push all others out of their places.
    if (this.isShown && letter !== this.expected) return 'refused';
    this.letters += letter;
    this.letters += this.part.substr(this.letters.length, signsAt(this.part, this.letters.length));
    return this.letters.length < this.part.length ? 'open' : this.judge();
  }

  /** The player is done with this part, however much is written. */
  enter(): Judged {
    if (this.isDone || (this.isShown && !this.letters)) return 'open';
    return this.judge();
  }

  private judge(): Judged {
    const [written, right] = [this.letters, this.part].map(heard);
    this.lacksCapitals = written !== right && written.toLowerCase() === right.toLowerCase();
    if (written !== right) return 'wrong';
    if (this.isShown) {
      this.isShown = false;
      this.letters = '';
      return 'copied';
    }
    this.done = this.endOfPart + 1;
    this.begin();
    return 'right';
  }

  /** Shows the part to be copied. */
  show() {
    this.isShown = true;
    this.letters = '';
  }

  /** Takes back the last letter, with the signs that came after it. */
  erase() {
    this.letters = this.letters.replace(/[a-z][^a-z]*$/i, '');
  }

  eraseAll() {
    this.letters = '';
  }
}

/** How many signs that fill in by themselves stand here. */
function signsAt(text: string, place: number) {
  let end = place;
  while (end < text.length && text[end] !== ' ' && !isLetter(text[end])) end++;
  return end - place;
}
