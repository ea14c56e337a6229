import { wallClock } from '../time/clock';
import { Channel, type SoundOptions } from './channel';
import { speaker } from './speaker';

/** Short sounds and voices; several can play at once. */
class Sounds {
  /** For sounds without a volume of their own. */
  volume = 1;
  private channels: Channel[] = [];
  /** The newest sound asked for before the player's first tap. Only that one is still worth hearing after it. */
  private waiting?: Channel;

  play(path: string, options: SoundOptions = {}): Channel {
    const channel = new Channel(path, { ...options }, this.volume);
    this.channels = [...this.channels.filter(({ playing }) => playing), channel];
    if (!speaker.firstTap) channel.start();
    else {
      if (this.waiting) wallClock.after(0, this.waiting.finish, this.waiting);
      this.waiting = channel;
      speaker.firstTap.then(() => this.waiting === channel && channel.start());
    }
    return channel;
  }

  stop(path: string) {
    for (const channel of this.channels) if (channel.path === path) channel.stop();
  }

  /** Whether a sound of this folder isn't over yet. */
  isPlaying(folder: string) {
    return this.channels.some(({ path, playing }) => playing && path.startsWith(folder));
  }

  /** All but the music. */
  stopAll() {
    for (const channel of this.channels) channel.stop();
  }
}

/** One piece at a time: a new one replaces it. */
class Music {
  private level = 1;
  private channel?: Channel;

  /** Without end, unless `loops` says how often. Before the player's first tap it waits for that. */
  play(path: string, options: SoundOptions = {}): Channel {
    this.stop();
    const channel = new Channel(path, { ...options, loops: options.loops ?? 0 }, this.level);
    this.channel = channel;
    if (speaker.firstTap) speaker.firstTap.then(() => channel.start());
    else channel.start();
    return channel;
  }

  stop() {
    this.channel?.stop();
  }

  get volume() {
    return this.level;
  }
  set volume(volume: number) {
    this.level = volume;
    if (this.channel) this.channel.volume = volume;
  }
}

export const sounds = new Sounds();
export const music = new Music();

/** Gives up the memory of a sound file that will not be heard again soon. */
export const freeSound = (path: string) => speaker.free(path);
