// They use all texts that `written.ts` reads, which notes down what is wrong there.
import './films';
import './tables';
import './texts/voices';
import { grammarSlips } from './grammar/grammarSlips';
import { type Slip, told } from './slips';
import { bagSlips } from './tables/looks';
import { textSlips } from './texts/textSlips';
import { lostLessons } from './words';
import { wordSlips } from './words/wordSlips';
import { writtenSlips } from './written';

/**
 * Each kind of content that people write tells its own. While a lesson has lost all its words, only that is told: wherever
 * they are used, there seems to be a slip.
 */
export const allSlips = (): Slip[] =>
  lostLessons.length
    ? lostLessons
    : [...wordSlips(), ...grammarSlips(), ...writtenSlips, ...textSlips(), ...bagSlips()];

/** Names each in one line, and gives how many there are. What they spoil is left out, and the rest plays. */
export function tellSlips(): number {
  const slips = allSlips();
  if (slips.length)
    console.warn(`内容里有 ${slips.length} 处要改。不能玩的先跳过，其余照常玩：
Slips in the content: ${slips.length}. What they spoil is left out, and the rest plays:`);
  for (const slip of slips) console.warn(told(slip));
  return slips.length;
}
