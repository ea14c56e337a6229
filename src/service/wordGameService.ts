import { progress } from '../core/progress';
import { wordGame } from '../net/protocol/wordGame';
import { service } from './service';

/** The units of the islands: their words, the answers to them, and how far the player is. */
export const wordGameService = service(wordGame, {
  WordSubmit({ PassFlag, PassHistory }) {
    if (PassFlag === 1) progress.told(PassHistory);
  },
});
