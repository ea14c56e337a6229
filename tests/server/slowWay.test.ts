/*
 * Puts a delaying relay between a client and the server, and checks that a full load of requests
 * sent at once is still answered. The login goes straight to the server, while the game connection
 * runs through the relay, where a question and its answer take at least 100 ms together.
 */
import { type AddressInfo, connect, createServer } from 'node:net';
import { afterEach, expect, onTestFinished, test } from 'vitest';
import { MOST_AT_ONCE } from '../../src/net/protocol';
import { Client, closeAll, logIn, serve } from './client';

afterEach(closeAll);

/** The port of a way to the server that takes 50 ms in each direction. */
async function slowWay(port: number) {
  const way = createServer((near) => {
    const far = connect(port, '127.0.0.1');
    for (const [from, to] of [
      [near, far],
      [far, near],
    ]) {
      // Every piece waits equally long, so the pieces arrive in the order in which they were sent.
      from.on('data', (data) => setTimeout(() => to.write(data), 50));
      // When one side closes, the other is torn down too. The empty listener is needed because a
      // socket error without one would end the process.
      from.on('close', () => to.destroy()).on('error', () => {});
    }
  });
  // Port 0 lets the system choose a free one, which is known only once the relay listens.
  await new Promise<void>((done) => way.listen(0, '127.0.0.1', done));
  onTestFinished(() => void way.close());
  return (way.address() as AddressInfo).port;
}

test('on a slow way, as many changes as a page sends at once are answered, and what it asks behind them', async () => {
  const { port, url } = await serve();
  const { MemberToken } = await logIn(url, 'player');
  const client = await Client.open(await slowWay(port));
  const { Data } = await client.ask('Account.Init', { MemberToken });
  const { AccountId } = Data.User;
  // Nothing is awaited here, so all requests are under way before the first answer can return. The
  // numbers run from 1, and none repeats.
  const changes = Array.from({ length: MOST_AT_ONCE }, (_, i) =>
    client.ask('MySpace.Info', { AccountId, RequestId: i + 1 }),
  );
  const questions = Array.from({ length: 4 }, () => client.ask('Client.HeartBeat'));
  const codes = (await Promise.all([...changes, ...questions])).map(({ Code }) => Code);
  expect(codes).toEqual(Array(MOST_AT_ONCE + 4).fill(200));
});
