import { createHmac, randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { promisify } from 'node:util';
import { GivenUp, NOW, SoonestFirst, waitingFor } from '../../content/pack/soonestFirst';
import { Refusal } from '../socket/Refusal';

const work = promisify<string, Buffer, number, Buffer>(scrypt);
const AT_ONCE = 2;
/** The game waits 10 seconds for an answer. */
const LONGEST_MS = 8000;
const all = new SoonestFirst(AT_ONCE);
/**
 * Who was served longest ago comes first: whoever asks again and again, with any number of accounts, waits behind all who
 * come once. Who comes anew and who comes back can't be compared: each line has half of the time when both are full.
 */
export const [newcomers, players] = [new SoonestFirst(AT_ONCE), new SoonestFirst(AT_ONCE)];
/** In milliseconds, without the waiting in line. */
let lastTook = 50;

interface Owner {
  /** Salt and hash. */
  password?: string;
}

const key = randomBytes(32);
const proofOf = (password: string) => createHmac('sha256', key).update(password).digest('base64');
/**
 * Passwords that were right since the start are known again without work. So no script keeps their owners out, and its own
 * accounts cost hardly anything.
 */
const proofs = new WeakMap<Owner, { stored: string; proof: string }>();

/** `stored`: what was made of this very password. Another one may have taken its place since. */
export function remember(owner: Owner, password: string, stored: string) {
  proofs.set(owner, { stored, proof: proofOf(password) });
}

async function reckon(password: string, salt: Buffer, line: SoonestFirst, last: number) {
  try {
    return await line.take([waitingFor(LONGEST_MS, last)], async () => {
      const begun = performance.now();
      const hash = await all.take(NOW, () => work(password, salt, 32));
      // The machine may have slept meanwhile.
      lastTook = Math.min(performance.now() - begun, 2 * lastTook);
      return hash;
    });
  } catch (error) {
    throw error instanceof GivenUp ? new Refusal('现在登录的人太多啦，请过一会儿再试', 503) : error;
  }
}

/** What is stored of a password: its salt and hash. `last`: the place in line. */
export async function hashPassword(password: string, last = 0, line = players) {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${(await reckon(password, salt, line, last)).toString('hex')}`;
}

/**
 * Made-up names cost neither work nor room: they keep nobody out. The answer takes as long, so that it doesn't tell who has an
 * account.
 */
export async function isPassword(password: string, owner: Owner = {}, last = 0) {
  const { password: stored } = owner;
  const known = proofs.get(owner);
  if (!stored || known?.stored === stored) {
    await setTimeout(lastTook);
    return !!stored && known?.proof === proofOf(password);
  }
  const [salt, hash] = stored.split(':').map((part) => Buffer.from(part, 'hex'));
  const isRight = timingSafeEqual(await reckon(password, salt, players, last), hash);
  if (isRight) remember(owner, password, stored);
  return isRight;
}
