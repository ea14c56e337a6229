/*
 * Holds the three pages of the settings and shows one at a time. All are built with the dialog, so
 * changing tabs only changes what is visible. The dialog fits them to the screen, and writes the
 * phone number into two of them whenever a phone has been bound.
 */
import { designScale, fitScreen } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { GameData } from '../../../core/GameData';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { markTab } from '../../../kit/tabs';
import { TestDis } from '../../../net/TestDis';
import type { ScreenName } from '../../../screens';
import { SoundUtil } from '../../../sound/SoundUtil';
import { AccountTab } from './AccountTab';
import { NewSettingDialogUI, PAGE } from './NewSettingDialogUI';
import { ProfileTab } from './ProfileTab';
import { SoundTab } from './SoundTab';

/** The player's personal centre, the sounds, and all that can be done with the account. */
export class NewSettingDialog extends NewSettingDialogUI {
  /**
   * Field initialisers run after `super()` and before the rest of the constructor, so the pages
   * exist when `onResize` and `showPhone` use them. A page that is handed `this` gets a dialog
   * still under construction: it may keep it, but not call it yet.
   */
  readonly accountBox = new ProfileTab(this);
  readonly soundBox = new SoundTab();
  readonly studySetBox = new AccountTab(this);
  /**
   * The place in this list is the index of the page: 0 shows `accountBox`, 1 `soundBox`, 2
   * `studySetBox`. The names cross, as `studyTab` belongs to `accountBox` and `accountTab` to
   * `studySetBox`.
   */
  private readonly tabList = [this.studyTab, this.soundTab, this.accountTab];
  private canClick = true;

  constructor(private tabIdx = 0) {
    super();
    this.name = 'NewSettingDialog';
    for (const box of [this.accountBox, this.soundBox, this.studySetBox]) this.addChild(box);
    this.addEvent();
    this.onResize();
    this.showPhone();
    this.updateTab();
  }

  private addEvent() {
    stage.on('resize', this.onResize, this);
    this.closeBtn.on('click', this.close, this);
    for (const tab of this.tabList) tab.on('click', this.onTabClick, this, tab);
    this.aboutTab.on('click', this.showVideo, this);
    TestDis.AddNotice('BindPhoneSuccess', this, this.showPhone);
  }

  private onResize() {
    fitScreen(this);
    const top = this.topSp.y + PAGE.top;
    // The height of the stage is turned into design units first: 1400 at a scale of 2 counts as
    // 700.
    const height = stage.height / designScale() - PAGE.top - PAGE.margin;
    // The frame begins 20 above the pages and is 46 higher, so 26 of it remain below them, where
    // the arrow lies.
    assign(this.frame, { y: top - 20, height: height + 46 });
    for (const box of [this.accountBox, this.soundBox, this.studySetBox]) assign(box, { x: PAGE.x, y: top });
    for (const { panel } of [this.accountBox, this.studySetBox]) panel.height = height;
    // Comes last, since it reads the height that the panel has just been given.
    this.studySetBox.showMore();
  }

  private onTabClick(tab: GameNode) {
    SoundUtil.playLocalSound('sound/menusound.wav');
    // The node's name has to be its index in `tabList`, written as a number.
    this.tabIdx = Number(tab.name);
    this.updateTab();
  }

  private updateTab() {
    for (const [at, tab] of this.tabList.entries()) markTab(tab, at === this.tabIdx);
    // Never marked: it opens a dialog of its own and has no page here.
    markTab(this.aboutTab, false);
    this.accountBox.visible = this.tabIdx === 0;
    this.soundBox.visible = this.tabIdx === 1;
    this.studySetBox.visible = !this.accountBox.visible && !this.soundBox.visible;
  }

  private showVideo() {
    openScreen('AboutUsDialog');
  }

  /** Both tabs offer to bind a phone while there is none. */
  private showPhone() {
    // The text '未知' counts as no number, just like an empty value.
    const known = !!GameData.Mobile && GameData.Mobile !== '未知';
    const text = known ? String(GameData.Mobile) : '暂未绑定手机号';
    this.accountBox.phoneTxt.text = this.studySetBox.bindMobileTxt.text = text;
    this.accountBox.bindPhone.visible = this.studySetBox.bindPhoneBtn.visible = !known;
  }

  /** One tap opens one dialog, whatever else is tapped in the same moment. */
  openOnce(name: Extract<ScreenName, 'BindPhoneDialog' | 'ResetAccountDialog'>) {
    // One lock for both names: after a tap at 0 ms, one on the other button at 150 ms is dropped,
    // and one at 250 ms opens its dialog.
    if (!this.canClick) return;
    this.canClick = false;
    openScreen(name);
    clock.after(200, this.allowClick, this);
  }

  private allowClick() {
    this.canClick = true;
  }
}
