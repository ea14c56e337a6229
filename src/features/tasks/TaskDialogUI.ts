/*
 * Lays out the task dialog: the boxes of both tabs, the cheering panel, the pay box with the pet,
 * and the top bar above them. The `var` names become members of the class, and the dialog and its
 * tab objects reach the nodes through them. A name changed here must change there, too. The boxes
 * of the two tabs are both present from the start, and the dialog switches their visibility.
 */
import { list, node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { purse } from '../../kit/amounts';
import { redDot } from '../../kit/badges';
import { button, pillButton } from '../../kit/buttons';
import { backdrop, box, creamPanel, SCREEN } from '../../kit/panels';
import { rewardCell } from '../../kit/rewards';
import { COLOR } from '../../kit/style';
import { tab } from '../../kit/tabs';
import { label } from '../../kit/text';
import { wayBack } from '../../kit/topBar';
import { achieveBox } from './achievements/parts';
import { weekBox } from './week/parts';

/**
 * The next tab starts 6 beyond this width: tab 0 stands at x 272, tab 1 at 272 + 158 = 430.
 */
const TAB = 152;

/**
 * The `const` type parameters keep `named` and `dot` as literal types, so that the class gets
 * members such as `taskTab` and `taskDot`. `nr` is stored as the name of the node and read back as
 * the tab index, so it must fit the order of `TABS` in the dialog.
 */
const pageTab = <const V extends string, const D extends string>(
  named: V,
  dot: D,
  nr: number,
  text: string,
) =>
  box(
    { x: 272 + nr * (TAB + 6), y: 12 },
    tab({ var: named, name: `${nr}`, text, width: TAB, size: 26 }),
    redDot(TAB - 12, 8, dot),
  );

/** The panel at the right is as high as what is on it. */
export const CHEER = { alone: 96, withTask: 566 };

/** The pet that cheers the player on, over the reward of the chosen task. */
const cheer = box(
  { var: 'cheerBox' },
  creamPanel(
    { var: 'cheerPanel', x: 950, y: 122, width: 320, height: CHEER.withTask },
    label({ var: 'talkTxt', x: 160, y: 12, anchorX: 0.5, size: 27, bold: true }),
    label({ var: 'rewardTxt', x: 160, y: 46, anchorX: 0.5, size: 25, color: COLOR.soft }),
  ),
);

export class TaskDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/common/Background.png'),
    weekBox(),
    achieveBox(),
    cheer,
    box(
      { var: 'payBox' },
      node('Rect', { x: 966, y: 206, width: 288, height: 392, radius: 20, fillColor: COLOR.page }),
      box({ var: 'petBox', x: 1110, y: 590 }),
      label({ var: 'goalTxt', x: 1110, y: 224, anchorX: 0.5, size: 25, bold: true }),
      list(
        { var: 'rewardList', y: 262, repeatX: 2, spaceX: 22, spaceY: 14, scaleX: 0.72, scaleY: 0.72 },
        rewardCell(),
      ),
      pillButton({ var: 'growBtn', text: '成长向导', tone: 'green', x: 1110, y: 638, height: 60, size: 26 }),
      redDot(1200, 614, 'growDot'),
    ),
    box(
      { var: 'topsp' },
      wayBack('每周任务', 'titleTxt', 180),
      pageTab('taskTab', 'taskDot', 0, '每周任务'),
      pageTab('achieveTab', 'achieveDot', 1, '成就勋章'),
      box(
        { var: 'top_right' },
        ...purse,
        button('img/common/问题.png', { var: 'explainBtn', x: -46, y: 42 }),
      ),
    ),
  ),
) {}
