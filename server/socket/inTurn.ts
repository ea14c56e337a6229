import { setTimeout } from 'node:timers/promises';
import type { RawData, WebSocket } from 'ws';
import { GivenUp } from '../../content/pack/soonestFirst';
import type { Connection } from '../http/Connection';
import { logFor } from '../log';

/** More than the game usually has on the way. */
const MOST_LEFT = 30;
/** Ten thousand frames of a byte come in one piece, and take a hundred times as much when they wait. */
const MOST_WAITING = 500;
/** In bytes: more than any page has on the way. */
const MOST_HELD = 4 << 20;
/** In bytes: more than fits on the way to a client that reads. */
const MUCH = 64 << 10;
const MOMENT_MS = 20;
/** In bytes a ms. Nobody speaks nearly as fast: who sends one long frame after the other would keep all others waiting. */
const FASTEST = 4 << 10;

/**
 * Lets go of what was read and not yet taken apart: that can be thousands of frames, or half of a long one, for each of
 * thousands of lines.
 */
export function forget(socket: WebSocket) {
  const { _receiver } = socket as unknown as { _receiver: object };
  Object.assign(_receiver, { _buffers: [], _headIndex: 0, _bufferedBytes: 0, _fragments: [] });
}

/**
 * Has the frames of a client answered in the order they came, so that replies pair up with their requests. A client that
 * asks faster than it is answered, or than it reads, isn't read meanwhile, and when it leaves, little is still done for
 * it. Frames that are no text come without data. Gives whether more has come than is answered.
 */
export function inTurn(
  socket: WebSocket,
  connection: Pick<Connection, 'came' | 'settle'>,
  answer: (data?: Buffer) => Promise<void>,
) {
  const waiting: (Buffer | undefined)[] = [];
  let isAtWork = false;
  let came = 0;
  let late = 0;

  async function workOff() {
    isAtWork = true;
    while (waiting.length) {
      const data = waiting.shift();
      await answer(data).catch((error) => {
        // Who has gone is no fault to log.
        if (!(error instanceof GivenUp)) logFor('', 'A frame was not answered:', error);
      });
      if (data && data.length > MUCH) await setTimeout(data.length / FASTEST);
      while (socket.bufferedAmount > MUCH && socket.readyState === socket.OPEN) await setTimeout(MOMENT_MS);
    }
    isAtWork = false;
    connection.settle(came);
    if (socket.isPaused) socket.resume();
  }

  /** What had been read before the end still comes. */
  const isTooLate = () => {
    if (socket.readyState === socket.OPEN || ++late <= MOST_LEFT) return false;
    forget(socket);
    return true;
  };
  socket.on('ping', isTooLate).on('pong', isTooLate);
  socket.on('message', (data: RawData, isBinary) => {
    if (isTooLate()) return;
    const held = waiting.reduce((sum, other) => sum + (other?.length ?? 0), 0);
    if (waiting.length >= MOST_WAITING || held > MOST_HELD) return socket.terminate();
    waiting.push(isBinary ? undefined : (data as Buffer));
    came = connection.came;
    if (!isAtWork) workOff();
    else if (socket.readyState === socket.OPEN) socket.pause();
  });
  // The last request of a player who closes the game is among the first of these.
  socket.on('close', () => waiting.splice(MOST_LEFT));
  return () => waiting.length > 0;
}
