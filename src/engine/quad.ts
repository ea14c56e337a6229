import { Sprite, Texture } from 'pixi.js';
import { assign } from './assign';

/** A picture that is stretched to any size without scaling what lies in it, as the library's own sprite would. */
export class Quad extends Sprite {
  private size = { width: 0, height: 0 };

  constructor() {
    super();
    this.allowChildren = true;
  }

  show(texture: Texture | undefined, width: number, height: number) {
    this.texture = texture ?? Texture.EMPTY;
    this.size = texture ? { width, height } : { width: 0, height: 0 };
    this.onViewUpdate();
  }

  /** A quad that is ready to be drawn would keep its place from before, and be placed twice. */
  override enableRenderGroup() {
    if (this.renderGroup) return;
    super.enableRenderGroup();
    this.unload();
  }

  override get visualBounds() {
    const bounds = super.visualBounds;
    const { width, height } = this.texture.orig;
    const x = this.size.width / width;
    const y = this.size.height / height;
    bounds.minX *= x;
    bounds.maxX *= x;
    bounds.minY *= y;
    bounds.maxY *= y;
    return bounds;
  }

  protected override updateBounds() {
    const { width, height } = this.size;
    assign(this._bounds, { minX: 0, minY: 0, maxX: width, maxY: height });
  }
}
