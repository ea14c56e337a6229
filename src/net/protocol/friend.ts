import type { DressUp, Face } from '../../core/serverRecords';
import { answerEvent, dataEvent, int, oneOf, op, push, reply, unused } from './schema';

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
} & Partial<DressUp & Record<string, unknown>>;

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

export interface Mail {
  Id: number;
  FromName: string;
  Content: string;
  createtime: string;
  /** JSON text: amounts under "Coin" and "Diamond", else lists of props. */
  Awards: string;
  RecFlag: 0 | 1;
}

export const friend = {
  MyFriend_List: op('MyFriend.ListCompress', {}, dataEvent<Friend[]>()),
  MyFriend_ApplyList: op('MyFriend.ApplyListCompress', {}, dataEvent<Applicant[]>()),
  MyFriend_Recommend: op('MyFriend.Recommend', {}, reply<{ Data: Recommended[] }>()),
  MyFriend_ApplyTo: op('MyFriend.ApplyTo', { FriendId: int }, answerEvent()),
  MyFriend_ApplyStatus: op('MyFriend.ApplyStatus', { Id: int, Status: oneOf(1, 2) }, answerEvent()),
  MyFriend_Del: op('MyFriend.Del', { FriendId: int }, answerEvent()),
  MyFriend_Apply: push('MyFriend.Apply', answerEvent()),

  MyFriend_MsgList: op('MyFriend.MsgList', { FriendId: int }, answerEvent<{ Data: ChatMessage[] }>()),
  MyFriend_MsgSend: op('MyFriend.MsgSend', { FriendId: int, Message: int }, answerEvent()),
  MyFriend_RecMessage: push('MyFriend.RecMessage', answerEvent()),
  MyFriend_MsgNumList: unused('MyFriend.MsgNumList'),

  SysMsg_List: op('SysMsg.List', {}, dataEvent<Mail[]>()),
  SysMsg_RecAwards: op('SysMsg.RecAwards', { Id: int }, answerEvent()),
};
