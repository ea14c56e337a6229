import type { RequestListener, Server } from 'node:http';
import type { Socket } from 'node:net';
import { logFor } from '../log';
import { Connection, connections, MOST_ASKED } from './Connection';
import { guard, MOST_HEADERS, refuse } from './guard';
import { makeRoom } from './makeRoom';

/** The fastest line of a house brings no more than some MB meanwhile. */
const COUNT_MS = 100;
/** Who neither sends nor reads for so long has gone. */
const SILENT_MS = 10 * 60_000;
/** Proxies keep their connections for two minutes: what they send just as we end one would be lost. */
const KEPT_MS = 125_000;

/** Has visitors answered. What fails on the way to them is heard, or it would end the server, and what it holds is bounded. */
export function receive(http: Server, answer: RequestListener) {
  http.on('connection', (socket) => {
    const connection = new Connection(socket);
    connections.set(socket, connection);
    guard(socket, connection);
    connection.rest();
    socket
      // Each thing that is asked for hears when the visitor goes.
      .setMaxListeners(socket.getMaxListeners() + MOST_ASKED)
      .on('error', () => {})
      .prependOnceListener('close', () => {
        connections.delete(socket);
        connection.forsake();
      });
  });
  http.on('request', (request, response) => {
    const connection = connections.get(request.socket);
    if (!connection) return;
    connection.awaits(response);
    // What waits behind an answer that isn't read, or not even made, would fill the memory.
    if (response.socket) answer(request, response);
    else response.once('socket', () => answer(request, response));
  });
  // Thousands can go at once in the middle of what they ask: to write each of them what is wrong takes long.
  http.on('clientError', ({ code }: NodeJS.ErrnoException, socket) => {
    if (connections.get(socket as Socket)?.isLast) return;
    const hasGone = !socket.writable || !code?.startsWith('HPE_') || code === 'HPE_INVALID_EOF_STATE';
    if (hasGone) socket.destroy();
    else refuse(socket);
  });
  // Node would answer by itself who names no host or expects what there isn't, also thousands in a row.
  Object.assign(http, { requireHostHeader: false });
  http.on('checkExpectation', (request, response) => http.emit('request', request, response));
  // Without free file handles, whoever comes is turned away until there are some.
  http.on('error', ({ message }) => logFor('', `A visitor was turned away: ${message}`));
  http.maxHeadersCount = MOST_HEADERS;
  http.timeout = SILENT_MS;
  // Newcomers wait for each other: who plays keeps the connections that they have.
  http.keepAliveTimeout = KEPT_MS;
  const counting = setInterval(() => makeRoom([...connections.values()]), COUNT_MS).unref();
  http.once('close', () => clearInterval(counting));
}
