import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Records used to be files, "7.json", each with the one before it as "7.json.old". They stay where they are. */
export function readOldFiles<T>(folder: string) {
  const names = existsSync(folder) ? readdirSync(folder) : [];
  const ids = new Set(names.flatMap((name) => /^(\d+)\.json(\.old)?$/.exec(name)?.[1] ?? []));
  const records = new Map<number, T>();
  for (const id of ids) {
    const file = join(folder, `${id}.json`);
    const record = read<T>(file) ?? read<T>(`${file}.old`);
    if (record) records.set(Number(id), record);
  }
  return records;
}

function read<T>(file: string): T | undefined {
  if (!existsSync(file)) return;
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    console.error(`${file} is damaged. The one before it is taken, if there is one.`);
  }
}
