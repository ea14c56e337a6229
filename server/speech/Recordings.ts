import { randomUUID } from 'node:crypto';

/** The size of all recordings together, in bytes: hundreds of sentences. */
const MOST = 64 << 20;
/** Of one player: more than a film has to dub. */
const MOST_OF_ONE = 4 << 20;
/** Less than any word takes. Smaller files count as if they had it, so that there are never too many to go through. */
const LEAST = 16 << 10;

interface Kept {
  owner: unknown;
  file: Uint8Array;
}

const sizeOf = ({ file }: Kept) => Math.max(file.length, LEAST);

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
    let size = meant.reduce((sum, [, kept]) => sum + sizeOf(kept), 0);
    for (const [name, kept] of meant) {
      if (size <= most) return;
      this.all.delete(name);
      size -= sizeOf(kept);
    }
  }
}
