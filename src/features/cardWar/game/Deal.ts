import { GameDataController } from '../../../core/controller/GameDataController';
import { amongThese, rarityOrder, THROWN } from '../../../core/rules/cardWar';
import { assign } from '../../../engine/assign';
import { Image } from '../../../engine/image';
import { tappedOnce } from '../../../engine/pointer';
import { moved, passed } from '../../../engine/time/awaited';
import { SoundUtil } from '../../../sound/SoundUtil';
import { CardView } from '../cards/CardView';
import type { CardWarGameViewUI } from './CardWarGameViewUI';
import type { FirstSteps } from './FirstSteps';

/** Where the middles of the dealt cards lie. */
const ROW = [214, 432, 650, 868, 1086];
const [Y, MIDDLE] = [413, 650];
/** They are larger than those in the hand. */
const LARGE = 1.35;
const GROWS = 500;
const APART = 250;

type View = Pick<CardWarGameViewUI, 'dealtBox' | 'cardTipTxt' | 'sureCardBtn' | 'sureTxt' | 'cardBox'>;

/** Five cards are dealt. Two of them the player throws away. */
export class Deal {
  private cards: CardView[] = [];

  constructor(
    private readonly view: View,
    private readonly steps: FirstSteps,
  ) {}

  /** The cards come out of the middle, one after the other. */
  async show(numbers: readonly number[]) {
    const { dealtBox, cardBox } = this.view;
    this.offer(false);
    cardBox.visible = true;
    SoundUtil.playLocalSound('sound/cardwar/sendCard.wav');
    this.cards = numbers.map((number, i) => {
      const card = dealtBox.addChild(new CardView(number));
      // In place of the frame of chosen cards: these cards go.
      card.aniBox.addChild(
        assign(new Image(), { skin: 'img/cardWar/game/thrown.png', anchorX: 0.5, anchorY: 0.5 }),
      );
      card.aniBox.toTop();
      card.on('click', this.tap, this, card);
      return assign(card, { x: MIDDLE, y: Y, scale: 0.1, visible: i === 0 });
    });
    await Promise.all(this.cards.map((card, i) => this.grow(card, i)));
  }

  private async grow(card: CardView, place: number) {
    await passed(place * APART, card);
    card.visible = true;
    await moved(card, { x: ROW[place], scaleX: LARGE, scaleY: LARGE }, GROWS, { ease: 'backOut' });
  }

  /** The player chooses now. */
  offer(isOpen = true) {
    const { cardTipTxt, sureCardBtn } = this.view;
    cardTipTxt.visible = sureCardBtn.visible = isOpen;
    this.count();
    if (isOpen) this.steps.begin('discard', this.leastRare);
  }

  private tap(card: CardView) {
    if (!this.view.sureCardBtn.visible || !this.cards.includes(card)) return;
    tappedOnce();
    card.select(!card.selected);
    this.count();
    this.steps.point(this.thrown.length < THROWN ? this.leastRare : this.view.sureCardBtn);
  }

  /** The card that a player is shown to throw away. */
  private get leastRare() {
    const orderOf = ({ cardNO }: CardView) => {
      const card = GameDataController.getCardMsgById(cardNO);
      return card ? rarityOrder(card) : 0;
    };
    return this.cards.filter(({ selected }) => !selected).sort((a, b) => orderOf(a) - orderOf(b))[0];
  }

  get thrown() {
    return this.cards.flatMap(({ selected, cardNO }) => (selected ? cardNO : []));
  }

  private count() {
    const { length } = this.thrown;
    this.view.sureCardBtn.gray = length !== THROWN;
    this.view.sureTxt.text = `弃牌 ${length}/${THROWN}`;
  }

  /** Throws these cards away, and moves the others together. Gives those others, for the hand. */
  async throwAway(thrown: readonly number[]) {
    this.offer(false);
    const isThrown = amongThese(thrown);
    // The chosen cards come first: they are meant when there are two of a kind.
    const inOrder = [...this.cards].sort((a, b) => Number(b.selected) - Number(a.selected));
    const gone = inOrder.filter(({ cardNO }) => isThrown(cardNO));
    const kept = this.cards.filter((card) => !gone.includes(card));
    this.cards = [];
    for (const card of gone) card.select(true);
    for (const card of kept) card.select(false);
    await Promise.all(
      gone.map((card) =>
        moved(card, { scaleX: 0, scaleY: 0, rotation: 90, y: Y + 160 }, 500, { ease: 'backIn' }),
      ),
    );
    for (const card of gone) card.destroy();
    await Promise.all(kept.map((card, i) => moved(card, { x: ROW[i + 1] }, 300, { ease: 'cubicOut' })));
    for (const { aniBox } of kept) {
      aniBox.destroyChildren();
      aniBox.toBottom();
    }
    this.view.cardBox.visible = false;
    return kept;
  }
}
