// Whatever is read tells its slips.
import './films';
import './tables';
import { grammarSlips } from './grammar/grammarSlips';
import type { Slip } from './slips';
import { textSlips } from './texts/textSlips';
import { wordSlips } from './words/wordSlips';
import { writtenSlips } from './written';

/** Each kind of content that people write tells its own. The packer names them all. */
export const allSlips = (): Slip[] => [...wordSlips(), ...grammarSlips(), ...writtenSlips, ...textSlips()];
