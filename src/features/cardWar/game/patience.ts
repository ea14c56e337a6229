import { GameDataController } from '../../../core/controller/GameDataController';
import { askedBy, CHOICES, GRACE_SECONDS, TURN_SECONDS, WORD_SECONDS } from '../../../core/rules/cardWar';
import type { Wait } from './Scene';

/** How many words these cards ask the opponent. */
export const wordsAsked = (cards: readonly number[]) =>
  cards
    .flatMap((card) => GameDataController.getCardMsgById(card) ?? [])
    .reduce((sum, card) => sum + askedBy(card), 0);

/** The seconds after which the server goes on without the opponent; 0 where there is nothing to wait for. */
export function patienceFor(what: Wait, played: readonly number[]) {
  const asked = wordsAsked(played);
  const seconds = {
    discard: TURN_SECONDS.discard,
    play: TURN_SECONDS.monsters,
    magic: TURN_SECONDS.magic,
    answers: asked && WORD_SECONDS * Math.max(asked, CHOICES),
    stuck: 0,
  }[what];
  return seconds && seconds + GRACE_SECONDS;
}
