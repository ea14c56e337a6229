import { isDead, type Owner, onRelease } from '../engine/owner';
import { concernsAll, onAnswer } from '../net/answers';
import { PbSocket } from '../net/PbSocket';
import { protocol } from '../net/protocol';
import type { Area, Frame, GrantedOf, HeardOf, RequestOf } from '../net/protocol/schema';
import { SocketData } from '../net/SocketData';
import { shell } from '../net/shell';
import type { End } from '../net/socket/pendingRequests';

const NO_NETWORK = '网络异常，请稍后重试';

type Fields<Of> = RequestOf<Of>;
/** An operation without fields, or with none that must be there, is asked for without them. */
type Arguments<Of> = Record<never, never> extends Fields<Of> ? [fields?: Fields<Of>] : [fields: Fields<Of>];

type Ask<Of> = (owner: Owner, ...fields: Arguments<Of>) => Promise<(Frame & GrantedOf<Of>) | undefined>;

type Operations<A extends Area> = {
  [Name in keyof A as A[Name]['use'] extends 'request' ? Name : never]: Ask<A[Name]>;
};

/** What answers and pushes change in the game's data, before anybody hears of them. */
type Changes<A extends Area> = {
  [Name in keyof A]?: (answer: HeardOf<A[Name]>, asked: RequestOf<A[Name]>) => unknown;
};

/**
 * Asks the operations that the areas of the protocol describe, and keeps in the game's data what the answers change:
 *
 * `class HouseService extends service(house, { ... }) {}`
 *
 * `const answer = await PbServiceManager.houseService.Mining(this);`
 *
 * The asker hears the granted answer. Nothing comes when it was refused or got lost, which the player has been told:
 * what was locked can be unlocked either way. An owner who has closed meanwhile hears nothing any more.
 */
export function service<A extends Area>(area: A, changes: Changes<A> & ThisType<Operations<A>> = {}) {
  const asks = Object.entries(area).flatMap(([name, entry]) => {
    if (entry.use === 'push') return [];
    return [[name, (owner: Owner, given?: object) => ask(owner, recordOf(entry, given))]];
  });
  class Service {
    constructor() {
      Object.assign(this, Object.fromEntries(asks));
      for (const [name, change] of Object.entries(changes))
        onAnswer(area[name].path, (change as () => unknown).bind(this));
    }
  }
  return Service as new () => Operations<A>;
}

/** Screens may give a record that holds more than the operation names: a book of the player where a book is asked for. */
function recordOf({ path, fields }: { path: string; fields: object }, given: object = {}) {
  const record = new SocketData();
  record.setData('Path', path);
  for (const [name, value] of Object.entries(given))
    if (Object.hasOwn(fields, name)) record.setData(name, value);
  return record;
}

/** The life of an owner changes when it is released: answers to earlier requests find nobody. */
const lives = new WeakMap<Owner, object>();
onRelease((owner) => lives.delete(owner));

function lifeOf(owner: Owner) {
  const life = lives.get(owner) ?? {};
  lives.set(owner, life);
  return life;
}

const isOver = (owner: Owner, life: object) =>
  lives.get(owner) !== life || isDead(owner) || (owner as { isClose?: boolean }).isClose === true;

/** The last wish of each path that costs something, while it is on its way. `end` is that of the last asker. */
const underway = new Map<string, { text: string; end: End }>();

function send(record: SocketData, end: End, isWanted: () => boolean) {
  const { Path } = record.getData();
  const entry = protocol.get(Path);
  if (entry?.use !== 'request' || !entry.costs) return PbSocket.request(record, end, isWanted);
  const text = JSON.stringify(record.getData());
  const last = underway.get(Path);
  if (last?.text === text) {
    last.end();
    last.end = end;
    return PbSocket.hurry();
  }
  const wish = { text, end };
  underway.set(Path, wish);
  PbSocket.request(record, (...answer) => {
    if (underway.get(Path) === wish) underway.delete(Path);
    wish.end(...answer);
  });
}

function ask(owner: Owner, record: SocketData) {
  const { Path } = record.getData();
  const life = lifeOf(owner);
  return new Promise<Frame | undefined>((told) => {
    const end: End = (answer, isLost) => {
      if (isOver(owner, life)) return;
      if (isLost && protocol.get(Path)?.answer.tellsLoss) shell.tip(NO_NETWORK);
      told(answer);
    };
    send(record, end, () => concernsAll(Path) || !isOver(owner, life));
  });
}
