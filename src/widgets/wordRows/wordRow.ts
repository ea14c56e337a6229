import { type Description, list, type MembersOf, node } from '../../engine/layout/description';
import { box, MIDDLE, picture, SCROLLS } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label } from '../../kit/text';
import { wordImage } from './wordImage';

const HEIGHT = 88;
export const ROW_MIDDLE = HEIGHT / 2;
/** A small picture in a row that is tapped for itself. */
export const TAPPED = { ...MIDDLE, width: 52, height: 52, mouseEnabled: true };
const IMAGE = { y: 8, width: 144 };
const WORD_X = 70;
const VOICE_X = 336;
const MEANING_X = 376;

/** A word, or its sounds, can be this wide before it is written smaller. */
export const WORD_ROOM = VOICE_X - WORD_X - 36;

/**
 * A row of a list of words: a heading, or a word with its mark, sounds, voice, meaning and picture. What a list offers beside
 * that stands at the right end, on the room of `tail`. The picture comes last: where there is none, nothing else moves.
 */
const wordRow = <const C extends readonly Description[]>(width: number, tail: number, ...more: C) => {
  const meaning = { x: MEANING_X, width: width - MEANING_X - tail - 16, height: HEIGHT - 12 };
  return box(
    { width, height: HEIGHT },
    label({ var: 'itemTitleTxt', x: 12, y: HEIGHT - 30, anchorY: 0.5, size: 27, bold: true }),
    box(
      { var: 'itemBox', width, height: HEIGHT },
      picture('img/common/comlistBg.png', { var: 'bg', sizeGrid: '24,24,24,24', width, height: HEIGHT }),
      picture('img/review/stateicon_n.png', {
        ...{ var: 'tagIcon', x: 36, y: ROW_MIDDLE },
        ...{ ...TAPPED, width: 44, height: 44 },
      }),
      label({ var: 'wordTxt', x: WORD_X, y: 29, anchorY: 0.5, size: 32, bold: true, font: FONT.word }),
      label({
        ...{ var: 'usSymbolTxt', x: WORD_X, y: 62, anchorY: 0.5 },
        ...{ size: 25, font: FONT.word, color: COLOR.soft },
      }),
      picture('img/review/sound.png', { var: 'soundBtn', x: VOICE_X, y: ROW_MIDDLE, ...TAPPED }),
      label({
        ...{ var: 'cnTxt', ...meaning, y: 6, valign: 'middle' },
        ...{ wordWrap: true, overflow: 'hidden' },
      }),
      wordImage({ ...IMAGE, x: width - tail - 12 - IMAGE.width }),
      node('Rect', {
        ...{ var: 'maskImg', ...meaning, y: 14, height: HEIGHT - 28 },
        ...{ radius: 18, fillColor: '#ecc98f' },
      }),
      ...more,
    ),
  );
};

export type WordRow = MembersOf<ReturnType<typeof wordRow<[]>>>;

export const wordTable = <const C extends readonly Description[]>(
  place: { x: number; y: number; width: number; height: number; tail?: number },
  ...more: C
) => {
  const { tail = 0, ...at } = place;
  const scrolls = { repeatX: 1, spaceY: 8, ...SCROLLS };
  return list({ var: 'itemViewList', ...at, ...scrolls }, wordRow(at.width - 16, tail, ...more));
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
