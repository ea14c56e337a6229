import { setImmediate } from 'node:timers/promises';
import type { Word } from '../../content/words/Word';
import type { Request } from '../../src/net/protocol';
import { type Lines, linesOf, type Pen, SOFT, write } from './ink';
import { type Sheet, splitWord } from './page';

interface Kind {
  title?: string;
  /** Nothing where the word has none. */
  texts: (word: Word) => Text[];
}

type Text = string | { soft: string };

const [MOST_FORMS, MOST_PHRASES, MOST_SYNONYMS, LONGEST_AID] = [10, 5, 5, 50];

/** What a card can tell beside word and sound, in its order, by the field that asks for it. */
const KINDS = {
  hasCn: { texts: ({ cn }) => [cn] },
  hasExamples: {
    title: '[例句]',
    texts: ({ say }) => say.slice(0, 1).flatMap(({ en, cn }) => [en, { soft: cn }]),
  },
  hasCiGen: {
    title: '[助记]',
    texts({ more: { root, aid } }) {
      if (root) return [root];
      return aid && aid.length <= LONGEST_AID ? [`[谐音]${aid}`] : [];
    },
  },
  hasTransform: {
    title: '[变形]',
    texts: ({ more: { forms = {} } }) =>
      Object.entries(forms)
        .slice(0, MOST_FORMS)
        .map(([name, form]) => `${name}: ${form}`),
  },
  hasPhrase: {
    title: '[词组]',
    texts: ({ more: { phrases = [] } }) => phrases.slice(0, MOST_PHRASES).map(({ en, cn }) => `${en} ${cn}`),
  },
  hasSynonym: {
    title: '[近义词]',
    texts: ({ cn, more: { like } }) => (like ? [{ soft: cn }, like.slice(0, MOST_SYNONYMS).join(', ')] : []),
  },
  hasEnglishExplain: {
    title: '[英英释义]',
    texts: ({ pos, more: { meaning } }) => (meaning ? [{ soft: `${pos} ${meaning.cn}` }, meaning.en] : []),
  },
} satisfies Record<string, Kind>;

export type Shown = Pick<Request<'Memo.ExportMemoTable'>, 'hasSymbol' | keyof typeof KINDS>;

const [TOP, BOTTOM] = [86, 845];
const COLUMNS = [3, 303];
const WIDTH = 293;
const [PADDING, GAP, BETWEEN_CARDS] = [12, 4, 6];
const FOOT = 7;

/** Paper and edge: neighbours differ. */
const COLORS = [
  ['#fff8ea', '#ffb347'],
  ['#eff8ff', '#6cc3f5'],
  ['#f3fbec', '#8fd46a'],
  ['#fff2f7', '#f79cc0'],
];

interface Card {
  texts: { lines: Lines; x: number; y: number }[];
  height: number;
}

function cardOf(word: Word, shown: Shown): Card {
  const room = WIDTH - 2 * PADDING;
  const texts: Card['texts'] = [];
  let y = 6;
  const add = (lines: Lines, x = PADDING) => {
    texts.push({ lines, x, y });
    y += lines.height;
  };
  const name = linesOf(splitWord(word), room, { size: 15, bold: true });
  add(name);
  if (shown.hasSymbol) {
    const symbol = linesOf(`[${word.uk}]`, room, { size: 12, color: SOFT });
    const isBeside = name.width + 10 + symbol.width <= room;
    if (isBeside) texts.push({ lines: symbol, x: PADDING + name.width + 10, y: y - 17 });
    else add(symbol);
  }
  for (const [field, { title, texts: textsOf }] of Object.entries<Kind>(KINDS)) {
    const told = shown[field as keyof Shown] ? textsOf(word) : [];
    if (!told.length) continue;
    y += GAP;
    if (title) add(linesOf(title, room, { size: 12, bold: true }));
    for (const text of told)
      add(
        typeof text === 'string'
          ? linesOf(text, room, { size: 12 })
          : linesOf(text.soft, room, { size: 12, color: SOFT }),
      );
  }
  return { texts, height: y + FOOT };
}

function drawCard(pen: Pen, { texts, height }: Card, x: number, y: number, [paper, edge]: string[]) {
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

/** Others play while long lists are measured. */
const AT_ONCE = 20;

/** Two columns of cards. Each goes where there is more room left; one that fits nowhere begins a new page. */
export async function cardSheet(words: readonly Word[], shown: Shown): Promise<Sheet> {
  const pages: ((pen: Pen) => void)[][] = [[]];
  let ends = COLUMNS.map(() => TOP);
  for (const [i, word] of words.entries()) {
    if (i % AT_ONCE === AT_ONCE - 1) await setImmediate();
    const card = cardOf(word, shown);
    if (Math.min(...ends) + card.height > BOTTOM) {
      pages.push([]);
      ends = COLUMNS.map(() => TOP);
    }
    const column = ends.indexOf(Math.min(...ends));
    const y = ends[column];
    pages[pages.length - 1].push((pen) => drawCard(pen, card, COLUMNS[column], y, COLORS[i % COLORS.length]));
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
