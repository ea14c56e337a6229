import { EffectType } from '../../src/core/rules/cardWar';
import { random, shuffle } from '../../src/engine/random';
import { cardOf, isMagic } from './cards';
import { ROBOT_SKILL, WAR } from './settings';
import type { Side, War } from './War';

/** Thinks for a side: sensibly, but not always at its best, so that a child wins more often than not. */
export class Robot {
  constructor(private readonly skill = ROBOT_SKILL) {}

  /** Does what the war waits for. */
  act(war: War, side: Side) {
    if (war.phase === 'discard') war.discard(side, this.worst(side));
    else if (war.phase === 'play') war.play(side, this.attack(side));
    else if (war.phase === 'answer') war.answer(side, this.mistakes(side.asked, war.other(side)));
    else if (war.phase === 'magic') this.conjure(war, side);
  }

  /** The card that the robot misses least: it keeps those that it can afford soon. */
  private worst({ hand }: Side) {
    return hand.toSorted((a, b) => cardOf(b).Cost - cardOf(a).Cost).slice(0, 2);
  }

  private attack({ hand, energy }: Side) {
    const cards = shuffle(hand.filter((card) => !isMagic(card)));
    // Dear cards ask more words for what they cost.
    if (random() < this.skill.careful) cards.sort((a, b) => cardOf(b).Cost - cardOf(a).Cost);
    const played: number[] = [];
    let left = energy;
    for (const card of cards) {
      const { Cost } = cardOf(card);
      if (Cost > left) continue;
      left -= Cost;
      played.push(card);
    }
    return played;
  }

  /** Soon about as many mistakes as the opponent makes, so that nobody trains in vain, and nobody without trouble. */
  private mistakes(asked: number, { answered: { right, wrong } }: Side) {
    const { knows, patience, atBest } = this.skill;
    const share = Math.min((right + knows * patience) / (right + wrong + patience), atBest);
    return Array.from({ length: asked }, random).filter((luck) => luck > share).length;
  }

  /** Plays one card, if any is worth its energy: the robot still has to attack. An unhurt robot needs no cure. */
  private conjure(war: War, side: Side) {
    const useless: number[] = [EffectType.Dixiao, ...(side.blood < WAR.blood ? [] : [EffectType.Huifu])];
    const cards = side.hand.filter(
      (card) => isMagic(card) && !useless.includes(card) && cardOf(card).Cost <= side.energy / 2,
    );
    const [card] = shuffle(cards);
    if (card && random() < this.skill.careful) war.castMagic(side, card);
    war.endMagic(side);
  }
}
