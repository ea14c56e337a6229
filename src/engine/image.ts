import { type Container, NineSliceSprite, Sprite as PixiSprite, Texture } from 'pixi.js';
import { showPicture } from './load/pictures';
import { GameNode } from './node';

/** Shows one picture, in its own size or stretched to a set one; with `sizeGrid` its borders keep their size. */
export class Image extends GameNode {
  private path = '';
  private borders = '';
  private picture?: PixiSprite | NineSliceSprite;

  /** A packaged picture, a full address, a "data:image/png;base64," text, or empty. */
  get skin() {
    return this.path;
  }
  set skin(path: string) {
    path ??= '';
    if (path === this.path || this.destroyed) return;
    this.path = path;
    let ready = false;
    showPicture(path, this, (texture) => {
      ready = true;
      if (!this.destroyed) this.showTexture(texture);
    });
    // Until the new picture is there the node is empty: never an old picture under a new word.
    if (!ready) this.showTexture(undefined);
  }

  /** Borders that are not stretched, in the picture's units: "top,right,bottom,left". */
  get sizeGrid() {
    return this.borders;
  }
  set sizeGrid(borders: string) {
    if (borders === this.borders || this.destroyed) return;
    this.borders = borders;
    const texture = this.picture?.texture;
    this.picture?.destroy();
    this.picture = undefined;
    if (texture) this.showTexture(texture);
  }

  protected showTexture(texture: Texture | undefined) {
    if (!texture && !this.picture) return;
    this.picture ??= this.makePicture();
    this.picture.texture = texture ?? Texture.EMPTY;
    this.picture.visible = !!texture;
    this.sized();
  }

  private makePicture() {
    const [top, right, bottom, left] = this.borders.split(',').map((part) => Number(part) || 0);
    const picture = this.borders
      ? new NineSliceSprite({
          texture: Texture.EMPTY,
          topHeight: top,
          rightWidth: right,
          bottomHeight: bottom,
          leftWidth: left,
        })
      : new PixiSprite();
    this.display.addChildAt(picture, 0);
    return picture;
  }

  protected override naturalWidth() {
    return this.picture?.visible ? this.picture.texture.width : super.naturalWidth();
  }
  protected override naturalHeight() {
    return this.picture?.visible ? this.picture.texture.height : super.naturalHeight();
  }

  protected override sized() {
    const { picture } = this;
    if (picture?.visible) {
      picture.width = this.width;
      picture.height = this.height;
    }
    super.sized();
  }

  override get shape(): Container {
    return this.picture ?? this.display;
  }

  override destroy() {
    super.destroy();
    this.picture = undefined;
  }
}

/** A container that can show a picture of its own by `texture`. */
export class Sprite extends Image {
  get texture() {
    return this.skin;
  }
  set texture(path: string) {
    this.skin = path;
  }
}
