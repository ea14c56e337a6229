/*
 * Lays out the question before a change of island or book. The texts suit an island; for a book
 * IslandConfirmDialog rewrites the question, hides levelTxt and lowers the name.
 */
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { dialogPanel } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label } from '../../kit/text';

/**
 * Centred in the dialog's width of 640, with 40 free at each side.
 */
const line = { x: 320, width: 560, anchorX: 0.5, anchorY: 0.5, align: 'center' } as const;

/** Where the name stands, alone or above the difficulty. */
export const NAME_Y = { alone: 210, above: 188 };

/**
 * Both buttons are 124 from the middle, so IslandConfirmDialog can swap their x and the row stays
 * even.
 */
export class IslandConfirmDialogUI extends layout(
  dialogPanel(
    { title: '提示', width: 640, height: 407, closes: false },
    label({ var: 'msgTxt', text: '确定切换到以下岛屿挑战吗？', ...line, y: 114, size: 28 }),
    label({
      var: 'nameTxt',
      text: '《魔法森林》',
      ...line,
      y: NAME_Y.above,
      size: 42,
      font: FONT.title,
      color: '#b5600a',
    }),
    label({ var: 'levelTxt', text: '(难度：小学1-3年级)', ...line, y: 244, size: 26, color: COLOR.soft }),
    pillButton({ var: 'cancelBtn', textVar: 'cancelTxt', text: '取消', tone: 'blue', x: 196, y: 344 }),
    pillButton({ var: 'sureBtn', textVar: 'sureTxt', text: '确定', tone: 'green', x: 444, y: 344 }),
  ),
) {}
