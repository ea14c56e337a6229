// One process at a time has the turn. Plain JavaScript: packages are installed in turn, too.
import { mkdirSync, rmSync, statSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { dirname, join, relative } from 'node:path';

/** The system takes only short paths here. Windows keeps such places apart from files. */
const placeOf = (file) => (process.platform === 'win32' ? join('\\\\?\\pipe', file) : relative('', file));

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
    line.once('connect', () => done({ ended }));
    line.once('error', () => done());
  });

/**
 * Takes the turn until this process ends, of which the system tells those who wait, however it ends. While another one
 * has it, this gives when that one will have `ended`.
 */
export async function takeTurn(file) {
  try {
    mkdirSync(dirname(file), { recursive: true });
  } catch {
    // What is written next says what is wrong.
  }
  const place = placeOf(file);
  while (!(await listen(place))) {
    const born = bornAt(file);
    const other = await call(place);
    if (other) return other;
    // A killed process has left it. Another one that waited may have been faster.
    if (bornAt(file) === born) rmSync(file, { force: true });
  }
}
