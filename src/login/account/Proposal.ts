import type { Screen } from '../../engine/screen';
import { MessageManager } from '../../net/MessageManager';
import type { ButtonRunTime } from '../../runTime/ButtonRunTime';
import { PbServiceManager } from '../../service/PbServiceManager';
import { Tool } from '../../util/Tool';
import { faultIn, NO_NETWORK } from '../outcome';

const ANSWERED = 'Account_Proposal';

/** Sends what a player writes to the makers of the game, from one dialog. Others may be open at the same time. */
export class Proposal {
  private sending = false;

  constructor(
    screen: Screen,
    private readonly button: ButtonRunTime,
    private readonly taken: () => void,
  ) {
    MessageManager.listen(
      ANSWERED,
      screen.name,
      (reply) => this.ended(faultIn(reply, '提交失败，请重试')),
      screen,
    );
  }

  send(text: string) {
    this.wait(true);
    PbServiceManager.accountService.accountProposalRequest(text, () => this.ended(NO_NETWORK));
  }

  private ended(fault?: string) {
    if (!this.sending) return;
    this.wait(false);
    if (fault) Tool.tip(fault);
    else this.taken();
  }

  private wait(sending: boolean) {
    this.sending = this.button.disabled = sending;
  }
}
