import type { Pictures } from '../drawing';
import { cardBack } from './battle';

/** Where a card war begins, and where an opponent is waited for. */
export const cardWarHome: Pictures = {
  'cardBack.png': cardBack,
};
