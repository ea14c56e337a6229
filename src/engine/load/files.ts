import type { ImageResource } from 'pixi.js';
import { download, tryOnce } from './download';
import { encodeAddress } from './names';
import { lookForRenewal } from './renewal';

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
    found(file, download(encodeAddress(file), file === 'version.json' ? 'no-cache' : 'default', sized)),
  voice: (file) => found(file, tryOnce(encodeAddress(file))),
  async picture(content, resolution) {
    const file = new Blob([content as BlobPart]);
    const part = detail / resolution;
    if (part < WORTH_IT) return smaller(file, part);
    const resource = await createImageBitmap(file);
    return { width: resource.width, height: resource.height, resource };
  },
};

const VERSIONED = /\.[\da-f]{8}\.\w+$/;

async function found(file: string, coming: Promise<Uint8Array | undefined>) {
  const content = await coming;
  if (!content && VERSIONED.test(file)) lookForRenewal('version.json', file);
  return content;
}

/**
 * A small screen shows fewer pixels than the files have, and its device has little memory for them. The picture is made
 * from the file itself: from a whole one, some browsers make translucent white grey.
 */
async function smaller(file: Blob, part: number): Promise<Picture> {
  const { width, height } = await sizeOf(file);
  const resource = await createImageBitmap(file, {
    resizeWidth: Math.ceil(width * part),
    resizeHeight: Math.ceil(height * part),
    resizeQuality: 'high',
  });
  return { width, height, resource };
}

/** An image element that nobody draws reads only the head of its file. */
async function sizeOf(file: Blob) {
  const image = new Image();
  image.src = URL.createObjectURL(file);
  try {
    await new Promise((read, failed) => {
      image.onload = read;
      image.onerror = () => failed(new Error('This is no picture'));
    });
    return { width: image.naturalWidth, height: image.naturalHeight };
  } finally {
    URL.revokeObjectURL(image.src);
  }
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
