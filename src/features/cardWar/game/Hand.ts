import { Tool } from '../../../app/Tool';
import { assign } from '../../../engine/assign';
import { Image } from '../../../engine/image';
import type { GameNode } from '../../../engine/node';
import { tappedOnce } from '../../../engine/pointer';
import { tween } from '../../../engine/time/tween';
import { COLOR } from '../../../kit/style';
import { costOf } from '../CardGameManager';
import { CardView } from '../cards/CardView';
import { isOfKind, type Kind, refusalToSelect, rowOf } from './handRules';

/** Above the lower edge, which is 0. */
const LINE = -106;
const RAISED = -40;
const LOWERED = 34;
const MIDDLE = 626;
const WIDEST = 900;
/** Each card leans a little more than the one before. */
const LEAN = 1.5;
const SETTLES = 250;
/** The tint of a card that costs more than there is energy. */
const DEAR = '#ffb0a0';

const LOCK = { name: 'lock', skin: 'img/cardWar/lock.png', mouseEnabled: false };

/** The player's own cards. */
export class Hand {
  cards: CardView[] = [];
  /** In the order in which they were tapped. */
  selected: CardView[] = [];
  /** The kind of cards that can be selected now; nothing while the player waits. */
  private kind?: Kind;
  private energy = 0;

  constructor(
    private readonly place: GameNode,
    private readonly changed: () => void,
  ) {}

  get chosen() {
    return this.selected.map(({ cardNO }) => cardNO);
  }

  /**
   * Shows these cards. Cards that come from elsewhere are taken over from there. Gives the cards that are left over.
   */
  follow(numbers: readonly number[], coming: readonly CardView[] = []): CardView[] {
    // The selected cards go first: they are meant when there are two of a kind.
    const rest = [...this.cards.filter((card) => !this.selected.includes(card)), ...this.selected, ...coming];
    const take = (number: number) => {
      const place = rest.findIndex(({ cardNO }) => cardNO === number);
      return place < 0 ? assign(new CardView(number), { x: MIDDLE, scale: 0.2 }) : rest.splice(place, 1)[0];
    };
    this.cards = numbers.map(take);
    for (const card of this.cards) if (card.parent !== this.place) this.takeOver(card);
    this.selected = [];
    this.arrange();
    return rest;
  }

  /**
   * From now on only cards of this kind can be selected; none while the player waits. Cards that this energy pays for
   * rise.
   */
  allow(kind?: Kind, energy = 0) {
    this.kind = kind;
    this.energy = energy;
    this.selected = [];
    this.arrange();
  }

  private takeOver(card: CardView) {
    if (card.parent) card.moveInto(this.place);
    else this.place.addChild(card);
    card.select(false);
    card.on('click', this.tap, this, card);
  }

  private tap(card: CardView) {
    const { kind, selected } = this;
    if (!kind || !this.cards.includes(card)) return;
    if (selected.includes(card)) this.selected = selected.filter((other) => other !== card);
    else {
      const refusal = refusalToSelect(card.cardNO, kind, !selected.length);
      if (refusal) return Tool.tip(refusal);
      this.selected = [...selected, card];
    }
    tappedOnce();
    this.arrange(100);
    this.changed();
  }

  private arrange(ms = SETTLES) {
    const { cards, kind, energy } = this;
    // Each card lies over the next one, so that its cost can be read.
    for (const card of cards.toReversed()) card.toTop();
    const row = rowOf(cards.length, MIDDLE, WIDEST);
    for (const [i, card] of cards.entries()) {
      const isSelected = this.selected.includes(card);
      const isLocked = !!kind && !isOfKind(card.cardNO, kind);
      const isDear = !!kind && costOf(card.cardNO) > energy;
      const side = i - (cards.length - 1) / 2;
      const y = LINE + side * side * 1.6 + (isSelected ? RAISED : kind && !isLocked && !isDear ? 0 : LOWERED);
      card.select(isSelected);
      showLock(card, isLocked);
      card.consumeTxt.color = isDear ? DEAR : COLOR.white;
      tween(card, { x: row[i], y, rotation: side * LEAN, scaleX: 1, scaleY: 1 }, ms, { ease: 'cubicOut' });
    }
  }
}

function showLock(card: CardView, isLocked: boolean) {
  const lock = card.child('lock');
  if (lock) lock.visible = isLocked;
  else if (isLocked) card.addChild(assign(new Image(), LOCK));
}
