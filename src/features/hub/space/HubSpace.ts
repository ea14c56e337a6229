import { designScale } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { GameData } from '../../../core/GameData';
import { serverDay } from '../../../core/serverNow';
import type { House } from '../../../core/serverRecords';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import type { Dialog } from '../../../engine/screen';
import { screens } from '../../../engine/stack';
import { stage } from '../../../engine/stage';
import { tween } from '../../../engine/time/tween';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { MessageManager } from '../../../net/MessageManager';
import { TestDis } from '../../../net/TestDis';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { leadBack } from '../../../widgets/leadBack';
import { Bubbles } from '../../../widgets/space/Bubbles';
import { Residents } from '../../../widgets/space/Residents';
import { Shown } from '../../../widgets/space/Shown';
import { showFinds } from '../../../widgets/space/showFinds';
import { openOnce } from '../entries/latch';
import type { NewMainViewUI } from '../NewMainViewUI';
import { DiamondTree } from './DiamondTree';
import { Mine } from './Mine';
import { SpaceMenus } from './SpaceMenus';

/** The menus cover the place of the task strip. */
const MENU_ABOVE_EDGE = 184;
const FLIGHT = { from: { x: 1575, y: -100 }, to: { x: 792, y: 423 }, wait: 500, ms: 2000 };
/** It hangs between castle and mine, and covers neither. */
const BETWEEN_LANDMARKS = { x: 100, y: -56 };
/** Milliseconds until another screen can be opened. */
const REST = 200;

/** Over the crown, by the level of the tree. */
const BUBBLES_AT = [480, 420, 380, 350, 350];

/** The dialog of the house has a page for each landmark. */
const PAGE = { city: 1, mine: 2, tree: 3, magicPet: 4 };

/**
 * Things on the island that belong to somebody: house, mine with its countdown, tree, bubbles and figures, of the
 * player or of a friend who is visited.
 */
export class HubSpace {
  private current?: Shown;
  /** When the space was asked for. */
  private day = '';
  private readonly airship: SkeletonBox;
  private readonly menus: SpaceMenus;
  private readonly mine: Mine;
  private readonly tree: DiamondTree;
  private readonly residents: Residents;
  private readonly bubbles: Bubbles;
  /** For a guest who has looked around. */
  private readonly wayHome = leadBack(this.ui, this.ui.goHomeBtn, () =>
    this.ui.goHomeBtn.visible ? undefined : 'callsItself',
  );

  /**
   * `shown` hears whose space the hub shows now, and whether it is the player's own; `petOpened` gets the dialog of the
   * pet, or nothing when there is none yet.
   */
  constructor(
    private readonly ui: NewMainViewUI,
    private readonly shown: (space: House, isSelf: boolean) => void,
    private readonly petOpened: (dialog?: Dialog) => void,
  ) {
    this.airship = ui.fishAniBox.addChild(new SkeletonBox('newspine/unlimit/jinyufeiting.sk', 'idle', 0.7));
    assign(this.airship, BETWEEN_LANDMARKS);
    this.menus = new SpaceMenus(ui);
    this.mine = new Mine(ui, this.menus);
    this.tree = new DiamondTree(ui, this.menus);
    this.residents = new Residents(ui);
    this.bubbles = new Bubbles(ui, BUBBLES_AT);
    this.hear();
    ui.goHomeBtn.on('click', this.goHome, this);
    ui.houseSp.on('click', this.openHouse, this, PAGE.city);
    ui.mineMsgBtn.on('click', this.openHouse, this, PAGE.mine);
    ui.treeMsgBtn.on('click', this.openHouse, this, PAGE.tree);
    ui.moChongBox.on('click', this.openHouse, this, PAGE.magicPet);
    ui.petBox.on('click', this.openPet, this);
  }

  /** The window has another shape. */
  fit() {
    const { ui } = this;
    const bottom = 350 + stage.height / designScale() / 2;
    for (const menu of [ui.mineMsgBox, ui.treeMsgBox]) menu.y = bottom - MENU_ABOVE_EDGE;
    this.menus.fit();
    this.bubbles.fit();
  }

  /** Asks for somebody's space and shows it when it comes. */
  visit(accountId: number) {
    this.day = serverDay();
    PbServiceManager.houseService.mySpaceInfo(this, { AccountId: accountId });
  }

  private hear() {
    const { ui, menus, mine, tree, bubbles } = this;
    TestDis.AddNotice('changeHouse', this, this.visit);
    MessageManager.addMessage('ACCOUNT_INIT_RESPONSE_MSG', this, this.greetDay);
    stage.on('screens', this.greetDay, this);
    MessageManager.addMessage('MySpace_Info', this, this.show);
    MessageManager.addMessage('MySpace_HouseUp', this, this.houseRisen);
    MessageManager.addMessage('MySpace_MineUp', this, () => mine.draw());
    MessageManager.addMessage('MySpace_TreeUp', this, () => tree.risen());
    MessageManager.addMessage('MySpace_TreeUp', this, () => bubbles.rise());
    // Only at home is there work to begin.
    const guide = (menu: GameNode) => this.current?.isSelf && menus.guide(menu);
    TestDis.AddNotice('ShowMineGuide', this, () => guide(ui.mineMsgBox));
    TestDis.AddNotice('ShowTreeMenu', this, () => guide(ui.treeMsgBox));
  }

  /** A new day brings new diamonds, and finds that want to be looked at: they wait for who is busy elsewhere. */
  private greetDay() {
    if (this.current?.isSelf && this.day !== serverDay() && !screens.cover(this.ui)) this.goHome();
  }

  private show(space: House) {
    this.flyIn();
    const current = new Shown(space);
    this.current = current;
    this.mine.show(current);
    this.tree.show(current);
    this.showHouse(space.MySpace.HouseId);
    this.residents.show(current);
    this.bubbles.show(current);
    this.showMode(current.isSelf);
    this.shown(space, current.isSelf);
    showFinds(space);
  }

  /** The airship brings the residents. */
  private flyIn() {
    const { fishAniBox } = this.ui;
    const { from, to, wait: delay, ms } = FLIGHT;
    assign(fishAniBox, from);
    this.airship.changeAni('run');
    const done = () => this.airship.changeAni('run');
    tween(fishAniBox, to, ms, { delay, ease: 'circOut', done });
  }

  private houseRisen() {
    if (this.current) this.showHouse(this.current.space.HouseId);
  }

  private showHouse(level: number) {
    this.ui.houseImg.skin = `img/mainview/house${level}.png`;
  }

  /** A guest sees no bars of their own, only the way home. */
  private showMode(isSelf: boolean) {
    const { selfBox, bottomSp, otherGroup, goHomeBtn } = this.ui;
    selfBox.visible = bottomSp.visible = isSelf;
    otherGroup.visible = isSelf && !GameData.isZozezePlat;
    goHomeBtn.visible = !isSelf;
    this.menus.show();
    this.wayHome.lookAround();
    this.wayHome.callOn();
  }

  private goHome() {
    this.visit(GameData.userInfoModule.accountId);
  }

  private openHouse(page: number) {
    const { current } = this;
    if (current) openOnce(() => openScreen('HouseFunctionShow', page, current.house));
  }

  /** The guide goes on from the pet's dialog. */
  private openPet() {
    if (!this.current?.isSelf || GameData.isInGuide || !GameData.petModuleList) return;
    openOnce(async () => this.petOpened(await openScreen('PetInfoDialog')), REST);
  }
}
