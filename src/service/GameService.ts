import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { GameModeEnum } from '../core/PbConst';
import { MessageEvent } from '../net/MessageEvent';
import type { Request } from '../net/protocol';
import type { ReviewFlag } from '../net/protocol/answerFlag';
import { game } from '../net/protocol/game';
import { keepResult, LEVEL } from './levelResult';
import { countAnswer, isHeard, REPEATED, startGame } from './runningGame';
import { type Done, type DoneData, type Failed, GRANTED, REFUSED, raise, refuse, Service } from './Service';

type Sorting = Request<'WordGame_ListSort'>['SortBY'];

/** Levels that the server leads word by word; review and error book; study calendar, notices and statistics. */
export class GameService extends Service<typeof game> {
  constructor() {
    super('GameService', game);
    this.answerGame();
    this.answerResult();
    this.answerStatistics();
  }

  private answerGame() {
    this.answer('Game_Start', (reply) => {
      startGame(reply);
      raise(MessageEvent.GAME_START_RESPONSE_MSG, reply.Data);
    });
    this.answer('Game_Submit', (reply) => {
      if (reply.Code === REPEATED || isHeard(reply)) return REFUSED;
      if (!countAnswer(reply)) return refuse(reply);
      raise(MessageEvent.GAME_SUBMIT_RESPONSE_MSG, reply);
    });
  }

  private answerResult() {
    this.answer('Game_Result', (reply) => {
      const { PassHistory, Prize } = reply;
      const result = keepResult(reply, LEVEL);
      if (!result) return;
      GameData.ParentReward = Prize?.ParentReward;
      if (result.equipment) raise(MessageEvent.EQUIP_UPATE_MSG);
      if (PassHistory) GameData.nowBigID = Number.parseInt(PassHistory, 10);
      raise(MessageEvent.GAME_RESULT_NOTIFY_MSG);
      raise(MessageEvent.GAME_REPORT_RESPONSE_MSG, PassHistory);
    });
  }

  private answerStatistics() {
    this.answer('Game_ErrorNum', ({ Data }) => {
      GameData.gameErrorNumModule = ModuleFactory.getGameErrorNum(Data);
      raise(MessageEvent.GAME_ERROR_NUM_RESPONSE_MSG);
    });
    this.answer('Monite_WordStatUp', () => raise(MessageEvent.MONITE_WORDSTATUP_RESPONSE_MSG));
    this.answer('Monite_GamePrizeUp', () => raise(MessageEvent.MONITE_GAMEPRIZEUP_RESPONSE_MSG));
    // The reports are told of a refusal too, and show what they have.
    this.answer('Report_PrizeResultList', (reply) => {
      if (reply.Code === GRANTED) GameData.reportPrizeResultModule = reply.Data ?? [];
      else refuse(reply);
      raise(MessageEvent.REPORT_PRIZERESULT_RESPONSE_MSG);
    });
    this.answer('Report_PrizeDayResultList', (reply) => {
      if (reply.Code !== GRANTED) refuse(reply);
      raise(MessageEvent.REPORT_PRIZERESULT_RESPONSE_MSG_DAY, reply.Data);
    });
  }

  startRequest(gameMode: number, BigId: number, SmallId: number, difficulty = 0, failed?: Failed) {
    const Difficulty = gameMode === GameModeEnum.Finger ? difficulty : undefined;
    this.request('Game_Start', { GameMode: String(gameMode), BigId, SmallId, Difficulty }, failed);
  }

  submitRequest(Word: string, failed?: Failed) {
    this.request('Game_Submit', { Word }, failed);
  }

  /** The result of the level comes by itself. */
  endRequest(failed?: Failed) {
    this.request('Game_End', {}, failed);
  }

  getWords(BigId: number, SmallId: number, failed?: Failed) {
    this.request('Game_Words', { BigId, SmallId }, failed);
  }

  gamePassInfo(BigId: number, SmallId: number, GameMode: number, failed?: Failed) {
    this.request('Game_PassInfo', { BigId, SmallId, GameMode }, failed);
  }

  gameCopyEnd(
    BigId: number,
    SmallId: number,
    CostTime: number,
    done?: Done<'Game_CopyEnd'>,
    failed?: Failed,
  ) {
    this.ask('Game_CopyEnd', { BigId, SmallId, CostTime }, done, failed);
  }

  /** `Answer` holds the word itself where it was right, else the text that was chosen, or "_timeout_". */
  meaningEnd(BigId: number, SmallId: number, Answer: string[], failed?: Failed) {
    this.request('Game_MeaningEnd', { BigId, SmallId, Answer }, failed);
  }

  gameSoundCommit(Word: string, MemberToken: string, AudioData: unknown, failed?: Failed) {
    this.request('Game_SoundCommit', { Word, MemberToken, AudioData }, failed);
  }

  /** The read-aloud screen listens for the answer under its path. */
  soundScoreCommit(Word: string, MemberToken: string, AudioData: unknown, Score: number, failed?: Failed) {
    this.request('WordGame_SoundScoreCommit', { Word, MemberToken, AudioData, Score }, failed);
  }

  gameErrorWordsSubmit(Word: string, Flag: ReviewFlag, GameMode: number) {
    this.request('Game_ErrorWordsSubmit', { Word, Flag, GameMode });
  }

  memoSubmit(Word: string, Flag: ReviewFlag, GameMode: number) {
    this.request('Memo_Submit', { Word, Flag, GameMode });
  }

  gameErrorWords(failed?: Failed) {
    this.request('Game_ErrorWords', {}, failed);
  }

  gameErrorNum(failed?: Failed) {
    this.request('Game_ErrorNum', {}, failed);
  }

  /** How many words are due on which day. */
  memoNums(failed?: Failed) {
    this.request('Memo_Nums', {}, failed);
  }

  memoWords(ReportDate: string, Source: string, failed?: Failed) {
    this.request('Memo_Words', { ReportDate, Source }, failed);
  }

  MemoListSort(done: DoneData<'Memo_ListSort'>, failed?: Failed) {
    this.fetch('Memo_ListSort', {}, done, failed);
  }

  /** The error book: by day (0) or by letter (1). */
  WordGameListSort(SortBY: Sorting, done: DoneData<'WordGame_ListSort'>, failed?: Failed) {
    this.fetch('WordGame_ListSort', { SortBY }, done, failed);
  }

  /** The collected words, likewise. */
  NewWordListSort(SortBY: Sorting, done: DoneData<'NewWord_ListSort'>, failed?: Failed) {
    this.fetch('NewWord_ListSort', { SortBY }, done, failed);
  }

  /** The fastest ("1") or the keenest ("2") players of a level. */
  gameRank(RankType: '1' | '2', BigId: number, SmallId: number, MicroId?: number, failed?: Failed) {
    this.request('Game_Rank', { RankType, BigId, SmallId, MicroId }, failed);
  }

  /** `ReportMonth` like "2026-03". */
  accountMonthPrize(ReportMonth: string, failed?: Failed) {
    this.request('Account_MonthPrize', { ReportMonth }, failed);
  }

  MonthPrizeWord(ReportDay: string, done: Done<'Account_MonthPrizeWord'>, failed?: Failed) {
    this.call('Account_MonthPrizeWord', { ReportDay }, done, failed);
  }

  SysNoticeList(done: Done<'SysNotice_List'>, failed?: Failed) {
    this.call('SysNotice_List', {}, done, failed);
  }

  moniteWordStatUpRequest(answered: Request<'Monite_WordStatUp'>) {
    this.request('Monite_WordStatUp', answered);
  }

  moniteGamePrizeUpRequest(played: Request<'Monite_GamePrizeUp'>) {
    this.request('Monite_GamePrizeUp', played);
  }

  reportPrizeResultRequest(practice: Request<'Report_PrizeResultList'>, failed?: Failed) {
    this.request('Report_PrizeResultList', practice, failed);
  }

  reportPrizeDayResultRequest(practice: Request<'Report_PrizeDayResultList'>, failed?: Failed) {
    this.request('Report_PrizeDayResultList', practice, failed);
  }
}
