import { join, relative } from 'node:path';
import { rootFolder } from './pack/paths';

/** What is wrong and what to do, in plain Chinese for parents and teachers, and in English. */
export type Fault = readonly [chinese: string, english: string];

/** Nothing where all is well. */
export type Found = Fault | false | undefined | '';

export const faultsIn = (found: Found[]): Fault[] => found.filter((fault) => !!fault);

/** A slip of the pen in what people write for the game. What it spoils is left out, and the rest plays. */
export interface Slip {
  file: string;
  line?: number;
  /** The word, lesson or text that has it. */
  name?: string;
  fault: Fault;
}

/** Ends the reading of what can't be read or played. */
export class Unfit extends Error {
  readonly fault: Fault;

  constructor(...fault: Fault) {
    super(fault.join(' / '));
    this.fault = fault;
  }
}

/** Why something couldn't be read. What only the machine says is English. */
export const faultIn = (error: unknown): Fault => {
  const { fault, message = String(error) } = error as Partial<Unfit>;
  const [reason] = message.split('\n');
  return fault ?? [`这里写错了：${reason}`, reason];
};

/** Names a line by its beginning. */
export const slipAt = (
  { text, ...place }: { file: string; line: number; text: string },
  fault: Fault,
): Slip => ({
  ...place,
  name: text.length > 24 ? `${text.slice(0, 24)}…` : text,
  fault,
});

/** A place as editors and terminals open it, and every shell takes it. */
export const placeOf = ({ file, line }: Pick<Slip, 'file' | 'line'>) =>
  `${relative(rootFolder, file).replaceAll('\\', '/')}${line ? `:${line}` : ''}`;

/** With the place, in a line for each language. */
export const told = ({ name, fault: [chinese, english], ...place }: Slip) =>
  `${placeOf(place)} ${name ? `${name}：` : ''}${chinese}\n  ${name ? `${name}: ` : ''}${english}`;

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
  const fault: Fault = unread
    ? [`这一行或上一行写错了：${unread}`, `${unread}; mend this line or the one before`]
    : faultIn(error);
  return { ...place, fault };
}

/** Why code can't be read, or names something that isn't there. Nothing for faults that only a stack explains. */
export function slipTold(error: unknown): string | undefined {
  const isSlip = error instanceof ReferenceError || /^Transform failed/.test((error as Error)?.message);
  return isSlip ? told(slipInCode(error, rootFolder)) : undefined;
}
