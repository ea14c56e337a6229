/*
 * Shows an island of the older maps and opens the dialog of the level that is tapped. The
 * constructor takes the island's rows from the game's table and builds the map, which is built
 * anew at each GAME_UPDATE_BIGLEVEL_MSG. The highest open level is not stored but worked out from
 * the player's progress whenever it is needed. A tap ends the guide, settles whether a closing
 * level may be played and hands that on to the dialog.
 */
import { keepFit } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import { openScreen } from '../../../app/openScreen';
import { showHelp } from '../../../app/showHelp';
import { Tool } from '../../../app/Tool';
import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import { progress } from '../../../core/progress';
import { reachOn } from '../../../core/rules/islandProgress';
import { LevelType } from '../../../core/rules/levelType';
import type { LevelModes } from '../../../core/state/LoadedTables';
import { isTestAccount } from '../../../core/testAccount';
import { MessageManager } from '../../../net/MessageManager';
import { islandMusic } from '../../../sound/musicPaths';
import { SoundUtil } from '../../../sound/SoundUtil';
import { showMoney } from '../../../widgets/showMoney';
import { ClassicStep, guideTo, isBefore } from './classicGuide';
import { MapLevelView } from './MapLevelView';
import { SmallLevelViewUI } from './SmallLevelViewUI';

/** An island of the older maps: all of its levels can be seen at once, and each is played as a whole. */
export class SmallLevelView extends SmallLevelViewUI {
  /**
   * Rows are found by position, level 5 at index 4, so they must stand in the order of SmallId
   * without gaps.
   */
  private readonly levels;
  map?: MapLevelView;
  private readonly openOne = oneOver(this);

  /** One of the islands 1 to 6. */
  constructor(private readonly bigId: number) {
    super();
    this.name = 'SmallLevelView';
    this.popupEffect = null;
    this.levels = GameData.gameModesData.filter(({ BigId }) => BigId === bigId);
    this.bg.skin = `img/worldMap/sea${bigId}.jpg`;
    this.islandImg.skin = `img/bg/bigLevel${bigId}.jpg`;
    const name = GameDataController.getIslandName(bigId) ?? '';
    this.nameTxt.text = name;
    keepFit(this);
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', showHelp, this, name);
    this.demoBtn.visible = isTestAccount();
    this.demoBtn.on('click', () => this.openOne(() => openScreen('LevelModelDemo')), this);
    MessageManager.addMessage('GAME_UPDATE_BIGLEVEL_MSG', this, this.showLevels);
    showMoney(this);
    this.showLevels();
    SoundUtil.playMusic(islandMusic(bigId));
  }

  override popup() {
    super.popup();
    // The map was built in the constructor, so its first point can already be looked up here.
    if (this.bigId === 1 && isBefore(ClassicStep.Level)) guideTo(this.map?.child('dot1'), ClassicStep.Level);
  }

  /** Of islands ahead no level is open. */
  private get reach() {
    const { bigId } = this;
    if (bigId > progress.place.island) return 0;
    // The callback tells which levels have a Type; for a number beyond the table it answers false.
    return reachOn(bigId, progress.place, (level) => !!this.levels[level - 1]?.Type);
  }

  private showLevels() {
    const { bigId, levels, reach } = this;
    // The old map goes first, or the new one would be stacked on top of it.
    this.map?.destroy();
    this.map = this.mapBox.addChild(new MapLevelView(bigId, levels, reach, (level) => this.choose(level)));
    // A reach of 3 among 25 levels reads "03/25".
    this.progressTxt.text = `${String(reach).padStart(2, '0')}/${levels.length}`;
  }

  private choose({ SmallId, Type }: LevelModes) {
    Tool.closeGuide();
    const { bigId } = this;
    const { monsterID = '' } = GameDataController.getCoordsDataModule(bigId, SmallId) ?? {};
    // Only a unit quiz depends on its group here. For a level without a Type the dialog doesn't
    // look at this flag.
    const isOpen = Type !== LevelType.UnitQuiz || this.isGroupWon(SmallId);
    this.openOne(() => openScreen('LevelModelDialog', Type, bigId, SmallId, isOpen, monsterID));
  }

  /** All battles since the last level that closed a group. */
  private isGroupWon(closing: number) {
    const before = this.levels.slice(0, closing - 1);
    // Closing level 10 after a closing level 5: the rows before are 1 to 9, the last with a Type
    // is at index 4, so the group is 6 to 9. With no earlier one the index is -1 and the group
    // starts at level 1.
    const group = before.slice(before.findLastIndex(({ Type }) => Type) + 1);
    return group.every(({ SmallId }) => GameDataController.checkLevelPassByMonsertId(this.bigId, SmallId));
  }

  override close() {
    // A further call on a closed view would start the home music again.
    if (this.isClose) return;
    SoundUtil.destroyMusic(islandMusic(this.bigId));
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
    super.close();
  }
}
