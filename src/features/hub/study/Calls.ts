import { GameData } from '../../../core/GameData';
import type { GameNode } from '../../../engine/node';
import { MovingHand } from '../../../figures/MovingHand';
import { say } from '../../../sound/say';
import type { BookPanel } from './BookPanel';
import type { IslandPanel } from './IslandPanel';
import type { StudyEntryDialogUI } from './StudyEntryDialogUI';

export const [ADVENTURE, TEXTBOOK, OTHER] = [0, 1, 2];
/** Tickets for the prize machine. */
const DRAW_FROM = 10;
/** Red and blue change places, so that an orange button turns blue. */
const BLUE = [0, 0, 1, 0, 0, 0, 1, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 1, 0];
/** The voice calls to a review once in each run. */
let isReviewTold = false;

/** Shows children who don't read what comes next: one hand, and one orange button. */
export class Calls {
  /** How many words are due on either tab, once the server has told. */
  due?: readonly [number, number];
  private readonly hand = new MovingHand();
  private readonly reviews = [this.ui.dmxfxBtn, this.ui.ncFxBtn];
  private readonly draws = [this.ui.lotBtn, this.ui.jcLotBtn];
  private readonly tabs = [this.ui.tab0, this.ui.tab1];

  constructor(
    private readonly ui: StudyEntryDialogUI,
    private readonly island: IslandPanel,
    private readonly book: BookPanel,
  ) {}

  get canDraw() {
    return (GameData.userInfoModule.extend?.RaffleNum ?? 0) >= DRAW_FROM;
  }

  /** Whether the hand leads to this tab, or to any. */
  leadTo(tab?: number) {
    return this.tabs.some((each, at) => at === (tab ?? at) && this.hand.calls(each));
  }

  /** From the open tab; `ownTab` is where the player learns. Nothing calls while something is explained. */
  show(tab: number, ownTab: number, isExplaining: boolean) {
    const called = this.due && !isExplaining ? this.next(tab, ownTab) : undefined;
    this.hand.callTo(called);
    // What is orange leads on: new words are blue while the hand calls to something else.
    const canGoOn = !called || called === this.ui.jcBtn;
    this.ui.dmxBtn.filters = this.ui.jcBtn.filters = canGoOn ? [] : [BLUE];
    if (isReviewTold || !this.reviews.some((button) => button === called)) return;
    isReviewTold = true;
    say('sound/guide/review.wav', this.ui);
  }

  /**
   * Words that are due come first, here or on the other tab, and then the prize that they have earned. The way on comes
   * last.
   */
  private next(tab: number, ownTab: number): GameNode | undefined {
    const { due = [], ui } = this;
    if (due[tab] > 0) return this.reviews[tab];
    const other = due.findIndex((count) => count > 0);
    if (other >= 0) return this.tabs[other];
    if (this.canDraw && tab !== OTHER) return this.draws[tab];
    if (tab === TEXTBOOK && this.book.isMissing) return ui.jcBtn;
    if (tab === TEXTBOOK && this.book.isDone) return ui.bookChangeBtn;
    if (tab !== ownTab) return this.tabs[ownTab];
    return tab === ADVENTURE && this.island.isDone ? ui.changeIslandBtn : undefined;
  }
}
