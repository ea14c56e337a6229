/*
 * Puts on view what `WarCourse` tells it, by passing each step to the part that shows it: the
 * deal, hand, table, fighters, quiz, sign and spells. The promises it returns hold back the next
 * news until the animations are over. It reads the war but does not change it: the course changes
 * `war` first, and `hand.follow` then finds which cards have come or gone. Card views wander
 * between deal, hand and table, and whoever lets go of one has to pass it on or destroy it.
 */
import { openScreen } from '../../../app/openScreen';
import { Tool } from '../../../app/Tool';
import { GameDataController } from '../../../core/controller/GameDataController';
import { DECIDING_ROUND } from '../../../core/rules/cardWar';
import { passed } from '../../../engine/time/awaited';
import { tween } from '../../../engine/time/tween';
import type { CardWord } from '../../../net/protocol/cardWar';
import { SoundUtil } from '../../../sound/SoundUtil';
import type { CardGameManager, Who } from '../CardGameManager';
import type { CardView } from '../cards/CardView';
import type { CardWarGameViewUI } from './CardWarGameViewUI';
import { Deal } from './Deal';
import { FirstSteps } from './FirstSteps';
import { Hand } from './Hand';
import { playable } from './handRules';
import { PetFight } from './PetFight';
import { PlayerPlate } from './PlayerPlate';
import { Quiz } from './Quiz';
import type { Ending, Scene, Turn, Wait } from './Scene';
import { SpellShow } from './SpellShow';
import { DECK, SIDES } from './sides';
import type { Spell } from './spells';
import { Table } from './Table';
import { effectOf, TurnSign } from './TurnSign';

/**
 * Milliseconds.
 */
const [A_LOOK, A_MOMENT, FADE] = [1000, 600, 300];
/** Only a question darkens the ring: cards are dealt in full light. */
const DUSK = 0.62;

const sound = (name: string) => SoundUtil.playLocalSound(`sound/cardwar/${name}.wav`);

/** The strongest cards come with a roar. */
const isStrong = (card: number) => GameDataController.getCardMsgById(card)?.Level === 'S';
/**
 * One strong card among several is enough for the roar. A card without a record counts as a normal
 * one.
 */
const soundOfCards = (cards: readonly number[]) => sound(cards.some(isStrong) ? 'bossCard' : 'normalCard');

/** Shows a card war in its ring. */
export class WarScene implements Scene {
  readonly hand: Hand;
  readonly dealt: Deal;
  private readonly steps: FirstSteps;
  private readonly table: Table;
  private readonly fighters: PetFight;
  private readonly quiz: Quiz;
  private readonly sign: TurnSign;
  private readonly spells: SpellShow;
  private readonly plates: Record<Who, PlayerPlate>;

  constructor(
    private readonly view: CardWarGameViewUI & { close(): void },
    private readonly war: CardGameManager,
  ) {
    const { selfInfoBox, otherInfoBox, playedCardBox, circleImg, handCardList, quizBox } = view;
    this.steps = new FirstSteps(view);
    this.plates = {
      self: selfInfoBox.addChild(new PlayerPlate(war.self, 'self')),
      other: otherInfoBox.addChild(new PlayerPlate(war.other, 'other')),
    };
    this.dealt = new Deal(view, this.steps);
    this.table = new Table(playedCardBox, circleImg);
    // The callback uses `this.sign`, which is made further down, so it must not run before the
    // constructor is through.
    this.hand = new Hand(handCardList, () => {
      const isChosen = this.hand.selected.length > 0;
      this.sign.explain(this.hand.chosen);
      view.outCardBtn.gray = !isChosen;
      this.steps.point(isChosen ? view.outCardBtn : undefined);
    });
    this.fighters = new PetFight(view, war, (who) => this.plates[who].showBlood());
    this.quiz = new Quiz(quizBox);
    this.sign = new TurnSign(view);
    const { table, hand, fighters } = this;
    // Spells work on the same table, hand and fighters as the scene, so cards that one of them
    // moves are seen by the other.
    this.spells = new SpellShow(view, war, { table, hand, fighters, showNumbers: () => this.showNumbers() });
    this.showNumbers();
  }

  async deal() {
    // Stays up until `discard`, so it covers the whole choice of cards to throw away.
    this.view.operateMask.visible = true;
    this.sign.announce('qishi');
    await passed(A_LOOK, this.view);
    // The cards need all the room.
    tween(this.view.fightersBox, { alpha: 0 }, FADE);
    await this.dealt.show(this.war.handCards);
  }

  async discard(thrown: readonly number[]) {
    this.steps.end();
    const kept = await this.dealt.throwAway(thrown);
    this.view.operateMask.visible = false;
    tween(this.view.fightersBox, { alpha: 1 }, FADE);
    this.view.handCardBox.visible = true;
    // The cards that were kept go on as the hand, with the same views.
    this.showHand(kept);
  }

  invite(turn: Turn) {
    this.sign.invite(turn);
    // This choice is made on the dealt cards in the middle. The hand and its buttons are not used
    // yet.
    if (turn === 'discard') return this.dealt.offer();
    // Comes before `allow` and the search below, so that both work on the cards the war holds now,
    // also after a spell has changed them.
    this.showHand();
    this.hand.allow(turn, this.war.Cost);
    this.offer(turn);
    // The first steps point at a card that can really be played: the first that fits the turn and
    // the cost.
    const [first] = playable(this.war.handCards, turn, this.war.Cost);
    this.steps.begin(
      turn,
      this.hand.cards.find(({ cardNO }) => cardNO === first),
    );
  }

  showTime(left: number, of: number) {
    this.sign.showTime(left, of);
    // Sounds at exactly zero, the last call of a count.
    if (!left) sound('timeover');
  }

  wait(what: Wait) {
    this.rest();
    this.sign.wait(what);
  }

  async play(cards: readonly number[]) {
    this.steps.end();
    this.offer();
    this.showNumbers();
    soundOfCards(cards);
    // The war has given up these cards already, so `follow` returns just their views, and they fly
    // to the table from where they are in the hand.
    await this.table.lay(this.hand.follow(this.war.handCards));
  }

  /** The cards of both players cross each other. */
  async attack(cards: readonly number[]) {
    this.rest();
    this.sign.hush();
    await passed(A_MOMENT, this.view);
    // The player's own cards leave for the opponent first, because `bring` clears the table and
    // would destroy them on the spot.
    await this.table.sweep(SIDES.other);
    soundOfCards(cards);
    await this.table.bring(cards, SIDES.other);
    await passed(A_LOOK, this.view);
    await this.table.sweep(SIDES.self);
  }

  ask(words: readonly CardWord[], areMeanings: boolean, answered: (wrong: number) => void) {
    this.view.operateMask.visible = true;
    tween(this.view.operateMask, { alpha: DUSK }, FADE);
    this.steps.begin('answer');
    // A question has its own time, and covers that of the turn.
    this.view.clockBox.visible = false;
    this.quiz.ask(words, areMeanings, (wrong) => {
      // The clock comes back before `answered`, which starts the wait for the opponent and its
      // time.
      this.view.clockBox.visible = true;
      answered(wrong);
    });
  }

  stopAsking() {
    // A quiz that is stopped does not call back, so the clock has to be shown here as well.
    this.view.clockBox.visible = true;
    this.quiz.stop();
  }

  async enchant(spells: readonly Spell[]) {
    const [cast] = spells;
    // The last spell is the one that counts: with a shield, its words and its side are shown, not
    // those of the cancelled card.
    const { by, card } = spells.at(-1) ?? cast;
    this.sign.say(by, effectOf([card]));
    await this.spells.show(spells);
  }

  async fight(lost: Record<Who, number>) {
    this.rest();
    this.sign.hush();
    // Takes away the mask that `ask` put up, which outlasts the quiz itself.
    this.view.operateMask.visible = false;
    this.table.clear();
    await this.fighters.settle(lost);
  }

  async beginRound(drawn: readonly number[]) {
    this.showNumbers();
    if (this.war.Round >= DECIDING_ROUND) Tool.tip('决胜回合！谁的体力多，谁就获胜');
    // The numbers and the tip are due even when nobody draws, the flight of cards is not.
    if (!drawn.length) return;
    sound('newCard');
    await this.table.bring(drawn, DECK);
    await passed(A_MOMENT, this.view);
    // `give` hands over the views without destroying them, and the hand takes them in as its new
    // cards.
    this.showHand(this.table.give());
  }

  async end(ending: Ending) {
    const result = await openScreen('CardGameResult', ending);
    // Without a result screen there is nothing to close later, so the war closes at once.
    if (!result) return this.view.close();
    result.closeHandler = () => this.view.close();
  }

  vanish() {
    Tool.alert('这场对战已经结束了', this.view.close, this.view);
  }

  dispose() {
    this.fighters.dispose();
  }

  /** Nothing can be played now. */
  private rest() {
    // Without a turn no card is allowed, and `offer` without one hides both buttons.
    this.hand.allow();
    this.offer();
    this.steps.end();
  }

  private offer(turn?: Turn) {
    const { outCardBtn, skipBtn } = this.view;
    outCardBtn.visible = !!turn;
    // Nothing is chosen at first. The callback of the hand lifts the gray when a card is.
    outCardBtn.gray = true;
    skipBtn.visible = turn === 'magic';
  }

  private showHand(coming: readonly CardView[] = []) {
    // What `follow` returns has left the hand and goes nowhere else from here, so it is destroyed.
    // `play` lays such cards on the table instead.
    for (const card of this.hand.follow(this.war.handCards, coming)) card.destroy();
  }

  private showNumbers() {
    const { war } = this;
    const { roundTxt, costTxt, cardNumTxt } = this.view;
    // From the deciding round on, the number gives way to its name.
    roundTxt.text = war.Round < DECIDING_ROUND ? `第${war.Round}回合` : '决胜回合';
    costTxt.text = `${war.Cost}/${war.TotalCost}`;
    cardNumTxt.text = `${war.deck}`;
  }
}
