/*
 * Joins four tabbed pages and one shared side panel into a dialog, and decides when each part asks
 * for its data. The parts take the dialog as their view and reach each other through the callbacks
 * handed over here. Opening it asks for friends, applicants and letters at once. A change of tab
 * puts the side panel away, marks the new page and runs its `ask`.
 */
import { fitDialog } from '../../app/fit';
import type { Image } from '../../engine/image';
import { leadBack } from '../../widgets/leadBack';
import { Applicants } from './Applicants';
import { Friends } from './Friends';
import { FriendsDialogUI } from './FriendsDialogUI';
import { Letters } from './Letters';
import { SidePanel } from './SidePanel';
import { Strangers } from './Strangers';

/** Friends and their cards, new friends, requests for friendship, and letters. */
export class FriendsDialog extends FriendsDialogUI {
  private currentTab = '1';
  /**
   * The arrow looks up `letters` only when called, so that field can stand further down. `hand`
   * itself must come before `side` and `letters`, which take its `callOn`.
   */
  private readonly hand = leadBack(this, this.closeBtn, () => this.letters.next());
  private readonly side = new SidePanel(this, this.hand.callOn);
  private readonly strangers = new Strangers(this);
  private readonly friends = new Friends(this, this.side, (id) => this.strangers.forget(id));
  private readonly applicants = new Applicants(this);
  private readonly letters = new Letters(this, this.side, this.hand.callOn);

  /**
   * The keys read back as the strings '1' to '4', which `currentTab` is compared with. Page 3 asks
   * nothing when chosen, as its applicants are asked for in the constructor.
   */
  private readonly pages = {
    1: { title: '好友列表', tab: this.tab1, box: this.listBox, ask: () => this.friends.ask() },
    2: { title: '添加好友', tab: this.tab2, box: this.addBox, ask: () => this.strangers.ask() },
    3: { title: '好友申请', tab: this.tab3, box: this.msgBox, ask: () => {} },
    4: { title: '好友消息', tab: this.tab4, box: this.emailBox, ask: () => this.letters.ask() },
  };

  constructor() {
    super();
    this.name = 'FriendsDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    for (const [name, { tab }] of Object.entries(this.pages)) tab.on('click', this.choose, this, name);
    this.findBtn.on('click', this.choose, this, '2');
    // `choose('1')` would return early here, so the first page is marked directly.
    this.mark();
    this.friends.ask();
    this.applicants.ask();
    this.letters.ask();
  }

  /** Those who show a dot for the friends count anew what is left unread. */
  override close() {
    if (!this.isClose) this.friends.ask();
    super.close();
  }

  private choose(name: string) {
    if (name === this.currentTab) return;
    this.currentTab = name;
    this.side.hide();
    this.mark();
    this.pages[name as unknown as keyof typeof this.pages].ask();
  }

  private mark() {
    for (const [name, { title, tab, box }] of Object.entries(this.pages)) {
      const isOpen = name === this.currentTab;
      const ground = tab.child<Image>('bg');
      if (ground) ground.skin = `img/friend/${isOpen ? '选中' : '未选中'}.png`;
      box.visible = isOpen;
      if (isOpen) this.titleTxt.text = title;
    }
  }
}
