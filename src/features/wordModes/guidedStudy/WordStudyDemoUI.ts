import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button, pillButton } from '../../../kit/buttons';
import { backdrop, box, creamPanel, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, styledText } from '../../../kit/text';
import { purseAndHelp, wayBack } from '../../../kit/topBar';
import { ladder } from '../../../widgets/playing/ladder';
import { RAILS, track, train } from './trainUI';

const TOP = 104;
/** The board over the train, and the larger one that follows it. */
const SIGN = { x: 230, y: 14, width: 840, height: 284 };
const PAGE = { x: 118, y: 0, width: 1064, height: 508 };
const MIDDLE = { x: 650, anchorX: 0.5 };
const MEANING = { bold: true, wordWrap: true };
/** How far a picture pushes what is told of the word to the right, on the sign and on the page. */
export const BESIDE = { sign: 182, page: 204 };

/** The letters rest here; all of them jump when the word is complete. */
export const LETTERS = { y: 45, top: 20, size: 84 };
/** The width of what the sign tells of a word, beside its picture or alone. */
export const SIGN_ROOM = { beside: 396, alone: 780 };
/** Of that, the horn before the sounds takes this much. */
export const HORN_ROOM = 78;

const topBar = () =>
  box(
    { var: 'topsp' },
    wayBack(wordModes[WordMode.Study].name, 'titleTxt', 300),
    box(
      { x: 330 },
      picture('img/wordAdvanture/bubble.png', { sizeGrid: '28,28,28,28', y: -30, width: 170, height: 124 }),
      label({
        var: 'scheduleTxt',
        text: '0/0',
        font: FONT.word,
        bold: true,
        size: 32,
        color: '#1f7fe0',
        x: 85,
        y: 26,
        anchorX: 0.5,
        anchorY: 0.5,
      }),
      label({ text: '单词总数', size: 22, color: COLOR.soft, x: 85, y: 62, anchorX: 0.5, anchorY: 0.5 }),
    ),
    purseAndHelp('helpBtn'),
  );

const board = <const V extends string>(name: V, { x, y, width, height }: typeof SIGN) =>
  creamPanel(
    { var: name, x, y, width, height },
    picture('img/dialog/innerbg.png', {
      sizeGrid: '30,30,30,30',
      x: 18,
      y: 18,
      width: width - 36,
      height: height - 46,
    }),
  );

const horn = <const V extends string>(name: V, x: number, y: number, size = 60) =>
  button('img/wordGame/horn.png', { var: name, x, y, width: size, height: size });

/** The word's picture in its frame. */
const framed = <const F extends string, const V extends string>(
  frame: F,
  name: V,
  { x, y, width }: { x: number; y: number; width: number },
) =>
  box(
    { var: frame, x, y },
    picture('img/wordGame/img_frame.png', { sizeGrid: '36,36,40,36', width, height: width / 2 + 14 }),
    picture('', { var: name, x: 12, y: 10, width: width - 24, height: width / 2 - 12 }),
  );

/** The word in its pieces, beside its picture. */
const splitView = () =>
  box(
    { var: 'splitBox', y: TOP - SIGN.y },
    board('signBoard', SIGN),
    framed('signFrame', 'signImg', { x: 266, y: 52, width: 352 }),
    box(
      { var: 'signWord', x: BESIDE.sign },
      node('HBox', { var: 'wordList', ...MIDDLE, y: LETTERS.y }),
      node(
        'HBox',
        { ...MIDDLE, y: 178, anchorY: 0.5, space: 18, centers: true },
        horn('wordSoundBtn', 0, 0),
        label({ var: 'symTxt', font: FONT.word, size: 32, color: COLOR.soft }),
      ),
      label({
        var: 'chineseTxt',
        ...MEANING,
        ...MIDDLE,
        y: 234,
        anchorY: 0.5,
        height: 50,
        align: 'center',
        valign: 'middle',
      }),
    ),
    box({ y: SIGN.y - TOP }, train()),
  );

/** Beside the picture. Longer words are written smaller. */
export const COLUMN = { x: 604, width: 500 };
/** Up to the pet, which stands at the right. */
const SENTENCE = 730;

/** All about the word: its colours, its picture and how it is used. */
const detailView = () =>
  box(
    { var: 'detailBox', y: TOP, visible: false },
    board('pageBoard', PAGE),
    framed('wordFrame', 'wordImg', { x: 154, y: 36, width: 412 }),
    box(
      { var: 'pageWord' },
      label({ var: 'enTxt', font: FONT.word, bold: true, size: 54, x: COLUMN.x, y: 26 }),
      horn('soundBtn', COLUMN.x + 28, 118, 54),
      label({
        var: 'symbolTxt',
        font: FONT.word,
        size: 28,
        color: COLOR.soft,
        x: COLUMN.x + 68,
        y: 118,
        anchorY: 0.5,
      }),
      styledText({ var: 'splitTxt', font: FONT.word, fontSize: 60, wordWrap: false, x: COLUMN.x, y: 146 }),
      label({ var: 'cnTxt', ...MEANING, x: COLUMN.x, y: 222, width: COLUMN.width, height: 60 }),
    ),
    box(
      { var: 'sentenceBox', y: 284 },
      node('Rect', { x: 160, width: 980, height: 2, fillColor: '#f0cf94' }),
      horn('ssoundBtn', 196, 96),
      node(
        'VBox',
        { x: 250, y: 96, anchorY: 0.5, space: 14 },
        styledText({ var: 'sentenceEn', font: FONT.word, fontSize: 38, bold: true, width: SENTENCE }),
        label({ var: 'sentenceCn', size: 30, color: COLOR.soft, width: SENTENCE, wordWrap: true }),
      ),
    ),
    box({ var: 'tellerBox', x: 1092, y: PAGE.height - 6 }),
  );

/** Guided study: a train brings the pieces of each word, then a page tells about it. */
export class WordStudyDemoUI extends layout({
  ...box(
    SCREEN,
    backdrop('img/bg/wordGame/bg1.jpg'),
    track(),
    ladder(),
    splitView(),
    detailView(),
    pillButton({ var: 'preBtn', text: '上一词', tone: 'blue', x: 262, y: RAILS + 58 }),
    pillButton({ var: 'nextBtn', textVar: 'nextLabel', text: '发车', tone: 'green', x: 1038, y: RAILS + 58 }),
    topBar(),
    box({ var: 'aniBox', x: 650, y: 250, mouseEnabled: false }),
  ),
  type: 'Dialog',
}) {}
