import type { Reward } from '../../core/reward';
import type { LevelType } from '../../core/rules/levelType';
import type { LevelWord, WordChunks } from '../../core/wordRecords';
import { wordFlag } from './answerFlag';
import { int, op, optional, quiet, read, reply, text } from './schema';

/** One part of a level, and the modes passed in it: "0,7,3". */
export interface LevelPart {
  MicroId: number;
  GameModes?: string;
}

export interface LevelStatus {
  SmallId: number;
  SmallType: LevelType;
  /** 1: the parts of the level are played as one. */
  Merge: 0 | 1;
  Micros: LevelPart[];
  /** The theme of the level's words, where they belong together. */
  Theme?: string;
  /** The word by which such a level is known. */
  Word?: string;
  /** There is a picture of this word. */
  IsDrawn?: boolean;
}

/** `Process` names the level and part to go on with. */
export interface Progress {
  PassedNum: number;
  TotalNum: number;
  Process: [level: number, part: number];
}

/** An island's progress: "100" in all, "99" in reviews, "4" read aloud, "2" written. */
export type IslandProgress = Record<'100' | '99' | '4' | '2', Progress>;

/** A mode that was left half done. */
interface PartStatus {
  Words: { word: string; Cn: string; Symbol: string }[];
  /** The words answered right, joined by commas. */
  RightWords: string;
  /** How many words are answered. */
  Idx: number;
}

/** The answer to one word. The word that ends the set brings `PassFlag`, 1 passed or 2 not, and the reward. */
export interface SetProgress {
  Data?: Reward;
  PassFlag?: 1 | 2;
  PassHistory?: string;
  /** A card for the card war that was won. */
  CardNo?: number;
  CostTime?: number;
}

const level = { BigId: int, SmallId: int };
const part = { ...level, MicroId: optional(int) };

/** The levels of an island: each is one or more parts, and each part is played in several word modes. */
export const adventure = {
  BigStatus: read('WordGame.BigStatus', { BigId: int }, reply<{ Data: LevelStatus[] }>()),
  SmallStatus: read(
    'WordGame.SmallStatus',
    level,
    reply<{ Data: Pick<LevelStatus, 'SmallId' | 'Micros'> }>(),
  ),
  MicroStatus: read('WordGame.MicroStatus', { ...part, GameMode: int }, reply<{ Data: PartStatus }>()),
  Process: read('WordGame.Process', { BigId: int }, reply<{ Data: IslandProgress }>()),
  Words: read(
    'WordGame.WordsCompress',
    { ...part, GameMode: int, Merge: optional(int) },
    reply<{ Data: LevelWord[] }>(),
  ),
  WordGroup: read('WordGame.WordGroup', part, quiet<{ Data: WordChunks[] }>()),
  WordSubmit: op('WordGame.Submit', { Word: text, WordFlag: wordFlag, CostTime: int }, reply<SetProgress>()),
  ResultUp: op(
    'WordGame.ResultUp',
    { ...part, GameMode: int, CostTime: int },
    reply<{ Data: Reward } & { PassedNum?: number }>(),
  ),
};
