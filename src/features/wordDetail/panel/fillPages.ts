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
import { MEANING, PART, ROOM, type SheetPages, WORD } from './sheetPages';
import { lettersOf, partsIn, rootsOf, speechOf } from './wordRecord';

/** How high a sentence is, where its voice and text stand in it, and its scales: the first in which the text fits. */
const ALONE = {
  height: 360,
  sound: { x: ROOM.width / 2, y: 78 },
  text: { x: ROOM.width / 2, y: 238, anchorX: 0.5, align: 'center' },
  room: { width: ROOM.width - 70, height: 230 },
  scales: [2.5, 2.2, 1.9, 1.7],
} as const;
const BELOW_OTHERS = {
  height: 192,
  sound: { x: 62, y: 96 },
  text: { x: 120, y: 96, anchorX: 0, align: 'left' },
  room: { width: ROOM.width - 140, height: 180 },
  scales: [1.5, 1.3],
} as const;

const BADGES: Record<string, string> = {
  词根: 'img/myword/minirect_g.png',
  前缀: 'img/myword/minirect_r.png',
  后缀: 'img/myword/minirect_b.png',
};

/** Things of one kind beside or below each other, and what is written in their colours. */
const TILES = [
  { fillColor: '#e4f8cd', lineColor: '#55b833' },
  { fillColor: '#dcf0ff', lineColor: '#2f92f2' },
  { fillColor: '#ffe9d6', lineColor: '#ff9a1f' },
];
const INKS = ['#3f8f22', '#1c6fc4', '#cf6a0c'];

type Say = (path: string) => void;

/** Fills the pages of the sheet with all that the record tells. */
export function fillPages(pages: SheetPages, record: WordDetail, say: Say) {
  const sayWord = (word: string) => say(wordVoice(word, GameData.useUS));
  const { Word } = record;
  fillSentences(pages.sentenceList, record, say);
  fillWords(
    pages.meantList,
    [{ Word, Cn: (GameData.useUS ? record.SymbolUs : record.Symbol) ?? '' }],
    sayWord,
  );
  fillMeanings(pages.speechList, record);
  fillWords(pages.similarList, record.Similars?.length ? [record, ...record.Similars] : [], sayWord);
  fillTip(pages, Word, record.Ancillary ?? '');
  fillRoots(pages.rootList, record);
  pages.rootList.onCellTap = () => sayWord(Word);
}

function fillSentences(rows: SheetPages['sentenceList'], { Word, Sentences }: WordDetail, say: Say) {
  const sentences = Sentences ?? [];
  const { height, sound, text, room, scales } = sentences.length === 1 ? ALONE : BELOW_OTHERS;
  fill(rows, sentences, height, (cell, sentence, i) => {
    const { tile, soundImg, sentenceTxt } = cell;
    cell.height = height;
    paint(tile, i + 1, height);
    assign(soundImg, sound);
    const runs = markedSentence(Word, sentence, 25, 20);
    for (const scale of scales) {
      assign(sentenceTxt, { ...text, runs, scale, width: room.width / scale });
      if (sentenceTxt.textHeight * scale <= room.height) break;
    }
    balance(sentenceTxt);
  });
  rows.onCellTap = (index) => {
    const { En } = sentences[index];
    if (En) say(sentenceVoice(En, GameData.useUS));
  };
}

/** Lines of like length, instead of a last one with a single word. */
function balance(text: RichText) {
  const { textHeight, width } = text;
  let narrower = width;
  while (narrower > width / 2 && text.textHeight === textHeight) text.width = narrower -= 10;
  text.width = narrower + 10;
}

/** A lone meaning is as high as the word beside it. */
function fillMeanings(rows: SheetPages['speechList'], record: WordDetail) {
  const meanings = speechOf(record);
  const isAlone = meanings.length === 1;
  const height = isAlone ? WORD.height : MEANING.height;
  fill(rows, meanings, height, ({ tile, speechTxt }, { sp, tr }, i) => {
    paint(tile, i + 1, height);
    const runs = [
      { text: `${sp}${isAlone ? '\n' : ' '}`, color: COLOR.soft, fontSize: 34 },
      { text: tr, fontSize: isAlone ? 68 : 48 },
    ];
    assign(speechTxt, { runs, y: height / 2, scale: 1 });
    speechTxt.scale = Math.min(1, (MEANING.width - 30) / speechTxt.textWidth);
  });
}

function fillWords(
  cards: SheetPages['similarList'],
  words: Pick<WordDetail, 'Word' | 'Cn'>[],
  say: (word: string) => void,
) {
  fill(cards, words, WORD.height, (cell, { Word, Cn }, i) => {
    fillCard(cell, { en: Word, cn: Cn }, i, WORD);
    cell.signTxt.visible = i === 1;
  });
  cards.onCellTap = (index) => say(words[index].Word);
}

function fillTip({ tipWordTxt, prefixTxt }: SheetPages, word: string, tip: string) {
  const [, alike] = /“([^”]*)”/.exec(tip) ?? [];
  tipWordTxt.text = alike ? `${word} ≈ ${alike}` : word;
  fitText(tipWordTxt, ROOM.width - 140);
  assign(prefixTxt, { runs: tipRuns(tip), width: ROOM.width - 60 });
  balance(prefixTxt);
}

function fillRoots(rows: SheetPages['rootList'], { Word, Cn, ...record }: WordDetail) {
  fill(rows, rootsOf(record), 0, (cell, { kind, text }) => {
    cell.rootBg.skin = BADGES[kind];
    cell.rootTxt.text = kind;
    // So is the page called.
    cell.rootBg.visible = cell.rootTxt.visible = kind !== '词根';
    const parts = partsIn(text);
    cell.itemTxt.text = parts.length ? '' : text;
    cell.partList.show(parts, (part, { part: en, meaning: cn }, i) => fillCard(part, { en, cn }, i, PART));
    cell.partList.scale = Math.min(1, (ROOM.width - 30) / cell.partList.width);
    cell.wholeBox.visible = parts.length > 1;
    const letters = lettersOf(Word, parts).map(({ text, part }) => ({ text, color: ink(part) }));
    cell.wholeTxt.runs = [...letters, { text: ` ${Cn}`, fontSize: 44 }];
  });
}

type Card = Cell<Record<'enTxt' | 'cnTxt' | 'signTxt', Label> & { tile: Rect }>;

function fillCard(
  { tile, enTxt, cnTxt, signTxt }: Card,
  { en, cn }: { en: string; cn: string },
  index: number,
  { width, height }: { width: number; height: number },
) {
  paint(tile, index, height);
  assign(enTxt, { text: en, color: ink(index) });
  cnTxt.text = cn;
  for (const text of [enTxt, cnTxt]) fitText(text, width - 24);
  signTxt.visible = index > 0;
}

const ink = (index?: number) => (index === undefined ? COLOR.dark : INKS[index % INKS.length]);

const paint = (tile: Rect, index: number, height: number) =>
  assign(tile, { ...TILES[index % TILES.length], height: height - 4 });

/** Rows stand in the middle of the room, and scroll where it is too small. A lone one may have a height of its own. */
function fill<Parts, Item>(
  rows: List<Parts>,
  items: readonly Item[],
  lone: number,
  draw: (cell: Cell<Parts>, item: Item, index: number) => void,
) {
  rows.show(items, draw);
  rows.autoSize('height');
  rows.height = items.length === 1 && lone ? lone : Math.min(rows.height, ROOM.height);
}
