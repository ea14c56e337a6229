import { isSticker, stickers } from '../../src/core/tables/stickers';
import { oneOf, shuffle } from '../../src/engine/random';
import type { Account } from '../Accounts';
import { areFriends, askFor, befriend, hasAllFriends, note, part, talkWith } from '../player/friends';
import { isIslander, islanderIds } from '../player/islanders';
import { sendMail } from '../player/mail';
import { faceOf, publicInfoOf } from '../player/tell';
import { awayText, timeText } from '../rules/day';
import type { Answers, World } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { inPieces } from '../turns/Turns';

const MOST_RECOMMENDED = 6;
/** So many of them may be real players; the others live here and always say yes. */
const MOST_REAL = 4;
/** Real players are chosen among so many who were here last; so many are looked through for that. */
const LATELY = 20;
const MOST_LOOKED_AT = 500;

function friendOf(own: Account, { accounts }: World, id: number) {
  const friend = accounts.named(id);
  if (!areFriends(own, friend)) throw new Refusal('你们还不是好友哦~');
  return friend;
}

const isThere = (account: Account, { online }: World) => isIslander(account) || online.has(account);

const stateOf = (account: Account, world: World, now: number) =>
  isThere(account, world) ? '在线' : awayText(now - (account.player.seenAt ?? account.player.createTime));

/**
 * Says yes to a player who has asked. They read it as soon as it is kept, so that no crash takes it back, or in a letter
 * when they come back.
 */
function accept({ account, now }: Session, other: Account, { accounts, online }: World) {
  // Who has deleted the account may still have the game open: nobody could end that friendship.
  accounts.named(account.id);
  befriend(account, other);
  if (isIslander(other)) accounts.keep(other);
  else {
    const Msg = `${account.player.name}同意了你的好友申请，你们成为好友啦！`;
    sendMail(other.player, now(), { text: Msg });
    accounts.keep(other).then(() => online.tell(other, 'MyFriend.Accept', { Msg }));
  }
  return { Msg: `你和${other.player.name}成为好友啦！` };
}

/** Friends, whom to ask, and the stickers that they send each other. Nobody says anything in words of their own. */
export const friends = {
  async 'MyFriend.ListCompress'({ account, now }, _, world) {
    const friends = account.player.friends.flatMap((id) => world.accounts.byId(id) ?? []);
    const Data = [];
    // To see how far a friend has come takes some ms, and there can be a hundred.
    const others = inPieces();
    for (const each of friends) {
      await others();
      const { Ce, RoleId, WingId, BigId, SmallId, Extend, DressUp } = publicInfoOf(each);
      const { talks } = account.player;
      Data.push({
        ...DressUp,
        ...faceOf(each),
        FriendId: each.id,
        Ce,
        RoleId,
        WingId,
        BigId,
        SmallId,
        MedalSet: Extend.MedalSet,
        Ltmsg: stateOf(each, world, now()),
        UnReadNum: talks[each.id]?.unread ?? 0,
        Pets: each.player.pets.slice(0, 1),
      });
    }
    return { Data };
  },

  'MyFriend.ApplyListCompress': ({ player }, _, { accounts }) => ({
    Data: player.requests
      .filter(({ isIgnored }) => !isIgnored)
      .flatMap(({ from }) => accounts.byId(from) ?? [])
      .map((each) => ({ ...faceOf(each), Id: each.id, accountid: each.id })),
  }),

  'MyFriend.Recommend'({ account }, _, world) {
    const { accounts } = world;
    const isNew = (each: Account) =>
      each !== account &&
      !areFriends(account, each) &&
      each.player.requests.every(({ from }) => from !== account.id);
    const strangers = (ids: number[]) => {
      const found: Account[] = [];
      for (const id of ids) {
        const each = accounts.byId(id);
        if (each && found.length < LATELY && isNew(each)) found.push(each);
      }
      return shuffle(found);
    };
    const lately = accounts.ranking('seenAt').first(MOST_LOOKED_AT);
    const players = strangers(lately.filter((id) => !isIslander({ id })));
    const chosen = [...players.slice(0, MOST_REAL), ...strangers(islanderIds)].slice(0, MOST_RECOMMENDED);
    return {
      Data: chosen.map((each) => ({
        ...faceOf(each),
        FriendId: each.id,
        // Only friends are told since when.
        Ltmsg: isThere(each, world) ? '在线' : '离线',
      })),
    };
  },

  'MyFriend.ApplyTo'(session, { FriendId }, world) {
    const { account } = session;
    const { accounts, online } = world;
    const other = accounts.named(FriendId);
    if (other === account) throw new Refusal('不能添加自己');
    if (areFriends(account, other)) throw new Refusal('你们已经是好友啦');
    if (hasAllFriends(account)) throw new Refusal('你的好友已经满了');
    if (hasAllFriends(other) && !isIslander(other)) throw new Refusal('对方的好友已经满了');
    if (isIslander(other) || account.player.requests.some(({ from }) => from === other.id))
      return accept(session, other, world);
    askFor(other, account, accounts);
    accounts.keep(other);
    online.tell(other, 'MyFriend.Apply', {});
    return { Msg: '申请已发送，等对方同意吧' };
  },

  'MyFriend.ApplyStatus'(session, { Id, Status }, world) {
    const { account } = session;
    const request = account.player.requests.find(({ from, isIgnored }) => from === Id && !isIgnored);
    if (!request) throw new Refusal('这个申请已经处理过了');
    if (Status === 2) {
      request.isIgnored = true;
      return {};
    }
    const other = world.accounts.named(Id);
    if ([account, other].some(hasAllFriends)) throw new Refusal('好友已经满了');
    return accept(session, other, world);
  },

  'MyFriend.Del'({ account }, { FriendId }, world) {
    const other = friendOf(account, world, FriendId);
    part(account, other);
    world.accounts.keep(other);
    return {};
  },

  'MyFriend.MsgList'({ account }, { FriendId }, world) {
    const { said } = talkWith(account, friendOf(account, world, FriendId));
    account.player.talks[FriendId] = { said, unread: 0 };
    return {
      Data: said.map(({ from, number, at }) => ({
        AccountId: from,
        Message: number,
        CreateTime: timeText(at),
      })),
    };
  },

  'MyFriend.MsgSend'(session, { FriendId, Message }, world) {
    const { account, now } = session;
    const other = friendOf(account, world, FriendId);
    if (!isSticker(Message)) throw new Refusal('没有这个表情');
    note(account, other, { from: account.id, number: Message, at: now() });
    if (isIslander(other)) {
      const number = oneOf(stickers.words);
      note(account, other, { from: other.id, number, at: now() });
      session.pushAfterwards('MyFriend.RecMessage', {});
    } else {
      note(other, account, { from: account.id, number: Message, at: now() });
      world.accounts.keep(other);
      world.online.tell(other, 'MyFriend.RecMessage', {});
    }
    return {};
  },
} satisfies Answers<'friends'>;
