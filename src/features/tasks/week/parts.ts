/*
 * Describes the parts of the weekly tab: the track with its chests, marks and activity bar, and
 * the scrolling list of tasks below. The positions along the track come from `at`, so bar, marks
 * and chests stay in line. The bar lengths are exported because the tab works out the filled part
 * from the same numbers, and the type of a cell is derived from the row itself.
 */
import { list, type MembersOf, node } from '../../../engine/layout/description';
import type { Cell } from '../../../engine/list/list';
import { box, creamPanel, MIDDLE, picture, SCROLLS } from '../../../kit/panels';
import { progressBar } from '../../../kit/progressBar';
import { label, title } from '../../../kit/text';
import { goalButton } from '../goalButton';

/** How long the bars are when they are full. */
export const ACTIVITY_BAR = 625;
/**
 * Also places the progress text: 370 + 232 / 2 = 486 is the middle of the bar.
 */
export const TASK_BAR = 232;

const WIDTH = 900;
const ROW = { width: WIDTH - 44, height: 86 };
const CHEST = 96;
/**
 * The names stay literal types, which lets each chest become a typed member of the layout.
 */
const CHESTS = ['boxBtn1', 'boxBtn2', 'boxBtn3', 'boxBtn4', 'boxBtn5'] as const;

const taskRow = () =>
  box(
    { ...ROW, mouseEnabled: true },
    picture('img/dialog/list_bg.png', { var: 'bg', sizeGrid: '30,30,30,30', ...ROW }),
    picture('', { var: 'icon', x: 50, y: 43, width: 64, height: 64, anchorX: 0.5, anchorY: 0.5 }),
    label({ var: 'taskTitle', x: 98, y: 42, anchorY: 0.5, size: 32, bold: true }),
    progressBar({ maskVar: 'bar', x: 370, y: 24, width: TASK_BAR, height: 38, fill: '#ffb52e' }),
    title({ var: 'processTxt', x: 370 + TASK_BAR / 2, y: 42, size: 30 }),
    goalButton(766, 43, 150),
  );

/**
 * Follows the `var` names in `taskRow`, so renaming one there shows up as a type error where cells
 * are drawn.
 */
export type TaskCell = Cell<MembersOf<ReturnType<typeof taskRow>>>;

/** Where the bar stands when so many fifths are reached. */
const at = (fifths: number) => 196 + (fifths * ACTIVITY_BAR) / 5;

/**
 * Centred over its mark: the first chest has its middle at 196 + 125 = 321 and starts at 273.
 * `const V` keeps the exact name in the type.
 */
const chest = <const V extends string>(name: V, nr: number) =>
  box({ var: name, x: at(nr) - CHEST / 2, y: 2, width: CHEST, height: 92, mouseEnabled: true });

/**
 * The labels run from 20 to 100 in fixed steps and match a bar that is full at 100. They aren't
 * read from the chests' `NeedLiveNum`.
 */
const mark = (nr: number) => [
  node('Circle', { x: at(nr), y: 110, radius: 24, fillColor: '#ffffff', lineColor: '#ff9a1f', lineWidth: 4 }),
  label({ text: `${nr * 20}`, x: at(nr), y: 110, ...MIDDLE, size: 23, bold: true }),
];

/** The chests over the bar of the week's activity. */
const track = box(
  { x: 30, y: 122 },
  creamPanel({ width: WIDTH, height: 148 }),
  progressBar({ maskVar: 'boxBar', x: 196, y: 99, width: ACTIVITY_BAR, height: 22, fill: '#55c23a' }),
  ...[1, 2, 3, 4, 5].flatMap(mark),
  picture('img/common/ball.png', { x: 94, y: 54, width: 92, height: 92, anchorX: 0.5, anchorY: 0.5 }),
  title({ var: 'aliveTxt', text: '0', x: 94, y: 58, size: 34 }),
  label({ text: '活跃度', x: 94, y: 96, anchorX: 0.5, size: 25, bold: true }),
  chest(CHESTS[0], 1),
  chest(CHESTS[1], 2),
  chest(CHESTS[2], 3),
  chest(CHESTS[3], 4),
  chest(CHESTS[4], 5),
);

/**
 * The list is 366 high, just enough for four rows of 86 with three gaps of 6, which take 362.
 */
export const weekBox = () =>
  box(
    { var: 'taskBox' },
    track,
    creamPanel({ x: 30, y: 280, width: WIDTH, height: 408 }),
    list(
      {
        var: 'taskList',
        x: 52,
        y: 300,
        width: ROW.width + 14,
        height: 366,
        repeatX: 1,
        spaceY: 6,
        ...SCROLLS,
      },
      taskRow(),
    ),
  );
