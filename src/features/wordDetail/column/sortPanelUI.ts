/*
 * Describes the panel for sorting boxes: a scrolling list of rows with a switch, a name and a drag
 * handle, above two buttons. The `var` names become the members through which `SortPanel` reaches
 * the parts.
 */
import { list, type MembersOf } from '../../../engine/layout/description';
import type { Cell } from '../../../engine/list/list';
import { button, pillButton } from '../../../kit/buttons';
import { box, picture, SCROLLS } from '../../../kit/panels';
import { label } from '../../../kit/text';

/**
 * Also sets the size of the list, which shows eight rows: 8 * (56 + 5) - 5 = 483, as there is no
 * gap after the last. A change here should keep the list clear of the buttons at y 562.
 */
const ROW = { width: 436, height: 56 };

const row = () =>
  box(
    ROW,
    picture('img/wordDetail/sortItembg.png', { var: 'sortBg', sizeGrid: '20,20,20,20', ...ROW }),
    button('img/wordDetail/showicon.png', { var: 'stateIcon', switches: true, x: 32, y: 28 }),
    label({ var: 'sortLabel', x: 72, y: 11, size: 27 }),
    picture('img/wordDetail/sortimg.png', { var: 'sortIcon', x: ROW.width - 58, y: 4, mouseEnabled: true }),
  );

/**
 * Derived from the layout, so renaming a `var` in `row` shows up as a type error where `SortPanel`
 * uses the old name.
 */
export type SortRow = Cell<MembersOf<ReturnType<typeof row>>>;

/** Where the player chooses which boxes are shown, and in which order. */
export const sortPanel = (at: { x: number; y: number }) =>
  box(
    { var: 'sortBox', visible: false, ...at },
    picture('img/wordDetail/sortbg.png', {
      sizeGrid: '44,44,56,44',
      width: 516,
      height: 620,
      mouseEnabled: true,
    }),
    list(
      {
        var: 'sortList',
        x: 32,
        y: 30,
        width: ROW.width + 12,
        height: 8 * (ROW.height + 5) - 5,
        repeatX: 1,
        spaceY: 5,
        ...SCROLLS,
      },
      row(),
    ),
    pillButton({ var: 'canelBtn', text: '取消', tone: 'blue', x: 146, y: 562, width: 200 }),
    pillButton({ var: 'saveBtn', text: '保存', tone: 'green', x: 370, y: 562, width: 200 }),
  );
