import { isDead, type Owner, onRelease } from '../engine/owner';
import { concernsAll, onAnswer } from '../net/answers';
import { PbSocket } from '../net/PbSocket';
import { protocol } from '../net/protocol';
import type { Area, Entry, Frame, GrantedOf, HeardOf, RequestOf } from '../net/protocol/schema';
import { shell } from '../net/shell';
import type { Asked, End } from '../net/socket/pendingRequests';

const NO_NETWORK = '网络异常，请稍后重试';

type Fields<Of> = RequestOf<Of>;
/** An operation without fields, or with none that must be there, is asked for without them. */
type Arguments<Of> = Record<never, never> extends Fields<Of> ? [fields?: Fields<Of>] : [fields: Fields<Of>];

type Ask<Of> = (owner: Owner, ...fields: Arguments<Of>) => Promise<(Frame & GrantedOf<Of>) | undefined>;

type Operations<A extends Area> = {
  readonly [Name in keyof A as A[Name]['use'] extends 'request' ? Name : never]: Ask<A[Name]>;
};

/** What answers and pushes change in the game's data, before anybody hears of them. */
type Changes<A extends Area> = {
  [Name in keyof A]?: (answer: HeardOf<A[Name]>, asked: RequestOf<A[Name]>) => unknown;
};

/**
 * The operations of one area of the game server, as its protocol table describes them:
 *
 * `const answer = await PbServiceManager.houseService.Mining(this);`
 *
 * Who asks hears the granted answer. Nothing comes when it was refused or got lost, which the player has been told:
 * what was locked can be unlocked either way. An owner who has closed meanwhile hears nothing any more.
 */
export function service<A extends Area>(area: A, changes: Changes<A> = {}): Operations<A> {
  for (const [name, change] of Object.entries(changes)) onAnswer(area[name].path, change as () => unknown);
  const asks = Object.entries(area).flatMap(([name, entry]) => {
    if (entry.use === 'push') return [];
    const { path, fields } = entry;
    return [[name, (owner: Owner, given?: object) => ask(owner, path, only(fields, given))]];
  });
  return Object.fromEntries(asks);
}

/** Screens may give a record that holds more than the operation names: a book of the player where a book is asked for. */
const only = (fields: object, given: object = {}) =>
  Object.fromEntries(Object.entries(given).filter(([name]) => Object.hasOwn(fields, name)));

/** Changes hands when its owner is released: answers to what was asked before find nobody. */
const lives = new WeakMap<Owner, object>();
onRelease((owner) => lives.delete(owner));

function lifeOf(owner: Owner) {
  const life = lives.get(owner) ?? {};
  lives.set(owner, life);
  return life;
}

const isOver = (owner: Owner, life: object) =>
  lives.get(owner) !== life || isDead(owner) || (owner as { isClose?: boolean }).isClose === true;

/** The last wish of each path that costs something, while it is on its way. `end` is that of who asked last. */
const underway = new Map<string, { text: string; end: End }>();

function send(asked: Asked, end: End, isWanted: () => boolean) {
  const entry = protocol.get(asked.Path);
  if (entry?.use !== 'request' || !entry.costs) return PbSocket.request(asked, end, isWanted);
  const text = JSON.stringify(asked);
  const last = underway.get(asked.Path);
  if (last?.text === text) {
    last.end();
    last.end = end;
    return PbSocket.hurry();
  }
  const wish = { text, end };
  underway.set(asked.Path, wish);
  PbSocket.request(asked, (...answer) => {
    if (underway.get(asked.Path) === wish) underway.delete(asked.Path);
    wish.end(...answer);
  });
}

function ask(owner: Owner, Path: Entry['path'], fields: object) {
  const life = lifeOf(owner);
  return new Promise<Frame | undefined>((told) => {
    const end: End = (answer, isLost) => {
      if (isOver(owner, life)) return;
      if (isLost && protocol.get(Path)?.answer.tellsLoss) shell.tip(NO_NETWORK);
      told(answer);
    };
    send({ Path, ...fields }, end, () => concernsAll(Path) || !isOver(owner, life));
  });
}
