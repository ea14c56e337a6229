import { KeyConfig } from '../../core/KeyConfig';
import { phoneFault } from '../../core/rules/accountRules';
import { type StorageKey, storage } from '../../core/storage';
import { LoginType } from '../../net/LoginType';
import { credentialStore } from './credentialStore';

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

/** The one who was here last has keys of their own. */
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

function freePlace(players: KnownPlayer[]) {
  const taken = new Set(players.map(({ place }) => place));
  let place = 0;
  while (taken.has(place)) place++;
  return place;
}

/** The one who was here last comes first. */
export function knownPlayers() {
  const last = lastPlayer();
  return last ? [last, ...playersBefore()] : playersBefore();
}

/**
 * Somebody has logged in; those who were known until then stay so. Who came by another name of the account before has
 * one face all the same, or it would still let everybody in after the logout.
 */
export function keepKnown(players: KnownPlayer[], ...names: (string | undefined)[]) {
  const own = [lastPlayer()?.name, ...names].map((name) => name?.toLowerCase());
  const isSame = ({ name }: KnownPlayer) => own.includes(name.toLowerCase());
  const same = players.find(isSame);
  keepBefore(players.filter((player) => !isSame(player)));
  storage.setItem(KeyConfig.NICK_NAME, same?.nickName ?? '');
  storage.setItem(KeyConfig.HEAD_IMG, same?.face ?? '');
  storage.setItem('playerPlace', String(same?.place ?? freePlace(players)));
}

/** One who was known has come back. */
export function putFirst({ type, name }: KnownPlayer) {
  // The password belongs to the name that the form was filled in with.
  if (type === LoginType.ACCOUNT_PASSWORD && kept(KeyConfig.ACCOUNT) !== name) credentialStore.clear();
  storage.setItem(KeyConfig.LOGIN_TYPE, type);
  storage.setItem(NAMED[type], name);
}

/** The token opens nothing any more. Its player keeps the place, and comes back with a password or by phone. */
export function forgetToken(token: string) {
  const refused = knownPlayers().find((player) => player.token === token);
  const others = playersBefore().filter((player) => player.token !== token);
  if (kept(KeyConfig.LOGIN_TOKEN) === token) storage.removeItem(KeyConfig.LOGIN_TOKEN);
  keepBefore(refused ? [{ ...refused, token: '' }, ...others] : others);
}

/** The one who plays now doesn't get in here any more without the password. */
export async function forgetPlayer() {
  storage.removeItem(KeyConfig.LOGIN_TOKEN);
  await credentialStore.clear();
}
