import type { Slip } from './slips';
import { wordSlips } from './words/wordSlips';

/** Each kind of content that people write tells its own. The packer names them all. */
export const allSlips = (): Slip[] => [...wordSlips()];
