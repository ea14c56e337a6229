import type { LevelPart, LevelStatus } from '../../net/protocol/adventure';
import type { BookUnitRecord } from '../../net/protocol/bookRecords';

/** A unit of an island's level. That of a quiz or final review stands for the whole level: it has no number. */
export interface IslandUnit extends Partial<LevelPart> {
  bigId: number;
  smallId: number;
  levelData: LevelStatus;
}

/** A unit of a textbook. */
export interface BookUnit extends BookUnitRecord {
  /** Of the whole book. */
  monsterId?: number;
}

export type StudyUnit = IslandUnit | BookUnit;

export const isOfIsland = (unit: StudyUnit): unit is IslandUnit => 'bigId' in unit;

/** The address of a unit as all other records write it: lists of units begin these fields with small letters. */
export const addressOf = ({ typename, bookname, grade, unit }: BookUnitRecord) => ({
  TypeName: typename,
  BookName: bookname,
  Grade: grade,
  Unit: unit,
});

/** What a word list is shown and put on paper with. */
export interface ListedWord {
  Word: string;
  Cn: string;
}

/** Words of levels are named `word`, all others `Word`. */
export const listed = (words: readonly (Partial<ListedWord> & { word?: string; Cn: string })[]) =>
  words.map((each) => ({ ...each, Word: each.Word ?? each.word ?? '' }));
