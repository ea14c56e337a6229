export type Row = Record<string, string | number>;

/**
 * Reads a table written for people: the first line names the columns, cells are split by "|". Columns whose
 * name begins with "#" hold numbers. An empty cell leaves its field away.
 */
export function rows<T = Row>(text: string): T[] {
  const [heads, ...lines] = text.trim().split('\n').map(cells);
  return lines.map((line) => {
    const fields = heads.flatMap((head, index) => {
      if (!line[index]) return [];
      return [head.startsWith('#') ? [head.slice(1), Number(line[index])] : [head, line[index]]];
    });
    return Object.fromEntries(fields) as T;
  });
}

const cells = (line: string): string[] => line.split('|').map((cell) => cell.trim());

export const keyedBy = <T>(list: T[], key: (each: T) => string | number): Record<string, T> =>
  Object.fromEntries(list.map((each) => [key(each), each]));
