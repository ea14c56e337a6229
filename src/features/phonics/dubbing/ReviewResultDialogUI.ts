/*
 * Lays out the dialog for the result of a spoken sentence: a verdict picture, a total with three
 * rings, a pet with its speech bubble, a box for coins and two buttons. The parts named with `var`
 * are the fields that ReviewResultDialog fills, moves and hides. It starts without a result: the
 * numbers are 0, the rings empty, the coins and the second button hidden.
 */
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture } from '../../../kit/panels';
import { speechBubble } from '../../../kit/speech';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';

/**
 * Spread last into a label, so that its values win over the same keys written before it.
 */
const NUMBER = { font: FONT.title, color: '#e5641a', ...MIDDLE };

/** A ring that fills clockwise from its top, with its number in the middle. */
const ring = <const N extends 'full' | 'exact' | 'fluency'>(name: N, text: string, x: number) =>
  box(
    { var: `${name}Box` as const, x, y: 210 },
    node('Circle', { radius: 62, fillColor: '#c57d33' }),
    node('Circle', { radius: 58, fillColor: '#e6d2b2' }),
    node('Pie', {
      var: `${name}Pie` as const,
      radius: 58,
      fillColor: '#55b833',
      startAngle: -90,
      endAngle: -90,
    }),
    node('Circle', { radius: 42, fillColor: '#fffaf0' }),
    label({ var: `${name}Txt` as const, text: '0', size: 40, ...NUMBER }),
    label({ text, size: 24, bold: true, y: 90, ...MIDDLE }),
  );

/**
 * The total and the rings share `marksBox`, so hiding that one box removes all marks and leaves
 * the tip. The coins lie over the tip's place, which is why the dialog hides the tip before it
 * shows them. The confirm button stands at 310, half of the width 620, and has to move left before
 * `againBtn` appears at 426.
 */
export class ReviewResultDialogUI extends layout(
  dialogPanel(
    { title: '评测结果', width: 620, height: 560, closes: false },
    picture('', { var: 'verdictImg', x: 158, y: 102, scaleX: 0.52, scaleY: 0.52, ...MIDDLE }),
    box(
      { var: 'marksBox' },
      label({ text: '综合评分：', x: 466, y: 104, size: 28, bold: true, anchorX: 1, anchorY: 0.5 }),
      label({ var: 'scoreTxt', text: '0', x: 516, y: 102, size: 60, ...NUMBER }),
      ring('full', '完整度', 130),
      ring('exact', '准确度', 310),
      ring('fluency', '流利度', 490),
    ),
    box({ var: 'petBox', x: 116, y: 438 }),
    box({ var: 'tipBox', x: 176, y: 340 }, speechBubble({ textVar: 'tipTxt', width: 384, height: 116 })),
    box(
      { var: 'goldBox', x: 368, y: 392, visible: false },
      picture('img/pronounce/组62.png', { sizeGrid: '20,20,20,20', width: 300, height: 60, ...MIDDLE }),
      picture('img/common/金币.png', { x: -84, width: 46, height: 46, ...MIDDLE }),
      label({ var: 'goldNum', text: '金币+0', size: 34, x: 24, ...NUMBER }),
    ),
    pillButton({ var: 'confirmBtn', textVar: 'confirmTxt', text: '确定', x: 310, y: 506 }),
    pillButton({ var: 'againBtn', text: '再录一次', x: 426, y: 506, width: 220, visible: false }),
  ),
) {}
