import type { LightWord } from '../../core/wordRecords';

/** A kind of word books: one tab of the book dialogs. */
export interface BookTypeRecord {
  Name: string;
  TypeName: string;
}

/** An edition of a kind of books. */
export interface BookEditionRecord {
  Name: string;
}

/** A book of an edition, by its grade, with the number of its words. */
export interface BookGradeRecord {
  Name: string;
  Num: number;
}

/** The address of a book. Its name may hold further parts after "|". */
export interface Book {
  TypeName: string;
  BookName: string;
  Grade: string;
}

/** A book of the player, with the progress in it. */
export interface WordBookRecord extends Book {
  id: number;
  is_current: 0 | 1;
  Score: number;
  TotalScore: number;
  StudyWordNum: number;
  TotalWordNum: number;
  /** Nothing is left to win in it. */
  IsDone?: boolean;
}

/** The book being learnt, with its words learnt and in all. */
export interface CurrentBook extends Book {
  Study: number;
  Total: number;
  /** Nothing is left to win in it. */
  IsDone?: boolean;
}

export type { BookCatalogueRecord } from '../../core/textbookRecords';

export interface BookUnitRecord {
  typename: string;
  bookname: string;
  grade: string;
  unit: string;
  /** The word whose drawing stands for all. */
  Picture?: string;
  /** The modes passed: "0,7,3". */
  GameModes?: string;
  score?: number;
  studywordnum?: number;
  totalwordnum?: number;
}

/** A unit as it stands in one mode. */
export interface UnitStatusRecord extends Book {
  Unit: string;
  GameMode: number;
  /** The word to go on with. */
  Idx: number;
  /** The words answered right, joined by commas. */
  RightWords: string;
  /** JSON text: the unit's list of `UnitWordRecord`. */
  Data: string;
  score?: number;
}

/** Words learnt of the book that the player learns from a series, and its chests: one for each tenth. */
export interface BookAwardStatus {
  StudyNum: number;
  TotalNum: number;
  /** `RecFlag`: 0 not reached, 1 to be claimed, 2 claimed. */
  AwardList: { Num: number; RecFlag: 0 | 1 | 2 }[];
  /** The same words of the whole series. Other servers tell only of that. */
  Series?: Pick<BookAwardStatus, 'StudyNum' | 'TotalNum'>;
}

export interface ReviewWord extends LightWord {
  /** Year, month and day joined by "-". */
  NextTime: string;
}

/** Words reviewed today, and due today. */
export interface ReviewProgress {
  ClassificationStudy: number;
  ClassificationNeed: number;
  GameStudy: number;
  GameNeed: number;
}

/** A word list on its way to paper: made by the server, then fetched by the player. */
export interface ExportedList {
  Id: number;
  CardName: number | string;
  CardType: number;
  /** 0 being made, 1 ready, any other failed. */
  Status: number;
  CreateTime: string;
  FileUrl: string;
  /** A PNG picture in base64, which leads to the file. */
  QRCode: string;
}

/** A started export: its id and the seconds it will take. */
export interface ExportJob {
  Id: number;
  PredictTime: number;
}
