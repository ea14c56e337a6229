import { setImmediate } from 'node:timers/promises';
import { PDFDocument } from '@napi-rs/canvas';
import type { Word } from '../../content/words/Word';
import type { Shown } from '../../src/text/paper/cardKinds';
import { cardSheet } from './cards';
import { loadFonts, type Pen } from './ink';
import { A4, drawPage, loadLogo } from './page';
import { tableSheet, tables } from './tables';

export interface WordList extends Shown {
  title: string;
  words: readonly Word[];
  /** 1 word cards, 2 self-test, 3 copying, 4 review. */
  CardType: 1 | keyof typeof tables;
  UseUS?: 0 | 1;
}

/** A word list as a PDF file. Other players have their turn after each page. */
export async function print(list: WordList): Promise<Buffer> {
  const { title, words, CardType } = list;
  await loadFonts();
  const logo = await loadLogo();
  const sheet =
    CardType === 1
      ? await cardSheet(words, list, list.UseUS ? 'us' : 'uk')
      : tableSheet(tables[CardType], words);
  const pdf = new PDFDocument({ title, creator: '词屿' });
  for (const page of sheet.pages.keys()) {
    // A page can be drawn on like any canvas, though its type says less.
    const pen = pdf.beginPage(A4.width, A4.height) as Pen;
    drawPage(pen, logo, sheet, title, page);
    pdf.endPage();
    await setImmediate();
  }
  return pdf.close();
}
