const lettersOf = (text: string) => text.replaceAll(' ', '');

/** What became of a chunk: `unfit` ones are too long, or leave a rest that nothing fills. That is no mistake. */
export type Placed = 'right' | 'complete' | 'wrong' | 'unfit';

/** A word that is put together from its chunks, from left to right. Blanks come by themselves. */
export class ChunkedWord {
  private placed = 0;
  /** The chunks that aren't placed yet. */
  private left: readonly string[];

  constructor(
    readonly text: string,
    chunks: readonly string[],
  ) {
    this.left = chunks.map(lettersOf);
  }

  /** The word as far as it stands there, with a line for each letter that is missing. */
  get slots() {
    let letters = 0;
    return this.text.replace(/\S/g, (letter) => (letters++ < this.placed ? letter : '_'));
  }

  place(chunk: string): Placed {
    const [rest, piece] = [lettersOf(this.text).slice(this.placed), lettersOf(chunk)];
    if (piece.length > rest.length + 1) return 'unfit';
    if (!rest.startsWith(piece)) return 'wrong';
    const left = without(this.left, piece);
    // "elephant" begins with its "e", too, but goes on only after "el".
    if (!canFill(rest.slice(piece.length), left)) return 'unfit';
    this.left = left;
    this.placed += piece.length;
    return piece === rest ? 'complete' : 'right';
  }
}

function without(chunks: readonly string[], taken: string) {
  const place = chunks.indexOf(taken);
  return chunks.filter((_, i) => i !== place);
}

const canFill = (rest: string, chunks: readonly string[]): boolean =>
  !rest ||
  chunks.some((chunk) => rest.startsWith(chunk) && canFill(rest.slice(chunk.length), without(chunks, chunk)));
