/*
 * Describes the layout of the card war and makes a view class of it; each `var` names the member
 * by which other code reaches a node. `fighter` takes its names as literal types, so that one
 * function serves both sides and their members stay distinct. Order matters, as later nodes lie
 * over earlier ones: the mask covers fighters, sign and hand, but not the dealt cards, the top row
 * or the quiz. In the clock, a disc of radius 33 covers the middle of a pie of radius 44, which
 * leaves a ring 11 wide.
 */
import { node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { backButton, pillButton } from '../../../kit/buttons';
import { BACKDROP, backdrop, box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { title } from '../../../kit/text';

/**
 * Shared by the labels that show changing numbers: blood, seconds, rounds, energy and the count of
 * cards. It is spread first, so what a label sets after it wins.
 */
const NUMBER = { font: FONT.word, bold: true } as const;
/**
 * Fills the disc and the plate of the clock and also edges the texts on them, so these have to
 * change together.
 */
const NIGHT = '#3b1f70';

/** The pet of a player, on its own light, which burns while the player is waited for. */
const fighter = <const L extends string, const P extends string, const F extends string>(
  x: number,
  light: L,
  pet: P,
  fly: F,
) =>
  box(
    { x, y: 452 },
    picture('img/cardWar/game/light.png', { var: light, ...MIDDLE, visible: false }),
    box({ var: pet }),
    box({ y: -400 }, title({ ...NUMBER, var: fly, size: 72, edge: '#ffffff', visible: false })),
  );

/** The time of a turn: a ring that runs out around its seconds. */
const turnClock = box(
  { var: 'clockBox', x: 650, y: 58 },
  picture('img/cardWar/game/clock.png', MIDDLE),
  node('Pie', { var: 'timePie', y: -1, radius: 44, fillColor: '#6fe04a' }),
  node('Circle', { y: -1, radius: 33, fillColor: NIGHT }),
  title({ ...NUMBER, var: 'timeTxt', size: 38, edge: NIGHT }),
  picture('img/cardWar/game/swords.png', { var: 'restImg', y: -1, ...MIDDLE }),
  node('Rect', { x: -62, y: 57, width: 124, height: 30, radius: 15, fillColor: NIGHT }),
  title({ ...NUMBER, var: 'roundTxt', text: '第1回合', y: 72, size: 25, edge: NIGHT }),
);

/** What to do now, or whom to wait for. */
const sign = box(
  { var: 'waitBox', x: 650, y: 176, visible: false },
  picture('img/cardWar/game/self.png', {
    var: 'waitBg',
    sizeGrid: '40,42,42,42',
    width: 420,
    height: 84,
    scaleY: 0.72,
    ...MIDDLE,
  }),
  title({ var: 'waitTip', size: 30, edge: '#0a2540' }),
);

/**
 * The player's cards with their energy, the count of cards and the two buttons. The box itself
 * sits on the lower edge of the stage: 700 is just where it starts, and `CardWarGameView` moves it
 * at each resize. Its content therefore has negative y values. With the edge at 700, the button at
 * -74 lies at 626; with the edge at 760, it lies at 686. The buttons start hidden on their own, so
 * showing `handCardBox` doesn't show them.
 */
const hand = box(
  { var: 'bottomSp', y: 700 },
  box(
    { var: 'handCardBox', visible: false },
    picture('img/cardWar/game/energy.png', { x: 78, y: -78, ...MIDDLE }),
    title({ ...NUMBER, var: 'costTxt', x: 78, y: -78, size: 34, edge: '#134a94' }),
    picture('img/cardWar/home/cardBack.png', { x: 78, y: -214, width: 70, height: 98, ...MIDDLE }),
    title({ ...NUMBER, var: 'cardNumTxt', x: 78, y: -212, size: 34, edge: '#5f35b5' }),
    box({ var: 'handCardList' }),
    pillButton({
      var: 'outCardBtn',
      text: '出牌',
      x: 1196,
      y: -74,
      width: 176,
      height: 92,
      size: 42,
      visible: false,
      handFrom: 'above',
    }),
    pillButton({
      var: 'skipBtn',
      text: '跳过',
      tone: 'blue',
      x: 1196,
      y: -178,
      width: 150,
      height: 72,
      size: 32,
      visible: false,
    }),
  ),
);

/** The five cards that are dealt, two of which are thrown away. */
const deal = box(
  { var: 'cardBox', visible: false },
  title({ var: 'cardTipTxt', text: '请选择要弃掉的两张牌', x: 650, y: 171, size: 40, edge: NIGHT }),
  box({ var: 'dealtBox' }),
  pillButton({
    var: 'sureCardBtn',
    text: '弃牌',
    textVar: 'sureTxt',
    x: 650,
    y: 628,
    width: 240,
    height: 84,
    size: 38,
  }),
);

/** The ring of the card war: the player's side is at the left, the opponent's at the right. */
export class CardWarGameViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/cardWar/game/gamebg.jpg'),
    picture('img/cardWar/game/circle.png', { var: 'circleImg', x: 650, y: 310, ...MIDDLE, visible: false }),
    box(
      { var: 'fightersBox' },
      fighter(150, 'selfLight', 'selfPetBox', 'selfFlyHp'),
      fighter(1150, 'otherLight', 'otherPetBox', 'otherFlyHp'),
    ),
    box({ var: 'playedCardBox' }),
    sign,
    hand,
    node('Rect', {
      var: 'operateMask',
      ...BACKDROP,
      fillColor: '#1a0c3a',
      alpha: 0,
      mouseEnabled: true,
      visible: false,
    }),
    deal,
    box(
      { var: 'topSp' },
      box({ var: 'top_left' }, backButton(), box({ var: 'selfInfoBox', x: 96 })),
      turnClock,
      box(
        { var: 'top_right' },
        box({ var: 'otherInfoBox', x: -370 }),
        pillButton({
          var: 'addBtn',
          textVar: 'addTxt',
          text: '添加好友',
          tone: 'green',
          x: -92,
          y: 158,
          width: 150,
          height: 60,
          size: 25,
          visible: false,
        }),
      ),
    ),
    box({ var: 'quizBox' }),
    picture('img/cardWar/game/qishi.png', { var: 'tipsImg', x: 650, y: 300, ...MIDDLE, visible: false }),
  ),
) {}
