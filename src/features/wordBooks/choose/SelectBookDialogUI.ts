/*
 * Lays out the dialog of word books. On the page two boxes share one place: myBookBox with the
 * list of own books, the guardian and the start button, and schoolBox with the shelf of books to
 * add; SelectBookDialog shows one of them by the marked tab. Inside myBookBox the same goes for
 * noBookBox and guardianBox, which MyBooks switches by whether there is a book. Both classes reach
 * the nodes by the names given as var, so a name can't be changed here alone.
 */
import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { purse } from '../../../kit/amounts';
import { button, pillButton } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN, SCROLLS } from '../../../kit/panels';
import { progressBar } from '../../../kit/progressBar';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';
import { LEARN_ON } from '../../../kit/wording';
import { comingLine } from '../onItsWay';
import { bookShelf, PAGE, pagePanel, typeRail } from './parts';

/**
 * The size of one book in the list. The list and the panel for players without books take their
 * width from it as well.
 */
const ROW = { width: 630, height: 160 };
/** Where the guardian stands. */
const RIGHT = 682;
/** How long the bar of a book is when all its words are learnt. */
export const BAR = 300;
/** How long the bar of the guardian's strength is when it is full. */
export const HP = 198;

/**
 * The pattern for one row of myBookList; MyBooks fills its named nodes for each book. The hand
 * points to 630 - 250 = 380, well to the left of lookBtn at 510 and delBtn at 584. The bar lies in
 * a box of its own, so the count in wordTxt is centred on it at BAR / 2 = 150.
 */
const ownBook = () =>
  box(
    // The hand leaves the signs at the right free: to look into the book, and to delete it.
    { ...ROW, handAt: { x: ROW.width - 250 } },
    picture('img/myword/infoBg.png', { var: 'bg', sizeGrid: '30,30,30,30', ...ROW }),
    picture('', { var: 'coverImg', x: 14, y: 12, width: 102, height: 136 }),
    picture('img/myword/new.png', { var: 'newIcon', x: 20, y: 18, ...MIDDLE }),
    label({ var: 'nameTxt', x: 136, y: 36, anchorY: 0.5, size: 28, bold: true }),
    picture('img/myword/learning.png', { var: 'learningIcon', x: 566, y: 36, ...MIDDLE }),
    box(
      { x: 136, y: 66 },
      progressBar({ maskVar: 'barMask', width: BAR, height: 30, fill: '#6cc644' }),
      title({ var: 'wordTxt', x: BAR / 2, y: 15, size: 22, edge: '#4a6b2c' }),
    ),
    picture('img/myword/star.png', { x: 136, y: 106, width: 36, height: 36 }),
    label({ var: 'starTxt', x: 180, y: 125, anchorY: 0.5, size: 22, color: COLOR.soft }),
    button('img/myword/look.png', { var: 'lookBtn', x: 510, y: 108 }),
    button('img/myword/delete.png', { var: 'delBtn', x: 584, y: 108 }),
  );

/**
 * Hidden at first, because an empty list means nothing until the server has answered. The panel
 * has the place and height of the list, 22 from the left and the top and 530 high, so it fills the
 * same room. The owl at RIGHT + 168 is in the middle of the picture of 336 behind the guardian.
 */
const noBook = box(
  { var: 'noBookBox', visible: false },
  picture('img/myword/infoBg.png', { sizeGrid: '30,30,30,30', x: 22, y: 22, width: ROW.width, height: 530 }),
  button('img/myword/noBook.png', { var: 'addFirstBtn', x: 286, y: 236, width: 224, height: 288 }),
  label({ text: '还没有词书呢，点这里选一本吧！', x: 337, y: 458, ...MIDDLE, size: 32, font: FONT.title }),
  picture('img/myword/owl.png', { x: RIGHT + 168, y: 226, ...MIDDLE }),
);

/**
 * Words that are learnt of the whole series weaken the guardian: its strength is the bar, and the words are counted
 * below.
 */
const guardian = box(
  { var: 'guardianBox', x: RIGHT, y: 22 },
  box({ var: 'monsterBox', x: 168, y: 284 }),
  title({ var: 'monsterName', text: '怪物名', x: 168, y: 30, size: 28, edge: COLOR.dark }),
  progressBar({
    maskVar: 'hpBar',
    x: (336 - HP) / 2,
    y: 52,
    width: HP,
    height: 26,
    fill: '#f4503f',
    track: '#7a2a20',
  }),
  picture('img/myword/heart.png', { x: (336 - HP) / 2, y: 65, ...MIDDLE }),
  label({ var: 'bookName', text: '（教材名）', x: 168, y: 350, ...MIDDLE, size: 26, bold: true }),
  label({ text: '已学单词', x: 164, y: 386, anchorX: 1, anchorY: 0.5, size: 22, color: COLOR.soft }),
  label({ var: 'hpTxt', x: 176, y: 386, anchorY: 0.5, size: 22, color: COLOR.soft }),
);

/**
 * Counted from the origin of top_right, to the left of which it stands, just as helpBtn does;
 * hence the negative x.
 */
const searchButton = button(
  'img/dialog/bluebtn.png',
  { var: 'searchBtn', sizeGrid: '30,36,36,36', x: -826, y: 44, width: 220, height: 64 },
  picture('img/myword/search.png', { x: 40, y: 29, ...MIDDLE }),
  title({ text: '搜索词书', x: 132, y: 28, size: 28, edge: '#175bb0' }),
);

/**
 * In myBookBox the list reaches from 22 to 22 + 644 = 666, which leaves a gap of 16 before the
 * guardian's side begins at RIGHT. A wider ROW would need RIGHT to move too. The start button has
 * the same middle as the guardian, 682 + 168 = 850. schoolBox starts hidden, which fits the tab of
 * own books that is marked first.
 */
export class SelectBookDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/studyEntry/studybg.jpg'),
    typeRail(
      { foot: 100 },
      pillButton({
        var: 'classBtn',
        text: '线下分类',
        tone: 'blue',
        x: 98,
        y: 532,
        width: 172,
        height: 64,
        size: 27,
      }),
    ),
    pagePanel,
    box(
      { var: 'myBookBox', x: PAGE.x, y: PAGE.y },
      list(
        {
          var: 'myBookList',
          x: 22,
          y: 22,
          width: ROW.width + 14,
          height: 530,
          repeatX: 1,
          spaceY: 10,
          ...SCROLLS,
        },
        ownBook(),
      ),
      comingLine('ownComingTxt', 22 + ROW.width / 2, 250),
      picture('img/myword/clearing.png', { x: RIGHT, y: 22, width: 336, height: 324 }),
      noBook,
      guardian,
      pillButton({
        var: 'startBtn',
        textVar: 'startTxt',
        text: LEARN_ON,
        size: 40,
        x: RIGHT + 168,
        y: 480,
        width: 300,
        height: 92,
      }),
    ),
    box({ var: 'schoolBox', x: PAGE.x, y: PAGE.y, visible: false }, ...bookShelf),
    box(
      { var: 'topSp' },
      wayBack('选择词书', undefined, 300),
      box(
        { var: 'top_right' },
        searchButton,
        ...purse,
        button('img/common/问题.png', { var: 'helpBtn', x: -46, y: 42 }),
      ),
    ),
  ),
) {}
