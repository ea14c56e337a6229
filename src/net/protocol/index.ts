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
import { neverSent } from './neverSent';
import { pet } from './pet';
import { phonicsKids } from './phonicsKids';
import { pronounce } from './pronounce';
import { prop } from './prop';
import type { Fields, Operation, Values } from './schema';
import { task } from './task';
import { video } from './video';
import { word } from './word';
import { wordGame } from './wordGame';
import { worldBoss } from './worldBoss';

/** Every message between client and game server, by its key. Both sides take their types and checks from here. */
export const protocol = {
  ...account,
  ...achievement,
  ...activity,
  ...cardGame,
  ...courseGame,
  ...entranceExam,
  ...finger,
  ...friend,
  ...game,
  ...grammarTrain,
  ...house,
  ...myWord,
  ...neverSent,
  ...pet,
  ...phonicsKids,
  ...pronounce,
  ...prop,
  ...task,
  ...video,
  ...word,
  ...wordGame,
  ...worldBoss,
};

export type Protocol = typeof protocol;
export type PathKey = keyof Protocol;
export type PathOf<K extends PathKey> = Protocol[K]['path'];

/** The path text of each key. The keys double as names of the events that pass answers on. */
export const InterfacePath = Object.fromEntries(
  Object.entries(protocol).map(([key, { path }]) => [key, path]),
) as { readonly [K in PathKey]: PathOf<K> };

type KeysOf<Use extends string> = { [K in PathKey]: Protocol[K]['use'] extends Use ? K : never }[PathKey];
export type RequestKey = KeysOf<'request'>;
export type PushKey = KeysOf<'push'>;
export type AnswerKey = RequestKey | PushKey;

type FieldsIn<Entry> = Entry extends Operation<string, infer F extends Fields, unknown> ? Values<F> : never;

/** The fields that a request sends beside its path. */
export type Request<K extends RequestKey> = FieldsIn<Protocol[K]>;

/** What a granted answer, or a push, carries beside path and code: what the server has to give. */
export type Granted<K extends AnswerKey> = NonNullable<Protocol[K]['answer']['type']>;

/** What every message from the server holds. */
export interface Frame {
  Path: string;
  Code: number;
  Msg?: string;
  Data?: unknown;
}

/** An answer as it comes: a refused one holds nothing but its code and text. */
export type Reply<K extends AnswerKey> = Frame & Partial<Granted<K>>;

/** The `Data` of a granted answer. */
export type DataOf<K extends AnswerKey> = 'Data' extends keyof Granted<K> ? Granted<K>['Data'] : unknown;

type Heard<K extends AnswerKey, Carries, GrantedOnly> = Carries extends 'Data'
  ? DataOf<K> | (GrantedOnly extends true ? never : null)
  : Carries extends 'answer'
    ? GrantedOnly extends true
      ? Frame & Granted<K>
      : Reply<K>
    : null;

/** What listeners of the event of an answer get; null where there is no such event. */
export type HeardOf<K extends AnswerKey> = Heard<
  K,
  Protocol[K]['answer']['carries'],
  Protocol[K]['answer']['grantedOnly']
>;

type KeyByPath<K extends PathKey> = { [Each in K as PathOf<Each>]: Each };
export type RequestPath = keyof KeyByPath<RequestKey>;
export type PushPath = keyof KeyByPath<PushKey>;
export type RequestAt<P extends RequestPath> = Request<KeyByPath<RequestKey>[P]>;
export type ReplyAt<P extends RequestPath | PushPath> = Reply<KeyByPath<AnswerKey>[P]>;
export type GrantedAt<P extends RequestPath | PushPath> = Granted<KeyByPath<AnswerKey>[P]>;
