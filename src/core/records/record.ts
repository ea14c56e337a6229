/** A record of the server or a row of a table: PascalCase keys, and numbers that may come as texts. */
export type Served = Record<string, unknown>;

/** One field of a record: how it is read from what the server sent, and what it holds in an empty record. */
export interface Field<T> {
  read(from: Served): T;
  initial: T;
}

type Fields = Record<string, Field<unknown>>;
type Filled<F extends Fields> = { -readonly [N in keyof F]: F[N]['initial'] };

/**
 * The class of records with these fields: `class Prop extends record({ total: int('Total') }) {}`.
 * `new Prop(served)` is filled from the server, `new Prop()` is empty.
 */
export function record<F extends Fields>(fields: F): new (from?: object) => Filled<F> {
  return class {
    constructor(from?: object) {
      const filled = (field: Field<unknown>) => (from ? field.read(from as Served) : field.initial);
      for (const name in fields) Object.assign(this, { [name]: filled(fields[name]) });
    }
  } as never;
}

/** Whole part of a number, or the digits that a text begins with; 0 for anything else. */
export const wholeNumber = (value: unknown) =>
  (typeof value === 'number' ? Math.trunc(value) : Number.parseInt(String(value), 10)) || 0;

export const int = (key: string): Field<number> => ({ read: (from) => wholeNumber(from[key]), initial: 0 });

/** The whole value as a number; a text that is none gives NaN. */
export const num = (key: string): Field<number> => ({ read: (from) => Number(from[key]), initial: 0 });

export const text = (key: string): Field<string> => ({
  read: (from) => (from[key] ?? '') as string,
  initial: '',
});

/** True for 1 alone. */
export const isOne = (key: string, initial = false): Field<boolean> => ({
  read: (from) => wholeNumber(from[key]) === 1,
  initial,
});

/** False for 0 alone: what the server leaves out counts as true. */
export const notZero = (key: string): Field<boolean> => ({
  read: (from) => from[key] === null || Number(from[key]) !== 0,
  initial: false,
});

/** The value as it came; nothing when the server left it out. */
export const received = <T>(key: string, initial?: T): Field<T> => ({
  read: (from) => from[key] as T,
  initial: initial as T,
});

/** A field that is worked out from the whole record. */
export const derived = <T>(read: (from: Served) => T, initial?: T): Field<T> => ({
  read,
  initial: initial as T,
});
