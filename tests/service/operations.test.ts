/*
 * Holds a table of calls to eleven services, each with the path and fields it has to send and with
 * what is heard after a granted answer and after a refusal. `testOperations` makes a test of each
 * row. The patterns in `event` stand for calls that answer by an event, those in `caller` for
 * calls that answer by callbacks, and a row that fits neither spells out its lists. The services
 * are made here directly, and their methods take plain arguments that they have to turn into the
 * named fields of the request.
 */
import { ReviewFlag, WordFlag } from '../../src/net/protocol/answerFlag';
import { CourseGameService } from '../../src/service/CourseGameService';
import { EntranceExamService } from '../../src/service/EntranceExamService';
import { FingerService } from '../../src/service/FingerService';
import { GameService } from '../../src/service/GameService';
import { GrammarTrainService } from '../../src/service/GrammarTrainService';
import { MyWordService } from '../../src/service/MyWordService';
import { PhonicsKidsService } from '../../src/service/PhonicsKidsService';
import { PronounceService } from '../../src/service/PronounceService';
import { VideoService } from '../../src/service/VideoService';
import { WordGameService } from '../../src/service/WordGameService';
import { WordService } from '../../src/service/WordService';
import {
  type Case,
  caller,
  data,
  done,
  event,
  failed,
  frame,
  granted,
  refused,
  testOperations,
  tip,
} from './hearing';

/**
 * `GameSubmit` is called without a time, and the request must then carry a `CostTime` of 0.
 */
const courses = new CourseGameService();
/**
 * The names differ here: `vocabularySubs` asks the path `VocabularySub.Title` and answers with the
 * event `Vocabulary_Subs`.
 */
const exam = new EntranceExamService();
const finger = new FingerService();
/**
 * `startRequest` takes the mode as a number and sends it as text, so 3 becomes "3". Mode 4 also
 * sends a `Difficulty`, which is 0 when none is given.
 */
const game = new GameService();
/**
 * Not all arguments travel: the 0 given to `getRecordErrSubs` is not in its request. The `null`
 * given to `errRecordCommit` is, as `CId`.
 */
const grammar = new GrammarTrainService();
/**
 * `GetCurrentBigId` has two rows because callbacks change who is told. Without them an event goes
 * out, or a tip on a refusal; with them the caller hears the data and no event follows.
 * `WordCardHistory` tells both, the callback before the event, and does so on a refusal too.
 */
const books = new MyWordService();
const phonics = new PhonicsKidsService();
const speech = new PronounceService();
/**
 * The callback of `accountGetOssUrl` gets the whole frame, on a refusal as well, so a caller has
 * to look at the code itself.
 */
const video = new VideoService();
/**
 * A granted `WordSubmit` calls `done` first and raises its event second. A refusal shows the tip,
 * then calls `failed`, and raises no event.
 */
const levels = new WordGameService();
/**
 * Refusals differ within this service. `gradeListRequest` sends its event with an empty list when
 * granted and with `undefined` when refused, whereas a refused `wordGameRankRequest` calls
 * `failed` without tip or event.
 */
const words = new WordService();

/**
 * The bar inside the book's name is part of it: the name has to arrive as one field, unchanged.
 */
const unit = { TypeName: '小学', BookName: '人教版|三起', Grade: '三年级上', Unit: 'Unit 1' };
/**
 * Most calls on books take these one by one, while `GameSubmit` takes them in one object, so both
 * forms are needed.
 */
const { TypeName, BookName, Grade, Unit } = unit;
/**
 * The expected request spreads this object and the call passes its `AudioData`, so the two cannot
 * drift apart.
 */
const spoken = { MemberToken: 'token', AudioData: { overall: 80 } };

/**
 * The call is wrapped in a function because it runs twice within its test and must not send
 * anything while the table is built. An example: `game.startRequest(3, 1, 2)` has to send
 * `GameMode` "3", `BigId` 1 and `SmallId` 2. The granted answer then gives one
 * GAME_START_RESPONSE_MSG with the data, the refusal the same event with `undefined`. Fields are
 * compared after a trip through JSON, where `null` and 0 survive and `undefined` is dropped. A
 * request that the protocol check refuses throws before it is noted.
 */
const cases: Case[] = [
  // Levels and word games.
  ['Game.Words', { BigId: 1, SmallId: 2 }, () => game.getWords(1, 2), event.withData('Game_Words')],
  [
    'Game.Start',
    { GameMode: '3', BigId: 1, SmallId: 2 },
    () => game.startRequest(3, 1, 2),
    event.withData('GAME_START_RESPONSE_MSG'),
  ],
  [
    'Game.Start',
    { GameMode: '4', BigId: 1, SmallId: 2, Difficulty: 0 },
    () => game.startRequest(4, 1, 2),
    event.withData('GAME_START_RESPONSE_MSG'),
  ],
  [
    'Game.CopyEnd',
    { BigId: 1, SmallId: 2, CostTime: 900 },
    () => game.gameCopyEnd(1, 2, 900, undefined, failed),
    event.withFrameOrTip('Game_CopyEnd'),
  ],
  [
    'WordGame.RecordRank',
    { RankType: '1', BigId: 1, SmallId: 2 },
    () => game.gameRank('1', 1, 2),
    event.withData('Game_Rank'),
  ],
  [
    'Memo.Submit',
    { Word: 'cat', Flag: 1, GameMode: 7 },
    () => game.memoSubmit('cat', ReviewFlag.Right, 7),
    event.withData('Memo_Submit'),
  ],
  ['Memo.Nums', {}, () => game.memoNums(), event.withFrame('Memo_Nums')],
  [
    'NewWord.ListSortCompress',
    { SortBY: 1 },
    () => game.NewWordListSort(1, done, failed),
    caller.getsDataOrTip,
  ],
  ['SysNotice.List', {}, () => game.SysNoticeList(done, failed), caller.getsFrame],
  ['WordGame.BigStatus', { BigId: 1 }, () => levels.BigStatus(1, done, failed), caller.getsDataOrTip],
  [
    'WordGame.WordGroup',
    { BigId: 1, SmallId: 2, MicroId: 3 },
    () => levels.WordGroup(1, 2, 3, done),
    caller.getsData,
  ],
  [
    'WordGame.Submit',
    { Word: 'cat', WordFlag: 0, CostTime: 900 },
    () => levels.WordSubmit('cat', WordFlag.Right, 900, done, failed),
    [
      [
        ['done', frame(granted)],
        ['WordGame_Submit', frame(granted)],
      ],
      [tip, ['failed']],
    ],
  ],

  // Textbook levels and classes of words.
  [
    'WordGrade.List',
    {},
    () => words.gradeListRequest(),
    [[['GRADE_LIST_RESPONSE_MSG', []]], [['GRADE_LIST_RESPONSE_MSG', undefined]]],
  ],
  [
    'WordGame.Prize',
    { ScId: 7 },
    () => words.wordGamePrizeRequest(7),
    event.alone('WORDGAME_PRIZE_RESPONSE_MSG'),
  ],
  [
    'WordGame.Rank',
    { ScId: 7, DayLimit: 30 },
    () => words.wordGameRankRequest(7, 30, failed),
    [[['WORDGAME_RANK_RESPONSE_MSG', undefined]], [['failed']]],
  ],
  [
    'WordTGame.Submit',
    { ScId: 7, GameMode: '3', Answer: ['cat', '_timeout_'], UseTime: 0 },
    () => words.WordTGameSubmit(7, '3', ['cat', '_timeout_'], done, failed),
    caller.getsFrameOrTip,
  ],

  // Word books, collected words, review plan.
  [
    'Classification.SchoolBookAll',
    { TypeName },
    () => books.schoolBook(TypeName),
    event.withData('Classification_SchoolBook'),
  ],
  [
    'Classification.BookStatusAllCompress',
    {},
    () => books.bookStatus(failed),
    event.withDataOrTip('Classification_BookStatus'),
  ],
  [
    'Classification.SetCurrentLearn',
    { TypeName, BookName, Grade },
    () => books.SetCurrentLearn(TypeName, BookName, Grade, failed),
    event.withFrameOrTip('Classification_SetCurrentLearn'),
  ],
  [
    'Classification.UnitStatus',
    { ...unit, GameMode: 7 },
    () => books.unitStatus(TypeName, BookName, Grade, Unit, 7),
    event.withData('Classification_UnitStatus'),
  ],
  [
    'Classification.GameSubmit',
    { ...unit, GameMode: 7, Word: 'cat', WordFlag: 1 },
    () => books.GameSubmit({ ...unit, GameMode: 7, Word: 'cat', WordFlag: WordFlag.Wrong }),
    event.withFrame('Classification_GameSubmit'),
  ],
  [
    'Vocabulary.GetWordThirdLibInfoCompress',
    { word: 'cat' },
    () => books.getWordThirdLibInfo('cat'),
    event.withFrame('Vocabulary_GetWordThirdLibInfo'),
  ],
  [
    'WordGame.GetCurrentInfo',
    {},
    () => books.GetCurrentBigId(),
    [[['WordGame_GetCurrentInfo', data]], [tip]],
  ],
  ['WordGame.GetCurrentInfo', {}, () => books.GetCurrentBigId(done, failed), caller.getsDataOrTip],
  [
    'Memo.GetMemoPlanCompress',
    { SourceType: 0, Tomorrow: '' },
    () => books.getReviewWords(0, done, '', failed),
    caller.getsDataOrTip,
  ],
  ['Memo.GetLastBigIdOrBookName', { type: 1 }, () => books.GetMemoWords(1, done), caller.getsData],
  [
    'Account.WordCardHistory',
    {},
    () => books.WordCardHistory(done),
    [granted, refused].map((reply) => [
      ['done', frame(reply)],
      ['Account_WordCardHistory', frame(reply)],
    ]),
  ],

  // Courses and training.
  [
    'Grammar.GetCompSubs',
    { CId: 4 },
    () => grammar.getCompSubs(4),
    event.withData('GRAMMARTRAIN_GetCompSubs'),
  ],
  [
    'Grammar.CompRecordCommit',
    { CId: 4, CostTime: 900, SubIds: [1], Answers: ['is'] },
    () => grammar.compRecordCommit([1], ['is'], 4, 900),
    event.withPrize('GRAMMARTRAIN_CompRecordCommit'),
  ],
  [
    'Grammar.GetRecordErrSubs',
    { PId: 4 },
    () => grammar.getRecordErrSubs(4, 0),
    event.withFrame('GRAMMARTRAIN_GetRecordErrSubs'),
  ],
  [
    'Grammar.ErrRecordCommit',
    { CId: null, PId: 4, CostTime: 0, SubIds: [1], Answers: ['is'] },
    () => grammar.errRecordCommit([1], ['is'], null, 4, 0),
    event.withFrame('GRAMMARTRAIN_ErrRecordCommit'),
  ],
  [
    'PhonicsKids.Group',
    { Level: '2' },
    () => phonics.phonicsKidsGroup('2'),
    event.withData('PhonicsKids_Group'),
  ],
  [
    'Speech.SoundCommit',
    { SId: 9, ...spoken },
    () => speech.Speech_SoundCommit(9, 'token', spoken.AudioData),
    event.withFrame('Speech_SoundCommit'),
  ],
  [
    'CourseGame.Submit',
    { CourseId: 3, GameName: 'bingo', Star: 2, CostTime: 0 },
    () => courses.GameSubmit(3, 'bingo', 2),
    event.withFrame('CourseGame_Submit'),
  ],
  [
    'CourseGame.RecAwards',
    { MedalId: 3 },
    () => courses.GameRecAwards(3, done, failed),
    caller.getsFrameOrTip,
  ],
  ['Account.GetOssUrl', { ObjKey: 'a.mp4' }, () => video.accountGetOssUrl('a.mp4', done), caller.getsFrame],
  [
    'VocabularySub.Title',
    { Difficulty: 1 },
    () => exam.vocabularySubs(1),
    event.withFrame('Vocabulary_Subs'),
  ],
  [
    'VocabularySub.Commit',
    { Difficulty: 1, SubWords: ['cat'], Answer: ['猫'], CostTime: 60 },
    () => exam.vocabularySub_Commit(1, ['cat'], ['猫'], 60),
    event.withData('Vocabulary_SubCommit'),
  ],
  [
    'Finger.PassSumTime',
    { Difficulty: 4 },
    () => finger.passSumTime(4),
    event.withData('Finger_PassSumTime'),
  ],
];

// Has to run while the module loads, since it registers the tests. Their names are made of path
// and fields, so the two rows for `WordGame.GetCurrentInfo` share one name, and a filter by name
// runs both.
testOperations(cases);
