import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button, pillButton } from '../../../kit/buttons';
import { box, creamPanel, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, styledText, title } from '../../../kit/text';
import { monster, pet } from '../../../widgets/playing/fighters';
import { ladder } from '../../../widgets/playing/ladder';
import { microphone } from '../../../widgets/speaking/microphonePart';
import { scoreDisc } from '../../../widgets/speaking/scorePanel';
import { letterRow } from '../letterCells/cellParts';
import { count, ground, scoreBoard, topBar, wordCard } from '../stage/battleParts';
import { playerCard } from './playerCard';

/** Parts that are laid out around the middle of the stage, and shrink towards it. */
const smaller = (scale: number, y: number) => ({ x: 650 * (1 - scale), y, scaleX: scale, scaleY: scale });

const NIGHT = '#0a2540';

/** A phone shows the card so small that nobody could read the four marks beside the score. */
const DISC = 1.3;

/** The card that turns up where the picture was: how the word was read. */
const scoreCard = () =>
  box(
    { var: 'scoreCard', x: 650, width: 440, height: 306, anchorX: 0.5, visible: false },
    creamPanel({ width: 440, height: 306 }),
    scoreDisc({ x: 220 - 96 * DISC, y: 147 - 96 * DISC, scaleX: DISC, scaleY: DISC }),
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

const KEYS = 'Tips:按空格键开始/结束录音，按ctrl键播放原音';
const CONSOLE = { x: 360, y: 474, width: 580, height: 218, radius: 34 };

/** What can be wrong with a word, in the order in which the operators number it. */
export const MISTAKES = ['图片', '声音', '中文意思', '英文'];

/** At the right edge of the stage: a potion, and where the player tells of a mistake in the word. */
const sideBox = () =>
  box(
    { var: 'sideBox' },
    button(
      'img/wordGame/道具框.png',
      { var: 'propBtn102', x: -52, y: 642 },
      picture('', { var: 'prop102Img', x: 40, y: 38, width: 56, height: 56, anchorX: 0.5, anchorY: 0.5 }),
      title({ var: 'prop102Txt', text: 'x0', x: 58, y: 70, size: 24, edge: '#175bb0' }),
    ),
    pillButton({
      var: 'wrongBoxBtn',
      switches: true,
      text: '报错',
      tone: 'blue',
      x: -60,
      y: 122,
      width: 96,
      height: 60,
      size: 24,
    }),
    box(
      { var: 'wrongBox', x: -384, y: 160, visible: false },
      picture('img/dialog/msgbg.png', {
        width: 368,
        height: 176,
        sizeGrid: '34,34,34,34',
        mouseEnabled: true,
      }),
      list(
        { var: 'bugList', x: 18, y: 18, repeatX: 2, repeatY: 2, spaceX: 12, spaceY: 10 },
        box(
          { width: 160, height: 65 },
          pillButton({ textVar: 'bugTxt', text: '', x: 80, y: 32, width: 160, height: 60, size: 24 }),
        ),
      ),
    ),
  );

/** A battle in which words are read aloud. */
export class ReadingBattleUI extends layout({
  ...box(
    SCREEN,
    ground(),
    pet(),
    monster(167),
    playerCard(),
    ladder(),
    box(smaller(0.76, 100), wordCard(), scoreCard()),
    wordLine(),
    box(smaller(0.78, 402), letterRow()),
    node('Rect', { ...CONSOLE, fillColor: COLOR.page, alpha: 0.88 }),
    microphone({ x: 650, y: 552 }),
    styledText({ var: 'readtips', x: 650, y: 638, anchorX: 0.5, anchorY: 0.5, fontSize: 22 }),
    button('img/pronounce/mine.png', { var: 'recordBox', x: 532, y: 588, width: 212, height: 68 }),
    button('img/pronounce/again.png', {
      var: 'retryBtn',
      x: 768,
      y: 588,
      width: 212,
      height: 68,
    }),
    picture('', { var: 'greatImg', x: 650, y: 586, anchorX: 0.5, anchorY: 0.5, visible: false }),
    label({
      var: 'tipsTxt',
      text: KEYS,
      size: 22,
      color: COLOR.soft,
      x: 650,
      y: 670,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
    sideBox(),
    topBar(
      wordModes[WordMode.Reading].name,
      scoreBoard(count('smallLevelTxt'), count('missNumTxt', COLOR.wrong)),
    ),
  ),
  type: 'Dialog',
}) {}
