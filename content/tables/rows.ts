export type Row = Record<string, string | number>;

/**
 * Reads a table written for people: the first line names the columns, cells are split by "|". Columns whose
 * name begins with "#" hold numbers. An empty cell leaves its field away.
 */
export function rows<T = Row>(text: string): T[] {
  const [head, ...lines] = text.trim().split('\n');
  return lines.map(rowReader<T>(head));
}

/** Reads the lines below this one. */
export function rowReader<T>(head: string) {
  const names = cells(head);
  return (line: string): T => {
    const row = cells(line);
    if (row.length !== names.length)
      throw new Error(`has ${row.length} cells, and its table ${names.length}; cells are split by "|"`);
    return Object.fromEntries(
      names.flatMap((name, i) => {
        if (!row[i]) return [];
        return [name.startsWith('#') ? [name.slice(1), numberIn(row[i])] : [name, row[i]]];
      }),
    ) as T;
  };
}

const cells = (line: string): string[] => line.split('|').map((cell) => cell.trim());

function numberIn(cell: string) {
  const number = Number(cell);
  if (Number.isNaN(number)) throw new Error(`"${cell}" is no number`);
  return number;
}

export const keyedBy = <T>(list: T[], key: (each: T) => string | number): Record<string, T> =>
  Object.fromEntries(list.map((each) => [key(each), each]));
