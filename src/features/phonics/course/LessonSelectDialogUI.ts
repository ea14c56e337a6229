/*
 * Describes the dialog for choosing a lesson: a sentence about the reward with pictures between
 * its words, a bar of stars, and a scrolling list with one lesson per row.
 */
import { list, type MembersOf } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import type { Cell } from '../../../engine/list/list';
import { pillButton } from '../../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture, SCROLLS } from '../../../kit/panels';
import { label } from '../../../kit/text';
import { starBar, starRow } from './courseParts';

const SIZE = { width: 860, height: 620 };
/**
 * With a margin of 44 at both sides this fills the dialog: 44 + 772 + 44 = 860.
 */
const ROW = { width: 772, height: 96 };

/**
 * The tap handler of the dialog compares the hit with the name `startBtn`, so the two must change
 * together.
 */
const lessonRow = () =>
  box(
    ROW,
    picture('img/dialog/list_bg.png', { sizeGrid: '30,30,30,30', ...ROW }),
    label({ var: 'titleTxt', x: 28, y: 47, anchorY: 0.5, size: 27, bold: true }),
    ...starRow(440, 46, 48),
    pillButton({
      var: 'startBtn',
      textVar: 'startTxt',
      text: '开始',
      x: 674,
      y: 48,
      width: 164,
      height: 72,
      mouseEnabled: true,
    }),
  );
export type LessonRow = Cell<MembersOf<ReturnType<typeof lessonRow>>>;

const promise = (text: string, x: number) => label({ text, x, y: 104, size: 23, ...MIDDLE });

/**
 * Rows follow each other at 96 + 8 = 104, so a list height of 384 shows three whole rows and part
 * of a fourth.
 */
export class LessonSelectDialogUI extends layout(
  dialogPanel(
    { title: '选择挑战内容', ...SIZE, foot: 26 },
    promise('当你获得所有星星将获得', 250),
    picture('', { var: 'badgeImg', x: 420, y: 102, width: 76, height: 76, ...MIDDLE }),
    promise('勋章和', 500),
    picture('img/smallgmae/gamemenu/gift.png', { x: 574, y: 102, width: 66, height: 66, ...MIDDLE }),
    promise('其他奖励哦！', 682),
    starBar({ x: 312, y: 166, width: 160 }),
    list(
      { var: 'lessonList', x: 44, y: 200, width: ROW.width, height: 384, repeatX: 1, spaceY: 8, ...SCROLLS },
      lessonRow(),
    ),
  ),
) {}
