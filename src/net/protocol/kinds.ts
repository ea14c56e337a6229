/** One kind of value that a request may carry: its check at run time and its type for the compiler. */
export interface Kind<T> {
  /** What is wrong with the value, for the log and the refusal; nothing when it fits. */
  fault(value: unknown, where: string): string | undefined;
  readonly optional?: boolean;
  /** Never set: this field only carries the type. */
  readonly type?: T;
}

export type Fields = Record<string, Kind<unknown>>;

type TypeOf<K> = K extends Kind<infer T> ? T : never;
type OptionalNames<F> = { [N in keyof F]: F[N] extends { optional: true } ? N : never }[keyof F];
type Plain<T> = { [N in keyof T]: T[N] };

/** The values that a set of fields describes. Without fields it allows none, so that a stray one is noticed. */
export type Values<F> = [keyof F] extends [never]
  ? Record<string, never>
  : Plain<
      { [N in Exclude<keyof F, OptionalNames<F>>]: TypeOf<F[N]> } & {
        [N in OptionalNames<F>]?: TypeOf<F[N]>;
      }
    >;

function kind<T>(expected: string, fits: (value: unknown) => boolean): Kind<T> {
  return {
    fault: (value, where) => {
      if (value === undefined || value === null) return `${where} is missing`;
      return fits(value) ? undefined : `${where} must be ${expected}`;
    },
  };
}

export const int = kind<number>('a whole number', Number.isSafeInteger);
export const num = kind<number>('a number', Number.isFinite);
export const text = kind<string>('a text', (value) => typeof value === 'string');
/** An address that is a number for islands and a name for books. */
export const textOrInt = kind<string | number>(
  'a text or a whole number',
  (value) => typeof value === 'string' || Number.isSafeInteger(value),
);
export const json = kind<unknown>('any value', () => true);

/** One of a few fixed values: `oneOf(0, 1)`, `oneOf('C', 'T')`. */
export const oneOf = <const T extends (string | number | boolean)[]>(...values: T): Kind<T[number]> =>
  kind(`one of ${values.join(', ')}`, (value) => values.includes(value as T[number]));

export const list = <T>(item: Kind<T>): Kind<T[]> => ({
  fault(value, where) {
    if (!Array.isArray(value)) return value === undefined ? `${where} is missing` : `${where} must be a list`;
    for (const [index, entry] of value.entries()) {
      const fault = item.fault(entry, `${where}[${index}]`);
      if (fault) return fault;
    }
  },
});

export const record = <F extends Fields>(fields: F): Kind<Values<F>> => ({
  fault(value, where) {
    if (!isRecord(value)) return value === undefined ? `${where} is missing` : `${where} must be a record`;
    const fault = faultIn(fields, value);
    return fault && `${where}.${fault}`;
  },
});

/** The field may be left out. The request then goes without it. */
export const optional = <T>(of: Kind<T>): Kind<T> & { optional: true } => ({
  fault: (value, where) => (value === undefined ? undefined : of.fault(value, where)),
  optional: true,
});

/** The field must be there, but may hold null. */
export const nullable = <T>(of: Kind<T>): Kind<T | null> => ({
  fault: (value, where) => (value === null ? undefined : of.fault(value, where)),
});

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The first field that is missing or wrong. Fields that nobody asked for do no harm. */
export function faultIn(fields: Fields, values: Record<string, unknown>) {
  for (const [name, of] of Object.entries(fields)) {
    const fault = of.fault(Object.hasOwn(values, name) ? values[name] : undefined, name);
    if (fault) return fault;
  }
}
