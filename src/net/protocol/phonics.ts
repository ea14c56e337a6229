import type { LightWord } from '../../core/wordRecords';
import { dataEvent, int, oneOf, op, optional, read, reply, text } from './schema';
import { recording, type SpeechScore } from './speech';

export interface PhonicsLetter {
  Id: number;
  Upper: string;
  Low: string;
  Symbol: string;
  Score?: number;
  PassFlag: 0 | 1;
  VideoUrl: string;
  /** How the letter is written. */
  SpellVideo: string;
}

export interface PhonicsGroup {
  Id: number;
  /** Empty for a blank cell of the board. */
  Letters: string;
  PassFlag: string;
  VideoUrl: string;
}

/** Words of a group; `LastIndex` of them were read already. */
export interface GroupWords {
  SubJson: LightWord[];
  LastIndex: number;
}

export interface PhonicsSymbol {
  Id: number;
  Symbol: string;
  Score: number;
  VideoUrl: string;
}

/** Progress in percent. */
interface Progress {
  FRate: number;
}

/** The letter groups of a level, cell by cell. */
export interface GroupBoard extends Progress {
  List: PhonicsGroup[];
}

export interface LetterBoard extends Progress {
  List: PhonicsLetter[];
}

/** Progress of consonants (`FRate`) and of vowels (`YRate`). */
export interface SymbolProgress extends Progress {
  YRate: number;
}

/** How a letter or a symbol was said. Without `Phone` it could not be judged. */
export interface SpokenSound extends Progress {
  Phone?: { SuggestedScore: number; AudioUrl: string };
}

const spoken = { Id: int, ...recording };

/** Letters, groups of letters and phonetic symbols. */
export const phonics = {
  phonicsKidsLetter: read('PhonicsKids.Letter', {}, reply<{ Data: LetterBoard }>()),
  phonicsKidsGroup: read(
    'PhonicsKids.Group',
    { Level: oneOf('1', '2', '3', '4', '5') },
    reply<{ Data: GroupBoard }>(),
  ),
  phonicsKidsGroupWord: read('PhonicsKids.GroupWord', { Id: int }, reply<{ Data: GroupWords }>()),
  phonicsKidsSymbol: read(
    'PhonicsKids.Symbol',
    {},
    reply<{ Data: SymbolProgress & { List: PhonicsSymbol[] } }>(),
  ),
  /** One number for each of the six levels: passed at 100. */
  phonicsKidsPassed: read('PhonicsKids.Passed', {}, dataEvent<number[]>()),
  KidsLetterSoundCommit: op('PhonicsKidsLetter.SoundCommit', spoken, reply<SpokenSound>()),
  /** `Id` is the group. Without `Word` the recording is that of the next word of the group. */
  KidsGroupSoundCommit: op(
    'PhonicsKidsGroup.SoundCommit',
    { ...spoken, Word: optional(text) },
    reply<SpeechScore>(),
  ),
  KidsSymbolSoundCommit: op('PhonicsKidsSymbol.SoundCommit', spoken, reply<SpokenSound & SymbolProgress>()),
};
