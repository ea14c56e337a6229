import type { Frame } from '../net/protocol';
import { GRANTED } from '../service/Service';

export const NO_NETWORK = '网络异常，请稍后重试';

/** Why the server says no; nothing when it says yes. */
export const faultIn = ({ Code, Msg }: Pick<Frame, 'Code' | 'Msg'>, otherwise = '请求失败，请重试') =>
  Code === GRANTED ? undefined : Msg || otherwise;
