/*
 * Describes the screen on which a unit's words are learnt, as a tree without behaviour. Two boxes
 * share one background: readBox, where the word is said and its meaning chosen, and learnBox,
 * which starts hidden and holds the word's card with the buttons that lead on. The top bar stands
 * outside both, so switching between them leaves the stars and numbers in place.
 */
import { list, node } from '../../../engine/layout/description';
import { layout, viewLayout } from '../../../engine/layout/layout';
import { button, pillButton } from '../../../kit/buttons';
import { backdrop, box, creamPanel, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';
import { countdownRing } from '../../../widgets/countdownRing';
import { LEFT, wordCard } from '../../wordDetail/panel/cardParts';

/**
 * The middle of this card is x 650 (30 + 1240 / 2), where the word, the sound row and the answer
 * button stand; they must move with it.
 */
const CARD = { x: 30, y: 96, width: 1240, height: 572 };
/**
 * Two columns and a gap of 20 take 1180, so the list from x 60 ends at 1240, 30 inside the card on
 * both sides. Two rows end at 390 + 112 + 18 + 112 = 632, above the card's foot at 668.
 */
const OPTION = { width: 580, height: 112 };

const option = () =>
  box(
    OPTION,
    picture('img/myword/itembg_n.png', { var: 'bg', sizeGrid: '30,30,36,30', ...OPTION }),
    label({
      var: 'optionTxt',
      x: 24,
      y: 4,
      width: OPTION.width - 48,
      height: OPTION.height - 16,
      align: 'center',
      valign: 'middle',
      wordWrap: true,
      bold: true,
    }),
  );

const symbols = { anchorY: 0.5, size: 34, font: FONT.word };
const SOUND = { width: 64, height: 64 };

/** The player says what the word means, then chooses it. */
const recall = box(
  { var: 'readBox' },
  creamPanel({ var: 'areaBg', ...CARD, mouseEnabled: true }),
  label({ var: 'readWordTxt', x: 650, y: 186, ...MIDDLE, size: 104, font: FONT.word, bold: true }),
  node(
    'HBox',
    { x: 650, y: 252, anchorX: 0.5, space: 14, centers: true },
    button('img/newWordGame/sound.png', { var: 'ukSound', ...SOUND }),
    label({ var: 'ukReadTxt', ...symbols }),
    box({ width: 50, height: 1 }),
    button('img/newWordGame/sound.png', { var: 'usSound', ...SOUND }),
    label({ var: 'usReadTxt', ...symbols }),
  ),
  label({
    var: 'tipTxt',
    text: '请把英文发音和中文解释说出来',
    x: 650,
    y: 350,
    ...MIDDLE,
    size: 30,
    color: COLOR.soft,
  }),
  box(
    { var: 'tickBox', x: 650, y: 508, mouseThrough: true },
    box({ var: 'petBox', x: -300, y: 124 }),
    pillButton({ var: 'answerBtn', text: '开始作答', width: 340, height: 104, size: 44 }),
    box({ var: 'ringPlace', x: 252, scale: 1.2 }),
  ),
  list({ var: 'answerList', x: 60, y: 390, repeatX: 2, spaceX: 20, spaceY: 18 }, option()),
);

/**
 * The value stands 30 right of the plate's middle, past the caption: at 140 on a plate of 220, at
 * 178 on one of 296.
 */
const numbers = <const V extends string>(name: V, text: string, x: number, width: number) =>
  box(
    { x, y: 21 },
    node('Rect', { width, height: 42, radius: 21, fillColor: '#0b3f6e', alpha: 0.62 }),
    title({ text, x: 38, y: 21, size: 24, edge: '#0b3f6e' }),
    title({ var: name, x: (width + 60) / 2, y: 21, size: 24, edge: '#0b3f6e' }),
  );

/**
 * At y 42 the stars are level with the middle of the number plates, which begin at 21 and are 42
 * high.
 */
const star = <const V extends string>(name: V, x: number) =>
  picture('img/myword/star_g.png', { var: name, x, y: 42, ...MIDDLE, width: 36, height: 36 });

/**
 * Spread last into both buttons, so a key added here overrides the button's own.
 */
const NEXT = { text: '', y: 594, height: 72, size: 28 };

/** The seconds in which the word can be recalled. */
export class RecallRing extends viewLayout(countdownRing({ x: 0, y: 0 })) {}

/** A unit is learnt word by word: recalled first, then looked at. */
export class WordLearnViewUI extends layout(
  box(
    SCREEN,
    backdrop('img/myword/Background.png'),
    recall,
    box(
      { var: 'learnBox', visible: false },
      ...wordCard(CARD.height),
      label({ var: 'learnWordTxt', x: LEFT, y: 134, size: 60, font: FONT.word, bold: true }),
      label({ var: 'usSymbolTxt', x: LEFT + 78, y: 262, anchorY: 0.5, size: 32, font: FONT.word }),
      pillButton({ var: 'getWrongBtn', textVar: 'greenBtnLabel', tone: 'blue', x: 425, width: 300, ...NEXT }),
      pillButton({ var: 'continueBtn', textVar: 'continueLabel', x: 840, width: 370, ...NEXT }),
    ),
    box(
      { var: 'topsp' },
      wayBack('同步回想页', 'titleTxt', 260),
      box(
        { var: 'top_right' },
        star('star1', -680),
        star('star2', -640),
        star('star3', -600),
        numbers('newLearnTxt', '新学', -560, 220),
        numbers('timeTxt', '专注', -320, 296),
      ),
    ),
  ),
) {}
