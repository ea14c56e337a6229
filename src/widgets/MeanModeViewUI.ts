/*
 * Lays out the panel that asks for the meaning of a word: the word with its sound button and
 * countdown ring on top, three answers below, the progress at the bottom. `MeanModeView` extends
 * it and reaches the parts by their `var`. It also hands itself to `Countdown`, so the names
 * inside `countdownRing` must stay reachable here too.
 */
import { list } from '../engine/layout/description';
import { viewLayout } from '../engine/layout/layout';
import { button } from '../kit/buttons';
import { box, creamPanel, MIDDLE, picture } from '../kit/panels';
import { COLOR, FONT } from '../kit/style';
import { label, title } from '../kit/text';
import { countdownRing } from './countdownRing';

const PANEL = { x: 340, y: 96, width: 620, height: 532 };
/**
 * Three rows with gaps of 10 take 3 * 78 + 2 * 10 = 254, so the list that starts at 206 ends at
 * 460, above the progress at 487.
 */
const ROW = { width: 560, height: 78 };

/**
 * One answer. The text ends at 84 + 408 = 492, just where the mark begins (516 - 48 / 2); a wider
 * text would run under it. The mark has no picture until `pick` judges the row.
 */
const row = box(
  { ...ROW },
  picture('img/newWordGame/未选中.png', { var: 'optionImg', sizeGrid: '30,30,36,30', ...ROW }),
  title({ var: 'optionWord', x: 46, y: 38, size: 32, edge: '#b5600a' }),
  label({
    var: 'optionTxt',
    x: 84,
    y: 3,
    width: 408,
    height: 72,
    valign: 'middle',
    wordWrap: true,
    bold: true,
  }),
  picture('', { var: 'symbolIcon', x: 516, y: 38, width: 48, height: 48, anchorX: 0.5, anchorY: 0.5 }),
);

export class MeanModeViewUI extends viewLayout(
  box(
    { width: 1300, height: 700, mouseThrough: true },
    creamPanel(
      { ...PANEL, mouseEnabled: true },
      picture('img/dialog/innerbg.png', { sizeGrid: '30,30,30,30', x: 24, y: 60, width: 572, height: 128 }),
      picture('img/dialog/title_orange.png', { anchorX: 0.5, x: 310, y: -38 }),
      title({ text: '请选择正确的意思', size: 30, x: 310, y: -6 }),
      label({
        var: 'wordTxt',
        font: FONT.word,
        bold: true,
        x: 296,
        y: 124,
        width: 320,
        height: 72,
        ...MIDDLE,
        align: 'center',
        valign: 'middle',
        wordWrap: true,
      }),
      label({
        var: 'lateTxt',
        text: '时间到啦，慢慢选，不着急~',
        size: 22,
        bold: true,
        color: COLOR.wrong,
        x: 296,
        y: 170,
        anchorX: 0.5,
        anchorY: 0.5,
        visible: false,
      }),
      button('img/newWordGame/sound.png', { var: 'soundBtn', x: 84, y: 124 }),
      countdownRing({ x: 528, y: 124 }),
      list({ var: 'answerList', x: 30, y: 206, repeatX: 1, repeatY: 3, spaceY: 10 }, row),
      title({ var: 'processTxt', x: 310, y: 487, size: 26, visible: false }),
    ),
  ),
) {}
