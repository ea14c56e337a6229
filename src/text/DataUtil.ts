import { wallClock } from '../engine/time/clock';
import { decrypt, md5Hex } from '../net/cipher';
import { dayText } from '../net/dateText';

export const DataUtil = {
  /** A duration in seconds: "1分15秒", or "12.5秒" up to a minute. */
  getTimingTime(seconds: number) {
    if (seconds <= 60) return `${Math.floor(seconds * 100) / 100}秒`;
    const rest = Math.floor(seconds) % 60;
    return `${Math.floor(seconds / 60)}分${rest ? `${rest}秒` : ''}`;
  },

  /** Now as "2024-03-05 9:7:3". */
  getNowFormatDate() {
    const now = new Date(wallClock.now());
    return `${dayText(now)} ${now.getHours()}:${now.getMinutes()}:${now.getSeconds()}`;
  },

  /** The name of a sentence's voice file. */
  hex_md5: (text?: string) => (text ? md5Hex(text) : undefined),

  aesDecrypt: decrypt,
};
