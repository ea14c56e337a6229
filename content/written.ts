import { join } from 'node:path';
import { rootFolder } from './pack/paths';
import { plainSigns, readText } from './readText';
import type { Slip } from './slips';
import { type Row, rowReader } from './tables/rows';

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

/** Names a line by its beginning. */
export const slipIn = ({ text, ...place }: Line, what: string): Slip => ({
  ...place,
  what: `${text.length > 24 ? `${text.slice(0, 24)}…` : text}: ${what}`,
});

/** What `read` makes of a line. A line that it can't read is named, and `otherwise` takes its place. */
export function readLine<T>(line: Line, read: (text: string) => T, otherwise: T): T {
  try {
    return read(line.text);
  } catch (error) {
    writtenSlips.push(slipIn(line, (error as Error).message));
    return otherwise;
  }
}

/** What `read` makes of each line, but for those that it can't read. */
export const readLines = <T>(lines: Line[], read: (text: string) => T): T[] =>
  lines.filter(({ text }) => text).flatMap((line) => readLine<T[]>(line, (text) => [read(text)], []));

/** Ends the reading of a line that names something which isn't there. */
export function check(name: string, known: string[]) {
  if (!known.includes(name)) throw new Error(`there is no "${name}"; write one of ${known.join(', ')}`);
  return name;
}

export const fileOf = (path: string) => join(rootFolder, 'content', path);

/** The parts of a text in this folder: each begins with "== " and its name. Lines with "# " are notes. */
export function partsOf(path: string): Part[] {
  const file = fileOf(path);
  const parts: Part[] = [];
  for (const [i, written] of plainSigns(readText(file)).split('\n').entries()) {
    const line = { file, line: i + 1, text: written.trim() };
    if (/^#( |$)/.test(line.text)) continue;
    if (line.text.startsWith('=='))
      parts.push({ name: { ...line, text: line.text.slice(2).trim() }, lines: [] });
    else if (parts.length) parts[parts.length - 1].lines.push(line);
    else if (line.text) writtenSlips.push(slipIn(line, 'stands before the first "=="'));
  }
  return parts;
}

/**
 * The tables of a text in this folder, by the names of their parts. `tables/rows.ts` tells what columns say. "{name}"
 * stands for what the code calls it.
 */
export function tablesIn(path: string, names: Record<string, string> = {}) {
  const parts = partsOf(path);
  const named = (text: string) =>
    text.replace(/\{(\w+)\}/g, (_, name) => names[check(name, Object.keys(names))]);
  let turn = 0;
  return <T = Row>(name: string, columns: string): T[] => {
    // They are asked for as they stand there, so one with a misspelled name is known by its place.
    const part = parts.find((part) => part.name.text === name) ?? parts[turn];
    turn++;
    if (part?.name.text !== name)
      writtenSlips.push({
        file: fileOf(path),
        what: `${name}: no table has this name; write "== ${name}" above it`,
      });
    const read = rowReader<T>(columns.split(' '));
    return readLines(part?.lines ?? [], (text) => read(named(text)));
  };
}
