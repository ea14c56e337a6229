import { GameData } from '../core/GameData';
import { lastLevelOf } from '../core/rules/islandProgress';
import { titles } from '../core/rules/titles';
import { TimeFormat } from '../text/TimeFormat';

/** How far the player has come, as the personal centre and the profile card both tell it. */
export function playerFacts() {
  const { nowSmallID: level, PassedNum = 0, TotalPassedNum = 0, StudyTime = 0 } = GameData;
  const island = Math.max(GameData.nowBigID, 1);
  return {
    title: titles.getTitle(island, level),
    progress: `${titles.getIslandName(island)}(${level}/${lastLevelOf(island)})`,
    cards: `${PassedNum}/${TotalPassedNum}`,
    studied: TimeFormat.getRemainTimeStr(StudyTime * 60_000, false),
  };
}
