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
    this.call('PhonicsKids_Letter', {}, undefined, failed);
  }

  phonicsKidsGroup(Level: Request<'PhonicsKids_Group'>['Level'], failed?: Failed) {
    this.call('PhonicsKids_Group', { Level }, undefined, failed);
  }

  phonicsKidsGroupWord(Id: number, failed?: Failed) {
    this.call('PhonicsKids_GroupWord', { Id }, undefined, failed);
  }

  phonicsKidsSymbol(failed?: Failed) {
    this.call('PhonicsKids_Symbol', {}, undefined, failed);
  }

  phonicsKidsPassed(failed?: Failed) {
    this.call('PhonicsKids_Passed', {}, undefined, failed);
  }

  KidsLetterSoundCommit(Id: number, MemberToken: string, AudioData: unknown, failed?: Failed) {
    this.call('PhonicsKidsLetter_SoundCommit', { Id, MemberToken, AudioData }, undefined, failed);
  }

  /** `Id` is the group; the server knows which of its words is read. */
  KidsGroupSoundCommit(Id: number, MemberToken: string, AudioData: unknown, failed?: Failed) {
    this.call('PhonicsKidsGroup_SoundCommit', { Id, MemberToken, AudioData }, undefined, failed);
  }

  KidsSymbolSoundCommit(Id: number, MemberToken: string, AudioData: unknown, failed?: Failed) {
    this.call('PhonicsKidsSymbol_SoundCommit', { Id, MemberToken, AudioData }, undefined, failed);
  }
}
