/*
 * Checks in which order waiting requests get their turn, and how a game line behaves while its
 * requests wait, fail or lose their client. Many tests replace `performance.now` by a number that
 * the simulated work moves on, so costs and waits are exact and take no real time. `setImmediate`
 * marks the rounds of the event loop, in which other work is heard. The real clock is put back
 * before the results are compared.
 */
import { EventEmitter } from 'node:events';
import { createServer, type IncomingMessage } from 'node:http';
import { Socket } from 'node:net';
import { expect, test, vi } from 'vitest';
import type { WebSocket } from 'ws';
import { GivenUp } from '../../content/pack/soonestFirst';
import type { Account, Accounts } from '../../server/Accounts';
import { type Connection, connectionOf } from '../../server/http/Connection';
import { receive } from '../../server/http/receive';
import { Line } from '../../server/socket/Line';
import type { Session } from '../../server/socket/Session';
import { AmongEquals } from '../../server/turns/amongEquals';
import { FairTurns } from '../../server/turns/FairTurns';
import { FrameTurns } from '../../server/turns/FrameTurns';
import { PlayersFirst } from '../../server/turns/PlayersFirst';
import { Turns } from '../../server/turns/Turns';
import { MOST_AT_ONCE } from '../../src/net/protocol';
import { waitFor } from '../support/waitFor';

test('however many ask at once, each has a turn before anybody has a second one, and others are heard after some ms', async () => {
  let now = 0;
  const clock = vi.spyOn(performance, 'now').mockImplementation(() => now);
  const turns = new Turns();
  const order: number[] = [];
  /** How many were answered until others were heard, each time. */
  const between = [0];
  const hear = () => {
    // `push` gives the new length, so a fresh count begins at each round of the event loop, and
    // the chain ends with the hundredth.
    if (between.push(0) < 100) setImmediate(hear);
  };
  hear();
  const players = Array.from({ length: 60 }, (_, i) => i);
  for (const player of players)
    (async () => {
      for (let i = 0; i < 2; i++) {
        await turns.next();
        // A turn costs 4 ms, and nothing else moves the clock.
        now += 4;
        order.push(player);
        between[between.length - 1]++;
      }
    })();
  await waitFor(() => expect(between.length).toBe(100));
  clock.mockRestore();
  // Two answers of 4 ms make 8 ms at most before others are heard. The order shows all sixty
  // players once before the first of them comes again.
  expect([order, Math.max(...between)]).toEqual([[...players, ...players], 2]);
});

test('others are heard as often where many ask one by one, and none of them waits in a line', async () => {
  let now = 0;
  const clock = vi.spyOn(performance, 'now').mockImplementation(() => now);
  // The askers alternate between two separate `Turns`, yet the bound below is for both together:
  // what one has spent must count for the other.
  const turns = [new Turns(), new Turns()];
  let [heard, answered] = [0, 0];
  const rounds: number[] = [];
  const hear = () => {
    heard++;
    if (answered < 60) setImmediate(hear);
  };
  setImmediate(hear);
  for (let i = 0; i < 60; i++)
    setImmediate(async () => {
      await turns[i % 2].next();
      now += 4;
      answered++;
      // Counts the answers within one round of the event loop. Rounds without an answer leave
      // holes, which are filtered out below because `Math.max` would give NaN for them.
      rounds[heard] = (rounds[heard] ?? 0) + 1;
    });
  await waitFor(() => expect(answered).toBe(60));
  clock.mockRestore();
  expect(Math.max(...rounds.filter(Boolean))).toBeLessThanOrEqual(3);
});

test('who has a share of the time comes far more often where the game hears much else', async () => {
  let now = 0;
  const clock = vi.spyOn(performance, 'now').mockImplementation(() => now);
  let heard = 0;
  const hear = () => {
    // Other work takes 20 ms in each round, against 1 ms for a question of a player. After fifty
    // rounds everybody stops asking.
    now += 20;
    if (++heard < 50) setImmediate(hear);
  };
  setImmediate(hear);
  const [others, players] = await Promise.all(
    [0, 0.5].map(async (share) => {
      const turns = new Turns(share);
      let count = 0;
      const ask = async () => {
        while (heard < 50) {
          await turns.next();
          now += 1;
          count++;
        }
      };
      await Promise.all(Array.from({ length: 20 }, ask));
      return count;
    }),
  );
  clock.mockRestore();
  expect(players).toBeGreaterThan(3 * others);
});

test('who plays waits for hardly any other, however many come and ask all the time', async () => {
  let now = 0;
  const clock = vi.spyOn(performance, 'now').mockImplementation(() => now);
  const turns = new FairTurns();
  const heard = () => new Promise(setImmediate);
  const ask = async (player: object, ms: number) => {
    const asked = now;
    await turns.next({ asker: player });
    // Taken before the own work is added to the clock, so it holds nothing but the time spent on
    // others.
    const waited = now - asked;
    now += ms;
    // Lets the event loop come round before asking again, so that those who have been answered can
    // join the line anew.
    await heard();
    return waited;
  };
  const child = {};
  // What they took before anybody else was there counts for nothing.
  for (let i = 0; i < 20; i++) await ask(child, 5);
  now += 2000;
  // A thousand turns of 13 to 14 ms keep the server busy for about 13.5 seconds, from 2.1 seconds
  // on. The child's questions at 8, 10, 12 and 14 seconds therefore all fall into the crowd.
  const others = Array.from({ length: 100 }, async (_, i) => {
    const other = {};
    for (let times = 0; times < 10; times++) await ask(other, 13 + i / 100);
  });
  const waits: number[] = [];
  // By then they have taken more than any child.
  for (let i = 4; i <= 7; i++) {
    while (now < 2000 * i) await heard();
    for (let questions = 0; questions < 3; questions++) waits.push(await ask(child, 2));
  }
  await Promise.all(others);
  clock.mockRestore();
  // Two turns of the others take just under 28 ms, so the child may wait for two of them but not
  // for three.
  expect(Math.max(...waits)).toBeLessThan(30);
});

/**
 * An account with nothing in it but the minutes studied, cast because the rules tested here are
 * given no more.
 */
const studied = (minutes: number) => ({ standing: { minutes } }) as Account;

test.each([
  { who: 'players', player: studied(50), first: 'busy' },
  { who: 'strangers', player: undefined, first: 'new' },
])('among $who, the $first one comes first after a rest of some seconds', async ({ player, first }) => {
  let now = 0;
  const clock = vi.spyOn(performance, 'now').mockImplementation(() => now);
  const turns = new FairTurns();
  const came: string[] = [];
  const ask = async (who: string) => {
    await turns.next({ asker: who, player });
    now += 1;
    came.push(who);
  };
  // Three questions against one: `busy` has taken more than `other` before the rest, and `new` has
  // not been seen at all.
  await Promise.all(['other', 'busy', 'busy', 'busy'].map(ask));
  now += 5000;
  // Empties the very array that `ask` writes to, so only what comes after the rest is compared.
  came.length = 0;
  await Promise.all(['other', 'busy', 'new'].map(ask));
  clock.mockRestore();
  // Where `other` comes does not matter here; only the order of `busy` and `new` is asked for.
  expect(came.find((who) => who !== 'other')).toBe(first);
});

const from = (socket: Socket) => ({ socket, headers: {} }) as IncomingMessage;

test('who plays comes before all others, with or without a name, and has the turns of one, however many connections they open', async () => {
  const http = createServer();
  receive(http, () => {});
  const turns = new PlayersFirst();
  const came: string[] = [];
  // Accounts by device. The twenty greedy connections share one account object, while the names
  // `new 0` to `new 19` and the missing name find none.
  const players = new Map<unknown, Account>([
    ['one', studied(1)],
    ['other', studied(1)],
  ]);
  const ask = (who: string, device?: string) => {
    const request = from(new Socket());
    // No port is opened. The event is emitted by hand for a socket that was never connected, and
    // the connection found for its request is then given player and device.
    http.emit('connection', request.socket);
    const player = players.get(device);
    Object.assign(connectionOf(request) as Connection, { played: 1, player, device });
    return turns.next(request).then(() => came.push(who));
  };
  const many = (who: string, nameOf: (i: number) => string | undefined) =>
    Array.from({ length: 20 }, (_, i) => ask(who, nameOf(i)));
  await Promise.all([
    ...many('nameless', () => undefined),
    ...many('new', (i) => `new ${i}`),
    ...many('greedy', () => 'one'),
    ask('child', 'other'),
  ]);
  // The child asks last of 61 and still comes second, as the greedy connections count as one
  // player.
  expect(came.slice(0, 2)).toEqual(['greedy', 'child']);
  // Twenty greedy turns and the child's fill the places 0 to 20, so nobody without an account came
  // in between.
  expect(came.lastIndexOf('greedy')).toBe(20);
});

test('who goes while they wait never has their turn: whole recordings would be held for it', async () => {
  const turns = new PlayersFirst();
  const [gone, stays] = [new Socket(), new Socket()];
  const came: Socket[] = [];
  for (const socket of [gone, stays]) turns.next(from(socket)).then(() => came.push(socket));
  // Emitted in the same tick as the questions, before either promise could be followed up.
  gone.emit('close');
  await waitFor(() => expect(came).toEqual([stays]));
  // They may ask a thousand times on one line.
  expect(stays.listenerCount('close')).toBe(0);
});

test('what players have asked for on the game line is done though they leave; who never logged in is let go', async () => {
  const turns = new FrameTurns();
  const begun: boolean[] = [];
  // Who has no session asks first, then who has one. Both sockets close right after the question,
  // so the session alone makes the difference.
  for (const session of [undefined, {} as Session]) {
    const socket = new EventEmitter() as WebSocket;
    const line = new Line(socket, {} as Accounts, '', '');
    line.session = session;
    const connection = { asker: line, isNearPlayers: true } as Connection;
    turns.next(connection, line, 1).then(() => begun.push(!!session));
    socket.emit('close');
  }
  await waitFor(() => expect(begun).toEqual([true]));
});

test("accounts that have hardly played and wait for 20 seconds already don't come before a class", async () => {
  const clock = vi.spyOn(performance, 'now').mockReturnValue(0);
  const turns = new FrameTurns();
  const came: string[] = [];
  const ask = (who: string, minutes: number, played: number) => {
    const player = studied(minutes);
    const connection = { asker: player, player, played, isNearPlayers: true } as Connection;
    const line = { visitor: new EventEmitter(), session: {} as Session };
    return turns.next(connection, line, 1).then(() => came.push(who));
  };
  // Nothing is awaited before the clock jumps, so these ten have asked at 0 and count as waiting
  // for 20 seconds when the child asks.
  const all = Array.from({ length: 10 }, () => ask('script', 0, 0));
  clock.mockReturnValue(20_000);
  await Promise.all([...all, ask('child', 1, 50 * 60_000)]);
  clock.mockRestore();
  expect(came[0]).toBe('child');
});

test('a thousand players behind one address who ask at one moment keep nobody elsewhere waiting', async () => {
  const turns = new FairTurns();
  const came: string[] = [];
  const ask = (who: string, house: string) =>
    turns.next({ asker: who }, undefined, house).then(() => came.push(who));
  // The whole crowd asks before the child does. Taken in order of arrival, the child would be at
  // place 1000; a few places are left open for turns given before it came.
  const all = Array.from({ length: 1000 }, (_, i) => ask(`${i}`, 'crowd'));
  await Promise.all([...all, ask('child', 'school')]);
  expect(came.indexOf('child')).toBeLessThan(5);
});

test('of a thousand behind one address, who has asked for little comes first, however late', async () => {
  const turns = new FairTurns();
  const came: string[] = [];
  const ask = (who: string) =>
    turns.next({ asker: who, player: studied(50) }, undefined, 'school').then(() => came.push(who));
  // Each greedy one has asked for ten things at once.
  const greedy = Array.from({ length: 1000 }, (_, i) => ask(`${i % 100}`));
  await Promise.all([...greedy, ask('child')]);
  expect(came).toHaveLength(1001);
  // Each of the hundred may have one turn before the child, with a few to spare, but not a second
  // round of them.
  expect(came.indexOf('child')).toBeLessThan(110);
});

test('behind one address, everybody who stays has a turn, however many leave', async () => {
  const turns = new FairTurns();
  const visitors = Array.from({ length: 100 }, () => new EventEmitter());
  const came: number[] = [];
  // The minutes run from 0 to 6 in a mixed order, so those who leave are taken out from among
  // visitors of different standing.
  for (const [i, visitor] of visitors.entries())
    turns.next({ asker: visitor, player: studied(i % 7) }, visitor, 'school').then(() => came.push(i));
  for (const [i, visitor] of visitors.entries()) if (i % 3) visitor.emit('close');
  // Of the numbers 0 to 99, 34 can be divided by three: 0, 3, up to 99.
  await waitFor(() => expect(came).toHaveLength(34));
  expect(came.every((i) => i % 3 === 0)).toBe(true);
});

test('for long work, players wait only for those who have studied for about as long', async () => {
  const readers = new AmongEquals();
  const aheadOf = (minutes: number) =>
    new Promise<number>((tell) => {
      readers.wait(studied(minutes), async (ahead) => tell(ahead));
    });
  const all = await Promise.all([0, 0, 0, 20, 0, 30].map(aheadOf));
  // Who has studied for 0 minutes counts only the others with 0 ahead, hence 0, 1, 2 and 3. The
  // one with 20 has none ahead, and the one with 30 waits just for the one with 20.
  expect(all).toEqual([0, 1, 2, 0, 3, 1]);
  // Work that is done no longer counts as ahead.
  expect(await aheadOf(0)).toBe(0);
});

/** A game line, and what was said on it. */
function openLine() {
  const sent: string[] = [];
  // Does nothing by itself: tests emit its events by hand, and what is sent is collected as text.
  const socket = Object.assign(new EventEmitter(), {
    close() {},
    resume() {},
    ping() {},
    send: (text: string) => sent.push(text),
  });
  const accounts = { keep: async () => true } as unknown as Accounts;
  return { line: new Line(socket as unknown as WebSocket, accounts, '', ''), socket, sent };
}

test('who comes back again and again while a request is carried out is let go, and the last line waits for it', async () => {
  const [first, second, third] = [1, 2, 3].map(() => openLine().line);
  // Gets its real value only when the work of the first request begins. That is why a round of the
  // event loop is awaited before anything else: called earlier, `end` would end nothing.
  let end = () => {};
  first.answer({ Path: 'Long' }, () => new Promise((done) => (end = done)));
  await new Promise(setImmediate);
  second.follow(first);
  const waiting = second.answer({ Path: 'Short' }, async () => {});
  second.close();
  expect(await waiting).toBe(false);
  // The second line is closed already, but it was itself waiting for the first. The third must not
  // begin before the first has ended, though the request between them was let go.
  third.follow(second);
  let isBegun = false;
  const answered = third.answer({ Path: 'Short' }, async () => {
    isBegun = true;
  });
  // Gives a request that wrongly does not wait the time to begin.
  await new Promise(setImmediate);
  expect(isBegun).toBe(false);
  end();
  await answered;
  expect(isBegun).toBe(true);
});

test('a request of somebody who has left is given up without an answer, and the news after it still come', async () => {
  const { line, sent } = openLine();
  await expect(line.answer({ Path: 'Long' }, () => Promise.reject(new GivenUp()))).rejects.toThrow(GivenUp);
  line.sayInTurn('News', {});
  line.tell('More', {});
  await line.quiet();
  // Nothing is sent for `Long`, and the failed request does not block the two messages behind it,
  // which keep their order.
  expect(sent).toEqual(['{"Path":"News"}', '{"Path":"More"}']);
});

test('a client that asks on waits until it tells what it has heard', async () => {
  const { line, socket } = openLine();
  // Equal values make the socket count as open, which is how the state of a `ws` socket is read.
  Object.assign(socket, { OPEN: 1, readyState: 1 });
  line.session = { account: { player: { unheard: [] as unknown[] } } } as Session;
  // As many messages as may be under way at once, with none of them confirmed, so the next step
  // has to wait for the pong.
  for (let i = 0; i < MOST_AT_ONCE; i++) line.tell('News', {});
  let goesOn = false;
  line.untilHeard().then(() => {
    goesOn = true;
  });
  await new Promise(setImmediate);
  expect(goesOn).toBe(false);
  socket.emit('pong', '1');
  await waitFor(() => expect(goesOn).toBe(true));
});
