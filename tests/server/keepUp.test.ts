/*
 * Runs scripts/keepUp.mjs in real processes and checks when it starts a game again. Each game is a
 * small program given as text. The helper writes it into a fresh folder, lets a keeper process
 * look after it, and returns the number of starts, the keeper's exit status and the last line of
 * its errors. Games that behave differently at their second start find a file that the first one
 * left beside them.
 */
import { spawn, spawnSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import { expect, test } from 'vitest';
import { endOf } from '../../scripts/keepUp.mjs';
import { freshFolder } from './client';

/** How often a game is started that does this each time, and what is told of it in the end. */
function keepUp(work: string) {
  const folder = freshFolder();
  // Each start appends one dot here, so the length of the file counts the starts across all
  // processes.
  const starts = join(folder, 'starts');
  const game = join(folder, 'game.mts');
  writeFileSync(
    game,
    `import { appendFileSync } from 'node:fs';
    appendFileSync(${JSON.stringify(starts)}, '.');
    ${work}`,
  );
  const keeper = join(folder, 'keeper.mjs');
  // Relative to the working directory and with forward slashes, also on Windows, where relative()
  // gives backslashes.
  const path = relative('', game).replaceAll('\\', '/');
  // PORT is set in the keeper, not in the game, so a game that prints it shows that settings are
  // passed on.
  writeFileSync(
    keeper,
    `import { keepUp } from ${JSON.stringify(pathToFileURL('scripts/keepUp.mjs').href)};
    process.env.PORT = 'the one that was set';
    await keepUp(${JSON.stringify(path)});`,
  );
  // Blocks until the keeper has ended, so every game given here has to come to an end by itself.
  const { status, stderr } = spawnSync(process.execPath, [keeper], { encoding: 'utf8' });
  // Only the last line counts. Without any errors it is an empty string, not undefined, as
  // splitting an empty string gives one empty part.
  return [readFileSync(starts, 'utf8').length, status, stderr.trim().split('\n').at(-1)];
}

// Each row ends with starts, status and last line. The games that exit do so in the callback of
// send, when the message is out. A game that was open and ends with 3 is started five times, then
// the keeper gives up with 1; one that never said it was open is not started again.
test.each<[string, string, ReturnType<typeof keepUp>]>([
  [
    'once it was open, until it has ended again and again',
    "process.send('open', () => process.exit(3));",
    [5, 1, expect.stringContaining('stays down: see above')],
  ],
  ['not when it has ended as it should', "process.send('open', () => process.exit(0));", [1, 0, '']],
  ['not when its start has failed', "console.error('No room'); process.exit(1);", [1, 1, 'No room']],
])('a game that has ended is opened again %s', (_, work, told) => {
  expect(keepUp(work)).toEqual(told);
});

test('a process that the system refuses counts as one that has ended', async () => {
  const refused = () => {
    throw new Error('No memory');
  };
  // Three ways to end: spawning throws at once, spawning reports its error later as an event, and
  // a process that does start ends with status 1. Only the first two count as refused.
  const ends = await Promise.all([
    endOf(refused),
    endOf(() => spawn('/there/is/none')),
    endOf(() => spawn('false')),
  ]);
  expect(ends).toEqual([
    [1, 'refused'],
    [1, 'refused'],
    [1, null],
  ]);
});

test('a game that has grown begins anew once nobody plays, as after no fault', () => {
  // The first three looks find somebody playing, the fourth nobody. If close() came earlier, its
  // own look would still be among the first three and print 'too soon'. The second start finds the
  // file and ends with 0, which makes two starts. Should close() never come, the timer ends the
  // game with 1.
  const work = `
    import { existsSync, writeFileSync } from 'node:fs';
    import { beginAnewAfterRush } from ${JSON.stringify(pathToFileURL('server/beginAnew.ts').href)};
    const isBack = new URL('back', import.meta.url);
    process.send('open');
    if (existsSync(isBack)) process.exit(0);
    let looks = 0;
    const isPlayed = () => looks++ < 3;
    const close = async () => {
      writeFileSync(isBack, '');
      if (isPlayed()) console.error('too soon');
    };
    beginAnewAfterRush({ isPlayed, close }, { rest: 50, much: 0 });
    setTimeout(() => process.exit(1), 10_000);`;
  expect(keepUp(work)).toEqual([2, 0, '']);
});

test('a game that is opened again knows the browsers that it has seen', () => {
  // The first start gets its cookie at 1000, keeps it in a file and fails on purpose. The second
  // shows that cookie at 2000 and must still be told 1000: a cookie it didn't recognise would
  // count as new.
  const work = `
    import { existsSync, readFileSync, writeFileSync } from 'node:fs';
    import { deviceOf } from ${JSON.stringify(pathToFileURL('server/http/devices.ts').href)};
    const file = new URL('cookie', import.meta.url);
    const cookie = existsSync(file) ? readFileSync(file, 'utf8') : undefined;
    const seen = deviceOf({ headers: { host: 'localhost', cookie } }, [], cookie ? 2000 : 1000);
    if (cookie) {
      console.error('since ' + seen.since);
      process.exit(0);
    }
    writeFileSync(file, seen.cookie);
    process.send('open', () => process.exit(3));`;
  expect(keepUp(work)).toEqual([2, 0, 'since 1000']);
});

test('a game has the settings that its command was given', () => {
  expect(keepUp('console.error(process.env.PORT);')).toEqual([1, 0, 'the one that was set']);
});

test('a game that is looked after lets in many at once, and nobody once it ends', () => {
  // Counts the connections taken within one turn of the event loop. As soon as that is more than
  // 32, the game emits SIGTERM to itself, and a visit after closing has to be refused. If so many
  // never come at once, the game ends after ten seconds without printing the expected code.
  const work = `
    import { createServer } from 'node:http';
    import { connect } from 'node:net';
    import { stayOpen } from ${JSON.stringify(pathToFileURL('server/stayOpen.ts').href)};
    const http = createServer().listen(0, '127.0.0.1', () => {
      const { port } = http.address();
      const visit = () => new Promise((tell) => {
        connect(port, '127.0.0.1', () => tell('let in')).on('error', ({ code }) => tell(code));
      });
      const close = async () => {
        http.close();
        console.error(await visit());
      };
      stayOpen({ http, close });
      let came = 0;
      http.on('connection', () => came++);
      const turn = () => {
        if (came > 32) return process.emit('SIGTERM');
        came = 0;
        setImmediate(turn);
      };
      turn();
      setInterval(() => Array.from({ length: 100 }, visit), 100);
      setTimeout(() => process.exit(0), 10_000);
    });`;
  expect(keepUp(work)).toEqual([1, 0, 'ECONNREFUSED']);
});

test.skipIf(process.platform === 'win32')(
  'who comes while a game is opened again is let in once it is',
  () => {
    // The first start leaves its address, waits for a message from the keeper and kills itself,
    // with no chance to tidy up. The second sends its request to that address 300 ms before it
    // listens. The request has to wait and be answered; had it been refused, the error's code
    // would be printed instead.
    const work = `
    import { once } from 'node:events';
    import { existsSync, readFileSync, writeFileSync } from 'node:fs';
    import { createServer } from 'node:http';
    import { setTimeout } from 'node:timers/promises';
    import { openDoors } from ${JSON.stringify(pathToFileURL('server/http/doors.ts').href)};
    import { listen } from ${JSON.stringify(pathToFileURL('server/settings.ts').href)};
    const address = new URL('address', import.meta.url);
    const isBack = existsSync(address);
    const visit = isBack && fetch(readFileSync(address, 'utf8')).catch(({ cause }) => cause);
    if (isBack) await setTimeout(300);
    const http = createServer((_, response) => response.end('let in'));
    await listen(http, 0);
    openDoors(http);
    if (!isBack) {
      writeFileSync(address, 'http://127.0.0.1:' + http.address().port);
      await once(process, 'message');
      process.kill(process.pid, 'SIGKILL');
    }
    const answer = await visit;
    console.error(answer.code ?? (await answer.text()));
    process.exit(0);`;
    expect(keepUp(work)).toEqual([2, 0, 'let in']);
  },
);
