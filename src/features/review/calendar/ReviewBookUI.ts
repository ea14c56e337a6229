import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { BELOW_BAR, backdrop, box, creamPanel, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { helpCorner, wayBack } from '../../../kit/topBar';

const PANEL = { x: 60, width: 1180, ...BELOW_BAR };
const DATE = 170;
const COLUMN = 138;
const ROW = { width: DATE + 7 * COLUMN, height: 92 };

/** A day, and for each source a book with the number of its words. */
const dueRow = box(
  ROW,
  node('Rect', { var: 'ground', ...ROW, height: 84, radius: 24, fillColor: '#fff3d6' }),
  label({ var: 'dateTxt', x: DATE / 2, y: 42, ...MIDDLE, size: 24, bold: true }),
  list(
    { var: 'bookList', x: DATE, y: 4, repeatX: 7 },
    box(
      { width: COLUMN, height: 76, mouseEnabled: true },
      picture('img/review/dueBook.png', { var: 'book', x: COLUMN / 2, y: 38, ...MIDDLE }),
      box(
        { var: 'redPoint', x: COLUMN / 2 + 34, y: 16 },
        picture('img/review/badge.png', { ...MIDDLE, width: 48, height: 48 }),
        title({ var: 'errorCountTxt', y: -1, size: 21, edge: '#a8211a' }),
      ),
    ),
  ),
);

/** The days on which words are due, and where they come from. */
export class ReviewBookUI extends layout(
  box(
    SCREEN,
    backdrop('img/newWordGame/Background.png'),
    creamPanel({ ...PANEL }),
    box(
      { x: PANEL.x + 22, y: PANEL.y + 20 },
      node('Rect', { width: ROW.width, height: 60, radius: 22, fillColor: '#7cc257' }),
      list(
        { var: 'sourceList', x: DATE, y: 0, repeatX: 7 },
        box(
          { width: COLUMN, height: 60 },
          title({ var: 'nameTxt', x: COLUMN / 2, y: 30, size: 21, edge: '#2f7d19' }),
        ),
      ),
      list({ var: 'dateList', y: 72, repeatX: 1 }, dueRow),
    ),
    box(
      { var: 'noDatesBox', visible: false },
      picture('img/review/reviewTip.png', { x: 650, y: 380, ...MIDDLE }),
      title({ text: '还没有要复习的单词哦~', x: 650, y: 546, size: 34 }),
    ),
    box(
      { var: 'tips', x: 650, y: 606, visible: false },
      node('Rect', {
        x: -500,
        y: -34,
        width: 1000,
        height: 68,
        radius: 34,
        fillColor: '#0a1640',
        alpha: 0.82,
      }),
      label({
        ...{ text: '您今天有复习计划尚未完成，请先完成复习， 单击表格中单位魔法书进入复习。' },
        ...{ ...MIDDLE, size: 25, color: COLOR.white, font: FONT.text },
      }),
    ),
    box({ var: 'topsp' }, wayBack('复习规划', 'titleImg', 300), helpCorner('helpBtn')),
  ),
) {}
