import { type WordBook, wordBooks } from '../../content/words/books';
import { type BookChests, chestKey, reached, SHARES } from './bookChests';
import { placeNow, type Shelf, sizeOf } from './shelf';

const current = new Set(wordBooks.map(chestKey));

/** The books that the chests of a key were for, and how many words these had. */
export function boundAs(key: string) {
  const [edition, grade, size] = key.split(' ');
  return [{ books: [`${edition} ${grade}`], size: Number(size) }];
}

/**
 * The chests of books as they are bound now: those are open whose words have paid before. `passes` as they were kept,
 * before they are brought up to date.
 */
export function chestsNow(kept: BookChests, passes: Shelf['passes'], boundOf = boundAs): BookChests {
  const chests = Object.fromEntries(Object.entries(kept).filter(([key]) => current.has(key)));
  const paid = new Map<WordBook, number>();
  for (const [key, opened] of Object.entries(kept)) {
    if (current.has(key)) continue;
    for (const { books, size } of boundOf(key)) {
      // A book that has paid for all its words doesn't pay for those that its units have got since.
      let left = opened.length < SHARES.length ? (opened.length / SHARES.length) * size : Infinity;
      for (const name of books)
        for (const first of Object.keys(passes[name] ?? {})) {
          const place = placeNow(name, first);
          if (!place) continue;
          const paying = Math.min(place.words.length, left);
          left -= paying;
          paid.set(place.book, (paid.get(place.book) ?? 0) + paying);
        }
    }
  }
  for (const [book, words] of paid) {
    const key = chestKey(book);
    // To the nearest chest: a book that has grown by a word would else close its last one again.
    const nearly = words + sizeOf(book) / SHARES.length / 2;
    const opened = new Set([...(chests[key] ?? []), ...reached(nearly, sizeOf(book))]);
    if (opened.size) chests[key] = [...opened];
  }
  return chests;
}
