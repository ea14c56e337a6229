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
  int,
  list,
  num,
  oneOf,
  op,
  optional,
  push,
  reply,
  text,
  textOrInt,
  unused,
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
  Game_Start: op(
    'Game.Start',
    { GameMode: text, ...level, Difficulty: optional(int) },
    reply<{ Data: RunningGame }>(),
  ),
  Game_Submit: op('Game.Submit', { Word: text }, reply<GameProgress>()),
  Game_End: op('Game.End', {}),
  Game_Result: push('Game.Result', reply<LevelResult>()),
  Game_Words: op('Game.Words', level, dataEvent<LevelWords>()),
  Game_PassInfo: op(
    'Game.PassInfo',
    { ...level, GameMode: int },
    dataEvent<{ MyPassedNum: number; MyMinCostTime: number }>(),
  ),
  Game_CopyEnd: op('Game.CopyEnd', { ...level, CostTime: int }, answerEvent<{ Prize?: LevelPrize }>()),
  Game_MeaningEnd: op(
    'Game.MeaningEnd',
    { ...level, Answer: list(text) },
    answerEvent<{ Prize: LevelPrize & { Exp?: number }; PassHistory?: string }>(),
  ),
  Game_GuideEnd: unused('Game.GuideEnd'),
  Game_WrongWords: unused('Game.WrongWords'),
  Game_WordGroup: unused('Game.WordGroup'),

  Game_SoundCommit: op('WordGame.SoundCommit', { Word: text, ...recording }, answerEvent<SpeechScore>()),
  WordGame_SoundScoreCommit: op(
    'WordGame.SoundScoreCommit',
    { Word: text, ...recording, Score: num },
    reply<SpeechScore>(),
  ),

  Game_ErrorNum: op('WordGame.ErrorNum', {}, dataEvent<{ ErrorNum: number }>()),
  Game_ErrorWords: op('WordGame.ErrorWords', {}, dataEvent<LightWord[]>()),
  Game_ErrorWordsSubmit: op('WordGame.ErrorWordsSubmit', reviewed, dataEvent()),
  WordGame_ListSort: op('WordGame.ListSortCompress', sorting, reply<{ Data: WordsByTitle }>()),
  NewWord_ListSort: op('NewWord.ListSortCompress', sorting, reply<{ Data: WordsByTitle }>()),
  Memo_Nums: op('Memo.Nums', {}, answerEvent<{ Data: DueWords[]; CurrentDay: string }>()),
  Memo_Words: op('Memo.Words', { ReportDate: text, Source: text }, dataEvent<LightWord[]>()),
  Memo_Submit: op('Memo.Submit', reviewed, dataEvent()),
  Memo_ListSort: op('Memo.ListSortCompress', {}, reply<{ Data: WordsByTitle }>()),
  Memo_CurrentNum: unused('Memo.CurrentNum'),

  Game_Rank: op(
    'WordGame.RecordRank',
    { RankType: oneOf('1', '2'), ...level, MicroId: optional(int) },
    dataEvent<Ranking>(),
  ),
  Account_MonthPrize: op('Account.MonthPrize', { ReportMonth: text }, dataEvent<DayReport[]>()),
  Account_MonthPrizeWord: op(
    'Account.MonthPrizeWordCompress',
    { ReportDay: text },
    reply<{ Data: LightWord[] }>(),
  ),
  SysNotice_List: op('SysNotice.List', {}, reply<{ Data: SystemNotice[] }>()),

  Monite_WordStatUp: op('Monite.WordStatUp', {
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
  }),
  Monite_GamePrizeUp: op('Monite.GamePrizeUp', {
    ...report,
    StartTime: text,
    EndTime: text,
    CostTime: int,
    T1: optional(int),
    T2: optional(int),
    T3: optional(int),
  }),
  Report_PrizeResultList: op('Report.PrizeResultList', report, reply<{ Data: TypingPlay[] }>()),
  Report_PrizeDayResultList: op('Report.PrizeDayResultList', report, reply<{ Data: TypingDay[] }>()),
  Report_FingerExerciseRank: unused('Report.FingerExerciseRank'),
};
