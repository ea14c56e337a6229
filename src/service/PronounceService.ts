import { type Failed, Service } from './Service';

/** Dubbing films, sentence by sentence. */
export class PronounceService extends Service {
  constructor() {
    super('PronounceService');
    this.raiseData('SpeechGrade_List', 'SpeechBook_List', 'SpeechSub_List', 'Speech_Status');
    this.raise('Speech_SoundCommit', 'Speech_End');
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

  Speech_SoundCommit(SId: number, MemberToken: string, AudioData: unknown, failed?: Failed) {
    this.request('Speech_SoundCommit', { SId, MemberToken, AudioData }, failed);
  }

  speechEnd(SbId: number, failed?: Failed) {
    this.request('Speech_End', { SbId }, failed);
  }
}
