import { list, type MembersOf, node } from '../../../engine/layout/description';
import { box, MIDDLE, picture, SCROLLS } from '../../../kit/panels';
import { bubbleBeside } from '../../../kit/speech';
import { COLOR, FONT } from '../../../kit/style';
import { label, styledText, title } from '../../../kit/text';
import { soundButton } from './cardParts';

const SAID = { x: 424, y: 122, width: 828, height: 434 };
/** Room in the bubble. */
export const ROOM = { x: SAID.x + 44, y: SAID.y + 16, width: SAID.width - 68, height: SAID.height - 40 };
const CENTRE = { x: ROOM.x + ROOM.width / 2, y: ROOM.y + ROOM.height / 2, ...MIDDLE };
const rows = { ...ROOM, y: CENTRE.y, anchorY: 0.5, repeatX: 1, spaceY: 10, ...SCROLLS };

/** A coloured card. */
const tile = (size: { width: number; height: number }) =>
  picture('', { var: 'tile', sizeGrid: '30,30,36,30', ...size });

const SENTENCE = { width: ROOM.width, height: 192 };

/** How high a sentence is, where its voice and its text stand in it, how much room the text has and how large it may be. */
export const ONLY_SENTENCE = {
  height: 360,
  sound: { x: ROOM.width / 2, y: 88 },
  text: { x: ROOM.width / 2, y: 234, anchorX: 0.5, align: 'center' },
  room: { width: ROOM.width - 70, height: 220 },
  largest: 1.9,
} as const;
export const ONE_OF_SENTENCES = {
  height: SENTENCE.height,
  sound: { x: 62, y: 96 },
  text: { x: 120, y: 96, anchorX: 0, align: 'left' },
  room: { width: ROOM.width - 140, height: 172 },
  largest: 1.5,
} as const;

const sentence = () =>
  box(
    SENTENCE,
    tile(SENTENCE),
    soundButton(84, { var: 'soundImg' }),
    styledText({ var: 'sentenceTxt', anchorY: 0.5, leading: 5 }),
  );

const SIGN = 52;

/** A word or a part of one, and what it means. Between it and the one before stands a sign. */
const card = (sign: string, size: { width: number; height: number }) =>
  box(
    size,
    tile(size),
    label({ var: 'enTxt', x: size.width / 2, y: 60, ...MIDDLE, size: 46, bold: true, font: FONT.word }),
    label({ var: 'cnTxt', x: size.width / 2, y: 122, ...MIDDLE, size: 38 }),
    label({ var: 'signTxt', text: sign, x: -SIGN / 2, y: size.height / 2, ...MIDDLE, size: 48, bold: true }),
  );

export const WORD = { width: 310, height: 240 };

/** A word that can be heard. */
const wordCard = (sign: string) =>
  box(WORD, card(sign, WORD), soundButton(72, { var: 'soundImg', x: WORD.width / 2, y: 190 }));

export const MEANING = { width: 350, height: 118 };

const meaning = () =>
  box(
    MEANING,
    tile(MEANING),
    styledText({ var: 'speechTxt', x: MEANING.width / 2, ...MIDDLE, align: 'center' }),
  );

export const PART = { width: 230, height: 166 };

export const ROOT = { width: ROOM.width, height: 192 };
/** With the whole word below its parts. */
export const ONLY_ROOT = 330;

const root = () =>
  box(
    ROOT,
    styledText({ var: 'itemTxt', x: ROOM.width / 2, y: 116, ...MIDDLE, fontSize: 44, align: 'center' }),
    list(
      { var: 'partList', x: ROOM.width / 2, y: 20, anchorX: 0.5, repeatY: 1, spaceX: SIGN },
      card('+', PART),
    ),
    picture('', { var: 'rootBg', sizeGrid: '18,18,18,18', x: ROOM.width / 2 - 45, width: 90, height: 44 }),
    title({ var: 'rootTxt', x: ROOM.width / 2, y: 22, size: 26, edge: COLOR.dark }),
    node(
      'HBox',
      { var: 'wholeBox', x: ROOM.width / 2, y: 232, ...MIDDLE, space: 14, centers: true },
      soundButton(64),
      styledText({ var: 'wholeTxt', fontSize: 50, bold: true, font: FONT.word }),
    ),
  );

const WORD_X = ROOM.x + (ROOM.width - WORD.width - SIGN - MEANING.width) / 2;

/** The word, and a sign between it and what stands beside it. */
const besideWord = <const V extends string>(name: V, sign: string, y: number) =>
  [
    list({ var: name, x: WORD_X, y, anchorY: 0.5 }, wordCard('')),
    label({ text: sign, x: WORD_X + WORD.width + SIGN / 2, y, ...MIDDLE, size: 48, bold: true }),
  ] as const;

const besides = { ...rows, x: WORD_X + WORD.width + SIGN, width: MEANING.width };

/** What the pet tells of the word: one of five pages at a time. */
export const sheetPages = box(
  {},
  bubbleBeside(SAID),
  box({ var: 'box1' }, list({ var: 'sentenceList', ...rows }, sentence())),
  box(
    { var: 'box2' },
    ...besideWord('meantList', '=', CENTRE.y),
    list({ var: 'speechList', ...besides, y: CENTRE.y }, meaning()),
  ),
  box(
    { var: 'box3' },
    list(
      { var: 'similarList', ...rows, ...CENTRE, width: 2 * WORD.width + SIGN, repeatX: 2, spaceX: SIGN },
      wordCard('≈'),
    ),
  ),
  box(
    { var: 'box4' },
    ...besideWord('tipList', '♪', ROOM.y + WORD.height / 2),
    list({ var: 'alikeList', ...besides, y: ROOM.y + WORD.height / 2 }, meaning()),
    styledText({
      var: 'prefixTxt',
      x: CENTRE.x,
      y: ROOM.y + 320,
      ...MIDDLE,
      fontSize: 40,
      leading: 8,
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
