/*
 * Turns each word-book action into one request of the `myWord` area and leaves sending, queueing
 * and failure to `Service`. Methods built on `request` don't hand the answer back; those on `call`
 * pass `done` the reply, and those on `fetch` pass it just the `Data` of a granted one. The
 * constructor sets two handlers that pass answers on under shorter event names.
 */
import type { Request } from '../net/protocol';
import { myWord } from '../net/protocol/myWord';
import { type Done, type DoneData, type DoneMaybe, type Failed, raise, Service, withData } from './Service';

/** The player's word books: choosing them, their units, and the words answered in them. */
export abstract class BookRequests extends Service<typeof myWord> {
  constructor(name: string) {
    super(name, myWord);
    // Listeners know this event without the `All` of the operation, and get the bare `Data`
    // instead of the reply. Handlers can be set only after `super`, which creates the table they
    // go into.
    this.answer('Classification_SchoolBookAll', ({ Data }) => raise('Classification_SchoolBook', Data));
    this.answer('Classification_BookStatusAll', ({ Data }) => raise('Classification_BookStatus', Data));
  }

  /** The kinds of books. */
  getBookList(failed?: Failed) {
    this.request('Classification_List', {}, failed);
  }

  /**
   * Sent without the refusal tip that `bookStatus` asks for, so unless the protocol table marks
   * the path as granted only, a refusal raises `Classification_SchoolBook` as well.
   */
  schoolBook(TypeName: string, failed?: Failed) {
    this.request('Classification_SchoolBookAll', { TypeName }, failed);
  }

  schoolGrade(TypeName: string, BookName: string, failed?: Failed) {
    this.request('Classification_SchoolGrade', { TypeName, BookName }, failed);
  }

  /**
   * A refusal never reaches `done`: its text is shown and `failed` runs instead.
   */
  getAllBooks(done: DoneData<'Classification_GetAllBooks'>, failed?: Failed) {
    this.fetch('Classification_GetAllBooks', {}, done, failed);
  }

  /** The player's own books. */
  bookStatus(failed?: Failed) {
    // `ask` is used for its treatment of refusals, not for a `done`. A refusal shows its text and
    // runs `failed` before the handler is reached, so `Classification_BookStatus` isn't raised
    // without a list.
    this.ask('Classification_BookStatusAll', {}, undefined, failed);
  }

  bookAdd(TypeName: string, BookName: string, Grade: string, failed?: Failed) {
    this.request('Classification_BookAdd', { TypeName, BookName, Grade }, failed);
  }

  bookDel(TypeName: string, BookName: string, Grade: string, failed?: Failed) {
    this.request('Classification_BookDel', { TypeName, BookName, Grade }, failed);
  }

  SetCurrentLearn(TypeName: string, BookName: string, Grade: string, failed?: Failed) {
    this.request('Classification_SetCurrentLearn', { TypeName, BookName, Grade }, failed);
  }

  GetCurrentLearn(failed?: Failed) {
    this.request('Classification_GetCurrentLearn', {}, failed);
  }

  /**
   * `done` should look at the `Code` itself, since `call` doesn't turn refusals away.
   */
  TypeNameStatus(TypeName: string, done: Done<'Classification_TypeNameStatus'>, failed?: Failed) {
    this.call('Classification_TypeNameStatus', { TypeName }, done, failed);
  }

  BookAwardList(
    TypeName: string,
    BookName: string,
    done: Done<'Classification_BookAwardList'>,
    failed?: Failed,
  ) {
    this.call('Classification_BookAwardList', { TypeName, BookName }, done, failed);
  }

  /** `Num` is the share learnt, in tens of percent. */
  RecBookAward(
    TypeName: string,
    BookName: string,
    Num: number,
    done: Done<'Classification_RecBookAward'>,
    failed?: Failed,
  ) {
    // A share of 30 percent goes out as 3. The number is sent as given, so the caller does the
    // division.
    this.call('Classification_RecBookAward', { TypeName, BookName, Num }, done, failed);
  }

  GetBookWords(
    TypeName: string,
    BookName: string,
    Grade: string,
    done: DoneData<'Classification_GetBookWords'>,
    failed?: Failed,
  ) {
    this.fetch('Classification_GetBookWords', { TypeName, BookName, Grade }, done, failed);
  }

  unitListStatus(TypeName: string, BookName: string, Grade: string, failed?: Failed) {
    this.request('Classification_UnitListStatus', { TypeName, BookName, Grade }, failed);
  }

  unitStatus(
    TypeName: string,
    BookName: string,
    Grade: string,
    Unit: string,
    GameMode: number,
    failed?: Failed,
  ) {
    // The names of these fields are the names on the wire: `Service.send` copies each entry into
    // the record under its key.
    const fields = { TypeName, BookName, Grade, Unit, GameMode };
    this.request('Classification_UnitStatus', fields, failed);
  }

  /** `done` runs for a refusal too, without chunks. */
  WordGroup(
    TypeName: string,
    BookName: string,
    Grade: string,
    Unit: string,
    done: DoneMaybe<'Classification_WordGroup'>,
    failed?: Failed,
  ) {
    // `fetch` would unwrap `Data` as well, but it runs `failed` on a refusal, and `done` would
    // then not be called.
    this.call('Classification_WordGroup', { TypeName, BookName, Grade, Unit }, withData(done), failed);
  }

  /**
   * There is no `failed` here, so a caller whose request comes to nothing at the socket isn't
   * told.
   */
  GameSubmit(answer: Request<'Classification_GameSubmit'>, done?: Done<'Classification_GameSubmit'>) {
    this.call('Classification_GameSubmit', answer, done);
  }

  SoundCommit(spoken: Request<'Classification_SoundCommit'>, failed?: Failed) {
    this.request('Classification_SoundCommit', spoken, failed);
  }

  /** The read-aloud screen listens for the answer under its path. */
  soundScoreCommit(spoken: Request<'Classification_SoundScoreCommit'>, failed?: Failed) {
    this.request('Classification_SoundScoreCommit', spoken, failed);
  }
}
