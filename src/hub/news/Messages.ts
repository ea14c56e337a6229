/*
 * Fills a folding box with either visits or notices and picks one record as the headline. A
 * refresh asks for the visits first and for the notices inside that callback, so the headline is
 * chosen when both lists have been set. Choosing a tab turns its list into rows, and the row and
 * tap handlers tell visits, notices and filler rows apart by the fields they have. Folding slides
 * the box between two offsets from the stage's left edge.
 */
import { GameData } from '../../core/GameData';
import type { SystemNotice } from '../../core/gameRecords';
import type { Image } from '../../engine/image';
import type { Cell } from '../../engine/list/list';
import { stage } from '../../engine/stage';
import type { Label } from '../../engine/text/label';
import { wallClock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import type { HouseEvent } from '../../net/protocol/house';
import { PbServiceManager } from '../../service/PbServiceManager';
import type { NewMainViewUI } from '../../ui/common/NewMainViewUI';
import { SoundUtil } from '../../util/SoundUtil';
import { UpdateDialg } from '../../util/UpdateDialg';
import { eventText, eventTime, headlineOf, isEvent } from './headline';

type Message = HouseEvent | SystemNotice;

const FOLD_MS = 200;
/**
 * Added to the stage's left edge as the view sees it: with that edge at -100 the box stands at -80
 * when open and at -460 when folded.
 */
const [OPEN, FOLDED] = [20, -360];
/** An almost empty box has this many lines. */
const LINES = 8;
const SELECTED = { color: '#ffffff', edge: '#b5600a' };
const UNSELECTED = { color: '#53bf22', edge: '#ffffff' };

/** What happened on the player's island, and what is new in the game: a headline, and a box with all of it. */
export class Messages {
  private events: readonly HouseEvent[] = [];
  private notices: readonly SystemNotice[] = [];
  /**
   * Outlives a refresh, so that a later visit doesn't push out the headline already chosen.
   */
  private headline?: Message;
  private shown = false;
  /**
   * True while the box slides; taps are ignored until then, so two slides can't overlap.
   */
  private folding = false;

  /** `visit` shows somebody's island; `folded` hears whether the box is away. */
  constructor(
    private readonly ui: NewMainViewUI,
    private readonly visit: (accountId: number) => void,
    private readonly folded: (away: boolean) => void,
  ) {
    if (ui.msgList.scrollBar) ui.msgList.scrollBar.barVisible = false;
    // Handed over without binding, which works because showLine is an arrow function that keeps
    // its own `this`.
    ui.msgList.renderHandler = this.showLine;
    ui.msgList.onCellTap = (_, record) => this.open(record as Message | object);
    ui.hornSp.on('click', this.fold, this);
    ui.msgArrow.on('click', this.fold, this);
    ui.msgTab.on('click', this.showTab, this, true);
    ui.updateTab.on('click', this.showTab, this, false);
    // Nothing has been fetched yet, so this fills the list with eight blank rows and colours the
    // tabs.
    this.showTab(true);
  }

  fit() {
    this.ui.msgBox.x = this.placeX;
  }

  /** Asks for the visits, then for the notices. */
  refresh() {
    PbServiceManager.houseService.EventLogs((events) => {
      this.events = events ?? [];
      PbServiceManager.gameService.SysNoticeList(({ Data }) => {
        this.notices = Data ?? [];
        this.showHeadline();
      });
    });
  }

  /**
   * Depends on `shown`, which is why fold() flips the flag before it asks for the target of the
   * slide.
   */
  private get placeX() {
    return stage.rectIn(this.ui).x + (this.shown ? OPEN : FOLDED);
  }

  private showHeadline() {
    const { hornSp, msgTxt } = this.ui;
    const news = headlineOf(this.events, this.notices, wallClock.now());
    // One that was shown is only replaced by a notice.
    if (news && (!this.headline || !isEvent(news))) this.headline = news;
    const { headline } = this;
    // With no news both lists are empty. The horn is hidden then, and the text and tab stay as
    // they are.
    hornSp.visible = !!news;
    if (!news || !headline) return;
    msgTxt.text = isEvent(headline) ? `${headline.RealName}拜访了你的小屋` : headline.Title;
    // Opens the tab the headline belongs to, which also refills the rows from the lists just
    // fetched.
    this.showTab(isEvent(headline));
  }

  private showTab(ofEvents: boolean) {
    const records: readonly object[] = ofEvents ? this.events : this.notices;
    // Three records get five blank rows, and eight or more get none. A blank is an empty object,
    // so it lacks the `CreateTime` by which real records are recognised.
    const empty = Array.from({ length: Math.max(0, LINES - records.length) }, () => ({}));
    this.ui.msgList.array = [...records, ...empty] as never;
    for (const [tab, selected] of [
      [this.ui.msgTab, ofEvents],
      [this.ui.updateTab, !ofEvents],
    ] as const) {
      const focus = tab.child('focusImg');
      if (focus) focus.visible = selected;
      const { color, edge } = selected ? SELECTED : UNSELECTED;
      // A tab without this label has its colours assigned to a throwaway object instead of
      // failing.
      Object.assign(tab.child<Label>('tabTxt') ?? {}, { color, strokeColor: edge });
    }
  }

  private readonly showLine = (cell: Cell) => {
    const message = cell.record as unknown as Message | object;
    const isMessage = 'CreateTime' in message;
    const ofEvent = isMessage && isEvent(message);
    // Both groups are switched on or off for every record, since a cell may have shown another
    // kind before.
    for (const name of ['msgTxt', 'timeTxt', 'visitBtn']) show(cell, name, ofEvent);
    for (const name of ['updateTxt', 'hornImg', 'dtailBtn']) show(cell, name, isMessage && !ofEvent);
    if (!isMessage) return;
    write(cell, 'msgTxt', ofEvent ? eventText(message) : '');
    write(cell, 'timeTxt', ofEvent ? eventTime(message) : '');
    write(cell, 'updateTxt', ofEvent ? '' : (message as SystemNotice).Title);
  };

  private open(message: Message | object) {
    // Blank rows can be tapped too, but have nothing to open.
    if (!('CreateTime' in message)) return;
    if (isEvent(message)) this.visit(message.accountid);
    else new UpdateDialg(1, { Content: pictureOf(message as SystemNotice) }).popup();
  }

  private fold() {
    if (this.folding || GameData.isZozezePlat) return;
    this.folding = true;
    this.shown = !this.shown;
    // Must be visible before it slides in. After sliding out it is hidden again in `done`, where
    // `shown` already holds the new state.
    this.ui.msgBox.visible = true;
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

function show(cell: Cell, name: string, visible: boolean) {
  const part = cell.child<Image>(name);
  if (part) part.visible = visible;
}

function write(cell: Cell, name: string, text: string) {
  const part = cell.child<Label>(name);
  if (part) part.text = text;
}
