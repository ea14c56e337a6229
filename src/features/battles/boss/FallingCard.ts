import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { clock } from '../../../engine/time/clock';
import { stopTweens, tween } from '../../../engine/time/tween';

const FALL = 500;
const STAY = 2000;
/** So much larger the letters are in the place of the card. */
const GROWN = 1.6;

/** Heights on the stage: of the card, of the middle of the letters below it, and of their middle without it. */
interface Places {
  card: number;
  row: number;
  free: number;
}

/** Shows what a word means for a moment: then it has to be known, and its letters take the place. */
export class FallingCard {
  private places: Places = { card: 0, row: 0, free: 0 };
  private isDown = false;
  private room = 1;

  constructor(
    private readonly card: GameNode,
    private readonly letters: GameNode,
  ) {
    this.hide();
  }

  private get above() {
    return (this.card.parent?.fromStage(0, 0).y ?? 0) - this.card.height - 30;
  }

  private get lettersPlace() {
    const { isDown, places, room } = this;
    const scale = isDown ? 1 : Math.min(GROWN, room);
    return { y: isDown ? places.row : places.free, scaleX: scale, scaleY: scale };
  }

  private hide() {
    this.card.y = this.above;
  }

  hangAt(places: Places) {
    const { card, letters, isDown } = this;
    this.places = places;
    stopTweens(card);
    stopTweens(letters);
    card.y = isDown ? places.card : this.above;
    assign(letters, this.lettersPlace);
  }

  /** `room`: so much larger the letters may become. */
  drop(room: number) {
    clock.cancelAll(this);
    this.hide();
    this.isDown = true;
    this.room = room;
    tween(this.card, { y: this.places.card }, FALL, { ease: 'backOut' });
    this.moveLetters();
    clock.after(FALL + STAY, this.lift, this);
  }

  private lift() {
    const { card, above } = this;
    this.isDown = false;
    if (card.destroyed) return;
    tween(card, { y: above }, FALL, { ease: 'backIn' });
    this.moveLetters();
  }

  private moveLetters() {
    tween(this.letters, this.lettersPlace, FALL, { ease: 'quadOut' });
  }
}
