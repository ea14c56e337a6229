import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { promisify } from 'node:util';
import { atMost } from '../atMost';
import { Repeats } from '../login/Repeats';
import { Refusal } from '../socket/Refusal';
import { Turns } from '../Turns';

const work = promisify<string, Buffer, number, Buffer>(scrypt);
const AT_ONCE = 2;
const next = atMost(AT_ONCE);

/** Who waits for a password to be reckoned. */
class Line {
  /** A whole class comes at once, from one place. */
  private readonly places = new Turns(60, AT_ONCE);
  /** More would wait longer than the game does. Each place has only its next ones here, so they all have their turn. */
  private readonly all = new Turns(250, AT_ONCE);
  /** In milliseconds, without the waiting in line. */
  private lastTook = 50;

  async reckon(password: string, salt: Buffer, place?: string) {
    const hash = await this.places.take(place, async () =>
      this.all.take(this, async () => {
        const begun = performance.now();
        const hash = await next(() => work(password, salt, 32));
        this.lastTook = performance.now() - begun;
        return hash;
      }),
    );
    if (!hash) throw new Refusal('现在登录的人太多啦，请过一会儿再试', 503);
    return hash;
  }

  /** Takes as long, but neither work nor room. */
  async seemToReckon(place?: string) {
    await this.places.wait(place);
    await this.all.wait(this);
    await setTimeout(this.lastTook);
  }
}

const logins = new Line();
/** Anybody can make up thousands of newcomers: they keep nobody who has learnt something from logging in. */
const newcomers = new Line();
/** Right passwords of the last minutes. */
const latest = new Repeats(Date.now);

/** What is stored of a password: its salt and hash. Players who are logged in already come from no place. */
export async function hashPassword(password: string, place?: string) {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${(await newcomers.reckon(password, salt, place)).toString('hex')}`;
}

/**
 * Only what tells something new costs work: neither made-up names nor those who log in again and again keep others out.
 * The answer takes as long, so that nobody learns who has an account.
 */
export async function isPassword(password: string, stored?: string, place?: string, isNewcomer = false) {
  if (!stored || latest.has(stored, password)) {
    await logins.seemToReckon(place);
    return !!stored;
  }
  const [salt, hash] = stored.split(':').map((part) => Buffer.from(part, 'hex'));
  const line = isNewcomer ? newcomers : logins;
  const isRight = timingSafeEqual(await line.reckon(password, salt, place), hash);
  if (isRight) latest.keep(stored, password);
  return isRight;
}
