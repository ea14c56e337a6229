import { stayWhile } from '../../app/stayWhile';
import { ModuleFactory } from '../../core/ModuleFactory';
import { serverNow } from '../../core/serverNow';
import { prices } from '../../core/tables/prices';
import { wallClock } from '../../engine/time/clock';
import { MessageManager } from '../../net/MessageManager';
import type { FragmentOffer } from '../../net/protocol/shop';
import { PbServiceManager } from '../../service/PbServiceManager';
import { TimeFormat } from '../../text/TimeFormat';
import type { Item } from './itemCell';
import type { ShopDialogUI } from './ShopDialogUI';

/** What the fragment area offers today, until when, and how often the player may ask for something else. */
export class Fragments {
  /** Not there until the server has answered. */
  items?: Item[];
  private endsAt = 0;

  constructor(
    private readonly ui: ShopDialogUI,
    private readonly changed: () => void,
  ) {
    ui.refreshBtn.on('click', this.reset, this);
    wallClock.every(1000, () => this.showTime(), ui);
    // Each day begins with a greeting, and brings other fragments.
    MessageManager.addMessage('ACCOUNT_INIT_RESPONSE_MSG', ui, this.load, this);
    this.load();
  }

  async load() {
    const answer = await PbServiceManager.propService.fragInfoBox(this.ui);
    if (answer?.Data) this.take(answer.Data);
  }

  private async reset() {
    const asked = PbServiceManager.propService.FragReset(this.ui);
    const answer = await stayWhile(this.ui.refreshBtn, asked);
    if (answer?.Data) this.take(answer.Data);
  }

  /** Each fragment on offer is sold once a day. */
  sell(item: Item) {
    if (this.items?.includes(item)) item.isSold = true;
  }

  private take({ FragList, BuyIds = '', ResetNum, NextTime }: FragmentOffer) {
    const sold = BuyIds.split(',');
    this.items = FragList.map((row) => ({
      entry: ModuleFactory.getPropData(row),
      discount: row.Discount,
      isSold: sold.includes(`${row.Id}`),
    }));
    this.endsAt = TimeFormat.getSeconds(`${NextTime}`) * 1000;
    this.ui.refreshCountTxt.text = `${ResetNum}/${prices.newFragments.aWeek}`;
    this.showTime();
    this.changed();
  }

  private showTime() {
    const left = Math.max(0, this.endsAt - serverNow());
    this.ui.refreshTimeTxt.text = `下次自动刷新：${TimeFormat.getRemainTimeStr(left)}`;
  }
}
