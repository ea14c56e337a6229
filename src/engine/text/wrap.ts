const PIECE = /[⺀-鿿豈-﫿＀-￯　-〿]+|\s+|[^\s⺀-鿿豈-﫿＀-￯]+/gu;
const CHINESE = /^[⺀-鿿豈-﫿＀-￯　-〿]/u;
const HAN = /^\p{Script=Han}$/u;
/** Never last in a line. */
const OPENING = /[“‘（《【]$/u;
/** Never first in a line: marks, and the signs that end a question or a call. */
const CLOSING = /^[，。！？、；：”’）》】…,.!?;:)了吗吧呢啦呀哦]+$/u;
/** Each of several meanings stays on one line where it can. */
const LISTED = /[^；]+；*|；+/g;

/** Older browsers know no Chinese words. There a line may break at every sign. */
const words = 'Segmenter' in Intl ? new Intl.Segmenter('zh', { granularity: 'word' }) : undefined;

let own = /(?!)/;

/** Words that browsers don't know. */
export function keepWhole(...names: string[]) {
  own = new RegExp(`(${names.join('|')})`);
}

function wordsOf(chinese: string) {
  if (!words) return [...chinese];
  const found: string[] = [];
  let lone = false;
  for (const part of chinese.split(own)) {
    const pieces = own.test(part) ? [part] : Array.from(words.segment(part), ({ segment }) => segment);
    for (const piece of pieces) {
      // A browser that doesn't know a word like 卡牌 gives its signs one by one.
      const joins: boolean = lone && HAN.test(piece);
      if (joins) found[found.length - 1] += piece;
      else found.push(piece);
      lone = !joins && HAN.test(piece) && !CLOSING.test(piece);
    }
  }
  return found;
}

/**
 * Breaks text into lines between words, English and Chinese, and a word that is longer than a line between letters.
 * Closing marks stay with what they close.
 */
export function wrapText(text: string, maxWidth: number, widthOf: (text: string) => number): string[] {
  return text.split('\n').flatMap((paragraph) => wrapParagraph(paragraph, maxWidth, widthOf));
}

function wrapParagraph(paragraph: string, maxWidth: number, widthOf: (text: string) => number) {
  const lines: string[] = [];
  let line = '';
  const listed = paragraph.match(LISTED) ?? [];
  const fits = (text: string) => widthOf(text.trimEnd()) <= maxWidth;
  for (const piece of listed.flatMap((part) => (fits(part) ? part : piecesOf(part)))) {
    if (fits(line + piece)) {
      line += piece;
      continue;
    }
    if (line.trim()) lines.push(line.trimEnd());
    line = piece.trimStart();
    while (widthOf(line) > maxWidth && line.length > 1) {
      const count = lettersThatFit(line, maxWidth, widthOf);
      lines.push(line.slice(0, count));
      line = line.slice(count);
    }
  }
  return [...lines, line.trimEnd()];
}

/** What must stay together. */
export function piecesOf(text: string): string[] {
  const pieces: string[] = [];
  const parts = (text.match(PIECE) ?? []).flatMap((part) => (CHINESE.test(part) ? wordsOf(part) : part));
  for (const piece of parts) {
    const last = pieces.at(-1);
    if (last && (CLOSING.test(piece) || OPENING.test(last))) pieces[pieces.length - 1] += piece;
    else pieces.push(piece);
  }
  return pieces;
}

function lettersThatFit(word: string, maxWidth: number, widthOf: (text: string) => number) {
  let count = 1;
  while (count < word.length - 1 && widthOf(word.slice(0, count + 1)) <= maxWidth) count++;
  while (count > 1 && CLOSING.test(word.slice(count))) count--;
  return count;
}
