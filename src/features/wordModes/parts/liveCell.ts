import type { Cell } from '../../../engine/list/list';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';

/** A wrong answer that nobody needs to consider any more. */
export const STEPPED_BACK = 0.4;

const ARRIVAL = 260;

/**
 * The cells of a list come in one after the other, and each gives way to a finger. A tap before a cell is there meant
 * something else.
 */
export function liveCell(cell: Cell, order: number) {
  const delay = 50 * order;
  cell.scale = 0.8;
  cell.mouseEnabled = false;
  tween(cell, { scaleX: 1, scaleY: 1 }, ARRIVAL, { ease: 'backOut', delay });
  clock.after(delay + ARRIVAL, wake, cell);
  cell.on('down', press, cell);
  for (const end of ['up', 'out'] as const) cell.on(end, letGo, cell);
}

function wake(this: Cell) {
  this.mouseEnabled = true;
}

function press(this: Cell) {
  tween(this, { scaleX: 0.96, scaleY: 0.96 }, 60);
}

function letGo(this: Cell) {
  tween(this, { scaleX: 1, scaleY: 1 }, 120, { ease: 'backOut' });
}
