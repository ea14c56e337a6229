import type { SectionId } from './tables/grammarSections';

/** How well a lesson is known: the hardest question set that was passed. */
export type GrammarStep = 0 | 25 | 50 | 100;

export interface GrammarLesson {
  Id: number;
  PId: number;
  Name: string;
  /** 0: it has questions; any other value: it is only read. */
  SubFlag: number;
  Difficulty: GrammarStep;
  VideoUrl: string;
}

export interface GrammarChapter extends Omit<GrammarLesson, 'PId' | 'Difficulty'> {
  PId: SectionId;
  /** 0 to 100. */
  Score: number;
  /** 0 until the practice over the whole chapter is passed. */
  CompStatus: number;
  ChildNodes: GrammarLesson[];
}
