import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import type { Place } from '../../../engine/place';
import { moved } from '../../../engine/time/awaited';
import { CardView } from '../cards/CardView';
import { rowOf } from './handRules';

const MIDDLE = { x: 650, y: 310 };
const WIDEST = 600;
const FLIGHT = 400;
const SMALL = 0.15;
/** New cards come one after the other. */
const APART = 70;

/** Where both players lay their cards. */
export class Table {
  cards: CardView[] = [];

  constructor(
    private readonly place: GameNode,
    /** Shines while something lies there. */
    private readonly light: GameNode,
  ) {}

  clear() {
    for (const card of this.cards) card.destroy();
    this.put([]);
  }

  /** New cards come flying from there. */
  bring(numbers: readonly number[], from: Place) {
    return this.lay(this.make(numbers, from));
  }

  /** Cards come from wherever they are. */
  lay(cards: CardView[]) {
    this.clear();
    this.put(cards);
    return this.arrange();
  }

  /** One more card joins those on the table. */
  join(card: CardView) {
    this.put([...this.cards, card]);
    return this.arrange();
  }

  make(numbers: readonly number[], from: Place) {
    return numbers.map((number) =>
      assign(this.place.addChild(new CardView(number)), { ...from, scale: SMALL, rotation: 20 }),
    );
  }

  /** The cards fly there, and are gone. */
  async sweep(to: Place) {
    const { cards } = this;
    const away = { ...to, scaleX: SMALL, scaleY: SMALL };
    await Promise.all(
      cards.map((card, i) => moved(card, away, FLIGHT, { ease: 'quadIn', delay: i * APART })),
    );
    if (cards === this.cards) this.clear();
  }

  /** Gives the cards to somebody else. */
  give() {
    const { cards } = this;
    this.put([]);
    return cards;
  }

  private put(cards: CardView[]) {
    this.cards = cards;
    this.light.visible = cards.length > 0;
  }

  private async arrange() {
    const row = rowOf(this.cards.length, MIDDLE.x, WIDEST);
    await Promise.all(
      this.cards.map((card, i) => {
        if (card.parent !== this.place) card.moveInto(this.place);
        const to = { x: row[i], y: MIDDLE.y, scaleX: 1, scaleY: 1, rotation: 0 };
        return moved(card, to, FLIGHT, { ease: 'backOut', delay: i * APART });
      }),
    );
  }
}
