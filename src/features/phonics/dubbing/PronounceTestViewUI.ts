import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { box, dialogPanel, MIDDLE, picture } from '../../../kit/panels';
import { label } from '../../../kit/text';

const ROWS = { repeatX: 1, spaceY: 5, height: 515 };
const HIGH = 60;

const row = <const B extends string, const N extends string>(width: number, back: B, name: N) =>
  box(
    { width, height: HIGH },
    picture('img/common/k.png', { var: back, sizeGrid: '20,20,20,20', width, height: HIGH }),
    label({ var: name, size: 26, bold: true, x: width / 2, y: HIGH / 2, ...MIDDLE }),
  );

const [GRADE, BOOK] = [200, 520];

export class PronounceTestViewUI extends layout(
  dialogPanel(
    { title: '趣味配音', width: 860, height: 630, foot: 24 },
    picture('img/pronounce/crew.png', { x: 544, y: 466, ...MIDDLE }),
    list({ var: 'gradeList', x: 48, y: 80, width: GRADE, ...ROWS }, row(GRADE, 'gradeImg', 'gradeNameTxt')),
    list(
      { var: 'bookList', x: 284, y: 80, width: BOOK, visible: false, ...ROWS },
      row(BOOK, 'bookImg', 'bookNameTxt'),
    ),
  ),
) {}
