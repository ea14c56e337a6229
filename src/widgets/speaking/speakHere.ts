import type { GameNode } from '../../engine/node';
import { tapHere } from '../../figures/tapHere';
import { say } from '../../sound/say';

const HAND = 'speakHere';

/** A hand shows what to tap before reading aloud. It goes when the player reads. */
export function speakHere(button: GameNode) {
  hideHand(button);
  tapHere(button).name = HAND;
}

export const hideHand = (button: GameNode) => button.child(HAND)?.destroy();

/** Whoever wasn't heard is told so, and may not read yet. */
export function askLouder(button: GameNode) {
  speakHere(button);
  say('sound/aside/langdu/louder.wav', button);
}
