import type { PartAsked } from '../../../core/rules/courseQuestions/partsAsked';
import { assign } from '../../../engine/assign';
import type { MembersOf } from '../../../engine/layout/description';
import { list, node } from '../../../engine/layout/description';
import { button } from '../../../kit/buttons';
import { box, creamPanel, MIDDLE } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label } from '../../../kit/text';

const WIDTH = 330;
const ASKED = '#ff8400';
const GAP = { x: 32, y: 45, radius: 24, lineWidth: 5, fillColor: '#ffffff' };

/** The question: in words, in letters where they are shown, and to hear again. */
export const askedWord = (at: { x: number; y: number }) =>
  box(
    { var: 'askedBox', ...at },
    creamPanel({ width: WIDTH, height: 190 }),
    label({
      var: 'targetTxt',
      x: WIDTH / 2,
      y: 36,
      size: 26,
      font: FONT.title,
      color: COLOR.soft,
      ...MIDDLE,
    }),
    list(
      { var: 'partList', y: 62, repeatY: 1 },
      box(
        { width: 10, height: 90 },
        node('Circle', { var: 'gapImg', ...GAP }),
        label({ var: 'partTxt', y: 45, anchorY: 0.5, size: 56, font: FONT.word, bold: true }),
      ),
    ),
    button('img/wordGame/horn.png', { var: 'reSoundBtn', x: WIDTH - 8, y: 112, playSound: false }),
  );

export type AskedView = MembersOf<ReturnType<typeof askedWord>>;

/** Shows the parts in one row: found parts are green, the asked one is orange. */
export function showAsked(
  { targetTxt, partList, reSoundBtn }: AskedView,
  { title, shown, place, areHidden }: PartAsked,
  isFound = false,
) {
  targetTxt.text = title;
  partList.show(shown, ({ partTxt, gapImg }, part, i) => {
    const isAsked = shown.length === 1 || i === place;
    const isDone = i < place || (isAsked && isFound);
    partTxt.text = part;
    partTxt.color = isDone ? COLOR.right : isAsked ? ASKED : COLOR.dark;
    partTxt.visible = isDone || !areHidden;
    assign(gapImg, { visible: !partTxt.visible, lineColor: isAsked ? ASKED : COLOR.soft });
  });
  // Without anything to read, the horn has the panel to itself.
  assign(reSoundBtn, shown.length ? { x: WIDTH - 8, scale: 1 } : { x: WIDTH / 2, scale: 1.5 });
  // The cells stand side by side, each as wide as its letters.
  const widths = partList.shownCells.map(({ partTxt, gapImg }) =>
    gapImg.visible ? 2 * GAP.x : partTxt.width * partTxt.scaleX,
  );
  let x = (WIDTH - widths.reduce((sum, width) => sum + width, 0)) / 2;
  for (const [i, cell] of partList.shownCells.entries()) {
    cell.x = x;
    x += widths[i];
  }
}
