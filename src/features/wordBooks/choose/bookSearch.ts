import { titleOf } from '../../../core/rules/bookNames';
import type { BookCatalogueRecord } from '../../../net/protocol/bookRecords';

export interface BookHit {
  book: BookCatalogueRecord;
  /** From 0 to 1. */
  similarity: number;
}

const DIGITS = '一二三四五六七八九';
const NUMBERS = /[一二三四五六七八九十0-9]+/g;
/** This sign stands in the name of nearly every edition. */
const EDITION = /版/g;
const LEAST_SHARE = 0.3;

const shareIn = (text: string, signs: readonly string[]) =>
  signs.filter((sign) => text.includes(sign)).length / signs.length;

/** Judges books by a few characters: "人教五" means grade five of an edition with 人 and 教 in its name. */
export function matcher(typed: string) {
  const keyword = typed.trim().toLowerCase();
  const numbers = keyword.match(NUMBERS) ?? [];
  const content = [...keyword.replace(NUMBERS, '').replace(EDITION, '').trim()];
  const signs = [...new Set(keyword.replace(EDITION, ''))];
  return (book: BookCatalogueRecord): BookHit | undefined => {
    if (!book.bookname || !book.grade) return;
    const text = `${book.bookname} ${book.grade}`.toLowerCase();
    if (numbers.length && !numbers.some((number) => text.includes(number))) return;
    if (content.length && shareIn(text, content) < LEAST_SHARE) return;
    const similarity = signs.length ? shareIn(text, signs) : 1;
    return similarity ? { book, similarity } : undefined;
  };
}

/** How well a grade fits, by the number in its name, or by the year of school and its half. */
export function gradeWeight(grade: string) {
  const number = /\d+/.exec(grade);
  if (number) return Number(number[0]);
  const year = DIGITS.indexOf([...grade].find((sign) => DIGITS.includes(sign)) ?? '-') + 1;
  if (!year) return 999_999;
  return 10_000 + 1000 * year + (grade.includes('上') ? 1 : grade.includes('下') ? 2 : 3);
}

const { compare } = new Intl.Collator();

/** The most similar first, then by name and grade. */
export function inOrder(hits: readonly BookHit[]) {
  const steps = hits.map(({ book, similarity }) => ({
    book,
    similarity,
    title: titleOf(book.bookname),
    weight: gradeWeight(book.grade),
  }));
  return steps
    .sort((a, b) => b.similarity - a.similarity || compare(a.title, b.title) || a.weight - b.weight)
    .map(({ book }) => book);
}
