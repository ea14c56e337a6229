import { fork, spawn } from 'node:child_process';
import { randomBytes } from 'node:crypto';
import { mkdtempSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { stop } from '../setup.mjs';
import { attacks } from './attacks';

const ATTACK_MS = 20_000;
/** Until all have come, and after each attack: what is answered late has come by then, or is lost. */
const PAUSE_MS = 12_000;
/** Nobody should wait for longer. */
const LATE_MS = 1000;

const names = process.argv.slice(2);
const unknown = names.find((name) => !Object.hasOwn(attacks, name));
if (unknown) stop(`There is no attack "${unknown}". There are: ${Object.keys(attacks).join(', ')}`);

const PORT = '8790';
const folder = mkdtempSync(join(tmpdir(), 'ciyu-siege-'));
const env = {
  ...process.env,
  PORT,
  CIYU_DATA: folder,
  CIYU_SITES: `http://localhost:${PORT}`,
  // Only with one there is a player whose password can be guessed.
  CIYU_PASSWORD: randomBytes(9).toString('hex'),
};
const begin = (file: string, ...args: string[]) => fork(`scripts/siege/${file}.ts`, args, { env });
const ended = (what: string) => stop(`${what} has ended too soon.`);

const server = spawn(process.execPath, ['scripts/server.mjs'], {
  // As much as the smallest machine has for it.
  env: { ...env, NODE_OPTIONS: '--max-old-space-size=400' },
  stdio: ['ignore', 'pipe', 'inherit'],
});
server.once('exit', () => ended('The server'));
process.once('exit', () => server.kill());
await new Promise<void>((open) =>
  server.stdout.on('data', (told) => `${told}`.includes(`port ${PORT}`) && open()),
);

/** How long the class has waited for each answer, in ms, and since when. */
let waits: { ms: number; since: number }[] = [];
const lesson = begin('lesson').once('exit', () => ended('The lesson'));
lesson.on('message', (wait) => waits.push(wait as (typeof waits)[0]));

await setTimeout(PAUSE_MS);
for (const name of ['', ...(names.length ? names : Object.keys(attacks))]) {
  waits = [];
  const begunAt = Date.now();
  const attack = name ? begin('attack', name) : undefined;
  await setTimeout(ATTACK_MS);
  attack?.kill('SIGKILL');
  const endedAt = Date.now();
  await setTimeout(PAUSE_MS);
  const answers = waits.filter(({ since }) => begunAt <= since && since < endedAt).map(({ ms }) => ms);
  answers.sort((one, other) => one - other);
  const [half, slowest] = [answers[answers.length >> 1], answers.at(-1)];
  const late = answers.filter((ms) => ms > LATE_MS).length;
  console.log(JSON.stringify({ attack: name || 'none', answers: answers.length, half, slowest, late }));
}
for (const each of [lesson, server]) each.removeAllListeners('exit').kill();
server.once('exit', () => rm(folder, { recursive: true }));
