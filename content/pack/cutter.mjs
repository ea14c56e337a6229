// A worker of `makers.ts` that cuts fonts. Without TypeScript it begins at once: the first screens wait for theirs.
import { readFileSync } from 'node:fs';
import { parentPort } from 'node:worker_threads';
import subsetFont from 'subset-font';

parentPort.on('message', async ({ job: { file, text }, port }) => {
  try {
    const content = await subsetFont(readFileSync(file), text, { targetFormat: 'woff2' });
    port.postMessage({ content });
  } catch (error) {
    port.postMessage({ problem: error.message });
  }
});
