import { type Matrix, Sprite, Texture } from 'pixi.js';
import type { SkeletonSlot } from '../formats';
import { showPicture } from '../load/pictures';
import { release } from '../owner';

/** One place of a skeleton that shows a part, another picture put there, or nothing. */
export class Slot {
  readonly sprite = new Sprite();
  private replaced = false;

  constructor(
    readonly description: SkeletonSlot,
    private readonly partOf: (name: string | null | undefined) => Texture,
  ) {
    this.sprite.anchor.set(0.5);
    this.showPart(description.part);
  }

  /** Puts a picture into the slot, or empties it with an empty path. It stays until `reset`. */
  replaceSkin(path: string) {
    this.replaced = true;
    this.sprite.texture = Texture.EMPTY;
    showPicture(path, this, (texture) => {
      if (!this.sprite.destroyed) this.sprite.texture = texture ?? Texture.EMPTY;
    });
  }

  /** Shows again what the skeleton has here. */
  reset() {
    release(this);
    this.replaced = false;
    this.showPart(this.description.part);
  }

  showPart(part: string | null | undefined) {
    if (!this.replaced) this.sprite.texture = this.partOf(part);
  }

  place(bone: Matrix, alpha: number) {
    const { x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 } = this.description;
    const matrix = bone.clone();
    const local = matrix.clone().identity();
    local
      .scale(scaleX, scaleY)
      .rotate((rotation * Math.PI) / 180)
      .translate(x, y);
    this.sprite.setFromMatrix(matrix.append(local));
    this.sprite.alpha = alpha;
  }

  destroy() {
    release(this);
    this.sprite.destroy();
  }
}
