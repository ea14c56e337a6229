import type { IncomingMessage } from 'node:http';
import type { Socket } from 'node:net';
import type { Duplex } from 'node:stream';
import type { Connection } from './Connection';
import { LOOKS } from './visitors';

/** Browsers and proxies send some thirty. Thousands of visitors can send so many at one moment. */
export const MOST_HEADERS = 64;

/** Ends a line by which something came that can't be read. Were it only cut, a proxy would ask again for half a minute. */
export const refuse = (socket: Duplex, reason = '400 Bad Request') =>
  socket.end(`HTTP/1.1 ${reason}\r\nConnection: close\r\n\r\n`, () => socket.destroy());

/** Takes apart what comes on a connection. Told by this number that the rest is no HTTP, it leaves that alone. */
interface Parser {
  onIncoming(request: IncomingMessage & { upgrade: boolean }, staysOpen: boolean): number;
}
const NO_HTTP = 2;

/**
 * Sends away who asks for thousands of things at once, or sends one in thousands of pieces: each would become an object here,
 * however soon it is refused. Browsers tell how long a body is, and send it in one.
 */
export function guard(socket: Socket, connection: Connection) {
  const { parser } = socket as Socket & { parser: Parser };
  const { onIncoming } = parser;
  const leaveRest: Parser['onIncoming'] = (request) => {
    request.upgrade = false;
    return NO_HTTP;
  };
  parser.onIncoming = (request, staysOpen) => {
    const isTooMuch = connection.hasAskedEnough;
    // Of more headers, the last are missing: it may be one of these by which a proxy tells who has come.
    const isCut = request.rawHeaders.length > 2 * MOST_HEADERS;
    // To look for one by its name takes as long as all else together.
    const isInPieces = !isTooMuch && !!request.headers['transfer-encoding'];
    if (!isCut && !isInPieces && !isTooMuch) return onIncoming(request, staysOpen);
    parser.onIncoming = leaveRest;
    if (isTooMuch) socket.destroy();
    else if (isCut) refuse(socket);
    else if (request.upgrade || !LOOKS.includes(request.method ?? '')) refuse(socket, '411 Length Required');
    else {
      // Some proxies tell of a body where there is none. It isn't read, and the line ends with the answer.
      connection.isLast = true;
      onIncoming(request, false);
    }
    return leaveRest(request, false);
  };
}
