import * as areas from './areas';
import type { Entry, Frame, GrantedOf, HeardOf, ReplyOf, RequestOf } from './schema';

type Areas = typeof areas;
export type AreaName = keyof Areas;
type EntryOf<A> = A extends Record<string, infer E> ? E : never;
/** Each operation and push, told apart by its path. */
export type Described = { [A in keyof Areas]: EntryOf<Areas[A]> }[keyof Areas];
type ByPath = { [E in Described as E['path']]: E };

/** Operations and pushes by their path, as messages name them. */
export const protocol: ReadonlyMap<string, Entry> = new Map(
  Object.values(areas)
    .flatMap((area): Entry[] => Object.values(area))
    .map((entry) => [entry.path, entry]),
);

function lastsAs(path: string) {
  const entry = protocol.get(path);
  return entry?.use === 'request' ? entry.lasts : 'never';
}

export const isLasting = (path: string) => lastsAs(path) !== 'never';
/** Whether a request outlives its connection, and must not happen twice. */
export const isDoneOnce = (path: string) => lastsAs(path) === 'once';
/** A client has at most so many requests that are done once on the way. The server holds as many answers. */
export const MOST_AT_ONCE = 16;

type PathsOf<Use> = { [P in keyof ByPath]: ByPath[P]['use'] extends Use ? P : never }[keyof ByPath];
export type RequestPath = PathsOf<'request'>;
export type PushPath = PathsOf<'push'>;
export type Path = RequestPath | PushPath;
/** What can be asked of the server of this machine in one area. */
export type PathIn<A extends AreaName> = Exclude<EntryOf<Areas[A]>, { isElsewhere: true }>['path'] &
  RequestPath;

/** The fields that a request sends beside its path. */
export type Request<P extends RequestPath> = RequestOf<ByPath[P]>;

/** What a granted answer, or a push, carries beside path and code: what the server has to give. */
export type Granted<P extends Path> = GrantedOf<ByPath[P]>;

/** An answer as it comes: a refused one holds nothing but its code and text. */
export type Reply<P extends Path> = ReplyOf<ByPath[P]>;

/** The `Data` of a granted answer. */
export type DataOf<P extends Path> = 'Data' extends keyof Granted<P> ? Granted<P>['Data'] : unknown;

type Told = Extract<Described, { answer: { carries: string } }>;
type CarriedBy<E> = E extends { answer: { carries: 'nothing' } }
  ? null
  : E extends { answer: { carries: 'answer' } }
    ? HeardOf<E>
    : E extends { use: 'push' } | { answer: { showsRefusal: true } }
      ? GrantedOf<E>['Data' & keyof GrantedOf<E>]
      : GrantedOf<E>['Data' & keyof GrantedOf<E>] | null;

/** Values that everybody hears, by the name of the event. */
export type ServerEvents = { [E in Told as E['event']]: CarriedBy<E> };

export type { Frame };
