import type { ImageResource } from 'pixi.js';
import { download, tryOnce } from './download';
import { encodeAddress } from './names';

/** A decoded picture, or where nothing is drawn only its size in pixels. */
export type Picture = { resource: ImageResource } | { width: number; height: number };

/** What reads the game's files. Tests put a reader of their own in its place. */
export interface Files {
  /** The content of a file, nothing when it is missing. `sized` hears its bytes as soon as they are known, maybe again. */
  read(file: string, sized: (bytes: number) => void): Promise<Uint8Array | undefined>;
  /** Like `read`, but a broken connection is not waited for: a voice that comes late is worse than none. */
  voice(file: string): Promise<Uint8Array | undefined>;
  picture(content: Uint8Array): Promise<Picture>;
}

const fromPage: Files = {
  // Only the version file keeps its name when its content changes.
  read: (file, sized) =>
    download(encodeAddress(file), file === 'version.json' ? 'no-cache' : 'default', sized),
  voice: (file) => tryOnce(encodeAddress(file)),
  async picture(content) {
    return { resource: await createImageBitmap(new Blob([content as BlobPart])) };
  },
};

export let files = fromPage;

export function readFrom(other: Files) {
  files = other;
}
