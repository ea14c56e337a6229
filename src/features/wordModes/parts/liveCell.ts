import type { Cell } from '../../../engine/list/list';
import { restAtFirst } from '../../../engine/pointer';
import { tween } from '../../../engine/time/tween';

/** A wrong answer that nobody needs to consider any more. */
export const STEPPED_BACK = 0.4;

/** The cells of a list come in one after the other, and each gives way to a finger. */
export function liveCell(cell: Cell, order: number) {
  restAtFirst(cell);
  cell.scale = 0.8;
  tween(cell, { scaleX: 1, scaleY: 1 }, 260, { ease: 'backOut', delay: 50 * order });
  cell.on('down', press, cell);
  for (const end of ['up', 'out'] as const) cell.on(end, letGo, cell);
}

function press(this: Cell) {
  tween(this, { scaleX: 0.96, scaleY: 0.96 }, 60);
}

function letGo(this: Cell) {
  tween(this, { scaleX: 1, scaleY: 1 }, 120, { ease: 'backOut' });
}
