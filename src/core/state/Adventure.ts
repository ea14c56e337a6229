/** A level passed in this run. Levels compare as numbers, though some islands come as texts. */
export interface Passed {
  bigid: number | string;
  smallid: number;
  mircoId?: number | string;
}

/** How far the player has come on the islands. */
export class Adventure {
  nowBigID = 0;
  nowSmallID = 0;
  /** The island on which the world map opens. */
  setBigID?: number;

  normalPassHistoryArr: Passed[] = [];
  fightPassHistoryArr: Passed[] = [];
  copyPassHistoryArr: Passed[] = [];
  spellPassHistoryArr: Passed[] = [];
  meaningHistoryArr: Passed[] = [];
  wordStudyHistoryArr: Passed[] = [];
}
