/*
 * Counts down to the next online gift and claims it on a tap. `start` takes the wait from the
 * table by `OnlineAwardState` and sets `readyAt`; the label, the tick and the tap all derive the
 * seconds left from that one time. At zero the tick stops itself and lights the button. Claiming
 * sets no new countdown by itself: `start` does that, on `update_onlineRec`.
 */
import { openScreen } from '../../../app/openScreen';
import { GameData } from '../../../core/GameData';
import { onlineGiftWaits } from '../../../core/tables/onlineGiftWaits';
import { secondsUntil, wallClock } from '../../../engine/time/clock';
import { MessageManager } from '../../../net/MessageManager';
import { TestDis } from '../../../net/TestDis';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { TimeFormat } from '../../../text/TimeFormat';
import { openOnce } from '../entries/latch';
import type { NewMainViewUI } from '../NewMainViewUI';

/** A gift for staying: it counts down, hops when it is ready, and goes after the third one. */
export class OnlineReward {
  private readyAt = 0;
  /** Today's gifts are all taken. */
  private isOver = false;
  private claiming = false;

  constructor(private readonly ui: NewMainViewUI) {
    ui.onLineReward.on('click', this.claim, this);
    TestDis.AddNotice('update_onlineRec', this, this.start);
    MessageManager.addMessage('ACCOUNT_INIT_RESPONSE_MSG', this, this.greeted);
  }

  /** A new day brings new gifts. */
  private greeted() {
    // `start` would begin the whole wait again, so this message must not touch a countdown that
    // still runs.
    if (this.isOver) this.start();
  }

  /** The next gift, after its whole wait. */
  start() {
    const { onLineReward, ani1 } = this.ui;
    const wait = onlineGiftWaits[GameData.OnlineAwardState];
    onLineReward.visible = this.isOffered;
    // Past the end of the table there is no wait; the flag then lets the next greeting start
    // again.
    this.isOver = wait === undefined;
    if (wait === undefined) return wallClock.cancel(this.tick, this);
    // Table waits are in seconds, the clock in milliseconds: a wait of 300 is due 300,000 later.
    this.readyAt = wallClock.now() + wait * 1000;
    this.lightUp(false);
    ani1.showFrame(0);
    wallClock.every(1000, this.tick, this);
    this.show();
  }

  get isOffered() {
    return GameData.OnlineAwardState < onlineGiftWaits.length && !GameData.isZozezePlat;
  }

  private get secondsLeft() {
    return secondsUntil(this.readyAt);
  }

  private tick() {
    this.show();
    if (this.secondsLeft) return;
    // Without this the animation would be started again every second.
    wallClock.cancel(this.tick, this);
    this.lightUp(true);
    this.ui.ani1.play();
  }

  private show() {
    const { secondsLeft } = this;
    const { mmss } = TimeFormat.TimeEnum;
    this.ui.onLineTimeTxt.text = secondsLeft ? TimeFormat.format(mmss, secondsLeft) : '可领取';
  }

  private lightUp(ready: boolean) {
    const dot = this.ui.onLineReward.child('newFlag');
    if (dot) dot.visible = ready;
  }

  /** When no gift comes, the button stays ready: the next tap asks again. */
  private async claim() {
    if (this.secondsLeft) return openOnce(() => openScreen('OnlineRewardDialog', this.readyAt));
    // Taps during a running request are dropped, so one gift is not asked for twice.
    if (this.claiming) return;
    this.claiming = true;
    this.lightUp(false);
    this.ui.ani1.showFrame(0);
    const gift = (await PbServiceManager.accountService.onlineAwardRec(this))?.Data;
    this.claiming = false;
    if (gift) openScreen('OnlineRewardDialog', 0, gift);
  }
}
