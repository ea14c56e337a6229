/*
 * Checks that the store brings back what was saved, writes little, and treats failures and foreign
 * folders with care. Most tests save through one Store, close it and open another on the same
 * folder, so that what is read comes from the disk and not from memory. Spies on the write method
 * of the Database show which parts are written, or let a write fail. Other processes, started and
 * killed on purpose, stand for a second server, a command or a copy.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { Database } from '../../server/store/Database';
import { Store } from '../../server/store/Store';
import { Client, closeAll, freshFolder, logIn, serve } from './client';

afterEach(closeAll);

test('players are as they were after a restart, and their tokens still open the game', async () => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'player');
  await client.ask('Account.Role', { RoleId: 102 });
  await client.ask('Prop.BuyStamina');
  // Everything has to be on the disk before the second server opens the same folder.
  await closeAll();

  const { port, url } = await serve({ folder: server.folder });
  const back = await Client.open(port);
  const { Data } = await back.ask('Account.Init', { MemberToken });
  // The token of the first server still opens the game, and role, coins and pet are those from
  // before the restart.
  expect(Data.User).toMatchObject({ RoleId: 102, ModelId: 102, Coin: 190, Pets: [{ PetModelId: 102 }] });
  expect(Data).toMatchObject({ BuyStaminaNum: 1, StaminaRecovery: { Stamina: 80 } });
  expect((await logIn(url, 'player')).Code).toBe(200);
});

test('no password or token stands on the disk, and only the owner may read the rest', async () => {
  const password = 'pa55word';
  const server = await serve({ password });
  const { MemberToken } = await logIn(server.url, 'player', password);
  await closeAll();
  const folder = join(server.folder, 'records');
  const files = readdirSync(folder).map((name) => join(folder, name));
  // Latin-1 turns every byte into one character, so even a binary file can be searched for text.
  const texts = files.map((file) => readFileSync(file, 'latin1')).join();
  // Proves that names can be found in these files. Without it, the two checks below would also
  // succeed on unreadable data.
  expect(texts).toContain('"name":"player"');
  expect(texts).not.toContain(password);
  expect(texts).not.toContain(MemberToken);
  // The mask keeps the rights of the group and of everybody else, and all of them have to be 0.
  expect(files.map((file) => statSync(file).mode & 0o77)).toEqual(files.map(() => 0));
});

/**
 * Makes a list so long that the store keeps it as a part of its own, apart from the small fields
 * of the record.
 */
const long = (word: string) => Array.from({ length: 1000 }, () => word);

test('only what has changed is written, and all of it comes back', async () => {
  const folder = freshFolder();
  const store = new Store(folder);
  const record = {
    coin: 1,
    name: '小岛主',
    words: long('cat'),
    gone: 1 as number | undefined,
    days: long('1'),
  };
  await store.save('players', 7, record);
  // The spy starts after the first save, so that only later changes are counted.
  const write = vi.spyOn(Database.prototype, 'write');
  const written = () => write.mock.calls.flatMap(([changes]) => changes.map(({ part }) => part));
  record.coin = 2;
  record.gone = undefined;
  await store.save('players', 7, record);
  // Two small fields have changed, but they share one part, and the long lists are not written
  // again.
  expect(written()).toEqual(['']);
  await store.close();

  const next = new Store(folder);
  const [[, loaded]] = next.load<typeof record>('players');
  // The list is changed in place, without a new assignment, and the store has to notice this as
  // well.
  loaded.words.push('dog');
  write.mockClear();
  await next.save('players', 7, loaded);
  expect(written()).toEqual(['words']);
  // A long field that becomes short must not bring its old part back when the record is loaded.
  loaded.days = [];
  await next.save('players', 7, loaded);
  await next.save('players', 8, { coin: 3 });
  await next.remove('players', 8);
  await next.close();
  write.mockRestore();
  const last = new Store(folder);
  expect([...last.load('players')]).toEqual([
    [7, { coin: 2, name: '小岛主', words: [...long('cat'), 'dog'], days: [] }],
  ]);
  await last.close();
});

test('a field that grows for years is written in pieces, and comes back as it was, whatever was done with it', async () => {
  type Learner = { review: Record<string, { step: number; days: string[] }> };
  const folder = freshFolder();
  let store = new Store(folder);
  let player: Learner = { review: {} };
  // The twin goes through the same changes but is never saved, so it shows how the player should
  // look after each restart.
  const twin: Learner = { review: {} };
  const write = vi.spyOn(Database.prototype, 'write');
  let seed = 1;
  const random = (below: number) => {
    // A fixed sequence makes a failure repeatable. The first seed is 48,271, which gives 571 below
    // 900, so the first word is word571. The product stays far below the largest exact integer.
    seed = (seed * 48_271) % 2_147_483_647;
    return seed % below;
  };
  const entry = (step: number) => ({ step, days: long('cat').slice(0, step) });
  for (let round = 0; round < 400; round++) {
    const [word, step, what] = [`word${random(900)}`, random(9), random(40)];
    // Each side gets entries of its own, so that nothing the store does to those of the player
    // reaches the twin.
    for (const each of [player, twin]) {
      // The cases cover a replaced object, one without its first entries, a deleted word, 90
      // changes at once and, most often, a single entry.
      if (what === 0) each.review = { ...each.review, [word]: entry(step) };
      else if (what === 1) each.review = Object.fromEntries(Object.entries(each.review).slice(40 * step));
      else if (what < 8) delete each.review[word];
      else if (what < 12) for (let i = 0; i < 90; i++) each.review[`word${i * step}`] = entry(i % 9);
      else each.review[word] = entry(step);
    }
    // The failure does not strike in this round: 12 can be divided by 3, so no save follows. It
    // waits for the next one.
    if (what === 12) write.mockRejectedValueOnce(new Error('No space is left'));
    // Every third value skips the save, so changes of several rounds pile up. A failed save is
    // ignored here, since a later one has to make up for it.
    if (what % 3) await store.save('players', 7, player).catch(() => {});
    if (what !== 13) continue;
    await store.save('players', 7, player);
    await store.close();
    store = new Store(folder);
    player = store.load<Learner>('players').get(7) as Learner;
    // Comparing the text also compares the order of the words, which toEqual would not do.
    expect(JSON.stringify(player)).toBe(JSON.stringify(twin));
  }
  const [word, known] = Object.entries(player.review)[200];
  player.review[word] = entry(1 + known.step);
  await store.save('players', 7, player);
  // One changed entry among hundreds leads to a single written piece, whose name is the field and
  // a number.
  expect(write.mock.lastCall?.[0]).toMatchObject([{ part: expect.stringMatching(/^review \d+$/) }]);
  const whole = { ...player.review };
  player.review = whole;
  await store.save('players', 7, player);
  // Both changes go past player.review, to an entry and an object that the store has already taken
  // over. They have to throw, because otherwise they would be lost without a sign.
  const unnoticed = [() => known.days.push('dog'), () => Object.assign(whole, { dog: known })];
  for (const change of unnoticed) expect(change).toThrow(TypeError);
  write.mockRestore();
  await store.close();
});

test('what the disk did not take goes with what is saved next', async () => {
  const folder = freshFolder();
  const store = new Store(folder);
  const silent = vi.spyOn(console, 'error').mockImplementation(() => {});
  const write = vi.spyOn(Database.prototype, 'write').mockRejectedValueOnce(new Error('No space is left'));
  await expect(store.save('players', 7, { coin: 1 })).rejects.toThrow();
  await store.save('players', 8, { coin: 2 });
  // The record that failed is written together with the next one, though nobody saved it again.
  expect(write.mock.lastCall?.[0].map(({ id }) => id)).toEqual([7, 8]);
  await store.close();
  for (const spy of [silent, write]) spy.mockRestore();
});

test('a record that can not be written takes only what belongs to it along', async () => {
  const folder = freshFolder();
  const store = new Store(folder);
  const silent = vi.spyOn(console, 'error').mockImplementation(() => {});
  // The three saves start together, without waiting. JSON can't hold the bigint 1n, so player 7
  // fails and takes account 7 along, which has the same number. Player 8 is not affected.
  const saved = [
    store.save('accounts', 7, {}),
    store.save('players', 7, { coin: 1n }),
    store.save('players', 8, {}),
  ];
  const outcomes = (await Promise.allSettled(saved)).map(({ status }) => status);
  expect(outcomes).toEqual(['rejected', 'rejected', 'fulfilled']);
  expect([...store.load('accounts'), ...store.load('players')]).toEqual([[8, {}]]);
  silent.mockRestore();
  await store.close();
});

test('files of older servers are taken over, the one before where one is damaged, and stay', async () => {
  const folder = freshFolder();
  const files = join(folder, 'numbers');
  mkdirSync(files);
  // This file breaks off in the middle of its JSON, so the value has to come from the .old file
  // beside it.
  writeFileSync(join(files, '0.json'), '{"last":');
  writeFileSync(join(files, '0.json.old'), '{"last":10010}');
  const silent = vi.spyOn(console, 'error').mockImplementation(() => {});
  const store = new Store(folder);
  expect([...store.load('numbers')]).toEqual([[0, { last: 10_010 }]]);
  expect(silent.mock.calls.join()).toContain('0.json is damaged');
  silent.mockRestore();
  await store.save('numbers', 0, { last: 10_011 });
  await store.close();
  const next = new Store(folder);
  // The database now goes before the old files, which still say 10,010 and are left in place.
  expect([...next.load('numbers')]).toEqual([[0, { last: 10_011 }]]);
  await next.close();
  expect(readdirSync(files)).toEqual(['0.json', '0.json.old']);
});

test.each<[string, (file: Buffer) => Buffer]>([
  ['is cut off', (file) => file.subarray(0, file.length / 2)],
  ['has lost some pages', (file) => file.fill(0, file.length / 2, file.length / 2 + 20_000)],
  ['is empty', () => Buffer.alloc(0)],
  ['is something else', () => Buffer.from('no database'.repeat(1000))],
])('a database that %s is refused in a sentence, and left as it is', async (_, damage) => {
  const folder = freshFolder();
  const store = new Store(folder);
  // A hundred records with long lists make the file large enough to lose pages in its middle.
  await Promise.all(
    Array.from({ length: 100 }, (_, id) => store.save('players', id, { coin: id, words: long('cat') })),
  );
  await store.close();
  const file = join(folder, 'records', 'data.mdb');
  const damaged = damage(readFileSync(file));
  // The clock of files ticks slowly.
  await setTimeout(20);
  writeFileSync(file, damaged);
  expect(() => new Store(folder)).toThrow(/records is damaged.*backup/);
  // Opening must not change even a damaged file, so that whatever can be saved from it remains.
  expect(readFileSync(file).equals(damaged)).toBe(true);
});

test('a database of a newer version is refused', async () => {
  const newer = freshFolder();
  const database = new Database(newer);
  // Writes a format number far above any in use, past the Store, which would not do so itself.
  await database.write([{ kind: 'format', id: 0, part: '', text: '99' }]);
  await database.close();
  expect(() => new Store(newer)).toThrow(/newer version/);
});

/** Another process that has a database open: as any server, as a command beside it, or in the midst of a copy. */
async function beside(folder: string, as: 'server' | 'command' | 'copy') {
  // With -e, the first argument after the script is argv[1], which is the folder here.
  const open = {
    server: `require('lmdb').open({ path: process.argv[1] + '/records' }).get('');`,
    command: `require('tsx/cjs/api').require('./server/store/Database.ts', process.cwd() + '/x').openKept(process.argv[1]);`,
    copy: `require('lmdb').open({ path: process.argv[1] + '/records' }).useReadTransaction();`,
  }[as];
  // The word is printed only after the database is open, and the timer keeps the process alive
  // until it is killed.
  const stay = `console.log('open'); setInterval(() => {}, 1000);`;
  const other = spawn(process.execPath, ['-e', open + stay, folder], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  onTestFinished(() => void other.kill('SIGKILL'));
  // Waits for that word, so the test goes on only when the folder is really in use.
  await once(other.stdout, 'data');
  return async () => {
    // SIGKILL leaves the process no chance to tidy up. The exit is awaited, so the process is gone
    // when the function returns.
    other.kill('SIGKILL');
    await once(other, 'exit');
  };
}

test('a folder that another server uses is refused, until that one has ended, however it did', async () => {
  const folder = freshFolder();
  // Creates the database first, so that the other process has something to open.
  await new Store(folder).close();
  const end = await beside(folder, 'server');
  expect(() => new Store(folder)).toThrow(/Another game server/);
  await end();
  // The other server was killed and could not sign off, and still the folder is free again.
  await new Store(folder).close();
});

test('a server starts while a backup is made', async () => {
  const folder = freshFolder();
  await new Store(folder).close();
  const end = await beside(folder, 'command');
  await new Store(folder).close();
  await end();
});

test('room is used again after a backup was killed', async () => {
  const folder = freshFolder();
  const store = new Store(folder);
  const play = async (answers: number) => {
    for (let i = 0; i < answers; i++) await store.save('players', 7, { days: long(`${i}`) });
    return statSync(join(folder, 'records', 'data.mdb')).size;
  };
  const before = await play(20);
  // The copy holds a read transaction when it is killed. LMDB doesn't reuse pages that a reader
  // may still see, so a dead reader that stayed listed would make the file grow with every save.
  await (await beside(folder, 'copy'))();
  // Ten times as many saves as before may not even double the size of the file.
  expect(await play(200)).toBeLessThan(2 * before);
  await store.close();
});
