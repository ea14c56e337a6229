/*
 * Ends TLS with a self-signed certificate and hands everything on in plain HTTP to a port of this
 * machine. Ordinary requests are streamed through node:http, while upgrades are written by hand
 * onto a raw socket that is then piped both ways.
 */
import { request } from 'node:http';
import { createServer } from 'node:https';
import { type AddressInfo, connect } from 'node:net';
import { selfSigned } from './certificate';

/** Stands in front of a server as proxies on the web do: it speaks https, passes the host's name on, and nothing else. */
export async function tlsProxy(host: string, port: number) {
  const proxy = createServer(selfSigned(host), (asked, response) => {
    const { method, url: path, headers } = asked;
    const passedOn = request({ port, method, path, headers }, (answer) => {
      response.writeHead(answer.statusCode ?? 502, answer.headers);
      answer.pipe(response);
    });
    passedOn.on('error', () => response.destroy());
    asked.pipe(passedOn);
  });
  proxy.on('upgrade', ({ method, url, rawHeaders }, client, head) => {
    const server = connect(port, '127.0.0.1', () => {
      // Raw headers alternate names and values: ['Host', 'a'] becomes "Host: a" and a line end.
      const lines = rawHeaders.map((text, i) => (i % 2 ? `${text}\r\n` : `${text}: `));
      server.write(`${method} ${url} HTTP/1.1\r\n${lines.join('')}\r\n`);
      // Bytes that came along with the upgrade request must go out before the pipe adds later
      // ones.
      server.write(head);
      client.pipe(server).pipe(client);
    });
    // Pipes don't pass errors on, and an error without a listener would be thrown.
    for (const [end, other] of [
      [client, server],
      [server, client],
    ])
      end.on('error', () => other.destroy());
  });
  await new Promise<void>((ready) => {
    proxy.listen(0, '127.0.0.1', ready);
  });
  return {
    port: (proxy.address() as AddressInfo).port,
    close() {
      proxy.close();
      proxy.closeAllConnections();
    },
  };
}
