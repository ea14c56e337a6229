import { closeElsewhere } from '../../../app/closeElsewhere';
import { UpdateDialg } from '../../../app/dialogs/UpdateDialg';
import { GameData } from '../../../core/GameData';
import type { SystemNotice } from '../../../core/gameRecords';
import { serverNow } from '../../../core/serverNow';
import { assign } from '../../../engine/assign';
import { stage } from '../../../engine/stage';
import { tween } from '../../../engine/time/tween';
import { playersPet } from '../../../figures/playersPet';
import { fitText } from '../../../kit/runTime/fitText';
import type { HouseEvent } from '../../../net/protocol/house';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { deedOf, visitTime } from '../../../widgets/space/visits';
import { LINES, type MessageLine, TELLER } from '../layout/messages';
import type { NewMainViewUI } from '../NewMainViewUI';
import { headlineOf, isEvent } from './headline';

type Message = HouseEvent | SystemNotice;

const FOLD_MS = 200;
const [OPEN, FOLDED] = [20, -360];
/** The room beside the horn. */
const HEADLINE = 212;
/** A list of messages has no fewer lines, and the box shows no more of them at once. */
const [LEAST, SHOWN] = [8, 5];
const TOP = 16;
/** The pet has room to speak below so many lines. */
const FEW = 3;
/** What it says of the visits and of the notices: when there are none, and of those that are there. */
const SAYS = {
  events: { none: '还没有人来过，去拜访朋友吧！', some: '点“前往”，去朋友家看看吧！' },
  notices: { none: '现在还没有新消息哦~', some: '点一下，看看有什么新鲜事！' },
};
const SELECTED = { color: '#ffffff', strokeColor: '#b5600a' };
const UNSELECTED = { color: '#53bf22', strokeColor: '#ffffff' };

/** What happened on the player's island, and what is new in the game: a headline, and a box with all of it. */
export class Messages {
  private events: readonly HouseEvent[] = [];
  private notices: readonly SystemNotice[] = [];
  private headline?: Message;
  private shown = false;
  private folding = false;

  /** `visit` shows somebody's island; `folded` hears whether the box is away. */
  constructor(
    private readonly ui: NewMainViewUI,
    private readonly visit: (accountId: number) => void,
    private readonly folded: (away: boolean) => void,
  ) {
    if (ui.msgList.scrollBar) ui.msgList.scrollBar.barVisible = false;
    ui.hornSp.on('click', this.fold, this);
    ui.msgArrow.on('click', this.fold, this);
    ui.msgTab.on('click', this.showTab, this, true);
    ui.updateTab.on('click', this.showTab, this, false);
    closeElsewhere(ui, 'click', [ui.msgBox, ui.hornSp], () => this.putAway());
    this.showTab(true);
  }

  fit() {
    assign(this.ui.msgBox, { x: this.placeX, y: stage.rectIn(this.ui).y + TOP });
  }

  /** Asks for the visits, then for the notices. */
  async refresh() {
    const events = await PbServiceManager.houseService.EventLogs(this);
    if (!events) return;
    this.events = events.Data ?? [];
    const notices = await PbServiceManager.gameService.SysNoticeList(this);
    if (notices) this.notices = notices.Data ?? [];
    this.showHeadline();
  }

  private get placeX() {
    return stage.rectIn(this.ui).x + (this.shown ? OPEN : FOLDED);
  }

  private showHeadline() {
    const { hornSp, msgTxt } = this.ui;
    const news = headlineOf(this.events, this.notices, serverNow());
    // A headline that was shown is only replaced by a notice.
    if (news && (!this.headline || !isEvent(news))) this.headline = news;
    const { headline } = this;
    hornSp.visible = !!news;
    if (!news || !headline) return;
    msgTxt.text = isEvent(headline) ? `${headline.RealName}拜访了你的小屋` : headline.Title;
    fitText(msgTxt, HEADLINE);
    this.showTab(isEvent(headline));
  }

  private showTab(ofEvents: boolean) {
    const { msgList, msgTabFocus, msgTabTxt, updateTabFocus, updateTabTxt } = this.ui;
    const messages: readonly Message[] = ofEvents ? this.events : this.notices;
    const lines = Array.from({ length: Math.max(LEAST, messages.length) }, (_, i) => messages.at(i));
    msgList.onCellTap = (index) => this.open(lines[index]);
    msgList.show(lines, showLine);
    msgList.scrollValue = 0;
    this.tell(ofEvents ? SAYS.events : SAYS.notices, messages.length);
    msgTabFocus.visible = ofEvents;
    updateTabFocus.visible = !ofEvents;
    assign(msgTabTxt, ofEvents ? SELECTED : UNSELECTED);
    assign(updateTabTxt, ofEvents ? UNSELECTED : SELECTED);
  }

  private tell({ none, some }: typeof SAYS.events, count: number) {
    const { msgArrow, msgList, msgPage, tellerBox, tellerTxt } = this.ui;
    const isShort = count <= FEW;
    const height = Math.min(count, SHOWN) * LINES.step;
    msgList.height = height;
    // There is nothing to see in the empty lines.
    if (msgList.scrollBar) msgList.scrollBar.dragEnabled = msgList.scrollBar.wheelEnabled = count > SHOWN;
    assign(tellerBox, { y: LINES.top + height, visible: isShort });
    tellerTxt.text = count ? some : none;
    msgPage.height = LINES.top + height + (isShort ? TELLER : LINES.foot);
    msgArrow.y = msgPage.height / 2;
  }

  private open(message?: Message) {
    if (!message) return;
    if (isEvent(message)) {
      this.visit(message.accountid);
      this.putAway();
    } else new UpdateDialg(1, { Content: pictureOf(message) }).popup();
  }

  private putAway() {
    if (this.shown) this.fold();
  }

  private fold() {
    if (this.folding || GameData.isZozezePlat) return;
    this.folding = true;
    this.shown = !this.shown;
    this.ui.msgBox.visible = true;
    if (!this.ui.tellerPet.children.length) this.ui.tellerPet.addChild(playersPet(0.7));
    SoundUtil.playLocalSound('sound/foldpanel.wav');
    const done = () => {
      this.folding = false;
      this.ui.msgBox.visible = this.shown;
      this.folded(!this.shown);
    };
    tween(this.ui.msgBox, { x: this.placeX }, FOLD_MS, { done });
  }
}

/** A path lies on the content server. */
const pictureOf = ({ Content }: SystemNotice) =>
  Content.startsWith('/') ? GameData.ASSETS_URL + Content : Content;

/** An event, a notice, or an empty line. */
function showLine(line: MessageLine, message?: Message) {
  const event = message && isEvent(message) ? message : undefined;
  const notice = message && !isEvent(message) ? message : undefined;
  for (const part of [line.msgTxt, line.timeTxt, line.visitBtn]) part.visible = !!event;
  for (const part of [line.updateTxt, line.hornImg, line.dtailBtn]) part.visible = !!notice;
  line.lineBg.visible = !!message;
  line.msgTxt.text = event ? event.RealName + deedOf(event).text : '';
  line.timeTxt.text = event ? visitTime(event) : '';
  line.updateTxt.text = notice?.Title ?? '';
}
