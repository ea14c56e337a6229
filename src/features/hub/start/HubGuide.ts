import { openScreen } from '../../../app/openScreen';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { FAMILY_STEP, GuideStep } from '../../../core/guideStep';
import { eggAt } from '../../../core/rules/egg';
import { storage } from '../../../core/storage';
import type { Dialog } from '../../../engine/screen';
import { clock } from '../../../engine/time/clock';
import { DebugManager } from '../../../net/DebugManager';
import { TestDis } from '../../../net/TestDis';
import { GuideDialog } from '../../../widgets/guide/GuideDialog';
import { showGuide } from '../../../widgets/guide/showGuide';
import { type Speech, TalkBox } from '../../../widgets/guide/TalkBox';
import type { EntryName } from '../entries/entryTable';
import type { NewMainViewUI } from '../NewMainViewUI';

const GREETING = {
  msg: '主人你好，今后我将与您并肩作战共同成长~现在的我还只是颗蛋，我们的目标是击败单词怪物!',
  sound: 'w0',
  reverse: 1,
} satisfies Speech;
const PRAISE = {
  msg: '主人，随着您背单词越来越多，我会变得更强大哦!',
  sound: 'w11',
  reverse: 1,
} satisfies Speech;

const TIP_READ = 2_000;

const TIP_SEEN = 'showStudyTip';

/**
 * The guide is due until the first rewards were seen. The server keeps a step with the way that the guide went: 2005 is
 * step 5.
 */
export const guideIsDue = (step: number) => step !== FAMILY_STEP && step % 1000 <= GuideStep.Rewards;

/** Leads a new player from the hub to the first words, and back to the pet. Other screens go on with the steps between. */
export class HubGuide {
  private firstStep?: GuideDialog;
  private guideDialog?: GuideDialog;
  private talkBox?: TalkBox;
  private shopWasShown = false;

  /** `openStudy` does what a tap on the study button does. */
  constructor(
    private readonly ui: NewMainViewUI,
    private readonly openStudy: () => void,
  ) {
    TestDis.AddNotice('showTutorial', this, this.showStep);
    TestDis.AddNotice('showStudyTip', this, this.showStudyTip);
    ui.coinBalance.on('click', this.showShop, this);
    ui.mallBtn.on('click', this.closePointers, this);
    ui.petBox.on('click', this.closePointers, this);
    ui.studyTip.on('click', this.openStudy, this);
  }

  /**
   * The pet greets its new owner. A player who left in the middle goes on: to the words, or home from their rewards.
   */
  start(kept: number) {
    DebugManager.addAction('进入新手引导');
    const step = kept % 1000;
    GameData.guideStep = step === GuideStep.Rewards ? step : GuideStep.StartStudy;
    if (step === GuideStep.NextMode && eggAt(GameData.accountInfoModule.level) < 0) return this.hatch();
    if (step) return this.lead();
    GameData.isInGuide = true;
    const greeting = new TalkBox(this.ui.petBox, GameData.scaleNum, GREETING, true);
    // The bubble doesn't cover the player's hero, who stands beside the pet.
    greeting.beside = this.ui.roleBox;
    greeting.closeHandler = () => this.lead();
    greeting.popup();
  }

  /** The egg has hatched with the rewards that this player hasn't seen. */
  private async hatch() {
    const dialog = await openScreen('EggHatchDialog', GameData.getPetModule().petModelId);
    if (dialog) dialog.closeHandler = () => this.lead();
    else this.lead();
  }

  private lead() {
    this.ui.opearateMask.visible = false;
    GameData.isInGuide = false;
    this.showStep();
  }

  /** A finger shows where to learn, until the player has been there. */
  tipStudy() {
    if (storage.getItem(TIP_SEEN) !== '1') this.showStudyTip();
  }

  /** A player who has opened the way to learning needs nothing that points at it any more. */
  entered(name: EntryName) {
    if (name !== 'categorySprite') return;
    if (Tool.guideDialog === this.firstStep) Tool.closeGuide();
    if (!this.ui.studyTip.visible) return;
    storage.setItem(TIP_SEEN, '1');
    this.ui.studyTip.visible = false;
  }

  /** After the first look at the pet the way leads back to learning, also when there is nothing to see yet. */
  followPet(dialog?: Dialog) {
    if (GameData.guideStep >= GuideStep.Coins) return;
    const goOn = () => {
      GameData.guideStep = GuideStep.StudyAgain;
      this.openStudy();
    };
    if (dialog) dialog.closeHandler = goOn;
    else clock.after(TIP_READ, goOn, this.ui);
  }

  private showStep() {
    if (GameData.startPoint !== 'wordwar') return;
    if (GameData.guideStep === GuideStep.StartStudy)
      this.firstStep = showGuide(this.ui.categorySprite, GuideStep.StartStudy);
    if (GameData.guideStep === GuideStep.Rewards) {
      this.talkBox = new TalkBox(this.ui.petBox, GameData.scaleNum, PRAISE);
      this.talkBox.popup();
    }
  }

  private showShop() {
    if (this.shopWasShown || GameData.guideStep > GuideStep.Shop) return;
    this.shopWasShown = true;
    this.closePointers();
    this.guideDialog = new GuideDialog(this.ui.mallBtn, GameData.scaleNum, GuideStep.Shop);
    this.guideDialog.popup();
  }

  private closePointers() {
    this.guideDialog?.close();
    this.talkBox?.close();
    this.guideDialog = this.talkBox = undefined;
  }

  private showStudyTip() {
    this.ui.studyTip.visible = true;
  }
}
