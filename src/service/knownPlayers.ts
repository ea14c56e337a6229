import { KeyConfig } from '../core/KeyConfig';
import { phoneFault } from '../core/rules/accountRules';
import { type StorageKey, storage } from '../core/storage';
import { LoginType } from '../net/LoginType';

/** Where each way in leaves the name of the player; the other ways leave none. */
const NAMED: Record<string, typeof KeyConfig.ACCOUNT | typeof KeyConfig.PHONE_NUMBER> = {
  [LoginType.ACCOUNT_PASSWORD]: KeyConfig.ACCOUNT,
  [LoginType.SMS_CODE]: KeyConfig.PHONE_NUMBER,
};

/** Somebody who has logged in on this device, and not out. */
export interface KnownPlayer {
  /** The way in, and the name by which it was taken. */
  type: string;
  name: string;
  /** Lets them in without a password. Empty when that is over. */
  token: string;
  /** What all players see. Empty until the first game. */
  nickName: string;
  face: string;
  /** Among those who share the device: the first that was free when they came. */
  place: number;
}

/** A phone number stays the secret of its owner, whoever looks at the device. */
export const hideNumber = (name: string) =>
  phoneFault(name) ? name : `${name.slice(0, 3)}****${name.slice(-4)}`;

export const shownName = ({ nickName, name }: KnownPlayer) => nickName || hideNumber(name);

const kept = (key: StorageKey) => storage.getItem(key) ?? '';

/** The one who came last has keys of their own, which fill in the form, too. All others stand in a list. */
function lastPlayer(): KnownPlayer | undefined {
  const [type, token] = [kept(KeyConfig.LOGIN_TYPE), kept(KeyConfig.LOGIN_TOKEN)];
  const name = type in NAMED && kept(NAMED[type]);
  if (!token || !name) return;
  const [nickName, face] = [kept(KeyConfig.NICK_NAME), kept(KeyConfig.HEAD_IMG)];
  return { type, name, token, nickName, face, place: Number(kept('playerPlace')) };
}

/** Devices may have kept players before these had places. */
const playersBefore = (): KnownPlayer[] =>
  JSON.parse(storage.getItem('playersBefore') ?? '[]').map(
    (player: Omit<KnownPlayer, 'place'>, i: number) => {
      return { place: i + 1, ...player };
    },
  );
const keepBefore = (players: KnownPlayer[]) => storage.setItem('playersBefore', JSON.stringify(players));

/** Those who don't get in with a tap have no token, and neither has a page on which nobody has logged in. */
const has = (token: string) => (player: KnownPlayer) => !!token && player.token === token;

function freePlace(players: KnownPlayer[], place = 0) {
  const taken = new Set(players.map(({ place }) => place));
  while (taken.has(place)) place++;
  return place;
}

/** Where somebody is or will be who comes by this name. The server keeps it for a page that is emptied. */
export function placeFor(name: string) {
  const known = knownPlayers();
  return known.find((player) => player.name.toLowerCase() === name.toLowerCase())?.place ?? freePlace(known);
}

/** The one who came last comes first. */
export function knownPlayers() {
  const last = lastPlayer();
  return last ? [last, ...playersBefore()] : playersBefore();
}

/** Nor has anybody logged out. */
export const knowsNobody = () =>
  !knownPlayers().length && !kept(KeyConfig.ACCOUNT) && !kept(KeyConfig.PHONE_NUMBER);

/**
 * Somebody has logged in; those who were known until then stay so. Who came by another name of the account before has
 * one face all the same, or it would still let everybody in after the logout.
 */
export function putFirst(
  { type, name, token }: Pick<KnownPlayer, 'type' | 'name' | 'token'>,
  otherNames: (string | undefined)[] = [],
  known = knownPlayers(),
) {
  const names = [name, ...otherNames].map((name) => name?.toLowerCase());
  const isSame = ({ name }: KnownPlayer) => names.includes(name.toLowerCase());
  const same = known.find(isSame);
  keepBefore(known.filter((player) => !isSame(player)));
  storage.setItem(KeyConfig.LOGIN_TYPE, type);
  if (type in NAMED) storage.setItem(NAMED[type], name);
  storage.setItem(KeyConfig.LOGIN_TOKEN, token);
  storage.setItem(KeyConfig.NICK_NAME, same?.nickName ?? '');
  storage.setItem(KeyConfig.HEAD_IMG, same?.face ?? '');
  storage.setItem('playerPlace', String(same?.place ?? freePlace(known)));
}

/** The server has told of somebody who plays here. Whoever has come meanwhile stays as they are. */
export function recall(player: KnownPlayer) {
  const known = knownPlayers();
  const isSame = ({ token, name }: KnownPlayer) => token === player.token || name === player.name;
  if (!known.some(isSame))
    keepBefore([...playersBefore(), { ...player, place: freePlace(known, player.place) }]);
}

/** Gives a player another name or face, also when somebody else has come since. */
export function changeKnown(token: string, changes: Partial<Pick<KnownPlayer, 'nickName' | 'face'>>) {
  const { nickName, face } = changes;
  if (kept(KeyConfig.LOGIN_TOKEN) === token) {
    if (nickName !== undefined) storage.setItem(KeyConfig.NICK_NAME, nickName);
    if (face !== undefined) storage.setItem(KeyConfig.HEAD_IMG, face);
  } else
    keepBefore(playersBefore().map((player) => (has(token)(player) ? { ...player, ...changes } : player)));
}

/** The player has logged out. */
export function forgetPlayer(token: string) {
  if (kept(KeyConfig.LOGIN_TOKEN) === token) storage.removeItem(KeyConfig.LOGIN_TOKEN);
  keepBefore(playersBefore().filter((player) => !has(token)(player)));
}

/** The token opens nothing any more. Its player keeps the place, and comes back with a password or by phone. */
export function forgetToken(token: string) {
  const refused = knownPlayers().find(has(token));
  forgetPlayer(token);
  if (refused) keepBefore([{ ...refused, token: '' }, ...playersBefore()]);
}
