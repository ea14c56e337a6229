// A worker of `makers.ts`. It begins without TypeScript and learns it only for a script that needs it: from then on every
// large package takes seconds more to load, so those come first.
import { constants, setPriority } from 'node:os';
import { parentPort, workerData } from 'node:worker_threads';

const { script, packages, isQuick } = workerData;

// Where all cores are busy, the thread that answers players comes first. Elsewhere this would hold for all threads.
try {
  if (process.platform === 'linux' && !isQuick) setPriority(constants.priority.PRIORITY_BELOW_NORMAL);
} catch {
  // Some systems forbid it.
}

for (const name of packages) await import(name);
if (script.endsWith('.ts')) (await import('tsx/esm/api')).register();
const { make } = await import(script);

parentPort.on('message', async ({ job, port }) => {
  const givenUp = new AbortController();
  port.once('message', () => givenUp.abort());
  try {
    port.postMessage({ content: await make(job, givenUp.signal) });
  } catch (error) {
    port.postMessage({ problem: error instanceof Error ? error : new Error(String(error)) });
  }
  port.close();
});
parentPort.postMessage('ready');
