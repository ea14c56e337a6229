import { words } from '.';
import type { Word } from './Word';

/** The tiles of compose mode. */
const tiles = 4;

/**
 * The pieces of a word in order, filled up to four with pieces of other words that look likely but lead
 * nowhere: none may stand where an own piece ends and still go on rightly.
 */
export function composeTiles(word: Word): string[] {
  const found = [...word.chunks];
  for (const other of neighbours(word)) {
    if (found.length === tiles) break;
    // A first piece stands in for a first piece, a last for a last.
    const place = found.length % 2 ? 0 : other.chunks.length - 1;
    const piece = other.chunks[place];
    if (!found.includes(piece) && !goesOn(word, piece)) found.push(piece);
  }
  return found;
}

/** Whether a piece could be taken for the next one somewhere in the word. */
function goesOn(word: Word, piece: string): boolean {
  const spelling = word.chunks.join('');
  let at = 0;
  return word.chunks.some((chunk) => {
    const goes = spelling.startsWith(piece, at);
    at += chunk.length;
    return goes;
  });
}

const places = new Map(words.map((word, at) => [word, at]));

/** Other words of the same make, then the nearest in the lessons: a child has met most of them. */
function* neighbours(word: Word): Generator<Word> {
  const at = places.get(word) ?? -1;
  const around = function* () {
    for (let distance = 1; distance <= words.length; distance++)
      for (const other of [words[at - distance], words[at + distance]]) if (other) yield other;
  };
  for (const other of around()) if (makeOf(other) === makeOf(word)) yield other;
  for (const other of around()) if (makeOf(other) !== makeOf(word)) yield other;
}

const makeOf = ({ word, parts }: Word): 'phrase' | 'long' | 'short' => {
  if (word.includes(' ')) return 'phrase';
  return parts.length > 1 ? 'long' : 'short';
};
