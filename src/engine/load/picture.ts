import { TextureSource } from 'pixi.js';
import { warn } from '../log';
import { wallClock } from '../time/clock';
import type { PictureFile } from './files';

let upload: ((picture: Picture) => void) | undefined;

/** The surface tells how a picture gets to the graphics card. Without one, pictures are drawn from memory. */
export function uploadBy(way: typeof upload) {
  upload = way;
}

/** Pictures that have their pixels, or wait for them. */
const shown = new Set<Picture>();

/**
 * Its file and its size are always there. Its pixels take twenty times as much room: they come when somebody shows the
 * picture, go with `unload`, and once the graphics card has them, are nowhere else.
 */
export class Picture extends TextureSource {
  private coming?: Promise<void>;
  isComing = false;

  constructor(
    label: string,
    private readonly file: PictureFile,
    resolution: number,
  ) {
    super({ label, width: file.width / resolution, height: file.height / resolution, resolution });
  }

  show(): Promise<void> {
    this.coming ??= this.bring();
    return this.coming;
  }

  private async bring() {
    shown.add(this);
    this.isComing = true;
    const pixels = await this.file.pixels?.().catch(() => warn(`Picture broken: ${this.label}`));
    this.isComing = false;
    if (!pixels) return;
    if (!shown.has(this)) return pixels.close();
    this.keep(pixels);
    this.pixelWidth = pixels.width;
    this.pixelHeight = pixels.height;
    if (!upload) return;
    upload(this);
    this.keep();
  }

  override unload() {
    shown.delete(this);
    this.coming = undefined;
    this.keep();
    super.unload();
  }

  private keep(pixels?: ImageBitmap) {
    this.resource?.close();
    this.resource = pixels;
    this.uploadMethodId = pixels ? 'image' : 'unknown';
  }
}

/** Pictures without which the next frame would have holes. */
const awaited = new Set<Picture>();
/** After so many milliseconds, a hole is better than a game that stands still. */
const PATIENCE = 2000;

/** Shows a picture that nodes have already: the next frame waits for it. */
export function showAtOnce(picture: Picture) {
  picture.show();
  awaited.add(picture);
  wallClock.after(PATIENCE, goOnWithout, picture, picture);
}

function goOnWithout(picture: Picture) {
  awaited.delete(picture);
}

/** The graphics card has lost all pictures. */
export function showAgain() {
  for (const picture of [...shown]) {
    picture.unload();
    showAtOnce(picture);
  }
}

export function areAllHere() {
  for (const { isComing } of awaited) if (isComing) return false;
  awaited.clear();
  return true;
}
