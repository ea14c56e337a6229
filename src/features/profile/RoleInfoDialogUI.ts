/*
 * Lays out the player's card: a header with avatar, name, experience bar and buttons, and below it
 * a grid of eight figures. The helpers action and figure build the repeated parts and take the
 * variable names under which RoleInfoDialog later reaches them. Positions inside the header and
 * inside a figure count from their own box, so a box can be moved without touching its content.
 */
import { type Description, node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { avatar } from '../../kit/avatar';
import { button, pillButton } from '../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture } from '../../kit/panels';
import { progressBar } from '../../kit/progressBar';
import { COLOR, FONT } from '../../kit/style';
import { label, title } from '../../kit/text';

/**
 * The dialog is 80 wider than the page, which gives a margin of 40 on both sides.
 */
const PAGE = { x: 40, width: 1012 };
/**
 * The header reaches from 76 to 76 + 182 = 258, which leaves room for the line of text at 288
 * above the figures.
 */
const TOP = 76;
/** How long the bar is when the next level is reached. */
export const EXP_BAR = 291;

/**
 * The const type parameter keeps the name as a literal such as 'updateInfoBtn' and not just
 * string, so the typed layout can offer a member of that name.
 */
const action = <const V extends string>(name: V, text: string, x: number, y: number) =>
  pillButton({ var: name, text, tone: 'blue', width: 186, height: 70, size: 29, x, y });

/**
 * RoleInfoDialog sets the width of expMask from 0 to EXP_BAR, so the bar here must be built with
 * the same constant. The experience text is centred on it at 62 + 291 / 2 = 207.5.
 */
const header = box(
  { x: PAGE.x, y: TOP },
  node('Rect', { width: PAGE.width, height: 182, radius: 30, fillColor: '#dff4ff' }),
  ...avatar({ x: 98, y: 90, size: 116 }),
  button('img/roleInfo/change.png', { var: 'changeHeadBtn', x: 154, y: 146 }),
  node(
    'HBox',
    { x: 196, y: 14, height: 48, space: 2, centers: true },
    label({ var: 'accountNameTxt', size: 35, font: FONT.title }),
    label({ text: '　ID：', size: 22, color: COLOR.soft }),
    label({ var: 'IdTxt', size: 22, color: COLOR.soft }),
  ),
  box(
    { x: 196, y: 72 },
    picture('img/roleInfo/title.png', { x: 22, y: 20, ...MIDDLE }),
    label({ text: '称号', x: 52, y: 20, anchorY: 0.5, size: 23, color: COLOR.soft }),
    label({ var: 'titleTxt', x: 110, y: 20, anchorY: 0.5, size: 27, font: FONT.title, color: '#c2541a' }),
  ),
  box(
    { x: 196, y: 126 },
    progressBar({
      maskVar: 'expMask',
      x: 62,
      y: 2,
      width: EXP_BAR,
      height: 34,
      fill: '#ffb52e',
      track: '#7fa9c4',
    }),
    title({ var: 'currentExpTxt', size: 23, x: 62 + EXP_BAR / 2, y: 19, edge: '#4d7390' }),
    picture('img/roleInfo/level.png', { x: 30, y: 18, ...MIDDLE }),
    title({ var: 'levelTxt', size: 25, x: 30, y: 18 }),
  ),
  action('updateInfoBtn', '我的表格', 712, 52),
  action('showStoryBtn', '剧情回顾', 908, 52),
  button(
    'img/dialog/bluebtn.png',
    { var: 'changeBtn', sizeGrid: '30,36,36,36', x: 712, y: 132, width: 186, height: 70 },
    picture('img/common/金币.png', { x: 34, y: 31, ...MIDDLE, width: 38, height: 38 }),
    title({ text: '切换角色', x: 108, y: 31, size: 27, edge: '#175bb0' }),
  ),
  button(
    'img/dialog/yellowBtn.png',
    { var: 'videoBtn', sizeGrid: '30,36,36,36', x: 908, y: 132, width: 186, height: 70 },
    picture('img/roleInfo/film.png', { x: 34, y: 31, ...MIDDLE }),
    title({ text: '关于词屿', x: 108, y: 31, size: 27 }),
  ),
);

/**
 * Four cells and three gaps fill the page exactly: 4 × 244 + 3 × 12 = 1012. A change to one of
 * these sizes needs another to make up for it.
 */
const CELL = { width: 244, height: 128 };
/**
 * The gap serves both directions. Figure 5 falls in column 1 of row 1, at x = 40 + 256 = 296 and y
 * = 318 + 140 = 458.
 */
const GAP = 12;

interface Figure<V extends string> {
  /**
   * The bare name of a picture in img/roleInfo; figure adds the folder and the ending.
   */
  icon: string;
  text: string;
  /**
   * The variable name of the label, not the number shown. The label has no text until
   * RoleInfoDialog writes it.
   */
  value: V;
  fill: string;
}

/** A number to be proud of. */
const figure = <const V extends string, const C extends readonly Description[]>(
  at: number,
  { icon, text, value, fill }: Figure<V>,
  ...more: C
) =>
  box(
    { x: PAGE.x + (at % 4) * (CELL.width + GAP), y: 318 + Math.floor(at / 4) * (CELL.height + GAP) },
    node('Rect', { ...CELL, radius: 26, fillColor: fill }),
    picture(`img/roleInfo/${icon}.png`, { x: 42, y: 42, ...MIDDLE }),
    label({ text, x: 78, y: 42, anchorY: 0.5, size: 22, color: COLOR.soft }),
    label({ var: value, x: CELL.width / 2, y: 96, ...MIDDLE, size: 27, font: FONT.title }),
    ...more,
  );

/**
 * The places 0 to 7 fill two rows, the second ending at 458 + 128 = 586 of 614. A ninth figure
 * would start at 598 and run out of the dialog, so it needs a greater height.
 */
export class RoleInfoDialogUI extends layout(
  dialogPanel(
    { title: '个人信息', width: PAGE.width + 80, height: 614, foot: 20 },
    header,
    label({ text: '冒险成绩', x: PAGE.x + 16, y: 288, anchorY: 0.5, size: 25, font: FONT.title }),
    label({
      var: 'createTimeTxt',
      x: PAGE.x + PAGE.width - 16,
      y: 288,
      anchorX: 1,
      anchorY: 0.5,
      size: 22,
      color: COLOR.soft,
    }),
    figure(
      0,
      { icon: 'words', text: '当前词汇量', value: 'wordNumTxt', fill: '#ffe3ee' },
      button('img/common/问题.png', { var: 'helpBtn', x: 214, y: 96, width: 48, height: 48 }),
    ),
    figure(1, { icon: 'progress', text: '通关进度', value: 'wordLevelTxt', fill: '#e2f8d0' }),
    figure(2, { icon: 'cards', text: '卡片收集', value: 'monsterRateTxt', fill: '#ffe6d6' }),
    figure(3, { icon: 'time', text: '累计学习时长', value: 'studyTimeTxt', fill: '#fff0c9' }),
    figure(4, { icon: 'rank', text: '区域排名', value: 'rankTxt', fill: '#fff0c9' }),
    figure(5, { icon: 'dan', text: '最高段位', value: 'topDanTxt', fill: '#ece4ff' }),
    figure(6, { icon: 'boss', text: '挑战BOSS层数', value: 'bossLevelTxt', fill: '#dff4ff' }),
    figure(7, { icon: 'power', text: '战力值', value: 'powerTxt', fill: '#ffe3ee' }),
  ),
) {}
