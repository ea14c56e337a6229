/*
 * Holds the colours, sizes and small builders from which the boxes make their rows. Text is either
 * a plain `Label` in one colour or a list of styled runs, and `markedRuns` produces such runs from
 * marked text.
 */
import { assign } from '../../../engine/assign';
import { VBox } from '../../../engine/list/boxes';
import type { GameNode } from '../../../engine/node';
import { Label } from '../../../engine/text/label';
import { StringUtil } from '../../../text/StringUtil';
import type { StyledRun } from '../../../text/styledRun';
import { CustomRichSentence } from './CustomRichSentence';

/**
 * Doubles as a marker: `memoryRuns` in memoryAids.ts recognises taught pieces by this colour, so
 * it has to differ from `MAIN`.
 */
export const TAUGHT = '#ff524f';
export const MAIN = '#000000';
export const QUIET = '#434343';

const WIDTH = 372;
/**
 * `textRow` lays text out at double size and scales it by 0.5, so 42 appears as 21. Its width is
 * doubled to match: a row 322 wide wraps at 644 before scaling.
 */
const SIZE = 42;

/** Plain text over as many lines as it takes. */
export const textRow = (text: string, color = MAIN, width = WIDTH): Label =>
  assign(new Label(), {
    text,
    color,
    font: 'SimHei',
    fontSize: SIZE,
    leading: 4,
    scale: 0.5,
    width: 2 * width,
    wordWrap: true,
  });

export const styledRow = (runs: readonly StyledRun[], width = WIDTH, size = SIZE) =>
  new CustomRichSentence(runs, width + 30, size, 'Arial', 0.5);

/** Lines that belong together. */
export function column(...lines: GameNode[]): GameNode {
  const rows = assign(new VBox(), { space: 3 });
  for (const line of lines) rows.addChild(line);
  return rows;
}

/** A text whose "<b>" marks stand for the part that is taught. */
export const markedRuns = (text: string, bold = false): StyledRun[] =>
  StringUtil.parseBoldTags(text).map(({ str, bold: taught }) => ({
    str,
    color: taught ? TAUGHT : MAIN,
    bold,
  }));
