/*
 * Lays out a word book: a wide column with the table of words, a narrow one with the tools for
 * picked words, and the order tabs in the bar above. An index of letters shares the table's
 * column, and WORDS_AT holds the two places of the table, with and without it. The words and the
 * box for an empty book are separate, so CollectBook can show one and hide the other. LEARN_AT
 * likewise gives two places for the learn button, by whether an icon stands behind it.
 */
import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton, quietButton } from '../../../kit/buttons';
import { BELOW_BAR, backdrop, box, column, MIDDLE, picture, SCREEN, SCROLLS } from '../../../kit/panels';
import { bubbleBeside } from '../../../kit/speech';
import { COLOR, FONT } from '../../../kit/style';
import { tab } from '../../../kit/tabs';
import { label, title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';
import { learnButton, ROW_MIDDLE, TAPPED, wordTable } from '../../../widgets/wordRows/wordRow';
import { wordTools } from './wordTools';

const { y: TOP, height: HEIGHT } = BELOW_BAR;
/**
 * Ends at 972, which leaves 16 before the side column at 988.
 */
const LIST = { x: 24, width: 948 };
/**
 * The index starts at TOP + 24, so its letters end at TOP + 70, just where the words begin below
 * them. With gaps of 7, 17 letters take 894 of the 900 wide index; more of them have to be
 * scrolled to.
 */
const LETTER = 46;
const SIDE = { x: 988, width: 288 };
const CENTER = SIDE.width / 2;
/** Learning a word, and its star or bin. */
const TAIL = 176;
/**
 * Width of a row, 948 - 50 = 898. The learn button's places count back from its end: 722 beside an
 * icon, 786 alone.
 */
const ROW = LIST.width - 50;

/** A star or a bin stands behind it, where words can be taken out. */
export const LEARN_AT = { besideIcon: ROW - TAIL, alone: ROW - 112 };

/** The words make room for the letters that lead to them. */
export const WORDS_AT = {
  alone: { y: TOP + 12, height: HEIGHT - 36 },
  belowLetters: { y: TOP + 70, height: HEIGHT - 94 },
};

/**
 * With steps of 158 from 652 the fourth tab starts at 1126 and ends at 1276, level with the side
 * column.
 */
const TAB = 150;

/**
 * The index sets the place, so it has to follow the order in which CollectBook lists its tabs. The
 * type parameter keeps the exact name for the typed field.
 */
const orderTab = <const V extends string>(named: V, index: number) =>
  tab({ var: named, name: `${index}`, x: 652 + index * (TAB + 8), y: 12, width: TAB, size: 26 });

/**
 * The whole square takes the tap, which leads to the heading of that letter.
 */
const letter = box(
  { width: LETTER, height: LETTER, mouseEnabled: true },
  node('Rect', { width: LETTER, height: LETTER, radius: 16, fillColor: '#7cc257' }),
  label({
    var: 'letterTxt',
    x: LETTER / 2,
    y: LETTER / 2,
    ...MIDDLE,
    size: 27,
    bold: true,
    font: FONT.word,
    color: COLOR.white,
  }),
);

/**
 * Stands outside wordsBox, as it would otherwise vanish with the words. Its column runs from 250
 * to 1050, so its parts are centred on 650.
 */
const noWords = box(
  { var: 'noWordsBox', visible: false },
  column({ x: 250, width: 800 }),
  picture('img/review/reviewTip.png', { x: 650, y: TOP + 206, ...MIDDLE }),
  title({ var: 'noWordsTxt', text: '这里还没有单词哦~', x: 650, y: TOP + 392, size: 36 }),
  pillButton({ var: 'learnBtn', text: '去学习', x: 650, y: TOP + 492, width: 270, height: 80, size: 38 }),
);

/** What can be done with the picked words. */
const side = box(
  { x: SIDE.x, y: TOP },
  label({ var: 'needReviewTxt', x: CENTER, y: 33, ...MIDDLE, size: 25, bold: true }),
  picture('img/review/owl.png', { x: 66, y: 124, ...MIDDLE }),
  bubbleBeside({ x: 118, y: 57, width: 250, height: 120, scaleX: 0.62, scaleY: 0.62 }),
  label({ var: 'selectCountTxt', text: '已选0词', x: 204, y: 91, ...MIDDLE, size: 26, bold: true }),
  ...wordTools({ x: 16, y: 184, width: 124, across: 2 }),
  label({ var: 'modeDesTxt', x: CENTER, y: 330, ...MIDDLE, size: 22, color: COLOR.soft }),
  pillButton({
    var: 'meanBtn',
    text: wordModes[WordMode.Meaning].name,
    gray: true,
    x: CENTER,
    y: 386,
    width: 256,
    height: 80,
    size: 36,
  }),
  quietButton({ var: 'spellBtn', text: wordModes[WordMode.Dictation].name, x: CENTER, y: 464, width: 256 }),
  quietButton({ var: 'exportBtn', text: '导出词表', x: CENTER, y: 532, width: 256 }),
);

/** A set of words as a long list; above it how it is sorted, at the right what can be done with the picked ones. */
export class CollectBookUI extends layout(
  box(
    SCREEN,
    backdrop('img/newWordGame/Background.png'),
    box(
      { var: 'wordsBox' },
      column(LIST),
      column(SIDE),
      wordTable(
        { x: LIST.x + 20, ...WORDS_AT.alone, width: ROW + 16, tail: TAIL, isHeaded: true },
        learnButton(LEARN_AT.besideIcon),
        picture('img/common/star.png', { var: 'collectIcon', x: ROW - 40, y: ROW_MIDDLE, ...TAPPED }),
        picture('img/review/bin.png', { var: 'delIcon', x: ROW - 40, y: ROW_MIDDLE, ...TAPPED }),
      ),
      list(
        {
          var: 'indexList',
          x: LIST.x + 24,
          y: TOP + 24,
          width: LIST.width - 48,
          height: LETTER + 8,
          repeatY: 1,
          spaceX: 7,
          hScrollBarSkin: SCROLLS.vScrollBarSkin,
        },
        letter,
      ),
      side,
    ),
    noWords,
    box(
      { var: 'topsp' },
      wayBack('错词本', 'titleImg', 500),
      box(
        { var: 'tabBox' },
        orderTab('zxTab', 0),
        orderTab('dxTab', 1),
        orderTab('zmZxTab', 2),
        orderTab('zmDxTab', 3),
      ),
    ),
  ),
) {}
