import { mkdirSync, rmSync, statSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { dirname, join, relative } from 'node:path';

/** The system takes only short paths here. Windows keeps such places apart from files. */
const placeOf = (file: string) =>
  process.platform === 'win32' ? join('\\\\?\\pipe', file) : relative('', file);

const bornAt = (file: string) => statSync(file, { throwIfNoEntry: false })?.ctimeMs;

/** False: another process is there. A disk that has no such places lets everybody work, which only takes longer. */
const listen = (place: string) =>
  new Promise<boolean>((done) => {
    const server = createServer((line) => line.unref());
    server.once('error', ({ code }: NodeJS.ErrnoException) => done(code !== 'EADDRINUSE'));
    server.listen(place, () => done(true)).unref();
  });

/** Calls whoever listens. Nothing: they have ended. */
const call = (place: string) =>
  new Promise<{ ended: Promise<void> } | undefined>((done) => {
    const line = connect(place);
    const ended = new Promise<void>((end) => line.once('close', () => end()));
    line.once('connect', () => done({ ended }));
    line.once('error', () => done(undefined)).resume();
  });

/**
 * One process at a time has the turn, from here to its end, of which the system tells those who wait, however it comes.
 * Gives nothing when the turn is ours, and otherwise when the other will have `ended`.
 */
export async function takeTurn(file: string) {
  mkdirSync(dirname(file), { recursive: true });
  const place = placeOf(file);
  while (!(await listen(place))) {
    const born = bornAt(file);
    const other = await call(place);
    if (other) return other;
    // What a killed process has left. Another one that waited may have been faster.
    if (bornAt(file) === born) rmSync(file, { force: true });
  }
}
