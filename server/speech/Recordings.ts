import { randomUUID } from 'node:crypto';

/** The size of all recordings together, in bytes: hundreds of sentences. */
const MOST = 64 << 20;
/** Of one player: more than a film has to dub. */
const MOST_OF_ONE = 4 << 20;

interface Kept {
  owner: unknown;
  file: Uint8Array;
}

/** The last recordings, so that a child can listen to itself. They never reach the disk. */
export class Recordings {
  private readonly all = new Map<string, Kept>();

  get(name: string) {
    return this.all.get(name)?.file;
  }

  /** Gives the name of the recording. */
  keep(file: Uint8Array, owner: unknown) {
    const name = `recording/${randomUUID()}.wav`;
    this.all.set(name, { file, owner });
    this.bound(MOST_OF_ONE, (kept) => kept.owner === owner);
    this.bound(MOST, () => true);
    return name;
  }

  /** Forgets the oldest of these until the rest is small enough. */
  private bound(most: number, isMeant: (kept: Kept) => boolean) {
    const meant = [...this.all].filter(([, kept]) => isMeant(kept));
    let size = meant.reduce((sum, [, { file }]) => sum + file.length, 0);
    for (const [name, { file }] of meant) {
      if (size <= most) return;
      this.all.delete(name);
      size -= file.length;
    }
  }
}
