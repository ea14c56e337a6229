import type { WordChunks } from '../../../core/wordRecords';
import { shuffle } from '../../../engine/random';
import { StringUtil } from '../../../text/StringUtil';

const { removeNonEnglishChars: lettersOf } = StringUtil;
const OWN_PIECES = 3;

/** Three pieces for a word that the server has none for. */
function cut(word: string) {
  const size = Math.ceil(word.length / OWN_PIECES);
  return Array.from({ length: OWN_PIECES }, (_, i) => word.slice(i * size, (i + 1) * size));
}

/** A word that is put together from pieces. Some of the offered ones don't belong to it. */
export class ComposedWord {
  /** The pieces in the order in which they are offered. */
  readonly offered: readonly string[];
  /** How many pieces make the word. */
  readonly count: number;
  /** The places of the picked pieces among the offered ones. */
  picked: number[] = [];

  constructor(
    readonly word: string,
    chunks?: WordChunks,
  ) {
    const pieces = chunks ? [chunks.Opt1, chunks.Opt2, chunks.Opt3, chunks.Opt4] : cut(word);
    const filled = pieces.filter((piece) => piece?.trim());
    this.offered = shuffle(filled);
    this.count = Math.min(chunks?.OptNum || filled.length, filled.length);
  }

  get isComplete() {
    return this.picked.length === this.count;
  }

  /** Blanks and signs come by themselves. */
  get isRight() {
    return lettersOf(this.textOf(this.picked)) === lettersOf(this.word);
  }

  /** Whether a tap on this piece leads to the word: it comes next, or has to be taken back. */
  leadsOn(place: number) {
    const { picked, next } = this;
    return picked.includes(place) ? next === undefined : this.solve([...picked, place]).length > 0;
  }

  get lastPiece() {
    return this.offered[this.picked[this.picked.length - 1]] ?? '';
  }

  private textOf(places: readonly number[]) {
    return places.map((place) => this.offered[place]).join('');
  }

  /** Picks a piece, or gives back the one that was picked last. */
  toggle(place: number): 'picked' | 'returned' | undefined {
    const { picked } = this;
    if (picked.includes(place)) {
      if (place !== picked[picked.length - 1]) return undefined;
      picked.pop();
      return 'returned';
    }
    if (this.isComplete) return undefined;
    picked.push(place);
    return 'picked';
  }

  /** The place of the piece that comes next; none when the picked ones don't lead to the word. */
  get next(): number | undefined {
    return this.solve(this.picked)[this.picked.length];
  }

  /** The places to pick, one after the other. */
  solve(picked: readonly number[] = []): number[] {
    const [built, whole] = [lettersOf(this.textOf(picked)), lettersOf(this.word)];
    if (picked.length === this.count) return built === whole ? [...picked] : [];
    if (!whole.startsWith(built)) return [];
    const left = [...this.offered.keys()].filter((place) => !picked.includes(place));
    for (const place of left) {
      const found = this.solve([...picked, place]);
      if (found.length) return found;
    }
    return [];
  }
}
