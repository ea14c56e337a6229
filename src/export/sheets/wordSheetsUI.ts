import { list, node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import { baselineOf, LINE_HEIGHT } from '../../engine/text/drawing';
import { box } from '../../kit/panels';
import { cellText, english, ink, number, PALE, ROWS, sheet, table, tickBox } from './paper';

const WIDTH = 592;

const columns = [
  ['Word', 142],
  ['Meaning', 297],
  ['Word', 440],
  ['Meaning', 593],
] as const;

/** At the left the meanings are to be written, at the right the words. */
export class MeanTestViewUI extends viewLayout(
  sheet(
    { heading: '词屿APP-词译测试表' },
    table({ rows: 18, rowHeight: 40, columns, middle: 297 }),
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

const copies = [
  ['Word', 142],
  ['1st', 295],
  ['2nd', 440],
  ['3rd', 593],
] as const;

const guide = (y: number, lineColor: string) => node('Line', { y, toX: WIDTH, lineColor });

/** Where letters stand, as a part of the height of their line. */
const BASE = baselineOf(1) / LINE_HEIGHT;

/** The word stands on the red line, and is written three times beside that. */
export class CopyTestViewUI extends viewLayout(
  sheet(
    { heading: '词屿APP-单词抄写表' },
    table({ rows: 14, rowHeight: 52, columns: copies }),
    list(
      ROWS,
      box(
        { width: WIDTH, height: 52 },
        guide(12, '#d5e0e9'),
        guide(25, '#f2a39b'),
        guide(35, '#d5e0e9'),
        box(
          { var: 'wordBox' },
          number('idxTxt', 7, 12),
          ink({ var: 'wordTxt', x: 27, y: 25, anchorY: BASE, size: 15, bold: true, ...english }),
          ink({
            ...{ var: 'cnTxt', x: 27, y: 37, width: 113, height: 13, overflow: 'hidden' },
            ...{ size: 10, color: PALE },
          }),
        ),
      ),
    ),
  ),
) {}

/** After so many days a word is asked again, and where it ends in the table. */
const DAYS = [
  ['D1', 404],
  ['D2', 435],
  ['D4', 465],
  ['D7', 497],
  ['D15', 528],
  ['D30', 560],
  ['D90', 593],
] as const;

export class ReviewCardViewUI extends viewLayout(
  sheet(
    { heading: '词屿APP-艾宾浩斯复习表' },
    table({ rows: 22, rowHeight: 32, columns: [['Word', 182], ['Meaning', 373], ...DAYS], middle: 373 }),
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
