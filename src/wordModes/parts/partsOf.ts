import type { Cell } from '../../engine/list/list';

/** What a cell is made of, by the names in its layout. */
export const partsOf = <Parts>(cell: Cell) =>
  Object.fromEntries(cell.children.map((part) => [part.name, part])) as Parts;
