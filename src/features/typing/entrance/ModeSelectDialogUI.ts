/*
 * The layout of the dialog in which a part is chosen: the parts on the left, and on the right the
 * stars, the starts and the records of the selected one. The row builders give the list cells
 * their named fields, which ModeSelectDialog fills. Texts, locks and most pictures are therefore
 * empty or provisional here.
 */
import { TYPING_PARTS } from '../../../core/rules/typing';
import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';

const LOOK = { width: 330, height: 66, sizeGrid: '30,30,30,30' } as const;

/**
 * Lock and pass mark share one spot at the right end, because a part passed in its turn is no
 * longer locked. The dialog shows or hides them for each row.
 */
const part = () =>
  box(
    { width: 330, height: 66 },
    button(
      'img/fingerTrainLevel/row.png',
      { var: 'partBtn', x: 165, y: 33, ...LOOK },
      picture('', { var: 'kindImg', x: 42, y: 31, width: 56, height: 50, ...MIDDLE }),
      label({ var: 'nameTxt', x: 80, y: 32, size: 25, font: FONT.title, anchorY: 0.5 }),
      picture('img/fingerTrainLevel/lock.png', {
        var: 'lockImg',
        x: 298,
        y: 32,
        width: 40,
        height: 40,
        ...MIDDLE,
      }),
      picture('img/fingerTrainLevel/pass.png', {
        var: 'passIcon',
        x: 298,
        y: 32,
        width: 40,
        height: 40,
        ...MIDDLE,
      }),
    ),
  );

/**
 * The text stands at 180, left of the middle at 200, to leave room for the star at 360. Three rows
 * take 3 * 82 + 2 * 8 = 262, so the list ends at 446, above the records at 476.
 */
const start = () =>
  box(
    { width: 400, height: 82 },
    button(
      'img/dialog/greenbtn.png',
      { var: 'startBtn', x: 200, y: 40, width: 400, height: 76, sizeGrid: '30,36,36,36' },
      title({ var: 'startTxt', x: 180, y: 34, size: 27, edge: '#2f7d19' }),
      picture('img/common/star.png', { var: 'starImg', x: 360, y: 34, width: 46, height: 46, ...MIDDLE }),
    ),
  );

/**
 * Grey until the dialog compares the score with the star's threshold.
 */
const star = <const V extends string>(place: V, x: number) =>
  picture('img/common/star_g.png', { var: place, x, y: 124, width: 52, height: 52, ...MIDDLE });

/** The six parts of the typing course, and how to begin the chosen one. */
export class ModeSelectDialogUI extends layout(
  dialogPanel(
    { title: '指法训练', width: 900, height: 600, foot: 24 },
    list({ var: 'partList', x: 52, y: 88, repeatX: 1, repeatY: TYPING_PARTS.length, spaceY: 10 }, part()),
    label({ text: '收集3颗星星激活：', x: 436, y: 112, size: 24, color: COLOR.soft }),
    star('star1', 664),
    star('star2', 713),
    star('star3', 762),
    picture('', { var: 'partIcon', x: 830, y: 122, ...MIDDLE, scaleX: 0.52, scaleY: 0.52 }),
    list({ var: 'startList', x: 436, y: 184, repeatX: 1, repeatY: 3, spaceY: 8 }, start()),
    // A battle begins in one way only, so its monster has room.
    picture('', { var: 'foeImg', x: 636, y: 368, ...MIDDLE }),
    label({ var: 'myRecordTxt', x: 436, y: 476, size: 22 }),
    label({ var: 'recordTxt', x: 436, y: 510, size: 22, color: COLOR.soft }),
  ),
) {}
