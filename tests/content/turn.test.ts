/*
 * Tries out waitForTurn with real processes that share one file, since a turn has to hold between
 * processes and outlive a sudden death. One process takes the turn, three more queue up, and the
 * first is killed; what the others print then shows whether they worked one by one.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { expect, test } from 'vitest';

/**
 * Resolved from the working folder, so the tests must be started where content/pack lies.
 */
const MODULE = pathToFileURL('content/pack/turn.mjs').href;

/** Waits for its turn in a process of its own, says so, and keeps it for so many milliseconds. */
async function worker(file: string, keep: number) {
  const code = `
    import { waitForTurn } from ${JSON.stringify(MODULE)};
    await waitForTurn(${JSON.stringify(file)}, () => console.log('waits'));
    console.log('works');
    setTimeout(() => console.log('ends'), ${keep});
  `;
  const child = spawn(process.execPath, ['--input-type=module', '-e', code]);
  const said: string[] = [];
  child.stdout.on('data', (text) => said.push(...`${text}`.trim().split('\n')));
  // Waits for the first words, so the caller knows whether the process works or waits. The end is
  // handed back as a promise inside an object, which leaves it unawaited here.
  await once(child.stdout, 'data');
  return { child, said, done: once(child, 'close') };
}

test('one works at a time; others wait, and nobody for one that was killed', async () => {
  const file = join(mkdtempSync(join(tmpdir(), 'turn-')), 'cache', 'turn');
  const killed = await worker(file, 60_000);
  const others = await Promise.all([1, 2, 3].map(() => worker(file, 300)));
  expect([killed, ...others].map(({ said }) => said)).toEqual([['works'], ['waits'], ['waits'], ['waits']]);
  const order: string[] = [];
  for (const { child } of others)
    child.stdout.on('data', (text) => order.push(...(`${text}`.match(/works|ends/g) ?? [])));
  // SIGKILL can't be caught, so the process has no chance to give its turn back; the others must
  // notice by themselves.
  killed.child.kill('SIGKILL');
  await Promise.all(others.map(({ done }) => done));
  // With overlapping turns two "works" would stand side by side. Which process comes first is left
  // open.
  expect(order).toEqual(['works', 'ends', 'works', 'ends', 'works', 'ends']);
});
