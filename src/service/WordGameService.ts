import { progress } from '../core/progress';
import { adventure } from '../net/protocol/adventure';
import { service } from './service';

/** The units of the islands: their words, the answers to them, and how far the player is. */
export class WordGameService extends service(adventure, {
  WordSubmit({ PassFlag, PassHistory }) {
    if (PassFlag === 1) progress.told(PassHistory);
  },
}) {}
