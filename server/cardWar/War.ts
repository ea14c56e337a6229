import {
  amongThese,
  DECIDING_ROUND,
  EffectType,
  energyOf,
  THROWN,
  type WarTurn,
} from '../../src/core/rules/cardWar';
import type { Granted, PushPath } from '../../src/net/protocol';
import { Refusal } from '../socket/Refusal';
import { costOf, isMagic, wordsOf } from './cards';
import { playMagic } from './magic';
import { WAR } from './settings';

/** Hears what happens in a war: a player at home, or the robot. */
export type Hear = <P extends PushPath>(path: P, payload: Granted<P>) => void;

/** One of the two fighters. */
export interface Side {
  readonly id: number;
  deck: number[];
  hand: number[];
  blood: number;
  energy: number;
  /** Attacks cost twice as much in this round. */
  isDoubled: boolean;
  /** The cards with which this side attacks in this round. */
  played: number[];
  /** How many words the opponent's cards ask. */
  asked: number;
  /** The opponent's cards with their words. */
  attack?: Granted<'CardGame.Out'>;
  /** Answers to all words of this war. */
  answered: { right: number; wrong: number };
  /** What this side has done in the phase that runs. */
  isReady: boolean;
  /** Turns that passed without a sign. */
  missed: number;
  hear: Hear;
}

type Phase = WarTurn | 'over';

export const newSide = (id: number, deck: number[], hear: Hear): Side => ({
  id,
  hear: counted(hear),
  deck: deck.slice(WAR.dealt),
  hand: deck.slice(0, WAR.dealt),
  blood: WAR.blood,
  energy: energyOf(1),
  isDoubled: false,
  played: [],
  asked: 0,
  isReady: false,
  missed: 0,
  answered: { right: 0, wrong: 0 },
});

/** A player who comes back after a lost line is told again what they may have heard, and knows it by its number. */
function counted(hear: Hear): Hear {
  let Step = 0;
  return (path, payload) =>
    hear(path, { ...payload, Data: { ...(payload as { Data: object }).Data, Step: ++Step } });
}

/** A card war between two sides. It knows no clock and no line: its callers tell it what was done. */
export class War {
  phase: Phase = 'discard';
  round = 1;
  /** Whose magic turn it is. */
  turn?: Side;

  constructor(
    readonly id: number,
    readonly sides: [Side, Side],
    private readonly ended: (winner: Side) => Map<Side, object>,
  ) {}

  other(side: Side) {
    return this.sides[side === this.sides[0] ? 1 : 0];
  }

  /** The sides that the war waits for. */
  get awaited() {
    if (this.phase === 'over') return [];
    return this.turn ? [this.turn] : this.sides.filter(({ isReady }) => !isReady);
  }

  discard(side: Side, thrown: number[]) {
    this.expect(side, 'discard');
    if (thrown.length !== THROWN) throw new Refusal('请选择两张牌');
    side.hand = without(side.hand, thrown);
    this.done(side, () => this.openPlay());
  }

  /** No cards let the round pass. */
  play(side: Side, cards: number[]) {
    this.expect(side, 'play');
    if (cards.some(isMagic)) throw new Refusal('当前阶段只能出怪物卡');
    this.pay(side, cards);
    side.played = cards;
    this.done(side, () => this.ask());
  }

  /** `wrong` is the client's own word: it can't be more than was asked. */
  answer(side: Side, wrong: number) {
    this.expect(side, 'answer');
    const missed = Math.min(Math.max(wrong, 0), side.asked);
    side.answered.right += side.asked - missed;
    side.answered.wrong += missed;
    side.blood -= missed * (this.other(side).isDoubled ? 2 : 1);
    this.done(side, () => this.fight());
  }

  castMagic(side: Side, card: number) {
    this.expect(side, 'magic');
    if (!isMagic(card) || card === EffectType.Dixiao) throw new Refusal('当前阶段只能出魔法卡');
    this.pay(side, [card]);
    const MagicCards = playMagic(card, side, this.other(side));
    this.tell('CardGame.MagicOut', { Data: { MagicCards } });
  }

  /** Both have a magic turn, one after the other; then come the monsters. */
  endMagic(side: Side) {
    this.expect(side, 'magic');
    side.isReady = true;
    const next = this.other(side);
    if (next.isReady) return this.openPlay();
    this.turn = next;
    this.tell('CardGame.Magic', { Data: { StartAccountId: next.id } });
  }

  /** The time of a side is over. A player who doesn't even come back for the next turn has left. */
  letPass(side: Side) {
    const missed = side.missed + 1;
    if (missed >= WAR.missed) return this.leave(side);
    if (this.phase === 'discard') this.discard(side, side.hand.slice(0, THROWN));
    else if (this.phase === 'play') this.play(side, []);
    else if (this.phase === 'answer') this.answer(side, side.asked);
    else if (this.phase === 'magic') this.endMagic(side);
    side.missed = missed;
  }

  /** Tells a player who comes back what both have lost, the round as it is now, and what there is to do in it. */
  tellStanding(side: Side) {
    if (this.phase === 'discard') return;
    const { hand, energy, deck, isReady, attack } = side;
    const isAttacked = this.phase === 'answer' && !isReady;
    // As long as there is nothing to play, the other side is waited for.
    const waits = isReady || isAttacked;
    side.hear('CardGame.NextRound', {
      Data: {
        LastBloods: this.bloods,
        Cards: [],
        HandCards: hand,
        LastCardNum: deck.length,
        StartAccountId: this.turn?.id ?? (waits ? this.other(side).id : 0),
        Standing: { Round: this.round, Cost: energy },
      },
    });
    if (isAttacked && attack) side.hear('CardGame.Out', attack);
  }

  /** A player who leaves has lost. */
  leave(side: Side) {
    if (this.phase === 'over') return;
    side.blood = 0;
    this.end(this.other(side), true);
  }

  private expect(side: Side, phase: Phase) {
    if (this.phase !== phase || !this.awaited.includes(side)) throw new Refusal('还没有轮到你哦');
    side.missed = 0;
  }

  private pay(side: Side, cards: number[]) {
    const hand = without(side.hand, cards);
    const cost = costOf(cards);
    if (cost > side.energy) throw new Refusal('剩余能量不足');
    side.hand = hand;
    // Thrown cards come again when the rest of the deck was drawn.
    side.deck.push(...cards);
    side.energy -= cost;
  }

  private done(side: Side, goOn: () => void) {
    side.isReady = true;
    if (this.sides.every(({ isReady }) => isReady)) goOn();
  }

  private open(phase: Phase) {
    this.phase = phase;
    this.turn = undefined;
    for (const side of this.sides) side.isReady = false;
  }

  private openPlay() {
    this.open('play');
    for (const side of this.sides) side.hear('CardGame.ChooseCards', { Data: { HandCards: side.hand } });
  }

  private ask() {
    this.open('answer');
    for (const side of this.sides) {
      const CardNos = this.other(side).played;
      const Words = wordsOf(CardNos);
      side.asked = Words.Words.length;
      side.attack = { Data: { CardNos, Words } };
      side.hear('CardGame.Out', side.attack);
    }
  }

  private fight() {
    const [one, other] = this.sides;
    const lead = one.blood - other.blood;
    const isDecided = this.round >= DECIDING_ROUND && lead !== 0;
    if (Math.min(one.blood, other.blood) > 0 && !isDecided) return this.openRound();
    // The side with more left has won; when both are as badly off, the side that has asked more.
    this.end((lead || other.asked - one.asked) >= 0 ? one : other);
  }

  private openRound() {
    this.round++;
    const isMagic = this.round % WAR.magicEvery === 0;
    this.open(isMagic ? 'magic' : 'play');
    // The sides take turns at beginning.
    if (isMagic) this.turn = this.sides[(this.round / WAR.magicEvery) % 2];
    for (const side of this.sides) {
      side.energy = energyOf(this.round);
      side.isDoubled = false;
      const Cards = side.deck.splice(0, Math.min(WAR.drawn, WAR.hand - side.hand.length));
      side.hand.push(...Cards);
      side.hear('CardGame.NextRound', {
        Data: {
          LastBloods: this.bloods,
          Cards,
          HandCards: side.hand,
          LastCardNum: side.deck.length,
          StartAccountId: this.turn?.id ?? 0,
        },
      });
    }
  }

  private end(winner: Side, HasLeft = false) {
    this.open('over');
    const prizes = this.ended(winner);
    for (const side of this.sides) {
      const told = {
        LastBloods: this.bloods,
        PassFlag: side === winner ? 1 : 0,
        HasLeft,
        ...prizes.get(side),
      };
      side.hear('CardGame.End', { Data: told } as Granted<'CardGame.End'>);
    }
  }

  private get bloods() {
    return Object.fromEntries(this.sides.map(({ id, blood }) => [id, blood]));
  }

  private tell: Hear = (path, payload) => {
    for (const { hear } of this.sides) hear(path, payload);
  };
}

/** The hand after these cards were taken out, each card once for each time that it is named. */
function without(hand: number[], cards: number[]) {
  const isTaken = amongThese(cards);
  const left = hand.filter((card) => !isTaken(card));
  if (left.length + cards.length !== hand.length) throw new Refusal('你没有这张卡牌');
  return left;
}
