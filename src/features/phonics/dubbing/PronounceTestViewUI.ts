/*
 * Lays out the dialog for choosing a film, with a single column of grades on the left and two
 * columns of films beside it. Sizes shared by a cell and its list are kept as constants, so that
 * the cells, their pictures and the lists change together. The film list starts hidden, and the
 * view shows it once films have arrived.
 */
import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { box, dialogPanel, MIDDLE, picture } from '../../../kit/panels';
import { label } from '../../../kit/text';

/**
 * Both lists share this place. Two rows of films take 2 * 252 + 5 = 509 of the 515, and six grades
 * take 6 * 76 + 5 * 5 = 481.
 */
const ROWS = { y: 80, spaceY: 5, height: 515 };
const GRADE = { width: 168, height: 76 };
const BOOK = { width: 455, height: 252 };
/** Its sky is cut off: so those who play in it are seen larger. */
const STILL = { width: 424, height: 180, whole: 238.5 };
/**
 * Centre of the still in its cell. The picture is 238.5 high but its window is 180, so it is
 * placed at 180 - 238.5 = -58.5 and the mask cuts that much off the top.
 */
const STILL_AT = { x: BOOK.width / 2, y: 104 };

const name = { size: 30, bold: true, ...MIDDLE };

const gradeRow = () =>
  box(
    GRADE,
    picture('img/common/k.png', { var: 'gradeImg', sizeGrid: '20,20,20,20', ...GRADE }),
    label({ var: 'gradeNameTxt', x: GRADE.width / 2, y: GRADE.height / 2, ...name }),
  );

/** A film behind a golden rim. The clapper board is seen until the picture is there. */
const bookCell = () =>
  box(
    // The hand lies beside the name, below the picture.
    { ...BOOK, handAt: { x: 344, y: 230 } },
    picture('img/common/kk.png', { var: 'bookImg', sizeGrid: '20,20,20,20', ...BOOK }),
    picture('img/pronounce/框.png', {
      ...STILL_AT,
      y: STILL_AT.y + 2,
      sizeGrid: '24,24,30,24',
      ...MIDDLE,
      width: STILL.width + 16,
      height: STILL.height + 20,
    }),
    picture('img/pronounce/film.png', { ...STILL_AT, ...MIDDLE }),
    box(
      { ...STILL_AT, ...MIDDLE, width: STILL.width, height: STILL.height },
      picture('', {
        var: 'stillImg',
        y: STILL.height - STILL.whole,
        width: STILL.width,
        height: STILL.whole,
      }),
      node('Rect', { renderType: 'mask', width: STILL.width, height: STILL.height, fillColor: '#ffffff' }),
    ),
    picture('img/pronounce/done.png', { var: 'doneImg', x: BOOK.width - 28, y: 28, ...MIDDLE }),
    label({ var: 'bookNameTxt', x: BOOK.width / 2, y: 227, ...name }),
  );

export class PronounceTestViewUI extends layout(
  dialogPanel(
    { title: '趣味配音', width: 1190, height: 630, foot: 24 },
    picture('img/pronounce/crew.png', { x: 916, y: 470, ...MIDDLE, width: 434, height: 162 }),
    list({ var: 'gradeList', x: 40, width: GRADE.width, repeatX: 1, ...ROWS }, gradeRow()),
    list(
      {
        var: 'bookList',
        x: 224,
        width: 2 * BOOK.width + 10,
        repeatX: 2,
        spaceX: 10,
        visible: false,
        ...ROWS,
      },
      bookCell(),
    ),
  ),
) {}
