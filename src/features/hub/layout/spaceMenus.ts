import type { Description } from '../../../engine/layout/description';
import { button, pillButton } from '../../../kit/buttons';
import { box, creamPanel, picture } from '../../../kit/panels';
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
    picture(icon, { x: 16, y: 18, width: 42, height: 42, anchorX: 0.5, anchorY: 0.5 }),
    title({ var: text, x: 78, y: 18, size: 24, stroke: 0 }),
  );

const price = <const B extends string, const T extends string>(bubble: B, text: T) =>
  box(
    { var: bubble, x: 606, y: 20 },
    picture('img/mainview/chip.png', { sizeGrid: '18,24,18,24', x: 14, width: 140, height: 38 }),
    picture('img/common/金币.png', { x: 18, y: 18, width: 42, height: 42, anchorX: 0.5, anchorY: 0.5 }),
    title({ var: text, x: 92, y: 18, size: 24, edge: '#0a3a5e' }),
  );

/** The menu of a landmark that grows: what it does, and what its next level asks for. */
const menu = <const V extends string, const T extends string, const C extends readonly Description[]>(
  name: V,
  titleVar: T,
  ...child: C
) =>
  box(
    {
      var: name,
      x: 622,
      width: WIDTH,
      height: HEIGHT,
      anchorX: 0.5,
      visible: false,
      mouseEnabled: true,
    },
    creamPanel({ width: WIDTH, height: HEIGHT }),
    title({ var: titleVar, x: 34, y: 40, size: 32, anchorX: 0 }),
    ...child,
  );

const upgrade = <const V extends string>(name: V) =>
  button(
    'img/mainview/waterupBtn.png',
    { var: name, sizeGrid: '30,36,36,36', x: 654, y: 112, width: 192, height: 66 },
    title({ text: '升级', x: 96, y: 29, size: 30, edge: '#3d5a2a' }),
  );

/** The menus that open above the bottom bar for the mine and the tree. */
export const spaceMenus = box(
  {},
  menu(
    'treeMsgBox',
    'treeLvTxt',
    counter('waterCountBg', 'waterCountTxt', 'img/mainview/can.png', 330),
    counter('treeCityBg', 'treeCityTxt', 'img/mainview/house.png', 468),
    price('treeUpNeed', 'treeupPrice'),
    pillButton({ var: 'treeMsgBtn', text: '信息', tone: 'blue', x: 106, y: 112, width: 148 }),
    pillButton({
      var: 'waterBtn',
      text: '浇水(消耗水壶*1)',
      tone: 'green',
      x: 372,
      y: 112,
      width: 344,
      size: 28,
    }),
    upgrade('treeUpBtn'),
  ),
  menu(
    'mineMsgBox',
    'mineLvTxt',
    counter('mineCountBg', 'mineCountTxt', 'img/mainview/pick.png', 330),
    counter('mineCityBg', 'minCityTxt', 'img/mainview/house.png', 468),
    price('mineUpPrice', 'mineUpNeed'),
    pillButton({ var: 'mineMsgBtn', text: '信息', tone: 'blue', x: 106, y: 112, width: 148 }),
    pillButton({
      var: 'mineCollectBtn',
      text: '采集(消耗镐子*1)',
      tone: 'green',
      x: 372,
      y: 112,
      width: 344,
      size: 28,
    }),
    upgrade('mineUpBtn'),
    box({ var: 'guideMineBox', x: 372, y: 112, visible: false }),
  ),
);
