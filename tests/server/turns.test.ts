import { expect, test, vi } from 'vitest';
import { Turns } from '../../server/Turns';
import { waitFor } from '../support/waitFor';

test('however many ask at once, each has a turn before anybody has a second one, and others are heard after some ms', async () => {
  let now = 0;
  const clock = vi.spyOn(performance, 'now').mockImplementation(() => now);
  const turns = new Turns();
  const order: number[] = [];
  /** How many were answered until others were heard, each time. */
  const between = [0];
  const hear = () => {
    if (between.push(0) < 100) setImmediate(hear);
  };
  hear();
  const players = Array.from({ length: 60 }, (_, i) => i);
  for (const player of players)
    (async () => {
      for (let i = 0; i < 2; i++) {
        await turns.next();
        now += 4;
        order.push(player);
        between[between.length - 1]++;
      }
    })();
  await waitFor(() => expect(between.length).toBe(100));
  clock.mockRestore();
  expect([order, Math.max(...between)]).toEqual([[...players, ...players], 3]);
});
