import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

export const hash = (...parts: (string | Uint8Array)[]) => {
  const sum = createHash('sha256');
  for (const part of parts) sum.update(part).update('\0');
  return sum.digest('hex').slice(0, 20);
};

/** Keeps what was made, under a hash of everything it was made from. */
export class MadeBefore {
  private readonly folder: string;
  private readonly used = new Set<string>();

  constructor(cache: string) {
    this.folder = join(cache, 'made');
  }

  async get(
    from: (string | Uint8Array)[],
    make: () => Promise<Uint8Array> | Uint8Array,
  ): Promise<Uint8Array> {
    const key = hash(...from);
    const file = join(this.folder, key);
    this.used.add(key);
    try {
      return await readFile(file);
    } catch {
      const content = await make();
      await mkdir(this.folder, { recursive: true });
      await writeFile(`${file}.new`, content);
      await rename(`${file}.new`, file);
      return content;
    }
  }
}
