import { list, type MembersOf, node } from '../../../engine/layout/description';
import { button } from '../../../kit/buttons';
import { box, MIDDLE, picture, SCROLLS } from '../../../kit/panels';
import { bubbleBeside } from '../../../kit/speech';
import { COLOR, FONT } from '../../../kit/style';
import { label, styledText, title } from '../../../kit/text';
import { ALIKE } from './memoryTip';

const SAID = { x: 424, y: 122, width: 828, height: 434 };
/** Room in the bubble. */
export const ROOM = { x: SAID.x + 44, y: SAID.y + 16, width: SAID.width - 68, height: SAID.height - 40 };
const SENTENCE_X = 104;
/** How wide a sentence is written. */
export const SENTENCE = ROOM.width - SENTENCE_X - 10;

const CENTRE = { x: ROOM.x + ROOM.width / 2, y: ROOM.y + ROOM.height / 2, ...MIDDLE };
const rows = { ...ROOM, y: CENTRE.y, anchorY: 0.5, repeatX: 1, spaceY: 10, ...SCROLLS };

const sentence = () =>
  box(
    { width: ROOM.width, height: 192 },
    button('img/newWordGame/sound_normal.png', { var: 'soundImg', x: 44, y: 96, width: 84, height: 84 }),
    styledText({ var: 'sentenceTxt', x: SENTENCE_X, y: 96, anchorY: 0.5, leading: 5 }),
  );

export const TILE = { width: 460, height: 114 };

const meaning = () =>
  box(
    { width: TILE.width, height: 118 },
    node('Rect', {
      var: 'tile',
      x: 2,
      y: 2,
      width: TILE.width - 4,
      height: TILE.height,
      radius: 26,
      lineWidth: 3,
    }),
    styledText({ var: 'speechTxt', x: TILE.width / 2, y: 59, ...MIDDLE }),
  );

const SIGN = 52;

/** A word or a part of one, and what it means. Between it and the one before stands a sign. */
const card = (sign: string, size: { width: number; height: number }) =>
  box(
    size,
    node('Rect', {
      var: 'tile',
      x: 2,
      y: 2,
      width: size.width - 4,
      height: size.height - 4,
      radius: 24,
      lineWidth: 3,
    }),
    label({ var: 'enTxt', x: size.width / 2, y: 60, ...MIDDLE, size: 46, bold: true, font: FONT.word }),
    label({ var: 'cnTxt', x: size.width / 2, y: 122, ...MIDDLE, size: 38 }),
    label({ var: 'signTxt', text: sign, x: -SIGN / 2, y: size.height / 2, ...MIDDLE, size: 48, bold: true }),
  );

export const WORD = { width: 310, height: 240 };

const similar = () =>
  box(
    WORD,
    card('≈', WORD),
    button('img/newWordGame/sound_normal.png', {
      var: 'soundImg',
      x: WORD.width / 2,
      y: 190,
      width: 72,
      height: 72,
    }),
  );

export const PART = { width: 230, height: 166 };

const root = () =>
  box(
    { width: ROOM.width, height: 270 },
    label({ var: 'itemTxt', x: ROOM.width / 2, y: 107, ...MIDDLE, size: 40, leading: 4 }),
    list(
      { var: 'partList', x: ROOM.width / 2, y: 20, anchorX: 0.5, repeatY: 1, spaceX: SIGN },
      card('+', PART),
    ),
    picture('', { var: 'rootBg', sizeGrid: '18,18,18,18', x: ROOM.width / 2 - 45, width: 90, height: 44 }),
    title({ var: 'rootTxt', x: ROOM.width / 2, y: 22, size: 26, edge: COLOR.dark }),
    label({ var: 'wholeTxt', x: ROOM.width / 2, y: 232, ...MIDDLE, size: 46, bold: true, font: FONT.word }),
  );

/** What the pet tells of the word: one of five pages at a time. */
export const sheetPages = box(
  {},
  bubbleBeside(SAID),
  box({ var: 'box1' }, list({ var: 'sentenceList', ...rows }, sentence())),
  box({ var: 'box2' }, list({ var: 'speechList', ...rows, ...CENTRE, width: TILE.width }, meaning())),
  box(
    { var: 'box3' },
    list(
      { var: 'similarList', ...rows, ...CENTRE, width: 2 * WORD.width + SIGN, repeatX: 2, spaceX: SIGN },
      similar(),
    ),
  ),
  box(
    { var: 'box4' },
    node(
      'HBox',
      { x: CENTRE.x, y: ROOM.y + 84, ...MIDDLE, space: 20, centers: true },
      button('img/newWordGame/sound_normal.png', { var: 'tipSoundBtn', width: 84, height: 84 }),
      label({ var: 'tipWordTxt', size: 72, bold: true, font: FONT.word, color: ALIKE }),
    ),
    styledText({
      var: 'prefixTxt',
      x: CENTRE.x,
      anchorX: 0.5,
      y: ROOM.y + 176,
      fontSize: 44,
      leading: 12,
      align: 'center',
    }),
  ),
  box({ var: 'box5' }, list({ var: 'rootList', ...rows, spaceY: 8 }, root())),
  label({
    var: 'emptyTxt',
    text: '这个词还没有这部分内容哦',
    ...CENTRE,
    size: 40,
    color: COLOR.soft,
  }),
);

export type SheetPages = MembersOf<typeof sheetPages>;
