/*
 * Describes the parts of the bag for making things and for taking them apart. The shelf takes the
 * grid's place and size, while the other two boxes use the measures of the card. They start out
 * hidden, and the tab classes show them and fill the parts by their var names, so a renamed var
 * has to be changed there as well. The price of making a thing is read from a table when the box
 * is built.
 */
import { prices } from '../../core/tables/prices';
import { list, node } from '../../engine/layout/description';
import { button, pillButton } from '../../kit/buttons';
import { box, MIDDLE, picture, SCROLLS } from '../../kit/panels';
import { rewardCell } from '../../kit/rewards';
import { COLOR } from '../../kit/style';
import { label, styledText, title } from '../../kit/text';
import { CARD, GRID } from './places';

/**
 * Width of the left column as well as the size of its cells. The recipes begin 12 further right,
 * at 116, and get what is left of the grid's width: 554 - 116 = 438.
 */
const KIND = 104;
/**
 * Five of these with four gaps of 2 take 5 * 84 + 8 = 428 of the 438 there are. Above 86 a row
 * would no longer fit.
 */
const PRODUCT = 84;

/**
 * The picture is placed by its middle, so that it shrinks in its place when Synthesis scales down
 * the kinds that aren't chosen: 96 * 0.8 = 76.8.
 */
const kind = () =>
  box(
    { width: KIND, height: KIND },
    picture('', { var: 'bg', x: KIND / 2, y: KIND / 2, ...MIDDLE, width: 96, height: 96 }),
  );

/**
 * The icon sits 3 above the middle of its cell, at 42 - 3 = 39.
 */
const product = () =>
  box(
    { width: PRODUCT, height: PRODUCT, handFrom: 'below' },
    picture('img/common/itemBg1.png', { var: 'itemBg', width: PRODUCT, height: PRODUCT }),
    picture('', { var: 'iconImg', x: PRODUCT / 2, y: PRODUCT / 2 - 3, ...MIDDLE, width: 60, height: 60 }),
  );

/** The kinds of fragments, and what can be made of the chosen one; in the place of the grid. */
export const craftShelf = () =>
  box(
    { var: 'composeBox', x: GRID.x, y: GRID.y, visible: false },
    node('Rect', { width: KIND, height: GRID.height, radius: 24, fillColor: '#ffe7b8' }),
    list({ var: 'typeList', y: 8, repeatX: 1, spaceY: 8 }, kind()),
    list(
      {
        var: 'composeList',
        x: KIND + 12,
        width: GRID.width - KIND - 12,
        height: GRID.height,
        repeatX: 5,
        spaceX: 2,
        spaceY: 8,
        ...SCROLLS,
      },
      product(),
    ),
  );

/**
 * Shared by the frames of the fragments and of the product, so that both sides of the arrow match.
 * Their icons are centred at 50 and 47, a little above the middle.
 */
const FRAME = { width: 100, height: 100 };

/** So many fragments become one thing. */
export const productBox = () =>
  box(
    { var: 'hechengBox', visible: false },
    box(
      { var: 'chipBox', x: 120, y: 180 },
      picture('img/common/itemBg1.png', FRAME),
      picture('', { var: 'chipImg', x: 50, y: 47, ...MIDDLE, width: 76, height: 76 }),
      node('Rect', { x: -2, y: 78, width: 104, height: 32, radius: 16, fillColor: '#1c0f04' }),
      styledText({ var: 'countTxt', x: -25, y: 79, width: 150, align: 'center' }),
    ),
    picture('img/bag/arrow.png', { x: CARD.buttons.middle, y: 230, ...MIDDLE }),
    box(
      { x: 320, y: 180 },
      picture('img/common/itemBg1.png', { var: 'stuffBg', ...FRAME }),
      picture('', { var: 'stuffImg', x: 50, y: 47, ...MIDDLE, width: 72, height: 72 }),
      title({ text: '1', x: 84, y: 84, size: 26, edge: '#8a4f1d' }),
    ),
    label({
      text: `合成需花费：${prices.craft.coins}`,
      x: CARD.buttons.middle - 16,
      y: 316,
      ...MIDDLE,
      size: 24,
      bold: true,
    }),
    picture('img/common/金币.png', {
      x: CARD.buttons.middle + 104,
      y: 316,
      ...MIDDLE,
      width: 34,
      height: 34,
    }),
  );

/**
 * Place of the minus button, from which the rest of the row is measured. The field spans 268 to
 * 368, so its middle, 318, lies halfway between minus at 226 and plus at 410. Its height of 56
 * begins 28 higher, which centres it on the same line.
 */
const COUNT = { x: 226, y: 132 };

/** How many are taken apart, and what comes of it. */
export const takeApartBox = () =>
  box(
    { var: 'fenjieBox', visible: false },
    picture('img/bag/equip_frame.png', { var: 'fenjieIcon', ...CARD.frame }),
    label({ var: 'tipsSp', text: '点击选择要分解的物品', x: CARD.text, y: 42, size: 28, bold: true }),
    button('img/bag/minus.png', { var: 'reduceBtn', ...COUNT }),
    node('Rect', {
      x: COUNT.x + 42,
      y: COUNT.y - 28,
      width: 100,
      height: 56,
      radius: 18,
      fillColor: COLOR.page,
      lineColor: '#dcb679',
      lineWidth: 3,
    }),
    node('TextInput', {
      var: 'fjCountTxt',
      type: 'number',
      text: '1',
      maxChars: 4,
      align: 'center',
      fontSize: 30,
      x: COUNT.x + 42,
      y: COUNT.y - 28,
      width: 100,
      height: 56,
      color: COLOR.dark,
      bold: true,
    }),
    button('img/bag/plus.png', { var: 'addBtn', x: COUNT.x + 184, y: COUNT.y }),
    picture('img/bag/choose.png', { var: 'chooseImg', x: CARD.buttons.middle, y: 298, ...MIDDLE }),
    label({
      var: 'yieldTxt',
      text: '分解后可获得',
      x: CARD.buttons.middle,
      y: 192,
      ...MIDDLE,
      size: 22,
      color: COLOR.soft,
    }),
    list({ var: 'rewardList', spaceX: 12, spaceY: 8 }, rewardCell()),
    pillButton({
      var: 'fenjieBtn',
      text: '立即分解',
      tone: 'blue',
      x: CARD.buttons.middle,
      y: CARD.buttons.y,
      width: 220,
    }),
  );
