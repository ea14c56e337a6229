import { fork, spawn } from 'node:child_process';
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
const env = { ...process.env, PORT, CIYU_DATA: folder, CIYU_SITES: `http://localhost:${PORT}` };
const server = spawn(process.execPath, ['scripts/server.mjs'], {
  // As much as the smallest machine has for it.
  env: { ...env, NODE_OPTIONS: '--max-old-space-size=400' },
  stdio: ['ignore', 'ignore', 'inherit'],
});
const begin = (file: string, name = '') =>
  fork('scripts/runTyped.mjs', [`scripts/siege/${file}.ts`, name], { env });

const isOpen = () =>
  fetch(`http://localhost:${PORT}/check_in`).then(
    () => true,
    () => false,
  );
while (!(await isOpen())) await setTimeout(100);

/** In ms: how long the class has waited for each answer. */
let waits: number[] = [];
const lesson = begin('lesson').on('message', (ms) => waits.push(Number(ms)));

await setTimeout(PAUSE_MS);
for (const name of ['', ...(names.length ? names : Object.keys(attacks))]) {
  waits = [];
  const attack = name && begin('attack', name);
  await setTimeout(ATTACK_MS);
  if (attack) attack.kill('SIGKILL');
  await setTimeout(PAUSE_MS);
  waits.sort((one, other) => one - other);
  const [half, slowest] = [waits[waits.length >> 1], waits.at(-1)].map((ms) => Math.round(ms ?? 0));
  const late = waits.filter((ms) => ms > LATE_MS).length;
  console.log(JSON.stringify({ attack: name || 'none', answers: waits.length, half, slowest, late }));
}
lesson.kill();
server.kill();
server.once('exit', () => rm(folder, { recursive: true }));
