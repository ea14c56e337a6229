import { GameData } from '../../../core/GameData';
import type { WordDetail } from '../../../core/wordRecords';
import { assign } from '../../../engine/assign';
import type { Cell, List } from '../../../engine/list/list';
import type { Rect } from '../../../engine/shapes';
import { fitText } from '../../../kit/runTime/fitText';
import { SoundUtil } from '../../../sound/SoundUtil';
import { sentenceVoice, wordVoice } from '../../../sound/voicePaths';
import { markedSentence } from './markedSentence';
import { PART, ROOM, SENTENCE, type SheetPages, TILE } from './sheetPages';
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

/** Fills the pages of the sheet with all that the record tells. */
export function fillPages(pages: SheetPages, record: WordDetail) {
  fillSentences(pages.sentenceList, record);
  fill(pages.speechList, speechOf(record), (cell, { sp, tr }, i) => {
    paint(cell.tile, i);
    cell.speechTxt.text = `${sp} ${tr}`;
    fitText(cell.speechTxt, TILE.width - 30);
  });
  fillSimilars(pages.similarList, record.Similars ?? []);
  pages.prefixTxt.text = record.Ancillary ?? '';
  fillRoots(pages.rootList, record);
}

export const sayWord = (word: string) => SoundUtil.playSound(wordVoice(word, GameData.useUS));

function fillSentences(rows: SheetPages['sentenceList'], { Word, Sentences }: WordDetail) {
  const sentences = Sentences ?? [];
  fill(rows, sentences, (cell, sentence) => {
    const runs = markedSentence(Word, sentence, 25, 20);
    for (const scale of sentences.length > 1 ? SCALES.slice(-1) : SCALES) {
      assign(cell.sentenceTxt, { runs, scale, width: SENTENCE / scale });
      if (cell.sentenceTxt.textHeight * scale <= cell.height) break;
    }
  });
  rows.onCellTap = (index, part) => {
    const { En } = sentences[index];
    if (part === 'soundImg' && En) SoundUtil.playSound(sentenceVoice(En, GameData.useUS));
  };
}

function fillSimilars(rows: SheetPages['similarList'], similars: NonNullable<WordDetail['Similars']>) {
  fill(rows, similars, (cell, { Word, Cn }, i) => {
    paint(cell.tile, i);
    cell.enTxt.text = Word;
    cell.cnTxt.text = Cn;
  });
  rows.onCellTap = (index, part) => part === 'soundImg' && sayWord(similars[index].Word);
}

function fillRoots(rows: SheetPages['rootList'], record: WordDetail) {
  fill(rows, rootsOf(record), (cell, { kind, text }) => {
    cell.rootBg.skin = BADGES[kind];
    cell.rootTxt.text = kind;
    // So is the page called.
    cell.rootBg.visible = cell.rootTxt.visible = kind !== '词根';
    const parts = partsIn(text);
    cell.itemTxt.text = parts.length ? '' : text;
    cell.partList.show(parts, (block, { part, meaning }, i) => {
      paint(block.partBg, i);
      block.partTxt.text = part;
      fitText(block.partTxt, PART.width - 20);
      block.meaningTxt.text = meaning;
      block.plusTxt.visible = i > 0;
    });
    cell.partList.scale = Math.min(1, (ROOM.width - 10) / cell.partList.width);
  });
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
