import { type Failed, Service } from './Service';

/** Dubbing films, sentence by sentence. */
export class PronounceService extends Service {
  constructor() {
    super('PronounceService');
    this.raiseData('SpeechGrade_List', 'SpeechBook_List', 'SpeechSub_List', 'Speech_Status');
    this.raise('Speech_SoundCommit', 'Speech_End');
  }

  speechGradeList(failed?: Failed) {
    this.call('SpeechGrade_List', {}, undefined, failed);
  }

  speechBookList(SgId: number, failed?: Failed) {
    this.call('SpeechBook_List', { SgId }, undefined, failed);
  }

  speechSubList(SbId: number, failed?: Failed) {
    this.call('SpeechSub_List', { SbId }, undefined, failed);
  }

  speechStatus(SbId: number, failed?: Failed) {
    this.call('Speech_Status', { SbId }, undefined, failed);
  }

  Speech_SoundCommit(SId: number, MemberToken: string, AudioData: unknown, failed?: Failed) {
    this.call('Speech_SoundCommit', { SId, MemberToken, AudioData }, undefined, failed);
  }

  speechEnd(SbId: number, failed?: Failed) {
    this.call('Speech_End', { SbId }, undefined, failed);
  }
}
