/*
 * Runs the entrance to learning: three tabs, each with its box, and the buttons that lead from
 * there to other screens. The nodes come from StudyEntryDialogUI, while the island, the book, the
 * help, the guide and the calling hand are helpers that work on this same dialog. A change of tab
 * goes through updateTab, which shows the box and asks the server afresh. Tab changes, review
 * numbers, news from the panels and the help end in callOn, where it is settled what the player is
 * called to next.
 */
import { fitScreen } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { offerReports, openReportCode } from '../../../app/reportCode';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { GuideStep } from '../../../core/guideStep';
import { storage } from '../../../core/storage';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { stage } from '../../../engine/stage';
import { markTab } from '../../../kit/tabs';
import { MessageManager } from '../../../net/MessageManager';
import type { ReviewProgress } from '../../../net/protocol/bookRecords';
import { TestDis } from '../../../net/TestDis';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { reviewMode } from '../../../widgets/reviewWords';
import { wordLists } from '../../../widgets/wordLists';
import { BookPanel } from './BookPanel';
import { ADVENTURE, Calls, OTHER, TEXTBOOK } from './Calls';
import { EntryGuide } from './EntryGuide';
import { HelpPage } from './HelpPage';
import { IslandPanel } from './IslandPanel';
import { startReview } from './review';
import { StudyEntryDialogUI } from './StudyEntryDialogUI';
import { isReviewed, reviewText } from './studyProgress';

/** Words that are worth the tickets for a prize. */
const WORTH_A_DRAW = 10;

/** Where every way of learning begins: the islands, the textbook, and all courses. */
export class StudyEntryDialog extends StudyEntryDialogUI {
  private readonly tabList = [this.tab0, this.tab1, this.tab2];
  private readonly boxList = [this.adventureBox, this.bookBox, this.otherBox];
  private readonly island = new IslandPanel(this, () => this.callOn());
  private readonly book = new BookPanel(this, (isFirst) => this.onBook(isFirst));
  private readonly help = new HelpPage(this);
  private readonly guide = new EntryGuide(this, () => this.showHelp());
  /**
   * Calls is handed both panels, so it has to be made after them. The callbacks above reach for
   * calls and guide when they run, so a panel mustn't call back from inside its constructor.
   */
  private readonly calls = new Calls(this, this.island, this.book);
  /** Where the player has chosen to learn. */
  private ownTab = ADVENTURE;
  private canClick = true;

  constructor(private tabIdx = -1) {
    super();
    this.name = 'StudyEntryDialog';
    // Before GoOn the adventure opens whatever tab was asked for. Later, -1 stands for no wish and
    // brings the remembered tab; another number is used as it is.
    if (GameData.guideStep < GuideStep.GoOn) this.tabIdx = ADVENTURE;
    else if (tabIdx === -1) this.tabIdx = rememberedTab();
    if (this.tabIdx !== OTHER) this.ownTab = this.tabIdx;
    // Both buttons are grey until the server has told what is due.
    this.dmxfxBtn.gray = this.ncFxBtn.gray = true;
    offerReports(this.dingyueBtn);
    this.showModes();
    this.updateTab();
    this.addEvent();
    this.onResize();
    PbServiceManager.gameService.memoNums(this);
    PbServiceManager.mywordService.bookStatus(this);
  }

  /** The guide points at things, so they have to stand first. */
  override show() {
    super.show();
    this.guide.start();
  }

  // ---- what can be tapped

  private addEvent() {
    stage.on('resize', this.onResize, this);
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', this.showHelp, this);
    this.guideBox.on('click', this.hideHelp, this);
    this.dingyueBtn.on('click', this.subscribe, this);
    // What is given to on() last comes to the handler as its argument: onTabClick gets the tab,
    // and enter gets the function that opens the screen.
    for (const tab of this.tabList) tab.on('click', this.onTabClick, this, tab);
    for (const [button, open] of this.entries()) button.on('click', this.enter, this, open);
    MessageManager.addMessage('Account_RaffleInfo', this, this.onRaffleInfo);
    TestDis.AddNotice('reviewModeSelect', this, this.showModes);
  }

  /** Each opens one screen. */
  private entries(): [GameNode, () => Promise<unknown>][] {
    const challenge = () => this.challenge();
    const study = () => this.book.enter();
    // The 0 and 1 name the kind of words, as in reviewPanel(0) and reviewPanel(1): adventure and
    // textbook. Changing the island does nothing while the guide is at work, as isInguide ends the
    // expression before change() is reached.
    return [
      [this.dmxBtn, challenge],
      [this.islandImg, challenge],
      [this.changeIslandBtn, async () => this.guide.isInguide || this.island.change()],
      [this.dmxfxBtn, () => startReview(this, 0)],
      [this.lotBtn, () => openScreen('ReviewMain', { type: 0 })],
      [this.dmxZbBtn, () => this.island.openWords()],
      [this.dmxFxBookBtn, () => openScreen('ReviewPreviewView', { type: 0 })],
      [this.dmxCcBtn, wordLists.openMistakes],
      [this.dmxscBtn, wordLists.openCollection],

      [this.jcBtn, study],
      [this.bookcoverImg, study],
      [this.emptyImg, study],
      [this.bookChangeBtn, () => openScreen('SelectBookDialog')],
      [this.unitTrainingBtn, () => openScreen('MyWordDialog')],
      [this.ncFxBtn, () => startReview(this, 1)],
      [this.jcLotBtn, () => openScreen('ReviewMain', { type: 1 })],
      [this.jcZbBtn, () => this.book.openWords()],
      [this.jcFxBookBtn, () => openScreen('ReviewPreviewView', { type: 1 })],
      [this.jcCcBtn, wordLists.openMistakes],
      [this.jcScBtn, wordLists.openCollection],

      [this.pdBtn, () => openScreen('PhoncisView')],
      [this.ybBtn, () => this.openSymbols()],
      [this.yfBtn, () => openScreen('GrammarTrainMainView')],
      [this.zfBtn, () => openScreen('FingerEnterView')],
      [this.fyBtn, () => openScreen('SearchDialog')],
      [this.csBtn, () => openScreen('PreEnterWordTestView')],
      [this.pdyxBtn, () => openScreen('GameMenuView')],
      [this.aboutBtn, () => openScreen('AboutUsDialog')],
    ];
  }

  /** One screen at a time, however fast the taps come. */
  private async enter(open: () => Promise<unknown>) {
    // Taps that come while a screen is opening are dropped, not queued. The buttons of entries()
    // share this flag; the tabs, help and close don't ask it.
    if (!this.canClick) return;
    this.canClick = false;
    await open();
    this.canClick = true;
  }

  /** The first island ends the guide's visit here. */
  private async challenge() {
    // The guide is stopped before the wait, so it is over even if the island doesn't open. A
    // guided player gets island 1 outright; for others the panel finds the island itself. The
    // dialog closes only when a guided player's screen did open.
    const wasInGuide = this.guide.stop();
    const opened = await this.island.enter(wasInGuide ? 1 : undefined);
    if (opened && wasInGuide) this.close();
  }

  /**
   * The music stops before the course opens; if the screen doesn't come, the home tune starts
   * again.
   */
  private async openSymbols() {
    SoundUtil.stopMusic();
    if (!(await openScreen('SymbolsCourseView'))) SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }

  private subscribe() {
    if (GameData.ParentId) Tool.tip('你已经订阅了学情，每周一留意学情报告哦');
    else openReportCode();
  }

  // ---- tabs

  private onTabClick(tab: GameNode) {
    if (this.guide.isInguide) return;
    SoundUtil.playLocalSound('sound/menusound.wav');
    // The layout names the tabs '0', '1' and '2', which are also their places in tabList and
    // boxList.
    this.tabIdx = Number(tab.name);
    // After a look at the games, or a review to which a hand has led, learning goes on where it was.
    if (this.tabIdx !== OTHER && !this.calls.leadTo(this.tabIdx)) this.learnOn(this.tabIdx);
    // This comes last because it hands the new tab to Calls, while leadTo above asks about the
    // hand as it stood at the tap.
    this.updateTab();
  }

  /** This tab is open the next time, too. */
  private learnOn(tab: number) {
    // Callers keep OTHER out, so the tab that is remembered is one to learn on.
    this.ownTab = tab;
    storage.setItem('tabIdx', String(tab));
  }

  private updateTab() {
    for (const [at, tab] of this.tabList.entries()) {
      const chosen = at === this.tabIdx;
      markTab(tab, chosen);
      this.boxList[at].visible = chosen;
    }
    // A stored '1' means that the tip has done its work. It is written before callOn, which reads
    // it through showBookTip, so the tip goes with the very tap that opens the textbooks.
    if (this.tabIdx === TEXTBOOK) storage.setItem('showJcTip', '1');
    this.callOn();
    this.askProgress();
    if (this.tabIdx === ADVENTURE) this.island.refresh();
    if (this.tabIdx === TEXTBOOK) this.book.refresh();
    this.showDraws();
  }

  /** A look at the textbooks isn't remembered before one is chosen. */
  private onBook(isFirst: boolean) {
    // The order counts: should both conditions hold, the adventure has the last word and is the
    // tab that is remembered.
    if (isFirst) this.learnOn(TEXTBOOK);
    if (this.book.isMissing && this.ownTab === TEXTBOOK) this.learnOn(ADVENTURE);
    this.callOn();
  }

  /** The tip stays until the textbooks were seen once, but makes room for a hand that taps on a tab. */
  private showBookTip() {
    const isWanted = GameData.guideStep >= GuideStep.GoOn && !storage.getItem('showJcTip');
    this.jcTipBox.visible = isWanted && !this.calls.leadTo() && !this.guideBox.visible;
  }

  // ---- today's review

  private onRaffleInfo() {
    this.showDraws();
    this.askProgress();
  }

  /**
   * Asked again on each change of tab and at raffle news. An answer replaces what is due; without
   * one, earlier numbers stay, and zeros fill in only where none had come yet.
   */
  private async askProgress() {
    const today = await PbServiceManager.mywordService.TodayProgress(this);
    if (today) return this.showProgress(today.Data);
    // A server that can't tell holds nobody up.
    this.calls.due ??= [0, 0];
    this.callOn();
  }

  private showProgress({ GameStudy, GameNeed, ClassificationStudy, ClassificationNeed }: ReviewProgress) {
    this.jrDmxReviewTxt.text = reviewText(GameStudy, GameNeed);
    this.jrJcReviewTxt.text = reviewText(ClassificationStudy, ClassificationNeed);
    this.dmxComIcon.visible = isReviewed(GameStudy, GameNeed);
    this.jcComIcon.visible = isReviewed(ClassificationStudy, ClassificationNeed);
    // With 12 words due the button gets the reviewTen picture, as it does with exactly 10; with 3
    // it gets the plain one, and with 0 the plain one in grey.
    const skin = (need: number) => `img/studyEntry/${need >= WORTH_A_DRAW ? 'reviewTen' : 'reviewBtn'}.png`;
    this.dmxfxBtn.skin = skin(GameNeed);
    this.ncFxBtn.skin = skin(ClassificationNeed);
    this.dmxfxBtn.gray = GameNeed <= 0;
    this.ncFxBtn.gray = ClassificationNeed <= 0;
    // Adventure first, textbook second, and set before callOn so that Calls decides on the fresh
    // numbers.
    this.calls.due = [GameNeed, ClassificationNeed];
    this.callOn();
  }

  private callOn() {
    // The last argument tells whether the guide or the help holds the screen. The tip follows
    // after this, since it has to know whether a hand leads to a tab now.
    this.calls.show(this.tabIdx, this.ownTab, this.guide.isInguide || this.guideBox.visible);
    this.showBookTip();
  }

  /**
   * One answer serves both tabs, so the two bubbles come and go together.
   */
  private showDraws() {
    this.dmxFxBox.visible = this.jcLotTIp.visible = this.calls.canDraw;
  }

  private showModes() {
    this.modeTxt.text = this.jcModeTxt.text = reviewMode.name;
  }

  // ---- help

  private showHelp() {
    // The help makes guideBox visible, and callOn reads that to know that the help is open, so the
    // order matters here and in hideHelp.
    this.help.show(this.tabIdx);
    this.callOn();
  }

  private hideHelp() {
    this.help.hide();
    this.guide.hush();
    this.callOn();
  }

  private onResize() {
    // An open help first gives back the nodes it has lifted, then the screen is fitted, then the
    // help is laid out again. Its start time stays, so the pictures keep step with the voice.
    this.help.refit(this.tabIdx, () => fitScreen(this));
    // After the fit, so that the dark ground takes the size that bg has by then.
    assign(this.guideBg, { width: this.bg.width, height: this.bg.height });
  }
}

/** The way to learning never leads back to the games alone. */
function rememberedTab() {
  // Storage holds text, hence the conversion; with nothing stored it is the adventure.
  const tab = Number(storage.getItem('tabIdx') ?? ADVENTURE);
  return tab === OTHER ? ADVENTURE : tab;
}
