/*
 * Gives the rows of the account tab their behaviour: most taps open another screen, directly or
 * through the dialog that owns the tab. A timer counts down the time left for resetting the
 * account and takes that row away at the end. The dialog sets the height of the scrolling panel
 * from outside and then has to call `showMore`, which places the arrow by that height.
 */
import { lockWhile } from '../../../app/lockWhile';
import { openScreen } from '../../../app/openScreen';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { timeToStartOver } from '../../../core/resetWindow';
import { assign } from '../../../engine/assign';
import { wallClock } from '../../../engine/time/clock';
import { TimeFormat } from '../../../text/TimeFormat';
import { changeRole } from '../../../widgets/changeRole';
import { ownPassword } from '../account/ownLogin';
import { AccountTabUI } from './AccountTabUI';
import { askToLogOut } from './logOut';
import type { NewSettingDialog } from './NewSettingDialog';

/** From the rows to the middle of the frame below them. */
const FRAME = 14;

/** All that can be done with the account. */
export class AccountTab extends AccountTabUI {
  constructor(private readonly dialog: NewSettingDialog) {
    super();
    this.panel.scroller.barVisible = false;
    this.panel.on('scroll', this.showMore, this);
    this.moreBtn.on('click', this.scrollDown, this);
    this.logoffBox.visible = false;
    this.logoffBtn.gray = true;
    this.agreementItem.visible = GameData.isZozezePlat;
    this.versionTxt.visible = !!GameData.appVersion;
    this.versionTxt.text = `${GameData.channelId} ${GameData.appVersion}`;
    this.addEvent();
    // The timer is set before the first `showTime`, which cancels it when no time is left. The
    // other way round it would go on ticking after the row is destroyed.
    wallClock.every(1000, this.showTime, this);
    this.showTime();
  }

  private addEvent() {
    // Goes through the dialog's `openOnce`, as binding a phone does, so that both share one lock
    // against a second tap.
    this.resetAccountBtn.on('click', () => this.dialog.openOnce('ResetAccountDialog'), this);
    this.resetPassBtn.on('click', () => openScreen('ResetPassDialg'), this);
    this.showStoryBtn.on('click', this.onShowStory, this);
    this.changeBtn.on('click', () => changeRole(this.dialog), this);
    this.agreementBtn.on('click', () => Tool.showAgreement(), this);
    this.bindPhoneBtn.on('click', () => this.dialog.openOnce('BindPhoneDialog'), this);
    this.policyBtn.on('click', () => Tool.showPrivacyPage(), this);
    this.adviceBtn.on('click', () => openScreen('FeedBackDialog'), this);
    this.accountSetBtn.on('click', this.showAccountSet, this);
    this.hideLogoffBtn.on('click', this.hideAccountSet, this);
    this.logoffBtn.on('click', this.onLogOff, this);
    this.logoutBtn.on('click', this.onLogOut, this);
  }

  /** An arrow on the frame below while there are more rows. */
  showMore() {
    const { panel, moreBtn } = this;
    // The arrow goes once the end is reached. With a panel 500 high it lies at 514.
    assign(moreBtn, { y: panel.height + FRAME, visible: panel.scrollY < panel.maxScrollY });
  }

  private scrollDown() {
    this.panel.scrollTo(0, this.panel.maxScrollY);
  }

  /** The row goes with its hour. */
  private showTime() {
    // The rest comes in milliseconds: 90000 is formatted as 90 seconds. Zero ends the countdown.
    const remainTime = timeToStartOver();
    if (remainTime) {
      const left = TimeFormat.format(TimeFormat.TimeEnum.mmss, remainTime / 1000);
      this.resetTimeTxt.text = `倒计时：${left}`;
      return;
    }
    // Cancelled with the same method and owner that it was set with. No tick may follow, since the
    // text it writes to goes with the row.
    wallClock.cancel(this.showTime, this);
    this.resetAccountBox.destroy();
  }

  private async onShowStory() {
    // The settings close only if the story did open; otherwise the player stays here.
    if (await openScreen('NewStoryView', true)) this.dialog.close();
  }

  /** The new row lies below all others. */
  private showAccountSet() {
    // Shown before scrolling, as `scrollDown` reads how far the panel can go at that moment.
    this.logoffBox.visible = true;
    this.scrollDown();
  }

  private hideAccountSet() {
    this.logoffBox.visible = false;
  }

  private onLogOff() {
    const text = '注销账号将删除所有数据，注销后账号将不能登录，确定要注销吗？';
    // Nothing is deleted here: agreeing only opens the next dialog.
    const logOff = () => openScreen('LogoffDialog');
    const question = Tool.confirmLoss(['logOff', text], ['狠心注销', logOff], ['返回词屿']);
    question.setType('申请注销', 'warn');
    question.cancelBtn.gray = true;
  }

  private async onLogOut() {
    const password = await lockWhile(this.logoutBtn, ownPassword.readMadeUp());
    // The tab may have been closed during the wait for the password; then no question should
    // appear any more.
    if (!this.isClose) askToLogOut(password);
  }
}
