import { MessageManager } from '../net/MessageManager';
import { PbSocket } from '../net/PbSocket';
import type { PayloadOf } from '../net/payloads';
import {
  type AnswerKey,
  type DataOf,
  type Frame,
  type Granted,
  protocol,
  type Reply,
  type Request,
  type RequestKey,
} from '../net/protocol';
import { isAnswer } from '../net/protocol/lasting';
import { SocketData, type SocketResponse } from '../net/SocketData';
import { shell } from '../net/shell';

export const GRANTED = 200;
const UNREADABLE = 0;
/** What a handler returns when nothing comes of the request. */
export const REFUSED = Symbol('refused');

/** Tells everyone who listens on the bus. */
export const raise = <Event extends string>(event: Event, payload?: PayloadOf<Event> | null) =>
  MessageManager.sendMessage(event, payload);

/** Shows the player why: `return refuse(reply)`. */
export function refuse({ Msg }: Pick<Frame, 'Msg'>) {
  shell.tip(Msg || '请求失败，请重试');
  return REFUSED;
}

/** Gets the answer to a request. */
export type Done<K extends AnswerKey> = (reply: Reply<K>) => void;

/** Gets the `Data` of a granted answer. */
export type DoneData<K extends AnswerKey> = (data: DataOf<K>) => void;

/** Gets the `Data` of any answer. A refused one has none. */
export type DoneMaybe<K extends AnswerKey> = (data?: DataOf<K>) => void;

/** Unlocks a screen whose request came to nothing. */
export type Failed = (reason: string) => void;

/** A caller that wants only the `Data` of an answer. */
export const withData = <D>(done?: (data: D) => void) =>
  done && ((reply: { Data?: unknown }) => done(reply.Data as D));

/** A caller that only waits for the yes. */
export const withNothing = (done?: () => void) => done && (() => done());

interface Call {
  done?: (reply: Frame) => void;
  failed?: Failed;
  /** Shows the text of a refusal in place of calling `done`. */
  tipsRefusal?: boolean;
}

/** Hands the answer to whoever waits for it, once; says whether somebody did. Runs by itself after the event. */
type TellCaller = () => boolean;

/** For answers whose caller hears before everybody else. */
export const callerFirst = (_: unknown, tellCaller: TellCaller) => tellCaller();

/** What an answer changes, before anybody hears of it. Nobody does when it returns `REFUSED`. */
type Handler<R> = (reply: R, tellCaller: TellCaller) => unknown;

/**
 * One area of the game server: its operations, and what its answers change. Each operation ends in one of two ways:
 * its answer reaches the caller, or everybody as the event that the protocol table names, or else `failed` runs.
 *
 * Answers of one path arrive in the order of their requests. Only the newest caller of an operation hears of it: its
 * earlier ones are forgotten, while their answers still count. Only who has answered a word always hears.
 */
export abstract class Service<Area extends object = object> {
  private readonly handlers: Partial<Record<AnswerKey, Handler<Frame>>> = {};
  private readonly waiting = {} as Record<AnswerKey, Call[]>;

  constructor(
    readonly name: string,
    area: Area,
  ) {
    for (const key of Object.keys(area) as AnswerKey[]) if (protocol[key].answer) this.listen(key);
  }

  /** `done` gets the answer whatever its code. */
  protected call<K extends RequestKey & keyof Area>(
    key: K,
    fields: Request<K>,
    done?: Done<K>,
    failed?: Failed,
  ) {
    this.send(key, fields, { done: done as Call['done'], failed });
  }

  /** For an answer that everybody hears. */
  protected request<K extends RequestKey & keyof Area>(key: K, fields: Request<K>, failed?: Failed) {
    this.send(key, fields, { failed });
  }

  /** As `call`, but a refusal shows its text to the player and runs `failed` in place of `done`. */
  protected ask<K extends RequestKey & keyof Area>(
    key: K,
    fields: Request<K>,
    done?: Done<K>,
    failed?: Failed,
  ) {
    this.send(key, fields, { done: done as Call['done'], failed, tipsRefusal: true });
  }

  /** As `ask`, with the `Data` of the answer. */
  protected fetch<K extends RequestKey & keyof Area>(
    key: K,
    fields: Request<K>,
    done?: DoneData<K>,
    failed?: Failed,
  ) {
    this.send(key, fields, { done: withData(done), failed, tipsRefusal: true });
  }

  /** Handles every message of a path, asked for or not, but refusals that only show their text. */
  protected answer<K extends AnswerKey & keyof Area>(key: K, handler: Handler<Reply<K>>) {
    this.handlers[key] = handler as Handler<Frame>;
  }

  /** As `answer`, but refusals change nothing, and the player doesn't hear of them. */
  protected answerGranted<K extends AnswerKey & keyof Area>(key: K, handler: Handler<Frame & Granted<K>>) {
    this.answer(key, (reply, tellCaller) =>
      reply.Code === GRANTED ? handler(reply as Frame & Granted<K>, tellCaller) : REFUSED,
    );
  }

  private send(key: RequestKey, fields: object, call: Call) {
    const waiting = this.waiting[key];
    if ((call.done || call.failed) && !isAnswer(protocol[key].path))
      for (const earlier of waiting) {
        earlier.done = undefined;
        earlier.failed = undefined;
      }
    waiting.push(call);
    const record = new SocketData();
    record.setData('Path', protocol[key].path);
    for (const [name, value] of Object.entries(fields)) if (value !== undefined) record.setData(name, value);
    PbSocket.request(record, (reason) => {
      const place = waiting.indexOf(call);
      if (place < 0) return;
      waiting.splice(place, 1);
      call.failed?.(reason);
    });
  }

  private listen(key: AnswerKey) {
    this.waiting[key] = [];
    const path: string = protocol[key].path;
    MessageManager.addMessage(path, this.name, (answer: SocketResponse) => this.receive(key, answer));
  }

  private receive(key: AnswerKey, answer: SocketResponse) {
    // Data that could not be unpacked is none, and nobody should take its text for a list.
    const frame = answer.Compress ? { ...answer, Code: UNREADABLE, Data: undefined } : answer;
    let { done, failed, tipsRefusal } = this.waiting[key].shift() ?? {};
    const tellCaller = () => {
      const hears = done;
      done = undefined;
      hears?.(frame);
      return hears !== undefined;
    };
    let outcome: unknown;
    try {
      outcome = this.take(key, frame, tellCaller, tipsRefusal);
    } finally {
      if (outcome === REFUSED) failed?.(frame.Msg ?? '');
      else tellCaller();
    }
  }

  private take(key: AnswerKey, frame: Frame, tellCaller: TellCaller, tipsRefusal = false) {
    const { carries, grantedOnly } = protocol[key].answer;
    if (frame.Code !== GRANTED && (tipsRefusal || grantedOnly)) return refuse(frame);
    if (this.handlers[key]?.(frame, tellCaller) === REFUSED) return REFUSED;
    if (carries) MessageManager.sendMessage(key as string, carries === 'Data' ? frame.Data : frame);
  }
}
