import type { Request } from '../net/protocol';
import { type Failed, Service } from './Service';

/** The courses of letters, letter groups and phonetic symbols. */
export class PhonicsKidsService extends Service {
  constructor() {
    super('PhonicsKidsService');
    this.raiseData('PhonicsKids_Letter', 'PhonicsKids_Group', 'PhonicsKids_GroupWord');
    this.raiseData('PhonicsKids_Symbol', 'PhonicsKids_Passed');
    this.raise('PhonicsKidsLetter_SoundCommit', 'PhonicsKidsGroup_SoundCommit');
    this.raise('PhonicsKidsSymbol_SoundCommit');
  }

  phonicsKidsLetter(failed?: Failed) {
    this.request('PhonicsKids_Letter', {}, failed);
  }

  phonicsKidsGroup(Level: Request<'PhonicsKids_Group'>['Level'], failed?: Failed) {
    this.request('PhonicsKids_Group', { Level }, failed);
  }

  phonicsKidsGroupWord(Id: number, failed?: Failed) {
    this.request('PhonicsKids_GroupWord', { Id }, failed);
  }

  phonicsKidsSymbol(failed?: Failed) {
    this.request('PhonicsKids_Symbol', {}, failed);
  }

  phonicsKidsPassed(failed?: Failed) {
    this.request('PhonicsKids_Passed', {}, failed);
  }

  KidsLetterSoundCommit(Id: number, MemberToken: string, AudioData: unknown, failed?: Failed) {
    this.request('PhonicsKidsLetter_SoundCommit', { Id, MemberToken, AudioData }, failed);
  }

  /** `Id` is the group; the server knows which of its words is read. */
  KidsGroupSoundCommit(Id: number, MemberToken: string, AudioData: unknown, failed?: Failed) {
    this.request('PhonicsKidsGroup_SoundCommit', { Id, MemberToken, AudioData }, failed);
  }

  KidsSymbolSoundCommit(Id: number, MemberToken: string, AudioData: unknown, failed?: Failed) {
    this.request('PhonicsKidsSymbol_SoundCommit', { Id, MemberToken, AudioData }, failed);
  }
}
