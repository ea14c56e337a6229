import { type AddressInfo, connect, createServer, type Socket } from 'node:net';

/**
 * A wire between client and server. `nextCut` says after how many bytes, of both directions together, it breaks again:
 * what comes after that byte arrives nowhere.
 */
export async function openRelay(port: number, nextCut: () => number) {
  let left = nextCut();
  let cuts = 0;

  const join = (from: Socket, to: Socket) => {
    from.on('error', () => to.destroy());
    from.on('close', () => to.end());
    from.on('data', (data) => {
      if (to.writableEnded) return;
      const passed = data.subarray(0, left);
      left -= passed.length;
      if (left) return to.write(passed);
      to.end(passed);
      from.end();
      left = nextCut();
      cuts++;
    });
  };
  const relay = createServer((client) => {
    const server = connect(port, '127.0.0.1');
    join(client, server);
    join(server, client);
  });
  await new Promise<void>((done) => relay.listen(0, '127.0.0.1', done));

  return {
    port: (relay.address() as AddressInfo).port,
    cuts: () => cuts,
    close: () => relay.close(),
  };
}
