import { randomInt } from 'node:crypto';
import { Allowance, minuteOf } from '../Allowance';
import { dayOf, MINUTE_MS } from '../rules/day';
import { Refusal } from '../socket/Refusal';
import { Lately } from './Lately';
import { Tries } from './Tries';

const VALID_MS = 5 * MINUTE_MS;
/** So long a device that was let in may send its code again, as when the answer was lost. */
const REPEATED_MS = 2 * MINUTE_MS;
/** Between two codes for a number. The game's own countdown takes as long. */
const PAUSE_MS = MINUTE_MS;

/** Codes in a minute for all phones of a place, and in all. Many phones share the address of their network. */
const [MOST_AT_A_PLACE, MOST] = [60, 2000];
/** Codes for one phone in a day, and tries to name them: from one place, and in all. */
const [CODES_AT_A_PLACE, CODES] = [10, 100];
const [TRIES_AT_A_PLACE, TRIES] = [30, 300];

export const WRONG_CODE = '验证码错误或已过期';
/** The place of a player who is logged in already, with the account of this phone. */
export const LOGGED_IN = 'logged in';

/** Codes that prove a phone number. This machine sends no text messages, so they stand in the server's log. */
export class PhoneCodes {
  private readonly sent = new Map<string, { code: string; until: number; tries: Tries }>();

  private readonly used: Lately;
  private readonly allowance: Allowance;
  private readonly codesToday: Allowance;
  private readonly triesToday: Allowance;

  constructor(private readonly now: () => number) {
    this.used = new Lately(now, 1, REPEATED_MS);
    this.allowance = new Allowance(MOST_AT_A_PLACE, MOST, () => minuteOf(now()));
    const today = () => dayOf(now());
    this.codesToday = new Allowance(CODES_AT_A_PLACE, CODES, today);
    this.triesToday = new Allowance(TRIES_AT_A_PLACE, TRIES, today);
  }

  /** False when the last code is too young. Whoever asks has tries of their own, which strangers can't use up. */
  send(phone: string, house: string) {
    const last = this.sent.get(phone);
    const age = last ? this.now() - last.until + VALID_MS : PAUSE_MS;
    // A clock that was set back in between tells nothing.
    if (last && age >= 0 && age < PAUSE_MS) {
      // It may be a stranger who was first to ask.
      if (!last.tries.knowsMany) last.tries.know(house);
      return false;
    }
    if (!this.allowance.take(house)) throw new Refusal('这里刚刚要了很多验证码，请一分钟后再试', 503);
    if (!this.codesToday.take(house, phone))
      throw new Refusal('今天给这个号码发了太多验证码，请明天再试', 503);
    const code = String(randomInt(100_000, 1_000_000));
    const tries = last?.tries ?? new Tries(this.now);
    tries.know(house, LOGGED_IN);
    this.sent.delete(phone);
    this.sent.set(phone, { code, until: this.now() + VALID_MS, tries });
    this.forgetOld();
    console.log(`不发短信，请看这里 / No text message is sent, here is the code. 验证码 ${phone}: ${code}`);
    return true;
  }

  private forgetOld() {
    for (const [phone, { until }] of this.sent) {
      if (until >= this.now()) return;
      this.sent.delete(phone);
    }
  }

  /** Each code works once, unless a `device` is named that may repeat it. */
  async confirm(phone: string, code: string, house: string, device = '') {
    if (device && this.used.has(device, phone, code)) return true;
    const sent = this.sent.get(phone);
    if (!sent || sent.until < this.now()) return false;
    return sent.tries.take([house], () => {
      if (!this.triesToday.take(house, phone)) throw new Refusal('今天试了太多次验证码，请明天再试', 503);
      if (sent.code !== code) return false;
      this.used.note(device, phone, code);
      return this.sent.delete(phone);
    });
  }
}
