// Chinese and Japanese signs stand alone: a line may break before and after each of them.
const PIECE = /[⺀-鿿豈-﫿＀-￯　-〿]|\s+|[^\s⺀-鿿豈-﫿＀-￯]+/gu;
/** Never first in a line. */
const CLOSING = /^[，。！？、；：”’）》】…,.!?;:)]+$/u;

/**
 * Breaks text into lines: Chinese anywhere, English between words, a word that is longer than a line between
 * letters. Closing marks stay with what they close.
 */
export function wrapText(text: string, maxWidth: number, widthOf: (text: string) => number): string[] {
  return text.split('\n').flatMap((paragraph) => wrapParagraph(paragraph, maxWidth, widthOf));
}

function wrapParagraph(paragraph: string, maxWidth: number, widthOf: (text: string) => number) {
  const lines: string[] = [];
  let line = '';
  for (const piece of piecesOf(paragraph)) {
    if (widthOf((line + piece).trimEnd()) <= maxWidth) {
      line += piece;
      continue;
    }
    if (line.trim()) lines.push(line.trimEnd());
    line = piece.trimStart();
    while (widthOf(line) > maxWidth && line.length > 1) {
      const fits = lettersThatFit(line, maxWidth, widthOf);
      lines.push(line.slice(0, fits));
      line = line.slice(fits);
    }
  }
  return [...lines, line.trimEnd()];
}

/** What must stay together. */
export function piecesOf(text: string): string[] {
  const pieces: string[] = [];
  for (const piece of text.match(PIECE) ?? []) {
    if (pieces.length && CLOSING.test(piece)) pieces[pieces.length - 1] += piece;
    else pieces.push(piece);
  }
  return pieces;
}

function lettersThatFit(word: string, maxWidth: number, widthOf: (text: string) => number) {
  let count = 1;
  while (count < word.length - 1 && widthOf(word.slice(0, count + 1)) <= maxWidth) count++;
  return count;
}
