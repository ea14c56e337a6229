/*
 * Builds the parts from which the printed sheets are put together, as layout descriptions. `sheet`
 * draws the page and its head and puts its children into the box that is scaled for printing, so
 * their coordinates count from that box. `table` draws the empty grid, and `ROWS` places the list
 * exactly over it, one head lower. The small helpers for numbers, tick boxes and texts fill the
 * cells of that list.
 */
import { type Description, type Merge, node, type Own } from '../../../engine/layout/description';
import type { Label } from '../../../engine/text/label';
import { box, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import { SHEET_COLOR, type Table } from '../../../text/paper/tables';

/** A page for the printer: A4 in units. */
export const PAGE = { width: 600, height: 848 };
/** No printer reaches the edges. */
const PRINTED = { x: 18, y: 18, scaleX: 0.94, scaleY: 0.94 };
const WIDTH = 593;
const HEAD = 33;

type Ink<V extends string | undefined> = Parameters<typeof label<V>>[0];

/**
 * The defaults stand before the spread, so a `size` or `color` from the caller wins.
 */
export const ink = <const V extends string | undefined = undefined>(props: Ink<V>) =>
  label<V>({ size: 12, color: SHEET_COLOR.ink, ...props });

/** White paper with the head that all sheets share; the date is written in by hand. */
export const sheet = <const C extends readonly Description[]>(
  { heading, from = '词表：' }: { heading: string; from?: string },
  ...child: C
) =>
  box(
    PAGE,
    node('Rect', { ...PAGE, x: 3, y: 7, radius: 8, fillColor: '#0a2540', alpha: 0.22 }),
    node('Rect', { ...PAGE, radius: 6, fillColor: '#ffffff' }),
    box(
      PRINTED,
      picture('img/wordExport/logo.png', { x: 12, y: 7, width: 55, height: 55 }),
      ink({ text: heading, x: WIDTH / 2, y: 22, anchorX: 0.5, size: 25, bold: true }),
      ink({ text: from, x: 12, y: 72, bold: true }),
      ink({ var: 'sourceTxt', x: 49, y: 72, width: 370, height: 16, bold: true, overflow: 'hidden' }),
      ink({ text: '日期：', x: 437, y: 72, bold: true }),
      node('Line', { x: 474, y: 87, toX: 122, lineColor: SHEET_COLOR.rule }),
      ...child,
    ),
  ) as unknown as Description<Own<'sourceTxt', Label> & Merge<C>>;

export function table({ rows, rowHeight, columns, middle }: Table) {
  // 18 rows of 40 would give 33 + 720 = 753.
  const height = HEAD + rows * rowHeight;
  // The first of these lines lies right under the head; the bottom edge comes from the frame,
  // which is drawn last.
  const across = (y: number) => node('Line', { y, toX: WIDTH, lineColor: SHEET_COLOR.rule, alpha: 0.5 });
  return box(
    { x: 3, y: 93 },
    node('Rect', { width: WIDTH, height: HEAD, fillColor: SHEET_COLOR.head }),
    ...Array.from({ length: rows }, (_, i) => across(HEAD + i * rowHeight)),
    ...columns.flatMap(([text, to], i) => {
      // A column knows only its right edge and begins where the one before it ends, so `columns`
      // has to run from left to right. With edges at 30 and 190, the second caption is centred at
      // 110.
      const from = columns[i - 1]?.[1] ?? 0;
      // Three full-width characters at size 15 need about 45 units, too many for a column narrower
      // than 40.
      const size = text.length > 2 && to - from < 40 ? 12 : 15;
      const x = (from + to) / 2;
      return [
        ink({ text, x, y: HEAD / 2, anchorX: 0.5, anchorY: 0.5, size, bold: true }),
        node('Line', { x: to, toY: height, lineColor: SHEET_COLOR.rule, lineWidth: to === middle ? 2 : 1 }),
      ];
    }),
    node('Rect', { width: WIDTH, height, lineColor: SHEET_COLOR.rule, lineWidth: 1.5 }),
  );
}

/**
 * Repeats the offset of the box in `table`: 93 + 33 = 126 is where the first row begins. If one
 * moves, the other has to follow.
 */
export const ROWS = { var: 'wordList', x: 3, y: 93 + HEAD, repeatX: 1 } as const;

const BADGE = 15;

/** The number of a row. */
export const number = <const V extends string>(name: V, x: number, y: number) =>
  box(
    { x, y },
    node('Rect', { width: BADGE, height: BADGE, radius: 5, fillColor: SHEET_COLOR.badge }),
    ink({ var: name, x: BADGE / 2, y: BADGE / 2, anchorX: 0.5, anchorY: 0.5, size: 9, bold: true }),
  );

/** A box to be ticked with a pen. */
export const tickBox = (x: number, y: number) =>
  node('Rect', { x, y, width: BADGE, height: BADGE, radius: 3, lineColor: SHEET_COLOR.tickBox });

/** A text that stays in its cell. */
export const cellText = <const V extends string>(props: Ink<V>) =>
  ink({ wordWrap: true, valign: 'middle', overflow: 'hidden', ...props } as Ink<V>);

export const english = { font: FONT.word };
