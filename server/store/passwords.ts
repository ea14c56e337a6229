import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { promisify } from 'node:util';
import { atMost } from '../atMost';
import { FairLine } from '../login/FairLine';
import { Refusal } from '../socket/Refusal';

const work = promisify<string, Buffer, number, Buffer>(scrypt);
const AT_ONCE = 2;
const next = atMost(AT_ONCE);
/** More would wait longer than the game does. */
const LONGEST = 250;
/** Who comes anew and who comes back can't be compared: each line has half of the time when both are full. */
const [newcomers, logins] = [new FairLine(AT_ONCE, LONGEST), new FairLine(AT_ONCE, LONGEST)];
/** In milliseconds, without the waiting in line. */
let lastTook = 50;

const full = () => new Refusal('现在登录的人太多啦，请过一会儿再试', 503);

async function reckon(line: FairLine, last: number, password: string, salt: Buffer) {
  const hash = await line.serve(last, () =>
    next(async () => {
      const begun = performance.now();
      const hash = await work(password, salt, 32);
      lastTook = performance.now() - begun;
      return hash;
    }),
  );
  if (!hash) throw full();
  return hash;
}

/**
 * What is stored of a password: its salt and hash. It is reckoned before those of all who were served later than `last`.
 * Players who are in already come after all others.
 */
export async function hashPassword(password: string, last = Number.POSITIVE_INFINITY) {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${(await reckon(newcomers, last, password, salt)).toString('hex')}`;
}

/**
 * Made-up names cost neither work nor room: they keep nobody out. The answer takes as long, so that nobody learns who has an
 * account.
 */
export async function isPassword(password: string, stored?: string, last = Number.POSITIVE_INFINITY) {
  if (!stored) {
    if (!(await logins.turn(last))) throw full();
    await setTimeout(lastTook);
    return false;
  }
  const [salt, hash] = stored.split(':').map((part) => Buffer.from(part, 'hex'));
  return timingSafeEqual(await reckon(logins, last, password, salt), hash);
}
