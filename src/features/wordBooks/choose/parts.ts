/*
 * Builds layout descriptions for choosing word books: a rail with the kinds, a page panel beside
 * it, and inside the page either a plain grid of books or a shelf with editions next to the grid.
 * Nothing is filled in here. Each part that changes carries a `var` name, and the cell types are
 * derived from these descriptions, so code such as `drawBook` is checked against the names used
 * here. The rail and the page count from the screen's corner, the contents of the page from the
 * page's own.
 */
import { type Description, list, type MembersOf, node } from '../../../engine/layout/description';
import type { Cell, List } from '../../../engine/list/list';
import { button } from '../../../kit/buttons';
import { box, creamPanel, MIDDLE, picture, SCROLLS } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { tab } from '../../../kit/tabs';
import { label } from '../../../kit/text';
import { comingLine } from '../onItsWay';

const TOP = 96;
/**
 * The rail, the page and the grid of the shelf stretch with this, but the note under the owl has a
 * fixed place and must be moved by hand.
 */
const HEIGHT = 580;
/**
 * Ends at x 220, which leaves a gap of 16 before the page at 236.
 */
const RAIL = { x: 24, y: TOP, width: 196, height: HEIGHT };
/** The large panel beside the kinds of books. */
export const PAGE = { x: 236, y: TOP, width: 1040, height: HEIGHT };

/**
 * The tabs are 172 wide and their list starts at x 12, so 12 stays free on both sides of the rail.
 */
const TAB = { width: RAIL.width - 24, height: 66 };

/** The kinds of books, down the left side, with room above and below them for other parts. */
export const typeRail = <const C extends readonly Description[]>(
  { head = 16, foot = 16 }: { head?: number; foot?: number } = {},
  ...more: C
) =>
  box(
    RAIL,
    node('Rect', {
      width: RAIL.width,
      height: HEIGHT,
      radius: 36,
      fillColor: '#eefadf',
      lineColor: '#7cc257',
      lineWidth: 5,
    }),
    list(
      {
        var: 'typeList',
        x: 12,
        y: head,
        width: TAB.width,
        height: HEIGHT - head - foot,
        repeatX: 1,
        spaceY: 8,
        ...SCROLLS,
      },
      tab({ ...TAB, size: 30 }),
    ),
    ...more,
  );

export const pagePanel = creamPanel({ ...PAGE });

/**
 * With gaps of 8 a row takes 72, so the list of 258 shows three editions and the top 42 of a
 * fourth.
 */
const edition = () =>
  box(
    { width: 200, height: 64 },
    picture('img/myword/itembg.png', { var: 'bg', sizeGrid: '28,28,28,28', width: 200, height: 64 }),
    label({ var: 'nameTxt', x: 100, y: 32, ...MIDDLE, size: 25, bold: true }),
    picture('img/myword/new.png', { var: 'newIcon', x: 184, y: 10, ...MIDDLE, width: 34, height: 34 }),
  );
export type EditionList = List<MembersOf<ReturnType<typeof edition>>>;

const CARD = { width: 186, height: 236 };

/**
 * For two lines the card grows from 236 to 264. The name, set by its middle, moves down by half of
 * that, and the word count by all of it.
 */
const SECOND_LINE = 28;

/** A word book that can be added. Its name has one line or two. */
const bookCard = (more: number) =>
  box(
    { ...CARD, height: CARD.height + more },
    picture('img/myword/infoBg.png', { sizeGrid: '30,30,30,30', ...CARD, height: CARD.height + more }),
    picture('', { var: 'coverImg', x: 12, y: 14, width: 108, height: 144 }),
    picture('img/myword/new.png', { var: 'newIcon', x: 20, y: 18, ...MIDDLE }),
    picture('img/myword/learning.png', { var: 'learningIcon', x: 66, y: 140, ...MIDDLE }),
    button('img/myword/look.png', { var: 'lookBtn', x: 151, y: 122 }),
    // The hand stays in the card, beside the cover.
    button('img/myword/addbtn_g.png', {
      var: 'addBtn',
      x: 151,
      y: 50,
      handFrom: 'below',
      handAt: { x: 34, rotation: 20, scale: 0.8 },
    }),
    label({
      var: 'gradeTxt',
      x: CARD.width / 2,
      y: 180 + more / 2,
      ...MIDDLE,
      size: 24,
      bold: true,
      align: 'center',
    }),
    label({ var: 'wordNumTxt', x: CARD.width / 2, y: 211 + more, ...MIDDLE, size: 22, color: COLOR.soft }),
  );
/**
 * The extra height changes only sizes and places, so one type serves cards of both heights.
 */
type BookParts = MembersOf<ReturnType<typeof bookCard>>;
export type BookCard = Cell<BookParts>;
export type BookList = List<BookParts>;

/** Books side by side. Where there are none, a line says why. */
export const bookGrid = <const V extends string>(
  name: V,
  at: { x: number; y: number; height: number },
  repeatX: number,
  nameLines = 1,
) =>
  list(
    { var: name, ...at, width: repeatX * (CARD.width + 8) + 6, repeatX, spaceX: 8, spaceY: 10, ...SCROLLS },
    bookCard((nameLines - 1) * SECOND_LINE),
  );

/** Nobody should take our lists for those of a textbook. */
const HONEST = {
  text: '词书由词屿自己编写，按难度或主题排列，不对应任何一套教材。',
  size: 22,
  color: COLOR.soft,
};

/**
 * At x 520, half the page's width without its offset, so it has to be put inside a box that stands
 * at `PAGE`.
 */
export const honestLine = label({ ...HONEST, x: PAGE.width / 2, y: HEIGHT - 38, ...MIDDLE });

/**
 * The editions end at 228. Four columns take 4 * 194 + 6 = 782, so the grid ends at 1022 of the
 * page's 1040; a fifth wouldn't fit.
 */
const GRID_X = 240;
/**
 * From y 362 the note reaches down to 552, level with the lower edge of the grid.
 */
const NOTE = { width: 200, height: 190 };

/** The editions of a kind, and the books of the chosen one. */
export const bookShelf = [
  list(
    { var: 'editionList', x: 22, y: 22, width: 206, height: 258, repeatX: 1, spaceY: 8, ...SCROLLS },
    edition(),
  ),
  picture('img/myword/owl.png', { x: 122, y: 330, ...MIDDLE, width: 90, height: 90 }),
  box(
    { x: 22, y: 362 },
    picture('img/myword/infoBg.png', { sizeGrid: '30,30,30,30', ...NOTE }),
    label({
      ...HONEST,
      text: '词书由词屿\n自己编写，\n按难度或主题\n排列，不对应\n任何一套教材。',
      x: 14,
      y: 10,
      width: NOTE.width - 28,
      height: NOTE.height - 20,
      valign: 'middle',
      leading: 5,
      wordWrap: true,
    }),
  ),
  bookGrid('gradeList', { x: GRID_X, y: 22, height: HEIGHT - 50 }, 4),
  label({
    var: 'noBooksTxt',
    text: '这里还没有词书，看看别的吧~',
    x: (GRID_X + PAGE.width) / 2,
    y: 250,
    ...MIDDLE,
    size: 28,
    visible: false,
  }),
  comingLine('comingTxt', (GRID_X + PAGE.width) / 2, 250),
] as const;
