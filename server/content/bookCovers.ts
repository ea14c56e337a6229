import { drawing, fade, tag } from '../../content/art/drawing';
import { emoji } from '../../content/art/emoji';
import { rect } from '../../content/art/frames';
import { letters } from '../../content/art/lettering';
import { TONES } from '../../content/art/look';
import { type Ground, island } from '../../content/art/scenery';
import { fittedPieces } from '../../content/art/wordPictures';
import { BY_THEME, type WordBook, wordBooks } from '../../content/words/books';
import type { Word } from '../../content/words/Word';

const TEAL = ['#9ff0dc', '#2bb8a0', '#12715f'] as const;
const GOLD = ['#ffe9a0', '#e8b53a', '#96690c'] as const;
/** A tone for each year of a stage. */
const YEARS = [TONES.orange, TONES.green, TONES.blue, TONES.purple, TONES.red, TEAL] as const;

const LINE = 6;

const linesOf = (text: string) => text.match(new RegExp(`.{1,${LINE}}`, 'gu')) ?? [];

function toneOf(book: WordBook) {
  const grades = wordBooks.filter(({ type, edition }) => type === book.type && edition === book.edition);
  // Two halves make a year; the list of all words comes after the last one.
  return book.grade.endsWith('表') ? GOLD : YEARS[Math.floor(grades.indexOf(book) / 2)];
}

/** The animals that live on the islands of the graded books, from the first one on. */
const DWELLERS =
  'hatching-chick rabbit hedgehog penguin turtle owl otter parrot sloth flamingo kangaroo giraffe elephant ' +
  'dolphin octopus swan peacock zebra seal spouting-whale eagle tiger leopard gorilla mammoth t-rex dragon';
const dwellers = DWELLERS.split(' ');

const GROUNDS: Record<string, Ground> = { middleschool: 'sand', highschool: 'snow' };

/** Grade by grade the islands are explored. */
function onIsland(book: WordBook) {
  const graded = wordBooks.filter(({ edition }) => edition === book.edition);
  const dweller = dwellers[graded.indexOf(book) % dwellers.length];
  return island(114, 190, 150, GROUNDS[book.type]) + emoji(dweller, 114, 136, 104);
}

/** A picture that is understood at a glance. */
const isPlain = ({ picture }: Word) => picture.length === 1 && !picture[0][0].startsWith('"');

/** Themes are collected like stickers. */
const stickers = ({ units }: WordBook) =>
  units
    .flatMap(({ words }) => words.find(isPlain) ?? words.find(({ picture }) => picture.length) ?? [])
    .slice(0, 4)
    .map((word, i) => {
      const [x, y] = [72 + 84 * (i % 2), 100 + 80 * Math.floor(i / 2)];
      return rect([x - 38, y - 36, 76, 72], 16, '#fffaf0') + fittedPieces(word.picture, x, y, 60, 56);
    })
    .join('');

/** The cover of a word book: its edition by what it shows, its year by the colour. */
export function bookCover(edition: string, grade: string) {
  const book = wordBooks.find((each) => each.edition === edition && each.grade === grade);
  if (!book) return;
  const [light, full, foot] = toneOf(book);
  return () =>
    drawing(
      210,
      280,
      rect([0, 6, 210, 274], 16, foot),
      rect([0, 0, 210, 272], 16, fade([light, full])),
      tag('circle', { cx: 114, cy: 136, r: 84, fill: '#fff', opacity: 0.25 }),
      rect([0, 0, 18, 272], 8, '#00000026'),
      ...linesOf(edition).map((line, at) => letters(line, 114, 46 + at * 34, 32, { edge: foot })),
      edition === BY_THEME ? stickers(book) : onIsland(book),
      rect([28, 226, 172, 38], 19, '#fffaf0'),
      letters(grade, 114, 254, 27, { fill: foot }),
    );
}
