import { type MembersOf, node } from '../../../engine/layout/description';
import { named } from '../../../engine/layout/named';
import { button, pillButton } from '../../../kit/buttons';
import { box, creamPanel, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';

/** The player's own menus also show what the next level asks for. */
export const WIDTHS = { own: 776, friends: 444 };
const HEIGHT = 172;

/** How much the player has of something that the next level asks for. Colours and a tick tell when that is enough. */
const counter = <const B extends string, const T extends string, const D extends string>(
  back: B,
  text: T,
  tick: D,
  icon: string,
  { x, width }: { x: number; width: number },
) =>
  box(
    { x, y: 14 },
    picture('img/mainview/grayrec.png', {
      var: back,
      sizeGrid: '15,18,17,18',
      x: 14,
      width,
      height: 36,
    }),
    picture(icon, { x: 13, y: 17, width: 36, height: 36, ...MIDDLE }),
    title({ var: text, x: 23 + width / 2, y: 17, size: 22, stroke: 0 }),
    picture('img/common/checkbox_s.png', {
      var: tick,
      x: 12 + width,
      y: 1,
      width: 22,
      height: 22,
      ...MIDDLE,
    }),
  );

/** The menu of a landmark that grows: the work there with the tools that are left, and what its next level asks for. */
const menu = ({ work, tool, portrait }: { work: string; tool: string; portrait: number }) =>
  box(
    {
      var: 'menu',
      x: 622,
      width: WIDTHS.own,
      height: HEIGHT,
      anchorX: 0.5,
      visible: false,
      mouseEnabled: true,
    },
    creamPanel({ var: 'back', width: WIDTHS.own, height: HEIGHT }),
    picture('', {
      var: 'portrait',
      x: 68,
      y: 68,
      scaleX: portrait,
      scaleY: portrait,
      anchorX: 0.5,
      anchorY: 1,
    }),
    label({ var: 'title', x: 134, y: 42, size: 31, font: FONT.title, anchorY: 0.5 }),
    picture(tool, { x: 338, y: 42, width: 40, height: 40, ...MIDDLE }),
    label({ var: 'tools', x: 360, y: 42, size: 26, font: FONT.title, anchorY: 0.5 }),
    pillButton({ var: 'about', text: '信息', tone: 'blue', x: 70, y: 114, width: 104 }),
    button(
      'img/dialog/greenbtn.png',
      {
        var: 'work',
        sizeGrid: '30,36,36,36',
        x: 267,
        y: 114,
        width: 276,
        height: 66,
        handFrom: 'below',
        handAt: { x: 161 },
      },
      title({ var: 'workTxt', text: work, x: 138, y: 29, size: 28, stroke: 3, edge: '#2f7d19' }),
    ),
    // Leads to where the tool is to be had.
    button('img/common/add.png', {
      var: 'moreTools',
      hitArea: { x: -10, y: -10, width: 64, height: 64 },
      x: 400,
      y: 80,
      width: 44,
      height: 44,
    }),
    box(
      { var: 'next', x: 416, y: 12 },
      node('Rect', { width: 346, height: 142, radius: 26, fillColor: '#f8cf8c' }),
      counter('doneBg', 'doneTxt', 'doneTick', tool, { x: 22, width: 118 }),
      counter('houseBg', 'houseTxt', 'houseTick', 'img/mainview/house.png', { x: 188, width: 118 }),
      button(
        'img/mainview/waterupBtn.png',
        { var: 'upgrade', sizeGrid: '30,36,36,36', x: 173, y: 102, width: 320, height: 66 },
        title({ text: '升级', x: 78, y: 29, size: 30, edge: '#7a4a1c' }),
        box(
          { var: 'price', x: 148, y: 11 },
          picture('img/mainview/chip.png', { sizeGrid: '18,24,18,24', x: 14, width: 138, height: 38 }),
          picture('img/common/金币.png', { x: 16, y: 18, width: 42, height: 42, ...MIDDLE }),
          title({ var: 'priceTxt', x: 90, y: 18, size: 25, edge: '#0a3a5e' }),
        ),
      ),
    ),
  );

export type LandmarkMenu = MembersOf<ReturnType<typeof menu>>;

export const TREE = {
  menu: 'treeMsgBox',
  back: 'treeMsgBg',
  next: 'treeNextBox',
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
  workTxt: 'waterTxt',
  tools: 'cansTxt',
  moreTools: 'moreCansBtn',
  upgrade: 'treeUpBtn',
} as const;

export const MINE = {
  menu: 'mineMsgBox',
  back: 'mineMsgBg',
  next: 'mineNextBox',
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
  workTxt: 'mineCollectTxt',
  tools: 'picksTxt',
  moreTools: 'morePicksBtn',
  upgrade: 'mineUpBtn',
} as const;

/** What the button of the tree says: a full one takes no more water. */
export const WATERING = { thirsty: '浇水(消耗浇水桶*1)', full: '长满啦！' };

/** The menus that open above the bottom bar for the mine and the tree. */
export const spaceMenus = box(
  {},
  named(menu({ work: WATERING.thirsty, tool: 'img/mainview/can.png', portrait: 0.5 }), TREE),
  named(menu({ work: '采集(消耗锄头*1)', tool: 'img/mainview/pick.png', portrait: 0.38 }), MINE),
);
