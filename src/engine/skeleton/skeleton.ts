import { Container, type Texture } from 'pixi.js';
import type { SkeletonAnimation, SkeletonFile } from '../formats';
import { load } from '../load/load';
import { showPicture } from '../load/pictures';
import { warn } from '../log';
import { GameNode } from '../node';
import { release } from '../owner';
import { partOf } from '../picturePart';
import { type Box, isSeen, overlap, rectOf } from '../place';
import { type Player, startPlayer, stopPlayer } from '../players';
import { stage } from '../stage';
import { type Pose, poseBones, valueAt } from './pose';
import { reachOf } from './reach';
import { Slot } from './slot';

/** What plays while the file, or the animation asked for, is missing: code that waits for its end goes on. */
const NOTHING: SkeletonAnimation = { duration: 1000 };

const isWhole = (file?: SkeletonFile): file is SkeletonFile =>
  Array.isArray(file?.bones) && Array.isArray(file.slots) && !!file.parts && !!file.animations;

interface PlayOptions {
  loop?: boolean;
  /** Milliseconds of the animation. */
  from?: number;
  to?: number;
}

interface Asked {
  name: string;
  options: PlayOptions;
}

/**
 * A figure of parts that move. Usable before its file is there: what was asked last is kept. Events: `ready` when
 * it stands, `missing` when there is no such file, `end` at the natural end of each pass (never on `stop`), `sound`
 * with a path on the way.
 */
export class Skeleton extends GameNode implements Player {
  readonly node = this;
  /** How fast it plays. */
  rate = 1;
  /** Whether the sounds on the way are told. */
  tellsSounds = false;
  ready = false;

  private readonly figure = this.display.addChildAt(new Container(), 0);
  private path = '';
  private loading = false;
  private file?: SkeletonFile;
  private texture?: Texture;
  private readonly parts = new Map<string, Texture>();
  private readonly bones = new Map<string, Pose>();
  private slots: Slot[] = [];
  private skin = '';
  private readonly slotSkins = new Map<string, string>();
  private asked?: Asked;
  private animation = NOTHING;
  private time = 0;
  private paused = false;
  /** The animation has moved on since the figure took its pose. */
  private late = false;

  /** "newspine/unlimit/pet/huli01.sk"; the picture with its parts lies beside it. */
  get url() {
    return this.path;
  }
  set url(path: string) {
    if (path === this.path || this.destroyed) return;
    this.path = path;
    this.clear();
    this.loading = !!path;
    if (!path) return;
    // All of these files together are small, so they stay; the picture goes with its last figure.
    load(path, {
      owner: this,
      done: (file: SkeletonFile | undefined) => {
        if (this.path !== path) return;
        if (isWhole(file))
          return showPicture(path.replace(/\.sk$/, '.png'), this.figure, (texture) =>
            this.build(file, texture),
          );
        if (file) warn(`Skeleton ${path}: broken`);
        this.loading = false;
        this.emit('missing');
      },
    });
  }

  /** Plays from the start, also when the same animation plays already or was paused. */
  play(name: string, options: PlayOptions = {}) {
    if (this.destroyed) return;
    this.paused = false;
    this.asked = { name, options };
    this.begin(this.asked);
  }

  private begin({ name, options }: Asked) {
    this.animation = this.file?.animations[name] ?? NOTHING;
    if (this.file && this.animation === NOTHING) warn(`Skeleton ${this.path}: no animation "${name}"`);
    this.time = options.from ?? 0;
    this.pose();
    startPlayer(this);
  }

  stop() {
    // The last pose may be seen later, when the figure no longer moves.
    if (this.late) this.pose();
    this.asked = undefined;
    stopPlayer(this);
  }
  /** Also before the first frame. */
  pause() {
    this.paused = true;
    this.pose();
  }
  resume() {
    this.paused = false;
  }

  get animationNames(): string[] {
    return Object.keys(this.file?.animations ?? {});
  }

  getSlotByName(name: string): Slot | undefined {
    return this.slots.find((slot) => slot.description.name === name);
  }

  /** In all slots, or only in one. */
  showSkin(name: string, slot?: string) {
    if (slot) this.slotSkins.set(slot, name);
    else this.skin = name;
    this.pose();
  }

  move(ms: number) {
    const { asked } = this;
    if (this.paused || this.loading || !asked) return;
    const { loop, from = 0, to } = asked.options;
    const end = Math.min(to ?? Number.POSITIVE_INFINITY, this.animation.duration);
    const before = this.time;
    this.time = Math.min(before + ms * this.rate, end);
    this.late = true;
    if (this.tellsSounds) this.tellSounds(before, this.time);
    if (this.time < end || this.asked !== asked) return;
    // The end is told last: a handler may play the next animation, or destroy the node.
    if (loop) this.time = from;
    else this.stop();
    this.emit('end');
  }

  /** A figure that isn't seen takes no pose, and moves for nobody. */
  catchUp() {
    if (this.late && this.file && isSeen(this.display) && this.nearsStage(this.file)) this.pose();
  }

  /** Whether it can reach the stage from where it is. */
  private nearsStage(file: SkeletonFile) {
    const reach = reachOf(file, this.animation, this.texture?.source.resolution ?? 1);
    const around = { x: -reach, y: -reach, width: 2 * reach, height: 2 * reach };
    return overlap(rectOf(this.matrixIn(), around), stage.area);
  }

  private tellSounds(from: number, to: number) {
    for (const [time, path] of this.animation.sounds ?? [])
      if (time >= from && time < to) this.emit('sound', path);
  }

  private pose() {
    this.late = false;
    if (!this.file) return;
    poseBones(this.file.bones, this.animation, this.time, this.bones);
    for (const slot of this.slots) {
      const { name, bone, part } = slot.description;
      const skin = this.file.skins?.[this.slotSkins.get(name) ?? this.skin];
      const moves = this.animation.slots?.[name];
      const change = moves?.part?.findLast(([time]) => time <= this.time);
      slot.showPart(change ? change[1] : (skin?.[name] ?? part));
      const matrix = this.bones.get(bone);
      if (matrix) slot.place(matrix, valueAt(moves?.alpha, this.time, 1));
    }
  }

  private build(file: SkeletonFile, texture: Texture | undefined) {
    this.loading = false;
    this.file = file;
    this.texture = texture;
    this.slots = file.slots.map((slot) => new Slot(slot, (part) => this.part(part)));
    for (const { sprite } of this.slots) this.figure.addChild(sprite);
    if (this.asked) this.begin(this.asked);
    else this.pose();
    this.ready = true;
    this.sized();
    this.emit('ready');
  }

  private clear() {
    release(this.figure);
    for (const slot of this.slots) slot.destroy();
    this.slots = [];
    for (const part of this.parts.values()) part.destroy();
    this.parts.clear();
    this.bones.clear();
    this.file = undefined;
    this.ready = false;
  }

  override destroy() {
    if (!this.destroyed) this.clear();
    super.destroy();
  }

  /** Of the figure as it stands now, around its place. */
  get bounds(): Box {
    const { x, y, width, height } = this.figure.getLocalBounds();
    return { x, y, width, height };
  }
  protected override natural() {
    return this.bounds;
  }

  private part(name: string | null | undefined): Texture | undefined {
    const region = name ? this.file?.parts[name] : undefined;
    if (!name || !region || !this.texture) return;
    const { resolution } = this.texture.source;
    let part = this.parts.get(name);
    if (!part) {
      const [x, y, width, height] = region.map((value) => value / resolution);
      part = partOf(this.texture, { x, y, width, height });
      this.parts.set(name, part);
    }
    return part;
  }
}
