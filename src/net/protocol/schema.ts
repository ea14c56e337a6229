import type { Fields } from './kinds';

export * from './kinds';

/** What a granted answer carries: `Data`, and the fields that stand beside it. */
export interface Payload {
  Data?: unknown;
}

/** An answer, and whether everybody hears of it: an event of its key `carries` its `Data` or the whole answer. */
export interface Answer<R, Carries = undefined, GrantedOnly = false> {
  readonly carries: Carries;
  /** A refusal raises no event: its text is shown to the player. */
  readonly grantedOnly: GrantedOnly;
  /** Never set: only carries the type. */
  readonly type?: R;
}

/** A request that screens send, and its answer. */
export interface Operation<P extends string, F extends Fields, A> {
  readonly use: 'request';
  readonly path: P;
  readonly fields: F;
  readonly answer: A;
}

/** A message that the server sends unasked. */
export interface Push<P extends string, A> {
  readonly use: 'push';
  readonly path: P;
  readonly answer: A;
}

/** A path that belongs to the table but that no screen sends. */
export interface Unused<P extends string> {
  readonly use: 'none';
  readonly path: P;
}

type WithData<D, Beside> = (undefined extends D ? { Data?: D } : { Data: D }) & Beside;

/** Only who asked hears: `reply<{ Data: Pet }>()`. */
export const reply = <R extends object = Payload>(): Answer<R> => ({
  carries: undefined,
  grantedOnly: false,
});

/** Everybody hears the `Data`, which a refused answer lacks: `dataEvent<Friend[]>()`. */
export const dataEvent = <D = unknown, Beside = unknown>(): Answer<WithData<D, Beside>, 'Data'> => ({
  carries: 'Data',
  grantedOnly: false,
});

/** Everybody hears the answer, with its code and the fields beside `Data`. */
export const answerEvent = <R extends object = Payload>(): Answer<R, 'answer'> => ({
  carries: 'answer',
  grantedOnly: false,
});

export const grantedData = <D = unknown, Beside = unknown>(): Answer<WithData<D, Beside>, 'Data', true> => ({
  carries: 'Data',
  grantedOnly: true,
});

export const grantedAnswer = <R extends object = Payload>(): Answer<R, 'answer', true> => ({
  carries: 'answer',
  grantedOnly: true,
});

/** `op('Account.Role', { RoleId: int }, reply<{ Data: { RoleId: number } }>())`; without the last nothing is read of it. */
export const op = <const P extends string, F extends Fields, A = Answer<Payload>>(
  path: P,
  fields: F,
  answer?: A,
): Operation<P, F, A> => ({ use: 'request', path, fields, answer: answer ?? (reply() as A) });

/** `push('Money.Change', reply<{ Data: MoneyChange }>())` */
export const push = <const P extends string, A = Answer<Payload>>(path: P, answer?: A): Push<P, A> => ({
  use: 'push',
  path,
  answer: answer ?? (reply() as A),
});

export const unused = <const P extends string>(path: P): Unused<P> => ({ use: 'none', path });
