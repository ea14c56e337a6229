import { createServer } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { expect, onTestFinished, test, vi } from 'vitest';
import { type Connection, connectionOf } from '../../server/http/Connection';
import { receive } from '../../server/http/receive';
import { waitFor } from '../support/waitFor';

vi.mock('../../server/settings', async (original) => ({
  ...(await original<typeof import('../../server/settings')>()),
  FILE_HANDLES: 60,
}));

test('where a script takes all connections that there can be, its own go, and neither players nor families', async () => {
  const http = createServer();
  receive(http, (request, response) => {
    const connection = connectionOf(request) as Connection;
    connection.house = request.url ?? '';
    connection.played = request.url === '/player' ? 1 : 0;
    // Whom nothing is said waits for us; the others rest.
    if (request.url !== '/family') response.end('here');
  });
  await new Promise<void>((done) => http.listen(0, '127.0.0.1', done));
  onTestFinished(() => void http.close().closeAllConnections());
  const gone: string[] = [];
  const come = (path: string) => {
    const visitor = connect((http.address() as AddressInfo).port, '127.0.0.1').resume();
    visitor.on('close', () => gone.push(path)).write(`GET ${path} HTTP/1.1\r\nHost: a\r\n\r\n`);
  };
  come('/player');
  for (let i = 0; i < 40; i++) come('/script');
  for (let i = 0; i < 3; i++) come('/family');
  await waitFor(() => expect(gone).toEqual(Array(14).fill('/script')));
});
