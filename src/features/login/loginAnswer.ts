import { GameData } from '../../core/GameData';
import { forgetToken } from '../../service/knownPlayers';

/** What the login server answers, by whatever road the player came. */
export interface LoginAnswer {
  Code: number;
  Msg?: string;
  WebSocketAddr: string;
  WebSocketPort: number;
  WebSocketUrl?: string;
  MemberToken?: string;
  WebPort: number;
  op_code?: string;
  LoginToken?: string;
  Mobile?: string;
  AccountName?: string;
  /** Comes with the refusal of a player from WeChat who still has to name a phone. */
  UnionId?: string;
  TotalTime?: unknown;
  LastTime?: unknown;
}

/** Codes of accepted logins that are refused all the same. */
const REFUSALS: Record<string, string> = {
  disable: '账号已被禁用，请联系客服！',
  die: '账号或密码错误',
  full: '家庭端本周使用时间已满',
  iplimit: 'IP受限，请老师登录管理后台！',
};

/** Nothing for a text that is no answer. */
export function readAnswer(text: string): LoginAnswer | undefined {
  try {
    const answer = JSON.parse(text);
    return answer && typeof answer === 'object' ? answer : undefined;
  } catch {
    return undefined;
  }
}

/** Why an answer with code 200 does not let the player in. */
export function refusalOf({ op_code = '', MemberToken }: LoginAnswer) {
  if (Object.hasOwn(REFUSALS, op_code)) return REFUSALS[op_code];
  return MemberToken ? undefined : '账号或密码错误，请重试!';
}

/** The token opens nothing any more, unless the server only can't let anybody in just now. Returns whether it is gone. */
export function dropRefusedToken({ Code }: LoginAnswer, token: string) {
  if (!token || Code >= 500) return false;
  forgetToken(token);
  return true;
}

/** Keeps what the connection needs, and the token: the one that the player came with, unless there is a new one. */
export function storeAnswer(answer: LoginAnswer, token = '') {
  GameData.SOCEKT_URL = answer.WebSocketAddr;
  GameData.SOCKET_PORT = answer.WebSocketPort;
  GameData.SOCKET_WHOLE_URL = answer.WebSocketUrl;
  GameData.MEMBER_TOKEN = answer.MemberToken ?? '';
  GameData.Total_Time = answer.TotalTime;
  GameData.Last_Time = answer.LastTime;
  GameData.WEB_PORT = answer.WebPort;
  if (refusalOf(answer)) return;
  GameData.Op_Code = answer.op_code;
  GameData.LOGIN_TOKEN = answer.LoginToken || token;
}
