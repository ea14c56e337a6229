import { setImmediate } from 'node:timers/promises';
import type { RawData, WebSocket } from 'ws';

/** The game sends its next request when the one before is answered, so it never comes near this. */
const MOST_WAITING = 30;

/**
 * Has the frames of a client answered in the order they came, so that replies pair up with their requests. Between two
 * of them other players have their turn. A client that asks faster isn't read meanwhile, and when it leaves, little is
 * still done for it. Frames that are no text come without data.
 */
export function inTurn(socket: WebSocket, answer: (data?: Buffer) => Promise<void>) {
  const waiting: (Buffer | undefined)[] = [];
  let isAtWork = false;

  async function workOff() {
    isAtWork = true;
    while (waiting.length) {
      await answer(waiting.shift()).catch((error) => console.error('A frame was not answered:', error));
      await setImmediate();
      if (socket.isPaused && waiting.length < MOST_WAITING) socket.resume();
    }
    isAtWork = false;
  }

  socket.on('message', (data: RawData, isBinary) => {
    // What had been read before the pause still comes.
    if (waiting.length >= MOST_WAITING && socket.readyState !== socket.OPEN) return;
    waiting.push(isBinary ? undefined : (data as Buffer));
    if (waiting.length >= MOST_WAITING) socket.pause();
    if (!isAtWork) workOff();
  });
  // The last request of a player who closes the game is among the first of these.
  socket.on('close', () => waiting.splice(MOST_WAITING));
}
