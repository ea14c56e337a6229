/*
 * Builds the achievements page: seven tabs at the left, a panel that holds both the achievement
 * list and the medal showcase, and the hero with the level at the right. `achieveBox` joins the
 * parts, and the exported types are derived from what the builders return. So each `var` is a
 * typed member for the classes that fill the page, with no second list of names to keep up. List
 * rows and medals are described once as cells, and the drawing code fills them.
 */
import { list, type MembersOf } from '../../../engine/layout/description';
import type { Cell } from '../../../engine/list/list';
import type { GameNode } from '../../../engine/node';
import { pillButton } from '../../../kit/buttons';
import { box, creamPanel, MIDDLE, picture, SCROLLS } from '../../../kit/panels';
import { progressBar } from '../../../kit/progressBar';
import { rewardCell } from '../../../kit/rewards';
import { COLOR } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { goalButton } from '../goalButton';

/**
 * Tabs, rows and lists are measured from this panel, so a change here moves or resizes them as
 * well.
 */
const PAGE = { x: 232, y: 122, width: 698, height: 566 };
/**
 * 698 - 44 = 654 wide. The list is 14 wider and starts at 22, so it ends at 690, still within the
 * panel.
 */
const ROW = { width: PAGE.width - 44, height: 92 };
/**
 * Tabs stand 82 apart, which leaves 8 between them. Starting at x 30 they end at 216, 16 before
 * the panel.
 */
const TAB = { width: 186, height: 74 };

/** How long the bar is when everything in sight is finished. */
export const FINISHED_BAR = 360;

/**
 * The goal button and the pass icon are given the same position, so the drawing code has to show
 * at most one of them. The text wraps within 226 and thus ends at 326, just before the rewards at
 * 334.
 */
const row = () =>
  box(
    { ...ROW, mouseEnabled: true },
    picture('img/dialog/list_bg.png', { sizeGrid: '30,30,30,30', ...ROW }),
    picture('img/achieve/lingpai.png', { x: 52, y: 46, ...MIDDLE }),
    title({ var: 'scoreTxt', x: 52, y: 48, size: 24 }),
    label({ var: 'infoTxt', x: 100, y: 46, anchorY: 0.5, width: 226, size: 23, bold: true, wordWrap: true }),
    list({ var: 'propList', x: 334, y: 8, repeatX: 2, spaceX: 12, scaleX: 0.62, scaleY: 0.62 }, rewardCell()),
    goalButton(572, 46, 138),
    picture('img/achieve/pass.png', { var: 'passIcon', x: 572, y: 46, ...MIDDLE }),
  );

/**
 * Follows `row`: a `var` renamed there no longer compiles where the cells are drawn.
 */
export type AchievementCell = Cell<MembersOf<ReturnType<typeof row>>>;

/**
 * Five fit side by side: 5 * 122 and four gaps of 4 make 626 of the list's 648. The icon has no
 * picture until a medal is drawn into the cell.
 */
const medal = () =>
  box(
    { width: 122, height: 146, mouseEnabled: true },
    picture('', { var: 'icon', x: 61, y: 56, width: 96, height: 96, ...MIDDLE }),
    label({ var: 'nameTxt', x: 61, y: 112, anchorX: 0.5, size: 22 }),
    picture('img/common/checkbox_s.png', {
      var: 'selectIcon',
      x: 102,
      y: 18,
      width: 38,
      height: 38,
      ...MIDDLE,
    }),
  );

/** The tabs from above, in the order that children care for. */
const tab = <const B extends string, const N extends string, const P extends string>(
  place: number,
  nr: number,
  names: { btn: B; name: N; process: P },
  text: string,
  caption = '',
) =>
  box(
    { var: names.btn, name: `${nr}`, x: 30, y: PAGE.y + place * 82, ...TAB, mouseEnabled: true },
    picture('img/dialog/list_bg.png', { sizeGrid: '30,30,30,30', ...TAB }),
    picture('img/dialog/list_bg_s.png', { name: 'lightflag', sizeGrid: '30,30,30,30', ...TAB, visible: !nr }),
    label({ var: names.name, text, x: TAB.width / 2, y: 10, anchorX: 0.5, size: 25, bold: true }),
    label({
      var: names.process,
      text: caption,
      x: TAB.width / 2,
      y: 43,
      anchorX: 0.5,
      size: 22,
      color: COLOR.soft,
    }),
  );

/**
 * The first number is the place from the top, the second the category. They differ: category 4
 * stands third, at y 122 + 2 * 82 = 286. The second number must match the digit in the names,
 * because it is read back from the node as the chosen type. `as const` keeps a tuple, so the names
 * survive in the type of the page.
 */
const tabs = [
  tab(0, 0, { btn: 'tabBtn0', name: 'tabName0', process: 'processTxt0' }, '成就总览'),
  tab(1, 1, { btn: 'tabBtn1', name: 'tabName1', process: 'processTxt1' }, '角色成长'),
  tab(2, 4, { btn: 'tabBtn4', name: 'tabName4', process: 'processTxt4' }, '精灵培养'),
  tab(3, 3, { btn: 'tabBtn3', name: 'tabName3', process: 'processTxt3' }, '副本活动'),
  tab(4, 5, { btn: 'tabBtn5', name: 'tabName5', process: 'processTxt5' }, '能力培养'),
  tab(5, 2, { btn: 'tabBtn2', name: 'tabName2', process: 'processTxt2' }, '社交'),
  tab(6, 6, { btn: 'tabBtn6', name: 'tabName6', process: 'processTxt6' }, '我的勋章', '勋章设置'),
] as const;

/**
 * `expMask` is the part of the bar in sight; `AchievementsTab` sets its width between 1 and
 * `FINISHED_BAR`. The list below ends at 66 + 474 = 540 of the panel's 566.
 */
const finished = box(
  { var: 'bottombox' },
  progressBar({ maskVar: 'expMask', x: 202, y: 26, width: FINISHED_BAR, height: 24, fill: '#55c23a' }),
  label({ var: 'expTxt', x: 672, y: 38, anchorX: 1, anchorY: 0.5, size: 22, bold: true }),
  list(
    {
      var: 'allList',
      x: 22,
      y: 66,
      width: ROW.width + 14,
      height: PAGE.height - 92,
      repeatX: 1,
      spaceY: 6,
      ...SCROLLS,
    },
    row(),
  ),
);

/**
 * Hidden at first, in keeping with category 0 being open. The list ends at 66 + 404 = 470, which
 * leaves room for the button at y 516.
 */
const showcase = box(
  { var: 'allMedalBox', visible: false },
  label({ text: '选择要展示的勋章：', x: 202, y: 24, size: 22 }),
  list(
    {
      var: 'allMedalList',
      x: 30,
      y: 66,
      width: PAGE.width - 50,
      height: PAGE.height - 162,
      repeatX: 5,
      spaceX: 4,
      spaceY: 4,
      ...SCROLLS,
    },
    medal(),
  ),
  pillButton({ var: 'sureMedalBtn', text: '确定', tone: 'green', x: PAGE.width / 2, y: PAGE.height - 50 }),
);

/** Achievements by category, the medals, and the hero who has earned them. */
export const achieveBox = () =>
  box(
    { var: 'achieveBox' },
    ...tabs,
    creamPanel(
      PAGE,
      label({ var: 'titleLabel', text: '成就总览', x: 28, y: 22, size: 28, bold: true }),
      finished,
      showcase,
    ),
    box({ var: 'roleBox', x: 1112, y: 626 }),
    title({ text: '等级', x: 1066, y: 664, size: 28 }),
    title({ var: 'levelTxt', x: 1116, y: 664, anchorX: 0, size: 34 }),
  );

/**
 * What the page's classes need to know of the dialog: they get the whole dialog, but see only the
 * nodes declared in this box.
 */
export type AchievementsUI = GameNode & MembersOf<ReturnType<typeof achieveBox>>;
