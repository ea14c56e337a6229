import { MessageManager } from '../net/MessageManager';
import { PbSocket } from '../net/PbSocket';
import {
  type AnswerKey,
  type DataOf,
  type Frame,
  type Granted,
  InterfacePath,
  type Reply,
  type Request,
  type RequestKey,
} from '../net/protocol';
import { SocketData, type SocketResponse } from '../net/SocketData';
import { shell } from '../net/shell';

export const GRANTED = 200;
const UNREADABLE = 0;

/** Tells everyone who listens on the bus. */
export const raise = (event: string, payload?: unknown) => MessageManager.sendMessage(event, payload);

export const tipRefusal = (frame: Frame) => shell.tip(frame.Msg || '请求失败，请重试');

/** Hands the answer to whoever waits for it, once; says whether somebody did. Runs by itself after the handler. */
type TellCaller = () => boolean;

/** A caller that wants only the `Data` of an answer. */
export const withData = <D>(done?: (data: D) => void) =>
  done && ((reply: { Data?: unknown }) => done(reply.Data as D));

/** A caller that only waits for the yes. */
export const withNothing = (done?: () => void) => done && (() => done());

/** Gets the answer to a request. */
export type Done<K extends AnswerKey> = (reply: Reply<K>) => void;

/** Gets the `Data` of a granted answer. */
export type DoneData<K extends AnswerKey> = (data: DataOf<K>) => void;

/** Unlocks a screen whose request came to nothing. */
export type Failed = (reason: string) => void;

interface Call {
  done?: (reply: Frame) => void;
  failed?: Failed;
  /** Shows the text of a refusal in place of calling `done`. */
  tipsRefusal: boolean;
}

/**
 * One area of the game server: its operations, and what its answers change. Answers of one path arrive in the
 * order of their requests. Only the newest caller of an operation hears of it: its earlier ones are forgotten, while
 * their answers still count.
 */
export abstract class Service {
  private readonly handlers = new Map<string, (frame: Frame, tellCaller: TellCaller) => void>();
  private readonly waiting = new Map<string, Call[]>();

  constructor(readonly name: string) {}

  /** Sends a request. `done` gets the answer whatever its code, `failed` runs when no answer will come. */
  protected call<K extends RequestKey>(key: K, fields: Request<K>, done?: Done<K>, failed?: Failed) {
    this.send(key, fields, { done: done as Call['done'], failed, tipsRefusal: false });
  }

  /** Sends a request whose answer everybody hears as an event. `failed` runs when no answer will come. */
  protected request<K extends RequestKey>(key: K, fields: Request<K>, failed?: Failed) {
    this.send(key, fields, { failed, tipsRefusal: false });
  }

  /** As `call`, but a refusal shows its text to the player and runs `failed` in place of `done`. */
  protected ask<K extends RequestKey>(key: K, fields: Request<K>, done?: Done<K>, failed?: Failed) {
    this.send(key, fields, { done: done as Call['done'], failed, tipsRefusal: true });
  }

  /** As `ask`, with the `Data` of the answer. */
  protected fetch<K extends RequestKey>(key: K, fields: Request<K>, done?: DoneData<K>, failed?: Failed) {
    this.send(key, fields, { done: withData(done), failed, tipsRefusal: true });
  }

  /** Handles every message of a path, asked for or not. The caller hears after it, or when it calls `tellCaller`. */
  protected answer<K extends AnswerKey>(key: K, handler: (reply: Reply<K>, tellCaller: TellCaller) => void) {
    this.listen(InterfacePath[key]);
    this.handlers.set(InterfacePath[key], handler as (frame: Frame, tellCaller: TellCaller) => void);
  }

  /** As `answer`, for messages with code 200 alone. */
  protected answerGranted<K extends AnswerKey>(
    key: K,
    handler: (reply: Frame & Granted<K>, tellCaller: TellCaller) => void,
  ) {
    this.answer(key, (reply, tellCaller) => {
      if (reply.Code === GRANTED) handler(reply as Frame & Granted<K>, tellCaller);
    });
  }

  /** Passes each answer on as an event of its key. */
  protected raise(...keys: AnswerKey[]) {
    for (const key of keys) this.answer(key, (reply: Frame) => MessageManager.sendMessage(key, reply));
  }

  /** Passes the `Data` of each answer on as an event of its key, whatever the code. */
  protected raiseData(...keys: AnswerKey[]) {
    for (const key of keys) this.answer(key, (reply: Frame) => MessageManager.sendMessage(key, reply.Data));
  }

  /** As `raiseData`, but a refusal shows its text to the player instead. */
  protected raiseGranted(...keys: AnswerKey[]) {
    for (const key of keys)
      this.answer(key, (reply: Frame) => {
        if (reply.Code === GRANTED) MessageManager.sendMessage(key, reply.Data);
        else tipRefusal(reply);
      });
  }

  private send(key: RequestKey, fields: object, call: Call) {
    const path = InterfacePath[key];
    const waiting = this.listen(path);
    if (call.done || call.failed)
      for (const earlier of waiting) {
        earlier.done = undefined;
        earlier.failed = undefined;
      }
    waiting.push(call);
    const record = new SocketData();
    record.setData('Path', path);
    for (const [name, value] of Object.entries(fields)) if (value !== undefined) record.setData(name, value);
    PbSocket.request(record, (reason) => {
      const place = waiting.indexOf(call);
      if (place < 0) return;
      waiting.splice(place, 1);
      call.failed?.(reason);
    });
  }

  /** The waiting calls of a path, whose messages come here from now on. */
  private listen(path: string) {
    let waiting = this.waiting.get(path);
    if (!waiting) {
      waiting = [];
      this.waiting.set(path, waiting);
      MessageManager.addMessage(path, this.name, (frame: SocketResponse) => this.receive(path, frame));
    }
    return waiting;
  }

  private receive(path: string, answer: SocketResponse) {
    // Data that could not be unpacked is none, and nobody should take its text for a list.
    const frame = answer.Compress ? { ...answer, Code: UNREADABLE, Data: undefined } : answer;
    let call = this.waiting.get(path)?.shift();
    const tellCaller = () => {
      const { done, failed, tipsRefusal } = call ?? {};
      call = undefined;
      if (tipsRefusal && frame.Code !== GRANTED) {
        tipRefusal(frame);
        failed?.(frame.Msg ?? '');
      } else done?.(frame);
      return done !== undefined;
    };
    try {
      this.handlers.get(path)?.(frame, tellCaller);
    } finally {
      tellCaller();
    }
  }
}
