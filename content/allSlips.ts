// Whatever is read tells its slips.
import './films';
import './tables';
import { grammarSlips } from './grammar/grammarSlips';
import { type Slip, told } from './slips';
import { textSlips } from './texts/textSlips';
import { wordSlips } from './words/wordSlips';
import { writtenSlips } from './written';

/** Each kind of content that people write tells its own. */
export const allSlips = (): Slip[] => [...wordSlips(), ...grammarSlips(), ...writtenSlips, ...textSlips()];

/** Names each in one line, and gives how many there are. What they spoil is left out, and the rest plays. */
export function tellSlips(): number {
  const slips = allSlips();
  for (const slip of slips) console.warn(told(slip));
  return slips.length;
}
