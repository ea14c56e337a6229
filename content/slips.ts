import { relative } from 'node:path';
import { rootFolder } from './pack/paths';

/** A slip of the pen in what people write for the game. What it spoils is left out, and the rest plays. */
export interface Slip {
  file: string;
  line?: number;
  /** The word, lesson or text, what is wrong with it, and what to do: "tiger: has no sounds yet, ...". */
  what: string;
}

/** One line, with the place as editors and terminals open it. */
export const told = ({ file, line, what }: Slip) =>
  `${relative(rootFolder, file).replaceAll('\\', '/')}${line ? `:${line}` : ''} ${what}`;
