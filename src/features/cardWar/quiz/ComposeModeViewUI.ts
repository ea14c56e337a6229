/*
 * Lays out the quiz panel: the meaning and the slots of the word above, its sentence below them,
 * and a grid of tiles with chunks at the bottom. `ComposeModeView` fills these parts for each word
 * and changes the look of the tiles.
 */
import { list, type MembersOf } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { box, creamPanel, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label, styledText, title } from '../../../kit/text';
import { countdownRing } from '../../../widgets/countdownRing';

/**
 * Centred across the 1300 wide box: 330 + 640 + 330.
 */
const PANEL = { x: 330, y: 84, width: 640, height: 544 };
const TILE = { width: 278, height: 84 };
/** Between the speaker and the clock. */
const TOLD = {
  x: 306,
  width: 340,
  bold: true,
  ...MIDDLE,
  align: 'center',
  valign: 'middle',
  wordWrap: true,
} as const;

/**
 * The mark does more than decorate: `pick` ignores a tile whose `symbolIcon` is visible, so a
 * chunk can't be placed twice.
 */
const tile = box(
  { ...TILE },
  picture('img/newWordGame/未选中.png', { var: 'optionImg', sizeGrid: '30,30,36,30', ...TILE }),
  label({ var: 'optionTxt', x: 139, y: 40, size: 42, font: FONT.word, bold: true, ...MIDDLE }),
  picture('', { var: 'symbolIcon', x: 240, y: 41, ...MIDDLE }),
);

/**
 * Derived from the description, so the code that fills tiles follows its `var` names.
 */
export type Tile = MembersOf<typeof tile>;

/**
 * Two tiles and their gap take 2 * 278 + 12 = 568, which leaves 36 on either side of the 640 wide
 * panel.
 */
export class ComposeModeViewUI extends viewLayout(
  box(
    { width: 1300, height: 700, mouseThrough: true },
    creamPanel(
      { ...PANEL, mouseEnabled: true },
      picture('img/dialog/innerbg.png', { sizeGrid: '30,30,30,30', x: 24, y: 60, width: 592, height: 248 }),
      picture('img/dialog/title_orange.png', { anchorX: 0.5, x: 320, y: -38 }),
      title({ text: '请按顺序组合单词', size: 30, x: 320, y: -6 }),
      button('img/newWordGame/sound.png', { var: 'soundBtn', x: 84, y: 124 }),
      label({ var: 'wordTxt', ...TOLD, y: 104, height: 76 }),
      label({ var: 'slotsTxt', ...TOLD, y: 166, height: 56, font: FONT.word }),
      countdownRing({ x: 548, y: 124 }),
      styledText({
        var: 'sentenceTxt',
        x: 320,
        y: 246,
        width: 540,
        fontSize: 25,
        align: 'center',
        ...MIDDLE,
      }),
      list({ var: 'answerList', x: 36, y: 326, repeatX: 2, repeatY: 2, spaceX: 12, spaceY: 10 }, tile),
    ),
  ),
) {}
