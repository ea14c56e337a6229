import { GameData } from '../../../core/GameData';
import type { WordDetail } from '../../../core/wordRecords';
import { assign } from '../../../engine/assign';
import type { Cell, List } from '../../../engine/list/list';
import type { Rect } from '../../../engine/shapes';
import type { Label } from '../../../engine/text/label';
import type { RichText } from '../../../engine/text/richText';
import { fitText } from '../../../kit/runTime/fitText';
import { COLOR } from '../../../kit/style';
import { sentenceVoice, wordVoice } from '../../../sound/voicePaths';
import { markedSentence } from './markedSentence';
import { tipRuns } from './memoryTip';
import { PART, ROOM, SENTENCE, type SheetPages, TILE, WORD } from './sheetPages';
import { partsIn, rootsOf, speechOf } from './wordRecord';

/** One sentence is written in the first scale in which it fits its row, several in the last. */
const SCALES = [1.9, 1.7, 1.5];
const BADGES: Record<string, string> = {
  词根: 'img/myword/minirect_g.png',
  前缀: 'img/myword/minirect_r.png',
  后缀: 'img/myword/minirect_b.png',
};

/** Things of one kind beside or below each other. */
const TILES = [
  { fillColor: '#e4f8cd', lineColor: '#55b833' },
  { fillColor: '#dcf0ff', lineColor: '#2f92f2' },
  { fillColor: '#ffe9d6', lineColor: '#ff9a1f' },
];

type Say = (path: string) => void;

/** Fills the pages of the sheet with all that the record tells. */
export function fillPages(pages: SheetPages, record: WordDetail, say: Say) {
  fillSentences(pages.sentenceList, record, say);
  fillMeanings(pages.speechList, record);
  fillSimilars(pages.similarList, record, say);
  pages.tipWordTxt.text = record.Word;
  assign(pages.prefixTxt, { runs: tipRuns(record.Ancillary ?? ''), width: ROOM.width - 60 });
  balance(pages.prefixTxt);
  fillRoots(pages.rootList, record);
}

function fillSentences(rows: SheetPages['sentenceList'], { Word, Sentences }: WordDetail, say: Say) {
  const sentences = Sentences ?? [];
  fill(rows, sentences, ({ sentenceTxt, height }, sentence) => {
    const runs = markedSentence(Word, sentence, 25, 20);
    for (const scale of sentences.length > 1 ? SCALES.slice(-1) : SCALES) {
      assign(sentenceTxt, { runs, scale, width: SENTENCE / scale });
      if (sentenceTxt.textHeight * scale <= height) break;
    }
    balance(sentenceTxt);
  });
  rows.onCellTap = (index, part) => {
    const { En } = sentences[index];
    if (part === 'soundImg' && En) say(sentenceVoice(En, GameData.useUS));
  };
}

/** Lines of like length, instead of a last one with a single word. */
function balance(text: RichText) {
  const { textHeight, width } = text;
  let narrower = width;
  while (narrower > width / 2 && text.textHeight === textHeight) text.width = narrower -= 10;
  text.width = narrower + 10;
}

/** A single meaning is written large. */
function fillMeanings(rows: SheetPages['speechList'], record: WordDetail) {
  const meanings = speechOf(record);
  fill(rows, meanings, ({ tile, speechTxt }, { sp, tr }, i) => {
    paint(tile, i);
    const runs = [
      { text: sp, color: COLOR.soft, fontSize: 34 },
      { text: ` ${tr}`, fontSize: 50 },
    ];
    assign(speechTxt, { runs, scale: 1 });
    speechTxt.scale = Math.min(1, (TILE.width - 30) / speechTxt.textWidth);
  });
  rows.scale = meanings.length === 1 ? 1.6 : 1;
}

/** The word itself comes first. */
function fillSimilars(rows: SheetPages['similarList'], { Word, Cn, Similars }: WordDetail, say: Say) {
  const words = Similars?.length ? [{ Word, Cn }, ...Similars] : [];
  fill(rows, words, (cell, word, i) => {
    fillCard(cell, { en: word.Word, cn: word.Cn }, i, WORD.width);
    cell.signTxt.visible = i === 1;
  });
  rows.onCellTap = (index) => say(wordVoice(words[index].Word, GameData.useUS));
}

function fillRoots(rows: SheetPages['rootList'], { Word, Cn, ...record }: WordDetail) {
  fill(rows, rootsOf(record), (cell, { kind, text }) => {
    cell.rootBg.skin = BADGES[kind];
    cell.rootTxt.text = kind;
    // So is the page called.
    cell.rootBg.visible = cell.rootTxt.visible = kind !== '词根';
    const parts = partsIn(text);
    cell.itemTxt.text = parts.length ? '' : text;
    cell.partList.show(parts, (part, { part: en, meaning: cn }, i) =>
      fillCard(part, { en, cn }, i, PART.width),
    );
    cell.partList.scale = Math.min(1, (ROOM.width - 30) / cell.partList.width);
    cell.wholeTxt.text = parts.length > 1 ? `= ${Word} ${Cn}` : '';
    fitText(cell.wholeTxt, ROOM.width - 30);
  });
}

type Card = Cell<Record<'enTxt' | 'cnTxt' | 'signTxt', Label> & { tile: Rect }>;

function fillCard(
  { tile, enTxt, cnTxt, signTxt }: Card,
  { en, cn }: { en: string; cn: string },
  index: number,
  width: number,
) {
  paint(tile, index);
  enTxt.text = en;
  cnTxt.text = cn;
  for (const text of [enTxt, cnTxt]) fitText(text, width - 24);
  signTxt.visible = index > 0;
}

const paint = (tile: Rect, index: number) => assign(tile, TILES[index % TILES.length]);

/** Rows stand in the middle of the room, and scroll where it is too small. */
function fill<Parts, Item>(
  rows: List<Parts>,
  items: Item[],
  draw: (cell: Cell<Parts>, item: Item, index: number) => void,
) {
  rows.show(items, draw);
  rows.autoSize('height');
  rows.height = Math.min(rows.height, ROOM.height);
}
