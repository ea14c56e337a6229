import { keepFit } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { showHelp } from '../../../app/showHelp';
import { stayWhile } from '../../../app/stayWhile';
import { Tool } from '../../../app/Tool';
import { traceVisit } from '../../../app/traceVisit';
import { GameData } from '../../../core/GameData';
import { prizeMachine } from '../../../core/tables/prizeMachine';
import type { GameNode } from '../../../engine/node';
import type { Label } from '../../../engine/text/label';
import { MovingHand } from '../../../figures/MovingHand';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { setTone } from '../../../kit/buttons';
import { MessageManager } from '../../../net/MessageManager';
import type { DataOf, Granted } from '../../../net/protocol';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { say } from '../../../sound/say';
import type { Plan } from '../../../widgets/reviewWords';
import type { Prize } from '../../../widgets/rewards/rewardCells';
import { showCoins } from '../../../widgets/showMoney';
import { wordLists } from '../../../widgets/wordLists';
import { encourage } from '../encourage';
import { Chests } from './Chests';
import { COLUMN, ReviewMainUI } from './ReviewMainUI';

/** Tickets that fill the column. */
const FULL = 1000;
/** What the plan calls the words of textbooks. */
const OF_BOOKS = 20;

/** The review plan: all words that wait to be reviewed, and the prize machine that takes the tickets won by it. */
export class ReviewMain extends ReviewMainUI {
  private readonly machineAni = new SkeletonBox('spine/niudan.sk', 'animation', 2.9, true, null, false);
  private readonly eggAni = new SkeletonBox(
    'spine/UI_Box_randomSeed.sk',
    'ani_idle_3',
    1.6,
    false,
    null,
    false,
  );
  private readonly chests = new Chests(this, () => this.hand.callOn());
  private isRaffleing = false;
  /**
   * Words that are due come before prizes. Then a hand taps on a chest that waits and on the largest draw that can be paid,
   * and after the last one on the way back to learning.
   */
  private readonly hand = new MovingHand(() => {
    const { drawBtn1, drawBtn10, closeBtn } = this;
    if (this.isRaffleing || this.isDue === undefined) return;
    if (this.isDue) return this.reviewBtn;
    return this.chests.waiting ?? [drawBtn10, drawBtn1].find(({ gray }) => !gray) ?? closeBtn;
  });
  /** What a draw has brought, as long as the machine keeps it a secret. */
  private prizes?: Prize;
  /** How many words wait in each plan. */
  private waiting = [0, 0];
  /** Whether words wait today; unknown until the server has told. */
  private isDue?: boolean;

  /** `type`: whose words the review preview shows first. */
  constructor(private readonly data?: { type?: Plan }) {
    super();
    this.name = 'ReviewMain';
    traceVisit(this, '进入复习规划界面', '退出复习规划界面');
    this.popupEffect = null;
    this.machineBox.addChild(this.machineAni);
    this.eggBox.addChild(this.eggAni);
    this.addEvents();
    keepFit(this);
    SoundUtil.stopMusic();
    showCoins(this);
    this.showRaffle();
    const { gameService, accountService } = PbServiceManager;
    gameService.gameErrorNum(this);
    gameService.memoNums(this);
    accountService.RaffleInfo(this);
  }

  private addEvents() {
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', () => showHelp('新复习规划'), this);
    this.reviewBtn.on('click', this.review, this);
    this.wrongBtn.on('click', wordLists.openMistakes, this);
    this.collectBtn.on('click', wordLists.openCollection, this);
    this.rewardShow.on('click', () => openScreen('NDJRewardShow'), this);
    for (const button of [this.drawBtn1, this.drawBtn10]) button.on('click', this.onRaffle, this, button);
    MessageManager.addMessage('Game_ErrorNum', this, this.showMistakes);
    MessageManager.addMessage('Memo_Nums', this, this.showDue);
    MessageManager.addMessage('Account_RaffleInfo', this, this.showRaffle);
  }

  // ---- what waits

  private showMistakes(mistakes: DataOf<'WordGame.ErrorNum'> | null) {
    const count = mistakes?.ErrorNum ?? 0;
    this.wrongNumTxt.text = `${count}`;
    this.wrongPoint.visible = count > 0;
  }

  private review() {
    const { data, waiting } = this;
    const asked = data?.type ?? 0;
    const other: Plan = asked ? 0 : 1;
    openScreen('ReviewPreviewView', { type: !waiting[asked] && waiting[other] ? other : asked });
  }

  private showDue({ Data = [], CurrentDay }: Partial<Granted<'Memo.Nums'>>) {
    const today = Data.filter(({ NextTime }) => NextTime === CurrentDay);
    const countOf = (isOfBooks: boolean) =>
      today
        .filter(({ Source }) => (Source === OF_BOOKS) === isOfBooks)
        .reduce((sum, { Num }) => sum + Num, 0);
    this.waiting = [countOf(false), countOf(true)];
    const count = this.waiting[0] + this.waiting[1];
    if (count && !this.reviewPoint.visible) encourage();
    this.reviewNumTxt.text = `${count}`;
    this.reviewPoint.visible = this.isDue = count > 0;
    // What is orange comes next.
    for (const text of [this.drawTxt10, this.costTxt10])
      setTone(this.drawBtn10, text, this.isDue ? 'green' : 'orange');
    this.hand.callOn();
  }

  // ---- the prize machine

  private get raffle() {
    const { extend } = GameData.userInfoModule;
    return { tickets: extend?.RaffleNum ?? 0, spent: extend?.RaffleData?.TotalNum ?? 0 };
  }

  private showRaffle() {
    const { tickets, spent } = this.raffle;
    this.stoneTxt.text = `${tickets}`;
    this.numTxt.text = `${Math.floor(spent / prizeMachine.draw)}`;
    this.powerBar.height = COLUMN * Math.min(spent / FULL, 1);
    this.chests.show();
    this.ticketTip.visible = tickets < Number(this.drawBtn1.name);
    this.showCost(this.drawBtn1, this.costTxt1);
    this.showCost(this.drawBtn10, this.costTxt10);
    this.hand.callOn();
  }

  /** Until a draw can be paid, its button tells how far the tickets go. */
  private showCost(button: GameNode, cost: Label) {
    const { tickets } = this.raffle;
    button.gray = tickets < Number(button.name);
    cost.text = button.gray ? `${tickets}/${button.name}` : `消耗：${button.name}`;
  }

  /** The name of a button is how many tickets it takes. */
  private async onRaffle(button: GameNode) {
    const cost = Number(button.name);
    if (this.raffle.tickets < cost) {
      say('sound/aside/review/tickets.wav', this);
      return Tool.tip('抽奖券不足，复习单词可以增加抽奖券哦！');
    }
    if (this.isRaffleing) return;
    this.isRaffleing = true;
    this.hand.callOn();
    const { accountService } = PbServiceManager;
    const answer = await stayWhile(button, accountService.Raffle(this, { RaffleNum: cost }));
    if (answer?.Data) {
      accountService.RaffleInfo(this);
      this.showRaffle();
      this.prizes = answer.Data;
      await this.playMachine();
      this.showPrizes();
    }
    this.isRaffleing = false;
    if (!this.isClose) this.hand.callOn();
  }

  private showPrizes() {
    const { prizes } = this;
    this.prizes = undefined;
    if (prizes && !GameData.inBattle) openScreen('RewardDialog', prizes);
  }

  /** The machine stirs its balls; one falls out, rocks, and opens. */
  private async playMachine() {
    await passed(this.machineAni, 'animation');
    this.eggBox.visible = true;
    await passed(this.eggAni, 'ani_idle_3');
    await passed(this.eggAni, 'ani_open_1');
    this.eggBox.visible = false;
  }

  override close() {
    if (this.isClose) return;
    super.close();
    // Who doesn't wait for the machine sees them all the same.
    this.showPrizes();
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }
}

/** Kept when the figure has moved once, at once where it is missing, and never when the screen has closed. */
const passed = (figure: SkeletonBox, animation: string) =>
  new Promise<void>((done) => figure.changeAni(animation, false, done));
