/*
 * Floods a running server with 300 foreign reports, then checks that a player's message still
 * reaches the console log uncut. A second burst, from the player alone, checks that answers and
 * log agree: one line for each answer with code 200.
 */
import { afterAll, expect, test, vi } from 'vitest';
import { Client, closeAll, serve } from './client';

afterAll(async () => {
  vi.restoreAllMocks();
  await closeAll();
});

test('what a player writes is in the log, whole, however much strangers report; else the player hears that it is not', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  const server = await serve();
  const { client } = await Client.play(server, 'player');
  const report = (place: number) =>
    fetch(`${server.url}/act_record/`, {
      method: 'POST',
      headers: { 'x-forwarded-for': `10.0.0.${place}` },
      body: '{"msg":"noise"}',
    });
  // The remainder spreads the 300 reports over fifteen addresses, 20 from each.
  await Promise.all(Array.from({ length: 300 }, (_, i) => report(i % 15)));

  const Content = `${'好'.repeat(999)}。`;
  expect((await client.ask('Account.Proposal', { Content })).Code).toBe(200);
  expect(log).toHaveBeenLastCalledWith(expect.stringContaining(Content));

  // Forgets the earlier calls, so that the count below covers this burst alone.
  log.mockClear();
  const answers = await Promise.all(
    Array.from({ length: 50 }, () => client.ask('Account.Proposal', { Content: '你好' })),
  );
  const taken = answers.filter(({ Code }) => Code === 200);
  expect(taken.length).toBeLessThan(50);
  expect(log).toHaveBeenCalledTimes(taken.length);
});
