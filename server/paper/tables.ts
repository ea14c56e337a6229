/*
 * Prints word lists as ruled tables of three kinds. Each kind joins a table layout with functions
 * that draw one row, and the rows share helpers for badges, spellings and tick boxes. A page
 * closure draws the whole grid first, then passes each word with the top of its row to the kind's
 * drawWord, so that the writing lies above rules and tint.
 */
import type { Word } from '../../content/words/Word';
import {
  askedBeside,
  BASE_LINE,
  copySheet,
  DAYS,
  meaningTest,
  reviewSheet,
  SHEET_COLOR,
  type Table,
  WRITING_LINES,
} from '../../src/text/paper/tables';
import { linesOf, oneLine, type Pen, SOFT, write, writeIn, writeModel } from './ink';
import { type Draw, line, type Sheet, splitWord } from './page';

interface Printed extends Table {
  /** Lines for writing, under every row. */
  drawGuides?: (pen: Pen, y: number) => void;
  /** `beside` is the word that the right half asks. */
  drawWord: (pen: Pen, y: number, word: Word, number: number, beside: Word) => void;
}

const [LEFT, TOP, RIGHT] = [3, 86, 596];
const HEAD = 33;

function drawNumber(pen: Pen, x: number, y: number, number: number) {
  pen.fillStyle = SHEET_COLOR.badge;
  pen.beginPath();
  pen.roundRect(x, y, 20, 14, 5);
  pen.fill();
  // At size 8.5 the text is 8.5 × 1.3 = 11.05 high, so 1.5 from the top centres it in the badge of
  // 14.
  write(pen, linesOf(`${number}`, 30, { size: 8.5, bold: true }), x + 10, y + 1.5, 'center');
}

/** Large enough for children who have just learnt to read. */
function drawSpelling(pen: Pen, word: Word, x: number, middle: number, room: number) {
  const line = oneLine(splitWord(word), room, { size: 15 });
  write(pen, line, x, middle - line.height / 2);
}

function drawBox(pen: Pen, x: number, y: number) {
  pen.strokeStyle = SHEET_COLOR.tickBox;
  pen.lineWidth = 1;
  pen.beginPath();
  pen.roundRect(x, y, 14, 14, 3);
  pen.stroke();
}

const printedTest: Printed = {
  ...meaningTest,
  // The right half repeats the number of the row but shows the meaning of `beside`, so equal
  // numbers don't mark a matching pair.
  drawWord(pen, y, word, number, beside) {
    drawNumber(pen, 8, y + 13, number);
    // The badge is 14 high from y + 13, so both have their middle at y + 20.
    drawSpelling(pen, word, 34, y + 20, 106);
    drawBox(pen, 280, y + 13);
    drawNumber(pen, 305, y + 13, number);
    drawBox(pen, 424, y + 13);
    writeIn(pen, beside.cn, [449, y + 3, 142, 34], { size: 14 });
  },
};

const printedCopies: Printed = {
  ...copySheet,
  drawGuides(pen, y) {
    pen.fillStyle = '#f7fafd';
    const [top, , , foot] = WRITING_LINES;
    // The tint goes under the writing lines, so it has to be filled before they are drawn.
    pen.fillRect(LEFT + 142, y + top, RIGHT - LEFT - 142, foot - top);
    for (const at of WRITING_LINES)
      line(pen, [32, y + at], [RIGHT, y + at], at === BASE_LINE ? '#f08a7c' : '#c6d5e1', 0.6);
  },
  drawWord(pen, y, word, number) {
    drawNumber(pen, 7, y + 13, number);
    const room = 110;
    // A room of 110 from 32 ends at 142, just before the tint that begins at 145.
    writeModel(pen, word.word, 32, y + BASE_LINE, room);
    writeIn(pen, word.cn, [32, y + 38, room, 14], { size: 10, bold: true, color: SOFT });
  },
};

const printedReview: Printed = {
  ...reviewSheet,
  drawWord(pen, y, word, number) {
    drawNumber(pen, 6, y + 9, number);
    drawSpelling(pen, word, 32, y + 16, 148);
    writeIn(pen, word.cn, [190, y + 1, 183, 30], { size: 14 });
    // Like the columns, `to` counts from LEFT. A box is 14 wide, so it ends 8 before that edge.
    for (const [, to] of DAYS) drawBox(pen, LEFT + to - 22, y + 9);
  },
};

/**
 * The keys are the values of CardType by which `make` picks a table, and WordList takes its type
 * from them.
 */
export const tables = { 2: printedTest, 3: printedCopies, 4: printedReview };

function drawTable(pen: Pen, { rows, rowHeight, columns, middle, drawGuides }: Printed) {
  const bottom = TOP + HEAD + rows * rowHeight;
  pen.fillStyle = SHEET_COLOR.head;
  pen.fillRect(LEFT, TOP, RIGHT - LEFT, HEAD);
  // One pass more than there are rows draws the bottom rule, without guides.
  for (let row = 0; row <= rows; row++) {
    const y = TOP + HEAD + row * rowHeight;
    if (row < rows) drawGuides?.(pen, y);
    line(pen, [LEFT, y], [RIGHT, y]);
  }
  let from = 0;
  // Each column begins where the last one ended, so the columns must be listed from left to right.
  for (const [head, to] of columns) {
    const size = to - from < 50 ? 12 : 15;
    const text = linesOf(head, 200, { size, bold: true });
    write(pen, text, LEFT + (from + to) / 2, TOP + (HEAD - text.height) / 2, 'center');
    line(pen, [LEFT + to, TOP], [LEFT + to, bottom], SHEET_COLOR.rule, to === middle ? 1.6 : 0.7);
    from = to;
  }
  pen.strokeStyle = SHEET_COLOR.rule;
  pen.lineWidth = 1.4;
  pen.strokeRect(LEFT, TOP, RIGHT - LEFT, bottom - TOP);
}

/** As many pages as the words need. What is left of the last one stays ruled. */
export function tableSheet(table: Printed, words: readonly Word[]): Sheet {
  const { heading, rows, rowHeight } = table;
  const pages = Array.from(
    { length: Math.ceil(words.length / rows) },
    (_, page): Draw =>
      (pen) => {
        drawTable(pen, table);
        // With 20 rows, the page at index 2 starts at word 40, and its first badge says 41.
        const first = page * rows;
        const onPage = words.slice(first, first + rows);
        onPage.forEach((word, i) => {
          // A word that has the last page to itself stands beside the first one of the list.
          const beside = onPage.length > 1 ? onPage[askedBeside(i, onPage.length)] : words[0];
          table.drawWord(pen, TOP + HEAD + i * rowHeight, word, first + i + 1, beside);
        });
      },
  );
  return { heading, label: '词表：', pages };
}
