import type { ImageResource } from 'pixi.js';
import { download, tryOnce } from './download';
import { encodeAddress } from './names';

/** A picture with the size of its file in pixels. Where nothing is drawn it isn't decoded. */
export interface Picture {
  width: number;
  height: number;
  resource?: ImageResource;
}

/** What reads the game's files. Tests put a reader of their own in its place. */
export interface Files {
  /** The content of a file, nothing when it is missing. `sized` hears its bytes as soon as they are known, maybe again. */
  read(file: string, sized: (bytes: number) => void): Promise<Uint8Array | undefined>;
  /** Like `read`, but a broken connection is not waited for: a voice that comes late is worse than none. */
  voice(file: string): Promise<Uint8Array | undefined>;
  /** `resolution`: pixels of the file for one unit of the design. */
  picture(content: Uint8Array, resolution: number): Promise<Picture>;
}

const fromPage: Files = {
  // Only the version file keeps its name when its content changes.
  read: (file, sized) =>
    download(encodeAddress(file), file === 'version.json' ? 'no-cache' : 'default', sized),
  voice: (file) => tryOnce(encodeAddress(file)),
  async picture(content, resolution) {
    const whole = await createImageBitmap(new Blob([content as BlobPart]));
    const { width, height } = whole;
    return { width, height, resource: await smaller(whole, detail / resolution) };
  },
};

/** A small screen shows fewer pixels than the files have, and its device has little memory for them. */
async function smaller(picture: ImageBitmap, part: number) {
  if (part > WORTH_IT) return picture;
  const resizeWidth = Math.ceil(picture.width * part);
  const resizeHeight = Math.ceil(picture.height * part);
  const small = await createImageBitmap(picture, { resizeWidth, resizeHeight, resizeQuality: 'high' });
  picture.close();
  return small;
}

const WORTH_IT = 0.8;

/** How many pixels the screen can show for one unit of the design. */
let detail = Number.POSITIVE_INFINITY;

export function showDetail(pixels: number) {
  // Neighbours in an atlas lie so close that they would run into each other in still smaller ones.
  detail = Math.max(pixels, 1);
}

export let files = fromPage;

export function readFrom(other: Files) {
  files = other;
}
