import type { Description, MembersOf } from '../../../engine/layout/description';
import { named } from '../../../engine/layout/named';
import { button, pillButton } from '../../../kit/buttons';
import { box, creamPanel, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';

const WIDTH = 776;
const HEIGHT = 172;

/** How much the player has of something that the next level asks for. Colours and a tick tell when that is enough. */
const counter = <const B extends string, const T extends string, const D extends string>(
  back: B,
  text: T,
  tick: D,
  icon: string,
  x: number,
) =>
  box(
    { x, y: 20 },
    picture('img/mainview/grayrec.png', {
      var: back,
      sizeGrid: '15,18,17,18',
      x: 18,
      width: 106,
      height: 38,
    }),
    picture(icon, { x: 16, y: 18, width: 42, height: 42, ...MIDDLE }),
    title({ var: text, x: 78, y: 18, size: 24, stroke: 0 }),
    picture('img/common/checkbox_s.png', { var: tick, x: 122, y: 2, width: 28, height: 28, ...MIDDLE }),
  );

/** The menu of a landmark that grows: the work there with the tools that are left, and what its next level asks for. */
const menu = <const C extends readonly Description[]>(work: string, tool: string, ...more: C) =>
  box(
    {
      var: 'menu',
      x: 622,
      width: WIDTH,
      height: HEIGHT,
      anchorX: 0.5,
      visible: false,
      mouseEnabled: true,
    },
    creamPanel({ width: WIDTH, height: HEIGHT }),
    picture('', { var: 'portrait', x: 66, y: 66, scaleX: 0.44, scaleY: 0.44, anchorX: 0.5, anchorY: 1 }),
    label({ var: 'title', x: 138, y: 40, size: 31, font: FONT.title, anchorY: 0.5 }),
    counter('doneBg', 'doneTxt', 'doneTick', tool, 330),
    counter('houseBg', 'houseTxt', 'houseTick', 'img/mainview/house.png', 468),
    box(
      { var: 'price', x: 606, y: 20 },
      picture('img/mainview/chip.png', { sizeGrid: '18,24,18,24', x: 14, width: 140, height: 38 }),
      picture('img/common/金币.png', { x: 18, y: 18, width: 42, height: 42, ...MIDDLE }),
      title({ var: 'priceTxt', x: 92, y: 18, size: 24, edge: '#0a3a5e' }),
    ),
    pillButton({ var: 'about', text: '信息', tone: 'blue', x: 92, y: 112, width: 120 }),
    button(
      'img/dialog/greenbtn.png',
      { var: 'work', sizeGrid: '30,36,36,36', x: 356, y: 112, width: 388, height: 66 },
      picture(tool, { x: 38, y: 29, width: 46, height: 46, ...MIDDLE }),
      title({ var: 'tools', x: 88, y: 30, size: 28, edge: '#2f7d19' }),
      title({ text: work, x: 250, y: 29, size: 26, stroke: 3, edge: '#2f7d19' }),
    ),
    // Leads to where the tool is to be had.
    button('img/common/add.png', {
      var: 'moreTools',
      hitArea: { x: -10, y: -10, width: 64, height: 64 },
      x: 286,
      y: 108,
      width: 44,
      height: 44,
    }),
    button(
      'img/mainview/waterupBtn.png',
      { var: 'upgrade', sizeGrid: '30,36,36,36', x: 658, y: 112, width: 192, height: 66 },
      title({ text: '升级', x: 96, y: 29, size: 30, edge: '#3d5a2a' }),
    ),
    ...more,
  );

export type LandmarkMenu = MembersOf<ReturnType<typeof menu<[]>>>;

export const TREE = {
  menu: 'treeMsgBox',
  portrait: 'treePortrait',
  title: 'treeLvTxt',
  doneBg: 'waterCountBg',
  doneTxt: 'waterCountTxt',
  doneTick: 'waterCountTick',
  houseBg: 'treeCityBg',
  houseTxt: 'treeCityTxt',
  houseTick: 'treeCityTick',
  price: 'treeUpNeed',
  priceTxt: 'treeupPrice',
  about: 'treeMsgBtn',
  work: 'waterBtn',
  tools: 'cansTxt',
  moreTools: 'moreCansBtn',
  upgrade: 'treeUpBtn',
} as const;

export const MINE = {
  menu: 'mineMsgBox',
  portrait: 'minePortrait',
  title: 'mineLvTxt',
  doneBg: 'mineCountBg',
  doneTxt: 'mineCountTxt',
  doneTick: 'mineCountTick',
  houseBg: 'mineCityBg',
  houseTxt: 'minCityTxt',
  houseTick: 'mineCityTick',
  price: 'mineUpPrice',
  priceTxt: 'mineUpNeed',
  about: 'mineMsgBtn',
  work: 'mineCollectBtn',
  tools: 'picksTxt',
  moreTools: 'morePicksBtn',
  upgrade: 'mineUpBtn',
} as const;

const pointer = box({ var: 'guideMineBox', x: 372, y: 112, visible: false });

/** The menus that open above the bottom bar for the mine and the tree. */
export const spaceMenus = box(
  {},
  named(menu('浇水(消耗水壶*1)', 'img/mainview/can.png'), TREE),
  named(menu('采集(消耗镐子*1)', 'img/mainview/pick.png', pointer), MINE),
);
