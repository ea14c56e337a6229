import type { Maintenance } from '../../src/core/state/Environment';
import { isoText } from '../rules/day';

export const checkIn = (maintenance: Record<string, Maintenance>) => ({
  code: 0,
  data: { maintenance_info: maintenance, version_info: { is_expire: false, hotfix_version: '1.1' } },
});

export const shanghaiTime = (now: number) => ({ datetime: isoText(now) });

/** One line of an error report for the server's log, without anything that could fake another line. */
export const reportLine = ({ msg, act_key }: Record<string, unknown>) =>
  String(msg ?? act_key ?? '')
    .replace(/[\p{Cc}\u2028\u2029]+/gu, ' ')
    .slice(0, 300);
