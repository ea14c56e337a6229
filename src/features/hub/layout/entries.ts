/*
 * Describes the bottom bar, the menu that folds out and the help buttons, as data from which the
 * hub's layout is built. Each `var` becomes a field of the hub, and `HubEntries` listens for taps
 * on the entries by these names. Positions count from a box that the code moves to an edge of the
 * window, hence the negative ones: the scene places the bottom boxes, and `Menu` places
 * `otherGroup` and the help buttons, which therefore have no place here.
 */
import type { TimelineDescription } from '../../../engine/layout/description';
import { lockSign, redDot } from '../../../kit/badges';
import { button } from '../../../kit/buttons';
import { ENTRY, entry, withName } from '../../../kit/entry';
import { box, creamPanel, picture } from '../../../kit/panels';
import { title } from '../../../kit/text';
import { taskStrip } from './tasks';

/**
 * A function, so that each entry gets a sign description of its own.
 */
const lock = () => lockSign(ENTRY - 12, ENTRY - 22);

/**
 * Ties the picture to `studyWave`, so both must use the same number. The wave ends after 20
 * frames; the alpha key at 72 changes nothing to be seen but stretches the round to 3 seconds at
 * 24 frames each.
 */
const STUDY_PICTURE = 2;

/** The book on the study button waves now and then. */
export const studyWave: TimelineDescription = {
  name: 'ani2',
  id: 2,
  frameRate: 24,
  action: 2,
  nodes: [
    {
      target: STUDY_PICTURE,
      keyframes: {
        rotation: [0, -12, 10, -8, 6, 0].map((value, at) => ({ index: at * 4, value, tween: true })),
        y: [44, 34, 44, 38, 44, 44].map((value, at) => ({ index: at * 4, value, tween: true })),
        alpha: [0, 72].map((index) => ({ index, value: 1 })),
      },
    },
  ],
};

/** Where learning starts: the biggest button, for children who can't read yet. */
const study = box(
  { var: 'bottomRight', x: 1300 },
  button(
    'img/dialog/yellowBtn.png',
    { var: 'categorySprite', sizeGrid: '30,36,36,36', x: -150, y: -60, width: 268, height: 96 },
    picture('img/mainview/study.png', {
      compId: STUDY_PICTURE,
      x: 52,
      y: 44,
      width: 84,
      height: 84,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
    title({ text: '开始学习', x: 172, y: 42, size: 38 }),
    picture('img/mainview/new.png', { var: 'newIcon', x: 214, y: -16 }),
  ),
  // The tip stands beside the button: above it stand the signs of the map.
  picture('img/common/studyTip.png', {
    var: 'studyTip',
    x: -288,
    y: -60,
    anchorX: 1,
    anchorY: 0.5,
    visible: false,
  }),
);

/** At the bottom edge, which is its y. */
export const bottomBar = box(
  { var: 'bottomSp', y: 700 },
  picture('img/mainview/bottom.png', {
    var: 'bottomImg',
    x: 650,
    y: 0,
    width: 1300,
    height: 62,
    anchorX: 0.5,
    anchorY: 1,
  }),
  box(
    { var: 'bottomLeft' },
    entry('mallBtn', 'mall', '商城', { x: 64, y: -66 }),
    entry('worldBossBtn', 'boss', '挑战BOSS', { x: 176, y: -66 }, lock(), redDot(78, 12)),
    entry('houseBtn', 'house', '小屋', { x: 288, y: -66 }),
    taskStrip,
  ),
  study,
);

/**
 * The columns stand at 152, 272, 392 and 512. `Menu` puts the folded group 80 before the window's
 * right edge: the button's centre at 34 is then 46 inside, and the panel, which begins at 84, is
 * just outside.
 */
const COLUMN = 120;

/** Eight more ways that fold out from the right edge. Only `menuBtn` shows when it is folded. */
export const menu = box(
  { var: 'otherGroup', width: 575, height: 272 },
  creamPanel({
    x: 84,
    y: 0,
    width: 600,
    height: 292,
    mouseEnabled: true,
  }),
  entry('bagBtn', 'bag', '背包', { x: 152, y: 64 }),
  entry('magicBtn', 'cards', '单词卡', { x: 152 + COLUMN, y: 64 }),
  entry('studentTestBtn', 'test', '测试', { x: 152 + 2 * COLUMN, y: 64 }),
  entry('videoBtn', 'record', '学情', { x: 152 + 3 * COLUMN, y: 64 }),
  entry('rankingBtn', 'ranking', '排名', { x: 152, y: 188 }, lock()),
  entry('fingerBtn', 'typing', '指法', { x: 152 + COLUMN, y: 188 }, lock()),
  entry('friendBtn', 'friend', '好友', { x: 152 + 2 * COLUMN, y: 188 }, redDot(78, 12, 'newMsgPoint')),
  entry('sharegiftBtn', 'share', '邀请有礼', { x: 152 + 3 * COLUMN, y: 188 }),
  box(
    { x: 34, y: 34 },
    picture('img/mainview/menu.png', {
      var: 'menuBtn',
      width: 68,
      height: 68,
      hitArea: withName(68, 24),
      anchorX: 0.5,
      anchorY: 0.5,
      mouseEnabled: true,
    }),
    title({ text: '菜单', y: 44, size: 25, edge: '#8a4f1d' }),
    redDot(24, -26, 'menuNews'),
  ),
);

/** Help from people, below the menu. */
export const help = box(
  {},
  button('img/mainview/service.png', { var: 'kefuBtn', width: 64, height: 64 }),
  button('img/mainview/about.png', { var: 'aboutBtn', width: 64, height: 64 }),
);
