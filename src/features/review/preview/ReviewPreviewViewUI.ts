/*
 * Lays out the screen for the words that are due: the table with its selection tools at the left,
 * the ways to review with the start and export buttons at the right, and the tabs of the two plans
 * above. `ReviewPreviewView` switches it between two states: `toolBox` and `dueBox` show while
 * words are due, `noWordTip` and `learnBtn` when none are. The names '1' to '3' of the ways become
 * the chosen mode, and the light at the same place in the row is lit, so names and order have to
 * agree.
 */
import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button, pillButton, quietButton } from '../../../kit/buttons';
import { withName } from '../../../kit/entry';
import { BELOW_BAR, backdrop, box, column, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { tab } from '../../../kit/tabs';
import { label, title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';
import { wordTable } from '../../../widgets/wordRows/wordRow';
import { wordTools } from '../lists/wordTools';

/**
 * The room under the top bar. Table, tools and side box are all measured from it, so they move
 * along when the bar's height changes.
 */
const { y: TOP, height: HEIGHT } = BELOW_BAR;
/**
 * Ends at 824, which leaves 16 before the side column. What lies in it is set 20 further in, so
 * table and tools both begin at 44.
 */
const LIST = { x: 24, width: 800 };
/**
 * The box in this column starts at its corner, so positions inside count from there and not from
 * the screen. The three ways fill it evenly: each is 124 wide with gaps of 8, from 24 to 412,
 * which leaves 24 at either edge of the 436.
 */
const SIDE = { x: 840, width: 436 };
/** Three words at a time, as large as there is room. */
const ROW = 135;
/**
 * Counts from the left edge of the side column; it fits only what lies inside the side box.
 */
const CENTER = SIDE.width / 2;

/** A way to review. Its name is the number under which the device remembers it. */
const way = <const V extends string, const W extends string>(
  names: { tab: V; light: W },
  name: string,
  mode: WordMode,
  x: number,
) =>
  box(
    { var: names.tab, name, x, y: 78, width: 124, height: 136, mouseEnabled: true },
    picture('img/review/card.png', { sizeGrid: '30,30,30,30', width: 124, height: 136 }),
    picture('img/review/card_s.png', { var: names.light, sizeGrid: '30,30,30,30', width: 124, height: 136 }),
    picture(`img/review/mode${mode}.png`, { x: 62, y: 54, ...MIDDLE, width: 76, height: 76 }),
    label({ text: wordModes[mode].title, x: 62, y: 112, ...MIDDLE, size: 26, font: FONT.title }),
  );

/**
 * Shared by the start button and the button that leads on, which take turns and never show
 * together. Each adds its own `y`.
 */
const MAIN = { x: CENTER, width: 300, height: 100, size: 45 };
/**
 * For the small lines of the side column. It has no `y`, so each label has to give one.
 */
const small = { ...MIDDLE, x: CENTER, size: 26, color: COLOR.dark };

/** What only older players look for: a small picture with its name, in the corner. */
const aside = <const V extends string>(name: V, skin: string, text: string, x: number) =>
  button(
    `img/review/${skin}.png`,
    { var: name, x, y: 32, width: 52, height: 52, hitArea: withName(52, 30, 20) },
    label({ text, x: 26, y: 66, ...MIDDLE, size: 26, font: FONT.title }),
  );

/**
 * Four buttons of 182 with three gaps of 8 take 752 of the strip's 760. The dividing lines step by
 * the same 190: the first gap runs from 182 to 190 and its line from 185 to 187, right in the
 * middle. The 8 is `GAP` in `wordTools`; if one changes alone, the lines slide off the gaps. The
 * strip is 56 high, so 28 stay free below it.
 */
const TOOLS = { x: LIST.x + 20, y: TOP + HEIGHT - 84, width: 182 };

/** Under the words, as one strip: the eye stays with the words. */
const tools = box(
  { var: 'toolBox' },
  picture('img/common/kk.png', {
    x: TOOLS.x,
    y: TOOLS.y,
    width: LIST.width - 40,
    height: 56,
    sizeGrid: '24,24,24,24',
  }),
  ...[1, 2, 3].map((i) =>
    node('Rect', {
      x: TOOLS.x + i * (TOOLS.width + 8) - 5,
      y: TOOLS.y + 14,
      width: 2,
      height: 28,
      fillColor: '#f0cf94',
    }),
  ),
  ...wordTools({ ...TOOLS, across: 4, skin: '' }),
);

/** Where nothing is due today, a line says what comes tomorrow. */
const nothingDue = box(
  { var: 'noWordTip', visible: false },
  picture('img/review/reviewTip.png', { x: LIST.x + LIST.width / 2, y: TOP + 250, ...MIDDLE }),
  title({ var: 'doneTxt', text: '', size: 38, x: LIST.x + LIST.width / 2, y: TOP + 420 }),
  label({ var: 'tomorrowTxt', size: 26, ...MIDDLE, x: LIST.x + LIST.width / 2, y: TOP + 472 }),
);

/** The words to review at the left, and how to do that at the right. */
export class ReviewPreviewViewUI extends layout(
  box(
    SCREEN,
    backdrop('img/studyEntry/studybg.jpg'),
    column(LIST),
    column(SIDE),
    wordTable({
      x: LIST.x + 20,
      y: TOP + 18,
      width: LIST.width - 34,
      height: 3 * ROW + 64,
      rowHeight: ROW - 8,
      isHeaded: true,
    }),
    tools,
    nothingDue,
    box(
      { x: SIDE.x, y: TOP },
      label({ text: '可以在这里设置复习模式', ...small, y: 46 }),
      way({ tab: 'ciyiTab', light: 'meanBtn' }, '1', WordMode.Meaning, 24),
      way({ tab: 'pinxieTab', light: 'zuheBtn' }, '2', WordMode.Compose, 156),
      way({ tab: 'tingxieTab', light: 'spellBtn' }, '3', WordMode.Dictation, 288),
      box(
        { var: 'dueBox' },
        pillButton({ var: 'startBtn', text: '开始复习', ...MAIN, y: 304 }),
        label({ var: 'selectWordTxt', text: '已选0词', ...MIDDLE, x: CENTER, y: 384, size: 30, bold: true }),
        label({ var: 'noneTxt', text: '没选词，就按顺序复习一组', ...small, y: 420 }),
        node('Rect', { x: 40, y: 452, width: SIDE.width - 80, height: 3, fillColor: '#f0cf94' }),
        label({ text: '将已选单词，导出PDF复习', ...small, y: 482 }),
        quietButton({ var: 'exportBtn', text: '导出词表', x: CENTER, y: 532, width: 200 }),
      ),
      pillButton({ var: 'learnBtn', textVar: 'learnTxt', text: '', ...MAIN, y: 350, visible: false }),
    ),
    box(
      { var: 'topsp' },
      wayBack('今日复习', 'titleImg', 190),
      tab({ var: 'dmxTab', text: '单词大冒险', x: 310, y: 12, width: 196 }),
      tab({ var: 'jcdcTab', text: '教材单词', x: 516, y: 12, width: 196 }),
      box(
        { var: 'top_right' },
        aside('calendarBtn', 'overview', '复习总览', -186),
        aside('reviewBook', 'method', '复习算法', -74),
      ),
    ),
  ),
) {}

/** How the pauses between two reviews grow. */
export class ReviewRuleViewUI extends layout(
  box(
    SCREEN,
    backdrop('img/review/img_review_rule.png'),
    box({ var: 'topsp' }, wayBack('艾宾浩斯复习法', 'titleImg', 400)),
  ),
) {}
