/*
 * Sends the requests of the phonics courses: the letters, groups and symbols to learn, what was
 * passed, and recordings of the player's voice. Everything goes through `request`, so no method
 * returns an answer, and `failed` is the only thing a caller can pass to hear back.
 */
import type { Request } from '../net/protocol';
import { phonicsKids } from '../net/protocol/phonicsKids';
import { type Failed, Service } from './Service';

/** The courses of letters, letter groups and phonetic symbols. */
export class PhonicsKidsService extends Service<typeof phonicsKids> {
  constructor() {
    super('PhonicsKidsService', phonicsKids);
  }

  phonicsKidsLetter(failed?: Failed) {
    this.request('PhonicsKids_Letter', {}, failed);
  }

  /**
   * `Level` has the protocol's own type, so only values that the table allows compile.
   */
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

  /**
   * The three sound commits send the same fields and differ only in their path. An `Id` passed to
   * the wrong one still compiles.
   */
  KidsLetterSoundCommit(Id: number, MemberToken: string, AudioData: unknown, failed?: Failed) {
    this.request('PhonicsKidsLetter_SoundCommit', { Id, MemberToken, AudioData }, failed);
  }

  /** `Id` is the group; the server knows which of its words is read. */
  KidsGroupSoundCommit(Id: number, MemberToken: string, AudioData: unknown, failed?: Failed) {
    this.request('PhonicsKidsGroup_SoundCommit', { Id, MemberToken, AudioData }, failed);
  }

  /**
   * `AudioData` is passed on as it is; with the type `unknown` its form isn't checked here.
   */
  KidsSymbolSoundCommit(Id: number, MemberToken: string, AudioData: unknown, failed?: Failed) {
    this.request('PhonicsKidsSymbol_SoundCommit', { Id, MemberToken, AudioData }, failed);
  }
}
