/*
 * Lays out the top of the hub: the player's role at the left, what the player owns at the right,
 * the news below that, and a few buttons. Parts inside `own` have a negative x, because they are
 * measured from the right edge that `selfBox` stands for, so moving that one box moves them
 * together. `amount` returns three loose parts, which the stamina, the coins and the diamonds
 * spread into boxes of their own. `rewardHop` is a timeline apart from the tree and finds its
 * picture by `compId`.
 */
import { node, type TimelineDescription } from '../../../engine/layout/description';
import { avatar } from '../../../kit/avatar';
import { redDot } from '../../../kit/badges';
import { button } from '../../../kit/buttons';
import { box, picture } from '../../../kit/panels';
import { title } from '../../../kit/text';
import { medalRow } from '../../../widgets/medalRow';

/**
 * The outline of the light texts on this bar. The number of the level has its own, to suit its
 * orange disc.
 */
const EDGE = '#0b4a7a';
/** How long the bar of the experience is when the next level is reached. */
export const EXP_LENGTH = 198;

/** The player's role, with the medals that hang from it. The adventurer's medal is a button of its own. */
const roleBox = box(
  { var: 'roleBtn', x: 8, y: 8, width: 372, height: 92, mouseEnabled: true },
  box({ x: 166, y: 78, scaleX: 1.25, scaleY: 1.25 }, medalRow('medalList', 0, 0, 32)),
  picture('img/mainview/nameplate.png', { sizeGrid: '36,36,36,36', x: 6, y: 4, width: 362, height: 84 }),
  ...avatar({ face: 'photoFrame', x: 47, y: 46, size: 70 }),
  title({ var: 'userName', x: 100, y: 23, width: 190, size: 27, anchorX: 0, edge: EDGE, overflow: 'hidden' }),
  picture('img/mainview/exptrack.png', {
    sizeGrid: '8,9,8,9',
    x: 98,
    y: 40,
    width: EXP_LENGTH + 4,
    height: 20,
  }),
  picture('img/mainview/expbar.png', { var: 'expBar', sizeGrid: '6,7,6,7', x: 100, y: 42, height: 16 }),
  title({ var: 'expTxt', text: '0/9', x: 199, y: 49, size: 22, edge: EDGE }),
  title({ var: 'powerTxt', text: '战力值：0', x: 100, y: 75, size: 24, anchorX: 0, edge: EDGE }),
  node('Circle', { x: 74, y: 78, radius: 17, fillColor: '#ff9a1f', lineColor: '#ffffff', lineWidth: 3 }),
  title({ var: 'levelTxt', x: 74, y: 78, size: 22, edge: '#b5600a' }),
  button(
    '',
    { var: 'roleMedalIcon', x: 332, y: 46, width: 64, height: 64 },
    picture('', { var: 'medalIcon', width: 64, height: 64 }),
  ),
);

/** An amount in a dark pill, with its picture at the left. */
const amount = <const I extends string, const L extends string>(
  icon: I,
  label: L,
  skin: string,
  width: number,
) =>
  [
    picture('img/mainview/chip.png', { sizeGrid: '20,21,20,21', x: 8, y: 8, width: width - 8, height: 44 }),
    picture(skin, { var: icon, width: 60, height: 60, mouseEnabled: true }),
    title({ var: label, x: (width + 54) / 2, y: 30, size: 26, edge: EDGE }),
  ] as const;

/**
 * Runs from -632 to -472, which leaves 10 before the coins at -462. With a width of 160, `amount`
 * puts its label at (160 + 54) / 2 = 107, so the time at 108 hangs right under it. At y 66 that
 * time lies below the 60 that the box is high.
 */
const stamina = box(
  { var: 'aliveSp', x: -632, y: 12, width: 160, height: 60 },
  ...amount('aliveIcon', 'aliveTxt', 'img/common/alive.png', 160),
  box({ var: 'aliveTimeBox', x: 108, y: 66 }, title({ var: 'liveTimeTxt', size: 22, edge: EDGE })),
);

/**
 * Ties the picture in `onlineReward` to the target of `rewardHop`. Both must use the same number,
 * or the timeline has nothing to move.
 */
const REWARD_ICON = 1;

/**
 * Only the picture hops; the caption and the time stay where they are. The keyframes hold places
 * and not offsets: they begin and end at 0, which is where the picture rests as it has no y here.
 * A picture that is moved down needs other keyframes. The last of the six lies at 5 * 4 = 20, so a
 * hop takes 20 / 24 of a second.
 */
const onlineReward = box(
  { var: 'onLineReward', x: -746, y: 12, width: 96, height: 106, mouseEnabled: true },
  picture('img/mainview/online.png', {
    var: 'onlineRewardImg',
    compId: REWARD_ICON,
    x: 14,
    width: 68,
    height: 68,
  }),
  picture('img/mainview/txt_online.png', { x: 48, y: 50, width: 108, height: 33, anchorX: 0.5 }),
  title({ var: 'onLineTimeTxt', text: '00:30', x: 48, y: 90, size: 24, edge: EDGE }),
  redDot(80, 10),
);

/** Hops while the reward can be claimed. */
export const rewardHop: TimelineDescription = {
  name: 'ani1',
  id: 1,
  frameRate: 24,
  action: 0,
  nodes: [
    {
      target: REWARD_ICON,
      keyframes: {
        y: [0, -12, 0, -6, 0, 0].map((value, at) => ({ index: at * 4, value, tween: true })),
      },
    },
  ],
};

/** What the player owns, at the right edge: its x is that of the edge. */
const own = box(
  { var: 'selfBox', x: 1300 },
  button('img/mainview/search.png', { var: 'searchBtn', x: -806, y: 44, width: 72, height: 72 }),
  onlineReward,
  stamina,
  box(
    { var: 'coinBalance', x: -462, y: 12, width: 190, height: 60, mouseEnabled: true },
    ...amount('goldIcon', 'coinLabel', 'img/common/金币.png', 190),
  ),
  box(
    { var: 'diamondBalance', x: -264, y: 12, width: 172, height: 60 },
    ...amount('diamondIcon', 'diamondLabel', 'img/common/钻石.png', 172),
  ),
  button('img/mainview/setting.png', { var: 'settingBtn', x: -46, y: 44, width: 72, height: 72 }),
);

/**
 * `Messages` hides this while there is no headline, and a click on it folds the message box in or
 * out. The text begins at 52 and is fitted to 212, so it ends by 264 and leaves 10 of the 274. Its
 * `msgTxt` is the one of the view; the lines of the message list have another of that name.
 */
const news = box(
  { var: 'hornSp', switches: true, x: 1006, y: 88, width: 274, height: 44, mouseEnabled: true },
  picture('img/mainview/chip.png', { sizeGrid: '20,21,20,21', width: 274, height: 42 }),
  picture('img/mainview/horn.png', { x: 4, y: -2, width: 42, height: 42 }),
  title({ var: 'msgTxt', text: '公告', x: 52, y: 21, size: 25, anchorX: 0, edge: EDGE }),
);

/**
 * Some parts share a place and start hidden: the gift and the check-in both lie at 142, 146, so
 * they would cover each other if shown together.
 */
export const topBar = box(
  { var: 'topBar' },
  roleBox,
  own,
  // A hand from below would cover the news.
  button('img/mainview/gohome.png', { var: 'goHomeBtn', x: 1250, y: 50, visible: false, handFrom: 'left' }),
  news,
  button('img/mainview/share.png', { var: 'outshareIcon', x: 52, y: 146, width: 76, height: 76 }),
  button(
    'img/mainview/gift.png',
    { var: 'newbiegiftBtn', x: 142, y: 146, width: 76, height: 76, visible: false },
    redDot(68, 10),
  ),
  button(
    'img/mainview/checkin.png',
    { var: 'dakaBtn', x: 142, y: 146, width: 76, height: 76, visible: false },
    redDot(68, 10),
  ),
);
