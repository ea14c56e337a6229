import { Unfit } from '../slips';

export type Row = Record<string, string | number>;

/**
 * Reads a table written for people: the first line names the columns, cells are split by "|". Columns whose
 * name begins with "#" hold numbers, and with "№" numbers that are kept as texts, as "110" or "0_". Where it
 * ends with "?", an empty cell leaves its field away.
 */
export function rows<T = Row>(text: string): T[] {
  const [head, ...lines] = text.trim().split('\n');
  return lines.map(rowReader<T>(cells(head)));
}

/** Reads lines with these columns. */
export const rowReader =
  <T>(columns: string[]) =>
  (line: string): T => {
    const row = cells(line);
    if (row.length !== columns.length) {
      const inFull = columns.join(' | ').replace(/[#№?]/g, '');
      throw new Unfit(`有 ${row.length} 格，应该写成 ${inFull}`, `has ${row.length} cells; write ${inFull}`);
    }
    const fields = columns.flatMap((column, i): [string, string | number][] => {
      const [, sign, name, isOptional] = /^([#№]?)(.+?)(\??)$/.exec(column) ?? [];
      if (!row[i] && !isOptional) throw new Unfit(`缺少“${name}”这一格`, `has nothing for "${name}"`);
      if (sign === '№') numberIn(row[i].replace(/_$/, ''));
      return row[i] ? [[name, sign === '#' ? numberIn(row[i]) : row[i]]] : [];
    });
    return Object.fromEntries(fields) as T;
  };

const cells = (line: string): string[] => line.split(/[|｜]/).map((cell) => cell.trim());

function numberIn(cell: string) {
  const number = Number(cell);
  if (Number.isNaN(number)) throw new Unfit(`“${cell}”不是数字`, `"${cell}" is no number`);
  return number;
}

export const keyedBy = <T>(list: T[], key: (each: T) => string | number): Record<string, T> =>
  Object.fromEntries(list.map((each) => [key(each), each]));
