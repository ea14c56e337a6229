/*
 * Describes the look of the word book dialog: book cards at the left, unit rows at the right, and
 * a preview for a player without books. The cards and rows are templates for the two lists, and
 * MyWordDialog fills them through the names given as var. Positions derive from the shared column
 * and card sizes, so a change to one of these moves whatever is measured from it.
 */
import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { purse } from '../../../kit/amounts';
import { button, pillButton } from '../../../kit/buttons';
import { BELOW_BAR, backdrop, box, column, MIDDLE, picture, SCREEN, SCROLLS } from '../../../kit/panels';
import { progressBar } from '../../../kit/progressBar';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';
import { comingLine } from '../onItsWay';

/**
 * The columns' contents hang from this height, so they move together if the bar changes.
 */
const TOP = BELOW_BAR.y;
/**
 * Ends at 640, which leaves a gap of 16 before the right column.
 */
const LEFT = { x: 24, width: 616 };
const RIGHT = { x: 656, width: 620 };
/**
 * Used for the card, its background and the width of the list, which has to stay in step with it.
 */
const BOOK = { width: 570, height: 150 };
/**
 * Four rows with their gaps take 4 * 102 = 408 of the list's 476, so 68 of the fifth row's 92 can
 * be seen.
 */
const UNIT = { width: 572, height: 92 };
/**
 * The outer 30 on each side keep their size when the picture is stretched, so one image serves
 * both the book cards and the flatter unit rows.
 */
const card = { sizeGrid: '30,30,30,30' } as const;
const scrolls = { repeatX: 1, spaceY: 10, ...SCROLLS };

/** How long the bar of a book is when all its words are learnt. */
export const BAR = 286;

/**
 * Pictures with an empty skin get theirs when the cell is drawn. The name processBar belongs to
 * the mask of the bar, whose width MyWordDialog sets between 1 and BAR. A tap on deleteBtn is told
 * apart by that name; a tap elsewhere on the card chooses the book.
 */
const book = () =>
  box(
    BOOK,
    picture('img/myword/infoBg.png', { var: 'bg', ...card, ...BOOK }),
    picture('', { var: 'bookImg', x: 16, y: 13, width: 93, height: 124 }),
    label({ var: 'nameTxt', x: 128, y: 34, anchorY: 0.5, size: 28, bold: true }),
    box(
      { var: 'learningBox', x: 488, y: 12 },
      node('Rect', { width: 64, height: 32, radius: 16, fillColor: '#55b833' }),
      title({ text: '在学', x: 32, y: 16, size: 22, edge: '#2f7d19' }),
    ),
    progressBar({ maskVar: 'processBar', x: 128, y: 62, width: BAR, height: 26, fill: '#6cc644' }),
    label({ var: 'wordTxt', x: 128, y: 116, anchorY: 0.5, size: 22, color: COLOR.soft }),
    label({ var: 'starTxt', x: 330, y: 116, anchorY: 0.5, size: 22, color: COLOR.soft }),
    button('img/myword/delete.png', { var: 'deleteBtn', x: 520, y: 88 }),
  );

/**
 * The const type parameter keeps the literal name, such as 'star1', instead of widening it to
 * string.
 */
const star = <const V extends string>(name: V, x: number) =>
  picture('img/myword/star_g.png', { var: name, x, y: 45, ...MIDDLE, width: 40, height: 40 });

/**
 * The count is anchored at its right end, 20 before the edge of the row, so longer numbers grow
 * towards the stars.
 */
const unit = () =>
  box(
    // The hand lies between the name and the stars.
    { ...UNIT, handAt: { x: 226 } },
    picture('img/myword/infoBg.png', { ...card, ...UNIT }),
    picture('', { var: 'wordImg', x: 54, y: 45, width: 68, height: 68, ...MIDDLE }),
    label({ var: 'titleTxt', x: 100, y: 31, anchorY: 0.5, size: 26, bold: true }),
    label({ var: 'wordTxt', x: 100, y: 64, anchorY: 0.5, size: 24, color: COLOR.soft, font: FONT.word }),
    star('star1', 346),
    star('star2', 390),
    star('star3', 434),
    label({ var: 'processTxt', x: 552, y: 45, anchorX: 1, anchorY: 0.5, size: 26, color: COLOR.soft }),
  );

/** A preview of what stands here once there is a book, and the way to one. */
const noBooks = box(
  { var: 'vitralBox', visible: false },
  ...[0, 1, 2, 3].map((i) =>
    box(
      { x: RIGHT.x + 23, y: TOP + 72 + i * 102, alpha: 0.6 },
      picture('img/myword/infoBg.png', { ...card, ...UNIT }),
      node('Rect', { x: 24, y: 31, width: 200 - 30 * (i % 2), height: 28, radius: 14, fillColor: '#f0d3a0' }),
      ...[346, 390, 434].map((x) =>
        picture('img/myword/star_g.png', { x, y: 45, ...MIDDLE, width: 40, height: 40 }),
      ),
      node('Rect', { x: 488, y: 31, width: 64, height: 28, radius: 14, fillColor: '#f0d3a0' }),
    ),
  ),
  picture('img/myword/reading.png', { x: LEFT.x + LEFT.width / 2, y: TOP + 150, ...MIDDLE }),
  label({
    text: '还没有词书呢，先添加一本吧！',
    x: LEFT.x + LEFT.width / 2,
    y: TOP + 316,
    ...MIDDLE,
    size: 32,
    font: FONT.title,
  }),
  picture('img/myword/pointer.png', { x: LEFT.x + LEFT.width / 2, y: TOP + 400, ...MIDDLE, rotation: -90 }),
);

/** The player's own word books at the left, the units of one of them at the right. */
export class MyWordDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/myword/Background.png'),
    column(LEFT),
    column(RIGHT),
    list(
      { var: 'bookList', x: LEFT.x + 20, y: TOP + 20, width: BOOK.width + 14, height: 440, ...scrolls },
      book(),
    ),
    list(
      { var: 'unitList', x: RIGHT.x + 20, y: TOP + 72, width: UNIT.width + 14, height: 476, ...scrolls },
      unit(),
    ),
    label({
      var: 'unitsTxt',
      text: '选一个单元来练习吧！',
      x: RIGHT.x + RIGHT.width / 2,
      y: TOP + 42,
      ...MIDDLE,
      size: 30,
      font: FONT.title,
    }),
    noBooks,
    comingLine('comingTxt', RIGHT.x + RIGHT.width / 2, TOP + 250),
    pillButton({
      var: 'addBtn',
      textVar: 'addTxt',
      text: '添加词书',
      x: LEFT.x + LEFT.width / 2,
      y: TOP + 510,
      width: 260,
    }),
    box(
      { var: 'topSp' },
      wayBack('我的词书', 'titleTxt', 180),
      pillButton({
        var: 'classify',
        text: '线下分类',
        tone: 'blue',
        x: 370,
        y: 42,
        width: 160,
        height: 60,
        size: 26,
      }),
      box(
        { var: 'top_right' },
        ...purse,
        button('img/common/问题.png', { var: 'explainBtn', x: -46, y: 42 }),
      ),
    ),
  ),
) {}
