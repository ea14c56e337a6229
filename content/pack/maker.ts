/** One of the workers of `makers.ts`. */
import { type MessagePort, parentPort } from 'node:worker_threads';
import type { Files } from '../files';
import { isMade } from '../files';
import type { Job } from './makers';
import { filesOf } from './sources';

const known = new Map<string, Promise<Files>>();

parentPort?.on('message', async ({ job, port }: { job: Job; port: MessagePort }) => {
  const { folder, path } = job;
  try {
    if (!known.has(folder)) known.set(folder, filesOf(folder));
    const content = (await known.get(folder))?.[path];
    if (!content || !isMade(content)) throw new Error('it is not there the second time');
    const made = await content.make();
    port.postMessage({ content: typeof made === 'string' ? Buffer.from(made) : made });
  } catch (error) {
    port.postMessage({ problem: error instanceof Error ? error.message : String(error) });
  }
});
