/*
 * Lays out three sheets, each with a head, an empty grid and a list named `wordList` whose single
 * cell is repeated for the rows. The grid comes from the table data, but the height of the cell is
 * written here, so the two have to agree or the rows drift off the lines. The views that extend
 * these classes fill the named parts with words.
 */
import { list, node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { baselineOf, LINE_HEIGHT } from '../../../engine/text/drawing';
import { box } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import {
  BASE_LINE,
  copySheet,
  DAYS,
  MODEL_SIZE,
  meaningTest,
  reviewSheet,
  SHEET_COLOR,
  WRITING_LINES,
} from '../../../text/paper/tables';
import { cellText, english, ink, number, ROWS, sheet, table, tickBox } from './paper';

const WIDTH = 592;

/**
 * Both halves of a row carry the same number, yet the meaning at the right belongs to whichever
 * word `askedBeside` picks, not simply to the word at the left.
 */
export class MeanTestViewUI extends viewLayout(
  sheet(
    meaningTest,
    table(meaningTest),
    list(
      ROWS,
      box(
        { width: WIDTH, height: 40 },
        number('idxTxt', 8, 12),
        ink({ var: 'wordTxt', x: 32, y: 20, anchorY: 0.5, size: 15, ...english }),
        tickBox(276, 12),
        number('idxTxt1', 303, 12),
        tickBox(419, 12),
        cellText({ var: 'meanTxt', x: 451, y: 2, width: 137, height: 36, size: 14 }),
      ),
    ),
  ),
) {}

/** Where a word to copy begins, and the lines with it. */
const LEFT = 27;
/**
 * `toX` counts from the line's own `x`: 592 - 27 = 565 ends it at 592, the right edge of the row.
 */
const guide = (y: number, lineColor: string) => node('Line', { x: LEFT, y, toX: WIDTH - LEFT, lineColor });

/** Where letters stand, as a part of the height of their line. */
const BASE = baselineOf(1) / LINE_HEIGHT;

/** The word stands on the red line, and is written three times beside that. */
export class CopyTestViewUI extends viewLayout(
  sheet(
    copySheet,
    table(copySheet),
    list(
      ROWS,
      box(
        { width: WIDTH, height: 52 },
        ...WRITING_LINES.map((y) => guide(y, y === BASE_LINE ? '#f2a39b' : '#d5e0e9')),
        box(
          { var: 'wordBox' },
          number('idxTxt', 7, 12),
          ink({ var: 'wordTxt', x: LEFT, y: BASE_LINE, anchorY: BASE, size: MODEL_SIZE, font: FONT.hand }),
          ink({
            var: 'cnTxt',
            x: LEFT,
            y: 38,
            width: 113,
            height: 13,
            overflow: 'hidden',
            size: 10,
            color: SHEET_COLOR.pale,
          }),
        ),
      ),
    ),
  ),
) {}

/**
 * The tick boxes follow the day columns of the table. Each starts 23 before the right edge of its
 * column and is 15 wide, which leaves 8 free: an edge at 400 puts the box from 377 to 392.
 */
export class ReviewCardViewUI extends viewLayout(
  sheet(
    reviewSheet,
    table(reviewSheet),
    list(
      ROWS,
      box(
        { width: WIDTH, height: 32 },
        number('idxTxt', 8, 8),
        ink({ var: 'wordTxt', x: 30, y: 16, anchorY: 0.5, size: 15, ...english }),
        cellText({ var: 'meanTxt', x: 190, y: 1, width: 180, height: 30, size: 14 }),
        ...DAYS.map(([, to]) => tickBox(to - 23, 8)),
      ),
    ),
  ),
) {}
