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

/** More would push out of sight where the game opens. A school's new books can have hundreds. */
const TOLD = 10;

/** Names the first ones, each in one line, and gives how many there are. What they spoil is left out, and the rest plays. */
export function tellSlips(): number {
  const slips = allSlips();
  if (slips.length)
    console.warn(`内容里有 ${slips.length} 处要改。不能玩的先跳过，其余照常玩：
Slips in the content: ${slips.length}. What they spoil is left out, and the rest plays:`);
  for (const slip of slips.slice(0, TOLD)) console.warn(told(slip));
  if (slips.length > TOLD)
    console.warn(`还有 ${slips.length - TOLD} 处。请按说明书里的“检查”一个一个文件看
And ${slips.length - TOLD} more: look at one file after the other, as README.md tells under "Look"`);
  return slips.length;
}
