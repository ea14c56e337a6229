import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import { spokenSymbol } from '../../../core/rules/wordPlay/wordSet';
import type { WordDetail } from '../../../core/wordRecords';
import { assign } from '../../../engine/assign';
import type { Image } from '../../../engine/image';
import type { Cell, List } from '../../../engine/list/list';
import type { Label } from '../../../engine/text/label';
import { ImgUtil } from '../../../figures/ImgUtil';
import { fitText } from '../../../kit/runTime/fitText';
import { COLOR } from '../../../kit/style';
import { sentenceVoice, wordVoice } from '../../../sound/voicePaths';
import { markedSentence } from './markedSentence';
import { tipRuns } from './memoryTip';
import {
  MEANING,
  ONE_OF_SENTENCES,
  ONLY_ROOT,
  ONLY_SENTENCE,
  PART,
  ROOM,
  ROOT,
  type SheetPages,
  SIMILAR,
  WORD,
} from './sheetPages';
import { lettersOf, partsIn, rootsOf, sentencesOf, speechOf } from './wordRecord';
import { writeInto } from './writeInto';

/** Below the badge of its kind, and the height of the whole word below its parts. */
const TOP = 20;
const WHOLE = 96;

const BADGES: Record<string, string> = {
  词根: 'img/myword/minirect_g.png',
  前缀: 'img/myword/minirect_r.png',
  后缀: 'img/myword/minirect_b.png',
};

/** Words on the cards, which follow each other in these colours. */
const INKS = ['#3f8f22', '#1c6fc4', '#cf6a0c'];
const inkOf = (index: number) => INKS[index % INKS.length];

type Meant = Pick<WordDetail, 'Word' | 'Cn'>;
type Say = (path: string) => void;

/** Fills the pages of the sheet with all that the record tells. */
export function fillPages(pages: SheetPages, record: WordDetail, say: Say) {
  const sayWord = (word: string) => say(wordVoice(word, GameData.useUS));
  const { Word, Similars, Symbol: symbol, SymbolUs: symbolUs } = record;
  const itself = { Word, Cn: spokenSymbol({ symbol, symbolUs }, GameData.useUS) };
  fillSentences(pages.sentenceList, record, say);
  fillMeanings(pages.speechList, speechOf(record));
  fillSimilars(pages.similarList, Similars?.length ? [record, ...Similars] : [], sayWord);
  for (const list of [pages.meantList, pages.tipList]) {
    list.show([itself], (cell) => fillCard(cell, itself, 0, WORD));
    list.onCellTap = () => sayWord(Word);
  }
  fillTip(pages, Word, record.Ancillary ?? '');
  fillRoots(pages.rootList, record, sayWord);
  for (const list of [pages.speechList, pages.alikeList]) list.onCellTap = () => sayWord(Word);
}

function fillSentences(rows: SheetPages['sentenceList'], record: WordDetail, say: Say) {
  const sentences = sentencesOf(record);
  const { height, sound, text, room, largest } = sentences.length === 1 ? ONLY_SENTENCE : ONE_OF_SENTENCES;
  fill(rows, sentences, height, (cell, sentence, i) => {
    paint(cell.tile, i + 1, height);
    assign(cell.soundImg, sound);
    assign(cell.sentenceTxt, text);
    writeInto(cell.sentenceTxt, markedSentence(record.Word, sentence, 25, 20), room, largest);
  });
  rows.onCellTap = (index) => {
    const { En } = sentences[index];
    if (En) say(sentenceVoice(En, GameData.useUS));
  };
}

/** A lone meaning is as high as the word beside it. */
function fillMeanings(rows: SheetPages['speechList'], meanings: { sp: string; tr: string }[]) {
  const isAlone = meanings.length === 1;
  const height = isAlone ? WORD.height : MEANING.height;
  fill(rows, meanings, height, ({ tile, speechTxt }, { sp, tr }, i) => {
    paint(tile, i + 1, height);
    const runs = [
      { text: `${sp}${isAlone ? '\n' : ' '}`, color: COLOR.soft, fontSize: 34 },
      { text: tr, fontSize: isAlone ? 68 : 48 },
    ];
    speechTxt.y = height / 2;
    writeInto(speechTxt, runs, { width: MEANING.width - 30, height: height - 16 });
  });
}

/** The word itself comes first. */
function fillSimilars(
  cards: SheetPages['similarList'],
  words: readonly Meant[],
  say: (word: string) => void,
) {
  fill(cards, words, SIMILAR.height, (cell, word, i) => {
    fillCard(cell, word, i, SIMILAR);
    cell.wordImg.skin = ImgUtil.getWordDrawingUrl(word.Word);
    cell.signTxt.visible = i === 1;
  });
  cards.onCellTap = (index) => say(words[index].Word);
}

/** What sounds like the word is quoted last: “马克杯”的“马克”. */
function fillTip({ alikeList, prefixTxt }: SheetPages, word: string, tip: string) {
  const alike = [...tip.matchAll(/“([^”]*)”/g)].at(-1)?.[1] ?? word;
  fillMeanings(alikeList, [{ sp: '听起来像', tr: alike }]);
  writeInto(prefixTxt, tipRuns(tip), { width: ROOM.width - 40, height: 120 });
}

function fillRoots(
  rows: SheetPages['rootList'],
  { Word, Cn, ...record }: WordDetail,
  say: (word: string) => void,
) {
  const roots = rootsOf(record);
  const isAlone = roots.length === 1;
  fill(rows, roots, isAlone ? ONLY_ROOT : ROOT.height, (cell, { kind, names }) => {
    cell.rootBg.skin = BADGES[kind];
    cell.rootTxt.text = kind;
    // The page itself is called 词根.
    cell.rootBg.visible = cell.rootTxt.visible = !isAlone || kind !== '词根';
    const parts = partsIn(names);
    const plain = parts.length ? '' : names.join('\n');
    writeInto(cell.itemTxt, [{ text: plain }], { width: ROOM.width - 40, height: 140 });
    cell.partList.show(parts, (part, { part: Word, meaning: Cn }, i) =>
      fillCard(part, { Word, Cn }, i, PART),
    );
    // Only whole words have a voice.
    cell.partList.onCellTap = (i) =>
      GameDataController.getSplitColorData(parts[i].part) && say(parts[i].part);
    const scale = Math.min(isAlone ? 1.3 : 1, (ROOM.width - 30) / cell.partList.width);
    const y = isAlone ? (ONLY_ROOT - PART.height * scale - WHOLE) / 2 : TOP;
    assign(cell.partList, { scale, y });
    cell.wholeBox.y = y + PART.height * scale + WHOLE / 2;
    cell.wholeBox.visible = isAlone && parts.length > 1;
    const letters = lettersOf(Word, parts).map(({ text, part }) => ({
      text,
      color: part === undefined ? COLOR.dark : inkOf(part),
    }));
    cell.wholeTxt.runs = [...letters, { text: ` ${Cn}`, fontSize: 44 }];
    cell.wholeTxt.scale = Math.min(1, (ROOM.width - 110) / cell.wholeTxt.textWidth);
  });
  rows.onCellTap = (_, part) => part === 'wholeBox' && say(Word);
}

type Card = Cell<Record<'enTxt' | 'cnTxt' | 'signTxt', Label> & { tile: Image }>;

function fillCard(
  { tile, enTxt, cnTxt, signTxt }: Card,
  { Word, Cn }: Meant,
  index: number,
  { width, height }: { width: number; height: number },
) {
  paint(tile, index, height);
  assign(enTxt, { text: Word, color: inkOf(index) });
  cnTxt.text = Cn;
  for (const text of [enTxt, cnTxt]) fitText(text, width - 36);
  signTxt.visible = index > 0;
}

const paint = (tile: Image, index: number, height: number) =>
  assign(tile, { skin: `img/newWordGame/card${index % INKS.length}.png`, height, y: height / 2 });

/** Rows stand in the middle of the room, and scroll where it is too small. A lone one may be higher than others. */
function fill<Parts, Item>(
  rows: List<Parts>,
  items: readonly Item[],
  height: number,
  draw: (cell: Cell<Parts>, item: Item, index: number) => void,
) {
  rows.show(items, (cell, item, index) => {
    cell.height = height;
    draw(cell, item, index);
  });
  rows.autoSize('height');
  rows.height = Math.min(items.length === 1 ? height : rows.height, ROOM.height);
}
