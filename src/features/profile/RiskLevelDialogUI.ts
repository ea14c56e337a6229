import { list } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { purseWith } from '../../kit/amounts';
import { button, pillButton } from '../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { progressBar } from '../../kit/progressBar';
import { TONE } from '../../kit/style';
import { label, title } from '../../kit/text';
import { wayBack } from '../../kit/topBar';

const EDGE = '#4a2a8f';

/** How long the bar is when the next level can be had. */
export const BAR = 450;
const BAR_X = 650 - BAR / 2;
const BAR_Y = 494;

/** The steps of the podium. */
const STEP = { width: 276, height: 380 };
/** The player's medal stands highest and nearest. */
export const IN_FRONT = { medal: { y: 146, scale: 1.3 }, name: { y: 328, scale: 1 } };
export const BESIDE = { medal: { y: 222, scale: 0.86 }, name: { y: 352, scale: 0.88 } };

const medal = () =>
  box(
    STEP,
    box(
      { var: 'medalBox', x: STEP.width / 2 },
      picture('img/achieve/glow.png', { var: 'glow', ...MIDDLE }),
      picture('', { var: 'medalImg', ...MIDDLE }),
    ),
    box(
      { var: 'nameBox', x: STEP.width / 2 },
      picture('img/achieve/name.png', MIDDLE),
      title({ var: 'titleTxt', y: -3, size: 27, edge: '#175bb0' }),
    ),
  );

/** Where the button of the privileges lies, and where once there is nothing to rise to below it. */
export const PRIVILEGES_Y = { usual: 534, highest: 606 };

const CARD = { width: 284, height: 116 };
const [CARDS, GAP] = [3, 12];

const privilege = () =>
  box(
    CARD,
    picture('img/achieve/item.png', { ...CARD }),
    picture('', { var: 'medalImg', x: 43, y: 55, ...MIDDLE, width: 60, height: 60 }),
    label({ var: 'vipTxt', x: 79, y: 55, anchorY: 0.5, size: 22, leading: 5, bold: true }),
  );

/** The hall of medals: the player's own in the middle, the way to the next one below it. */
export class RiskLevelDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/achieve/Background.jpg'),
    picture('img/achieve/stand.png', { var: 'preStand', x: 375, y: 418, ...MIDDLE }),
    picture('img/achieve/stand.png', { var: 'nextStand', x: 925, y: 418, ...MIDDLE }),
    picture('img/achieve/podium.png', { x: 650, y: 402, ...MIDDLE }),
    list({ var: 'medalList', x: 650 - 1.5 * STEP.width, y: 70, repeatX: 3 }, medal()),
    button('img/achieve/before.png', { var: 'preBtn', x: 130, y: 262 }),
    button('img/achieve/after.png', { var: 'nextBtn', x: 1170, y: 262 }),
    box(
      { var: 'expBar', x: BAR_X, y: BAR_Y },
      progressBar({ maskVar: 'expMask', width: BAR, height: 30, fill: '#ffb52e', track: '#3b2172' }),
      picture('img/achieve/marker.png', { var: 'posFlag', y: 6, anchorX: 0.5, anchorY: 1 }),
    ),
    title({
      var: 'currentExpTxt',
      text: '0',
      x: BAR_X - 14,
      y: BAR_Y + 15,
      anchorX: 1,
      size: 28,
      edge: EDGE,
    }),
    title({ var: 'totalExpTxt', x: BAR_X + BAR + 14, y: BAR_Y + 15, anchorX: 0, size: 28, edge: EDGE }),
    title({ var: 'noVipTxt', text: '提升等级，就能解锁每周特权！', x: 480, y: 612, size: 28, edge: EDGE }),
    list(
      {
        // As wide as whole cards, so that none is cut before it is moved.
        var: 'vipList',
        x: 24,
        y: 554,
        width: CARDS * (CARD.width + GAP) - GAP,
        height: CARD.height,
        repeatY: 1,
        spaceX: GAP,
        hScrollBarSkin: 'img/common/vscroll.png',
      },
      privilege(),
    ),
    picture('img/achieve/mimaxiang.png', { x: 962, y: 600, ...MIDDLE }),
    button(
      'img/achieve/hadvip.png',
      { var: 'hadVipBtn', x: 1156, y: PRIVILEGES_Y.usual },
      title({ text: '已有特权', x: 136, y: 32, size: 30, edge: TONE.blue.edge }),
    ),
    pillButton({
      var: 'lvUpBtn',
      text: '提升等级',
      tone: 'green',
      x: 1156,
      y: 628,
      width: 256,
      height: 88,
      size: 38,
    }),
    box(
      { var: 'topSp' },
      wayBack('冒险等级', 'titleTxt', 300),
      box({ var: 'top_right' }, box({ x: 76 }, ...purseWith('img/achieve/coin.png'))),
    ),
  ),
) {}
