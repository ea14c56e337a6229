/*
 * Describes the scrolling page of the personal centre as blocks stacked from top to bottom:
 * header, figures, week chart, goals and service. Small builders make the parts that repeat, and
 * their var names become the members that ProfileTab and WeekChart fill. The bar lengths and the
 * chart's measures are exported, because the code that moves markers and dots must reckon with the
 * same numbers as the layout.
 */
import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { courseNames } from '../../../core/tables/courseNames';
import { type Description, list, node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { avatar } from '../../../kit/avatar';
import { button, pillButton } from '../../../kit/buttons';
import { box, picture, SCROLLS } from '../../../kit/panels';
import { progressBar } from '../../../kit/progressBar';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { PAGE } from './NewSettingDialogUI';

const { width } = PAGE;
/**
 * Between the figures this is used by name, but the y of each block is written out with the same
 * gap in it: 234 is 218 + 16, and 514 is 234 + 264 + 16. A new gap or a new block height means
 * that all y values below must be reckoned again.
 */
const GAP = 16;

/** From one day of the chart to the next, and its height from 0 to 120 minutes. */
export const CHART = { step: 156, height: 360 };
/** How long the bar of a goal is, and the one of the experience. */
export const GOAL_BAR = 745;
/**
 * ProfileTab scales the experience to this length, and the header places the text and the help
 * button by it.
 */
export const EXP_BAR = 260;

/**
 * The width falls back to that of the page; only the figures pass a smaller one.
 */
const ground = (height: number, fillColor: string, wide = width) =>
  node('Rect', { width: wide, height, radius: 28, fillColor });

/**
 * The text is anchored in its middle and put at 42, 18, half of the 84 by 36 plate, so it stays
 * centred whatever its length.
 */
const tag = (text: string, x: number, y: number) =>
  box(
    { x, y },
    node('Rect', { width: 84, height: 36, radius: 18, fillColor: '#5cb6ec' }),
    label({ text, x: 42, y: 18, anchorX: 0.5, anchorY: 0.5, size: 22, color: COLOR.white, bold: true }),
  );

/**
 * Positions in the experience row follow from EXP_BAR: the bar starts at 104, its text is centred
 * at 104 + 130 = 234, and the help button stands 44 behind the end, at 408.
 */
const header = box(
  { width, height: 218 },
  ground(218, '#dff4ff'),
  ...avatar({ x: 108, y: 92, size: 112 }),
  button('img/setting/edit.png', { var: 'changeHeadBtn', x: 108, y: 176 }),
  node(
    'HBox',
    { x: 214, y: 18, height: 60, space: 18, centers: true },
    label({ var: 'accountNameTxt', size: 38, font: FONT.title }),
    button('img/setting/edit.png', { var: 'changeNameBtn' }),
  ),
  box(
    { x: 214, y: 94 },
    title({ text: 'Lv.', size: 26, x: 0, y: 18, anchorX: 0 }),
    title({ var: 'levelTxt', size: 32, x: 40, y: 17, anchorX: 0 }),
    progressBar({
      maskVar: 'expMask',
      x: 104,
      y: 2,
      width: EXP_BAR,
      height: 34,
      fill: '#ffb52e',
      track: '#7fa9c4',
    }),
    title({ var: 'currentExpTxt', size: 24, x: 104 + EXP_BAR / 2, y: 19, edge: '#4d7390' }),
    button('img/setting/help.png', { var: 'expMsgIcon', x: 104 + EXP_BAR + 44, y: 19 }),
  ),
  tag('ID', 214, 158),
  label({ var: 'IdTxt', x: 312, y: 161 }),
  tag('称号', 690, 30),
  label({ var: 'roletitleTxt', x: 788, y: 32, bold: true }),
  tag('手机号', 690, 90),
  label({ var: 'phoneTxt', x: 788, y: 93 }),
  pillButton({ var: 'bindPhone', text: '绑定', tone: 'green', width: 120, size: 28, x: 1086, y: 110 }),
  pillButton({
    var: 'subjectBtn',
    text: '订阅学习周报',
    textVar: 'reportTxt',
    tone: 'orange',
    width: 260,
    size: 28,
    x: 822,
    y: 176,
  }),
);

/**
 * V keeps the exact var name in the type instead of a plain string, so that the finished view has
 * a member of that name.
 */
interface Figure<V extends string> {
  name: string;
  icon: string;
  textVar: V;
  fill: string;
}

/** A number that the player can be proud of. */
const figure =
  (wide: number, high: number, size: number) =>
  <const V extends string>({ name, icon, textVar, fill }: Figure<V>, ...more: readonly Description[]) =>
    [
      ground(high, fill, wide),
      picture(`img/setting/${icon}.png`, { x: 54, y: high / 2, anchorX: 0.5, anchorY: 0.5 }),
      label({ text: name, x: 104, y: 22, size: 22, color: COLOR.soft }),
      label({ var: textVar, text: '0', x: 104, y: high - size - 30, size, font: FONT.title }),
      ...more,
    ] as const;

/**
 * Both widths share out what the gaps leave: (1172 - 32) / 3 = 380 for three in a row, and (1172 -
 * 48) / 4 = 281 for four.
 */
const large = figure((width - 2 * GAP) / 3, 132, 31);
const small = figure((width - 3 * GAP) / 4, 116, 32);
/**
 * One step is a card and its gap: (1172 + 16) / 3 = 396, which is 380 + 16. The size is given as
 * well, since the middle card is a button as a whole.
 */
const third = (at: number) => ({
  x: at * ((width + GAP) / 3),
  y: 0,
  width: (width - 2 * GAP) / 3,
  height: 132,
});
/**
 * The step is 297, which is 281 + 16, and y is the height of the first row and a gap, 132 + 16.
 */
const fourth = (at: number) => ({ x: at * ((width + GAP) / 4), y: 148 });

/**
 * The height of 264 is made up of both rows and the gap between them, 132 + 16 + 116. The titles
 * that name a word mode are taken from wordModes, so they follow a renamed mode.
 */
const figures = box(
  { y: 234, width, height: 264 },
  box(third(0), ...large({ name: '通关进度', icon: 'level', textVar: 'wordLevelTxt', fill: '#e2f8d0' })),
  box(
    { var: 'wordCountBox', ...third(1) },
    ...large({
      name: `当前词汇量(${wordModes[WordMode.Compose].title})`,
      icon: 'words',
      textVar: 'wordNumTxt',
      fill: '#ffe3ee',
    }),
    picture('img/dialog/next.png', { x: 340, y: 66, anchorX: 0.5, anchorY: 0.5 }),
  ),
  box(third(2), ...large({ name: '累计学习时长', icon: 'time', textVar: 'studyTimeTxt', fill: '#fff0c9' })),
  box(
    fourth(0),
    ...small({
      name: `${wordModes[WordMode.Dictation].title}词汇量`,
      icon: 'spelling',
      textVar: 'spellCountTxt',
      fill: '#ece4ff',
    }),
  ),
  box(fourth(1), ...small({ name: '累计开口', icon: 'reading', textVar: 'readTimeTxt', fill: '#dff4ff' })),
  box(fourth(2), ...small({ name: '连续打卡', icon: 'days', textVar: 'seriesDayTxt', fill: '#e2f8d0' })),
  box(fourth(3), ...small({ name: '卡片收集', icon: 'cards', textVar: 'monsterRateTxt', fill: '#ffe6d6' })),
);

/**
 * Gives back a plain array, which the blocks spread among their own children. The second text
 * starts at a fixed 216, so a longer heading would run into it.
 */
const heading = (icon: string, text: string, more = '') => [
  picture(`img/setting/${icon}.png`, { x: 20, y: 14, width: 56, height: 56 }),
  label({ text, x: 90, y: 22, size: 30, font: FONT.title }),
  label({ text: more, x: 216, y: 26, size: 24, color: COLOR.soft }),
];

/** Where the first day stands at 120 minutes. */
const ORIGIN = { x: 104, y: 112 };

/**
 * Scale, grid, dots and dates are separate parts that must agree on ORIGIN and CHART. The grid
 * lines are 60 apart, one for every 20 minutes, and the first one, 2 high at y 121, has its middle
 * at 122. A dot at 120 minutes has its middle there too: 112 + 10. The lists set a gap and not a
 * step, so each subtracts its own cell: 60 - 30 for the scale, 156 - 30 for the dots, 156 - 100
 * for the dates. The dates start 35 further left, which centres the first one at 119, right below
 * its dot.
 */
const chart = node(
  'Box',
  { var: 'timeTableBox', y: 514, width, height: 600, mouseEnabled: true },
  ground(600, '#fff6e0'),
  ...heading('chart', '学习时长', '（本周）'),
  ...[0, 1, 2, 3, 4, 5, 6].map((row) =>
    node('Rect', {
      x: ORIGIN.x - 14,
      y: ORIGIN.y + 9 + (row * CHART.height) / 6,
      width: 1040,
      height: 2,
      fillColor: row === 6 ? '#d9a457' : '#f2dcb2',
    }),
  ),
  list(
    { var: 'countList', x: 20, y: ORIGIN.y - 5, repeatX: 1, repeatY: 7, spaceY: CHART.height / 6 - 30 },
    box(
      { width: 60, height: 30 },
      label({ var: 'countTxt', width: 60, align: 'right', size: 22, color: COLOR.soft }),
    ),
  ),
  node('Sprite', { var: 'lineSp', ...ORIGIN }),
  list(
    { var: 'informationList', ...ORIGIN, repeatX: 7, repeatY: 1, spaceX: CHART.step - 30 },
    box(
      { width: 30, height: CHART.height + 20 },
      picture('img/setting/point.png', {
        var: 'wrongImg',
        hitArea: { x: -25, y: -30, width: 80, height: 80 },
      }),
    ),
  ),
  list(
    { var: 'dateList', x: ORIGIN.x - 35, y: 498, repeatX: 7, repeatY: 1, spaceX: CHART.step - 100 },
    box(
      { width: 100, height: 30 },
      label({ var: 'dayTxt', width: 100, align: 'center', size: 22, color: COLOR.soft }),
    ),
  ),
  node(
    'HBox',
    { x: width / 2, y: 546, anchorX: 0.5, space: 6 },
    label({ text: '本周累计学习时长：' }),
    label({ var: 'totalTimeTxt', text: '0', bold: true, color: '#e0781a' }),
    label({ text: '分钟' }),
  ),
  box(
    { var: 'timeTip', visible: false },
    picture('img/setting/tip.png', { sizeGrid: '24,24,20,24', x: -120, y: -96, width: 240, height: 92 }),
    label({ var: 'dateTxt', x: 0, y: -88, anchorX: 0.5, size: 22, color: '#ffe7b8' }),
    label({ var: 'timeTxt', x: 0, y: -56, anchorX: 0.5, size: 22, color: COLOR.white, bold: true }),
  ),
);

/**
 * The three type parameters carry the exact var names, so that each row adds its own typed members
 * to the view.
 */
interface Goal<T extends string, P extends string, M extends string> {
  text: string;
  goal: string;
  countVar: T;
  markerVar: P;
  fillVar: M;
  fill: string;
}

/**
 * Rows are 88 apart, from 128 to 392. The marker and the fill lie in the same inner box and both
 * start at its left edge, so one number serves as the x of the marker and the width of the fill.
 * Picture and count hang above the marker's origin, which leaves the bar itself uncovered.
 */
const goal = <const T extends string, const P extends string, const M extends string>(
  at: number,
  { text, goal, countVar, markerVar, fillVar, fill }: Goal<T, P, M>,
) =>
  box(
    { x: 28, y: 128 + at * 88 },
    label({ text, y: -4, bold: true }),
    box(
      { x: 148 },
      progressBar({ maskVar: fillVar, width: GOAL_BAR, height: 24, fill }),
      box(
        { var: markerVar, y: -2 },
        picture('img/setting/marker.png', { anchorX: 0.5, anchorY: 1 }),
        title({ var: countVar, text: '0', size: 23, x: 0, y: -32 }),
      ),
    ),
    label({ text: goal, x: 918, y: -4, size: 22, color: COLOR.soft }),
  );

/**
 * The numbers in the goal texts are only words here; ProfileTab divides by its own 2500, 18, 44
 * and 79.
 */
const goals = box(
  { y: 1130, width, height: 440 },
  ground(440, '#f2fbe8'),
  ...heading('goals', '当前进度'),
  goal(0, {
    text: '单词记忆',
    goal: '中考词汇量/2500个',
    countVar: 'currentWordTxt',
    markerVar: 'wordPos',
    fillVar: 'wordNumMask',
    fill: '#6cc644',
  }),
  goal(1, {
    text: '指法学习',
    goal: `${courseNames.typing}/18个`,
    countVar: 'currGrammarTxt',
    markerVar: 'grammarPos',
    fillVar: 'finerMask',
    fill: '#4aa8f0',
  }),
  goal(2, {
    text: '音标学习',
    goal: '音标掌握/44个',
    countVar: 'currYbTxt',
    markerVar: 'yinbiaoPos',
    fillVar: 'yinbiaoMask',
    fill: '#a57af0',
  }),
  goal(3, {
    text: '拼读学习',
    goal: `${courseNames.phonics}/79课`,
    countVar: 'currPdTxt',
    markerVar: 'pinduPos',
    fillVar: 'pdMask',
    fill: '#f58a5c',
  }),
);

/**
 * ProfileTab puts the picture into kfCode, or hides serviceBox if the build has none. The white
 * square is 10 larger than the code on each side, which gives the code a bright rim.
 */
const service = box(
  { y: 1586, width, height: 220 },
  ground(220, '#dff4ff'),
  picture('img/loading/logo.png', { x: 24, y: 52, width: 250, height: 112 }),
  label({ text: '词屿APP', x: 296, y: 56, size: 38, font: FONT.title }),
  label({ text: '在冒险里记住每个单词', x: 296, y: 116, size: 26, color: COLOR.soft }),
  box(
    { var: 'serviceBox', x: 620 },
    label({ text: '获取更多学习指导', y: 34, size: 28, bold: true }),
    label({ text: '截屏保存图片', y: 86 }),
    label({ text: '在微信中扫描右侧二维码', y: 122 }),
    label({ text: '添加售后老师', y: 158 }),
    node('Rect', { x: 326, y: 20, width: 180, height: 180, radius: 20, fillColor: '#ffffff' }),
    picture('', { var: 'kfCode', x: 336, y: 30, width: 160, height: 160 }),
  ),
);

/**
 * The last box shows nothing. It begins where the service block ends, at 1586 + 220 = 1806, and
 * lengthens the scrolled content by 20, so that the last block does not stick to the lower edge.
 */
export class ProfileTabUI extends viewLayout(
  box(
    {},
    node(
      'Panel',
      { var: 'panel', width, ...SCROLLS },
      header,
      figures,
      chart,
      goals,
      service,
      box({ y: 1806, width: 1, height: 20 }),
    ),
  ),
) {}
