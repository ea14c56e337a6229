import { fitScreen } from '../../../app/fit';
import { Tool } from '../../../app/Tool';
import { traceVisit } from '../../../app/traceVisit';
import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import { GuideStep } from '../../../core/guideStep';
import { passedModes, WordMode } from '../../../core/rules/wordMode';
import { isTestAccount } from '../../../core/testAccount';
import { release } from '../../../engine/owner';
import type { PointerEvent } from '../../../engine/pointer';
import { screens } from '../../../engine/stack';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { MovingHand } from '../../../figures/MovingHand';
import type { LevelStatus } from '../../../net/protocol/adventure';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { islandMusic } from '../../../sound/musicPaths';
import { SoundUtil } from '../../../sound/SoundUtil';
import { exportIsland } from '../../../widgets/exportWords';
import { showGuide } from '../../../widgets/guide/showGuide';
import { PANEL } from '../../../widgets/levelPanel/LevelDetailPanelUI';
import { WayOn } from '../../../widgets/levelPanel/WayOn';
import { isWon } from '../../../widgets/levelPanel/won';
import { showMoney } from '../../../widgets/showMoney';
import { wordLists } from '../../../widgets/wordLists';
import { ChosenUnit } from './ChosenUnit';
import { LevelChain } from './LevelChain';
import type { MircoLevelItem } from './MircoLevelItem';
import { ProgressBox } from './ProgressBox';
import { Signs } from './Signs';
import { CHAIN_Y, WorldIslandUI } from './WorldIslandUI';
import type { WorldIslandView } from './WorldIslandView';

const SLIDE = 200;

/** One island: its levels in a chain to be dragged, and the panel from which their units are played. */
export class WorldIsland extends WorldIslandUI {
  readonly bigid: number;
  readonly way: WayOn;
  readonly chain: LevelChain;
  private readonly progressBox = new ProgressBox(this, ([level, unit]) => this.goToUnit(level, unit));
  private readonly signs = new Signs(this);
  readonly chosen: ChosenUnit;
  private readonly hand = new MovingHand(() =>
    this.way.leadsBack && !this.chosen.unit ? this.returnBtn : undefined,
  );

  constructor(
    bigid: number | string,
    private readonly data: LevelStatus[],
  ) {
    super();
    this.name = 'WorldIsland';
    GameData.worldIsland = this;
    this.bigid = Number(bigid);
    this.bg.skin = `img/worldMap/sea${this.bigid}.jpg`;
    this.way = new WayOn(this.bigid, data);
    this.chain = new LevelChain(this.islandBox, this.bigid, data, (view) => this.markTiles(view));
    this.chosen = new ChosenUnit(this, this.bigid, (wasWon) => this.updateList(wasWon));
    this.levelDetailBox.addChild(this.chosen.panel).x = -PANEL.width;
    this.onResize();
    // Test accounts look at an island from its beginning.
    if (isTestAccount()) this.skipTo(1);
    else this.onSkipCurrent();
    this.updateProcess();
    showMoney({ eneryTxt: this.aliveTxt, goldTxt: this.coinTxt, stoneTxt: this.diamondTxt }, this);
    this.mapNameTxt.text = GameDataController.getIslandName(this.bigid) ?? '';
    this.totalWordTxt.text = `(${GameData.islandWordNum?.[this.bigid - 1] ?? 0}词)`;
    SoundUtil.playMusic(islandMusic(this.bigid));
    traceVisit(this, `进入单词大冒险岛屿：${this.bigid}`, `关闭第${this.bigid}岛屿`);
    this.hand.callOn();
    this.addEvent();
  }

  override popup(options?: { effect?: boolean }) {
    super.popup(options);
    if (this.isGuide) clock.after(SLIDE, this.guideToLevel, this);
  }

  private guideToLevel() {
    if (GameData.guideStep >= GuideStep.Level) return;
    showGuide(this.chain.viewList[0]?.tiles[0], GuideStep.Level);
  }

  private addEvent() {
    stage.on('resize', this.onResize, this);
    stage.on('down', this.onStartMove, this);
    stage.on('move', this.chain.onDragMove, this.chain);
    stage.on('up', this.chain.onEndMove, this.chain);
    this.returnBtn.on('click', this.close, this);
    this.skipBtn.on('click', this.onSkipCurrent, this);
    this.totalExportBtn.on('click', this.onTotalExport, this);
    this.lookWordBtn.on('click', this.onLookWord, this);
    this.chosen.panel.closeBtn.on('click', this.onCloseUnitPanel, this);
  }

  private onResize() {
    fitScreen(this);
    const { x: edge, y: bottom } = this.fromStage(stage.width, stage.height);
    this.levelDetailBox.x = edge;
    this.progressBox.fit(edge, bottom);
    this.signs.fit(edge, bottom);
  }

  /** Until the newbie guide has called to the meanings, the island stands still at its first level. */
  private get isGuide() {
    return GameData.guideStep < GuideStep.NextMode;
  }

  // ---- levels

  getLevelData(level: number): LevelStatus | undefined {
    return this.data[level - 1];
  }

  skipTo(level: number) {
    this.chain.buildIsland(this.isGuide ? 1 : level);
  }

  private onSkipCurrent() {
    this.skipTo(this.way.reach);
    this.glideToNext();
  }

  /** A quiz that was passed over lies beside the screen, and with it the hand that calls for it. */
  private glideToNext() {
    const { next } = this.way;
    if (next && !this.isGuide) this.chain.glideTo(next.level);
  }

  /** The progress box leads to the unit with which a kind of study goes on. */
  private goToUnit(level: number, unit: number) {
    if (level > this.way.reach) return Tool.tip('请先通过前面的关卡');
    this.skipTo(level);
    this.chain.viewOf(level)?.autoClickItem(unit);
  }

  private onStartMove(press: PointerEvent) {
    const isFree = !this.isGuide && !this.levelDetailBox.visible && !screens.cover(this);
    if (isFree) this.chain.onStartMove(press);
  }

  /** The tiles of a level are made anew again and again: the chosen one and the one to play next are looked up. */
  private markTiles(view: WorldIslandView) {
    const isOpen = view.smallId <= this.way.reach;
    // The monster of the chosen level is away: the panel that shows it takes its room.
    view.monsterBox.visible = view.smallId !== this.chosen.unit?.smallId;
    // One thing is next at a time: while the panel leads on to a mode, no finger calls for another unit.
    const next = this.isGuide || this.chosen.leadsOn ? undefined : this.way.next;
    for (const tile of view.tiles) {
      tile.gray = !isOpen;
      tile.tapped = () => this.onMicroClick(tile);
      tile.isNext = tile.smallId === next?.level && tile.unit === next.unit;
      tile.selected = this.chosen.isAt(tile.smallId, tile.unit);
    }
  }

  private markAll() {
    for (const view of this.chain.viewList) this.markTiles(view);
    this.hand.callOn();
  }

  // ---- the chosen unit

  private onMicroClick(tile: MircoLevelItem) {
    const levelData = this.getLevelData(tile.smallId);
    if (tile.smallId > this.way.reach || !levelData) return Tool.tip('请先通过前面的关卡');
    Tool.closeGuide();
    const unit = 'MicroId' in tile.data ? tile.data : {};
    this.chosen.choose({ ...unit, bigId: this.bigid, smallId: tile.smallId, levelData });
    this.markAll();
    this.openPanel(tile);
  }

  /**
   * Begins once the panel stands still: the guide lifts its node from where that is. A player who left in the middle of
   * the guide goes on with the mode that comes next.
   */
  private guideToMode() {
    if (GameData.guideStep >= GuideStep.WordMode) return;
    const { panel, unit } = this.chosen;
    const passed = passedModes(unit?.GameModes);
    // The monster that is to be beaten stays in sight.
    const manner = { beside: panel };
    if (!passed.includes(WordMode.Study)) showGuide(panel.meanList.cellAt(0), GuideStep.WordMode, manner);
    else if (!passed.includes(WordMode.Meaning))
      showGuide(panel.meanList.cellAt(1), GuideStep.NextMode, manner);
    // Only the rewards are left to be seen: the next result leads home.
    else GameData.guideStep = GuideStep.NextMode;
  }

  /** The panel slides in, and the island makes room for it: the chosen unit stays in sight. */
  private openPanel(tile: MircoLevelItem) {
    const { levelDetailBox: box, islandBox } = this;
    const { x: edge } = this.fromStage(stage.width, 0);
    const { x: left } = this.fromStage(0, 0);
    if (!box.visible) {
      box.x = edge + 800;
      box.visible = true;
    }
    tween(box, { x: edge }, SLIDE, { ease: 'cubicOut', owner: this, done: this.guideToMode });
    const at = tile.pointIn(islandBox, tile.width / 2, tile.height / 2);
    const middle = (left + edge - PANEL.width) / 2;
    tween(islandBox, { x: middle - at.x, y: 370 - at.y }, 2 * SLIDE, { ease: 'cubicOut' });
    this.progressBox.hide();
    this.signs.show(false);
  }

  private onCloseUnitPanel() {
    if (this.isGuide) return;
    this.levelDetailBox.visible = false;
    const { smallId: played = 0 } = this.chosen.unit ?? {};
    this.chosen.leave();
    this.markAll();
    this.leadOn(played);
    tween(this.islandBox, { x: 0, y: CHAIN_Y }, 2 * SLIDE, { ease: 'cubicOut' });
    this.signs.show(true);
  }

  /** A player who has won a level sees the one that calls now, be it the next or one that was left out. */
  private leadOn(played: number) {
    const { next } = this.way;
    if (!next) return;
    this.chain.viewOf(next.level)?.turnTo(next.unit);
    if (next.level !== played) this.chain.glideTo(next.level);
  }

  // ---- word modes

  /** A word mode has closed: shows what was won in it. Who has just won the unit is called to the next one. */
  private async updateList(wasWon: boolean) {
    const { unit } = this.chosen;
    if (this.isClose || !unit) return;
    this.updateProcess();
    const place = { BigId: this.bigid, SmallId: unit.smallId };
    const answer = await PbServiceManager.wordGameService.SmallStatus(this, place);
    if (!answer) return;
    this.refresh(answer.Data);
    const isLeft = unit === this.chosen.unit && !this.chosen.isPlaying;
    if (isLeft && !wasWon && isWon(unit)) this.onCloseUnitPanel();
    else if (!this.chosen.unit) this.leadOn(unit.smallId);
  }

  private refresh({ SmallId, Micros }: Pick<LevelStatus, 'SmallId' | 'Micros'>) {
    const { unit, panel } = this.chosen;
    const level = this.getLevelData(SmallId);
    if (level) {
      level.Micros = Micros;
      this.way.note(level);
    }
    // Another unit may have been chosen since.
    if (unit?.smallId === SmallId)
      unit.GameModes = Micros.find(({ MicroId }) => MicroId === unit.MicroId)?.GameModes;
    if (unit) panel.setData(unit);
    for (const view of this.chain.viewList) view.updateView();
    this.markAll();
  }

  private async updateProcess() {
    const answer = await PbServiceManager.wordGameService.Process(this, { BigId: this.bigid });
    if (answer) this.progressBox.update(answer.Data);
  }

  private onTotalExport() {
    if (!this.isGuide) exportIsland(this, this.bigid);
  }

  private onLookWord() {
    wordLists.openIsland(this.bigid);
  }

  override close() {
    if (this.isClose) return;
    if (GameData.worldIsland === this) GameData.worldIsland = undefined;
    this.chosen.panel.dispose();
    release(this.chain);
    SoundUtil.destroyMusic(islandMusic(this.bigid));
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
    super.close();
  }
}
