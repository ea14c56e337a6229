import { type IMediaInstance, sound as library, type Sound, type webaudio } from '@pixi/sound';
import { clock } from '../time/clock';
import type { Voice } from './speaker';

/** How long after its time a sound is over at the latest. */
export const LATE = 1_000;

/** After another app was in front, Safari may say that it plays and stand still, until it has paused once more. */
function unstick() {
  const { audioContext } = library.context as webaudio.WebAudioContext;
  if (audioContext.state === 'running') audioContext.suspend().then(() => audioContext.resume());
}

/**
 * Browsers tell the end of a sound, but not during a phone call, where no loudspeaker is found, or while their audio is
 * stuck. So its time counts, too: the game waits for the end.
 */
export class WebVoice implements Voice {
  private sound?: Sound;
  private instance?: IMediaInstance;
  private paused = false;
  private stopped = false;

  constructor(
    private left: number,
    private volume: number,
    private readonly ended: () => void,
  ) {}

  start(sound: Sound) {
    if (this.stopped) return;
    this.sound = sound;
    const complete = () => this.finish();
    this.instance = sound.play({ loop: this.left === 0, volume: this.volume, complete }) as IMediaInstance;
    if (this.paused) this.pause();
    else this.keepTime();
  }

  fail() {
    if (!this.stopped) this.ended();
  }

  setVolume(volume: number) {
    this.volume = volume;
    if (this.instance) this.instance.volume = volume;
  }

  pause() {
    this.paused = true;
    clock.cancelAll(this);
    if (this.instance) this.instance.paused = true;
  }

  resume() {
    // The library would play what isn't paused a second time, which nobody could stop.
    if (!this.paused) return;
    this.paused = false;
    if (!this.instance) return;
    this.instance.paused = false;
    this.keepTime();
  }

  stop() {
    this.stopped = true;
    clock.cancelAll(this);
    this.instance?.stop();
    this.instance = undefined;
  }

  private keepTime() {
    const { sound, left } = this;
    if (sound && left) clock.after(1000 * sound.duration + LATE, this.giveUp, this);
  }

  private giveUp() {
    this.instance?.stop();
    unstick();
    this.finish();
  }

  private finish() {
    clock.cancelAll(this);
    this.instance = undefined;
    if (--this.left > 0 && this.sound) this.start(this.sound);
    else this.ended();
  }
}
