import type { MessageEvent } from '../MessageEvent';
import type { Fields, Values } from './kinds';

export * from './kinds';

/** What a granted answer carries: `Data`, and the fields that stand beside it. */
export interface Payload {
  Data?: unknown;
}

/**
 * An answer, or a message that comes unasked. Everybody hears of it where `carries` is set: its `Data`, the whole
 * answer, or only that it came.
 */
export interface Answer<R, Carries = undefined, Shown = boolean> {
  readonly carries: Carries;
  /** The player reads the text of a refusal, and nobody else hears of it. */
  readonly showsRefusal: Shown;
  /** The player reads that the line was lost before the answer. */
  readonly tellsLoss: boolean;
  /** Never set: this field only carries the type. */
  readonly type?: R;
}

/** "WordGame.WordsCompress" has the key "WordGame_Words", under which listeners hear of it. */
export type KeyOf<Path extends string> = Path extends `${infer Area}.${infer Name}Compress`
  ? `${Area}_${Name}`
  : Path extends `${infer Area}.${infer Name}`
    ? `${Area}_${Name}`
    : never;

export const keyOf = (path: string) => path.replace('.', '_').replace(/Compress$/, '');

/** A request that screens send, and its answer. */
interface Operation<P extends string, F extends Fields, A, E extends string = KeyOf<P>> {
  readonly use: 'request';
  readonly path: P;
  readonly fields: F;
  readonly answer: A;
  readonly event: E;
  readonly lasts: Lasts;
  /** A request of this kind that is repeated while it is on its way is still one wish. */
  readonly costs: boolean;
}

/** The fate of a request whose connection is lost before the answer. */
type Lasts = 'once' | 'anew' | 'never';

/** A message that the server sends unasked. */
interface Push<P extends string, A, E extends string = KeyOf<P>> {
  readonly use: 'push';
  readonly path: P;
  readonly answer: A;
  readonly event: E;
}

type WithData<D, Beside> = (undefined extends D ? { Data?: D } : { Data: D }) & Beside;

const answer = <A>(carries?: 'Data' | 'answer' | 'nothing', showsRefusal = false, tellsLoss = true) =>
  ({ carries, showsRefusal, tellsLoss }) as A;

/** Only the asker hears the answer: `reply<{ Data: Pet }>()`. */
export const reply = <R extends object = Payload>() => answer<Answer<R, undefined, true>>(undefined, true);

/** A `reply` for requests in the background: neither a refusal nor a lost line is news for the player. */
export const quiet = <R extends object = Payload>() =>
  answer<Answer<R, undefined, false>>(undefined, false, false);

/** A `reply` whose refusals are read by the area's service, too, which tells the player what they mean. */
export const handled = <R extends object = Payload>() => answer<Answer<R, undefined, false>>();

/** Everybody hears the `Data`, which a refused answer lacks: `dataEvent<Friend[]>()`. */
export const dataEvent = <D = unknown, Beside = unknown>() =>
  answer<Answer<WithData<D, Beside>, 'Data', false>>('Data');

/** Everybody hears the answer, with its code and the fields beside `Data`. */
export const answerEvent = <R extends object = Payload>() => answer<Answer<R, 'answer', false>>('answer');

/** Everybody hears that the answer came. Its content stands in the game's data. */
export const newsEvent = <R extends object = Payload>() => answer<Answer<R, 'nothing', false>>('nothing');

/** An `answerEvent` for requests in the background, as `quiet`. */
export const quietEvent = <R extends object = Payload>() =>
  answer<Answer<R, 'answer', false>>('answer', false, false);

/** A `dataEvent` of granted answers alone: the player reads a refusal, as with `reply`. */
export const grantedData = <D = unknown, Beside = unknown>() =>
  answer<Answer<WithData<D, Beside>, 'Data', true>>('Data', true);

/** An `answerEvent` of granted answers alone. */
export const grantedAnswer = <R extends object = Payload>() =>
  answer<Answer<R, 'answer', true>>('answer', true);

/** Only what everybody hears can have a name among the game's events. */
type EventOf<A> = A extends { carries: string } ? MessageEvent : never;

const operation =
  (lasts: Lasts, costs = false) =>
  <
    const P extends string,
    F extends Fields,
    A = Answer<Payload, undefined, true>,
    const E extends string = KeyOf<P>,
  >(
    path: P,
    fields: F,
    answered?: A,
    event?: E & EventOf<A>,
  ): Operation<P, F, A, E> => ({
    use: 'request',
    path,
    fields,
    answer: answered ?? (reply() as A),
    event: event ?? (keyOf(path) as E),
    lasts,
    costs,
  });

/**
 * One line for each operation: `upRequest: op('Pet.Up', { PetId: int }, reply<{ Data: Pet }>())`. Screens call it by
 * this name. What everybody hears is called by the key of its path, or by the name in `MessageEvent` that is given.
 *
 * The request outlives its connection: when that is lost before the answer, it is sent again. By its `RequestId` the
 * server knows it, and does nothing twice.
 */
export const op = operation('once');

/**
 * An `op` that costs something: money, things, tickets. On a bad line the player leaves, comes back and taps again: as
 * long as the last wish of its path is on its way, the very same once more is that one. Only the last asker hears the
 * answer; for the others the request ends as if refused, without a word.
 */
export const spend = operation('once', true);

/**
 * An operation that may as well be answered twice: it fills a screen, or begins a level. It is asked anew, and the
 * server keeps no answer for that.
 */
export const read = operation('anew');

/** An operation that would be wrong, or worth nothing, later: it is lost with its connection. */
export const fleeting = operation('never');

/** `moneyChange: push('Money.Change', quiet<{ Data: MoneyChange }>())` */
export const push = <
  const P extends string,
  A = Answer<Payload, undefined, false>,
  const E extends string = KeyOf<P>,
>(
  path: P,
  told?: A,
  event?: E & EventOf<A>,
): Push<P, A, E> => ({
  use: 'push',
  path,
  answer: told ?? (quiet() as A),
  event: event ?? (keyOf(path) as E),
});

/** For a path whose key isn't made of it: `named('Game_Rank', read('WordGame.RecordRank', ...))`. */
export const named = <const K extends string, E extends Entry>(key: K, entry: E) =>
  ({ ...entry, key, event: key }) as Omit<E, 'event'> & { readonly key: K; readonly event: K };

/** The server of this machine doesn't offer this operation, and refuses it. */
export const elsewhere = <E extends Entry>(entry: E) => ({ ...entry, isElsewhere: true }) as const;

/** The operations and pushes of one area of the server, by their names. */
export type Area = Record<string, Entry>;
export type Entry = (
  | Operation<string, Fields, Answer<unknown, unknown>, string>
  | Push<string, Answer<unknown, unknown>, string>
) & {
  /** The key, where it isn't made of the path. */
  readonly key?: string;
  readonly isElsewhere?: boolean;
};

/** What every message from the server holds. */
export interface Frame {
  Path: string;
  Code: number;
  Msg?: string;
  Data?: unknown;
}

export type GrantedOf<Of> = Of extends { answer: Answer<infer R, unknown> } ? R : never;

/** A message as it comes: a refused one holds nothing but its code and text. */
export type ReplyOf<Of> = Frame & Partial<GrantedOf<Of>>;

/** The answer that an asker can get: without refusals, where these are shown to the player. */
export type HeardOf<Of> = Of extends { answer: Answer<unknown, unknown, true> }
  ? Frame & GrantedOf<Of>
  : ReplyOf<Of>;

/** The fields that a request sends beside its path. */
export type RequestOf<Of> = Of extends { use: 'request'; fields: infer F } ? Values<F> : never;
