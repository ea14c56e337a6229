import type { Fields } from './kinds';

export * from './kinds';

/** What a granted answer carries: `Data`, and the fields that stand beside it. */
export interface Payload {
  Data?: unknown;
}

/** A request that screens send, and what its answer holds. */
export interface Operation<P extends string, F extends Fields, R> {
  readonly use: 'request';
  readonly path: P;
  readonly fields: F;
  readonly reply?: R;
}

/** A message that the server sends unasked. */
export interface Push<P extends string, R> {
  readonly use: 'push';
  readonly path: P;
  readonly reply?: R;
}

/** A path that belongs to the table but that no screen sends. */
export interface Unused<P extends string> {
  readonly use: 'none';
  readonly path: P;
}

/** Names the type of an answer: `reply<{ Data: Pet }>()`. */
export const reply = <R extends object>(): R | undefined => undefined;

/** `op('Account.Role', { RoleId: int }, reply<{ Data: { RoleId: number } }>())`; without a reply type nothing is read of it. */
export const op = <const P extends string, F extends Fields, R = Payload>(
  path: P,
  fields: F,
  _reply?: R,
): Operation<P, F, NonNullable<R>> => ({ use: 'request', path, fields });

/** `push('Money.Change', reply<{ Data: MoneyChange }>())` */
export const push = <const P extends string, R = Payload>(path: P, _reply?: R): Push<P, NonNullable<R>> => ({
  use: 'push',
  path,
});

export const unused = <const P extends string>(path: P): Unused<P> => ({ use: 'none', path });
