import { type Container, NineSliceSprite, Sprite as PixiSprite, Texture } from 'pixi.js';
import { isOpaque } from './load/opaque';
import { showPicture } from './load/pictures';
import { GameNode } from './node';
import type { Box } from './place';
import { Quad } from './quad';

/** "top,right,bottom,left" */
type Borders = '' | `${number},${number},${number},${number}`;

/** Shows one picture, in its own size or stretched to a set one; with `sizeGrid` its borders keep their size. */
export class Image extends GameNode {
  private path = '';
  private borders: Borders = '';
  private shown?: Texture;
  /** Stands in for the node's own quad where that can't serve: with borders, and as a mask. */
  private stand?: PixiSprite | NineSliceSprite;

  protected override makeDisplay(): Container {
    return new Quad();
  }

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
      this.showTexture(texture);
    });
    // Until the new picture is there the node is empty: never an old picture under a new word.
    if (!ready) this.showTexture(undefined);
  }

  /** What isn't stretched, in the picture's units. */
  get sizeGrid() {
    return this.borders;
  }
  set sizeGrid(borders: Borders) {
    if (borders === this.borders || this.destroyed) return;
    this.borders = borders;
    const [topHeight, rightWidth, bottomHeight, leftWidth] = borders
      .split(',')
      .map((part) => Number(part) || 0);
    const slices = { texture: Texture.EMPTY, topHeight, rightWidth, bottomHeight, leftWidth };
    this.standIn(borders ? new NineSliceSprite(slices) : undefined);
  }

  override get opaque() {
    return isOpaque(this.shown);
  }

  override get shape(): Container {
    if (!this.stand) this.standIn(new PixiSprite());
    return this.stand ?? this.display;
  }

  private standIn(part: PixiSprite | NineSliceSprite | undefined) {
    this.stand?.destroy();
    this.stand = part && this.display.addChildAt(part, 0);
    this.draw();
  }

  protected showTexture(texture: Texture | undefined) {
    if (this.destroyed || texture === this.shown) return;
    this.shown = texture;
    this.sized();
  }

  protected override sized() {
    this.draw();
    super.sized();
  }

  private draw() {
    const { stand, shown } = this;
    if (this.destroyed) return;
    (this.display as Quad).show(stand ? undefined : shown, this.width, this.height);
    if (!stand) return;
    stand.texture = shown ?? Texture.EMPTY;
    // The library takes a mask without a size for no mask at all.
    stand.visible = !!shown && this.width > 0 && this.height > 0;
    stand.setSize(this.width, this.height);
  }

  protected override natural(): Box {
    const { shown } = this;
    return shown ? { x: 0, y: 0, width: shown.width, height: shown.height } : super.natural();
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
