import { type Description, list, type MembersOf, node } from '../../../engine/layout/description';
import { button } from '../../../kit/buttons';
import { box, MIDDLE, picture, SCROLLS } from '../../../kit/panels';
import { bubbleBeside } from '../../../kit/speech';
import { COLOR, FONT } from '../../../kit/style';
import { label, styledText, title } from '../../../kit/text';
import { SPEAKER } from './cardParts';
import { ALIKE } from './memoryTip';

const SAID = { x: 424, y: 122, width: 828, height: 434 };
/** Room in the bubble. */
export const ROOM = { x: SAID.x + 44, y: SAID.y + 16, width: SAID.width - 68, height: SAID.height - 40 };
const CENTRE = { x: ROOM.x + ROOM.width / 2, y: ROOM.y + ROOM.height / 2, ...MIDDLE };
/** The scroll bar stands beside the cards. */
const BAR = 12;
const rows = {
  ...ROOM,
  width: ROOM.width + BAR,
  y: CENTRE.y,
  anchorY: 0.5,
  repeatX: 1,
  spaceY: 10,
  ...SCROLLS,
};

type Size = { width: number; height: number };

/** A coloured card that gives way to the finger, with all that stands on it. */
const tile = <const C extends readonly Description[]>({ width, height }: Size, ...child: C) =>
  button(
    '',
    {
      var: 'tile',
      sizeGrid: '30,30,36,30',
      x: width / 2,
      y: height / 2,
      width,
      height,
      maxScale: 0.96,
      playSound: false,
    },
    ...child,
  );

/** The sign of a voice on a card that speaks wherever it is tapped. */
const voice = (size: number, at: { x?: number; y?: number } = {}) =>
  picture(SPEAKER, { var: 'soundImg', ...MIDDLE, width: size, height: size, ...at });

const SENTENCE = { width: ROOM.width, height: 192 };

/** How high a sentence is, where its voice and its text stand in it, how much room the text has and how large it may be. */
export const ONLY_SENTENCE = {
  height: 360,
  sound: { x: ROOM.width / 2, y: 70 },
  text: { x: ROOM.width / 2, y: 230, anchorX: 0.5, align: 'center' },
  room: { width: ROOM.width - 70, height: 204 },
  largest: 2.3,
} as const;
export const ONE_OF_SENTENCES = {
  height: SENTENCE.height,
  sound: { x: 62, y: 96 },
  text: { x: 120, y: 96, anchorX: 0, align: 'left' },
  room: { width: ROOM.width - 150, height: 172 },
  largest: 1.5,
} as const;

const sentence = () =>
  box(SENTENCE, tile(SENTENCE, voice(84), styledText({ var: 'sentenceTxt', anchorY: 0.5, leading: 5 })));

const SIGN = 52;

const written = ({ width }: Size) =>
  ({
    x: width / 2,
    width: width - 36,
    ...MIDDLE,
    align: 'center',
    valign: 'middle',
    wordWrap: true,
  }) as const;

/** A word or a part of one, and what it means. Between it and the one before stands a sign. */
const card = <const C extends readonly Description[]>(sign: string, size: Size, top: number, ...more: C) =>
  box(
    size,
    tile(
      size,
      label({ var: 'enTxt', ...written(size), y: top, height: 60, bold: true, font: FONT.word }),
      label({ var: 'cnTxt', ...written(size), y: top + 60, height: 76 }),
      ...more,
    ),
    label({ var: 'signTxt', text: sign, x: -SIGN / 2, y: size.height / 2, ...MIDDLE, size: 56, bold: true }),
  );

export const WORD = { width: 310, height: 280 };
const itself = () => card('', WORD, 74, voice(84, { x: WORD.width / 2, y: 212 }));

export const SIMILAR = { width: 320, height: 364 };
/** The word stands below its picture, or in its place. */
export const WORD_Y = { below: 196, alone: 116 };
const related = <const V extends string>(name: V, sign: string) =>
  list(
    {
      var: name,
      ...rows,
      ...CENTRE,
      repeatX: 2,
      spaceX: SIGN,
      x: CENTRE.x + BAR / 2,
      width: 2 * SIMILAR.width + SIGN + BAR,
    },
    card(
      sign,
      SIMILAR,
      WORD_Y.below,
      picture('', { var: 'wordImg', x: SIMILAR.width / 2, y: 88, ...MIDDLE, width: 280, height: 140 }),
      voice(68, { x: SIMILAR.width / 2, y: 312 }),
    ),
  );

export const MEANING = { width: 350, height: 118 };
const meaning = () =>
  box(
    MEANING,
    tile(MEANING, styledText({ var: 'speechTxt', x: MEANING.width / 2, ...MIDDLE, align: 'center' })),
  );

export const PART = { width: 230, height: 166 };

const ROOT = { width: ROOM.width, height: 192 };
/** How high a row of parts is, and how large they may be. A lone one has the whole word below. */
export const ONLY_ROOT = { height: ROOM.height, largest: 1.3 };
export const ONE_OF_ROOTS = { height: ROOT.height, largest: 1 };

const root = () =>
  box(
    ROOT,
    node(
      'VBox',
      { var: 'partBox', x: ROOM.width / 2, ...MIDDLE, space: 24, centers: true },
      styledText({ var: 'itemTxt', fontSize: 44, align: 'center' }),
      list({ var: 'partList', repeatY: 1, spaceX: SIGN }, card('+', PART, 58)),
      node(
        'HBox',
        { var: 'wholeBox', mouseEnabled: true, space: 14, centers: true },
        voice(72),
        styledText({ var: 'wholeTxt', fontSize: 58, bold: true, font: FONT.word }),
      ),
    ),
    picture('', { var: 'rootBg', sizeGrid: '18,18,18,18', x: ROOM.width / 2 - 45, width: 90, height: 44 }),
    title({ var: 'rootTxt', x: ROOM.width / 2, y: 22, size: 26, edge: COLOR.dark }),
  );

const PAIR = WORD.width + SIGN + MEANING.width;

/** The word, and a sign between it and the cards that stand beside it; 0 is in their middle. */
const pair = <const W extends string, const B extends string>(word: W, sign: string, beside: B) =>
  [
    list({ var: word, x: -PAIR / 2, anchorY: 0.5 }, itself()),
    label({
      text: sign,
      x: WORD.width + SIGN / 2 - PAIR / 2,
      ...MIDDLE,
      size: 60,
      bold: true,
      color: ALIKE,
    }),
    list({ var: beside, ...rows, x: PAIR / 2 - MEANING.width, y: 0, width: MEANING.width + BAR }, meaning()),
  ] as const;

/** What the pet tells of the word: one of its pages at a time. */
export const sheetPages = box(
  {},
  bubbleBeside(SAID),
  box({ var: 'box1' }, list({ var: 'sentenceList', ...rows }, sentence())),
  box({ var: 'box2', x: CENTRE.x, y: CENTRE.y }, ...pair('meantList', '=', 'speechList')),
  box({ var: 'box3' }, related('similarList', '≈')),
  box(
    { var: 'box4', x: CENTRE.x, y: ROOM.y },
    box({ var: 'alikeBox', y: 124, scale: 0.82 }, ...pair('tipList', '♪', 'alikeList')),
    styledText({ var: 'prefixTxt', y: 308, ...MIDDLE, fontSize: 40, leading: 8, align: 'center' }),
  ),
  box({ var: 'box5' }, list({ var: 'rootList', ...rows, spaceY: 8 }, root())),
  box({ var: 'box6' }, related('oppositeList', '↔')),
  label({
    var: 'emptyTxt',
    text: '这个词还没有这部分内容哦',
    ...CENTRE,
    size: 40,
    color: COLOR.soft,
  }),
);

export type SheetPages = MembersOf<typeof sheetPages>;
