import { Matrix, Sprite, Texture } from 'pixi.js';
import type { SkeletonSlot } from '../formats';
import { showPicture } from '../load/pictures';
import { release } from '../owner';
import type { Pose } from './pose';

const placed = new Matrix();

/** One place of a skeleton that shows a part, another picture put there, or nothing. */
export class Slot {
  readonly sprite = new Sprite();
  private readonly onBone = new Matrix();
  private replaced = false;

  constructor(
    readonly description: SkeletonSlot,
    private readonly partOf: (name: string | null | undefined) => Texture | undefined,
  ) {
    const { x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 } = description;
    this.onBone
      .scale(scaleX, scaleY)
      .rotate((rotation * Math.PI) / 180)
      .translate(x, y);
    this.sprite.anchor.set(0.5);
  }

  /** Puts a picture into the slot, or empties it with an empty path. It stays until `reset`. */
  replaceSkin(path: string) {
    this.replaced = true;
    this.show(undefined);
    showPicture(path, this, (texture) => {
      if (!this.sprite.destroyed) this.show(texture);
    });
  }

  /** Shows again what the skeleton has here. */
  reset() {
    release(this);
    this.replaced = false;
  }

  showPart(part: string | null | undefined) {
    if (!this.replaced) this.show(this.partOf(part));
  }

  /** Empty slots are not drawn: a figure with clothes has a hundred of them. */
  private show(texture: Texture | undefined) {
    this.sprite.texture = texture ?? Texture.EMPTY;
    this.sprite.visible = !!texture;
  }

  place({ a, b, c, d, tx, ty }: Pose, alpha: number) {
    this.sprite.setFromMatrix(placed.set(a, b, c, d, tx, ty).append(this.onBone));
    this.sprite.alpha = alpha;
  }

  destroy() {
    release(this);
    this.sprite.destroy();
  }
}
