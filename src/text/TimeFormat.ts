import { wallClock } from '../engine/time/clock';
import { dateText, twoDigits } from '../net/dateText';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** How many of a unit are in a time, after all longer units were taken out of it. */
const part = (ms: number, unit: number, longer = Number.POSITIVE_INFINITY) =>
  Math.floor((ms % longer) / unit);

export const TimeFormat = {
  TimeEnum: { mmss: 4 } as const,

  /** "62:05" */
  format(kind: number, seconds?: number | null) {
    if (kind !== this.TimeEnum.mmss || seconds === undefined || seconds === null) return '0';
    return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(Math.floor(seconds) % 60)}`;
  },

  /** Seconds since 1970 of the server's "2024-03-05 09:07:03", which is the time in Shanghai, wherever the player is. */
  getSeconds: (date: string) => Date.parse(`${date.replace(' ', 'T')}+08:00`) / SECOND,

  /** "1天01时01分01秒" */
  getRemainTimeStr(ms: number, withSeconds = true) {
    const days = part(ms, DAY);
    const time = `${twoDigits(part(ms, HOUR, DAY))}时${twoDigits(part(ms, MINUTE, HOUR))}分`;
    const rest = withSeconds ? `${twoDigits(part(ms, SECOND, MINUTE))}秒` : '';
    return (days > 0 ? `${days}天` : '') + time + rest;
  },

  /** "2024-03-05 09:07:03" */
  getDateString: dateText,

  /** The time until then: "2天3小时05分钟". */
  getDateDiff(date: string | number) {
    const left = Math.max(new Date(date).getTime() - wallClock.now(), 0);
    return `${part(left, DAY)}天${part(left, HOUR, DAY)}小时${twoDigits(part(left, MINUTE, HOUR))}分钟`;
  },
};
