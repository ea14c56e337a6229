import type { LevelWord, WordChunks } from '../core/wordRecords';
import type { WordFlag } from '../net/protocol/answerFlag';
import type { IslandProgress, LevelStatus, PartStatus } from '../net/protocol/wordGame';
import { type Done, type Failed, raise, Service, withData } from './Service';

/** The levels of the islands, and the word modes in which their parts are played. */
export class WordGameService extends Service {
  constructor() {
    super('WordGameService');
    this.answerGranted('WordGame_Submit', (reply, tellCaller) => {
      tellCaller();
      raise('WordGame_Submit', reply);
    });
    this.answerGranted('WordGame_ResultUp', (reply, tellCaller) => {
      tellCaller();
      raise('WordGame_ResultUp', reply.Data);
    });
  }

  BigStatus(BigId: number, done: (levels: LevelStatus[]) => void, failed?: Failed) {
    this.fetch('WordGame_BigStatus', { BigId }, done, failed);
  }

  Process(BigId: number, done: (progress: IslandProgress) => void, failed?: Failed) {
    this.fetch('WordGame_Process', { BigId }, done, failed);
  }

  SmallStatus(
    BigId: number,
    SmallId: number,
    done: (level: Pick<LevelStatus, 'SmallId' | 'Micros'>) => void,
    failed?: Failed,
  ) {
    this.fetch('WordGame_SmallStatus', { BigId, SmallId }, done, failed);
  }

  MicroStatus(
    BigId: number,
    SmallId: number,
    MicroId: number | undefined,
    GameMode: number,
    done: (part: PartStatus) => void,
    failed?: Failed,
  ) {
    this.fetch('WordGame_MicroStatus', { BigId, SmallId, MicroId, GameMode }, done, failed);
  }

  Words(
    BigId: number,
    SmallId: number,
    MicroId: number | undefined,
    GameMode: number,
    done: (words: LevelWord[]) => void,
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
    done: (chunks?: WordChunks[]) => void,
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
    this.ask('WordGame_Submit', { Word, WordFlag: flag, CostTime }, done, failed);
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
    this.ask('WordGame_ResultUp', { BigId, SmallId, MicroId, GameMode, CostTime }, done, failed);
  }
}
