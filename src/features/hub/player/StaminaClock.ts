/*
 * Shows the stamina and counts down to its next point. `start` runs on server messages, sets `due`
 * and writes it into the shared `GameData` record; the tick then moves `due` on through `recover`,
 * and `show` draws the result and stops the tick once the stamina is full.
 */
import { GameData } from '../../../core/GameData';
import { isFull, nextPoint, recover } from '../../../core/rules/staminaRecovery';
import { serverNow } from '../../../core/serverNow';
import { wallClock } from '../../../engine/time/clock';
import { MessageManager } from '../../../net/MessageManager';
import { TimeFormat } from '../../../text/TimeFormat';
import type { NewMainViewUI } from '../NewMainViewUI';

/** The player's stamina, and how long the next point takes. The server corrects both with every change. */
export class StaminaClock {
  private due = 0;
  private wasFull = false;

  constructor(private readonly ui: NewMainViewUI) {
    MessageManager.addMessage('Account_StaminaChange', this, this.start);
    MessageManager.addMessage('ACCOUNT_INIT_RESPONSE_MSG', this, this.start);
  }

  start() {
    const stamina = GameData.StaminaRecovery;
    if (!isFull(stamina)) {
      // `wasFull` still tells the state at the last `show`, so this must come before `show`
      // overwrites it.
      this.due = nextPoint(stamina, serverNow(), this.wasFull);
      stamina.RecoveryTime = this.due;
      wallClock.every(1000, this.tick, this);
    }
    this.show();
  }

  private tick() {
    this.due = recover(GameData.StaminaRecovery, this.due, serverNow());
    this.show();
  }

  private show() {
    const { aliveTxt, aliveTimeBox, liveTimeTxt } = this.ui;
    const stamina = GameData.StaminaRecovery;
    this.wasFull = isFull(stamina);
    aliveTxt.text = `${stamina.Stamina}/${stamina.StaminaLimit}`;
    aliveTimeBox.visible = !this.wasFull;
    if (this.wasFull) wallClock.cancel(this.tick, this);
    // A due time already past counts as zero; one 90,000 ms ahead gives 90 seconds.
    const left = Math.max(0, this.due - serverNow()) / 1000;
    liveTimeTxt.text = TimeFormat.format(TimeFormat.TimeEnum.mmss, left);
  }
}
