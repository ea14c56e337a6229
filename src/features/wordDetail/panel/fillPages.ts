/*
 * Writes a word's record into the lists and texts of the sheet's pages. fillPages hands each page
 * its share of the record, and the helpers reduce it to a flat array of items that fill lays out
 * as rows or cards. What has no data is shown as an empty list, by which the sheet later decides
 * on tabs. Taps are answered by index into the same arrays, and sounds leave through the say
 * callback. Handlers are assigned, not added, so filling again for another record or after fonts
 * load replaces the old ones.
 */
import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import { spokenSymbol } from '../../../core/rules/wordPlay/wordSet';
import type { RelatedWord, WordDetail } from '../../../core/wordRecords';
import { assign } from '../../../engine/assign';
import type { Image } from '../../../engine/image';
import type { Cell, List } from '../../../engine/list/list';
import type { Label } from '../../../engine/text/label';
import type { Run } from '../../../engine/text/richText';
import { ImgUtil } from '../../../figures/ImgUtil';
import { writeMessage } from '../../../kit/message';
import { COLOR } from '../../../kit/style';
import { sentenceVoice, wordVoice } from '../../../sound/voicePaths';
import { soundsLike } from '../../../text/memoryTip';
import { markedSentence } from './markedSentence';
import { tipRuns } from './memoryTip';
import {
  MEANING,
  ONE_OF_ROOTS,
  ONE_OF_SENTENCES,
  ONLY_ROOT,
  ONLY_SENTENCE,
  PART,
  ROOM,
  type SheetPages,
  SIMILAR,
  WORD,
  WORD_Y,
} from './sheetPages';
import { examplesOf, partsIn, partsOfLetters, type RootKind, rootsOf, speechOf } from './wordRecord';
import { writeInto } from './writeInto';

const BADGES: Record<RootKind, string> = {
  词根: 'img/myword/minirect_g.png',
  前缀: 'img/myword/minirect_r.png',
  后缀: 'img/myword/minirect_b.png',
};

/** Cards follow each other in these colours. */
const CARDS = [
  { skin: 'img/newWordGame/card0.png', ink: '#3f8f22' },
  { skin: 'img/newWordGame/card1.png', ink: '#1c6fc4' },
  { skin: 'img/newWordGame/card2.png', ink: '#cf6a0c' },
];
/**
 * Starts over after the last colour: index 3 is card0 again.
 */
const cardAt = (index: number) => CARDS[index % CARDS.length];

type Meant = Pick<WordDetail, 'Word' | 'Cn'>;
type Say = (path: string) => void;

/** Fills the pages of the sheet with all that the record tells. */
export function fillPages(pages: SheetPages, record: WordDetail, say: Say) {
  const sayWord = (word: string) => say(wordVoice(word, GameData.useUS));
  const { Word, Symbol: symbol, SymbolUs: symbolUs } = record;
  // Here Cn carries the transcription, so the card that stands for the word itself shows its sound
  // in place of a meaning.
  const itself = { Word, Cn: spokenSymbol({ symbol, symbolUs }, GameData.useUS) };
  fillSentences(pages.sentenceList, record, say);
  fillMeanings(pages.speechList, speechOf(record));
  fillRelated(pages.similarList, record, record.Similars ?? [], sayWord);
  fillRelated(pages.oppositeList, record, record.Opposites ?? [], sayWord);
  fillTip(pages, record.Ancillary ?? '');
  fillRoots(pages.rootList, record, sayWord);
  const { meantList, speechList, tipList, alikeList } = pages;
  for (const list of [meantList, tipList]) list.show([itself], (cell) => fillCard(cell, itself, 0, WORD));
  // Whichever card is tapped on these lists, the word itself is said. The other lists get their
  // own answers in their fill functions.
  for (const list of [meantList, speechList, tipList, alikeList]) list.onCellTap = () => sayWord(Word);
}

function fillSentences(rows: SheetPages['sentenceList'], record: WordDetail, say: Say) {
  const sentences = examplesOf(record);
  // A lone sentence gets a layout of its own; none at all takes the one for several, which then
  // draws nothing.
  const { height, sound, text, room, largest } = sentences.length === 1 ? ONLY_SENTENCE : ONE_OF_SENTENCES;
  fill(rows, sentences, height, (cell, sentence, i) => {
    // Colours start from the second one, here and for meanings.
    paint(cell.tile, i + 1, height);
    assign(cell.soundImg, sound);
    assign(cell.sentenceTxt, text);
    writeInto(cell.sentenceTxt, markedSentence(record.Word, sentence, 25, 20), room, largest);
  });
  rows.onCellTap = (index) => {
    const { En } = sentences[index];
    // An example without English text has nothing to say.
    if (En) say(sentenceVoice(En, GameData.useUS));
  };
}

/** Each meaning has a card, so that all are large enough to read. A lone one is as high as the word beside it. */
function fillMeanings(rows: SheetPages['speechList'], speech: { sp: string; tr: string }[]) {
  // A record of one part of speech can give several cards: "v." with "跑；经营" becomes two, each with
  // "v." before it.
  const meanings = speech.flatMap(({ sp, tr }) => tr.split('；').map((each) => ({ sp, tr: each })));
  const isAlone = meanings.length === 1;
  const height = isAlone ? WORD.height : MEANING.height;
  fill(rows, meanings, height, ({ tile, speechTxt }, { sp, tr }, i) => {
    paint(tile, i + 1, height);
    // Alone, the part of speech has a line to itself above a meaning in size 80; among others both
    // share a line, with the meaning in 48.
    const runs = [
      { text: `${sp}${isAlone ? '\n' : ' '}`, color: COLOR.soft, fontSize: 34 },
      { text: tr, fontSize: isAlone ? 80 : 48 },
    ];
    speechTxt.y = height / 2;
    writeInto(speechTxt, runs, { width: MEANING.width - 30, height: height - 16 });
  });
}

/** Beside each of them stands the word itself, with the meaning that is meant. */
function fillRelated(
  cards: SheetPages['similarList'],
  { Word, Cn }: Meant,
  related: readonly RelatedWord[],
  say: (word: string) => void,
) {
  // Two cards for each related word, the word itself and then the other. Two related words give
  // indexes 0 to 3, where even ones are the word. Of, if given, is the meaning of the word that
  // this relation is about.
  const words = related.flatMap((other) => [{ Word, Cn: other.Of ?? Cn }, other]);
  fill(cards, words, SIMILAR.height, (cell, word, i) => {
    // The remainder restarts each pair: its first card has index 0 and no sign, its second the
    // next colour and a sign.
    fillCard(cell, word, i % 2, SIMILAR);
    const hasImg = ImgUtil.hasWordImg(word.Word);
    cell.wordImg.skin = hasImg ? ImgUtil.getWordImgUrl(word.Word) : '';
    // The texts move down to make room for a picture, and the meaning keeps 60 below the word.
    const top = hasImg ? WORD_Y.below : WORD_Y.alone;
    cell.enTxt.y = top;
    cell.cnTxt.y = top + 60;
  });
  cards.onCellTap = (index) => say(words[index].Word);
}

function fillTip({ alikeBox, alikeList, prefixTxt }: SheetPages, tip: string) {
  const alike = soundsLike(tip);
  alikeBox.visible = !!alike;
  // Filled even without a sound-alike, so that cards of the previous word go away.
  fillMeanings(alikeList, alike ? [{ sp: '听起来像', tr: alike }] : []);
  // Below the sound-alike if there is one, otherwise in the middle of the room.
  prefixTxt.y = alike ? 308 : ROOM.height / 2;
  writeInto(prefixTxt, tipRuns(tip), { width: ROOM.width - 40, height: 120 });
}

function fillRoots(rows: SheetPages['rootList'], record: WordDetail, say: (word: string) => void) {
  const roots = rootsOf(record);
  const isAlone = roots.length === 1;
  const { height, largest } = isAlone ? ONLY_ROOT : ONE_OF_ROOTS;
  fill(rows, roots, height, (cell, { kind, names }) => {
    const { partBox, itemTxt, partList, wholeBox, wholeTxt, rootBg, rootTxt } = cell;
    partBox.y = height / 2;
    // The page itself is called 词根.
    rootBg.visible = rootTxt.visible = !isAlone || kind !== '词根';
    rootBg.skin = BADGES[kind];
    rootTxt.text = kind;
    // Names that yield no parts are written out as plain lines in itemTxt; otherwise the parts
    // stand as cards.
    const parts = partsIn(names);
    itemTxt.visible = !parts.length;
    writeInto(itemTxt, [{ text: names.join('\n') }], { width: ROOM.width - 40, height: 140 });
    partList.visible = !!parts.length;
    partList.show(parts, (card, { part: Word, meaning: Cn }, i) => fillCard(card, { Word, Cn }, i, PART));
    partList.onCellTap = (i) => say(voiceOf(parts[i].part, record.Word));
    // Needs the cards in place, as their width decides the scale. largest keeps a few short parts
    // from growing too big.
    partList.scale = Math.min(largest, (ROOM.width - 30) / partList.width);
    // The whole word is put together below only for a lone root entry with at least two parts; a
    // single part would just repeat itself.
    wholeBox.visible = isAlone && parts.length > 1;
    wholeTxt.runs = wholeWord(record, parts);
    // Measured after the runs are set, and only ever made smaller.
    wholeTxt.scale = Math.min(1, (ROOM.width - 110) / wholeTxt.textWidth);
  });
  // Elsewhere in the row a tap is silent here; the part cards answer for themselves.
  rows.onCellTap = (_, part) => part === 'wholeBox' && say(record.Word);
}

/** The word with its letters in the colours of their parts, and its meaning. */
function wholeWord({ Word, Cn }: WordDetail, parts: readonly { part: string }[]): Run[] {
  // Each letter gets the index of its part, the same index that coloured the part's card, so
  // letters and cards match. Letters outside the parts stay dark.
  const letters = partsOfLetters(Word, parts).map((part, i) => ({
    text: Word[i],
    color: part === undefined ? COLOR.dark : cardAt(part).ink,
  }));
  return [...letters, { text: ` ${Cn ?? ''}`, fontSize: 44 }];
}

/** A part that is a word itself has a voice, as the table of sounds knows; for others the whole word is said. */
const voiceOf = (part: string, word: string) => (GameDataController.getSplitColorData(part) ? part : word);

type Card = Cell<Record<'enTxt' | 'cnTxt' | 'signTxt', Label> & { tile: Image }>;

function fillCard(
  { tile, enTxt, cnTxt, signTxt }: Card,
  { Word, Cn }: Meant,
  index: number,
  { height }: { height: number },
) {
  paint(tile, index, height);
  enTxt.color = cardAt(index).ink;
  writeMessage(enTxt, Word, 46);
  writeMessage(cnTxt, Cn, 38);
  // The first card has nothing before it that a sign could join it to.
  signTxt.visible = index > 0;
}

/**
 * Height and y belong together: the tile is set by half its height, so a change of one needs the
 * other.
 */
const paint = (tile: Image, index: number, height: number) =>
  assign(tile, { skin: cardAt(index).skin, height, y: height / 2 });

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
  // Comes after show, when the rows that make up the height are there. Several rows take their
  // joint height up to that of the room; a single one takes the height given.
  rows.autoSize('height');
  rows.height = Math.min(items.length === 1 ? height : rows.height, ROOM.height);
}
