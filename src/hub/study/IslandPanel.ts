import { GameData } from '../../core/GameData';
import { DEEP_SEA } from '../../core/rules/islandProgress';
import { progress } from '../../core/rules/progress';
import type { DataOf } from '../../net/protocol';
import { PbServiceManager } from '../../service/PbServiceManager';
import type { StudyEntryDialogUI } from '../../ui/hub/study/StudyEntryDialogUI';
import { openScreen } from '../../util/openScreen';
import { fillOf, learntText } from './studyProgress';

const FIRST = 1;

/** The island that the player is learning. */
export class IslandPanel {
  private recentBigId?: number;

  constructor(private readonly ui: StudyEntryDialogUI) {}

  show(current?: DataOf<'WordGame_GetCurrentInfo'> | null) {
    const { ui } = this;
    const learnt = current?.BigId ? current : undefined;
    // The books of the deep sea are shown as one place, without a bar.
    const island = Math.min(learnt?.BigId ?? FIRST, DEEP_SEA);
    this.recentBigId = GameData.setBigID = island;
    ui.dmxProcessTxt.text = learntText(learnt);
    ui.dmxProcessMask.width = fillOf(learnt);
    ui.dmxProcessBox.visible = island < DEEP_SEA;
    ui.islandTxt.text = `${progress.getIslandName(island)} (${GameData.levelData[island - 1]})`;
    ui.islandImg.skin = `img/studyEntry/area${island}.png`;
  }

  /** Resolves to the island's screen; to nothing when it doesn't open. */
  async enter(island = this.recentBigId ?? FIRST) {
    if (island === DEEP_SEA) return openScreen('SevenIsland');
    const levels = await levelsOf(island);
    if (levels && !this.ui.isClose) return openScreen('WorldIsland', island, levels);
  }

  openWords() {
    const bigId = this.recentBigId || GameData.nowBigID || FIRST;
    return openScreen('CollectBook', 4, { title: `单词大冒险-${progress.getIslandName(bigId)}`, bigId });
  }
}

const levelsOf = (island: number) =>
  new Promise<DataOf<'WordGame_BigStatus'> | undefined>((told) =>
    PbServiceManager.wordGameService.BigStatus(island, told, () => told(undefined)),
  );
