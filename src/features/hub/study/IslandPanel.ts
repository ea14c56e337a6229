import { openScreen } from '../../../app/openScreen';
import { patiently } from '../../../app/patiently';
import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import { progress } from '../../../core/progress';
import { DEEP_SEA } from '../../../core/rules/islandProgress';
import { assign } from '../../../engine/assign';
import { MessageManager } from '../../../net/MessageManager';
import type { DataOf } from '../../../net/protocol';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { isThrough } from '../../../widgets/levelPanel/isThrough';
import { wordLists } from '../../../widgets/wordLists';
import type { StudyEntryDialogUI } from './StudyEntryDialogUI';
import { fillOf, learntText } from './studyProgress';

const FIRST = 1;

/** The island that the player is learning. */
export class IslandPanel {
  /** On this one nothing is left to win, and the next one is open. */
  private doneIsland?: number;
  /** The player whose progress the server has told. */
  private toldIsland?: number;

  /** `told` hears when the island may have changed, or be done. */
  constructor(
    private readonly ui: StudyEntryDialogUI,
    private readonly told: () => void,
  ) {
    if (GameData.setBigID) this.showIsland(progress.chosen);
    else assign(ui.islandImg, { visible: false });
    MessageManager.addMessage('WordGame_SetCurrentBigId', ui, this.refresh, this);
  }

  /** The next island waits. */
  get isDone() {
    return this.doneIsland === progress.chosen;
  }

  /** Shows the island as the server knows it. */
  async refresh() {
    const chosen = GameData.setBigID;
    const current = await PbServiceManager.mywordService.GetCurrentBigId(this.ui);
    // Another island may have been chosen since; the answer to that choice is on its way.
    if (current && GameData.setBigID === chosen) this.show(current.Data);
  }

  /**
   * An island that is chosen on the map shows at once, and is the one that opens, however long the server takes to
   * agree.
   */
  async change() {
    const map = await openScreen('WorldMap', 2);
    if (!map) return;
    map.closeHandler = () => {
      if (GameData.setBigID) this.showIsland(progress.chosen);
      this.told();
    };
  }

  private show(current: DataOf<'WordGame.GetCurrentInfo'>) {
    const { ui } = this;
    const learnt = current?.BigId ? current : undefined;
    // The books of the deep sea are shown as one place, without a bar.
    const island = Math.min(learnt?.BigId ?? FIRST, DEEP_SEA);
    GameData.setBigID = this.toldIsland = island;
    this.showIsland(island);
    ui.dmxProcessTxt.text = learntText(learnt);
    ui.dmxProcessMask.width = fillOf(learnt);
    this.findWay(island);
  }

  private async findWay(island: number) {
    if (await isThrough(this.ui, island)) this.doneIsland = island;
    this.told();
  }

  private showIsland(island: number) {
    const { ui } = this;
    ui.islandTxt.text = `${GameDataController.getIslandName(island)} (${GameData.levelData[island - 1]})`;
    assign(ui.islandImg, { skin: `img/studyEntry/area${island}.png`, visible: true });
    const isTold = island === this.toldIsland;
    ui.dmxProcessBox.visible = isTold && island < DEEP_SEA;
  }

  /**
   * Resolves to the island's screen; to nothing when it doesn't open. A player who comes back sees what they have
   * learnt.
   */
  async enter(island?: number) {
    const screen = await this.open(island);
    if (screen) screen.closeHandler = () => this.refresh();
    return screen;
  }

  private async open(first?: number) {
    const island = first ?? (await this.known());
    if (!island) return;
    if (island === DEEP_SEA) return openScreen('SevenIsland');
    const levels = await patiently(this.ui, PbServiceManager.wordGameService.BigStatus, { BigId: island });
    return levels && openScreen('WorldIsland', island, levels.Data);
  }

  /** A fast player taps before the server has told which island it is. */
  private async known() {
    if (GameData.setBigID) return progress.chosen;
    const current = await patiently(this.ui, PbServiceManager.mywordService.GetCurrentBigId);
    if (current) this.show(current.Data);
    return current && progress.chosen;
  }

  async openWords() {
    const island = await this.known();
    return island && wordLists.openIsland(island);
  }
}
