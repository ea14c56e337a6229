import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import { screens } from '../../engine/stack';
import { tapHere } from '../../figures/tapHere';
import { isFirstTime, say } from '../../sound/say';

const HAND = 'speakHere';

/** A hand shows what to tap before reading aloud. It goes when the player reads. */
export function speakHere(button: GameNode) {
  hideHand(button);
  assign(tapHere(button), { name: HAND });
}

export const hideHand = (button: GameNode) => button.child(HAND)?.destroy();

/** Whoever wasn't heard spoke too softly or too late. The line fits both, and is spoken for children who can't read texts. */
export function askLouder(button: GameNode) {
  speakHere(button);
  say('sound/aside/langdu/louder.wav', button);
}

/** How to go on without a microphone: by more taps on it, or with what there is to see and hear, which `begin` starts. */
export function sayWayOn(line: 'tapOn' | 'look', button: GameNode, begin = () => {}) {
  const goOn = () => button.destroyed || begin();
  const tell = () => (isFirstTime(line) ? say(`sound/aside/langdu/${line}.wav`, button, goOn) : goOn());
  // The dialog about the microphone speaks first.
  const dialog = screens.find('MicrophoneDialog');
  if (dialog) dialog.once('removed', tell, button);
  else tell();
}
