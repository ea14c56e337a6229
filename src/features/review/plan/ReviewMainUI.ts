/*
 * Lays out the screen of the review plan: three books at the left, the prize machine with two draw
 * buttons in the middle, and a column with three chests at the right. Some node names are data:
 * `ReviewMain` reads a draw button's name as its price, and `Chests` reads a chest's name as the
 * tickets it needs, so the helpers make name and visible text from one number. The badges and the
 * egg start hidden, and the boxes for machine and egg stay empty until `ReviewMain` puts its
 * figures in.
 */
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import type { Side } from '../../../engine/node';
import { purseWith } from '../../../kit/amounts';
import { button } from '../../../kit/buttons';
import { withName } from '../../../kit/entry';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { bubbleAbove } from '../../../kit/speech';
import { TONE, type Tone } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';

/**
 * One picture stands for the ticket in the draw buttons, the hint about earning tickets and the
 * purse, so that the player knows it again.
 */
const TICKET = 'img/common/jiguangcaokongqi.png';

/**
 * The books stand 185 apart (204, 389, 574), so this height leaves a gap of 9 between them. A
 * higher book would need new places for the others.
 */
const BOOK = { width: 372, height: 176 };

/** A book to review from, with a red badge where something waits in it. */
const book = <
  const V extends string,
  const P extends string | undefined = undefined,
  const N extends string | undefined = undefined,
>(
  names: { button: V; badge?: P; count?: N },
  text: string,
  icon: string,
  y: number,
) =>
  button(
    'img/review/book_bg.png',
    { var: names.button, x: 216, y, ...BOOK, sizeGrid: '44,44,56,44' },
    picture(icon, { x: 92, y: 82, ...MIDDLE, width: 128, height: 128 }),
    title({ text, x: 252, y: 84, size: 44 }),
    box(
      { var: names.badge, x: 350, y: 18, visible: false },
      picture('img/review/badge.png', MIDDLE),
      title({ var: names.count, y: -1, size: 26, edge: '#a8211a' }),
    ),
  );

/** The name of a button is how many tickets its draw takes. */
const draw = <const V extends string, const W extends string, const C extends string>(
  names: { button: V; text: W; cost: C },
  tickets: number,
  text: string,
  tone: Tone,
  x: number,
  handFrom: Side,
) =>
  button(
    TONE[tone].skin,
    {
      var: names.button,
      name: `${tickets}`,
      x,
      y: 618,
      sizeGrid: '30,36,36,36',
      width: 220,
      height: 104,
      handFrom,
    },
    title({ var: names.text, text, x: 110, y: 34, size: 34, edge: TONE[tone].edge }),
    picture(TICKET, { x: 36, y: 74, ...MIDDLE, width: 38, height: 34 }),
    title({ var: names.cost, text: `消耗：${tickets}`, x: 114, y: 74, size: 26, edge: TONE[tone].edge }),
  );

/** How high the column is when its last chest is reached. */
export const COLUMN = 354;
/**
 * The lower end of the bar. The bar is anchored there with `anchorY: 1` and starts without height,
 * so that it grows upward when `ReviewMain` sets its height. Full, it reaches 560 - 354 = 206. The
 * frame around it runs from 184 to 572, a little beyond both ends.
 */
const FOOT = 560;
/**
 * The middle of the column, from which its parts are measured: the frame spans 1050 to 1114 and
 * the bar 1060 to 1104, so 10 stay free at either side. The chests are centred 92 further right,
 * with their left edge at 1120, just clear of the frame.
 */
const COLUMN_X = 1082;

/** The name of a chest is how many tickets were spent by then; the mark beside it counts draws. */
const chest = <const V extends string>(name: V, tickets: number, skin: string) => {
  // The same scale by which `ReviewMain` fills the bar, so the bar's top reaches a chest's height
  // just when its tickets are spent: 300 gives 560 - 106.2 = 453.8, 600 gives 347.6 and 1000 gives
  // 206. The 1000 has to stay equal to `FULL` there, or bar and chests drift apart.
  const y = FOOT - (COLUMN * tickets) / 1000;
  // A single draw takes 10 tickets, so 300 tickets are marked as 30 draws. Mark and chest are
  // returned side by side, without a box around them, and are spread into the screen; both
  // therefore use screen coordinates.
  return [
    title({ text: `${tickets / 10}`, x: COLUMN_X, y, size: 27 }),
    box(
      {
        var: name,
        name: `${tickets}`,
        x: COLUMN_X + 92,
        y,
        width: 108,
        height: 100,
        ...MIDDLE,
        mouseEnabled: true,
      },
      picture('img/review/light.png', { name: 'light', x: 54, y: 50, ...MIDDLE }),
      picture(skin, { x: 54, y: 50, ...MIDDLE }),
    ),
  ] as const;
};

/** All that there is to review, and the prize machine that takes its tickets. */
export class ReviewMainUI extends layout(
  box(
    SCREEN,
    backdrop('img/review/bg.jpg'),
    book(
      { button: 'reviewBtn', badge: 'reviewPoint', count: 'reviewNumTxt' },
      '复习本',
      'img/review/book_review.png',
      204,
    ),
    book(
      { button: 'wrongBtn', badge: 'wrongPoint', count: 'wrongNumTxt' },
      '错词本',
      'img/review/book_wrong.png',
      389,
    ),
    book({ button: 'collectBtn' }, '收藏本', 'img/review/book_collect.png', 574),
    box(
      { x: 700, y: 148 },
      picture('img/review/banner.png', { ...MIDDLE }),
      title({ text: '10连抽必得进化戒指', x: -18, y: -3, size: 27 }),
      picture('img/common/ring.png', { x: 152, y: -3, ...MIDDLE, width: 44, height: 44 }),
    ),
    box({ var: 'machineBox', x: 700, y: 548 }),
    draw({ button: 'drawBtn1', text: 'drawTxt1', cost: 'costTxt1' }, 10, '抽1次', 'green', 580, 'left'),
    draw(
      { button: 'drawBtn10', text: 'drawTxt10', cost: 'costTxt10' },
      100,
      '10连抽',
      'orange',
      820,
      'right',
    ),
    button(
      'img/review/prizes.png',
      { var: 'rewardShow', x: 940, y: 220, hitArea: withName(92, 34) },
      title({ text: '奖励预览', x: 46, y: 108, size: 30 }),
    ),
    node('Rect', {
      x: COLUMN_X - 32,
      y: FOOT - COLUMN - 22,
      width: 64,
      height: COLUMN + 34,
      radius: 32,
      fillColor: '#fffaf0',
      lineColor: '#c57d33',
      lineWidth: 5,
    }),
    node('Rect', {
      var: 'powerBar',
      x: COLUMN_X - 22,
      y: FOOT,
      anchorY: 1,
      width: 44,
      height: 0,
      radius: 22,
      fillColor: '#ff9a1f',
    }),
    ...chest('reward300', 300, 'img/review/chest300.png'),
    ...chest('reward600', 600, 'img/review/chest600.png'),
    ...chest('reward1000', 1000, 'img/review/chest1000.png'),
    box(
      { x: COLUMN_X, y: 624 },
      picture('img/review/drawn.png', { ...MIDDLE }),
      title({ var: 'numTxt', text: '0', y: -4, size: 30 }),
      title({ text: '已抽次数', y: 52, size: 30 }),
    ),
    box(
      { var: 'ticketTip', x: 590, y: 330 },
      bubbleAbove({ width: 380, height: 146 }),
      picture('img/review/book_review.png', { x: 14, y: -110, ...MIDDLE, width: 52, height: 52 }),
      picture('img/dialog/next.png', { x: 82, y: -110, ...MIDDLE, width: 36, height: 36 }),
      picture(TICKET, { x: 150, y: -110, ...MIDDLE, width: 52, height: 52 }),
      label({ text: '复习单词可以增加抽奖券哦！', x: 82, y: -68, ...MIDDLE, size: 24, bold: true }),
    ),
    box({ var: 'eggBox', x: 700, y: 400, visible: false }),
    box(
      { var: 'topsp' },
      wayBack('复习规划', 'titleImg', 300),
      box(
        { var: 'top_right' },
        ...purseWith(TICKET),
        button('img/common/问题.png', { var: 'helpBtn', x: -46, y: 42 }),
      ),
    ),
  ),
) {}
