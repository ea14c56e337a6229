import { GameData } from '../GameData';

/** The next stage of school that the player hasn't reached with so many words, or the last one. */
export function stageAhead(words: number) {
  const stages = GameData.wordQuantityDataModule;
  return stages.find(({ num }) => num > words) ?? stages[stages.length - 1];
}

/**
 * How high so many words stand in a chart of the stages. Its lines are equally far apart, whatever lies between their
 * numbers: a bar grows from line to line.
 */
export function heightOf(words: number) {
  let below = { num: 0, width: 0 };
  for (const stage of GameData.wordQuantityDataModule) {
    if (words < stage.num) {
      const part = (words - below.num) / (stage.num - below.num);
      return below.width + part * (stage.width - below.width);
    }
    below = stage;
  }
  return below.width;
}
