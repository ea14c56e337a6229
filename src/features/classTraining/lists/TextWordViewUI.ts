import { list, type MembersOf } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { box, dialogPanel, picture, SCROLLS } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';
import { SCROLL_BAR } from './listParts';

const GRADE = { width: 270, height: 62 };
const BOOK = { width: 500, height: 132 };
const GAP = 8;
/** A longer list has to be scrolled. */
export const SEEN = { grades: 6, books: 3 };
const HEIGHT = SEEN.grades * (GRADE.height + GAP) - GAP;
const WIDTH = GRADE.width + BOOK.width + 126;

const frame = (size: { width: number; height: number }) =>
  picture('', { var: 'rowImg', ...size, sizeGrid: '24,24,24,24' });

const gradeRow = () =>
  box(GRADE, frame(GRADE), label({ var: 'nameTxt', x: 26, y: 31, anchorY: 0.5, size: 26, bold: true }));

const bookRow = () =>
  box(
    BOOK,
    frame(BOOK),
    picture('', { var: 'coverImg', x: 24, y: 12, width: 81, height: 108 }),
    label({ var: 'nameTxt', x: 128, y: 48, anchorY: 0.5, size: 30, bold: true }),
    label({ var: 'countTxt', x: 128, y: 90, anchorY: 0.5, size: 22, alpha: 0.5 }),
  );

export type RowParts = MembersOf<ReturnType<typeof gradeRow>>;

const column = (x: number, width: number) => ({
  ...{ x, y: 84, width: width + SCROLL_BAR, height: HEIGHT },
  ...{ spaceY: GAP, ...SCROLLS },
});

export class TextWordViewUI extends layout(
  dialogPanel(
    { title: '教材单词', width: WIDTH, height: HEIGHT + 166, foot: 64 },
    list({ var: 'gradeList', ...column(48, GRADE.width) }, gradeRow()),
    list({ var: 'bookList', ...column(78 + GRADE.width, BOOK.width) }, bookRow()),
    label({
      text: '词书由词屿自己编写，按难度或主题排列，不对应任何一套教材。',
      ...{
        x: WIDTH / 2,
        y: HEIGHT + 133,
        anchorX: 0.5,
        anchorY: 0.5,
        size: 22,
        color: COLOR.soft,
      },
    }),
  ),
) {}
