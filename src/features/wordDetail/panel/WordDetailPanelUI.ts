import { list, node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { box, MIDDLE, picture, SCROLLS } from '../../../kit/panels';
import { bubbleBeside } from '../../../kit/speech';
import { COLOR, FONT } from '../../../kit/style';
import { label, styledText, title } from '../../../kit/text';
import { framedPicture } from './cardParts';

/** The sheet reaches below the design: on a narrow stage there is room. */
const SHEET = { width: 1300, height: 900 };
const TAB = { width: 190, height: 68 };
const LEFT = 56;
const PICTURE = { width: 340, height: 170 };
/** The middle of the word, and of the pet below it that tells of it. */
const TELLER = LEFT + PICTURE.width / 2 + 12;
const SAID = { x: 424, y: 122, width: 828, height: 434 };
/** Room in the bubble. */
export const ROOM = { x: SAID.x + 52, y: SAID.y + 16, width: SAID.width - 76, height: SAID.height - 40 };
const MIDDLE_Y = ROOM.y + ROOM.height / 2;
const SENTENCE_X = 112;
/** How wide a sentence is written. */
export const SENTENCE = ROOM.width - SENTENCE_X;

const tab = <const V extends string>(name: V, index: number, text: string) =>
  box(
    { var: name, name: `${index}`, x: LEFT + (index - 1) * (TAB.width + 8), y: 44, ...TAB },
    picture('img/newWordGame/tabBtn.png', { name: 'bg', sizeGrid: '30,30,10,30', ...TAB }),
    label({ name: 'tabTxt', text, x: TAB.width / 2, y: 34, ...MIDDLE, size: 30, font: FONT.title }),
  );

const rows = { ...ROOM, y: MIDDLE_Y, anchorY: 0.5, repeatX: 1, spaceY: 10, ...SCROLLS };

const sentence = () =>
  box(
    { width: ROOM.width, height: 192 },
    button('img/newWordGame/sound_normal.png', { var: 'soundImg', x: 44, y: 96, width: 84, height: 84 }),
    styledText({ var: 'sentenceTxt', x: SENTENCE_X, y: 96, anchorY: 0.5, leading: 5 }),
  );

const meaning = () =>
  box(
    { width: ROOM.width, height: 120 },
    label({ var: 'speechTxt', x: 30, y: 60, anchorY: 0.5, width: ROOM.width - 60, size: 44, wordWrap: true }),
  );

const similar = () =>
  box(
    { width: ROOM.width, height: 120 },
    label({ var: 'enTxt', x: 30, y: 6, size: 46, bold: true, font: FONT.word }),
    label({ var: 'cnTxt', x: 30, y: 70, size: 34, color: COLOR.soft }),
  );

export const PART = { width: 216, height: 150 };
const PLUS = 44;

/** A part that words are made of, and what it means. */
const part = () =>
  box(
    PART,
    node('Rect', { var: 'partBg', ...PART, radius: 22, lineWidth: 3 }),
    label({ var: 'partTxt', x: PART.width / 2, y: 54, ...MIDDLE, size: 42, bold: true, font: FONT.word }),
    label({ var: 'meaningTxt', x: PART.width / 2, y: 110, ...MIDDLE, size: 34 }),
    label({ var: 'plusTxt', text: '+', x: -PLUS / 2, y: PART.height / 2, ...MIDDLE, size: 44, bold: true }),
  );

const root = () =>
  box(
    { width: ROOM.width, height: 220 },
    picture('', { var: 'rootBg', sizeGrid: '18,18,18,18', x: ROOM.width / 2 - 45, width: 90, height: 44 }),
    title({ var: 'rootTxt', x: ROOM.width / 2, y: 22, size: 26, edge: COLOR.dark }),
    label({ var: 'itemTxt', x: ROOM.width / 2, y: 132, ...MIDDLE, size: 40, leading: 4 }),
    list({ var: 'partList', x: ROOM.width / 2, y: 62, anchorX: 0.5, repeatY: 1, spaceX: PLUS }, part()),
  );

/** A word's record on five pages. The foot of the sheet is the foot of the screen that it slides up over. */
export class WordDetailPanelUI extends viewLayout(
  box(
    { width: 1300, height: 700, pivotX: 650, pivotY: 700, visible: false },
    node('Rect', {
      var: 'bg',
      x: 650,
      y: 350,
      ...MIDDLE,
      fillColor: '#0a2540',
      alpha: 0.72,
      mouseEnabled: true,
    }),
    box(
      { var: 'detailBox', y: 1300 },
      tab('tab1', 1, '例句'),
      tab('tab2', 2, '释义'),
      tab('tab3', 3, '近义词'),
      tab('tab4', 4, '助记'),
      tab('tab5', 5, '词根'),
      picture('img/newWordGame/detailBg.png', {
        sizeGrid: '50,50,50,50',
        y: 106,
        ...SHEET,
        mouseEnabled: true,
      }),
      framedPicture({ x: LEFT, y: 126 }, PICTURE),
      label({ var: 'wordTxt', x: TELLER, y: 346, ...MIDDLE, size: 40, bold: true, font: FONT.word }),
      box({ var: 'petBox', x: TELLER, y: 556 }),
      bubbleBeside(SAID),
      box({ var: 'box1' }, list({ var: 'sentenceList', ...rows }, sentence())),
      box({ var: 'box2' }, list({ var: 'speechList', ...rows }, meaning())),
      box({ var: 'box3' }, list({ var: 'similarList', ...rows }, similar())),
      box(
        { var: 'box4' },
        label({ var: 'prefixTxt', ...ROOM, size: 44, leading: 14, valign: 'middle', wordWrap: true }),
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
      button('img/myword/common icon_star_red.png', { var: 'collectBtn', x: 1130, y: 66 }),
      button('img/newWordGame/arrowBtn.png', { var: 'hideBtn', x: 1226, y: 66 }),
    ),
  ),
) {}
