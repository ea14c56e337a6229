import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { islands } from './lessonFiles';

/** Units of words whose lessons may not be written yet, in teaching order, from the folder that MASTER names. */
export function masterUnits(): string[][] {
  const folder = process.env.MASTER;
  if (!folder) return [];
  const files = islands.map((island) => join(folder, `island${island}.txt`)).filter(existsSync);
  return files.flatMap((file) =>
    readFileSync(file, 'utf8')
      .split('\n')
      .filter((line) => line.includes(':') && !line.startsWith('#'))
      .map((line) =>
        line
          .slice(line.indexOf(':') + 1)
          .split(',')
          .map((word) => word.trim())
          .filter(Boolean),
      ),
  );
}

/** Where a unit isn't as it was planned. */
export function differences(unit: string[]): string[] {
  const master = masterUnits();
  const planned = master.find((words) => words.some((word) => unit.includes(word))) ?? [];
  const missing = planned.filter((word) => !unit.includes(word));
  const other = unit.filter((word) => master.length && !planned.includes(word));
  return [
    ...missing.map((word) => `${word}: is missing in the unit of "${unit[0]}"`),
    ...other.map((word) => `${word}: the master list has it elsewhere or not at all`),
  ];
}
