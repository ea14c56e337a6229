import type { WordChunks } from '../core/wordRecords';
import { MessageManager } from '../net/MessageManager';
import type { DataOf, Reply, Request } from '../net/protocol';
import type { CatalogueBook } from '../net/protocol/bookRecords';
import { type Failed, Service, withData } from './Service';

/** The player's word books: choosing them, their units, and the words answered in them. */
export abstract class BookRequests extends Service {
  constructor(name: string) {
    super(name);
    this.raiseData('Classification_List', 'Classification_SchoolGrade');
    this.raiseData('Classification_UnitListStatus', 'Classification_UnitStatus');
    this.raise('Classification_BookAdd', 'Classification_BookDel');
    this.raise('Classification_GameSubmit', 'Classification_SoundCommit');
    this.answer('Classification_SchoolBookAll', ({ Data }) =>
      MessageManager.sendMessage('Classification_SchoolBook', Data),
    );
    this.answerGranted('Classification_BookStatusAll', ({ Data }) =>
      MessageManager.sendMessage('Classification_BookStatus', Data),
    );
    this.answerGranted('Classification_SetCurrentLearn', (reply) =>
      MessageManager.sendMessage('Classification_SetCurrentLearn', reply),
    );
    this.answerGranted('Classification_GetCurrentLearn', ({ Data }) =>
      MessageManager.sendMessage('Classification_GetCurrentLearn', Data),
    );
  }

  /** The kinds of books. */
  getBookList(failed?: Failed) {
    this.call('Classification_List', {}, undefined, failed);
  }

  schoolBook(TypeName: string, failed?: Failed) {
    this.call('Classification_SchoolBookAll', { TypeName }, undefined, failed);
  }

  schoolGrade(TypeName: string, BookName: string, failed?: Failed) {
    this.call('Classification_SchoolGrade', { TypeName, BookName }, undefined, failed);
  }

  getAllBooks(done: (books: CatalogueBook[]) => void, failed?: Failed) {
    this.fetch('Classification_GetAllBooks', {}, done, failed);
  }

  /** The player's own books. */
  bookStatus(failed?: Failed) {
    this.ask('Classification_BookStatusAll', {}, undefined, failed);
  }

  bookAdd(TypeName: string, BookName: string, Grade: string, failed?: Failed) {
    this.call('Classification_BookAdd', { TypeName, BookName, Grade }, undefined, failed);
  }

  bookDel(TypeName: string, BookName: string, Grade: string, failed?: Failed) {
    this.call('Classification_BookDel', { TypeName, BookName, Grade }, undefined, failed);
  }

  SetCurrentLearn(TypeName: string, BookName: string, Grade: string, failed?: Failed) {
    this.ask('Classification_SetCurrentLearn', { TypeName, BookName, Grade }, undefined, failed);
  }

  GetCurrentLearn(failed?: Failed) {
    this.ask('Classification_GetCurrentLearn', {}, undefined, failed);
  }

  TypeNameStatus(
    TypeName: string,
    done: (reply: Reply<'Classification_TypeNameStatus'>) => void,
    failed?: Failed,
  ) {
    this.call('Classification_TypeNameStatus', { TypeName }, done, failed);
  }

  BookAwardList(
    TypeName: string,
    BookName: string,
    done: (reply: Reply<'Classification_BookAwardList'>) => void,
    failed?: Failed,
  ) {
    this.call('Classification_BookAwardList', { TypeName, BookName }, done, failed);
  }

  /** `Num` is the share learnt, in tens of percent. */
  RecBookAward(
    TypeName: string,
    BookName: string,
    Num: number,
    done: (reply: Reply<'Classification_RecBookAward'>) => void,
    failed?: Failed,
  ) {
    this.call('Classification_RecBookAward', { TypeName, BookName, Num }, done, failed);
  }

  GetBookWords(
    TypeName: string,
    BookName: string,
    Grade: string,
    done: (words: DataOf<'Classification_GetBookWords'>) => void,
    failed?: Failed,
  ) {
    this.fetch('Classification_GetBookWords', { TypeName, BookName, Grade }, done, failed);
  }

  unitListStatus(TypeName: string, BookName: string, Grade: string, failed?: Failed) {
    this.call('Classification_UnitListStatus', { TypeName, BookName, Grade }, undefined, failed);
  }

  unitStatus(
    TypeName: string,
    BookName: string,
    Grade: string,
    Unit: string,
    GameMode: number,
    failed?: Failed,
  ) {
    const fields = { TypeName, BookName, Grade, Unit, GameMode };
    this.call('Classification_UnitStatus', fields, undefined, failed);
  }

  /** `done` runs for a refusal too, without chunks. */
  WordGroup(
    TypeName: string,
    BookName: string,
    Grade: string,
    Unit: string,
    done: (chunks?: WordChunks[]) => void,
    failed?: Failed,
  ) {
    this.call('Classification_WordGroup', { TypeName, BookName, Grade, Unit }, withData(done), failed);
  }

  GameSubmit(answer: Request<'Classification_GameSubmit'>, failed?: Failed) {
    this.call('Classification_GameSubmit', answer, undefined, failed);
  }

  SoundCommit(spoken: Request<'Classification_SoundCommit'>, failed?: Failed) {
    this.call('Classification_SoundCommit', spoken, undefined, failed);
  }

  /** The read-aloud screen listens for the answer under its path. */
  soundScoreCommit(spoken: Request<'Classification_SoundScoreCommit'>, failed?: Failed) {
    this.call('Classification_SoundScoreCommit', spoken, undefined, failed);
  }
}
