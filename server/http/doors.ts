import type { Server } from 'node:http';
import { createServer, type Server as Door } from 'node:net';
import { MOST_ARRIVING } from '../settings';

/** By each, Node lets one newcomer in a turn: no child shall wait behind hundreds of strangers. On Windows it lets in many. */
const DOORS = process.platform === 'win32' ? 0 : 32;

/**
 * Tells whoever has started this process that the game is open, and opens more doors on its port. Each is a copy of the
 * first that was sent there and came back, as Node makes none itself. Gives what closes them.
 */
export function openDoors(http: Server) {
  const doors: Door[] = [];
  const tell = () => process.send?.('open', doors.length < DOORS ? http : undefined);
  process.on('message', (_, copy: Door) => {
    // The game has ended meanwhile.
    if (!http.listening) return copy.close();
    const door = createServer({ allowHalfOpen: true, noDelay: true }, (visitor) =>
      http.emit('connection', visitor),
    );
    door.on('error', (error) => http.emit('error', error));
    doors.push(door.listen(copy, MOST_ARRIVING));
    tell();
  });
  tell();
  return () => {
    for (const door of doors) door.close();
  };
}
