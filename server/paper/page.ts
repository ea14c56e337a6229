import { Path2D } from '@napi-rs/canvas';
import type { Word } from '../../content/words/Word';
import { fittedLines, linesOf, type Pen, write } from './ink';

/** A sheet of A4 in points. */
export const A4 = { width: 595.28, height: 841.89 };
/** Printers leave the edge of the paper white. */
const MARGIN = 28;
/** Sheets are laid out on 600 units across, as the game shows them; the table fills them but for 3 on each side. */
const LEFT = 3;
const SCALE = (A4.width - 2 * MARGIN) / 593;

/** Cut into the parts in which it is read. A hyphen shows that by itself. */
export const splitWord = ({ parts }: Word) => parts.join('·').replaceAll('-·', '-');

/** The colours of the sheets that the game shows. */
export const LINES = '#a9bccb';

/** What draws one page below its head. */
export type Draw = (pen: Pen) => void;

export interface Sheet {
  heading: string;
  /** Before the title of the list. */
  label: string;
  pages: Draw[];
}

/** An island with a palm, drawn on 32 units. */
const LOGO = [
  { fill: '#74d4ff', path: 'M16 0a16 16 0 1 1 0 32a16 16 0 1 1 0 -32z' },
  { fill: '#b87a3a', path: 'M4 21h24a12 11 0 0 1-24 0z' },
  { fill: '#74cf4c', path: 'M4 21a12 3.6 0 1 1 24 0a12 3.6 0 1 1 -24 0z' },
  { stroke: '#8a5a2b', path: 'M17 21Q18 14 15 9' },
  { stroke: '#2f8f3a', path: 'M15 9Q9 4 5 10M15 9Q9 9 9 15M15 9Q21 3 26 9M15 9Q21 9 23 15M15 9Q14 5 17 3' },
].map(({ path, ...look }) => ({ ...look, path: new Path2D(path) }));

function drawLogo(pen: Pen, x: number, y: number, size: number) {
  pen.save();
  pen.translate(x, y);
  pen.scale(size / 32, size / 32);
  pen.lineWidth = 2;
  pen.lineCap = 'round';
  for (const { fill, stroke, path } of LOGO) {
    if (fill) pen.fillStyle = fill;
    if (fill) pen.fill(path);
    if (stroke) pen.strokeStyle = stroke;
    if (stroke) pen.stroke(path);
  }
  pen.restore();
}

/** One page with its head and number. The date is written by hand. */
export function drawPage(pen: Pen, { heading, label, pages }: Sheet, title: string, at: number) {
  pen.translate(MARGIN - LEFT * SCALE, MARGIN);
  pen.scale(SCALE, SCALE);
  drawLogo(pen, 8, 0, 50);
  write(pen, linesOf(heading, 500, { size: 25, bold: true }), 300, 10, 'center');
  const bold = { size: 12, bold: true };
  const name = linesOf(label, 60, bold);
  write(pen, name, 12, 65);
  write(pen, fittedLines(title, 370, 16, bold), 12 + name.width, 65);
  write(pen, linesOf('日期：', 60, bold), 437, 65);
  line(pen, [474, 79], [596, 79]);
  pages[at](pen);
  const number = `第 ${at + 1} 页 / 共 ${pages.length} 页`;
  write(pen, linesOf(number, 200, { size: 10 }), 300, 851, 'center');
}

export function line(pen: Pen, [x, y]: number[], [toX, toY]: number[], color = LINES, width = 0.7) {
  pen.strokeStyle = color;
  pen.lineWidth = width;
  pen.beginPath();
  pen.moveTo(x, y);
  pen.lineTo(toX, toY);
  pen.stroke();
}
