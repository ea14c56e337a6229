import { Sprite } from '../engine/image';
import { pin } from '../engine/load/load';
import { warn } from '../engine/log';
import { Skeleton } from '../engine/skeleton/skeleton';
import { SoundUtil } from '../sound/SoundUtil';

declare module '../engine/events' {
  interface NodeEvents {
    /** The figure stands there, with its slots. */
    parseComplete: [];
  }
}

type Done = (() => void) | null;

/** Two monsters are drawn so small that they are always shown at this scale. */
const TINY_SCALE = 5;
const TINY = ['newspine/unlimit/monster/02hongyilong.sk', 'newspine/unlimit/monster/03huangyilong.sk'];
/** Figures that are shown again and again, by one screen after the other. */
const KEPT = ['newspine/mybook/10009.sk', 'newspine/skin/chibang.sk'];

/** One figure that moves. Raises "parseComplete" when it stands; from then on `skeleton` gives its slots by name. */
export class SkeletonBox extends Sprite {
  readonly skeleton = this.addChild(new Skeleton());
  private isClose = false;
  private voice = '';

  /** `onComplete` runs after every pass, also of an animation that loops. */
  constructor(
    private readonly file: string,
    private ani: string,
    scale = 1,
    private loop = true,
    private onComplete: Done = null,
    private readonly autoPlay = true,
    _withSkins = false,
    playSounds = false,
  ) {
    super();
    const { skeleton } = this;
    skeleton.scale = TINY.includes(file) ? TINY_SCALE : scale;
    skeleton.tellsSounds = playSounds;
    skeleton.on('ready', this.built, this);
    skeleton.on('missing', this.failed, this);
    skeleton.on('end', this.passed, this);
    skeleton.on('sound', this.speak, this);
    if (KEPT.includes(file)) pin(file.replace(/sk$/, 'png'));
    skeleton.url = file;
    this.play();
  }

  /** From its start; an empty name keeps the animation. As long as the figure is not there, the callback runs at once. */
  changeAni(name: string, loop = true, onComplete: Done = null) {
    if (this.isClose) return;
    const { ready } = this.skeleton;
    this.ani = name || this.ani;
    this.loop = loop;
    // A caller who waits for the end of a single pass is told once.
    this.onComplete = ready || loop ? onComplete : null;
    this.play();
    if (!ready) onComplete?.();
  }

  /** Plays the stretch between two times, in milliseconds. */
  changeAniWithTime(name: string, from: number, to: number, loop = true, onComplete: Done = null) {
    if (!this.skeleton.ready) return;
    this.ani = name || this.ani;
    this.onComplete = onComplete;
    this.skeleton.play(this.ani, { loop, from, to });
  }

  changeSkin(name: string) {
    this.skeleton.showSkin(name);
  }

  /** Shows in one slot what another skin has there. */
  replaceSlotSkinName(slot: string, _oldSkin: string, newSkin: string) {
    this.skeleton.showSkin(newSkin, slot);
  }

  /** An empty path empties the slot. */
  setSlotSkin(slot: string, picture: string) {
    this.skeleton.getSlotByName(slot)?.replaceSkin(picture);
  }

  setPlayRate(rate = 1) {
    this.skeleton.rate = rate;
  }

  setPos(x: number, y: number) {
    this.skeleton.x = x;
    this.skeleton.y = y;
  }

  stop() {
    if (this.skeleton.ready) this.skeleton.stop();
  }
  paused() {
    if (this.skeleton.ready) this.skeleton.pause();
  }
  resume() {
    if (this.skeleton.ready) this.skeleton.resume();
  }

  dispose() {
    if (this.isClose) return;
    this.isClose = true;
    if (this.voice) SoundUtil.stopSound(this.voice);
    this.skeleton.destroy();
  }

  override destroy() {
    this.dispose();
    super.destroy();
  }

  private play() {
    this.skeleton.play(this.ani, { loop: this.loop });
    if (!this.autoPlay && !this.skeleton.ready) this.skeleton.pause();
  }

  private built() {
    this.emit('parseComplete');
  }

  private failed() {
    warn(`骨骼动画初始化失败 ${this.file}`);
  }

  private passed() {
    this.onComplete?.();
  }

  private speak(path: string) {
    this.voice = path;
    SoundUtil.playLocalSound(path);
  }
}
