import { fitDialog } from '../../app/fit';
import { stayWhile } from '../../app/stayWhile';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { waitFor } from '../../core/rules/staminaRecovery';
import { MODE_COST } from '../../core/rules/wordMode';
import { serverNow } from '../../core/serverNow';
import { prices } from '../../core/tables/prices';
import { assign } from '../../engine/assign';
import { wallClock } from '../../engine/time/clock';
import { playersPet } from '../../figures/playersPet';
import { setTone } from '../../kit/buttons';
import { COLOR } from '../../kit/style';
import { PbServiceManager } from '../../service/PbServiceManager';
import { say } from '../../sound/say';
import { sayQuestion } from '../../sound/sayQuestion';
import { AddLiveDialogUI, COLUMN } from './AddLiveDialogUI';

/** A price for each time that a day allows. */
const PRICES = prices.stamina.coins;

const WHAT_FOR = '获取途径:自动恢复或消耗金币购买;\n\n用途:用于在单词大冒险中的学习。';

const MINUTE = 60_000;

/** Sells stamina for coins, at most twice a day, and says when it has come back by itself. */
export class AddLiveDialog extends AddLiveDialogUI {
  constructor() {
    super();
    this.name = 'AddLiveDialog';
    fitDialog(this);
    this.petBox.addChild(playersPet(1.1));
    this.refresh();
    if (this.canBuy) sayQuestion('buyStamina', this);
    else say('sound/guide/rest.wav', this);
    wallClock.every(1000, this.refresh, this);
    this.infoBtn.on('click', () => Tool.alert(WHAT_FOR), this);
    this.exitBtn.on('click', this.close, this);
    this.buyBtn.on('click', this.buy, this);
  }

  private get remaining() {
    return Math.max(0, PRICES.length - GameData.BuyStaminaNum);
  }

  /** What is still missing to buy the next time. */
  private get lack() {
    const price = PRICES[GameData.BuyStaminaNum];
    return price ? Math.max(0, price - GameData.userInfoModule.coin) : 0;
  }

  private get canBuy() {
    return this.remaining > 0 && !this.lack;
  }

  /** Stamina that was bought before this was opened may only arrive now, and the next purchase has another price. */
  private refresh() {
    this.showOffer();
    this.showWait();
  }

  private showOffer() {
    this.priceTxt.text = `消耗：${PRICES[GameData.BuyStaminaNum] ?? PRICES[PRICES.length - 1]}`;
    const text = { color: '#9d6a21', bold: true };
    this.leftTxt.runs = [
      { ...text, text: '今日剩余购买次数' },
      { ...text, text: `${this.remaining}`, color: this.remaining ? COLOR.right : COLOR.wrong },
      { ...text, text: `/${PRICES.length}` },
    ];
    // What can't be bought doesn't invite; then the way on is to leave.
    this.buyBtn.gray = !this.canBuy;
    this.offerBox.visible = this.remaining > 0;
    this.clockBox.visible = !this.offerBox.visible;
    // Letters are written at twice their size.
    assign(
      this.waitTxt,
      this.offerBox.visible ? { x: 300, y: 358, fontSize: 56 } : { x: COLUMN, y: 324, fontSize: 72 },
    );
    setTone(this.exitBtn, this.exitTxt, this.canBuy ? 'blue' : 'orange');
  }

  private showWait() {
    const minutes = Math.ceil(waitFor(MODE_COST, GameData.StaminaRecovery, serverNow()) / MINUTE);
    const lines = [
      this.lack ? `还差${this.lack}金币` : '',
      minutes ? `再过${minutes}分钟，${this.offerBox.visible ? '' : '\n'}就能继续冒险啦` : '',
    ];
    this.waitTxt.text = lines.filter(Boolean).join('\n');
  }

  private async buy() {
    if (!this.remaining) return Tool.tip('今日购买次数已经用完');
    const { propService } = PbServiceManager;
    const count = GameData.BuyStaminaNum + 1;
    // The purchase counts also when the player doesn't wait for it; a new connection may have told the count already.
    const answer = await stayWhile(this.buyBtn, propService.BuyStamina(propService));
    if (answer) GameData.BuyStaminaNum = Math.max(GameData.BuyStaminaNum, count);
    if (this.isClose || !answer) return;
    Tool.tip('体力购买成功');
    this.refresh();
  }
}
