import type { FrameAnimationFile } from '../formats';
import { Image } from '../image';
import { free, load } from '../load/load';
import { warn } from '../log';
import { type Player, startPlayer, stopPlayer } from '../players';

/** How long a missing clip lasts: code that waits for its end goes on. */
const NOTHING = 1000;

/** Shows the pictures of a clip one after the other, once they are all there. Events: `end` after each pass. */
export class Animation extends Image implements Player {
  readonly node = this;
  /** Plays its first clip, looping, as soon as it is there. */
  autoPlay = false;

  private file?: FrameAnimationFile;
  private from = '';
  private loading = false;
  private asked?: { clip?: string; loop: boolean };
  private pictures: string[] = [];
  private time = 0;

  /** "animate/pethalo.ani" */
  get source() {
    return this.from;
  }
  set source(path: string) {
    if (path === this.from || this.destroyed) return;
    this.from = path;
    this.file = undefined;
    this.loading = true;
    load(path, {
      owner: this,
      done: (file: FrameAnimationFile | undefined) => {
        if (this.from !== path) return;
        if (file?.clips) this.file = file;
        else if (file) warn(`Animation ${path}: broken`);
        this.loading = false;
        if (this.asked) this.play(this.asked.clip, this.asked.loop);
        else if (this.autoPlay) this.play();
      },
    });
  }

  /** From its first picture; without a name the first clip of the file. */
  play(clip?: string, loop = true) {
    if (this.destroyed) return;
    this.asked = { clip, loop };
    this.time = 0;
    if (this.file) this.showClip(this.file, clip);
    startPlayer(this);
  }

  stop() {
    this.asked = undefined;
    stopPlayer(this);
  }

  move(ms: number) {
    if (this.loading || !this.asked) return;
    this.time += ms;
    const length = this.pictures.length * (this.file?.interval ?? 0) || NOTHING;
    if (this.time >= length) {
      if (this.asked.loop) this.time %= length;
      else this.stop();
      // Told last: a handler may play the next clip, or destroy the node.
      if (this.asked) this.showFrame();
      this.emit('end');
    } else this.showFrame();
  }

  private showClip({ clips }: FrameAnimationFile, clip = Object.keys(clips)[0]) {
    const before = this.pictures;
    const pictures = clips[clip] ?? [];
    if (!pictures.length) warn(`Animation ${this.from}: no clip "${clip}"`);
    if (pictures === before) return this.showFrame();
    this.pictures = pictures;
    this.loading = true;
    load(pictures, {
      owner: this,
      done: () => {
        if (this.pictures !== pictures) return;
        this.loading = false;
        this.showFrame();
      },
    });
    before.forEach(free);
  }

  private showFrame() {
    const picture = this.pictures[Math.floor(this.time / (this.file?.interval ?? 1))];
    if (picture) this.skin = picture;
  }

  override destroy() {
    if (!this.destroyed) this.pictures.forEach(free);
    super.destroy();
  }
}
