/*
 * Lays out the test: the player's figure on the left and a panel with progress, clock, word and
 * options on the right. VocabularyTestView fills the parts by their var names. The texts given
 * here stand until its first answer and first tick replace them.
 */
import { courseNames } from '../../core/tables/courseNames';
import { list } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { backdrop, box, creamPanel, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { FONT } from '../../kit/style';
import { label, title } from '../../kit/text';
import { wayBack } from '../../kit/topBar';

const OPTION = { width: 700, height: 90 };
/**
 * The contents sit in a box at the same point, so their positions count from the panel's corner.
 * Four options of 90 with gaps of 4 take 372; from y = 168 they reach 540 and fit into the 566.
 */
const PAGE = { x: 420, y: 104, width: 800, height: 566 };
const CENTER = PAGE.width / 2;

/**
 * The picture has a name of its own because the test swaps its skin to mark right and wrong
 * options.
 */
const option = box(
  { ...OPTION, mouseEnabled: true },
  picture('img/entrance/item_n.png', { var: 'optionImg', sizeGrid: '34,34,40,34', ...OPTION }),
  title({ var: 'optionWord', x: 50, y: 41, size: 40 }),
  label({
    var: 'optionTxt',
    x: 100,
    y: 5,
    width: 560,
    height: 72,
    valign: 'middle',
    wordWrap: true,
    bold: true,
  }),
);

/** One question after the other: an English word, and four meanings to pick from. */
export class VocabularyTestViewUI extends layout(
  box(
    SCREEN,
    backdrop('img/entrance/bg.png'),
    box({ var: 'roleBox', x: 220, y: 640 }),
    creamPanel({ ...PAGE }),
    box(
      { x: PAGE.x, y: PAGE.y },
      label({ var: 'processTxt', text: '当前进度：0/40', x: 48, y: 48, anchorY: 0.5, size: 26 }),
      picture('img/entrance/clock.png', { x: PAGE.width - 170, y: 48, ...MIDDLE }),
      label({
        var: 'timeTxt',
        text: '5:00',
        x: PAGE.width - 138,
        y: 48,
        anchorY: 0.5,
        size: 32,
        font: FONT.title,
      }),
      label({ var: 'wordTxt', x: CENTER, y: 122, ...MIDDLE, size: 60, bold: true, font: FONT.word }),
      list({ var: 'optionList', x: CENTER - OPTION.width / 2, y: 168, repeatX: 1, spaceY: 4 }, option),
    ),
    box({ var: 'topsp' }, wayBack(courseNames.test, 'titleTxt', 300)),
  ),
) {}
