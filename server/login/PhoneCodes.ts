import { randomInt } from 'node:crypto';

const VALID_MS = 5 * 60_000;
const TRIES = 5;
/** Between two codes for a number. The game's own countdown takes as long. */
const PAUSE_MS = 60_000;

export const WRONG_CODE = '验证码错误或已过期';

/** Codes that prove a phone number. This machine sends no text messages, so they stand in the server's log. */
export class PhoneCodes {
  private readonly sent = new Map<string, { code: string; until: number; tries: number }>();

  constructor(private readonly now: () => number) {}

  /** False when the last code is too young. */
  send(phone: string) {
    const last = this.sent.get(phone);
    if (last && last.until - VALID_MS + PAUSE_MS > this.now()) return false;
    const code = String(randomInt(100_000, 1_000_000));
    this.sent.delete(phone);
    this.sent.set(phone, { code, until: this.now() + VALID_MS, tries: TRIES });
    this.forgetOld();
    console.log(`验证码 ${phone}: ${code}`);
    return true;
  }

  private forgetOld() {
    for (const [phone, { until }] of this.sent) {
      if (until >= this.now()) return;
      this.sent.delete(phone);
    }
  }

  /** Each code works once. */
  confirm(phone: string, code: string) {
    const sent = this.sent.get(phone);
    if (!sent || sent.until < this.now() || sent.tries-- <= 0 || sent.code !== code) return false;
    return this.sent.delete(phone);
  }
}
