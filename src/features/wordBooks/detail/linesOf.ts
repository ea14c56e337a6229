/** "Starter Unit 1" is written in two lines: "StarterUnit" over "1". */
export function linesOf(unit: string): [title: string, last: string] {
  const parts = unit.split(' ');
  const last = parts.length > 1 ? (parts.pop() ?? '') : '';
  return [parts.join(''), last];
}
