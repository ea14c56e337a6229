// One process at a time has the turn. Plain JavaScript: packages are installed in turn, too.
import { createHash } from 'node:crypto';
// biome-ignore lint/style/noRestrictedImports: Windows has no such files.
import { mkdirSync, rmSync, statSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { dirname, relative } from 'node:path';

/** Linux and Windows keep such places apart from files, and clear them when a process ends. Elsewhere a file stays. */
function placeOf(file) {
  const name = `ciyu-${createHash('sha256').update(file).digest('hex')}`;
  if (process.platform === 'linux') return `\0${name}`;
  if (process.platform === 'win32') return `\\\\?\\pipe\\${name}`;
  // Only short paths are taken.
  return relative('', file);
}

const bornAt = (file) => statSync(file, { throwIfNoEntry: false })?.ctimeMs;

/** False: another process is there. Where there can be no such place, everybody has the turn, which only takes longer. */
const listen = (place) =>
  new Promise((done) => {
    const server = createServer((line) => line.unref());
    server.once('error', ({ code }) => done(code !== 'EADDRINUSE'));
    server.listen(place, () => done(true)).unref();
  });

/** Calls whoever listens. Nothing: they have ended. */
const call = (place) =>
  new Promise((done) => {
    const line = connect(place).resume();
    const ended = new Promise((end) => line.once('close', end));
    line.once('connect', () => done({ ended, leave: () => line.destroy() }));
    line.once('error', () => done());
  });

/**
 * Takes the turn until this process ends, of which the system tells those who wait, however it ends. While another one
 * has it, this gives when that one will have `ended`.
 */
export async function takeTurn(file) {
  const place = placeOf(file);
  try {
    mkdirSync(dirname(file), { recursive: true });
  } catch {
    // What is written next says what is wrong.
  }
  for (;;) {
    const born = bornAt(file);
    if (await listen(place)) return;
    const other = await call(place);
    if (other) return other;
    // A killed process has left the file, unless another one that waited was faster.
    if (bornAt(file) === born) rmSync(file, { force: true });
  }
}

/** Whether some process has the turn now. */
export async function isTaken(file) {
  const other = await call(placeOf(file));
  other?.leave();
  return !!other;
}

/** Done once the turn is ours; `waits` hears of each other that has it before. */
export async function waitForTurn(file, waits = () => {}) {
  for (let other = await takeTurn(file); other; other = await takeTurn(file)) {
    waits();
    await other.ended;
  }
}
