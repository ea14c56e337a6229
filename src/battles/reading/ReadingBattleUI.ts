import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { button } from '../../kit/buttons';
import { box, picture, SCREEN } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { styledText, title } from '../../kit/text';
import { scorePanel } from '../../widgets/speaking/scorePanel';
import { monster, pet } from '../../wordModes/frame/fighters';
import { microphone } from '../../wordModes/reading/microphonePart';
import { letterRow } from '../letterCells/cellParts';
import { ground, scoreBoard, topBar, wordCard } from '../stage/battleParts';

/** Parts that are laid out around the middle of the stage, and shrink towards it. */
const smaller = (scale: number, y: number) => ({ x: 650 * (1 - scale), y, scaleX: scale, scaleY: scale });

const NIGHT = '#0a2540';

/** How much smaller the marks are than on a page of their own. */
const MARKS = 0.86;

/** Turns up where the picture was: how the word was read. */
const scoreCard = () =>
  box(
    { var: 'scoreCard', x: 650, width: 440, height: 306, anchorX: 0.5, visible: false },
    picture('img/dialog/popup_bg.png', { sizeGrid: '44,44,56,44', width: 440, height: 306 }),
    box(
      { x: 220 - 96 * MARKS, y: 146 - 96 * MARKS, scaleX: MARKS, scaleY: MARKS },
      scorePanel({ x: 0, y: 0 }),
    ),
  );

/** The word as it is written and spoken. */
const wordLine = () =>
  node(
    'HBox',
    { var: 'wordBox', x: 650, y: 374, space: 22, centers: true, anchorX: 0.5, anchorY: 0.5 },
    title({ var: 'wordTxt', font: FONT.word, bold: true, size: 46, edge: NIGHT, anchorX: 0, anchorY: 0 }),
    title({ var: 'speekTxt', font: FONT.word, size: 28, edge: NIGHT, anchorX: 0, anchorY: 0 }),
    button('img/wordGame/horn.png', { var: 'playSoundBtn', width: 56, height: 56 }),
  );

const CONSOLE = { x: 395, y: 484, width: 510, height: 206, radius: 34 };

/** A battle in which words are read aloud. */
export class ReadingBattleUI extends layout({
  ...box(
    SCREEN,
    ground(),
    pet(),
    monster(167),
    box(smaller(0.76, 100), wordCard(), scoreCard()),
    picture('img/pronounce/allow.png', { var: 'helpImg', x: 650, y: 218, anchorX: 0.5, anchorY: 0.5 }),
    wordLine(),
    box(smaller(0.78, 402), letterRow()),
    node('Rect', { ...CONSOLE, fillColor: COLOR.page, alpha: 0.88 }),
    microphone({ x: 650, y: 570 }),
    styledText({ var: 'readtips', x: 650, y: 654, anchorX: 0.5, anchorY: 0.5, fontSize: 22 }),
    button('img/pronounce/mine.png', { var: 'recordBox', x: 540, y: 588, width: 212, height: 68 }),
    button('img/pronounce/again.png', { var: 'retryBtn', x: 760, y: 588, width: 212, height: 68 }),
    picture('', { var: 'greatImg', x: 650, y: 586, anchorX: 0.5, anchorY: 0.5, visible: false }),
    topBar('朗读模式', scoreBoard('smallLevelTxt', 'missNumTxt')),
  ),
  type: 'Dialog',
}) {}
