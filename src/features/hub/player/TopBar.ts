/*
 * Fills the top bar of the hub with a player's card and the purse, and keeps it at the window's
 * edges. `showOwner` sets `friend`, and `showPlayer`, which the card messages call too, chooses
 * the card by it. Gained experience goes through `grow`, which redraws the bar first and then, for
 * a new level, prepares the dialog and pops it up or leaves it to the battle. The purse is drawn
 * apart and is the player's own even while a friend is shown.
 */
import { openScreen, prepareScreen } from '../../../app/openScreen';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import type { House } from '../../../core/serverRecords';
import { stage } from '../../../engine/stage';
import { showAvatar } from '../../../figures/avatar';
import { ImgUtil } from '../../../figures/ImgUtil';
import { MessageManager } from '../../../net/MessageManager';
import type { DataOf } from '../../../net/protocol';
import { TestDis } from '../../../net/TestDis';
import { follow } from '../../../widgets/follow';
import { showMedals } from '../../../widgets/medalRow';
import { openOnce } from '../entries/latch';
import { EXP_LENGTH } from '../layout/topBar';
import type { NewMainViewUI } from '../NewMainViewUI';
import { cardOf, ownCard } from './card';

const WAYS_TO_MONEY = '获取途径:单词大冒险、每周任务、挑战BOSS等;\n\n用途:在商店内购买商品等。';
/** After these messages the bar may have something else to show. */
const CHANGES = [
  ...['Update_Ce', 'Update_MedalList'],
  ...['Account_EditRealName', 'Account_EditHeadPortrait', 'Account_EditAvatarBox'],
] as const;
const RAISED = 1;

/** The player, or the owner of a visited island, and what the player owns. */
export class TopBar {
  /**
   * Unset while the player's own island is shown.
   */
  private friend?: House;

  /** `levelUp` runs when the player has reached a new level. */
  constructor(
    private readonly ui: NewMainViewUI,
    private readonly levelUp: () => void,
  ) {
    ui.goldIcon.on('click', this.explainMoney, this);
    ui.diamondIcon.on('click', this.explainMoney, this);
    ui.aliveIcon.on('click', this.refillStamina, this);
    follow(this, ['purse'], this.showMoney);
    MessageManager.addMessage('Account_AddExp', this, this.grow);
    for (const change of CHANGES) MessageManager.addMessage(change, this, this.showPlayer);
    TestDis.AddNotice('Update_Risk', this, this.showPlayer);
    TestDis.AddNotice('Dress_Change', this, this.showPlayer);
  }

  fit() {
    // The window's edges in the coordinates of the hub: with `left` at -100 and a width of 1400,
    // `right` is 1300 and `goHomeBtn` lands at 1250.
    const { x: left, y: top, width } = stage.rectIn(this.ui);
    const { topBar, roleBtn, selfBox, goHomeBtn, hornSp, outshareIcon, newbiegiftBtn, dakaBtn } = this.ui;
    const right = left + width;
    topBar.y = top;
    roleBtn.x = left + 8;
    selfBox.x = right;
    goHomeBtn.x = right - 50;
    hornSp.x = right - 294;
    outshareIcon.x = left + 52;
    newbiegiftBtn.x = dakaBtn.x = left + 142;
  }

  /** Shows the owner of the visible island: the player, or a friend. */
  showOwner(space: House, isSelf: boolean) {
    this.friend = isSelf ? undefined : space;
    this.showPlayer();
  }

  private showMoney() {
    const { coin, diamond } = GameData.userInfoModule;
    this.ui.coinLabel.text = `${coin}`;
    this.ui.diamondLabel.text = `${diamond}`;
  }

  /** News of the player waits while a friend is visited. */
  showPlayer() {
    // `ownCard` reads the account record, which must have arrived; a friend's card comes from the
    // house and needs none.
    if (!this.friend && !GameData.accountInfoModule) return;
    const { name, power, level, exp, medal, medals, portrait } = this.friend
      ? cardOf(this.friend)
      : ownCard();
    const need = GameData.getUpExpByLevel(level);
    const { ui } = this;
    ui.userName.text = name;
    ui.powerTxt.text = `战力值：${power}`;
    ui.levelTxt.text = `${level}`;
    ui.expTxt.text = `${exp}/${need}`;
    // 150 of 200 fills three quarters; the cap keeps the bar within `EXP_LENGTH` when `exp`
    // exceeds `need`.
    ui.expBar.width = Math.min(1, exp / need) * EXP_LENGTH;
    ui.medalIcon.skin = ImgUtil.getAchieveImgUrl(medal);
    showMedals(ui.medalList, medals);
    showAvatar(ui.photoFrame, ui.headBox, portrait);
  }

  private async grow(growth: DataOf<'Account.AddExp'>) {
    this.showPlayer();
    if (growth.UpFlag !== RAISED) return;
    // Set and announced before the wait below, so both happen even if no dialog comes.
    GameData.levelUp = growth.CurrentLevel;
    this.levelUp();
    const dialog = await prepareScreen('LevelUpDialog', growth);
    if (!dialog) return;
    // A battle shows the new level at its end.
    GameData.lvUpDialog = dialog;
    // Asked after the wait, so a battle that began while the dialog was being prepared also holds
    // it back.
    if (GameData.inBattle) TestDis.Emit('levelUpWaits');
    else dialog.popup();
  }

  private explainMoney() {
    Tool.alert(WAYS_TO_MONEY);
  }

  private refillStamina() {
    openOnce(() => openScreen('AddLiveDialog'));
  }
}
