/*
 * Lays out a column of grades beside a shelf of books, with a note below. The sizes follow from
 * the rows: SEEN fixes how many fit, and the dialog grows with it. The pictures start without a
 * skin and get one when the screen draws its rows.
 */
import { list, type MembersOf } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { box, dialogPanel, MIDDLE, picture, SCROLLS } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';
import { SCROLL_BAR } from './listParts';

const GRADE = { width: 270, height: 62 };
const GAP = 8;
/** A longer list has to be scrolled. */
export const SEEN = { grades: 6, books: 2 };
/**
 * Six rows of 62 with gaps of 8 make 6 * 70 - 8 = 412; the last row needs no gap after it.
 */
const HEIGHT = SEEN.grades * (GRADE.height + GAP) - GAP;
/** Books stand side by side, as on a shelf. */
const BOOK = { width: 290, height: HEIGHT };
/**
 * Two books take 2 * 298 - 8 = 588.
 */
const BOOKS = SEEN.books * (BOOK.width + GAP) - GAP;
/**
 * The 126 is made of 48 at the left, 30 between the columns and 48 at the right: 270 + 588 + 126 =
 * 984.
 */
const WIDTH = GRADE.width + BOOKS + 126;

const frame = (size: { width: number; height: number }) =>
  picture('', { var: 'rowImg', ...size, sizeGrid: '24,24,24,24' });

const gradeRow = () =>
  box(GRADE, frame(GRADE), label({ var: 'nameTxt', x: 26, y: 31, anchorY: 0.5, size: 26, bold: true }));

const bookRow = () =>
  box(
    BOOK,
    frame(BOOK),
    picture('', { var: 'coverImg', x: BOOK.width / 2, y: 162, width: 204, height: 272, ...MIDDLE }),
    label({ var: 'nameTxt', x: BOOK.width / 2, y: 334, size: 34, bold: true, ...MIDDLE }),
    label({ var: 'countTxt', x: BOOK.width / 2, y: 376, size: 24, color: COLOR.soft, ...MIDDLE }),
  );

/**
 * Taken from the grade row, but the book row uses the same names for its frame and its name.
 */
export type RowParts = MembersOf<ReturnType<typeof gradeRow>>;

/**
 * The bar gets its room on top of the given width, so it doesn't narrow the rows.
 */
const column = (x: number, width: number) => ({
  x,
  y: 84,
  width: width + SCROLL_BAR,
  height: HEIGHT,
  spaceX: GAP,
  spaceY: GAP,
  ...SCROLLS,
});

export class TextWordViewUI extends layout(
  dialogPanel(
    { title: '教材单词', width: WIDTH, height: HEIGHT + 166, foot: 64 },
    list({ var: 'gradeList', ...column(48, GRADE.width) }, gradeRow()),
    list({ var: 'bookList', ...column(78 + GRADE.width, BOOKS), repeatX: SEEN.books }, bookRow()),
    label({
      text: '词书由词屿自己编写，按难度或主题排列，不对应任何一套教材。',
      x: WIDTH / 2,
      y: HEIGHT + 133,
      ...MIDDLE,
      size: 22,
      color: COLOR.soft,
    }),
  ),
) {}
