import { GameData } from '../core/GameData';
import type { Request } from '../net/protocol';
import { shell } from '../net/shell';
import { BookRequests } from './BookRequests';
import {
  callerFirst,
  type Done,
  type DoneData,
  type DoneMaybe,
  type Failed,
  GRANTED,
  REFUSED,
  raise,
  withData,
  withNothing,
} from './Service';

/** Words of the adventure (0) or of textbooks (1). */
type Source = Request<'Memo_GetMemoPlan'>['SourceType'];

/** The player's own words: books, collection, review plan; the page of every word; word lists on paper. */
export class MyWordService extends BookRequests {
  constructor() {
    super('MyWordService');
    this.answer('WordGame_GetCurrentInfo', ({ Data }, tellCaller) => {
      if (!tellCaller()) raise('WordGame_GetCurrentInfo', Data);
    });
    this.answer('Account_WordCardHistory', callerFirst);
    this.answerCollection();
  }

  private answerCollection() {
    this.answer('NewWord_List', ({ Data, Code }) => {
      if (Code === GRANTED) GameData.collectWord = Data ?? [];
    });
    this.answer('NewWord_Add', (reply) => {
      raise('NewWord_Add', reply);
      if (reply.Code === GRANTED) this.showChange('已加入收藏本');
    });
    this.answer('NewWord_Del', (reply, tellCaller) => {
      const isRemoved = reply.Code === GRANTED;
      if (isRemoved) {
        this.showChange('已移除收藏本');
        tellCaller();
      }
      raise('NewWord_Del', reply);
      return isRemoved || REFUSED;
    });
  }

  private showChange(tip: string) {
    shell.tip(tip);
    this.NewWordList();
  }

  SetCurrentBigId(BigId: number, failed?: Failed) {
    this.request('WordGame_SetCurrentBigId', { BigId }, failed);
  }

  /** The island being learnt. Without `done` the answer comes as an event. */
  GetCurrentBigId(done?: DoneData<'WordGame_GetCurrentInfo'>, failed?: Failed) {
    this.fetch('WordGame_GetCurrentInfo', {}, done, failed);
  }

  GetBigWords(BigId: number, done: DoneData<'WordGame_GetBigWords'>, failed?: Failed) {
    this.fetch('WordGame_GetBigWords', { BigId }, done, failed);
  }

  /** What the word's page shows at once. Everybody hears the answer, but only `done` knows which word it is for. */
  gameWord(Word: string, done?: DoneMaybe<'Classification_Word'>, failed?: Failed) {
    this.call('Classification_Word', { Word }, withData(done), failed);
  }

  /** The word's entry in the large dictionary. `done` runs for a refusal too. */
  getWordThirdLibInfo(word: string, done?: Done<'Vocabulary_GetWordThirdLibInfo'>, failed?: Failed) {
    this.call('Vocabulary_GetWordThirdLibInfo', { word }, done, failed);
  }

  /** A sentence that uses the word in this meaning. */
  WordCnNearSentence(
    Word: string,
    Cn: string,
    done: Done<'Classification_WordCnNearSentence'>,
    failed?: Failed,
  ) {
    this.call('Classification_WordCnNearSentence', { Word, Cn }, done, failed);
  }

  NewWordAdd(Word: string, failed?: Failed) {
    this.request('NewWord_Add', { Word }, failed);
  }

  NewWordDel(Word: string, done?: () => void, failed?: Failed) {
    this.call('NewWord_Del', { Word }, withNothing(done), failed);
  }

  NewWordList(failed?: Failed) {
    this.request('NewWord_List', {}, failed);
  }

  /** The words to review today; with `Tomorrow` 1 those of the next day too. */
  getReviewWords(
    SourceType: Source,
    done: DoneData<'Memo_GetMemoPlan'>,
    Tomorrow: '' | 1 = '',
    failed?: Failed,
  ) {
    this.fetch('Memo_GetMemoPlan', { SourceType, Tomorrow }, done, failed);
  }

  TodayProgress(done: DoneData<'Memo_TodayProgress'>, failed?: Failed) {
    this.fetch('Memo_TodayProgress', {}, done, failed);
  }

  /** The island or book that was learnt last. `done` runs for a refusal too, with nothing. */
  GetMemoWords(type: Source, done: DoneMaybe<'Memo_GetMemoWords'>, failed?: Failed) {
    this.call('Memo_GetMemoWords', { type }, withData(done), failed);
  }

  /** `done` runs for a refusal too, without chunks. */
  MemoWordGroup(Words: string[], done: DoneMaybe<'Memo_WordGroup'>, failed?: Failed) {
    this.call('Memo_WordGroup', { Words }, withData(done), failed);
  }

  /** Puts a textbook's words on paper; an empty `Unit` stands for the whole book. */
  ExportWordTable(
    sheet: Request<'Classification_ExportWordTable'>,
    done: Done<'Classification_ExportWordTable'>,
    failed?: Failed,
  ) {
    this.call('Classification_ExportWordTable', sheet, done, failed);
  }

  ExportWordGameWordTable(
    sheet: Request<'WordGame_ExportWordTable'>,
    done: Done<'WordGame_ExportWordTable'>,
    failed?: Failed,
  ) {
    this.call('WordGame_ExportWordTable', sheet, done, failed);
  }

  ExportMemoWordTable(
    sheet: Request<'Memo_ExportMemoTable'>,
    done: Done<'Memo_ExportMemoTable'>,
    failed?: Failed,
  ) {
    this.call('Memo_ExportMemoTable', sheet, done, failed);
  }

  WordCardHistory(done?: Done<'Account_WordCardHistory'>, failed?: Failed) {
    this.call('Account_WordCardHistory', {}, done, failed);
  }
}
