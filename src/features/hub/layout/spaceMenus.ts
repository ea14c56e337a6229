import type { Description } from '../../../engine/layout/description';
import { button, pillButton } from '../../../kit/buttons';
import { box, creamPanel, MIDDLE, picture } from '../../../kit/panels';
import { title } from '../../../kit/text';

const WIDTH = 776;
const HEIGHT = 172;

/** How much the player has of something that the next level asks for. The colours tell whether that is enough. */
const counter = <const B extends string, const T extends string>(back: B, text: T, icon: string, x: number) =>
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
  );

const price = <const B extends string, const T extends string>(bubble: B, text: T) =>
  box(
    { var: bubble, x: 606, y: 20 },
    picture('img/mainview/chip.png', { sizeGrid: '18,24,18,24', x: 14, width: 140, height: 38 }),
    picture('img/common/金币.png', { x: 18, y: 18, width: 42, height: 42, ...MIDDLE }),
    title({ var: text, x: 92, y: 18, size: 24, edge: '#0a3a5e' }),
  );

interface Names {
  menu: string;
  title: string;
  /** Picture and text of the work that was done. */
  done: readonly [string, string];
  house: readonly [string, string];
  price: readonly [string, string];
  about: string;
  work: string;
  tools: string;
  /** Leads to where the tool is to be had. */
  moreTools: string;
  upgrade: string;
}

/** The menu of a landmark that grows: the work there with the tools that are left, and what its next level asks for. */
const menu = <const N extends Names, const C extends readonly Description[]>(
  names: N,
  work: string,
  tool: string,
  ...more: C
) =>
  box(
    {
      var: names.menu as N['menu'],
      x: 622,
      width: WIDTH,
      height: HEIGHT,
      anchorX: 0.5,
      visible: false,
      mouseEnabled: true,
    },
    creamPanel({ width: WIDTH, height: HEIGHT }),
    title({ var: names.title as N['title'], x: 34, y: 40, size: 32, anchorX: 0 }),
    counter(names.done[0] as N['done'][0], names.done[1] as N['done'][1], tool, 330),
    counter(names.house[0] as N['house'][0], names.house[1] as N['house'][1], 'img/mainview/house.png', 468),
    price(names.price[0] as N['price'][0], names.price[1] as N['price'][1]),
    pillButton({ var: names.about as N['about'], text: '信息', tone: 'blue', x: 92, y: 112, width: 120 }),
    button(
      'img/dialog/greenbtn.png',
      { var: names.work as N['work'], sizeGrid: '30,36,36,36', x: 356, y: 112, width: 388, height: 66 },
      picture(tool, { x: 38, y: 29, width: 46, height: 46, ...MIDDLE }),
      title({ var: names.tools as N['tools'], x: 80, y: 30, size: 28, edge: '#2f7d19' }),
      title({ text: work, x: 256, y: 29, size: 26, edge: '#2f7d19' }),
    ),
    button('img/common/add.png', {
      var: names.moreTools as N['moreTools'],
      hitArea: { x: -10, y: -10, width: 64, height: 64 },
      x: 286,
      y: 108,
      width: 44,
      height: 44,
    }),
    button(
      'img/mainview/waterupBtn.png',
      { var: names.upgrade as N['upgrade'], sizeGrid: '30,36,36,36', x: 658, y: 112, width: 192, height: 66 },
      title({ text: '升级', x: 96, y: 29, size: 30, edge: '#3d5a2a' }),
    ),
    ...more,
  );

/** The menus that open above the bottom bar for the mine and the tree. */
export const spaceMenus = box(
  {},
  menu(
    {
      menu: 'treeMsgBox',
      title: 'treeLvTxt',
      done: ['waterCountBg', 'waterCountTxt'],
      house: ['treeCityBg', 'treeCityTxt'],
      price: ['treeUpNeed', 'treeupPrice'],
      about: 'treeMsgBtn',
      work: 'waterBtn',
      tools: 'cansTxt',
      moreTools: 'moreCansBtn',
      upgrade: 'treeUpBtn',
    },
    '浇水(消耗水壶*1)',
    'img/mainview/can.png',
  ),
  menu(
    {
      menu: 'mineMsgBox',
      title: 'mineLvTxt',
      done: ['mineCountBg', 'mineCountTxt'],
      house: ['mineCityBg', 'minCityTxt'],
      price: ['mineUpPrice', 'mineUpNeed'],
      about: 'mineMsgBtn',
      work: 'mineCollectBtn',
      tools: 'picksTxt',
      moreTools: 'morePicksBtn',
      upgrade: 'mineUpBtn',
    },
    '采集(消耗镐子*1)',
    'img/mainview/pick.png',
    box({ var: 'guideMineBox', x: 372, y: 112, visible: false }),
  ),
);
