import { list, type MembersOf, node } from '../../../engine/layout/description';
import { button } from '../../../kit/buttons';
import { box, MIDDLE, picture, SCROLLS } from '../../../kit/panels';
import { bubbleBeside } from '../../../kit/speech';
import { COLOR, FONT } from '../../../kit/style';
import { label, styledText, title } from '../../../kit/text';

const SAID = { x: 424, y: 122, width: 828, height: 434 };
/** Room in the bubble. */
export const ROOM = { x: SAID.x + 44, y: SAID.y + 16, width: SAID.width - 68, height: SAID.height - 40 };
const MIDDLE_Y = ROOM.y + ROOM.height / 2;
const SENTENCE_X = 104;
/** How wide a sentence is written. */
export const SENTENCE = ROOM.width - SENTENCE_X;

const rows = { ...ROOM, y: MIDDLE_Y, anchorY: 0.5, repeatX: 1, spaceY: 10, ...SCROLLS };

const sentence = () =>
  box(
    { width: ROOM.width, height: 192 },
    button('img/newWordGame/sound_normal.png', { var: 'soundImg', x: 44, y: 96, width: 84, height: 84 }),
    styledText({ var: 'sentenceTxt', x: SENTENCE_X, y: 96, anchorY: 0.5, leading: 5 }),
  );

/** A row on a coloured ground. */
export const TILE = { width: 600, height: 118 };
const tile = () =>
  node('Rect', { var: 'tile', x: (ROOM.width - TILE.width) / 2, ...TILE, radius: 26, lineWidth: 3 });

const meaning = () =>
  box(
    { width: ROOM.width, height: 122 },
    tile(),
    label({ var: 'speechTxt', x: ROOM.width / 2, y: 59, ...MIDDLE, size: 50 }),
  );

const similar = () =>
  box(
    { width: ROOM.width, height: 122 },
    tile(),
    button('img/newWordGame/sound_normal.png', { var: 'soundImg', x: 142, y: 59, width: 76, height: 76 }),
    label({ var: 'enTxt', x: 200, y: 10, size: 46, bold: true, font: FONT.word }),
    label({ var: 'cnTxt', x: 200, y: 68, size: 34 }),
  );

export const PART = { width: 230, height: 170 };
const PLUS = 44;

/** A part that words are made of, and what it means. */
const part = () =>
  box(
    PART,
    node('Rect', { var: 'partBg', ...PART, radius: 22, lineWidth: 3 }),
    label({ var: 'partTxt', x: PART.width / 2, y: 62, ...MIDDLE, size: 46, bold: true, font: FONT.word }),
    label({ var: 'meaningTxt', x: PART.width / 2, y: 122, ...MIDDLE, size: 38 }),
    label({ var: 'plusTxt', text: '+', x: -PLUS / 2, y: PART.height / 2, ...MIDDLE, size: 44, bold: true }),
  );

const root = () =>
  box(
    { width: ROOM.width, height: 192 },
    label({ var: 'itemTxt', x: ROOM.width / 2, y: 107, ...MIDDLE, size: 40, leading: 4 }),
    list({ var: 'partList', x: ROOM.width / 2, y: 20, anchorX: 0.5, repeatY: 1, spaceX: PLUS }, part()),
    picture('', { var: 'rootBg', sizeGrid: '18,18,18,18', x: ROOM.width / 2 - 45, width: 90, height: 44 }),
    title({ var: 'rootTxt', x: ROOM.width / 2, y: 22, size: 26, edge: COLOR.dark }),
  );

/** What the pet tells of the word: one of five pages at a time. */
export const sheetPages = box(
  {},
  bubbleBeside(SAID),
  box({ var: 'box1' }, list({ var: 'sentenceList', ...rows }, sentence())),
  box({ var: 'box2' }, list({ var: 'speechList', ...rows }, meaning())),
  box({ var: 'box3' }, list({ var: 'similarList', ...rows }, similar())),
  box(
    { var: 'box4' },
    label({
      var: 'prefixTxt',
      ...ROOM,
      size: 48,
      leading: 16,
      align: 'center',
      valign: 'middle',
      wordWrap: true,
    }),
  ),
  box({ var: 'box5' }, list({ var: 'rootList', ...rows, spaceY: 8 }, root())),
  label({
    var: 'emptyTxt',
    text: '这个词还没有这部分内容哦',
    x: ROOM.x + ROOM.width / 2,
    y: MIDDLE_Y,
    ...MIDDLE,
    size: 40,
    color: COLOR.soft,
  }),
);

export type SheetPages = MembersOf<typeof sheetPages>;
