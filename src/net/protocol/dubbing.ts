import type { Named } from '../../core/textbookRecords';
import { answerEvent, int, op, read, reply } from './schema';
import { recording } from './speech';

/** A sentence of a film, which runs from `Tm` to `Dt` in seconds. */
export interface FilmSentence {
  Id: number;
  Word: string;
  Tm: number;
  Dt: number;
}

/** A film to dub. Not every server has a picture of it, or tells whether the player has dubbed it. */
export interface DubbingFilm extends Named {
  SgId: number;
  ImgUrl?: string;
  IsDone?: boolean;
}

/** How a sentence was spoken: score and accuracy from 0 to 100, the shares from 0 to 1. */
export interface SentenceScore {
  SId: number;
  SuggestedScore: number;
  PronAccuracy: number;
  PronFluency: number;
  PronCompletion: number;
  Words: { Word: string; PronAccuracy: number }[];
  AudioUrl: string;
}

/** Dubbing films, sentence by sentence. */
export const dubbing = {
  speechGradeList: read('SpeechGrade.List', {}, reply<{ Data: Named[] }>()),
  speechBookList: read('SpeechBook.List', { SgId: int }, reply<{ Data: DubbingFilm[] | undefined }>()),
  speechSubList: read(
    'SpeechSub.List',
    { SbId: int },
    reply<{ Data: { SoundFile: string; List: FilmSentence[] } }>(),
  ),
  speechStatus: read('Speech.Status', { SbId: int }, reply<{ Data: { SubStatus?: SentenceScore[] } }>()),
  Speech_SoundCommit: op(
    'Speech.SoundCommit',
    { SId: int, ...recording },
    answerEvent<{ Data: SentenceScore }>(),
  ),
  /** `Awards` is a text: the coins, then further values after commas. */
  speechEnd: op('Speech.End', { SbId: int }, answerEvent<{ Awards?: string }>()),
};
