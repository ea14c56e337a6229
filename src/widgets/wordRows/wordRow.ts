import { type Description, list, type MembersOf, node } from '../../engine/layout/description';
import { box, MIDDLE, picture, SCROLLS } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label } from '../../kit/text';
import { wordImage } from './wordImage';

const HEIGHT = 112;
export const ROW_MIDDLE = HEIGHT / 2;
/** A small picture in a row that is tapped for itself. */
export const TAPPED = { ...MIDDLE, width: 52, height: 52, mouseEnabled: true };
const WORD_X = 136;
/** What a heading takes of its row. The rest parts it from the words above. */
const HEADING = 64;

/**
 * A row of a list of words: a heading, or a word with its mark, voice, sounds, meaning and picture. What a list offers beside
 * that stands at the right end, on the room of `tail`. The picture comes last: where there is none, nothing else moves.
 */
const wordRow = <const C extends readonly Description[]>(
  { width, height, tail }: { width: number; height: number; tail: number },
  ...more: C
) => {
  const middle = height / 2;
  const image = 2 * (height - 16);
  const meaning = { x: WORD_X, width: width - WORD_X - tail - 16, height: 54 };
  return box(
    { width, height },
    label({ var: 'itemTitleTxt', x: 12, y: height - HEADING / 2, anchorY: 0.5, size: 30, bold: true }),
    box(
      { var: 'itemBox', width, height },
      picture('img/common/comlistBg.png', { var: 'bg', sizeGrid: '24,24,24,24', width, height }),
      picture('img/review/stateicon_n.png', {
        var: 'tagIcon',
        x: 38,
        y: middle,
        ...TAPPED,
        width: 46,
        height: 46,
      }),
      picture('img/review/sound.png', { var: 'soundBtn', x: 98, y: middle, ...TAPPED }),
      label({
        var: 'wordTxt',
        x: WORD_X,
        y: middle - 23,
        anchorY: 0.5,
        size: 38,
        bold: true,
        font: FONT.word,
      }),
      label({
        var: 'cnTxt',
        ...meaning,
        y: middle - 3,
        valign: 'middle',
        wordWrap: true,
        overflow: 'hidden',
      }),
      wordImage({ x: width - tail - 12 - image, y: 8, width: image }),
      node('Rect', {
        var: 'maskImg',
        ...meaning,
        y: middle + 4,
        height: 40,
        radius: 18,
        fillColor: '#ecc98f',
      }),
      label({ var: 'usSymbolTxt', anchorY: 0.5, size: 24, font: FONT.word, color: COLOR.soft }),
      ...more,
    ),
  );
};

export type WordRow = MembersOf<ReturnType<typeof wordRow<[]>>>;

interface TablePlace {
  x: number;
  y: number;
  width: number;
  height: number;
  rowHeight?: number;
  /** It begins with a heading, which needs nothing that parts it from words above. */
  isHeaded?: boolean;
  tail?: number;
}

export const wordTable = <const C extends readonly Description[]>(place: TablePlace, ...more: C) => {
  const { rowHeight = HEIGHT, isHeaded = false, tail = 0, ...at } = place;
  const scrolls = { repeatX: 1, spaceY: 8, aboveY: isHeaded ? rowHeight - HEADING : 0, ...SCROLLS };
  const row = { width: at.width - 16, height: rowHeight, tail };
  return list({ var: 'itemViewList', ...at, ...scrolls }, wordRow(row, ...more));
};

/** Leads to all that is known of the word. */
export const learnButton = (x: number) =>
  box(
    { var: 'learnTxt', x, y: ROW_MIDDLE - 30, width: 100, height: 60, mouseEnabled: true },
    picture('img/common/kk.png', { sizeGrid: '24,24,24,24', y: 4, width: 100, height: 52 }),
    label({ text: '学习>', x: 50, y: 30, ...MIDDLE, size: 24, font: FONT.title, color: COLOR.right }),
  );

const LEARN_ROOM = 106;

/** Words to hear, to learn and to collect; `showWords` fills them in. */
export const wordsToLearn = (place: { x: number; y: number; width: number; height: number }) =>
  wordTable({ ...place, tail: LEARN_ROOM }, learnButton(place.width - 16 - LEARN_ROOM));
