const lettersOf = (text: string) => text.replaceAll(' ', '');

/** What became of a chunk: `long` ones can't be placed at all, which is no mistake. */
export type Placed = 'right' | 'complete' | 'wrong' | 'long';

/** A word that is put together from its chunks, from left to right. Blanks come by themselves. */
export class ChunkedWord {
  private placed = 0;

  constructor(readonly text: string) {}

  /** As far as it stands there, with a line for each letter that is missing. */
  get slots() {
    let letters = 0;
    return this.text.replace(/\S/g, (letter) => (letters++ < this.placed ? letter : '_'));
  }

  place(chunk: string): Placed {
    const [word, piece] = [lettersOf(this.text), lettersOf(chunk)];
    if (piece.length > word.length - this.placed + 1) return 'long';
    if (!word.startsWith(piece, this.placed)) return 'wrong';
    this.placed += piece.length;
    return this.placed === word.length ? 'complete' : 'right';
  }
}
