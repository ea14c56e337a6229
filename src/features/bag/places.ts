/** Where things stand in the bag, in units of its panel. */
export const PAGE = { width: 1200, height: 620 };

const CELL = 100;
const SPACE = 10;
const COLUMNS = 5;

/** Four rows are in sight. */
export const GRID = {
  x: 40,
  y: 156,
  cell: CELL,
  space: SPACE,
  columns: COLUMNS,
  width: COLUMNS * CELL + (COLUMNS - 1) * SPACE + 14,
  height: 4 * CELL + 3 * SPACE,
};

/** What is told of the chosen thing; its parts in units of its own. */
export const CARD = {
  x: 622,
  y: GRID.y,
  width: 540,
  height: GRID.height,
  frame: { x: 32, y: 30, width: 140, height: 140 },
  icon: { x: 102, y: 96, width: 98, height: 98 },
  /** Beside the frame. */
  text: 196,
  /** How wide the text about the thing is. */
  tale: 460,
  besideHero: 270,
  hero: { x: 418, y: 330 },
  hint: { y: 176, aboveButton: 138 },
  buttons: { y: 376, left: 152, middle: 270, right: 388 },
};
