import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { MessageEvent } from '../net/MessageEvent';
import type { Request } from '../net/protocol';
import { word } from '../net/protocol/word';
import { type Done, type Failed, GRANTED, raise, Service } from './Service';

type Typed = Request<'WordSub_Commit'>;
type Days = Request<'WordGame_Rank'>['DayLimit'];

const granted = <D>({ Code, Data }: { Code: number; Data?: D }) => (Code === GRANTED ? Data : undefined);

/** Textbook levels, and words by class. */
export class WordService extends Service<typeof word> {
  constructor() {
    super('WordService', word);
    this.answerLists();
    this.answerTextbooks();
    this.answerClasses();
    this.answerTyping();
  }

  /** Screens wait for the first three lists, so they hear of a refusal too: as an event without a list. */
  private answerLists() {
    this.answer('WordGrade_List', (reply) =>
      raise(MessageEvent.GRADE_LIST_RESPONSE_MSG, ModuleFactory.getWordGradeList(granted(reply))),
    );
    this.answer('WordBook_List', (reply) =>
      raise(MessageEvent.BOOK_LIST_RESPONSE_MSG, ModuleFactory.getWordBookList(granted(reply))),
    );
    this.answer('WordCurriculum_List', (reply) => {
      const units = ModuleFactory.getTextBookWordCurriculumList(granted(reply));
      raise(MessageEvent.CURRICULUM_LIST_RESPONSE_MSG, units);
    });
    this.answerGranted('WordTypeGrade_List', ({ Data }) => {
      const classes = ModuleFactory.getTextBookWordCurriculumList(Data);
      raise(MessageEvent.WORD_TYPE_GRADE_LIST_RESPONSE_MSG, classes);
    });
    this.answerGranted('WordType_List', ({ Data }) =>
      raise(MessageEvent.WORD_TYPE_LIST_RESPONSE_MSG, ModuleFactory.getWordType(Data)),
    );
  }

  /** A refused answer leaves what was stored before. */
  private answerTextbooks() {
    this.answer('WordGame_Title', (reply) => {
      GameData.wordGameTitleData =
        ModuleFactory.getTextBookWordGameDataModule(granted(reply)) ?? GameData.wordGameTitleData;
      raise(MessageEvent.WORDGAME_TITLE_RESPONSE_MSG);
    });
    this.answer('WordGame_Prize', (reply) => {
      GameData.wordGamePrizeData = granted(reply) ?? GameData.wordGamePrizeData;
      raise(MessageEvent.WORDGAME_PRIZE_RESPONSE_MSG);
    });
    this.answerGranted('WordGame_Rank', ({ Data }) => {
      GameData.wordGameRankData = Data.List;
      raise(MessageEvent.WORDGAME_RANK_RESPONSE_MSG);
    });
  }

  private answerClasses() {
    this.answer('WordTGame_Title', (reply) => {
      GameData.wordTGameTitleData =
        ModuleFactory.getTextBookWordGameDataModule(granted(reply)) ?? GameData.wordTGameTitleData;
      raise(MessageEvent.WORDTGAME_TITLE_RESPONSE_MSG);
    });
    this.answer('WordTGame_Prize', (reply) => {
      GameData.wordTGamePrizeData = granted(reply) ?? GameData.wordTGamePrizeData;
      raise(MessageEvent.WORDTGAME_PRIZE_RESPONSE_MSG);
    });
    this.answerGranted('WordTGame_Rank', ({ Data }) => {
      GameData.wordTGameRankData = Data.List;
      raise(MessageEvent.WORDTGAME_RANK_RESPONSE_MSG);
    });
  }

  private answerTyping() {
    const verdicts = {
      WordSub_Commit: MessageEvent.WORD_SUB_COMMIT_RESPONSE_MSG,
      WordGame_Commit: MessageEvent.WORDGAME_COMMIT_RESPONSE_MSG,
      WordFamily_Commit: MessageEvent.WORDFAMILY_COMMIT_RESPONSE_MSG,
    };
    for (const key of ['WordSub_Commit', 'WordGame_Commit', 'WordFamily_Commit'] as const)
      this.answerGranted(key, ({ Data }) => raise(verdicts[key], ModuleFactory.getCommit(Data)));
    this.answerGranted('WordSub_Result', ({ Data }) => raise(MessageEvent.SUB_RESULT_RESPONSE_MSG, Data));
  }

  gradeListRequest(failed?: Failed) {
    this.request('WordGrade_List', {}, failed);
  }

  bookListRequest(SgId: number, failed?: Failed) {
    this.request('WordBook_List', { SgId }, failed);
  }

  curriculumListRequest(SbId: number, failed?: Failed) {
    this.request('WordCurriculum_List', { SbId }, failed);
  }

  wordTypeGradeListRequest(failed?: Failed) {
    this.request('WordTypeGrade_List', {}, failed);
  }

  WordTypeListRequest(TypeId: number, failed?: Failed) {
    this.request('WordType_List', { TypeId }, failed);
  }

  wordGameTitleRequest(ScId: number, GameMode: string, failed?: Failed) {
    this.request('WordGame_Title', { ScId, GameMode }, failed);
  }

  wordGamePrizeRequest(ScId: number, failed?: Failed) {
    this.request('WordGame_Prize', { ScId }, failed);
  }

  wordGameRankRequest(ScId: number, DayLimit: Days, failed?: Failed) {
    this.request('WordGame_Rank', { ScId, DayLimit }, failed);
  }

  wordTGameTitleRequest(SgId: number, GameMode: string, failed?: Failed) {
    this.request('WordTGame_Title', { SgId, GameMode }, failed);
  }

  wordTGamePrizeRequest(SgId: number, failed?: Failed) {
    this.request('WordTGame_Prize', { SgId }, failed);
  }

  wordTGameRankRequest(TypeId: number, DayLimit: Days, failed?: Failed) {
    this.request('WordTGame_Rank', { TypeId, DayLimit }, failed);
  }

  /** One typed word; the three commits differ by the mode of the level. `UseTime` in milliseconds. */
  subCommitRequest(ScId: number, Word: string, UseTime: number, Mode: Typed['Mode'], failed?: Failed) {
    this.request('WordSub_Commit', { Word, ScId, UseTime, Mode }, failed);
  }

  wordGameCommitRequest(ScId: number, Word: string, UseTime: number, Mode: Typed['Mode'], failed?: Failed) {
    this.request('WordGame_Commit', { Word, ScId, UseTime, Mode }, failed);
  }

  wordFamilyCommitRequest(ScId: number, Word: string, UseTime: number, Mode: Typed['Mode'], failed?: Failed) {
    this.request('WordFamily_Commit', { Word, ScId, UseTime, Mode }, failed);
  }

  /** `Answer` holds the word itself where it was right, else the text that was chosen, or "_timeout_". */
  WordTGameSubmit(
    ScId: number,
    GameMode: string,
    Answer: string[],
    done: Done<'WordTGame_Submit'>,
    failed?: Failed,
  ) {
    this.ask('WordTGame_Submit', { ScId, GameMode, Answer, UseTime: 0 }, done, failed);
  }
}
