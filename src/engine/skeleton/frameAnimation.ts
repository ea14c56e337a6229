import type { FrameAnimationFile } from '../formats';
import { Image } from '../image';
import { load } from '../load/load';
import { warn } from '../log';
import { type Player, startPlayer, stopPlayer } from '../players';

/** Shows the pictures of a clip one after the other. Events: `end` after each pass. */
export class Animation extends Image implements Player {
  readonly node = this;
  /** Plays its first clip, looping, as soon as it is there. */
  autoPlay = false;

  private file?: FrameAnimationFile;
  private from = '';
  private asked?: { clip?: string; loop: boolean };
  private time = 0;

  /** "animate/pethalo.ani" */
  get source() {
    return this.from;
  }
  set source(path: string) {
    if (path === this.from || this.destroyed) return;
    this.from = path;
    this.file = undefined;
    load(path, {
      owner: this,
      done: (file: FrameAnimationFile | undefined) => {
        if (this.from !== path) return;
        this.file = file;
        if (this.autoPlay && !this.asked) this.play();
        else if (this.asked) this.play(this.asked.clip, this.asked.loop);
      },
    });
  }

  /** From its first picture; without a name the first clip of the file. */
  play(clip?: string, loop = true) {
    this.asked = { clip, loop };
    this.time = 0;
    if (this.file && !this.pictures.length) warn(`Animation ${this.from}: no clip "${clip}"`);
    this.showFrame();
    startPlayer(this);
  }

  stop() {
    this.asked = undefined;
    stopPlayer(this);
  }

  move(ms: number) {
    if (!this.file || !this.asked) return;
    this.time += ms;
    const length = this.pictures.length * this.file.interval;
    if (this.time < length) return this.showFrame();
    if (this.asked.loop && length) {
      this.time %= length;
      this.showFrame();
    } else this.stop();
    this.emit('end');
  }

  private get pictures(): string[] {
    const { clips = {} } = this.file ?? {};
    return clips[this.asked?.clip ?? Object.keys(clips)[0]] ?? [];
  }

  private showFrame() {
    const picture = this.pictures[Math.floor(this.time / (this.file?.interval ?? 1))];
    if (picture) this.skin = picture;
  }
}
