/*
 * Lays out the dialog for the player's portrait: at the left a large preview with the frame's name
 * and the save button, at the right two tabs above a scrolling grid. Both preview and cells are
 * built from the same avatar parts in different sizes, and ChangeHeadBoxDialog fills them.
 */
import { list, node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { avatar } from '../../kit/avatar';
import { pillButton } from '../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture, SCROLLS } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { tab } from '../../kit/tabs';
import { label } from '../../kit/text';

/**
 * Five cells and four gaps of 10 take 690 of the list's 692. In its height of 412 fit two rows and
 * 100 of the third.
 */
const CELL = { width: 130, height: 146 };
/**
 * The middle of the blue panel: 44 + 304 / 2.
 */
const PREVIEW = 196;

/**
 * The order is the order of drawing: the focus lies behind the portrait, the lock and the mark of
 * use in front. ChangeHeadBoxDialog sets the visibility of these three for each cell.
 */
const choice = () =>
  box(
    CELL,
    node('Rect', {
      var: 'focus',
      ...CELL,
      radius: 26,
      fillColor: '#ffe3a3',
      lineColor: '#ff9a1f',
      lineWidth: 4,
    }),
    ...avatar({ x: 65, y: 66, size: 80 }),
    picture('img/roleInfo/lock.png', { var: 'lockImg', x: 104, y: 112, ...MIDDLE }),
    box(
      { var: 'usingTip', x: 65, y: 126 },
      node('Rect', { x: -42, y: -14, width: 84, height: 28, radius: 14, fillColor: '#55b833' }),
      label({ text: '使用中', ...MIDDLE, size: 22, color: COLOR.white, bold: true }),
    ),
  );

export class ChangeHeadBoxDialogUI extends layout(
  dialogPanel(
    { title: '头像调整', width: 1092, height: 600, foot: 28 },
    node('Rect', { x: 44, y: 80, width: 304, height: 472, radius: 30, fillColor: '#dff4ff' }),
    label({ text: '头像框预览', x: PREVIEW, y: 106, ...MIDDLE, size: 22, color: COLOR.soft }),
    ...avatar({ x: PREVIEW, y: 244, size: 168 }),
    label({ var: 'nameTxt', x: PREVIEW, y: 394, ...MIDDLE, size: 26, font: FONT.title }),
    pillButton({
      var: 'saveBtn',
      text: '保存',
      tone: 'green',
      x: PREVIEW,
      y: 478,
      width: 210,
      height: 76,
      size: 36,
    }),
    tab({ var: 'headBoxTab', text: '头像框', x: 372, y: 80 }),
    tab({ var: 'headTab', text: '头像', x: 568, y: 80 }),
    list(
      {
        var: 'itemList',
        x: 372,
        y: 152,
        width: 692,
        height: 412,
        repeatX: 5,
        spaceX: 10,
        spaceY: 10,
        ...SCROLLS,
      },
      choice(),
    ),
  ),
) {}
