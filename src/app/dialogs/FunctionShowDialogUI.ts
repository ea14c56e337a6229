/*
 * Lays out the help dialog, whose panel holds one column for text and one for pictures, and builds
 * the single paragraphs that the dialog puts into the text column.
 */
import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import type { Run } from '../../engine/text/richText';
import { box, dialogPanel } from '../../kit/panels';
import { positionBar } from '../../kit/positionBar';
import { styledText, title } from '../../kit/text';

const WIDTH = 728;

export class FunctionShowDialogUI extends layout(
  dialogPanel(
    { title: '怎么玩', titleVar: 'titleTxt', width: 860, height: 560, foot: 26 },
    node(
      'Panel',
      { var: 'mainPanel', x: 46, y: 80, width: WIDTH, height: 434 },
      node('VBox', { var: 'textBox', space: 14 }),
      node('VBox', { var: 'imgBox', scaleX: 0.75, scaleY: 0.75, space: 20 }),
    ),
    positionBar({ x: 788, y: 120 }),
    box({ var: 'petBox', x: -84, y: 566 }),
  ),
) {}

/** One paragraph of a help text; the number of a step stands before it in a round sign. */
export function helpParagraph(size: number, number: string | undefined, runs: readonly Run[]) {
  // An empty line still takes a place in the column, so the column's spacing on both sides of it
  // makes a visible gap.
  if (!runs.length) return box({ width: 1, height: 1 });
  const indent = number ? 48 : 6;
  // The height of the sign's centre, level with the first line: 26.5 for letters of size 36.
  const middle = 4 + size * 0.625;
  // The text is set at twice its size and shown at half. With a number its width is 2 * (728 - 48
  // - 6) = 1348, which takes up 674 on the page.
  return box(
    {},
    ...(number
      ? [
          node('Circle', { x: 20, y: middle, radius: 17, fillColor: '#ff9a1f' }),
          title({ text: number, x: 20, y: middle, size: 24 }),
        ]
      : []),
    styledText({
      runs,
      x: indent,
      y: 4,
      width: 2 * (WIDTH - indent - 6),
      fontSize: 2 * size,
      leading: 16,
      scaleX: 0.5,
      scaleY: 0.5,
    }),
  );
}
