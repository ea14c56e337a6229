import { ConfirmDialog } from '../../app/dialogs/ConfirmDialog';
import { fitScreen } from '../../app/fit';
import { openScreen } from '../../app/openScreen';
import { Tool } from '../../app/Tool';
import { ViewManager } from '../../app/ViewManager';
import { GameData } from '../../core/GameData';
import { isChannel } from '../../core/isChannel';
import { takePackedTables } from '../../core/packedTables';
import { assign } from '../../engine/assign';
import { load } from '../../engine/load/load';
import { release } from '../../engine/owner';
import { screens } from '../../engine/stack';
import { stage } from '../../engine/stage';
import { clock, wallClock } from '../../engine/time/clock';
import { DebugManager } from '../../net/DebugManager';
import { MessageManager } from '../../net/MessageManager';
import { alertAndReload } from '../../net/shell';
import { TestDis } from '../../net/TestDis';
import { PbServiceManager } from '../../service/PbServiceManager';
import { NOT_IN_EVERY_STORE } from './entries/entryTable';
import { HubEntries } from './entries/HubEntries';
import { latch, openOnce } from './entries/latch';
import { Menu } from './entries/Menu';
import { HubMap } from './map/HubMap';
import { NewMainViewUI } from './NewMainViewUI';
import { FriendNews } from './news/FriendNews';
import { Messages } from './news/Messages';
import { TaskStrip } from './news/TaskStrip';
import { OnlineReward } from './player/OnlineReward';
import { StaminaClock } from './player/StaminaClock';
import { TopBar } from './player/TopBar';
import { HubSpace } from './space/HubSpace';
import { planEyeBreak } from './start/eyeBreaks';
import { Gifts } from './start/Gifts';
import { guideIsDue, HubGuide } from './start/HubGuide';
import { hearLoginEnds } from './start/loginEnds';
import { followPage, startMusic } from './start/music';
import { resumeResetReminder, warnOfOldVersion } from './start/reminders';
import { readStudySettings } from './start/settings';

/** A step after the newbie guide. */
const GUIDE_OVER = 2026;
/** The player first sees the island from afar. Everything that wants to be looked at waits until they have landed. */
const [APPROACH, LANDING] = [1000, 2500];
/** Nothing can begin without the player's profile. */
const [ASK_AGAIN, GIVE_UP] = [5000, 16_000];

/** Fitted to the window with the scene, and released with it. */
type Area = object & { fit?(): void };

/**
 * The player's island, to which all roads lead back. Each area of it is a class of its own, made here with the layout;
 * areas don't know each other. News from one area to the others go through this scene, and handlers that it registers
 * under itself end with the scene.
 */
export class NewMainScene extends NewMainViewUI {
  private readonly areas: Area[] = [];
  // The tap of the guide comes before that of the entry itself.
  private readonly guide = this.include(new HubGuide(this, () => this.entries.enter('categorySprite')));
  private readonly entries = this.include(new HubEntries(this, (name) => this.guide.entered(name)));
  private readonly map = this.include(new HubMap(this));
  private readonly space = this.include(
    new HubSpace(
      this,
      (space, isSelf) => this.player.showOwner(space, isSelf),
      (dialog) => this.guide.followPet(dialog),
    ),
  );
  private readonly player = this.include(new TopBar(this, () => this.entries.showLocks()));
  private readonly stamina = this.include(new StaminaClock(this));
  private readonly reward = this.include(new OnlineReward(this));
  private readonly menu = this.include(new Menu(this));
  private readonly gifts = this.include(new Gifts(this));
  private readonly friends = this.include(new FriendNews(this, () => this.menu.showNews()));
  private readonly messages = this.include(
    new Messages(
      this,
      (accountId) => this.space.visit(accountId),
      (away) => this.makeRoom(away),
    ),
  );
  private readonly tasks = this.include(new TaskStrip(this, () => this.entries.enter('weekBtn')));

  constructor() {
    super();
    DebugManager.addAction('初始化主场景');
    Tool.showLoading();
    takePackedTables();
    load({ url: ['font/consola.ttf'], type: 'font' });
    readStudySettings();
    this.hear();
    startMusic();
    ViewManager.mainview = this;
    this.askForPlayer();
    wallClock.after(GIVE_UP, this.giveUp, this);
    this.onResize();
    this.friends.ask();
    Tool.checkXiaomiPlat(() => this.fitStore());
    if (isChannel('ZOZEZE')) this.kefuBtn.skin = 'img/mainview/jubao.png';
    resumeResetReminder();
    warnOfOldVersion();
    planEyeBreak(this);
  }

  private include<Made extends Area>(area: Made) {
    this.areas.push(area);
    return area;
  }

  private hear() {
    stage.on('resize', this.onResize, this);
    followPage(this);
    hearLoginEnds(this);
    MessageManager.addMessage('ACCOUNT_INFO_RESPONSE_MSG', this, this.welcome);
    MessageManager.addMessage('ACCOUNT_INIT_RESPONSE_MSG', this, this.reconnected);
    TestDis.AddNotice('showResetDialog', this, () => openScreen('ResetAccountDialog'));
  }

  private onResize() {
    fitScreen(this);
    const { x, y, width, height } = stage.rectIn(this);
    this.bottomSp.y = y + height;
    this.bottomImg.width = width;
    this.bottomLeft.x = x;
    this.bottomRight.x = x + width;
    assign(this.opearateMask, { width, height });
    for (const area of this.areas) area.fit?.();
  }

  /** Asks until `welcome` hears the answer. */
  private askForPlayer() {
    PbServiceManager.accountService.accountInfoRequest();
    wallClock.after(ASK_AGAIN, this.askForPlayer, this);
  }

  private giveUp() {
    wallClock.cancel(this.askForPlayer, this);
    alertAndReload('连接断开，请检查当前网络环境是否稳定，点击确定重新连接！');
  }

  private reconnected() {
    if (!GameData.accountInfoModule) this.askForPlayer();
  }

  /** The server has told who the player is: at the start, and again after a change of the role. */
  private welcome() {
    wallClock.cancel(this.askForPlayer, this);
    wallClock.cancel(this.giveUp, this);
    const { accountInfoModule: profile } = GameData;
    GameData.userInfoModule.roleId = GameData.getPetModule().petModelId = profile.roleId;
    if (GameData.isZozezePlat) profile.step = GUIDE_OVER;
    assign(GameData, { guideStep: profile.step, startPoint: 'wordwar', isInGuide: false });
    this.opearateMask.visible = this.isNewcomer && GameData.nowBigID === 1 && GameData.nowSmallID <= 1;
    this.player.showPlayer();
    this.stamina.start();
    this.reward.start();
    this.tasks.show();
    this.entries.showLocks();
    this.entries.showNews();
    this.space.visit(profile.accountId);
    this.messages.refresh();
    performance.mark('ciyu:home');
    wallClock.after(APPROACH, this.approach, this);
  }

  private get isNewcomer() {
    return guideIsDue(GameData.accountInfoModule.step);
  }

  private approach() {
    Tool.hiedLoading();
    this.map.zoomIn();
    clock.after(LANDING, this.land, this);
  }

  private land() {
    if (this.isNewcomer) return this.guide.start(GameData.accountInfoModule.step);
    this.guide.tipStudy();
    if (GameData.warId) this.callToWar();
    else this.offerGift();
  }

  /** The opponent waits, and not for long. Whoever has gone back sees the end of the war there. */
  private callToWar() {
    const goBack = () => this.entries.enter('cardWarImg');
    const { cardGameService } = PbServiceManager;
    const giveUp = () => cardGameService.CardGameOutGame(cardGameService, { GameId: GameData.warId });
    const text = '词牌大作战还没有打完，对手在等你！\n不去就算认输。';
    const call = new ConfirmDialog(['callToWar', text], goBack, this, giveUp, '不去了', '回去', true);
    call.popup();
    MessageManager.addMessage('CardGame_End', this, ({ PassFlag, Awards }) => {
      if (screens.find('CardWarHomeView')) return;
      call.close();
      const won = Number(Awards.Score) ? '你赢了！' : '这一局不计分哦';
      Tool.tip(`词牌大作战结束了，${PassFlag === 1 ? won : '你没有回去，算输哦'}`);
    });
  }

  /** One dialog at most opens by itself, and none over what the player has opened meanwhile. */
  private async offerGift() {
    const gift = this.gifts.show();
    const isWelcomeDue = await this.gifts.isWelcomeDue();
    if (!latch.open || screens.cover(this)) return;
    if (isWelcomeDue) openOnce(() => openScreen('InviteeRewardDialog'));
    else if (gift) this.entries.enter(gift);
  }

  /** The open message box lies over the parts at the left. */
  private makeRoom(boxIsAway: boolean) {
    this.roleBtn.visible = this.searchBtn.visible = boxIsAway;
    this.worldBossBtn.visible = this.mallBtn.visible = boxIsAway && !GameData.isZozezePlat;
    this.onLineReward.visible = boxIsAway && this.reward.isOffered;
  }

  /** Some stores allow only a part of the game. */
  private fitStore() {
    if (!GameData.isZozezePlat) return;
    for (const name of NOT_IN_EVERY_STORE) this[name].visible = false;
    this.taskSp.visible = false;
  }

  override destroy() {
    for (const area of this.areas) release(area);
    super.destroy();
  }
}
