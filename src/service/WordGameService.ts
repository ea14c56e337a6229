import type { WordFlag } from '../net/protocol/answerFlag';
import { wordGame } from '../net/protocol/wordGame';
import {
  callerFirst,
  type Done,
  type DoneData,
  type DoneMaybe,
  type Failed,
  Service,
  withData,
} from './Service';

/** The levels of the islands, and the word modes in which their parts are played. */
export class WordGameService extends Service<typeof wordGame> {
  constructor() {
    super('WordGameService', wordGame);
    this.answer('WordGame_Submit', callerFirst);
    this.answer('WordGame_ResultUp', callerFirst);
  }

  BigStatus(BigId: number, done: DoneData<'WordGame_BigStatus'>, failed?: Failed) {
    this.fetch('WordGame_BigStatus', { BigId }, done, failed);
  }

  Process(BigId: number, done: DoneData<'WordGame_Process'>, failed?: Failed) {
    this.fetch('WordGame_Process', { BigId }, done, failed);
  }

  SmallStatus(BigId: number, SmallId: number, done: DoneData<'WordGame_SmallStatus'>, failed?: Failed) {
    this.fetch('WordGame_SmallStatus', { BigId, SmallId }, done, failed);
  }

  MicroStatus(
    BigId: number,
    SmallId: number,
    MicroId: number | undefined,
    GameMode: number,
    done: DoneData<'WordGame_MicroStatus'>,
    failed?: Failed,
  ) {
    this.fetch('WordGame_MicroStatus', { BigId, SmallId, MicroId, GameMode }, done, failed);
  }

  Words(
    BigId: number,
    SmallId: number,
    MicroId: number | undefined,
    GameMode: number,
    done: DoneData<'WordGame_Words'>,
    Merge?: number,
    failed?: Failed,
  ) {
    this.fetch('WordGame_Words', { BigId, SmallId, MicroId, GameMode, Merge }, done, failed);
  }

  /** `done` runs for a refusal too, without chunks. */
  WordGroup(
    BigId: number,
    SmallId: number,
    MicroId: number | undefined,
    done: DoneMaybe<'WordGame_WordGroup'>,
    failed?: Failed,
  ) {
    this.call('WordGame_WordGroup', { BigId, SmallId, MicroId }, withData(done), failed);
  }

  WordSubmit(
    Word: string,
    flag: WordFlag,
    CostTime: number,
    done?: Done<'WordGame_Submit'>,
    failed?: Failed,
  ) {
    this.call('WordGame_Submit', { Word, WordFlag: flag, CostTime }, done, failed);
  }

  ResultUp(
    BigId: number,
    SmallId: number,
    MicroId: number | undefined,
    GameMode: number,
    CostTime: number,
    done?: Done<'WordGame_ResultUp'>,
    failed?: Failed,
  ) {
    this.call('WordGame_ResultUp', { BigId, SmallId, MicroId, GameMode, CostTime }, done, failed);
  }
}
