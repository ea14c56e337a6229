import { download, tryOnce } from './download';
import { encodeAddress } from './names';
import { lookForRenewal } from './renewal';

/** A picture that isn't decoded yet, with the size of its file in pixels. Where nothing is drawn it never is. */
export interface PictureFile {
  width: number;
  height: number;
  pixels?: () => Promise<ImageBitmap>;
}

/** What reads the game's files. Tests put a reader of their own in its place. */
export interface Files {
  /** The content of a file, nothing when it is missing. `sized` hears its bytes as soon as they are known, maybe again. */
  read(file: string, sized: (bytes: number) => void): Promise<Uint8Array | undefined>;
  /** Like `read`, but a broken connection is not waited for: a voice that comes late is worse than none. */
  voice(file: string): Promise<Uint8Array | undefined>;
  /** `resolution`: pixels of the file for one unit of the design. */
  picture(content: Uint8Array, resolution: number): Promise<PictureFile>;
}

const fromPage: Files = {
  // Only the version file keeps its name when its content changes.
  read: (file, sized) =>
    found(file, download(encodeAddress(file), file === 'version.json' ? 'no-cache' : 'default', sized)),
  voice: (file) => found(file, tryOnce(encodeAddress(file))),
  async picture(content, resolution) {
    const file = new Blob([content as BlobPart]);
    const { width, height } = sizeIn(content) ?? (await sizeOf(file));
    const part = detail / resolution;
    // A small screen shows fewer pixels than the files have, and its device has little memory for them. The picture is made
    // from the file itself: from a whole one, some browsers make translucent white grey.
    const smaller: ImageBitmapOptions = {
      resizeWidth: Math.ceil(width * part),
      resizeHeight: Math.ceil(height * part),
      resizeQuality: 'high',
    };
    return { width, height, pixels: () => createImageBitmap(file, part < WORTH_IT ? smaller : {}) };
  },
};

const VERSIONED = /\.[\da-f]{8}\.\w+$/;

async function found(file: string, coming: Promise<Uint8Array | undefined>) {
  const content = await coming;
  if (!content && VERSIONED.test(file)) lookForRenewal('version.json', file);
  return content;
}

/** The head of our own files tells their size. An image element would, too, but browsers that save data load none. */
function sizeIn(content: Uint8Array) {
  const head = new DataView(content.buffer, content.byteOffset, content.byteLength);
  const kind = String.fromCharCode(...content.subarray(8, 16));
  if (kind === 'WEBPVP8X')
    return { width: (head.getUint32(24, true) & 0xffffff) + 1, height: (head.getUint32(26, true) >>> 8) + 1 };
  if (kind === 'WEBPVP8 ')
    return { width: head.getUint16(26, true) & 0x3fff, height: head.getUint16(28, true) & 0x3fff };
}

async function sizeOf(file: Blob) {
  const picture = await createImageBitmap(file);
  const { width, height } = picture;
  picture.close();
  return { width, height };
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
