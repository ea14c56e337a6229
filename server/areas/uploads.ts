import { wordOfBook } from './bookUnits';
import { spokenSentence } from './dubbing';
import { letterSound, symbolSound, wordOfGroup } from './phonics';
import { wordOfLevel } from './reading';

/** What the page records and uploads, by where it is sent to, below "/audio/". */
export const uploads = {
  'word/game': wordOfLevel,
  game: wordOfLevel,
  classification: wordOfBook,
  'phonics/group': wordOfGroup,
  speech: spokenSentence,
  'phonics/letter': letterSound,
  'phonics/symbol': symbolSound,
};
