import { guarded } from '../../engine/errors';
import { clock, wallClock } from '../../engine/time/clock';
import { MessageManager } from '../../net/MessageManager';
import type { Messages } from '../../net/messages';
import type { DataOf } from '../../net/protocol';
import type { CardWord } from '../../net/protocol/cardGame';
import { PbServiceManager } from '../../service/PbServiceManager';
import type { CardGameManager, Who } from '../CardGameManager';
import { playable } from './handRules';
import { feel, type Spell, spellOf } from './spells';

/** What the player can do now. */
export type Turn = 'discard' | 'monsters' | 'magic';

/** What is waited for. `stuck`: no card fits, which the player has to read. */
export type Wait = 'discard' | 'play' | 'answers' | 'magic' | 'stuck';

export type Ending = DataOf<'CardGame.End'>;

/** What a war looks like. Promises are kept when the player has seen it. */
export interface Scene {
  deal(): Promise<void>;
  discard(thrown: readonly number[]): Promise<void>;
  /** It is the player's turn, also again after a magic card. */
  invite(turn: Turn): void;
  showTime(left: number, of: number): void;
  wait(what: Wait): void;
  /** The cards leave the hand for the table. */
  play(cards: readonly number[]): Promise<void>;
  attack(cards: readonly number[]): Promise<void>;
  /** `answered` hears how many were wrong, unless `stopAsking` comes before. */
  ask(words: readonly CardWord[], areMeanings: boolean, answered: (wrong: number) => void): void;
  stopAsking(): void;
  /** The first one was cancelled when there are two. */
  enchant(spells: readonly Spell[]): Promise<void>;
  fight(lost: Record<Who, number>): Promise<void>;
  beginRound(drawn: readonly number[]): Promise<void>;
  end(ending: Ending): void;
  /** The server knows nothing of this war any more. */
  vanish(): void;
}

const SECONDS: Record<Turn, number> = { discard: 15, monsters: 30, magic: 30 };
/** Of the dealt cards so many are thrown away. */
export const THROWN = 2;
const READS = 2000;

const { cardGameService } = PbServiceManager;

/** The course of a card war: the server tells what happens, the player plays their part, and the scene shows it all. */
export class WarCourse {
  turn?: Turn;
  isOver = false;
  /** Of what the server told last. */
  private step = 0;
  private hasDiscarded = false;
  /** The magic card that was played has no effect yet. */
  private isCasting = false;
  private left = 0;
  /** What the scene still has to show. */
  private ahead = 0;
  private shown = Promise.resolve();

  constructor(
    private readonly war: CardGameManager,
    private readonly scene: Scene,
  ) {}

  /** Ends when it is released. */
  begin() {
    this.hear('CardGame_ChooseCards', this.chooseCards);
    this.hear('CardGame_Out', this.attacked);
    this.hear('CardGame_NextRound', this.nextRound);
    this.hear('CardGame_Magic', this.magicTurn);
    this.hear('CardGame_MagicOut', this.enchanted);
    this.hear('CardGame_End', this.end);
    this.soon(async () => {
      await this.scene.deal();
      this.open('discard');
    });
  }

  private get id() {
    return { GameId: this.war.GameId };
  }

  // ---- the player

  discard(thrown: readonly number[]) {
    if (this.turn !== 'discard') return;
    this.close();
    this.soon(() => this.throwAway(thrown));
    this.scene.wait('discard');
    this.expect(cardGameService.ChooseCardsSyn(this, { ...this.id, CardNos: [...thrown] }));
  }

  play(cards: readonly number[]) {
    if (this.turn === 'magic' && !this.isCasting) this.cast(cards[0]);
    if (this.turn !== 'monsters') return;
    this.close();
    this.putDown(cards);
    this.scene.wait('play');
    this.expect(cardGameService.OutCardsSyn(this, { ...this.id, CardNos: [...cards] }));
  }

  /** Ends the magic turn, once. */
  skip() {
    if (this.turn !== 'magic') return;
    this.close();
    this.scene.wait('magic');
    this.expect(cardGameService.OutMagicCardSyn(this, this.id));
  }

  /** The turn goes on when the card has had its effect. */
  private cast(card: number) {
    this.isCasting = true;
    this.putDown([card]);
    this.expect(cardGameService.OutMagicCards(this, { ...this.id, CardNo: card }));
  }

  private putDown(cards: readonly number[]) {
    this.war.play(cards);
    this.soon(() => this.scene.play(cards));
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
    MessageManager.listen(event, once, this);
  }

  /** Both have thrown cards away, or had their magic turns. */
  private chooseCards({ HandCards }: DataOf<'CardGame.ChooseCards'>) {
    this.soon(async () => {
      this.close();
      // The server waits for nobody for ever.
      if (!this.hasDiscarded) await this.throwAway(this.war.handCards.slice(0, THROWN));
      this.openMonsters(HandCards);
    });
  }

  private attacked({ CardNos, Words: { Words, GameMode } }: DataOf<'CardGame.Out'>) {
    this.soon(async () => {
      this.close();
      if (this.ahead) return;
      if (!Words.length) return this.answered(0);
      await this.scene.attack(CardNos);
      if (!this.ahead) this.scene.ask(Words, GameMode === 0, (wrong) => this.answered(wrong));
    });
  }

  private nextRound({
    LastBloods,
    Cards,
    LastCardNum,
    HandCards,
    StartAccountId,
  }: DataOf<'CardGame.NextRound'>) {
    this.soon(async () => {
      this.close();
      const { war } = this;
      await this.scene.fight(war.takeBloods(LastBloods));
      war.beginRound();
      war.deck = LastCardNum;
      war.handCards.push(...Cards);
      await this.scene.beginRound(Cards);
      if (StartAccountId) this.openMagic(StartAccountId, HandCards);
      else this.openMonsters(HandCards);
    });
  }

  private magicTurn({ StartAccountId }: DataOf<'CardGame.Magic'>) {
    this.soon(() => this.openMagic(StartAccountId));
  }

  private enchanted({ MagicCards }: DataOf<'CardGame.MagicOut'>) {
    this.soon(async () => {
      const spells = MagicCards.map((card) => spellOf(this.war, card));
      const [spell] = spells;
      // What was cancelled changes nothing, only the shield is gone.
      for (const felt of spells.length > 1 ? spells.slice(1) : spells) feel(this.war, felt);
      await this.scene.enchant(spells);
      if (spell.by === 'self' && this.turn === 'magic') this.goOnCasting();
    });
  }

  /** Nothing else goes on from now. A fight that is seen now comes to its end first. */
  private end(ending: Ending) {
    if (this.isOver) return;
    this.isOver = true;
    this.close();
    this.soon(async () => {
      await this.scene.fight(this.war.takeBloods(ending.LastBloods));
      this.scene.end(ending);
    });
  }

  // ---- turns

  private openMonsters(hand?: readonly number[]) {
    this.close();
    this.setHand(hand);
    const { handCards, Cost } = this.war;
    if (playable(handCards, 'monsters', Cost).length) this.open('monsters');
    else this.passOver(() => this.expect(cardGameService.OutCardsSyn(this, { ...this.id, CardNos: [] })));
  }

  private openMagic(accountId: number, hand?: readonly number[]) {
    this.close();
    this.setHand(hand);
    if (this.war.whoIs(accountId) === 'other') return this.scene.wait('magic');
    const { handCards, Cost } = this.war;
    if (playable(handCards, 'magic', Cost).length) return this.open('magic');
    this.passOver(() => this.expect(cardGameService.OutMagicCardSyn(this, this.id)));
  }

  private goOnCasting() {
    this.isCasting = false;
    const { handCards, Cost } = this.war;
    if (playable(handCards, 'magic', Cost).length) this.scene.invite('magic');
    else this.skip();
  }

  /** The server has the last word on what the player holds: a play that came too late was none. */
  private setHand(told?: readonly number[]) {
    if (!told) return;
    const rest = [...told];
    const kept = this.war.handCards.filter((card) => {
      const place = rest.indexOf(card);
      if (place >= 0) rest.splice(place, 1);
      return place >= 0;
    });
    this.war.handCards = [...kept, ...rest];
  }

  private open(turn: Turn) {
    // What came meanwhile has ended it already.
    if (this.ahead) return;
    this.turn = turn;
    this.isCasting = false;
    this.scene.invite(turn);
    this.left = SECONDS[turn];
    this.scene.showTime(this.left, this.left);
    wallClock.every(1000, this.tick, this);
  }

  private passOver(pass: () => void) {
    if (this.ahead) return;
    this.scene.wait('stuck');
    clock.after(READS, pass, this);
  }

  /** The player's turn is over, however it ended. */
  private close() {
    this.turn = undefined;
    wallClock.cancelAll(this);
    clock.cancelAll(this);
    this.scene.stopAsking();
  }

  private tick() {
    this.left--;
    const { turn, war } = this;
    if (turn) this.scene.showTime(this.left, SECONDS[turn]);
    if (this.left > 0) return;
    if (turn === 'discard') this.discard(war.handCards.slice(0, THROWN));
    if (turn === 'monsters') this.play(playable(war.handCards, 'monsters', war.Cost).slice(0, 1));
    if (turn === 'magic') this.skip();
  }

  private answered(wrong: number) {
    this.scene.wait('answers');
    this.expect(cardGameService.BloodSyn(this, { ...this.id, BloodChange: -wrong }));
  }

  /** One thing after the other: news can come faster than it is shown. */
  private soon(show: () => Promise<void> | void) {
    this.ahead++;
    const next = () => {
      this.ahead--;
      return show();
    };
    const fail = (error: unknown) =>
      guarded(() => {
        throw error;
      });
    this.shown = this.shown.then(next).catch(fail);
  }

  private async expect(move: Promise<unknown>) {
    if ((await move) || this.isOver) return;
    // Refused: it came too late, and what comes next is on its way. Or there is nothing left to wait for.
    const isThere = await cardGameService.StartSyn(this, this.id);
    if (!isThere && !this.isOver) this.scene.vanish();
  }
}

type News = Extract<
  keyof Messages,
  `CardGame_${'ChooseCards' | 'Out' | 'NextRound' | 'Magic' | 'MagicOut' | 'End'}`
>;
