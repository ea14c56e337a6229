/*
 * Tests what stays in memory and what must not, using forced garbage collection, heap sizes and
 * weak references. One part looks at strings cut from requests and at closed connections. The
 * other fills a store with accounts, lets their players be dropped and loaded again, and checks
 * that no change is lost and no second copy appears. Any strong reference left in a test would
 * keep its object alive and spoil the result.
 */
import { EventEmitter } from 'node:events';
import type { IncomingHttpHeaders, IncomingMessage } from 'node:http';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { afterEach, expect, test, vi } from 'vitest';
import type { WebSocket } from 'ws';
import { type Account, Accounts } from '../../server/Accounts';
import { deviceOf } from '../../server/http/devices';
import { houseOf } from '../../server/http/visitors';
import { befriend, note } from '../../server/player/friends';
import { Line } from '../../server/socket/Line';
import type { Session } from '../../server/socket/Session';
import { Store } from '../../server/store/Store';
import { freshFolder } from './client';

setFlagsFromString('--expose-gc');
/**
 * The flag adds gc to contexts created after it is set, so the function is fetched from a new one.
 */
const collect: () => void = runInNewContext('gc');

/** What a visitor sends, each time in a memory of its own. */
const request = (headers: IncomingHttpHeaders) =>
  ({
    headers: Object.fromEntries(
      Object.entries(headers).map(([name, value]) => [name, Buffer.from(`${value}`).toString()]),
    ),
    socket: { remoteAddress: '127.0.0.1' },
  }) as IncomingMessage;

const MANY = 1500;
const stores: Store[] = [];
// Emptying the list with splice means that a store which a test has closed itself is not closed a
// second time here.
afterEach(() => Promise.all(stores.splice(0).map((store) => store.close())));

function open(folder: string) {
  const store = new Store(folder);
  stores.push(store);
  return new Accounts(store, Date.now);
}

async function town() {
  const folder = freshFolder();
  const accounts = open(folder);
  const added = await Promise.all(Array.from({ length: MANY }, (_, i) => accounts.add({ name: `kid${i}` })));
  const [anna, bella, ...others] = added.flatMap((account) => account ?? []);
  /** So that nobody else is among those whom somebody has asked for lately. */
  const meetOthers = () => others.reduce((sum, { player }) => sum + player.coin, 0);
  return { folder, accounts, anna, bella, meetOthers };
}

/** What is let go is gone only once this turn is over, and the memory was tidied. */
async function letGo() {
  await new Promise((done) => setTimeout(done, 5));
  collect();
}

/**
 * A short string cut from a long one can keep the whole long one alive. A thousand such parts
 * would hold about 15 MB, far above the limit of 1 MB below.
 */
const LONG = 'x'.repeat(15_000);
test.each<[string, (nr: string) => unknown]>([
  ['the address of a visitor', (nr) => houseOf(request({ 'x-forwarded-for': `${LONG}, 2001:db8:${nr}::1` }))],
  [
    'the name of a browser',
    (nr) => deviceOf(request({ cookie: `${LONG}; device=${nr.padStart(36, '0')}` }), [], 0).device,
  ],
])('who keeps %s keeps nothing else of what the visitor has sent', (_what, part) => {
  collect();
  const before = process.memoryUsage().heapUsed;
  const kept = Array.from({ length: 1000 }, (_, i) => part(`${10_000 + i}`));
  collect();
  expect(process.memoryUsage().heapUsed - before).toBeLessThan(1_000_000);
  // Besides showing that the parts differ, this uses them after the measurement, so they cannot be
  // collected before it.
  expect(new Set(kept).size).toBe(1000);
});

test('of too many accounts, those go that were left before the choice of a role, but no newcomers', async () => {
  const store = new Store(freshFolder());
  stores.push(store);
  const accounts = new Accounts(store, Date.now, { most: 2, latest: 2 });
  const played = (await accounts.add({ name: 'played' })) as Account;
  played.player.roleId = 101;
  await accounts.keep(played);
  // Neither first nor second has a role, and they are no longer among the latest two, so they go.
  // Three accounts remain although most is 2, because newcomers are spared.
  for (const name of ['first', 'second', 'third', 'fourth']) await accounts.add({ name });
  await vi.waitFor(() =>
    expect(accounts.list().map(({ name }) => name)).toEqual(['played', 'third', 'fourth']),
  );
});

test('players are let go when enough others have come, but nobody who is still in hand has a second copy', async () => {
  const { anna, bella, meetOthers } = await town();
  // Anna's player is held by a strong reference and bella's only by a weak one, which is the whole
  // difference between them. Reading anna.player later must give this same object, not one loaded
  // anew.
  const held = anna.player;
  const seen = new WeakRef(bella.player);
  meetOthers();
  await letGo();
  expect(seen.deref()).toBeUndefined();
  held.coin = 7;
  expect(anna.player.coin).toBe(7);
});

test('whoever is let go and asked for again in the same moment loses nothing that friends have changed', async () => {
  const { folder, accounts, anna, bella, meetOthers } = await town();
  befriend(anna, bella);
  for (let i = 0; i < 40; i++) {
    note(anna, bella, { from: bella.id, number: i, at: i });
    anna.player.coin++;
    // Not awaited at once, so that the player may be let go while the save is still under way. In
    // the rounds where i is a multiple of 3 the next change does not wait for it either.
    const kept = accounts.keep(anna);
    meetOthers();
    // Sometimes it is on the disk before the next change, and sometimes not.
    if (i % 3) await kept;
    await letGo();
  }
  await Promise.all([accounts.keep(anna), accounts.keep(bella)]);
  // Closed before the folder is opened again, so that what is read next comes from the disk and
  // not from accounts in memory.
  await Promise.all(stores.splice(0).map((store) => store.close()));
  // Forty rounds add one coin each to the 200 at the start. All 40 notes are unread, and the
  // latest, number 39, stands first.
  const back = open(folder).named(anna.id).player;
  expect([back.coin, back.talks[bella.id].unread, back.talks[bella.id].said[0].number]).toEqual([
    240, 40, 39,
  ]);
});

test('who has left and may come back holds no connection', async () => {
  let socket: EventEmitter | undefined = new EventEmitter();
  const line = new Line(socket as WebSocket, {} as Accounts, '', '');
  line.session = {} as Session;
  const seen = new WeakRef(socket);
  socket.emit('close');
  // The test's own reference has to go too, or the socket would live on whatever the line does.
  // The line itself is still used below, so it is not collected along with it.
  socket = undefined;
  await letGo();
  expect([line.isOpen, seen.deref()]).toEqual([false, undefined]);
});
