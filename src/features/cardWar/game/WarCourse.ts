import { GameData } from '../../../core/GameData';
import { patienceFor, ROBOT, THROWN, WAR_SECONDS, type WarTurn } from '../../../core/rules/cardWar';
import { clock } from '../../../engine/time/clock';
import { MessageManager } from '../../../net/MessageManager';
import type { Messages } from '../../../net/messages';
import type { DataOf } from '../../../net/protocol';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { CardGameManager } from '../CardGameManager';
import { playable, wordsAsked } from './handRules';
import { Queue } from './Queue';
import type { Ending, Scene, Turn } from './Scene';
import { feel, spellOf } from './spells';
import { TurnClock } from './TurnClock';

const READS = 2000;

const { cardGameService } = PbServiceManager;

/** The course of a card war: the server tells what happens, the player plays their part, and the scene shows it all. */
export class WarCourse {
  turn?: Turn;
  isOver = false;
  /** The number of the last news from the server. */
  private step = 0;
  private hasDiscarded = false;
  /** The magic card that was played has no effect yet. */
  private isCasting = false;
  /** How many words the opponent is asked. */
  private asked = 0;
  private readonly news = new Queue();
  private readonly turnClock = new TurnClock(
    this,
    (left, of) => this.scene.showTime(left, of),
    () => this.playForPlayer(),
  );

  constructor(
    private readonly war: CardGameManager,
    private readonly scene: Scene,
  ) {}

  /** The course ends when it is released. */
  begin() {
    this.hear('CardGame_ChooseCards', this.chooseCards);
    this.hear('CardGame_Out', this.attacked);
    this.hear('CardGame_NextRound', this.nextRound);
    this.hear('CardGame_Magic', this.magicTurn);
    this.hear('CardGame_MagicOut', this.enchanted);
    this.hear('CardGame_End', this.end);
    if (this.war.goesOn) return this.comeBack();
    this.news.add(async () => {
      await this.scene.deal();
      this.open('discard');
    });
  }

  /** Only now that everything is heard, the server is asked how the war stands. */
  private comeBack() {
    this.news.add(() => this.throwAway([]));
    this.scene.wait('play');
    this.findOut();
  }

  private get id() {
    return { GameId: this.war.GameId };
  }

  // ---- the player

  discard(thrown: readonly number[]) {
    if (this.turn !== 'discard') return;
    this.close();
    this.news.add(() => this.throwAway(thrown));
    this.wait('discard');
    this.expect(cardGameService.ChooseCardsSyn(this, { ...this.id, CardNos: [...thrown] }));
  }

  play(cards: readonly number[]) {
    if (this.turn === 'magic' && !this.isCasting) this.cast(cards[0]);
    if (this.turn !== 'monsters') return;
    this.close();
    this.putDown(cards);
    this.asked = wordsAsked(cards);
    this.wait('play');
    this.expect(cardGameService.OutCardsSyn(this, { ...this.id, CardNos: [...cards] }));
  }

  /** Ends the magic turn, once. */
  skip() {
    if (this.turn !== 'magic') return;
    this.close();
    this.wait('magic');
    this.expect(cardGameService.OutMagicCardSyn(this, this.id));
  }

  /** The turn goes on when the card has had its effect. */
  private async cast(card: number) {
    this.isCasting = true;
    this.putDown([card]);
    const isCast = await this.expect(cardGameService.OutMagicCards(this, { ...this.id, CardNo: card }));
    if (!isCast && this.turn === 'magic') this.goOnCasting();
  }

  private putDown(cards: readonly number[]) {
    this.war.play(cards);
    this.news.add(() => this.scene.play(cards));
  }

  private throwAway(thrown: readonly number[]) {
    this.hasDiscarded = true;
    this.war.lose(thrown);
    return this.scene.discard(thrown);
  }

  // ---- the server

  private hear<Event extends News>(event: Event, play: (news: Messages[Event]) => void) {
    const once = (news: Messages[Event]) => {
      const { Step = this.step + 1 } = news;
      if (Step <= this.step) return;
      this.step = Step;
      play.call(this, news);
    };
    MessageManager.addMessage(event, this, once);
  }

  /** Both have thrown cards away, or had their magic turns. */
  private chooseCards({ HandCards }: DataOf<'CardGame.ChooseCards'>) {
    this.news.add(async () => {
      this.close();
      // The server waits for nobody for ever.
      if (!this.hasDiscarded) await this.throwAway(this.war.handCards.slice(0, THROWN));
      this.openMonsters(HandCards);
    });
  }

  private attacked({ CardNos, Words: { Words, GameMode } }: DataOf<'CardGame.Out'>) {
    this.news.add(async () => {
      this.close();
      if (this.news.isBehind) return;
      if (!Words.length) return this.answered(0);
      await this.scene.attack(CardNos);
      if (!this.news.isBehind) this.scene.ask(Words, GameMode === 0, (wrong) => this.answered(wrong));
    });
  }

  private nextRound({
    LastBloods,
    Cards,
    LastCardNum,
    HandCards,
    StartAccountId,
    Standing,
  }: DataOf<'CardGame.NextRound'>) {
    this.news.add(async () => {
      this.close();
      const { war } = this;
      await this.scene.fight(war.takeBloods(LastBloods));
      war.beginRound(Standing);
      war.deck = LastCardNum;
      war.handCards.push(...Cards);
      await this.scene.beginRound(Cards);
      if (StartAccountId) this.openMagic(StartAccountId, HandCards);
      else this.openMonsters(HandCards);
    });
  }

  private magicTurn({ StartAccountId }: DataOf<'CardGame.Magic'>) {
    this.news.add(() => this.openMagic(StartAccountId));
  }

  private enchanted({ MagicCards }: DataOf<'CardGame.MagicOut'>) {
    this.news.add(async () => {
      const spells = MagicCards.map((card) => spellOf(this.war, card));
      const [spell] = spells;
      // A cancelled spell changes nothing, only the shield is gone.
      for (const felt of spells.length > 1 ? spells.slice(1) : spells) feel(this.war, felt);
      await this.scene.enchant(spells);
      if (spell.by === 'other') this.wait('magic');
      else if (this.turn === 'magic') this.goOnCasting();
    });
  }

  /** Nothing else goes on from now. A fight that is seen now comes to its end first. */
  private end(ending: Ending) {
    if (this.isOver) return;
    this.isOver = true;
    this.close();
    this.news.add(async () => {
      await this.scene.fight(this.war.takeBloods(ending.LastBloods));
      this.scene.end(ending);
    });
  }

  // ---- turns

  private openMonsters(hand?: readonly number[]) {
    this.close();
    this.war.hold(hand);
    const { handCards, Cost } = this.war;
    if (playable(handCards, 'monsters', Cost).length) this.open('monsters');
    else this.passOver('play', () => cardGameService.OutCardsSyn(this, { ...this.id, CardNos: [] }));
  }

  private openMagic(accountId: number, hand?: readonly number[]) {
    this.close();
    this.war.hold(hand);
    if (this.war.whoIs(accountId) === 'other') return this.wait('magic');
    const { handCards, Cost } = this.war;
    if (playable(handCards, 'magic', Cost).length) return this.open('magic');
    this.passOver('magic', () => cardGameService.OutMagicCardSyn(this, this.id));
  }

  private goOnCasting() {
    this.isCasting = false;
    const { handCards, Cost } = this.war;
    if (playable(handCards, 'magic', Cost).length) this.scene.invite('magic');
    else this.skip();
  }

  private open(turn: Turn) {
    // News that came meanwhile have ended the turn already.
    if (this.news.isBehind) return;
    this.turn = turn;
    this.isCasting = false;
    this.scene.invite(turn);
    this.turnClock.start(WAR_SECONDS[turn === 'monsters' ? 'play' : turn]);
  }

  /** Also an opponent who has gone away is waited for: the player sees how long that may last. The robot is quick. */
  private wait(what: WarTurn) {
    this.scene.wait(what);
    if (this.war.other.AccountId !== ROBOT) this.turnClock.start(patienceFor(what, this.asked));
  }

  /** The player reads why, and then whom they wait for. */
  private passOver(next: WarTurn, pass: () => Promise<unknown>) {
    if (this.news.isBehind) return;
    this.scene.wait('stuck');
    const goOn = () => {
      this.asked = 0;
      this.wait(next);
      this.expect(pass());
    };
    clock.after(READS, goOn, this);
  }

  /** The player's turn is over, however it ended. */
  private close() {
    this.turn = undefined;
    this.turnClock.stop();
    clock.cancelAll(this);
    this.scene.stopAsking();
  }

  /** A player who is too late throws the first cards away, or plays the first one that fits. */
  private playForPlayer() {
    const { turn, war } = this;
    if (turn === 'discard') this.discard(war.handCards.slice(0, THROWN));
    if (turn === 'monsters') this.play(playable(war.handCards, 'monsters', war.Cost).slice(0, 1));
    if (turn === 'magic') this.skip();
  }

  private answered(wrong: number) {
    this.wait('answer');
    this.expect(cardGameService.BloodSyn(this, { ...this.id, BloodChange: -wrong }));
  }

  /** False when the server refused it. */
  private async expect(move: Promise<unknown>) {
    if (await move) return true;
    // The move came too late, and what comes next is on its way. Or there is nothing left to wait for.
    await this.findOut();
    return false;
  }

  /**
   * Asks whether the war still goes on. A player who has lost the line gets a new one only by asking, and with it all
   * news.
   */
  async findOut() {
    // A player who has logged in elsewhere reads that, and nothing else.
    if (this.isOver || GameData.offLineRes) return;
    if (!(await cardGameService.StartSyn(this, this.id)) && !this.isOver) this.scene.vanish();
  }
}

type News = Extract<
  keyof Messages,
  `CardGame_${'ChooseCards' | 'Out' | 'NextRound' | 'Magic' | 'MagicOut' | 'End'}`
>;
