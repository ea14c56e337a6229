/*
 * Lays out the dictionary screen: the search field and its button on top, and below them a panel
 * with the history. The history list and the hint for an empty history share the same area, and
 * `SearchDialog` shows the hint when there are no words. The layout only names its parts with
 * `var`; what they do is attached in `SearchDialog`.
 */
import { courseNames } from '../../../core/tables/courseNames';
import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { backdrop, box, creamPanel, MIDDLE, picture, SCREEN, SCROLLS } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';
import { TAPPED } from '../../../widgets/wordRows/wordRow';

/**
 * Used both for the cream panel and as the origin of the history box, so positions inside that box
 * count from the panel's corner. The list height follows from it: 476 - 116 = 360, which leaves 30
 * below the list that starts at 86.
 */
const PANEL = { x: 150, y: 200, width: 1000, height: 476 };
/**
 * The input starts 80 from the left to clear the magnifier and is 100 narrower than the field, so
 * 20 remain free on the right.
 */
const FIELD = { x: 190, y: 108, width: 700, height: 72 };
/**
 * The list sits at x 38 in a panel 1000 wide, so a row of 924 leaves 38 on both sides. With the
 * gap of 4, rows repeat every 84, and four of them fit whole into the 360 of the list.
 */
const ROW = { width: 924, height: 80 };
/**
 * Shared by the word and its meaning so that they stay level. `as const` keeps 'middle' a literal
 * type instead of a general string.
 */
const TEXT = { y: 6, height: 60, valign: 'middle', wordWrap: true } as const;

const searchField = box(
  FIELD,
  picture('img/myword/itembg.png', { sizeGrid: '28,28,28,28', width: FIELD.width, height: FIELD.height }),
  picture('img/myword/search.png', { x: 42, y: 36, ...MIDDLE }),
  node('TextInput', {
    var: 'wordInput',
    x: 80,
    y: 6,
    width: FIELD.width - 100,
    height: 60,
    fontSize: 30,
    color: COLOR.dark,
    prompt: '请输入单词',
    promptColor: '#c7a06b',
  }),
);

/**
 * The background is 72 high in a row of 80, and both icons sit at 36, half of that background.
 * `SearchDialog` compares the tapped part with 'star' and 'clearBtn', so renaming these here would
 * turn their taps into searches.
 */
const historyRow = box(
  ROW,
  picture('img/common/comlistBg.png', { var: 'bg', sizeGrid: '24,24,24,24', width: ROW.width, height: 72 }),
  picture('img/common/star_g.png', { var: 'star', x: 44, y: 36, ...TAPPED }),
  label({ var: 'wordTxt', ...TEXT, x: 88, width: 290, bold: true, font: FONT.word }),
  label({
    var: 'cnTxt',
    ...TEXT,
    x: 400,
    width: 430,
    color: COLOR.right,
  }),
  picture('img/myword/clear.png', { var: 'clearBtn', x: ROW.width - 44, y: 36, ...TAPPED }),
);

/** What was looked up before, under its heading. */
const history = box(
  { x: PANEL.x, y: PANEL.y },
  label({ text: '搜索历史', x: 40, y: 44, anchorY: 0.5, size: 28, font: FONT.title }),
  pillButton({
    var: 'clearAllBox',
    text: '清空历史',
    tone: 'blue',
    x: PANEL.width - 122,
    y: 46,
    width: 170,
    height: 60,
    size: 25,
  }),
  list(
    {
      var: 'historyList',
      x: 38,
      y: 86,
      width: ROW.width,
      height: PANEL.height - 116,
      repeatX: 1,
      spaceY: 4,
      ...SCROLLS,
    },
    historyRow,
  ),
  box(
    { var: 'emptyBox', visible: false },
    picture('img/myword/reading.png', { x: PANEL.width / 2, y: 226, ...MIDDLE }),
    label({
      text: '输入一个英语单词，看看它是什么意思吧！',
      x: PANEL.width / 2,
      y: 396,
      ...MIDDLE,
      size: 32,
      font: FONT.title,
    }),
  ),
);

/** The dictionary: a word to look up, and the words that were looked up before. */
export class SearchDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/myword/Background.png'),
    searchField,
    pillButton({ var: 'searchBtn', text: '查词', x: 1010, y: 144, width: 190, height: 76, size: 34 }),
    creamPanel({ ...PANEL }),
    history,
    box({ var: 'topsp' }, wayBack(courseNames.dictionary, 'titleTxt', 300)),
  ),
) {}
