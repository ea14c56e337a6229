/*
 * Lays out the growth guide: a scrolling list of tasks at the left, and at the right the picture,
 * rewards and buttons of the chosen one. `GrowGuideDialog` extends the class and fills the nodes
 * by their `var` names. Pictures without a path get theirs there, once a task is drawn.
 */
import { list, type MembersOf } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import type { Cell } from '../../../engine/list/list';
import { pillButton } from '../../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture, SCROLLS } from '../../../kit/panels';
import { rewardCell } from '../../../kit/rewards';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';

/**
 * The list is 14 wider than a row and starts at x 44, so it ends at 528, 18 before the details at
 * `SIDE`.
 */
const ROW = { width: 470, height: 92 };
/** Where the chosen task is told of. */
const SIDE = 546;

/**
 * Five rows fill the list exactly: 5 * 92 and four gaps of 8 make its height of 492, and further
 * ones are scrolled to. `keyIcon` and `passIcon` nearly cover each other; `drawTask` shows one for
 * Done, the other for Paid, and neither for an open task.
 */
const row = () =>
  box(
    { ...ROW, mouseEnabled: true },
    picture('img/dialog/list_bg.png', { var: 'bg', sizeGrid: '30,30,30,30', ...ROW }),
    picture('', { var: 'icon', x: 52, y: 46, width: 72, height: 72, ...MIDDLE }),
    label({ var: 'titleTxt', x: 102, y: 14, size: 26, bold: true }),
    label({ var: 'desTxt', x: 102, y: 52, size: 22, color: COLOR.soft }),
    picture('img/growGuide/gift.png', { var: 'keyIcon', x: 422, y: 44, width: 56, height: 56, ...MIDDLE }),
    picture('img/growGuide/pass.png', { var: 'passIcon', x: 422, y: 46, ...MIDDLE }),
  );

export type GrowthCell = Cell<MembersOf<ReturnType<typeof row>>>;

/**
 * `textVar` makes the caption of `rewardBtn` a member of its own, `btnLabel`, which the dialog
 * changes once the reward is paid. `bringsTxt` is the heading of `propList` and is hidden when a
 * step brings nothing.
 */
export class GrowGuideDialogUI extends layout(
  dialogPanel(
    { title: '成长向导', titleVar: 'nameTxt', width: 1160, height: 616, foot: 28 },
    list(
      {
        var: 'taskList',
        x: 44,
        y: 80,
        width: ROW.width + 14,
        height: 492,
        repeatX: 1,
        spaceY: 8,
        ...SCROLLS,
      },
      row(),
    ),
    picture('', { var: 'exampleImg', x: SIDE, y: 84, width: 400, height: 224 }),
    pillButton({ var: 'goBtn', text: '前往', tone: 'blue', x: 1040, y: 196, width: 150, height: 70 }),
    label({ text: '任务奖励', x: SIDE, y: 326, size: 24, bold: true }),
    list(
      { var: 'rewardList', x: SIDE, y: 364, repeatX: 4, spaceX: 14, scaleX: 0.82, scaleY: 0.82 },
      rewardCell(),
    ),
    label({ var: 'bringsTxt', text: '在那里还能得到', x: SIDE, y: 476, size: 22, color: COLOR.soft }),
    list(
      { var: 'propList', x: SIDE, y: 506, repeatX: 4, spaceX: 10 },
      box(
        { width: 62, height: 62 },
        picture('', { var: 'icon', x: 31, y: 31, width: 56, height: 56, ...MIDDLE }),
      ),
    ),
    pillButton({
      var: 'rewardBtn',
      textVar: 'btnLabel',
      text: '领取',
      x: 1020,
      y: 534,
      width: 190,
      height: 72,
    }),
  ),
) {}
