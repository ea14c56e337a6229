import type { Account, Accounts } from '../Accounts';
import { Refusal } from '../socket/Refusal';

export interface FriendRequest {
  from: number;
  /** Ignored requests stay, so that nobody asks again and again. */
  isIgnored?: boolean;
}

interface Sticker {
  from: number;
  number: number;
  at: number;
}

export interface Talk {
  /** Stickers, the last one first. */
  readonly said: readonly Sticker[];
  readonly unread: number;
}

const MOST_FRIENDS = 100;
const MOST_REQUESTS = 50;
const MOST_SAID = 60;

export const areFriends = ({ player }: Account, { id }: Account) => player.friends.includes(id);

/** Whether there is no room for another friend. */
export const hasAllFriends = ({ player }: Account) => player.friends.length >= MOST_FRIENDS;

/**
 * Puts a request on the list of another player. Anybody can make up a crowd of players who hardly learn: in a full list,
 * whoever was ignored or is gone gives way, and then who has learnt least. Nobody who has learnt anything gives way to a
 * player who hasn't learnt more.
 */
export function askFor({ player: { requests } }: Account, { id, standing }: Account, accounts: Accounts) {
  if (requests.some(({ from }) => from === id)) throw new Refusal('已经申请过了，等对方同意吧');
  if (requests.length >= MOST_REQUESTS) {
    const learnt = requests.map(({ from, isIgnored }) => {
      const account = isIgnored ? undefined : accounts.byId(from);
      return account?.standing?.minutes ?? 0;
    });
    const least = Math.min(...learnt);
    if (least && least >= standing.minutes) throw new Refusal('对方还有很多申请没有看，过几天再试试吧');
    requests.splice(learnt.lastIndexOf(least), 1);
  }
  requests.unshift({ from: id });
}

export function befriend(one: Account, other: Account) {
  for (const [{ player }, { id }] of [
    [one, other],
    [other, one],
  ]) {
    player.requests = player.requests.filter(({ from }) => from !== id);
    player.friends = [...player.friends.filter((friend) => friend !== id), id];
  }
}

/** Ends a friendship on both sides, with all that was said. */
export function part(one: Account, other: Account) {
  for (const [{ player }, { id }] of [
    [one, other],
    [other, one],
  ]) {
    player.friends = player.friends.filter((friend) => friend !== id);
    delete player.talks[id];
  }
}

/**
 * Older servers could keep the beginning or the end of a friendship on one side only. A friendship that only one of the
 * two knows of is over.
 */
export function settleFriendships(accounts: Map<number, Account>) {
  for (const account of accounts.values()) {
    const { player } = account;
    const isMutual = (id: number) => !!accounts.get(id)?.player.friends.includes(account.id);
    player.friends = player.friends.filter(isMutual);
    for (const id of Object.keys(player.talks).map(Number))
      if (!player.friends.includes(id)) delete player.talks[id];
  }
}

export const talkWith = ({ player }: Account, { id }: Account): Talk =>
  player.talks[id] ?? { said: [], unread: 0 };

/** Puts a sticker into what this owner keeps of their talk with a friend. */
export function note(owner: Account, friend: Account, sticker: Sticker) {
  const { said, unread } = talkWith(owner, friend);
  owner.player.talks[friend.id] = {
    said: [sticker, ...said].slice(0, MOST_SAID),
    unread: sticker.from === friend.id ? unread + 1 : unread,
  };
}

/** Stickers that the player hasn't seen yet. */
export const unreadOf = ({ player }: Account) =>
  Object.values(player.talks).reduce((sum, { unread }) => sum + unread, 0);
