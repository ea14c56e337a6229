import type {
  DayReport,
  DueWords,
  GameProgress,
  LevelResult,
  LevelWords,
  Ranking,
  RunningGame,
  SystemNotice,
  TypingDay,
  TypingPlay,
  WordsByTitle,
} from '../../core/gameRecords';
import type { LevelPrize } from '../../core/reward';
import type { LightWord } from '../../core/wordRecords';
import { reviewFlag } from './answerFlag';
import {
  answerEvent,
  dataEvent,
  fleeting,
  handled,
  int,
  list,
  num,
  oneOf,
  op,
  optional,
  push,
  quiet,
  read,
  reply,
  text,
  textOrInt,
} from './schema';
import { recording, type SpeechScore } from './speech';

const level = { BigId: int, SmallId: int };
const reviewed = { Word: text, Flag: reviewFlag, GameMode: int };
/** 0: by day, 1: by letter. */
const sorting = { SortBY: oneOf(0, 1) };
/** Typing practice stands in the reports under the name of what was practised. */
const played = { AccountId: int, BigId: textOrInt, SmallId: textOrInt, Score: num, GameMode: int };
const report = { ...played, SysType: optional(int) };

/** Levels played against the server, review and error book, study calendar, notices, statistics. */
export const game = {
  startRequest: read(
    'Game.Start',
    { GameMode: text, ...level, Difficulty: optional(int) },
    handled<{ Data: RunningGame }>(),
  ),
  submitRequest: op('Game.Submit', { Word: text }, quiet<GameProgress>()),
  /** The result of the level comes by itself. */
  endRequest: op('Game.End', {}, quiet()),
  gameResult: push('Game.Result', quiet<LevelResult>()),
  getWords: read('Game.Words', level, reply<{ Data: LevelWords }>()),
  gamePassInfo: read(
    'Game.PassInfo',
    { ...level, GameMode: int },
    reply<{ Data: { MyPassedNum: number; MyMinCostTime: number } }>(),
  ),
  gameCopyEnd: op('Game.CopyEnd', { ...level, CostTime: int }, reply<{ Prize?: LevelPrize }>()),
  /**
   * `Answer` holds the word itself where it was right, else the text that was chosen, or "_timeout_". The time tells the
   * next round from a report that is sent again.
   */
  meaningEnd: op(
    'Game.MeaningEnd',
    { ...level, Answer: list(text), CostTime: optional(int) },
    reply<{ Prize: LevelPrize & { Exp?: number }; PassHistory?: string }>(),
  ),

  gameSoundCommit: op('WordGame.SoundCommit', { Word: text, ...recording }, reply<SpeechScore>()),
  soundScoreCommit: op(
    'WordGame.SoundScoreCommit',
    { Word: text, ...recording, Score: num },
    reply<SpeechScore>(),
  ),

  gameErrorNum: read('WordGame.ErrorNum', {}, dataEvent<{ ErrorNum: number }>(), 'Game_ErrorNum'),
  gameErrorWordsSubmit: op('WordGame.ErrorWordsSubmit', reviewed, reply()),
  /** The error book: by day (0) or by letter (1). */
  WordGameListSort: read('WordGame.ListSortCompress', sorting, reply<{ Data: WordsByTitle }>()),
  /** The collected words, likewise. */
  NewWordListSort: read('NewWord.ListSortCompress', sorting, reply<{ Data: WordsByTitle }>()),
  /** How many words are due on which day. */
  memoNums: read('Memo.Nums', {}, answerEvent<{ Data: DueWords[]; CurrentDay: string }>()),
  memoWords: read('Memo.Words', { ReportDate: text, Source: text }, reply<{ Data: LightWord[] }>()),
  memoSubmit: op('Memo.Submit', reviewed, reply()),

  /** The fastest ("1") or the keenest ("2") players of a level. */
  gameRank: read(
    'WordGame.RecordRank',
    { RankType: oneOf('1', '2'), ...level, MicroId: optional(int) },
    reply<{ Data: Ranking }>(),
  ),
  /** `ReportMonth` like "2026-03". */
  accountMonthPrize: read('Account.MonthPrize', { ReportMonth: text }, reply<{ Data: DayReport[] }>()),
  MonthPrizeWord: read('Account.MonthPrizeWordCompress', { ReportDay: text }, reply<{ Data: LightWord[] }>()),
  SysNoticeList: read('SysNotice.List', {}, quiet<{ Data: SystemNotice[] }>()),

  moniteWordStatUpRequest: fleeting(
    'Monite.WordStatUp',
    {
      AccountId: int,
      Word: text,
      Answer: text,
      BigId: textOrInt,
      SmallId: textOrInt,
      WordCn: optional(text),
      /** 0 a level's word, 1 a textbook's, 2 a classified one. */
      ModuleId: oneOf(0, 1, 2),
      GameMode: int,
      CostTime: optional(int),
    },
    quiet(),
  ),
  moniteGamePrizeUpRequest: op(
    'Monite.GamePrizeUp',
    {
      ...report,
      StartTime: text,
      EndTime: text,
      CostTime: int,
      T1: optional(int),
      T2: optional(int),
      T3: optional(int),
    },
    quiet(),
  ),
  reportPrizeResultRequest: read('Report.PrizeResultList', report, reply<{ Data: TypingPlay[] }>()),
  reportPrizeDayResultRequest: read('Report.PrizeDayResultList', report, reply<{ Data: TypingDay[] }>()),
};
