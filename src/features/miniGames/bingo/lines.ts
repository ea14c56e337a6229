/** The cells of a board of `size` by `size` that make a line: each row with the column that begins beside it, then both diagonals. */
function linesOf(size: number): number[][] {
  const each = Array.from({ length: size }, (_, i) => i);
  const row = (nr: number) => each.map((i) => nr * size + i);
  const column = (nr: number) => each.map((i) => i * size + nr);
  const [first, ...others] = each;
  return [
    row(first),
    ...each.map(column),
    ...others.map(row),
    each.map((i) => i * (size + 1)),
    each.map((i) => (i + 1) * (size - 1)),
  ];
}

/** The first line of which all cells are open. */
export const bingoOf = (open: ReadonlySet<number>, size: number) =>
  linesOf(size).find((line) => line.every((cell) => open.has(cell)));
