/*
 * Plays a sound by its path through the engine's `sounds`.
 */
import { sounds } from '../engine/sound/sounds';

export const SoundUtil = {
  playLocalSound(path: string) {
    sounds.play(path);
  },
};
