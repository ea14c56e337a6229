import { wallClock } from '../time/clock';

/** One sound that is heard. */
export interface Voice {
  setVolume(volume: number): void;
  pause(): void;
  resume(): void;
  /** Nothing is told any more. */
  stop(): void;
}

/** What makes sounds heard. */
export interface Speaker {
  /** Until the player's first tap browsers keep silent; this waits for it. */
  readonly firstTap?: Promise<void>;
  /** Milliseconds until the player hears what is played, where that is known. Wireless ones take their time. */
  readonly delay?: number;
  /**
   * Plays a file so many times, or without end for 0. `ended` is called once, never within this call: at the end, or
   * when the file turns out not to play.
   */
  play(path: string, loops: number, volume: number, ended: () => void): Voice;
  /** Gives up the memory of a file. */
  free(path: string): void;
}

/** Where nobody listens every sound ends with the next step. */
const silence: Speaker = {
  play(_path, _loops, _volume, ended) {
    const stop = wallClock.after(0, ended, {});
    return { setVolume() {}, pause() {}, resume() {}, stop };
  },
  free() {},
};

export let speaker = silence;

export function setSpeaker(other: Speaker) {
  speaker = other;
}
