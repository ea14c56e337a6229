/*
 * Sends the requests for dubbing. `SgId` picks the list of books, and `SbId` then picks what is
 * listed, its status and its end. The answers aren't returned to the callers.
 */
import { pronounce } from '../net/protocol/pronounce';
import { type Failed, Service } from './Service';

/** Dubbing films, sentence by sentence. */
export class PronounceService extends Service<typeof pronounce> {
  constructor() {
    super('PronounceService', pronounce);
  }

  speechGradeList(failed?: Failed) {
    this.request('SpeechGrade_List', {}, failed);
  }

  speechBookList(SgId: number, failed?: Failed) {
    this.request('SpeechBook_List', { SgId }, failed);
  }

  speechSubList(SbId: number, failed?: Failed) {
    this.request('SpeechSub_List', { SbId }, failed);
  }

  speechStatus(SbId: number, failed?: Failed) {
    this.request('Speech_Status', { SbId }, failed);
  }

  /**
   * Takes an `SId`, unlike the methods around it, which take an `SbId`. Both are plain numbers, so
   * the compiler won't notice a mix-up.
   */
  Speech_SoundCommit(SId: number, MemberToken: string, AudioData: unknown, failed?: Failed) {
    this.request('Speech_SoundCommit', { SId, MemberToken, AudioData }, failed);
  }

  speechEnd(SbId: number, failed?: Failed) {
    this.request('Speech_End', { SbId }, failed);
  }
}
