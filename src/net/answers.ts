import { MessageManager } from './MessageManager';
import type { Messages } from './messages';
import { type Frame, protocol } from './protocol';
import type { Asked } from './SocketData';
import { shell } from './shell';

export const GRANTED = 200;
const UNREADABLE = 0;
/** Returned by a handler when the answer means no, whatever its code says. */
export const REFUSED = Symbol('refused');

/** A message from the server as it came over the line. */
export interface SocketResponse extends Frame {
  /** `Data` is still a text of compressed bytes. */
  Compress?: boolean;
  /** When the server got the request and when it answered, in its own notation. */
  RequestTime?: unknown;
  RespTime?: unknown;
  [field: string]: unknown;
}

/** A handler gets the answer and its request; of messages that the server sends by itself, only the path. */
type Handler = (frame: Frame, asked: Asked) => unknown;

const handlers = new Map<string, Handler>();

/** What messages of a path change in the game's data, asked for or not. */
export function onAnswer(path: string, handler: Handler) {
  handlers.set(path, handler);
}

/** Whether an answer matters also once its asker has gone: the game's data follows it, or screens listen for it. */
export const concernsAll = (path: string) => handlers.has(path) || !!protocol.get(path)?.answer.carries;

/** Shows the player why: `return refuse(reply)`. */
export function refuse({ Msg }: Pick<Frame, 'Msg'>) {
  shell.tip(Msg || '请求失败，请重试');
  return REFUSED;
}

/**
 * Takes in what the server says: first the game's data follows, then everybody hears the event. Gives the answer back
 * for its asker, or nothing when nothing came of it.
 */
export function takeIn(message: SocketResponse, asked: Asked = { Path: message.Path }): Frame | undefined {
  // Data that could not be unpacked is none, and nobody should take its text for a list.
  const frame: Frame = message.Compress ? { ...message, Code: UNREADABLE, Data: undefined } : message;
  const entry = protocol.get(frame.Path);
  const isGranted = frame.Code === GRANTED;
  if (!entry) return;
  const { event, answer } = entry;
  if (!isGranted && answer.showsRefusal) return void refuse(frame);
  if (handlers.get(frame.Path)?.(frame, asked) === REFUSED) return;
  const { carries } = answer;
  const payload = carries === 'Data' ? frame.Data : carries === 'nothing' ? null : frame;
  if (carries) MessageManager.sendMessage(event as keyof Messages, payload as never);
  return isGranted ? frame : undefined;
}
