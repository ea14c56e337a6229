import type { Meant } from '../wordRecords';
import { derived, int, received, record, type Served } from './record';

const id = received<number>('Id', 0);
const name = received<string>('Name', '');

export class WordGradeInfoModule extends record({ id, name }) {}

export class WordBookInfoModule extends record({ id, name, num: received<number>('num', 0) }) {}

/** Units belong to a book or to a class of words, never to both: what is not asked for stays 0. */
const ownerOf = (book: string) => ({
  book: derived((unit: Served) => (unit[book] as number) || 0, 0),
  group: derived((unit: Served) => (unit[book] ? 0 : (unit.SgId as number)), 0),
});

const unitOwner = ownerOf('SbId');

/** A unit of a textbook or a class of words, with the last right answers and passes by word mode: 1, 2 and 7. */
export class TextBookWordCurriculumInfoModule extends record({
  id,
  name,
  sbid: unitOwner.book,
  sgid: unitOwner.group,
  lasttotal: int('LastTotal'),
  lastright1: int('LastRight1'),
  lastright2: int('LastRight2'),
  lastright7: int('LastRight7'),
  passflag1: int('PassFlag1'),
  passflag2: int('PassFlag2'),
  passflag7: int('PassFlag7'),
}) {}

const setOwner = ownerOf('ScId');

/** The questions of a unit. Words and meanings are each one text, joined by "|". */
export class TextBookWordGameDataModule extends record({
  subInfo: received<string>('SubInfo', ''),
  word: received<string>('Word', ''),
  wordCn: received<string>('WordCn', ''),
  /** For each word, other meanings that are right. */
  wordAlso: received<Meant['Also'][]>('WordAlso', []),
  createTime: received<string>('CreateTime', ''),
  errorNum: int('ErrorNum'),
  gameMode: int('GameMode'),
  id: int('Id'),
  lastIndex: int('LastIndex'),
  lastRight: int('LastRight'),
  lastTotal: int('LastTotal'),
  passFlag: int('PassFlag'),
  reset: int('Reset'),
  result: int('Result'),
  scId: setOwner.book,
  sgId: setOwner.group,
  stuId: int('StuId'),
  sumTime: int('SumTime'),
}) {}

/** A unit after it was begun anew. */
export class WordCurriculumInfoModule extends record({
  id,
  name,
  lastindex: int('LastIndex'),
  lastright: received<number>('LastRight', 0),
  lasttotal: int('LastTotal'),
  sbid: received<number>('SbId', 0),
  subinfo: received<string>('SubInfo', ''),
  sumtime: int('SumTime'),
  cn: received<string>('Cn', ''),
  word: received<string | undefined>('Word'),
}) {}

/** What the server said of a typed word. */
export class WordCommitInfoModule extends record({
  lastindex: received<number>('LastIndex', 0),
  /** 0: wrong. */
  result: received<number>('Result', 0),
  errnum: received<number>('ErrNum', 0),
  rightnum: received<number>('RightNum', 0),
}) {}

const joined = (key: string) =>
  derived(({ List }) => ((List ?? []) as Served[]).map((entry) => entry[key]).join('|'), '');

/** The names of all word classes, joined by "|". */
export class WordTypeStrChangeModule extends record({
  enname: joined('EnName'),
  cnname: joined('CnName'),
}) {}
