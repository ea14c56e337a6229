/*
 * Checks that receive closes the answers to requests pipelined over one connection once the
 * visitor hangs up. The handler never ends an answer, so all three are still open at that moment.
 */
import { createServer } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { expect, test } from 'vitest';
import { receive } from '../../server/http/connections';
import { waitFor } from '../support/waitFor';

test('who leaves is waited for by none of the answers that they had asked for in a row', async () => {
  const left: (string | undefined)[] = [];
  let asked = 0;
  const http = createServer();
  receive(http, ({ url }, response) => {
    asked++;
    response.once('close', () => left.push(url));
  });
  await new Promise<void>((done) => http.listen(0, '127.0.0.1', done));
  const visitor = connect((http.address() as AddressInfo).port, '127.0.0.1');
  const paths = ['/1', '/2', '/3'];
  visitor.write(paths.map((path) => `GET ${path} HTTP/1.1\r\nHost: localhost\r\n\r\n`).join(''));
  await waitFor(() => expect(asked).toBe(3));
  visitor.destroy();
  // The closes may come in any order, hence the sort.
  await waitFor(() => expect(left.sort()).toEqual(paths));
  http.close();
});
