import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { page } from '../../engine/page';
import { PbHttp } from '../../net/PbHttp';
import { type LoginAnswer, readAnswer } from './loginAnswer';

export type LoginFields = Record<string, string | number | null | undefined>;
export type LoginPath =
  | 'accountregister'
  | 'bind_phone'
  | 'known'
  | 'logout'
  | 'mobilelogin'
  | 'sendsms'
  | 'smslogin'
  | 'tokenlogin'
  | 'wechatlogin';

/** Asks the login server. One of the callbacks hears the outcome, once. */
export const askLogin = (
  path: LoginPath,
  fields: LoginFields,
  answered: (text: string) => void,
  failed: () => void,
) => PbHttp.request(`${Tool.getReqUrl()}/api/${path}`, 'post', JSON.stringify(fields), answered, failed);

export const channel = () => ({ channel_id: Number(GameData.channelId) });

/** Where a new player comes from. */
export const source = () => ({
  platform_src: GameData.platformSrc,
  ad_token: GameData.adToken,
  inviter_id: page.parameter('inviter_id') ?? undefined,
});

/** The other server is asked from now on, until that one fails too. The login by password has but one address. */
export function switchServers() {
  const { BASE_URL, STANDBY_URL } = GameData;
  const next = GameData.DEBUG_URL === `${STANDBY_URL}/dev_ope` ? BASE_URL : STANDBY_URL;
  GameData.DEBUG_URL = `${next}/dev_ope`;
  GameData.RC_URL = `${next}/rc_ope`;
  GameData.RELEASE_URL = `${next}/ope`;
}

interface CodeOutcome {
  sent(): void;
  refused(reason: string): void;
  failed(): void;
}

/** Has a code sent to a phone. */
export function askForCode(Mobile: string, { sent, refused, failed }: CodeOutcome) {
  const answered = (text: string) => {
    const { Code, Msg } = readReply(text);
    if (Code === 200) sent();
    else refused(Msg || '验证码发送失败，请重试');
  };
  askLogin('sendsms', { Mobile }, answered, failed);
}

/** An answer that can't be read is one without a code. */
export const readReply = (text: string): Partial<LoginAnswer> => readAnswer(text) ?? {};
