/*
 * Lays out a single word card and the page that holds the cards, with a column of switches to the
 * right of the paper. WordCardItem and WordCardView extend these layouts and fill the named parts.
 * The card's background and edge get no height here, because WordCardItem.fit() derives it from
 * the contents.
 */
import { list, node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { box, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { title } from '../../../kit/text';
import { SHEET_COLOR } from '../../../text/paper/tables';
import { english, ink, PAGE, sheet } from '../sheets/paper';

/**
 * Here x is the margin at either side and y the top of the blocks under the word. WordCardItem
 * measures with the same numbers: 292 - 2 * 12 = 268 for a line.
 */
export const CARD = { width: 292, x: 12, y: 27 };

/** One word with what is shown of it. */
export class WordCardItemUI extends viewLayout(
  box(
    { width: CARD.width },
    node('Rect', { var: 'bg', width: CARD.width, radius: 7 }),
    node('Rect', { var: 'edge', width: 4, radius: 2 }),
    ink({ var: 'wordTxt', x: CARD.x, y: 5, size: 15, bold: true, ...english }),
    ink({ var: 'symbolTxt', y: 16, anchorY: 0.5, color: SHEET_COLOR.pale, font: FONT.word }),
    node('VBox', { var: 'contentBox', x: CARD.x, y: CARD.y, space: 4 }),
  ),
) {}

const SWITCH = { width: 120, height: 52 };

/** The page with the cards. Beside it, so that nothing covers the paper, stands what they can show. */
export class WordCardViewUI extends viewLayout(
  box(
    PAGE,
    sheet({ heading: '词屿APP-单词信息卡', from: '词书：' }, box({ var: 'contentBox', x: 3, y: 97 })),
    list(
      { var: 'btnBox', switches: true, x: 820, y: 20, repeatX: 1, spaceY: 6 },
      box(
        SWITCH,
        picture('img/dialog/yellowBtn.png', { sizeGrid: '30,36,36,36', ...SWITCH }),
        picture('img/wordExport/tickBox.png', { x: 8, y: 9 }),
        picture('img/wordExport/tick.png', { var: 'selectIcon', x: 8, y: 9 }),
        title({ var: 'nameTxt', x: 77, y: 23, size: 23 }),
      ),
    ),
  ),
) {}
