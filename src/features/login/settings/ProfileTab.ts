/*
 * Fills the personal centre with the player's data and answers its buttons. The constructor wires
 * buttons and server messages first, then asks the server for the account; the reply feeds the
 * goals and the week chart directly, while the header and most figures are read back from GameData
 * once storeProfile has taken the reply. Later changes of name, picture or subscription arrive as
 * messages and redraw just their own part.
 */
import { openScreen } from '../../../app/openScreen';
import { offerReports, openReportCode } from '../../../app/reportCode';
import { Tool } from '../../../app/Tool';
import { buildSettings } from '../../../core/buildSettings';
import { GameData } from '../../../core/GameData';
import { showAvatar } from '../../../figures/avatar';
import { MessageManager } from '../../../net/MessageManager';
import type { Reply } from '../../../net/protocol';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { storeProfile } from '../../../service/playerRecords';
import { playerFacts } from '../../../widgets/playerFacts';
import type { NewSettingDialog } from './NewSettingDialog';
import { EXP_BAR, GOAL_BAR, ProfileTabUI } from './ProfileTabUI';
import { WeekChart } from './WeekChart';

const UNLOCKS = [
  '等级说明：提升角色等级可以解锁并体验更多功能',
  '',
  '5级解锁【复习规划】功能',
  '7级解锁【排名】功能',
  '11级解锁【语法训练】功能',
  '15级解锁【挑战BOSS】功能',
  '17级解锁【词牌大作战】功能',
];

/** The personal centre: who the player is, what they have learnt, and when. */
export class ProfileTab extends ProfileTabUI {
  /**
   * Field values are set right after super(), so the nodes of the layout exist by the time
   * WeekChart reaches for them.
   */
  private readonly chart = new WeekChart(this);

  constructor(private readonly dialog: NewSettingDialog) {
    super();
    this.name = 'ProfileTab';
    this.panel.scroller.barVisible = false;
    this.expMsgIcon.visible = !GameData.isZozezePlat;
    offerReports(this.subjectBtn);
    this.kfCode.skin = buildSettings.serviceCode;
    // The whole box goes if the build has no service code, so that no empty frame asks to be
    // scanned.
    this.serviceBox.visible = !!buildSettings.serviceCode;
    this.addEvent();
    this.initRoleData();
  }

  private addEvent() {
    this.changeHeadBtn.on('click', () => openScreen('ChangeHeadBoxDialog'), this);
    this.changeNameBtn.on('click', () => openScreen('ChangeNameDialog'), this);
    this.expMsgIcon.on('click', () => Tool.alert(UNLOCKS.join('\n')), this);
    this.bindPhone.on('click', () => this.dialog.openOnce('BindPhoneDialog'), this);
    this.subjectBtn.on('click', openReportCode, this);
    this.wordCountBox.on('click', this.showWordTable, this);
    // Picture and frame share one handler, because showAvatar draws both of them anew.
    MessageManager.addMessage('Account_EditAvatarBox', this, this.showPicture);
    MessageManager.addMessage('Account_EditHeadPortrait', this, this.showPicture);
    MessageManager.addMessage('Account_EditRealName', this, this.showName);
    MessageManager.addMessage('Account_WechatFocus', this, this.subscribed);
  }

  /**
   * The constructor does not wait for this, so the page is up with the texts of its layout until
   * the reply comes.
   */
  private async initRoleData() {
    const { accountId: AccountId } = GameData.userInfoModule;
    const profile = await PbServiceManager.accountService.accountInfo(this, { AccountId });
    // Without a reply, or with one that storeProfile turns down, the page keeps those first texts.
    // The order matters too: showRoleInfo reads GameData and not the reply.
    if (!profile || !storeProfile(profile)) return;
    this.showGoals(profile);
    this.showRoleInfo();
    this.chart.show(profile.WeekDayTimeReport);
  }

  /**
   * Fields that the reply leaves out count as 0, so a new player sees zeros and empty bars.
   */
  private showGoals(reply: Reply<'Account.Info'>) {
    const { StudyUpFinger = 0, StudyUpSymbol = 0, StudyUpCourse = 0 } = reply;
    // Each row holds the text, the marker, the fill, the count and the goal. The goals are also
    // written out as words in ProfileTabUI, and both places have to change together.
    const rows = [
      [this.currentWordTxt, this.wordPos, this.wordNumMask, GameData.WordNums?.GameMode1Num ?? 0, 2500],
      [this.currGrammarTxt, this.grammarPos, this.finerMask, StudyUpFinger, 18],
      [this.currYbTxt, this.yinbiaoPos, this.yinbiaoMask, StudyUpSymbol, 44],
      [this.currPdTxt, this.pinduPos, this.pdMask, StudyUpCourse, 79],
    ] as const;
    for (const [text, marker, fill, count, goal] of rows) {
      text.text = String(count);
      // The share of the goal is capped at 1, so the marker stops at the end of the bar: 1250 of
      // 2500 words give 372.5 of 745, and 3000 words give 745. The text above still tells the true
      // count.
      marker.x = Math.min(count / goal, 1) * GOAL_BAR;
      // The fill ends just behind the marker and is 1 wide even at a count of 0.
      fill.width = marker.x + 1;
    }
    this.readTimeTxt.text = String(reply.TotalSpeechNum ?? 0);
    this.seriesDayTxt.text = String(reply.ContinuousLogin ?? 0);
  }

  private showRoleInfo() {
    const { accountInfoModule: profile, WordNums } = GameData;
    const facts = playerFacts();
    this.showName();
    this.showPicture();
    if (GameData.ParentId) this.showSubscribed();
    this.roletitleTxt.text = facts.title;
    this.IdTxt.text = `账号id:${profile.accountId}`;
    this.wordLevelTxt.text = facts.progress;
    this.wordNumTxt.text = String(WordNums?.GameMode1Num || 0);
    this.spellCountTxt.text = String(WordNums?.GameMode2Num || 0);
    this.studyTimeTxt.text = facts.studied;
    this.monsterRateTxt.text = facts.cards;
    const need = GameData.getUpExpByLevel(profile.level);
    this.levelTxt.text = String(profile.level);
    this.currentExpTxt.text = `${profile.exp}/${need}`;
    // Capped like the goals, so experience beyond the need of this level cannot push the fill out
    // of its track: 50 of 200 give 65 of 260.
    this.expMask.width = Math.min(profile.exp / need, 1) * EXP_BAR;
  }

  private showName() {
    this.accountNameTxt.text = GameData.accountInfoModule.realName;
  }

  private showPicture() {
    showAvatar(this.faceImg, this.headBox);
  }

  private showWordTable() {
    openScreen('MyTableDialog', GameData.WordNums?.GameMode1Num);
  }

  /** A parent has scanned the code. */
  private subscribed({ Code }: { Code?: number }) {
    // Any other code leaves the button as it is, so that the player can try again.
    if (Code !== 200) return;
    // Remembered in GameData, because showRoleInfo looks there when the page is built the next
    // time.
    GameData.ParentId = 1;
    this.showSubscribed();
    Tool.alert('学习周报订阅成功');
  }

  private showSubscribed() {
    this.reportTxt.text = '已订阅';
    // The label now states a fact, so the button must not open the code any more.
    this.subjectBtn.mouseEnabled = false;
  }
}
