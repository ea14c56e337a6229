import type { Worn } from '../../core/rules/outfit';
import type { Face, Pet } from '../../core/serverRecords';
import { answerEvent, dataEvent, int, oneOf, op, push, read, reply } from './schema';

/** A friend with progress and clothes: the dressed slots stand beside the other fields. */
export type Friend = Face & {
  FriendId: number;
  /** "在线", or since when the friend is away. */
  Ltmsg: string;
  Ce: number;
  MedalSet: string;
  UnReadNum: number;
  RoleId: number;
  WingId: number;
  BigId: number | string;
  SmallId: number | string;
  /** The pet that goes with the friend. */
  Pets?: Pick<Pet, 'PetModelId' | 'PetLevel'>[];
} & Worn;

export interface Applicant extends Face {
  Id: number;
  accountid: number;
}

export interface Recommended extends Face {
  FriendId: number;
  Ltmsg: string;
}

/** A sticker that was sent. */
export interface ChatMessage {
  AccountId: number;
  Message: number;
  CreateTime: string;
}

export const friends = {
  friendList: read('MyFriend.ListCompress', {}, dataEvent<Friend[]>()),
  friendApplyList: read('MyFriend.ApplyListCompress', {}, dataEvent<Applicant[]>()),
  RecommendList: read('MyFriend.Recommend', {}, reply<{ Data: Recommended[] }>()),
  friendApplyTo: op('MyFriend.ApplyTo', { FriendId: int }, answerEvent<{ Msg: string }>()),
  /** `Status` 1 accepts the request, 2 ignores it. */
  friendApplyStatus: op('MyFriend.ApplyStatus', { Id: int, Status: oneOf(1, 2) }, reply<{ Msg?: string }>()),
  friendDel: op('MyFriend.Del', { FriendId: int }),
  myFriendApply: push('MyFriend.Apply', answerEvent()),
  /** Somebody has said yes. */
  myFriendAccept: push('MyFriend.Accept', answerEvent<{ Msg: string }>()),

  friendMsgList: read('MyFriend.MsgList', { FriendId: int }, reply<{ Data: ChatMessage[] }>()),
  /** Sends a sticker by its number. */
  friendMsgSend: op('MyFriend.MsgSend', { FriendId: int, Message: int }),
  myFriendRecMessage: push('MyFriend.RecMessage', answerEvent()),
};
