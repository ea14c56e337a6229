/** One of the workers of `makers.ts`. */
import { parentPort } from 'node:worker_threads';
import type { Files } from '../files';
import { isMade } from '../files';
import type { Job } from './makers';
import { filesOf } from './sources';

const known = new Map<string, Promise<Files>>();

parentPort?.on('message', async ({ folder, path }: Job) => {
  try {
    if (!known.has(folder)) known.set(folder, filesOf(folder));
    const content = (await known.get(folder))?.[path];
    if (!content || !isMade(content)) throw new Error('it is not there the second time');
    const made = await content.make();
    parentPort?.postMessage({ content: typeof made === 'string' ? Buffer.from(made) : made });
  } catch (error) {
    parentPort?.postMessage({ problem: error instanceof Error ? error.message : String(error) });
  }
});
