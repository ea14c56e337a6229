import { account } from './account';
import { achievement } from './achievement';
import { activity } from './activity';
import { cardGame } from './cardGame';
import { courseGame } from './courseGame';
import { entranceExam } from './entranceExam';
import { finger } from './finger';
import { friend } from './friend';
import { game } from './game';
import { grammarTrain } from './grammarTrain';
import { house } from './house';
import { myWord } from './myWord';
import { pet } from './pet';
import { phonicsKids } from './phonicsKids';
import { pronounce } from './pronounce';
import { prop } from './prop';
import type { Entry, Frame, GrantedOf, HeardOf, ReplyOf, RequestOf } from './schema';
import { task } from './task';
import { video } from './video';
import { word } from './word';
import { wordGame } from './wordGame';
import { worldBoss } from './worldBoss';

/** Every message between client and game server, area by area. Both sides take their types and checks from here. */
const areas = {
  account,
  achievement,
  activity,
  cardGame,
  courseGame,
  entranceExam,
  finger,
  friend,
  game,
  grammarTrain,
  house,
  myWord,
  pet,
  phonicsKids,
  pronounce,
  prop,
  task,
  video,
  word,
  wordGame,
  worldBoss,
};

type Areas = typeof areas;
type EntryOf<A> = A extends Record<string, infer E> ? E : never;
/** Each operation and push, told apart by its path. */
type Described = { [A in keyof Areas]: EntryOf<Areas[A]> }[keyof Areas];
type ByPath = { [E in Described as E['path']]: E };

/** By path, as messages name them. */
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
/** Lasting, and nothing that may happen twice. */
export const isDoneOnce = (path: string) => lastsAs(path) === 'once';

type PathsOf<Use> = { [P in keyof ByPath]: ByPath[P]['use'] extends Use ? P : never }[keyof ByPath];
export type RequestPath = PathsOf<'request'>;
export type PushPath = PathsOf<'push'>;
export type Path = RequestPath | PushPath;

/** The fields that a request sends beside its path. */
export type Request<P extends RequestPath> = RequestOf<ByPath[P]>;

/** What a granted answer, or a push, carries beside path and code: what the server has to give. */
export type Granted<P extends Path> = GrantedOf<ByPath[P]>;

/** An answer as it comes: a refused one holds nothing but its code and text. */
export type Reply<P extends Path> = ReplyOf<ByPath[P]>;

/** The `Data` of a granted answer. */
export type DataOf<P extends Path> = 'Data' extends keyof Granted<P> ? Granted<P>['Data'] : unknown;

type Told = Extract<Described, { answer: { carries: string } }>;
type CarriedBy<E> = E extends { answer: { carries: 'answer' } }
  ? HeardOf<E>
  : E extends { use: 'push' } | { answer: { showsRefusal: true } }
    ? GrantedOf<E>['Data' & keyof GrantedOf<E>]
    : GrantedOf<E>['Data' & keyof GrantedOf<E>] | undefined;

/** What everybody hears, by the name of the event. */
export type ServerEvents = { [E in Told as E['event']]: CarriedBy<E> };

export type { Frame };
