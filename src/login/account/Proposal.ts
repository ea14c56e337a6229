import type { Screen } from '../../engine/screen';
import { MessageManager } from '../../net/MessageManager';
import type { Frame } from '../../net/protocol';
import type { ButtonRunTime } from '../../runTime/ButtonRunTime';
import { PbServiceManager } from '../../service/PbServiceManager';
import { Tool } from '../../util/Tool';

const ANSWERED = 'Account_Proposal';
const GRANTED = 200;

/** Sends what a player writes to the makers of the game, from one dialog. Others may be open at the same time. */
export class Proposal {
  private sending = false;

  constructor(
    screen: Screen,
    private readonly button: ButtonRunTime,
    private readonly taken: () => void,
  ) {
    MessageManager.listen(ANSWERED, screen.name, (reply) => this.answered(reply), screen);
  }

  send(text: string) {
    this.wait(true);
    PbServiceManager.accountService.accountProposalRequest(text, () => this.wait(false));
  }

  private answered({ Code, Msg }: Frame) {
    if (!this.sending) return;
    this.wait(false);
    if (Code === GRANTED) this.taken();
    else Tool.tip(Msg || '提交失败，请重试');
  }

  private wait(sending: boolean) {
    this.sending = this.button.disabled = sending;
  }
}
