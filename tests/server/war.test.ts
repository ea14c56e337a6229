/*
 * Plays whole card wars in memory, with seeded chance, and checks their rules, their balance and
 * what a win earns. `newWar` builds a war whose end is noted in `winners`. The balance tests let
 * two robots act on it until somebody has won, while the rule tests share `war`, `one` and
 * `other`, which `deal` sets anew before each test. The last test needs no war and asks `reward`
 * directly, on a clock of its own.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { costOf, deckOf } from '../../server/cardWar/cards';
import { reward } from '../../server/cardWar/fighters';
import { Robot } from '../../server/cardWar/Robot';
import { PAID_WARS, PRIZES, WAR, WINS_OVER_ONE } from '../../server/cardWar/settings';
import { type Hear, newSide, type Side, War } from '../../server/cardWar/War';
import { newPlayer } from '../../server/player/Player';
import { DAY_MS } from '../../server/rules/day';
import { Refusal } from '../../server/socket/Refusal';
import { Session } from '../../server/socket/Session';
import { EffectType } from '../../src/core/rules/cardWar';
import { setRandom } from '../../src/engine/random';
import { chance } from '../support/chance';

afterEach(() => setRandom());

function newWar(seed: number, hear: Hear = () => {}) {
  // Chance is seeded before the sides and the war are built, so that what is drawn while building
  // them depends on the seed too.
  setRandom(chance(seed));
  const sides = [1, 2].map((id) => newSide(id, deckOf([]), hear)) as [Side, Side];
  const winners: number[] = [];
  const ended = (winner: Side) => {
    winners.push(winner.id);
    return new Map();
  };
  return { war: new War(1, sides, ended), sides, winners };
}

/** A child plays about as the robot does, but knows so many words, whoever the opponent is. */
function train(seed: number, knows: number) {
  const { war, winners } = newWar(seed);
  const robot = new Robot();
  const child = new Robot({ knows, careful: 0.5, patience: 1e9, atBest: 1 });
  // The limit of 1000 turns keeps a war that nobody wins from running on without end. `winners` is
  // then empty, and the game counts as lost for the child.
  for (let turn = 0; !winners.length && turn < 1000; turn++)
    for (const side of war.awaited) (side.id === 1 ? child : robot).act(war, side);
  return { isWon: winners[0] === 1, rounds: war.round };
}

/** In so many of 400 games. */
function shareOf(knows: number, fits: (game: ReturnType<typeof train>) => boolean) {
  // The seeds are 0, 7919, 15838 and so on, the same for whatever `knows` is asked about, so a
  // share changes only when the rules or the robot do.
  const games = Array.from({ length: 400 }, (_, i) => train(7919 * i, knows));
  return games.filter(fits).length / games.length;
}

it('the robot wins a third to a half of its games against a child who knows four words of five', () => {
  const lost = shareOf(0.8, ({ isWon }) => !isWon);
  // The last entry is compared with itself and cannot fail. It is there so that a failure shows
  // the measured share beside the two broken bounds.
  expect([lost > 0.33, lost < 0.5, lost]).toEqual([true, true, lost]);
});

it('training is soon over, also for who knows all words, and not hopeless for who knows half of them', () => {
  // Less than 0.05 of 400 games means that at most 19 may last longer than ten rounds.
  for (const knows of [0.6, 0.8, 1]) expect(shareOf(knows, ({ rounds }) => rounds > 10)).toBeLessThan(0.05);
  expect(shareOf(0.5, ({ isWon }) => isWon)).toBeGreaterThan(0.25);
  expect(shareOf(1, ({ isWon }) => isWon)).toBe(1);
});

it('who owns only dear cards still attacks in the first round, whatever was thrown away', () => {
  const dear = Array.from({ length: 30 }, (_, i) => 102_001 + i);
  const third = (seed: number) => {
    setRandom(chance(seed));
    const hand = deckOf(dear).slice(0, WAR.dealt);
    // Two cards are thrown away before play, as in `deal`. Even if those are the two cheapest, the
    // third cheapest is left, and it has to cost 1 for each of the 50 seeds.
    const [, , kept] = hand.filter((card) => card > 1000).sort((a, b) => costOf([a]) - costOf([b]));
    return costOf([kept]);
  };
  expect(new Set(Array.from({ length: 50 }, (_, i) => third(i)))).toEqual(new Set([1]));
});

const EASY = 101_001;
let war: War;
let one: Side;
let other: Side;

/** Both have thrown cards away, and hold these. */
function deal(hand: number[], hand2: number[] = []) {
  ({
    war,
    sides: [one, other],
  } = newWar(3));
  // The first two dealt cards go, which brings the war to the point where cards may be played.
  // Only then are the hands replaced by known ones.
  for (const side of [one, other]) war.discard(side, side.hand.slice(0, 2));
  one.hand = [...hand];
  other.hand = [...hand2];
}

beforeEach(() => deal([EASY, 101_002, 101_004], [EASY]));

it.each([
  ['cards that cost more than there is energy', [101_004]],
  ['cards that the player does not hold', [102_001]],
  ['one card twice', [EASY, EASY]],
  ['a card that nobody knows', [7]],
])('refuses %s, and nothing is lost', (_, cards) => {
  one.energy = 2;
  // A refused play must leave both the three cards and the energy of 2 as they were, and must not
  // use up the move: the cheap card is accepted right after it. A second play in the same round
  // then throws.
  expect(() => war.play(one, cards)).toThrow(Refusal);
  expect([one.hand.length, one.energy]).toEqual([3, 2]);
  war.play(one, [EASY]);
  expect(() => war.play(one, [101_002])).toThrow();
});

it('a wrong answer costs one, two against doubled attacks, and never more than the three that were asked', () => {
  war.play(one, [EASY]);
  war.play(other, []);
  one.isDoubled = true;
  war.answer(one, 5);
  war.answer(other, 5);
  // Five wrong answers count as three, and doubled they cost `other` 6. `one` gives the same
  // answer but loses nothing in this round, in which `other` has played no cards.
  expect([one.blood, other.blood, war.round]).toEqual([WAR.blood, WAR.blood - 6, 2]);
});

it('a shield cancels the magic card that is played against its holder', () => {
  war.play(one, []);
  war.play(other, []);
  war.answer(one, 0);
  war.answer(other, 0);
  // The war decides who casts first, so the roles are taken from `turn` and not from a fixed side.
  const caster = war.turn as Side;
  const holder = war.other(caster);
  caster.hand = [EffectType.Huifu, EffectType.Huifu];
  holder.hand = [EffectType.Dixiao];
  war.castMagic(caster, EffectType.Huifu);
  // The shield is used up by the first card, so the blood stays the same. The second, equal card
  // meets no shield and heals 1.
  expect([caster.blood, holder.hand]).toEqual([WAR.blood, []]);
  war.castMagic(caster, EffectType.Huifu);
  expect(caster.blood).toBe(WAR.blood + 1);
  war.endMagic(caster);
  war.endMagic(holder);
  expect(war.phase).toBe('play');
});

it.each(['match', 'training'] as const)(
  'who wins every %s over the same opponent is paid for so many a day, and rises by as many',
  (kind) => {
    let now = 0;
    const account = { player: newPlayer('', now) } as Session['account'];
    const session = new Session(
      account,
      () => {},
      () => now,
      '',
      '',
    );
    const win = (opponent = 1) => {
      now += WAR.quickest;
      return reward(session, kind, true, { round: 2, known: 0, opponent }).Awards;
    };
    const { coins, score } = PRIZES[kind].won;
    const awards = Array.from({ length: PAID_WARS + 1 }, () => win());
    // Coins stop after `PAID_WARS` wins and the score after `WINS_OVER_ONE`. Both expected lists
    // must be as long as the awards, so this test holds only while the two settings are equal.
    expect(awards.map(({ Coin }) => Coin)).toEqual([...Array(PAID_WARS).fill(coins), 0]);
    expect(awards.map(({ Score }) => Score)).toEqual([...Array(WINS_OVER_ONE).fill(score), 0]);
    // The score is counted for each opponent, so a win over another one scores again, but the
    // coins of the day are already spent. A day later both are paid again.
    expect(win(2)).toEqual({ Score: score, Coin: 0 });
    now += DAY_MS;
    expect(win()).toEqual({ Score: score, Coin: coins });
  },
);
