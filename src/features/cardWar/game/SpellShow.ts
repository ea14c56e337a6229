/*
 * Plays the effect of a magic card on the table, or its cancelling by a shield. `show` leads to
 * `cancel` or to `work`, and `work` to `gain` or `lose` when cards change hands. The war must be
 * up to date before: `hand.follow` compares the hand with `war.handCards` and gives back the cards
 * that are no longer held. Steps wait for each other, since they share one table.
 */
import { EffectType } from '../../../core/rules/cardWar';
import type { GameNode } from '../../../engine/node';
import { passed } from '../../../engine/time/awaited';
import { SoundUtil } from '../../../sound/SoundUtil';
import { burst } from '../../../widgets/playing/burst';
import type { CardGameManager, Who } from '../CardGameManager';
import { BACK } from '../cards/cardFace';
import type { Hand } from './Hand';
import type { PetFight } from './PetFight';
import { DECK, SIDES } from './sides';
import type { Spell } from './spells';
import type { Table } from './Table';

const HEALED = '#66ff00';
const [A_LOOK, A_MOMENT] = [1000, 500];

/** Shows what magic cards do. The war has changed already. */
export class SpellShow {
  constructor(
    private readonly view: GameNode,
    private readonly war: CardGameManager,
    private readonly parts: { table: Table; hand: Hand; fighters: PetFight; showNumbers: () => void },
  ) {}

  /** A card that the player has cast lies on the table. One that is followed by a shield is cancelled. */
  async show([spell, shield]: readonly Spell[]) {
    const { table, showNumbers } = this.parts;
    // A card of the player's own was laid there by `WarScene.play`; only the opponent's has to be
    // brought.
    if (spell.by === 'other') await table.bring([spell.card], SIDES.other);
    await passed(A_MOMENT, this.view);
    SoundUtil.playLocalSound(`sound/cardwar/magic_${(shield ?? spell).card}.wav`);
    if (shield) await this.cancel(shield.by);
    else await this.work(spell);
    table.clear();
    showNumbers();
  }

  private async work({ card, by, moved }: Spell) {
    const { table, fighters, showNumbers } = this.parts;
    for (const played of table.cards) burst(this.view, played);
    // The numbers change with the burst, although the war changed earlier.
    showNumbers();
    if (card === EffectType.Huifu) fighters.tell(by, '+1', HEALED);
    // Without moved cards nothing flies, so the plain wait below gives time to look.
    if (moved.length) return by === 'self' ? this.gain(card, moved) : this.lose(card, moved);
    await passed(A_LOOK, this.view);
  }

  /** Out of the own deck, or the hand of the opponent. */
  private async gain(card: number, cards: readonly number[]) {
    const { table, hand } = this.parts;
    await table.bring(cards, card === EffectType.Duoka ? SIDES.other : DECK);
    await passed(A_MOMENT, this.view);
    // `give` empties the table without destroying the cards. Otherwise the `clear` at the end of
    // `show` would destroy cards that are now in the hand.
    hand.follow(this.war.handCards, table.give());
  }

  /** Cards that the opponent draws are seen from behind. */
  private async lose(card: number, cards: readonly number[]) {
    const { table, hand } = this.parts;
    // The card taken from the player is a real view that leaves the hand, so it is laid down face
    // and all.
    if (card === EffectType.Duoka) await table.lay(hand.follow(this.war.handCards));
    else
      await table.bring(
        cards.map(() => BACK),
        SIDES.other,
      );
    await passed(A_MOMENT, this.view);
    await table.sweep(SIDES.other);
  }

  private async cancel(by: Who) {
    const { table, hand } = this.parts;
    // The player's shield comes out of the hand, the opponent's has no view yet and is made at
    // their side.
    const [shield] =
      by === 'self' ? hand.follow(this.war.handCards) : table.make([EffectType.Dixiao], SIDES.other);
    await table.join(shield);
    // `join` appends, so the spell is first and the shield second.
    const [cancelled, holding] = table.cards;
    cancelled.gray = true;
    burst(this.view, holding);
    await passed(A_LOOK, this.view);
  }
}
