/*
 * Lays words out as cards in two columns. Each word is first measured into a card, a list of
 * wrapped texts with offsets from its corner and a total height, and that height decides column
 * and page. Nothing is painted then: the pages collect closures, which draw once they are given a
 * pen.
 */
import { dictionary, wordPage } from '../../content/words/records';
import type { Word } from '../../content/words/Word';
import { blocksOf, CARD_COLORS, QUIET, type Shown } from '../../src/text/paper/cardKinds';
import { type Lines, linesOf, type Pen, SOFT, write } from './ink';
import { type Draw, type Sheet, splitWord } from './page';

const [TOP, BOTTOM] = [86, 845];
const COLUMNS = [3, 303];
const WIDTH = 293;
const [PADDING, GAP, BETWEEN_CARDS] = [12, 4, 6];
const FOOT = 7;

type Accent = 'uk' | 'us';

interface Card {
  texts: { lines: Lines; x: number; y: number }[];
  height: number;
}

function cardOf(word: Word, shown: Shown, accent: Accent): Card {
  const room = WIDTH - 2 * PADDING;
  const texts: Card['texts'] = [];
  let y = 6;
  // Each call moves y down by the height of its text, so the order of calls is the order on the
  // card.
  const add = (lines: Lines, x = PADDING) => {
    texts.push({ lines, x, y });
    y += lines.height;
  };
  const name = linesOf(splitWord(word), room, { size: 15, bold: true });
  add(name);
  if (shown.hasSymbol) {
    const symbol = linesOf(`/${word[accent]}/`, room, { size: 12, color: SOFT });
    // A name that wraps reports the whole room of 269 as its width, so its symbol goes below.
    const isBeside = name.width + 10 + symbol.width <= room;
    // After a name of one line y is 6 + 19.5 = 25.5. The symbol then starts at 8.5, and its
    // baseline at 20.5 nearly meets the name's at 21. y stays, as no line is added.
    if (isBeside) texts.push({ lines: symbol, x: PADDING + name.width + 10, y: y - 17 });
    else add(symbol);
  }
  for (const { title, lines } of blocksOf({ ...dictionary(word.word), ...wordPage(word.word) }, shown)) {
    y += GAP;
    if (title) add(linesOf(title, room, { size: 12, bold: true }));
    for (const line of lines) {
      const color = line.every((run) => run.color === QUIET) ? SOFT : undefined;
      add(linesOf(line.map(({ str }) => str).join(''), room, { size: 12, color }));
    }
  }
  return { texts, height: y + FOOT };
}

function drawCard(pen: Pen, { texts, height }: Card, x: number, y: number, [paper, edge]: readonly string[]) {
  // The paper comes first, or it would cover the edge strip.
  for (const [color, width, radius] of [
    [paper, WIDTH, 7],
    [edge, 4, 2],
  ] as const) {
    pen.fillStyle = color;
    pen.beginPath();
    pen.roundRect(x, y, width, height, radius);
    pen.fill();
  }
  for (const text of texts) write(pen, text.lines, x + text.x, y + text.y);
}

/** Two columns of cards. Each card goes where there is more room left; one that fits nowhere begins a new page. */
export function cardSheet(words: readonly Word[], shown: Shown, accent: Accent): Sheet {
  const pages: Draw[][] = [[]];
  let ends = COLUMNS.map(() => TOP);
  for (const [i, word] of words.entries()) {
    const card = cardOf(word, shown, accent);
    if (Math.min(...ends) + card.height > BOTTOM) {
      pages.push([]);
      ends = COLUMNS.map(() => TOP);
    }
    // With equal ends indexOf finds the left column.
    const column = ends.indexOf(Math.min(...ends));
    // Read now, because ends has moved on by the time the closure draws.
    const y = ends[column];
    pages[pages.length - 1].push((pen) =>
      drawCard(pen, card, COLUMNS[column], y, CARD_COLORS[i % CARD_COLORS.length]),
    );
    ends[column] += card.height + BETWEEN_CARDS;
  }
  return {
    heading: '词屿APP-单词信息卡',
    label: '词书：',
    pages: pages.map((cards) => (pen) => {
      for (const draw of cards) draw(pen);
    }),
  };
}
