import { join } from 'node:path';
import { rootFolder } from './pack/paths';
import { plainSigns, readText } from './readText';
import { faultIn, type Slip, slipAt, Unfit } from './slips';
import { rowReader } from './tables/rows';

/** A line of a text that people write. */
export interface Line {
  file: string;
  line: number;
  text: string;
}

export interface Part {
  name: Line;
  lines: Line[];
}

/** What is wrong in the texts and tables that were read so far. */
export const writtenSlips: Slip[] = [];

/** What `read` makes of a line. A line that it can't read is named, and `otherwise` takes its place. */
export function readLine<T>(line: Line, read: (text: string) => T, otherwise: T): T {
  try {
    return read(line.text);
  } catch (error) {
    writtenSlips.push(slipAt(line, faultIn(error)));
    return otherwise;
  }
}

/** What `read` makes of each line, but for those that it can't read. */
export const readLines = <T>(lines: Line[], read: (text: string) => T): T[] =>
  lines.filter(({ text }) => text).flatMap((line) => readLine<T[]>(line, (text) => [read(text)], []));

/** Ends the reading of a line that names something which isn't there. */
export function check(name: string, known: string[]) {
  if (!known.includes(name))
    throw new Unfit(
      `没有“${name}”，只能写：${known.join('、')}`,
      `there is no "${name}"; write one of ${known.join(', ')}`,
    );
  return name;
}

export const fileOf = (path: string) => join(rootFolder, 'content', path);

/**
 * The parts of a text in this folder: each begins with "== " and its name, and one "=" does as well. Lines before the
 * first name are a part without one. Lines with "# " are notes.
 */
export function partsOf(path: string): Part[] {
  const file = fileOf(path);
  const parts: Part[] = [];
  for (const [i, written] of plainSigns(readText(file)).split('\n').entries()) {
    const line = { file, line: i + 1, text: written.trim() };
    if (/^#( |$)/.test(line.text)) continue;
    if (line.text.startsWith('='))
      parts.push({ name: { ...line, text: line.text.replace(/^=+\s*/, '') }, lines: [] });
    else if (parts.length) parts[parts.length - 1].lines.push(line);
    else if (line.text) {
      writtenSlips.push(
        slipAt(line, ['写在第一个“==”标题的前面了，请移到标题下面', 'stands before the first "=="']),
      );
      parts.push({ name: { ...line, text: '' }, lines: [line] });
    }
  }
  if (!parts.length)
    writtenSlips.push({ file, fault: ['文件是空的，请恢复原来的内容', 'is empty; bring its text back'] });
  return parts;
}

/**
 * What stands below one of these names, also where it stands several times. They come in this order, so a part with a
 * misspelled name is known by its place.
 */
export function linesBelow(name: string, names: string[], parts: Part[]): Line[] {
  let found = parts.filter((part) => part.name.text === name);
  if (!found.length) {
    found = parts.filter((part, i) => names[i] === name && !names.includes(part.name.text));
    for (const { file, line } of found.map((part) => part.name))
      writtenSlips.push({
        file,
        line,
        name,
        fault: [`请在这部分上面写“== ${name}”`, `write "== ${name}" above its lines`],
      });
  }
  return found.flatMap(({ lines }) => lines).filter(({ text }) => text);
}

/**
 * The tables of a text in this folder, by their names, which come with their columns; `tables/rows.ts` tells what those
 * say. "{name}" stands for what the code calls it.
 */
export function tablesIn<T>(
  path: string,
  columns: Record<string, string>,
  called: Record<string, string> = {},
): Record<string, T[]> {
  const parts = partsOf(path);
  const names = Object.keys(columns);
  const inFull = (text: string) =>
    text.replace(/\{(\w+)\}/g, (_, name) => called[check(name, Object.keys(called))]);
  const tables = names.map((name) => {
    const lines = linesBelow(name, names, parts);
    if (!lines.length)
      writtenSlips.push({
        file: fileOf(path),
        name,
        fault: [`没有内容，请写在“== ${name}”下面`, `has no rows; write them below "== ${name}"`],
      });
    const read = rowReader<T>(columns[name].split(' '));
    return [name, readLines(lines, (text) => read(inFull(text)))];
  });
  return Object.fromEntries(tables);
}
