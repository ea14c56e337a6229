import { join, relative } from 'node:path';
import { rootFolder } from './pack/paths';

/** A slip of the pen in what people write for the game. What it spoils is left out, and the rest plays. */
export interface Slip {
  file: string;
  line?: number;
  /** The word, lesson or text, what is wrong with it, and what to do: "tiger: has no sounds yet, ...". */
  what: string;
}

/** A place as editors and terminals open it, and every shell takes it. */
export const placeOf = ({ file, line }: Pick<Slip, 'file' | 'line'>) =>
  `${relative(rootFolder, file).replaceAll('\\', '/')}${line ? `:${line}` : ''}`;

/** One line, with the place. */
export const told = (slip: Slip) => `${placeOf(slip)} ${slip.what}`;

/** Places in code as its faults and stacks name them. */
const PLACES = /\b((?:content|server|src|scripts)[\\/][\w\\/.-]+\.ts)(?:\?[^:\s]*)?:(\d+)/g;

/** Why a file of TypeScript can't be read or run. The slip may lie in another one that it uses. */
export function slipInCode(error: unknown, file: string): Slip {
  const { message = String(error), stack = '' } = error as Partial<Error>;
  const places = [...`${message}\n${stack}`.matchAll(PLACES)].map(([, path, line]) => ({
    file: join(rootFolder, path),
    line: Number(line),
  }));
  const place = places.find((each) => each.file === file) ?? places[0] ?? { file };
  const [, unread] = /ERROR: (.+)/.exec(message) ?? [];
  const what = unread ? `${unread}; mend this line or the one before` : message.split('\n')[0];
  return { ...place, what };
}

/** In one line, why code can't be read, or names something that isn't there. Nothing for faults that only a stack explains. */
export function slipTold(error: unknown): string | undefined {
  const isSlip = error instanceof ReferenceError || /^Transform failed/.test((error as Error)?.message);
  return isSlip ? told(slipInCode(error, rootFolder)) : undefined;
}
