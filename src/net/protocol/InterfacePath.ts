/*
 * Builds one lookup from message key to path, both as a runtime object and as a matching type.
 * Paths come from two sources: the entries described in the area modules, and the names listed in
 * UNUSED, which have no description here. Both are merged in order, so a described entry replaces
 * an unused one of the same key, and the entries written by hand at the end replace either. The
 * runtime object is only asserted to be `Paths`, so a change to how keys are formed has to be made
 * in the types and in the code.
 */
import type { Words } from '../words';
import * as areas from './areas';
import type { Described } from './index';
import { type Entry, type KeyOf, keyOf } from './schema';

/** Operations that no screen asks for, area by area. */
const UNUSED = {
  Account: 'Edit CorrectWords GetAccountName',
  Achieve: 'Info RecAwards Change Mission',
  Act: 'List',
  BossGame:
    'BuildRoom JoinRoom ExitRoom Rooms RoomInfo CancelRooms MemberChange Start Init InitRequest Submit MemberData Report WatchWarInit WatchWarQuit OperationSynRequest OperationSyn RoomChange',
  Classification: 'BookStatus SchoolBook SchoolUnit SchoolWord UnitWordList GameResultUp WordSentence',
  ExamSub: 'List Commit',
  FriendPKGame:
    'Rooms BuildRoom JoinRoom ExitRoom Start Submit MemberChange Init Move Report RoomChange Choose Reports ExitGame',
  Game: 'GuideEnd WrongWords WordGroup',
  Hill: 'GetPass GetModePass GetHillSubs',
  Memo: 'CurrentNum',
  Monite: 'Up',
  MyFriend: 'MsgNumList',
  MySpace: 'OpenMine',
  Pet: 'Create',
  Phonics: 'GetPass GetTitle ResultUp',
  Prop: 'EditSiteNo FragGroup UseCoin',
  Report: 'WordRank WordGradeRank WordZoneRank FingerExerciseRank',
  Sentence: 'Status',
  SentenceBook: 'List',
  SentenceCurriculum: 'List',
  SentenceGrade: 'List',
  SentenceSub: 'List Commit Result Reset',
  SpeechSound: 'Commit',
  Synch:
    'BookList GradeList CurriculumList SubCommit TextSubs WordPassed WordStatus WordCommit VideoPassed Videos VideoCommit QuestionStatus QuestionCommit ReviseStatus ReviseCommit RevisePassed CurriculumPassed',
  SynchSub: 'SoundCommit',
  SynchWord: 'SoundCommit',
  SyntaxBook: 'List',
  SyntaxCurriculum: 'List',
  SyntaxGrade: 'List',
  SyntaxStatusLog: 'List',
  SyntaxSub: 'List Commit Reset Result',
  SyntaxSubLog: 'List',
  VideoBook: 'List',
  VideoGrade: 'List',
  VideoSub: 'List',
  VocabularySub: 'List',
  WordCurriculum: 'Detail',
  WordPlay: 'Commit',
  WordSub: 'Reset',
  WordType: 'Reset',
} as const;

/**
 * `as const` keeps the name lists as literal text; as plain strings they could not be split into
 * single paths by the type below.
 */
type Unused = typeof UNUSED;
/**
 * Indexing by `keyof Unused` turns the record into a union of paths: Memo contributes
 * 'Memo.CurrentNum'.
 */
type UnusedPath = { [A in keyof Unused]: `${A}.${Words<Unused[A]>}` }[keyof Unused];

type Paths = {
  /**
   * An entry with a literal `key` of its own is filed under that, any other under the key derived
   * from its path, as `entry.key ?? keyOf(entry.path)` does at run time.
   */
  readonly [E in Described as E extends { key: infer K extends string } ? K : KeyOf<E['path']>]: E['path'];
} & { readonly [P in UnusedPath as KeyOf<P>]: P };

const described = Object.values(areas).flatMap((area): Entry[] => Object.values(area));
/**
 * Memo with 'CurrentNum' gives 'Memo.CurrentNum'. Names must be parted by exactly one space, since
 * a double one would yield a path that ends in the dot.
 */
const unused = Object.entries(UNUSED).flatMap(([area, names]) =>
  names.split(' ').map((name) => `${area}.${name}`),
);

/**
 * The path of every message to and from the game server, by its key. Listeners hear of an answer under the same key, so
 * it keeps its letters even where the path has changed.
 */
export const InterfacePath = {
  ...(Object.fromEntries([
    ...unused.map((path) => [keyOf(path), path]),
    ...described.map((entry) => [entry.key ?? keyOf(entry.path), entry.path]),
  ]) as Paths),
  Synch_GamePassed: 'Synch.SubPassed',
  Synch_GameStatus: 'Synch.SubStatus',
  /** A second key of the same path. */
  VocabularySub_Commit: areas.vocabulary.vocabularySub_Commit.path,
} as const;
