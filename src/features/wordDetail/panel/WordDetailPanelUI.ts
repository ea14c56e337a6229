import { node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import { framedPicture, SPEAKER } from './cardParts';
import { sheetPages } from './sheetPages';

/** The sheet reaches below the design: on a narrow stage there is room. */
const SHEET = { width: 1300, height: 900 };
const TAB = { width: 162, height: 65 };
const LEFT = 56;
const PICTURE = { width: 340, height: 170 };
/** The word stands below its picture, or in its place. */
export const WORD_Y = { below: 226, alone: 150 };
/** The middle of the pet that tells of the word, and of the word above it. */
const TELLER = LEFT + PICTURE.width / 2 + 12;

const tab = <const V extends string>(name: V, index: number, text: string) =>
  box(
    { var: name, name: `${index}`, ...TAB },
    picture('img/newWordGame/tabBtn.png', { name: 'bg', sizeGrid: '30,30,10,30', ...TAB }),
    label({ name: 'tabTxt', text, x: TAB.width / 2, y: 34, ...MIDDLE, size: 30, font: FONT.title }),
  );

/** A word's record on six pages. The foot of the sheet is the foot of the screen that it slides up over. */
export class WordDetailPanelUI extends viewLayout(
  box(
    { width: 1300, height: 700, pivotX: 650, pivotY: 700, visible: false },
    node('Rect', {
      var: 'bg',
      x: 650,
      y: 350,
      ...MIDDLE,
      fillColor: '#0a2540',
      alpha: 0.86,
      mouseEnabled: true,
    }),
    box(
      { var: 'detailBox', y: 1300 },
      picture('img/newWordGame/detailBg.png', {
        sizeGrid: '50,50,50,50',
        y: 106,
        ...SHEET,
        mouseEnabled: true,
      }),
      node(
        'HBox',
        { x: LEFT, y: 44, space: 8 },
        tab('tab1', 1, '例句'),
        tab('tab2', 2, '释义'),
        tab('tab3', 3, '近义词'),
        tab('tab6', 6, '反义词'),
        tab('tab4', 4, '助记'),
        tab('tab5', 5, '词根'),
      ),
      picture('img/newWordGame/meadow.png', { x: 3, y: 446 }),
      node('Rect', { x: 3, y: 575, width: 1294, height: 420, fillColor: '#aedd7c' }),
      // Seen only on a narrow stage.
      picture('img/newWordGame/meadow.png', { x: 1297, y: 572, scaleX: -1 }),
      box(
        { var: 'wordBox', x: LEFT, y: 126, width: PICTURE.width + 24, height: 256 },
        framedPicture({ var: 'imgFrame' }, PICTURE),
        node(
          'HBox',
          { var: 'saidBox', x: PICTURE.width / 2 + 12, ...MIDDLE, space: 10, centers: true },
          // It grows under the finger, and the word stays.
          box({ width: 60, height: 60 }, button(SPEAKER, { x: 30, y: 30, width: 60, height: 60 })),
          label({
            var: 'wordTxt',
            height: 76,
            valign: 'middle',
            wordWrap: true,
            bold: true,
            font: FONT.word,
          }),
        ),
      ),
      box({ var: 'petBox', x: TELLER, y: 556 }),
      sheetPages,
      button('img/myword/common icon_star_red.png', { var: 'collectBtn', x: 1130, y: 66 }),
      button('img/newWordGame/arrowBtn.png', { var: 'hideBtn', x: 1226, y: 66 }),
    ),
  ),
) {}
