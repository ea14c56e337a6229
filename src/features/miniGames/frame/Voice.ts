import type { Channel } from '../../../engine/sound/channel';
import { sounds } from '../../../engine/sound/sounds';
import { clock } from '../../../engine/time/clock';
import { itemSound, type LetterVoice } from '../record/media';

const LOOKS_UP = 50;
/** On a slow line the game goes on without the word. */
const PATIENCE = 1500;

/** Says the word that is learned now. Nobody else speaks meanwhile, and effects wait for its end. */
export class Voice {
  private channel?: Channel;

  constructor(private readonly owner: object) {}

  say(item: string, voice: LetterVoice = 'Sound') {
    sounds.stopAll();
    this.channel = sounds.play(itemSound(item, voice));
  }

  /** Goes on at once when nothing is said. */
  after(goOn: () => void, waited = 0) {
    if (!this.channel?.playing || waited >= PATIENCE) return goOn();
    clock.after(LOOKS_UP, () => this.after(goOn, waited + LOOKS_UP), this.owner);
  }
}
