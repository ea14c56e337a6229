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
  handled,
  int,
  lasting,
  leadsOn,
  list,
  num,
  oneOf,
  op,
  optional,
  push,
  quiet,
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
  startRequest: leadsOn(
    op(
      'Game.Start',
      { GameMode: text, ...level, Difficulty: optional(int) },
      handled<{ Data: RunningGame }>(),
    ),
  ),
  submitRequest: lasting(op('Game.Submit', { Word: text }, quiet<GameProgress>())),
  /** The result of the level comes by itself. */
  endRequest: lasting(op('Game.End', {}, quiet())),
  gameResult: push('Game.Result', quiet<LevelResult>()),
  getWords: op('Game.Words', level, reply<{ Data: LevelWords }>()),
  gamePassInfo: op(
    'Game.PassInfo',
    { ...level, GameMode: int },
    reply<{ Data: { MyPassedNum: number; MyMinCostTime: number } }>(),
  ),
  gameCopyEnd: lasting(op('Game.CopyEnd', { ...level, CostTime: int }, reply<{ Prize?: LevelPrize }>())),
  /**
   * `Answer` holds the word itself where it was right, else the text that was chosen, or "_timeout_". The time tells the
   * next round from a report that is sent again.
   */
  meaningEnd: lasting(
    op(
      'Game.MeaningEnd',
      { ...level, Answer: list(text), CostTime: optional(int) },
      reply<{ Prize: LevelPrize & { Exp?: number }; PassHistory?: string }>(),
    ),
  ),

  gameSoundCommit: lasting(op('WordGame.SoundCommit', { Word: text, ...recording }, reply<SpeechScore>())),
  soundScoreCommit: lasting(
    op('WordGame.SoundScoreCommit', { Word: text, ...recording, Score: num }, reply<SpeechScore>()),
  ),

  gameErrorNum: leadsOn(op('WordGame.ErrorNum', {}, dataEvent<{ ErrorNum: number }>(), 'Game_ErrorNum')),
  gameErrorWordsSubmit: lasting(op('WordGame.ErrorWordsSubmit', reviewed, reply())),
  /** The error book: by day (0) or by letter (1). */
  WordGameListSort: leadsOn(op('WordGame.ListSortCompress', sorting, reply<{ Data: WordsByTitle }>())),
  /** The collected words, likewise. */
  NewWordListSort: leadsOn(op('NewWord.ListSortCompress', sorting, reply<{ Data: WordsByTitle }>())),
  /** How many words are due on which day. */
  memoNums: leadsOn(op('Memo.Nums', {}, answerEvent<{ Data: DueWords[]; CurrentDay: string }>())),
  memoWords: leadsOn(op('Memo.Words', { ReportDate: text, Source: text }, reply<{ Data: LightWord[] }>())),
  memoSubmit: lasting(op('Memo.Submit', reviewed, reply())),

  /** The fastest ("1") or the keenest ("2") players of a level. */
  gameRank: op(
    'WordGame.RecordRank',
    { RankType: oneOf('1', '2'), ...level, MicroId: optional(int) },
    reply<{ Data: Ranking }>(),
  ),
  /** `ReportMonth` like "2026-03". */
  accountMonthPrize: leadsOn(op('Account.MonthPrize', { ReportMonth: text }, reply<{ Data: DayReport[] }>())),
  MonthPrizeWord: leadsOn(
    op('Account.MonthPrizeWordCompress', { ReportDay: text }, reply<{ Data: LightWord[] }>()),
  ),
  SysNoticeList: op('SysNotice.List', {}, quiet<{ Data: SystemNotice[] }>()),

  moniteWordStatUpRequest: op(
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
  reportPrizeResultRequest: op('Report.PrizeResultList', report, reply<{ Data: TypingPlay[] }>()),
  reportPrizeDayResultRequest: op('Report.PrizeDayResultList', report, reply<{ Data: TypingDay[] }>()),
};
