import { fitScreen } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import { openScreen } from '../../../app/openScreen';
import { showHelp } from '../../../app/showHelp';
import { Tool } from '../../../app/Tool';
import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import { PropEnum } from '../../../core/PbConst';
import { usedUp } from '../../../core/rules/goods';
import type { House } from '../../../core/serverRecords';
import { GARDEN } from '../../../core/tables/gardenSpots';
import { assign } from '../../../engine/assign';
import { stage } from '../../../engine/stage';
import { ownPortrait, portraitOf, showAvatar } from '../../../figures/avatar';
import { MessageManager } from '../../../net/MessageManager';
import { TestDis } from '../../../net/TestDis';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { follow } from '../../../widgets/follow';
import { hearFriendNews } from '../../../widgets/friendNews';
import { leadBack, type Next } from '../../../widgets/leadBack';
import { Bubbles } from '../../../widgets/space/Bubbles';
import { Residents } from '../../../widgets/space/Residents';
import { Shown } from '../../../widgets/space/Shown';
import { showFinds } from '../../../widgets/space/showFinds';
import { Garden } from './Garden';
import { HouseMine } from './HouseMine';
import { HouseTree } from './HouseTree';
import { CROWNS } from './layout/scene';
import { EXP_LENGTH } from './layout/topBar';
import { MyHouseViewUI } from './MyHouseViewUI';
import { TreasureHunt } from './TreasureHunt';
import { VisitLog } from './VisitLog';

/** The pages of the dialog about the house. A player who lacks a tool sees the last one. */
const PAGE = { city: 1, mine: 2, tree: 3, magicPet: 4 };

const { WateringCan, Hoe, DispatchCard } = PropEnum;

/** The house of the player or of a friend, with its garden: what grows there, who lives there, who came by. */
export class MyHouseView extends MyHouseViewUI {
  private current?: Shown;
  private readonly openOne = oneOver(this);
  private readonly hand = leadBack(this, this.closeBtn, () => this.next());
  private readonly garden = new Garden(this);
  private readonly residents = new Residents(this);
  private readonly bubbles = new Bubbles(this, CROWNS, this.hand.callOn);
  private readonly houseTree = new HouseTree(this, () => this.bubbles.rise());
  private readonly mine = new HouseMine(this, () => this.openFunctions(PAGE.mine), this.hand.callOn);
  private readonly hunt = new TreasureHunt(this, () => this.openFunctions(PAGE.magicPet));
  private readonly visits = new VisitLog(this, (accountId) => this.changeAccount(accountId));

  /** `haveMsg`: a friend has written or asks for friendship. */
  constructor(
    private accountId: number,
    haveMsg = false,
  ) {
    super();
    this.name = 'MyHouseView';
    this.friendDot.visible = haveMsg;
    this.hear();
    this.addTaps();
    this.fit();
    stage.on('resize', this.fit, this);
    this.garden.show(GameData.userInfoModule.roleId);
    follow(this, ['bag'], this.countTools);
    this.ask();
    this.visits.ask();
    SoundUtil.playLocalMusic('sound/bgm/house_bgm.mp3');
    // What was taken is shown by a dialog.
    stage.on('screens', this.hand.callOn, this);
  }

  private fit() {
    fitScreen(this);
    assign(this.bg, GARDEN);
    const { x, y, width, height } = stage.rectIn(this);
    this.topBox.y = y;
    this.floorBox.y = y + height;
    this.top_left.x = this.floorLeft.x = x;
    this.top_right.x = this.toolBox.x = x + width;
    this.msgBox.x = x + 14;
    this.bubbles.fit();
  }

  private hear() {
    MessageManager.addMessage('MySpace_Info', this, this.showHouse);
    TestDis.AddNotice('changeHouse', this, this.changeAccount);
    TestDis.AddNotice('House_Change', this, this.showBuilding);
    TestDis.AddNotice('Dress_Change', this, this.showFace);
    for (const rise of ['MySpace_HouseUp', 'MySpace_MineUp', 'MySpace_TreeUp'] as const)
      MessageManager.addMessage(rise, this, this.ask);
    hearFriendNews(this, (isNew) => this.markFriends(isNew));
  }

  private addTaps() {
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', () => showHelp('我的小屋'), this);
    this.myHouseBtn.on('click', this.backMyHouse, this);
    this.bagBtn.on('click', () => this.openOne(() => openScreen('BagDialog')), this);
    this.shopBtn.on('click', () => this.openOne(() => openScreen('ShopDialog')), this);
    this.friendBtn.on('click', this.openFriends, this);
    this.windHouse.on('click', this.openFunctions, this, PAGE.city);
    this.tree.on('click', this.openFunctions, this, PAGE.tree);
    this.moChongBox.on('click', this.openFunctions, this, PAGE.city);
    this.petBox.on('click', () => this.residents.perform(), this);
    this.waterBtn.on('click', () => this.has(WateringCan) && this.houseTree.water(), this);
    this.mineBtn.on('click', () => (this.mine.isDone || this.has(Hoe)) && this.mine.dig(), this);
    this.huntBtn.on('click', () => this.has(DispatchCard) && this.hunt.begin(), this);
  }

  /** Shows the house of another player. */
  changeAccount(accountId: number) {
    this.accountId = accountId;
    this.ask();
  }

  backMyHouse() {
    this.changeAccount(GameData.userInfoModule.accountId);
  }

  private async ask() {
    const { accountId } = this;
    const told = await PbServiceManager.houseService.mySpaceInfo(this, { AccountId: accountId });
    // The player is still where they were.
    if (!told && this.current && accountId === this.accountId) this.accountId = this.current.owner.AccountId;
  }

  /**
   * Shows any house that comes, also one that others asked for; a house that was left meanwhile is not shown any more.
   */
  private showHouse(house: House) {
    if (house.UserInfo.AccountId !== this.accountId) return;
    const current = new Shown(house);
    this.current = current;
    this.hand.lookAround();
    this.showOwner(house);
    this.showFace();
    this.garden.show(house.UserInfo.RoleId);
    this.showBuilding();
    this.residents.show(current);
    this.bubbles.show(current);
    this.houseTree.show(current);
    this.mine.show(current);
    this.hunt.show(current);
    this.showMode(current.isSelf);
    this.hand.callOn();
    showFinds(house);
  }

  /** What is ready in the player's own garden, one after the other. */
  private next(): Next {
    const { mine, bubbles } = this;
    if (!this.current?.isSelf) return;
    if (mine.isDone) return this.mineEndIcon;
    // The hand isn't as pale as other bubbles.
    if (bubbles.ripe) return assign(bubbles.ripe, { alpha: 1 });
    if (mine.isIdle && GameDataController.getPropCountById(Hoe) > 0) return this.mineBtn;
  }

  private showOwner({ UserInfo }: House) {
    const { RealName, Ce, Level, Exp } = UserInfo;
    this.userName.text = RealName;
    this.ceTxt.text = `战力值：${Ce}`;
    const need = GameData.getUpExpByLevel(Level);
    this.levelTxt.text = `${Level}`;
    this.roleExpTxt.text = `${Exp}/${need}`;
    this.expBar.width = Math.min(1, Exp / need) * EXP_LENGTH;
  }

  /** The player may put on other hair here. */
  private showFace() {
    const { current, photoFrame, headBox } = this;
    if (current) showAvatar(photoFrame, headBox, current.isSelf ? ownPortrait() : portraitOf(current.house));
  }

  private showBuilding() {
    const { HousePicture, HouseId = 0 } = this.current?.space ?? {};
    this.windHouse.skin = `img/house/house${HousePicture || HouseId}.png`;
  }

  /** A guest waters, picks diamonds, and finds the way home. */
  private showMode(isSelf: boolean) {
    for (const own of [this.mineBtn, this.huntBtn, this.floorLeft, this.expSp]) own.visible = isSelf;
    this.myHouseBtn.visible = !isSelf;
    this.visits.showFor(isSelf);
  }

  private countTools() {
    for (const id of [WateringCan, Hoe, DispatchCard])
      this[`propCount${id}`].text = `x${GameDataController.getPropCountById(id)}`;
    this.hand.callOn();
  }

  private has(tool: number) {
    if (GameDataController.getPropCountById(tool)) return true;
    this.leadToMore(tool);
    return false;
  }

  /**
   * The page of the house comes first; above it opens the way to more of the tool. The page may have something to say
   * itself: what is missing is what the player should read in the end.
   */
  private async leadToMore(propId: number) {
    await this.openHouseDialog(PAGE.magicPet);
    const told = GameDataController.getPropMsgById(propId);
    if (told) Tool.tip(usedUp(told));
    await this.openOne(() => openScreen('GetWayDialog', { propId }));
  }

  private openFunctions(page: number) {
    if (this.current?.isSelf) this.openHouseDialog(page);
  }

  private async openHouseDialog(page: number) {
    const { current } = this;
    if (current) await this.openOne(() => openScreen('HouseFunctionShow', page, current.house));
  }

  private openFriends() {
    this.markFriends(false);
    this.openOne(() => openScreen('FriendsDialog'));
  }

  private markFriends(haveNews: boolean) {
    this.friendDot.visible = haveNews;
  }

  override close() {
    if (this.isClose) return;
    super.close();
    // Home again, also from a friend's house; there mine and tree are still shown as they were before.
    TestDis.Emit('changeHouse', GameData.userInfoModule.accountId);
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }
}
