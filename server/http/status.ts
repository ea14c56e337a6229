import type { Maintenance } from '../../src/core/state/Environment';
import { isoText } from '../rules/day';

export const checkIn = (maintenance: Record<string, Maintenance>) => ({
  code: 0,
  data: { maintenance_info: maintenance, version_info: { is_expire: false, hotfix_version: '1.1' } },
});

export const shanghaiTime = (now: number) => ({ datetime: isoText(now) });

/** What others have sent, as one line of the server's log, without anything that could fake another line. */
export const oneLine = (text: string, most = 300) =>
  text.replace(/[\p{Cc}\u2028\u2029]+/gu, ' ').slice(0, most);

export const reportLine = ({ msg, act_key }: Record<string, unknown>) =>
  oneLine(String(msg ?? act_key ?? ''));
