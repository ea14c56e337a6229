import { clock } from '../../../engine/time/clock';
import { MovingHand } from '../../../figures/MovingHand';
import type { ComposedWord } from './ComposedWord';
import type { NewComposeViewUI } from './NewComposeViewUI';

/** A player who taps nothing for so long doesn't know how to go on. */
const STUCK = 8000;

/**
 * A hand that leads who is stuck through all pieces of a word: to the next one, or to where those are taken back from which
 * the word can't come any more.
 */
export class PuzzleHand {
  /** The hand shows each piece until the word stands there. */
  leads = false;
  private word?: ComposedWord;
  private readonly hand = new MovingHand(() => (this.leads ? this.next : undefined));

  constructor(private readonly ui: Pick<NewComposeViewUI, 'tileList' | 'resetBtn'>) {}

  private get next() {
    const { word, ui } = this;
    if (!word || word.isComplete) return undefined;
    if (word.next !== undefined) return ui.tileList.cellAt(word.next);
    return word.picked.length ? ui.resetBtn : undefined;
  }

  /** Another word lies there. */
  begin(word: ComposedWord) {
    this.word = word;
    this.leads = false;
    this.wait();
  }

  /** The player can go on, or has just picked a piece or taken some back. */
  wait() {
    this.hand.callOn();
    clock.cancel(this.lead, this.ui.tileList);
    clock.after(STUCK, this.lead, this.ui.tileList);
  }

  readonly lead = () => {
    this.leads = true;
    this.hand.callOn();
  };
}
