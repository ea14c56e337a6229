import { Tool } from '../../app/Tool';
import { tween } from '../../engine/time/tween';
import { COLOR } from '../../kit/style';
import { say } from '../../sound/say';
import type { LoginViewUI } from './LoginViewUI';
import { TIP_Y } from './loginPanel';

/** The tick without which nobody logs in, and the pages of the law beside it. */
export class Agreement {
  isGiven = false;

  constructor(
    private readonly view: LoginViewUI,
    private readonly pointOn: () => void,
  ) {
    view.agreeBox.on('click', this.toggle, this);
    view.xieyiLabel.on('click', Tool.showAgreement, view);
    view.yisiLabel.on('click', Tool.showPrivacyPage, view);
  }

  toggle() {
    const { agreeTick, agreeTip } = this.view;
    this.isGiven = !this.isGiven;
    agreeTick.visible = this.isGiven;
    agreeTip.visible = !this.isGiven;
    this.colorHint(false);
    this.pointOn();
  }

  /** The bubble says what is missing; it turns red and jumps for a player who overlooks it. */
  check() {
    if (!this.isGiven) {
      const { agreeTip } = this.view;
      this.colorHint(true);
      say('sound/guide/tick.wav', this.view);
      this.pointOn();
      agreeTip.y = TIP_Y + 14;
      tween(agreeTip, { y: TIP_Y }, 500, { ease: 'bounceOut' });
    }
    return this.isGiven;
  }

  private colorHint(urgent: boolean) {
    this.view.agreeTipBg.skin = `img/login/bubble${urgent ? '_r' : ''}.png`;
    this.view.agreeTipTxt.color = urgent ? COLOR.white : COLOR.dark;
  }
}
