/*
 * Lays out the search dialog: the rail of kinds, the page with the grid of hits, and the search
 * field in the top bar. The count in resultTxt and the hint with the owl exclude each other, and
 * SearchBookDialog shows the one or the other by whether there are hits.
 */
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';
import { bookGrid, honestLine, PAGE, pagePanel, typeRail } from './parts';

/**
 * Starts at the x of the page, so that the field lines up with the results below.
 */
const BOX = { x: PAGE.x, y: 14, width: 780, height: 64 };

/**
 * The input runs from 72 to 712, as its width is 780 - 140 = 640. That keeps it clear of the sign
 * at 38 and of the clear button at 746.
 */
const searchBox = box(
  BOX,
  picture('img/myword/itembg.png', { sizeGrid: '28,28,28,28', width: BOX.width, height: BOX.height }),
  picture('img/myword/search.png', { x: 38, y: 32, ...MIDDLE }),
  node('TextInput', {
    var: 'keyInput',
    x: 72,
    y: 4,
    width: BOX.width - 140,
    height: 56,
    fontSize: 24,
    color: COLOR.dark,
    prompt: '请输入书名（如：【词屿五】表示词屿的五年级词书）',
    promptColor: '#c7a06b',
  }),
  button('img/myword/clear.png', { var: 'clearBtn', x: BOX.width - 34, y: 32 }),
);

export class SearchBookDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/studyEntry/studybg.jpg'),
    typeRail(
      { head: 62 },
      label({ text: '选阶段:', x: 98, y: 36, ...MIDDLE, size: 26, font: FONT.title, color: '#3f8f24' }),
    ),
    pagePanel,
    box(
      { x: PAGE.x, y: PAGE.y },
      label({ var: 'resultTxt', x: PAGE.width / 2, y: 38, ...MIDDLE, size: 24, bold: true, visible: false }),
      bookGrid('bookList', { x: 30, y: 66, height: 456 }, 5, 2),
      box(
        { var: 'hintBox' },
        picture('img/myword/owl.png', { x: PAGE.width / 2, y: 220, ...MIDDLE, width: 180, height: 180 }),
        label({ var: 'hintTxt', x: PAGE.width / 2, y: 360, ...MIDDLE, size: 30, font: FONT.title }),
      ),
      honestLine,
    ),
    box({ var: 'topSp' }, wayBack('', undefined, 100), searchBox),
  ),
) {}
