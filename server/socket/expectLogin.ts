import type { Duplex } from 'node:stream';
import type { WebSocket } from 'ws';
import type { Connection } from '../http/Connection';
import { forget } from './inTurn';
import type { Line } from './Line';

/** The game logs in at once, and gives up sooner than this. */
const LONGEST_MS = 30_000;
/** In bytes: who hasn't logged in has only a token to send. */
const MOST_BYTES = 16 << 10;
/** The game logs in with its first frame, and answers when it is called. */
const MOST_FRAMES = 4;

/**
 * Ends a game connection on which somebody does anything else than to log in. What it gives has to be asked before each frame
 * is looked at: whether that was one too many.
 */
export function expectLogin(socket: WebSocket, way: Duplex, connection: Connection, line: Line) {
  let frames = 0;
  /** Thousands can send so much at one moment that it would take long to look at it. */
  const sendAway = () => {
    socket.terminate();
    forget(socket);
  };
  const isOneTooMany = () => {
    if (line.session || ++frames <= MOST_FRAMES) return false;
    sendAway();
    return true;
  };
  socket.on('ping', isOneTooMany).on('pong', isOneTooMany);
  // Else hundreds of strangers could each make us hold half of a long frame. A proxy has asked for much else there before.
  const most = connection.came + MOST_BYTES;
  way.on('data', () => {
    if (!line.session && connection.came > most) sendAway();
  });
  const patience = setTimeout(() => line.session || socket.terminate(), LONGEST_MS).unref();
  socket.on('close', () => clearTimeout(patience));
  return isOneTooMany;
}
