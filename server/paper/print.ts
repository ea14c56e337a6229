import { PDFDocument } from '@napi-rs/canvas';
import { findWord } from '../../content/words/findWord';
import type { Shown } from '../../src/text/paper/cardKinds';
import { cardSheet } from './cards';
import type { Pen } from './ink';
import { A4, drawPage } from './page';
import { tableSheet, tables } from './tables';

export interface WordList extends Shown {
  title: string;
  words: readonly string[];
  /** 1 word cards, 2 self-test, 3 copying, 4 review. */
  CardType: 1 | keyof typeof tables;
  UseUS?: 0 | 1;
}

/** What the worker of `PaperLists` does: a word list as a PDF file. */
export async function make(list: WordList): Promise<Buffer> {
  const { title, CardType } = list;
  const words = list.words.flatMap((word) => findWord(word) ?? []);
  const sheet =
    CardType === 1 ? cardSheet(words, list, list.UseUS ? 'us' : 'uk') : tableSheet(tables[CardType], words);
  const pdf = new PDFDocument({ title, creator: '词屿' });
  for (const page of sheet.pages.keys()) {
    // A page can be drawn on like any canvas, though its type says less.
    const pen = pdf.beginPage(A4.width, A4.height) as Pen;
    drawPage(pen, sheet, title, page);
    pdf.endPage();
  }
  return pdf.close();
}
