import { GameData } from '../../../core/GameData';
import { assign } from '../../../engine/assign';
import { tapFromBelow, tapFromLeft, tapHere } from '../../../figures/tapHere';
import { say } from '../../../sound/say';
import type { BookPanel } from './BookPanel';
import type { IslandPanel } from './IslandPanel';
import type { StudyEntryDialogUI } from './StudyEntryDialogUI';

export const [ADVENTURE, TEXTBOOK, OTHER] = [0, 1, 2];
/** Tickets for the prize machine. */
const DRAW_FROM = 10;
/** Red and blue change places, so that an orange button turns blue. */
const BLUE = [0, 0, 1, 0, 0, 0, 1, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 1, 0];
/** Once in each run. */
let isReviewTold = false;

/** Shows children who don't read what comes next: one hand at a time, and one orange button. */
export class Calls {
  /** How many words are due on either tab, once the server has told. */
  due?: readonly [number, number];
  private readonly reviews = [tapHere(this.ui.dmxfxBtn), tapHere(this.ui.ncFxBtn)];
  private readonly draws = [tapHere(this.ui.lotBtn), tapHere(this.ui.jcLotBtn)];
  private readonly tabs = [tapFromBelow(this.ui.tab0), tapFromBelow(this.ui.tab1)];
  private readonly choice = tapHere(this.ui.jcBtn);
  private readonly change = tapFromLeft(this.ui.bookChangeBtn);

  constructor(
    private readonly ui: StudyEntryDialogUI,
    private readonly island: IslandPanel,
    private readonly book: BookPanel,
  ) {
    // These hands come from below, for beside them stands an arrow, and clear of the bubble there.
    for (const hand of this.reviews) assign(hand, { x: hand.x + 20, rotation: 0 });
  }

  get canDraw() {
    return (GameData.userInfoModule.extend?.RaffleNum ?? 0) >= DRAW_FROM;
  }

  /** Whether a hand leads to this tab, or to any. */
  leadTo(tab?: number) {
    return this.tabs.some(({ visible }, at) => visible && at === (tab ?? at));
  }

  /** From the open tab; `ownTab` is where the player learns. Nothing calls while something is explained. */
  show(tab: number, ownTab: number, isExplaining: boolean) {
    const mayCall = !!this.due && !isExplaining;
    const called = mayCall ? this.next(tab, ownTab) : undefined;
    for (const hand of [...this.reviews, ...this.draws, ...this.tabs, this.choice, this.change])
      hand.visible = hand === called;
    this.island.pointAtMap(mayCall && !called);
    // What is orange leads on: new words are blue while a hand calls to something else.
    const canGoOn = !called || called === this.choice;
    this.ui.dmxBtn.filters = this.ui.jcBtn.filters = canGoOn ? [] : [BLUE];
    if (isReviewTold || !this.reviews.some(({ visible }) => visible)) return;
    isReviewTold = true;
    say('sound/guide/review.wav', this.ui);
  }

  /**
   * Words that are due come first, here or on the other tab, and then the prize that they have earned. The way on comes
   * last.
   */
  private next(tab: number, ownTab: number) {
    const { due = [] } = this;
    if (due[tab] > 0) return this.reviews[tab];
    const other = due.findIndex((count) => count > 0);
    if (other >= 0) return this.tabs[other];
    if (this.canDraw && tab !== OTHER) return this.draws[tab];
    if (tab === TEXTBOOK && this.book.isMissing) return this.choice;
    if (tab === TEXTBOOK && this.book.isDone) return this.change;
    return tab === ownTab ? undefined : this.tabs[ownTab];
  }
}
