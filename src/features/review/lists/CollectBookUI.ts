import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { BELOW_BAR, backdrop, box, column, MIDDLE, picture, SCREEN, SCROLLS } from '../../../kit/panels';
import { BUBBLE } from '../../../kit/speech';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';
import { learnButton, TAPPED, wordTable } from '../../../widgets/wordRows/wordRow';
import { wordTools } from './wordTools';

const { y: TOP, height: HEIGHT } = BELOW_BAR;
const LIST = { x: 24, width: 948 };
const LETTERS = { width: 58, height: 46 };
const SIDE = { x: 988, width: 288 };
const CENTER = SIDE.width / 2;
/** Learning a word, and its star or bin. */
const TAIL = 176;
const ROW = { height: 76, width: 856 };

const TAB = { width: 126, height: 60 };

const tab = <const V extends string>(name: V, index: number) =>
  box(
    {
      ...{ var: name, name: `${index}`, ...TAB },
      ...{ x: 16 + (index % 2) * (TAB.width + 4), y: 62 + Math.floor(index / 2) * (TAB.height + 4) },
    },
    picture('img/dialog/greenbtn.png', { name: 'focusImg', sizeGrid: '30,36,36,36', ...TAB }),
    title({ name: 'tabTxt', x: TAB.width / 2, y: 27, size: 24, edge: '#2f7d19' }),
  );

const letter = box(
  { ...LETTERS, mouseEnabled: true },
  node('Rect', { ...LETTERS, radius: 16, fillColor: '#7cc257' }),
  label({
    ...{ var: 'letterTxt', x: LETTERS.width / 2, y: 23, ...MIDDLE },
    ...{ size: 27, bold: true, font: FONT.word, color: COLOR.white },
  }),
);

/** A set of words as a long list; at the right how it is sorted, and what can be done with the picked ones. */
export class CollectBookUI extends layout(
  box(
    SCREEN,
    backdrop('img/newWordGame/Background.png'),
    column(LIST),
    column(SIDE),
    ...wordTools(LIST.x + 100, TOP + 50),
    wordTable(
      { x: LIST.x + 20, y: TOP + 92, width: ROW.width, height: HEIGHT - 116, tail: TAIL },
      learnButton(ROW.width - 16 - TAIL),
      picture('img/common/star.png', { var: 'collectIcon', x: ROW.width - 54, y: 38, ...TAPPED }),
      picture('img/review/bin.png', { var: 'delIcon', x: ROW.width - 54, y: 38, ...TAPPED }),
    ),
    list(
      {
        ...{ var: 'indexList', x: LIST.x + LIST.width - 66, y: TOP + 24, height: HEIGHT - 48 },
        ...{ width: LETTERS.width, repeatX: 1, spaceY: 6, ...SCROLLS },
      },
      letter,
    ),
    box(
      { var: 'noWordsBox', visible: false },
      picture('img/review/reviewTip.png', { x: LIST.x + LIST.width / 2, y: TOP + 270, ...MIDDLE }),
      title({
        ...{ var: 'noWordsTxt', text: '这里还没有单词哦~' },
        ...{ x: LIST.x + LIST.width / 2, y: TOP + 440, size: 34 },
      }),
    ),
    box(
      { x: SIDE.x, y: TOP },
      label({ var: 'needReviewTxt', x: CENTER, y: 38, ...MIDDLE, size: 25, bold: true }),
      tab('zxTab', 0),
      tab('dxTab', 1),
      tab('zmZxTab', 2),
      tab('zmDxTab', 3),
      box(
        { var: 'countBox' },
        picture('img/review/owl.png', { x: 66, y: 284, ...MIDDLE }),
        picture(BUBBLE.beside.skin, {
          ...{ sizeGrid: BUBBLE.beside.sizeGrid, x: 118, y: 226 },
          ...{ width: 250, height: 120, scaleX: 0.62, scaleY: 0.62 },
        }),
        label({ var: 'selectCountTxt', text: '已选0词', x: 204, y: 260, ...MIDDLE, size: 26, bold: true }),
      ),
      pillButton({ var: 'meanBtn', text: '词译模式', x: CENTER, y: 382, width: 244 }),
      pillButton({ var: 'spellBtn', text: '听写模式', tone: 'green', x: CENTER, y: 456, width: 244 }),
      pillButton({ var: 'exportBtn', text: '导出词表', tone: 'blue', x: CENTER, y: 530, width: 244 }),
    ),
    box(
      { var: 'topsp' },
      wayBack('错词本', 'titleImg', 500),
      box(
        { var: 'top_right' },
        title({ var: 'modeDesTxt', x: -28, y: 42, anchorX: 1, size: 24, edge: '#17599f' }),
      ),
    ),
  ),
) {}
