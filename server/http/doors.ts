import { once } from 'node:events';
import type { Server } from 'node:http';
import { createServer, type Server as Door } from 'node:net';
import { FILE_HANDLES, MOST_ARRIVING } from '../settings';

/**
 * Tells whoever has started this process that the game is open. They keep its port open should it end unexpectedly, and
 * give copies of it, as Node makes none itself: each is one more door. Windows needs no more, and has no port to share.
 * Gives what closes them all.
 */
export function openDoors(http: Server) {
  const doors: Door[] = [];
  process.on('message', (_, copy: Door) => {
    // The game has ended meanwhile, or its files and visitors would have too few handles.
    if (!http.listening || doors.length > FILE_HANDLES / 8) return copy.close();
    const door = createServer({ allowHalfOpen: true, noDelay: true }, (visitor) => {
      // Who has no address any more has left while they waited. What they had sent would still be read.
      if (visitor.remoteAddress) http.emit('connection', visitor);
      else visitor.destroy();
    });
    door.on('error', (error) => http.emit('error', error));
    doors.push(door.listen(copy, MOST_ARRIVING));
  });
  // As a whole server, it would let visitors in there.
  const { _handle: port } = http as unknown as { _handle: Server };
  process.send?.('open', process.platform === 'win32' ? undefined : port);
  const closeAll = () => {
    for (const door of doors) door.close();
  };
  // Who comes while the game begins anew waits for the next one.
  http.once('close', closeAll);
  return async () => {
    if (process.connected) {
      process.send?.('close', () => {});
      await once(process, 'disconnect');
    }
    // Until then copies may still come.
    closeAll();
  };
}
