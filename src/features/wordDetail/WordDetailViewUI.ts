import { node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import { button, closeButton, pillButton } from '../../kit/buttons';
import { box, picture, SCREEN, SCROLLS } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label } from '../../kit/text';
import { sortPanel } from './column/sortPanelUI';

const TOP = 50;
const HEIGHT = 592;
/** The pages of the book, left and right. */
const WORD_PAGE = { x: 112, width: 628 };
const MORE_PAGE = { x: 748, width: 516 };

const bookPage = (skin: string, at: { x: number; width: number }) =>
  picture(skin, { sizeGrid: '50,50,60,50', y: TOP, height: HEIGHT, mouseEnabled: true, ...at });

/** A bookmark at the left edge of the book. */
const spellTab = <const V extends string>(name: V, index: number, text: string) =>
  box(
    { var: name, name: `${index}`, y: 120 + index * 82, width: 120, height: 70 },
    picture('img/wordDetail/tag2.png', { name: 'tag', width: 120, height: 70 }),
    label({ name: 'spellLabel', text, x: 20, y: 19, size: 26, bold: true }),
  );

/** Pictures of words are twice as wide as high. */
const framedPicture = <const F extends string, const P extends string>(
  frame: F,
  image: P,
  width: number,
  x = 0,
) =>
  node(
    'Image',
    {
      skin: 'img/wordDetail/img_bg.png',
      var: frame,
      x,
      sizeGrid: '26,26,26,26',
      width: width + 20,
      height: width / 2 + 20,
    },
    picture('', { var: image, x: 10, y: 10, width, height: width / 2 }),
  );

export const LINE_WIDTH = 549;

/** A line that stays in the middle, however wide its content gets. */
const CENTRED = { x: LINE_WIDTH / 2, anchorX: 0.5 };

const spellBox = box(
  {
    var: 'spellBox',
    x: WORD_PAGE.x + (WORD_PAGE.width - LINE_WIDTH * 1.06) / 2,
    scaleX: 1.06,
    scaleY: 1.06,
  },
  box({ var: 'figureBox' }, box({ x: -155, y: -170 }, framedPicture('wordImgBg', 'wordImg', 290))),
  node('HBox', { var: 'wordBox', ...CENTRED }),
  node('HBox', { var: 'symbolBox', centers: true, ...CENTRED }),
  label({ var: 'cnLabel', height: 76, bold: true, align: 'center', wordWrap: true, ...CENTRED }),
  node('VBox', { var: 'phonicSplitBox', y: 284, space: 8, centers: true, ...CENTRED }),
  // Between the rows a film button has room.
  node('VBox', { var: 'symbolSplitBox', y: 290, space: 33, centers: true, ...CENTRED }),
);

const column = box(
  { var: 'detailBox', x: MORE_PAGE.x + 18, y: TOP + 74 },
  node(
    'Panel',
    { var: 'detailPanel', width: 480, height: 494, ...SCROLLS },
    node(
      'VBox',
      { var: 'contentBox', width: 400, space: 8, scaleX: 1.2, scaleY: 1.2 },
      // It leaves room for an example, which shows whole below the meaning, and for the title of what follows.
      framedPicture('imgBg', 'detailImg', 250, 65),
    ),
  ),
);

/** Everything about one word: how it is spelled and said at the left, what it means and how it is used at the right. */
export class WordDetailViewUI extends viewLayout(
  box(
    SCREEN,
    box(
      { var: 'morePage' },
      bookPage('img/wordDetail/img_book_bg2.png', MORE_PAGE),
      column,
      button('img/wordDetail/sorticon.png', { var: 'sortBtn', x: MORE_PAGE.x + 84, y: TOP + 42 }),
      button('img/wordDetail/backimg.png', {
        var: 'backBtn',
        x: MORE_PAGE.x + 84,
        y: TOP + 42,
        visible: false,
      }),
      button('img/wordDetail/collectIcon.png', { var: 'collectBtn', x: MORE_PAGE.x + 430, y: TOP + 40 }),
      sortPanel({ x: MORE_PAGE.x, y: TOP - 6 }),
      closeButton({ x: MORE_PAGE.x + MORE_PAGE.width - 12, y: TOP + 14 }),
    ),
    spellTab('spellTab1', 0, '整体'),
    spellTab('spellTab2', 1, '拆分'),
    spellTab('spellTab3', 2, '拼读'),
    bookPage('img/wordDetail/img_book_bg1.png', WORD_PAGE),
    picture('img/wordDetail/meadow.png', { x: WORD_PAGE.x + 7, y: TOP + HEIGHT - 121 }),
    box({ var: 'petBox' }),
    spellBox,
    button('img/common/问题.png', { var: 'helpBtn', x: WORD_PAGE.x + 44, y: TOP + 44, visible: false }),
    button('img/wordDetail/more.png', {
      var: 'moreImg',
      x: WORD_PAGE.x + WORD_PAGE.width - 66,
      y: TOP + 42,
      visible: false,
    }),
    label({
      var: 'modeTipTxt',
      text: '请浏览以下信息完成学习',
      x: WORD_PAGE.x + WORD_PAGE.width / 2,
      y: TOP + 28,
      anchorX: 0.5,
      color: COLOR.soft,
      visible: false,
    }),
    box(
      { var: 'btnBox', x: WORD_PAGE.x + WORD_PAGE.width / 2, y: 586, visible: false },
      pillButton({ var: 'preBtn', text: '上一词', tone: 'blue', x: -120 }),
      pillButton({ var: 'nextBtn', textVar: 'nextLabel', text: '下一词', x: 120 }),
    ),
  ),
) {}
