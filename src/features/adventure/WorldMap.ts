import { keepFit } from '../../app/fit';
import { openScreen } from '../../app/openScreen';
import { patiently } from '../../app/patiently';
import { showHelp } from '../../app/showHelp';
import { Tool } from '../../app/Tool';
import { traceVisit } from '../../app/traceVisit';
import { GameData } from '../../core/GameData';
import { GuideStep } from '../../core/guideStep';
import { progress } from '../../core/progress';
import { DEEP_SEA } from '../../core/rules/islandProgress';
import { isTestAccount } from '../../core/testAccount';
import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import { type Sequence, sequence } from '../../engine/time/sequence';
import { MovingHand } from '../../figures/MovingHand';
import { playersPet } from '../../figures/playersPet';
import { MessageManager } from '../../net/MessageManager';
import { PbServiceManager } from '../../service/PbServiceManager';
import { showGuide } from '../../widgets/guide/showGuide';
import { isThrough } from '../../widgets/levelPanel/isThrough';
import { IslandConfirmDialog } from './IslandConfirmDialog';
import { WorldMapUI } from './WorldMapUI';

const DANGER = '危险区域！\n需要通过第6个岛屿（水底城）才能解锁哦~';

/** The height of the flag's middle: higher up it would leave the screen. */
const HIGHEST_FLAG = 54;
/** From the middle of an island to the roofs, as a part of its height. */
const FLAG_UP = 0.36;

/** The map to travel by (1), or from which the island to study is only chosen (2). */
type Kind = 1 | 2;

/** The seven areas of the adventure. */
export class WorldMap extends WorldMapUI {
  /** The highest island that the player has reached. */
  passBarrier = 0;
  private currentIsland: GameNode = this.island1;
  private breathing?: Sequence;
  /** A hand calls to the player's own island; where that is done, to the furthest. */
  private readonly hand = new MovingHand(() => {
    // The guide points there itself.
    if (GameData.guideStep < GuideStep.Island) return;
    return this.isDone ? (this.islands[this.passBarrier - 1] ?? this.island7) : this.currentIsland;
  });
  private canClick = true;
  /** Nothing is left to win on the island that is studied. */
  private isDone = false;

  constructor(private readonly from: Kind = 1) {
    super();
    this.name = 'WorldMap';
    this.popupEffect = null;
    this.petBox.addChild(playersPet(0.5));
    this.addEvent();
    keepFit(this);
    this.updateBigLevel();
    this.findWay();
    traceVisit(this, '进入单词大冒险', '关闭单词大冒险地图');
  }

  /** The guide speaks above the map. */
  override popup() {
    super.popup();
    this.guide();
  }

  protected guide() {
    if (GameData.guideStep < GuideStep.Island) showGuide(this.island1, GuideStep.Island);
  }

  private get islands(): GameNode[] {
    const { island1, island2, island3, island4, island5, island6, island7 } = this;
    return [island1, island2, island3, island4, island5, island6, island7];
  }

  private addEvent() {
    this.returnBtn.on('click', this.close, this);
    this.explainBtn.on('click', this.showHelp, this);
    this.olderBtn.visible = isTestAccount() && !GameData.isInGuide;
    this.olderBtn.on('click', () => openScreen('WorldMapView'), this);
    for (const island of this.islands) island.on('click', this.onIslandClick, this, island);
    MessageManager.addMessage('GAME_UPDATE_BIGLEVEL_MSG', this, this.updateBigLevel);
  }

  // ---- what is open

  private updateBigLevel() {
    this.passBarrier = progress.travelOn().island;
    this.initUi();
  }

  private initUi() {
    for (const [i, island] of this.islands.entries()) island.gray = !this.isOpen(i + 1);
    this.markCurrent(this.islands[this.current - 1] ?? this.island7);
  }

  private async findWay() {
    const { current } = this;
    const isDone = await isThrough(this, current);
    if (!isDone || this.isClose || this.current !== current) return;
    this.isDone = true;
    this.hand.callOn();
  }

  /** Only the deep sea has to be earned. */
  protected isOpen(island: number) {
    return island !== DEEP_SEA || this.passBarrier >= DEEP_SEA;
  }

  /** The island that is studied. */
  protected get current() {
    return progress.chosen;
  }

  /** The current island breathes, under a flag. */
  private markCurrent(island: GameNode) {
    this.breathing?.destroy();
    this.currentIsland.scale = 1;
    this.currentIsland = island;
    const breathe = (scale: number) => ({
      target: island,
      to: { scaleX: scale, scaleY: scale },
      ms: 500,
      ease: 'sineInOut' as const,
    });
    this.breathing = sequence([breathe(1.03), breathe(1)], { times: 0, owner: this });
    assign(this.posImg, { x: island.x, y: Math.max(island.y - FLAG_UP * island.height, HIGHEST_FLAG) });
    this.hand.callOn();
  }

  // ---- travelling

  protected onIslandClick(island: GameNode) {
    if (!this.canClick) return;
    Tool.closeGuide();
    const nr = Number(island.name);
    if (!this.isOpen(nr) && !GameData.isInGuide) Tool.alert(DANGER);
    else if (island === this.currentIsland) this.enterIsland(nr);
    else new IslandConfirmDialog({ bigId: nr }, () => this.switchTo(island)).popup();
  }

  private switchTo(island: GameNode) {
    if (this.isClose) return;
    const nr = Number(island.name);
    PbServiceManager.mywordService.SetCurrentBigId(this, { BigId: nr });
    GameData.setBigID = nr;
    this.isDone = false;
    if (this.from === 2) return this.close();
    this.enterIsland(nr);
    this.markCurrent(island);
  }

  private async enterIsland(nr: number) {
    this.canClick = false;
    if (nr === DEEP_SEA) await openScreen('SevenIsland');
    else await this.openIsland(nr);
    this.canClick = true;
  }

  private async openIsland(nr: number) {
    const levels = await patiently(this, PbServiceManager.wordGameService.BigStatus, { BigId: nr });
    const island = levels && (await openScreen('WorldIsland', nr, levels.Data));
    if (this.isClose) return island?.close();
    // Levels that were won there may have opened the next island.
    if (!island) return;
    island.closeHandler = () => {
      this.isDone = island.way.leadsBack;
      if (!this.isClose) this.updateBigLevel();
    };
  }

  private showHelp() {
    showHelp('世界地图');
  }

  override close() {
    if (this.isClose) return;
    this.breathing?.destroy();
    super.close();
  }
}
