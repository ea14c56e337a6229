/*
 * Checks the places that FairPlaces gives out, which are moments in milliseconds: the lower the
 * place, the sooner the turn. The helper open builds a queue with a fixed clock and with the time
 * that each house has played, and its ask sends in one thing under a house, device or player. A
 * thing stays unfinished until the test calls its end, so the load on the queue is known exactly.
 */
import { EventEmitter } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { Socket } from 'node:net';
import { expect, onTestFinished, test, vi } from 'vitest';
import type { Need } from '../../content/pack/soonestFirst';
import type { Account } from '../../server/Accounts';
import { type Connection, connectionOf } from '../../server/http/Connection';
import { receive } from '../../server/http/receive';
import { FairPlaces } from '../../server/turns/FairPlaces';
import { assign } from '../../src/engine/assign';

/**
 * The time played is counted in minutes.
 */
const HOUR = 60;

/** Each thing takes 10 ms. */
function open(played: Record<string, number> = {}) {
  const clock = vi.spyOn(performance, 'now').mockReturnValue(0);
  onTestFinished(() => clock.mockRestore());
  const http = createServer();
  receive(http, () => {});
  const places = new FairPlaces((house) => played[house] ?? 0);
  const ask = (house: string, who: Pick<Connection, 'device' | 'player'> = {}) => {
    const socket = new Socket();
    http.emit('connection', socket);
    const req = { socket } as IncomingMessage;
    assign(connectionOf(req) as Connection, { house, ...who });
    const response = Object.assign(new EventEmitter(), { req }) as unknown as ServerResponse;
    let asked: Need | undefined;
    let end = () => {};
    const found = places.wait(response, 10, (need) => {
      asked = need;
      return new Promise<void>((done) => {
        end = done;
      });
    });
    // Marks a rejection as handled, since not every test awaits found; the promise that is given
    // back still rejects for those that do.
    found.catch(() => {});
    // The need is read straight away, which works because wait calls the work before it returns.
    return { response, need: asked as Need, end, found };
  };
  return { clock, ask };
}

test('who waits for much comes after all who wait for little, also after a whole class behind one address', async () => {
  const { clock, ask } = open({ '10.0.0.2': HOUR });
  const script = Array.from({ length: 300 }, () => ask('10.0.0.1').need.place);
  const pupils = Array.from({ length: 40 }, (_, i) => ask('10.0.0.1', { device: `${i}` }).need.place);
  // Even the second request of the one without a device comes after all 40 pupils.
  expect(Math.max(...pupils)).toBeLessThan(script[1]);
  expect(ask('10.0.0.2').need.place).toBe(0);
  // However many come from elsewhere, the pupils have their turn.
  clock.mockReturnValue(20);
  expect(ask('10.0.0.4').need.place).toBeGreaterThan(Math.max(...pupils));

  // Others may still want the same: who leaves is let go all the same.
  const { response, need, found } = ask('10.0.0.3');
  response.emit('close');
  expect(need.isAbsent).toBe(true);
  await expect(found).rejects.toThrow();
});

test('strangers wait for each other, however many come, and nobody who has played for longer or shorter does', async () => {
  const { clock, ask } = open({ class: 40 * HOUR, home: HOUR, ...{ new1: 1, new2: 1 } });
  const strangers = Array.from({ length: 600 }, (_, i) => ask(`far ${i}`));
  clock.mockReturnValue(500);
  for (const house of ['class', 'home', 'new1']) expect(ask(house).need.place).toBe(500);
  // 600 strangers at 10 ms each wait in one line: the last has 599 before it, hence 5990. The
  // houses above start from the current moment, 500.
  expect(strangers[599].need.place).toBe(5990);
  // Of equals, one waits for the other.
  expect(ask('new2').need.place).toBe(510);
  for (const { end } of strangers) end();
  // Lets the finished work be taken off the queue before the next one asks.
  await new Promise(setImmediate);
  expect(ask('far 1').need.place).toBe(500);
});

test('behind one address, who has played waits for no strangers', () => {
  const { ask } = open();
  for (let i = 0; i < 300; i++) ask('school', { device: `${i}` });
  const places = [undefined, {} as Account].map(
    (player, i) => ask('school', { device: `new ${i}`, player }).need.place,
  );
  // The 300 things in a row would give 3000; a stranger's new device gets 70 and a player 10.
  expect(places).toEqual([70, 10]);
});
