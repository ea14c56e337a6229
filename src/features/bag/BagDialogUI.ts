/*
 * Lays out the bag dialog: a row of six tabs on top, the scrolling grid of props at the left and
 * the card of the chosen one at the right. The parts for crafting and taking apart lie in the same
 * dialog. Each `var` becomes a member through which the dialog, its card and its tabs fill in
 * pictures and texts and show or hide parts. Sizes shared with other code come from `places`.
 */
import { list, type MembersOf, node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import type { Cell } from '../../engine/list/list';
import { pillButton } from '../../kit/buttons';
import { box, creamPanel, dialogPanel, MIDDLE, picture, SCROLLS } from '../../kit/panels';
import { FONT } from '../../kit/style';
import { label, title } from '../../kit/text';
import { craftShelf, productBox, takeApartBox } from './craftParts';
import { CARD, GRID, PAGE } from './places';

/** All six are as wide as what lies below them. */
const TAB = { width: 178, height: 70 };
/**
 * The distance between the left edges of neighbouring tabs. Six tabs have five such steps, so the
 * sixth starts at the card's right edge less 178 and ends flush with it. Another tab would need a
 * larger divisor, or it would stick out past the card.
 */
const TAB_STEP = (CARD.x + CARD.width - GRID.x - TAB.width) / 5;

/** The name of a tab's node is its number. The name on the chosen tab is underlined. */
const tab = <const V extends string>(name: V, nr: number) =>
  node(
    'Image',
    { var: name, name: `${nr}`, mouseEnabled: true, x: GRID.x + (nr - 1) * TAB_STEP, y: 70, ...TAB },
    node('Rect', { name: 'focus', x: 87, y: 52, width: 60, height: 5, radius: 2.5, fillColor: '#fff6d8' }),
  );

const { cell: CELL } = GRID;

/**
 * One cell of the grid; later nodes are drawn over earlier ones. The count is anchored at its
 * right end, 8 in from the edge, so longer numbers grow to the left. The badge for worn things is
 * 90 wide and 28 high, and its text is placed at 45, 14, the middle of that.
 */
const propCell = () =>
  box(
    { width: CELL, height: CELL, handFrom: 'below' },
    picture('img/common/itemBg1.png', { var: 'itemBg', width: CELL, height: CELL }),
    picture('img/bag/empty.png', { var: 'emptyIcon', width: CELL, height: CELL }),
    picture('', { var: 'iconImg', x: CELL / 2, y: CELL / 2 - 4, ...MIDDLE, width: 70, height: 70 }),
    title({ var: 'countTxt', x: CELL - 8, y: CELL - 16, anchorX: 1, size: 26, edge: '#8a4f1d' }),
    box(
      { var: 'dressTip', x: 5, y: 70 },
      node('Rect', { width: 90, height: 28, radius: 14, fillColor: '#55b833' }),
      title({ text: '穿戴中', x: 45, y: 14, size: 25, edge: '#2f7d19' }),
    ),
  );

/**
 * Derived from the cell's layout, so renaming a `var` there shows up as a type error wherever the
 * old name is used.
 */
export type PropCell = Cell<MembersOf<ReturnType<typeof propCell>>>;

/**
 * The two buttons at the foot of the card take only their height from here. Their `x` is left out
 * because `Card.offer` sets it: the middle for one alone, left and right when both are seen.
 */
const { buttons } = CARD;

/** What the player holds at the left, and what can be done with the chosen thing at the right. */
export class BagDialogUI extends layout(
  dialogPanel(
    { title: '我的背包', titleVar: 'nameTxt', ...PAGE, foot: 24 },
    tab('staffBtn', 1),
    tab('propBtn', 2),
    tab('clouthBtn', 3),
    tab('dressBtn', 4),
    tab('soulStoneBtn', 5),
    tab('composeBtn', 6),
    list(
      {
        var: 'propList',
        x: GRID.x,
        y: GRID.y,
        width: GRID.width,
        height: GRID.height,
        repeatX: GRID.columns,
        spaceX: GRID.space,
        spaceY: GRID.space,
        ...SCROLLS,
      },
      propCell(),
    ),
    craftShelf(),
    creamPanel(
      { x: CARD.x, y: CARD.y, width: CARD.width, height: CARD.height },
      picture('img/common/itemBg1.png', { var: 'selectBg', ...CARD.frame }),
      picture('', { var: 'selectIconImg', ...CARD.icon, ...MIDDLE }),
      label({ var: 'qualityTxt', x: CARD.text, y: 52, size: 24, bold: true }),
      label({
        var: 'propNameTxt',
        x: CARD.text,
        y: 92,
        width: CARD.width - CARD.text - 20,
        size: 34,
        font: FONT.title,
      }),
      label({
        var: 'propDesTxt',
        x: 40,
        y: 196,
        width: CARD.tale,
        height: 130,
        size: 26,
        leading: 8,
        align: 'center',
        valign: 'middle',
        wordWrap: true,
      }),
      box(
        { var: 'hintBox', x: buttons.middle, y: CARD.hint.y },
        picture('img/bag/choose.png', { ...MIDDLE, scale: 1.25 }),
        label({ var: 'hintTxt', y: 168, ...MIDDLE, size: 30, font: FONT.title }),
      ),
      box({ var: 'heroBox', ...CARD.hero, scale: 0.44, visible: false }),
      productBox(),
      takeApartBox(),
      pillButton({ var: 'getBtn', text: '获取途径', tone: 'blue', y: buttons.y }),
      pillButton({ var: 'useBtn', text: '使用', textVar: 'useBtnTxt', tone: 'green', y: buttons.y }),
    ),
    box({ var: 'aniBox', visible: false }),
  ),
) {}
