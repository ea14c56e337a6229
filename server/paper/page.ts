import { loadImage } from '@napi-rs/canvas';
import sharp from 'sharp';
import { svgOf } from '../../content/art/drawing';
import { exportSheets } from '../../content/art/pictures/exportSheets';
import type { Word } from '../../content/words/Word';
import { SHEET_COLOR } from '../../src/text/paper/tables';
import { fittedLines, linesOf, type Pen, write } from './ink';

/** A sheet of A4 in points. */
export const A4 = { width: 595.28, height: 841.89 };
/** Printers leave the edge of the paper white. */
const MARGIN = 28;
/** Sheets are laid out on 600 units across, as the game shows them; the table fills them but for 3 on each side. */
const LEFT = 3;
const SCALE = (A4.width - 2 * MARGIN) / 593;

/** The word cut into the parts in which it is read. */
export const splitWord = ({ parts }: Word) => parts.join('·');

/** What draws one page below its head. */
export type Draw = (pen: Pen) => void;

export interface Sheet {
  heading: string;
  /** Before the title of the list. */
  label: string;
  pages: Draw[];
}

/** Fine enough for a printer. */
const DENSITY = 200;
const { svg } = svgOf(exportSheets['logo.png']);
const logo = await loadImage(await sharp(Buffer.from(svg), { density: DENSITY }).png().toBuffer());

/** One page with its head and number. The date is written by hand. */
export function drawPage(pen: Pen, { heading, label, pages }: Sheet, title: string, at: number) {
  pen.translate(MARGIN - LEFT * SCALE, MARGIN);
  pen.scale(SCALE, SCALE);
  pen.drawImage(logo, 8, 0, 50, 50);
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

export function line(
  pen: Pen,
  [x, y]: number[],
  [toX, toY]: number[],
  color = SHEET_COLOR.rule,
  width = 0.7,
) {
  pen.strokeStyle = color;
  pen.lineWidth = width;
  pen.beginPath();
  pen.moveTo(x, y);
  pen.lineTo(toX, toY);
  pen.stroke();
}
