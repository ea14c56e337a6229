/*
 * Fills the island part of the study dialog and leads on from it. `show` turns the progress record
 * into texts, bar, picture and hand, and keeps the island number. `enter` and `openWords` fall
 * back on that number, so they lead to what was shown last. Except for the deep sea, `enter` asks
 * for the island's levels before it opens a screen.
 */
import { GameData } from '../../core/GameData';
import { DEEP_SEA, travelOn } from '../../core/rules/islandProgress';
import { progress } from '../../core/rules/progress';
import type { DataOf } from '../../net/protocol';
import { PbServiceManager } from '../../service/PbServiceManager';
import type { StudyEntryDialogUI } from '../../ui/hub/study/StudyEntryDialogUI';
import { awaitAnswer } from '../../util/awaitAnswer';
import { openScreen } from '../../util/openScreen';
import { SkeletonBox } from '../../util/SkeletonBox';
import { fillOf, learntText } from './studyProgress';

type Levels = DataOf<'WordGame_BigStatus'>;

const FIRST = 1;

/** The island that the player is learning. */
export class IslandPanel {
  private recentBigId?: number;
  /** Points at the map when all of the island is learnt and the next one is open. */
  private readonly hand = new SkeletonBox('spine/dianji.sk', 'animation', 0.2);

  constructor(private readonly ui: StudyEntryDialogUI) {
    const { changeIslandBtn: map } = ui;
    map.addChild(this.hand);
    Object.assign(this.hand, { x: map.width / 2, y: map.height / 2, visible: false });
  }

  show(current?: DataOf<'WordGame_GetCurrentInfo'> | null) {
    const { ui } = this;
    // A BigId of 0 counts as no record: island 1 is shown and the hand stays hidden.
    const learnt = current?.BigId ? current : undefined;
    // The books of the deep sea are shown as one place, without a bar.
    const island = Math.min(learnt?.BigId ?? FIRST, DEEP_SEA);
    this.recentBigId = GameData.setBigID = island;
    ui.dmxProcessTxt.text = learntText(learnt);
    ui.dmxProcessMask.width = fillOf(learnt);
    ui.dmxProcessBox.visible = island < DEEP_SEA;
    const reached = travelOn({ island: GameData.nowBigID, level: GameData.nowSmallID }).island;
    // Learning everything isn't enough: with island 2 finished, `travelOn` must give at least 3
    // for the player's position.
    this.hand.visible = !!learnt && learnt.Study >= learnt.Total && reached > island;
    // Islands count from 1, the array from 0: island 3 reads `levelData[2]`.
    ui.islandTxt.text = `${progress.getIslandName(island)} (${GameData.levelData[island - 1]})`;
    ui.islandImg.skin = `img/studyEntry/area${island}.png`;
  }

  /** Resolves to the island's screen; to nothing when it doesn't open. */
  async enter(island = this.recentBigId ?? FIRST) {
    if (island === DEEP_SEA) return openScreen('SevenIsland');
    const levels = await this.levelsOf(island);
    // The dialog may close while the answer is under way; nothing opens then.
    if (levels && !this.ui.isClose) return openScreen('WorldIsland', island, levels);
  }

  private levelsOf(island: number) {
    // A failure resolves to undefined instead of rejecting, so `enter` just stops.
    return new Promise<Levels | undefined>((told) =>
      awaitAnswer<Levels>(
        this.ui,
        (done, failed) => PbServiceManager.wordGameService.BigStatus(island, done, failed),
        told,
        () => told(undefined),
      ),
    );
  }

  openWords() {
    const bigId = this.recentBigId || GameData.nowBigID || FIRST;
    return openScreen('CollectBook', 4, { title: `单词大冒险-${progress.getIslandName(bigId)}`, bigId });
  }
}
