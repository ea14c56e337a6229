import { guarded } from '../errors';
import { isDead, type Owner, onRelease } from '../owner';
import { speaker, type Voice } from './speaker';

export interface SoundOptions {
  /** How often it is played; 0 for without end. */
  loops?: number;
  /** 0 to 1, in place of the common volume. */
  volume?: number;
  /** Called once: at the end, or as soon as it is known that the file cannot play. Not when code stops the sound. */
  done?: () => void;
  /** When it is released nothing is told any more, and a sound without end stops. */
  owner?: Owner;
}

const open = new Set<Channel>();

onRelease((owner) => {
  for (const channel of open) if (channel.options.owner === owner) channel.abandon();
});

/** One playing sound in the hands of the game. */
export class Channel {
  private voice?: Voice;
  private paused = false;
  private level: number;

  constructor(
    readonly path: string,
    readonly options: SoundOptions,
    volume: number,
  ) {
    this.level = options.volume ?? volume;
    open.add(this);
    if (options.owner && isDead(options.owner)) this.abandon();
  }

  get playing() {
    return open.has(this);
  }

  start() {
    if (!this.playing) return;
    const { loops = 1 } = this.options;
    this.voice = speaker.play(this.path, loops, this.level, () => this.finish());
    if (this.paused) this.voice.pause();
  }

  get volume() {
    return this.level;
  }
  set volume(volume: number) {
    this.level = volume;
    this.voice?.setVolume(volume);
  }

  pause() {
    this.paused = true;
    this.voice?.pause();
  }

  resume() {
    this.paused = false;
    if (this.playing) this.voice?.resume();
  }

  stop() {
    if (open.delete(this)) this.voice?.stop();
  }

  /** Ends the sound as if it had been played. */
  finish() {
    const { done, owner } = this.options;
    if (open.delete(this) && done) guarded(() => done.call(owner));
  }

  abandon() {
    if (this.options.loops === 0) this.stop();
    this.options.done = undefined;
  }
}
