import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { promisify } from 'node:util';
import { atMost } from '../atMost';
import { FairLine } from '../login/FairLine';
import { Refusal } from '../socket/Refusal';

const work = promisify<string, Buffer, number, Buffer>(scrypt);
const AT_ONCE = 2;
const next = atMost(AT_ONCE);
/** The game waits 10 seconds for an answer. On a very slow machine, a class has its turn nevertheless. */
const [LONGEST_MS, LEAST] = [8000, 60];
/** In milliseconds, without the waiting in line. */
let lastTook = 50;
const newLine = () => new FairLine(AT_ONCE, () => Math.max(LEAST, (AT_ONCE * LONGEST_MS) / lastTook));
/**
 * Nobody waits for those in another line: full ones have equal shares of the time. A script can register, and open hundreds
 * of accounts, in a moment; but it has none of yesterday.
 */
const lines = { newcomers: newLine(), beginners: newLine(), players: newLine() };

/** Where somebody stands in line. */
export interface Spot {
  line: keyof typeof lines;
  /** When they were served last: in each line, who was served longest ago comes first. */
  last?: number;
}

/** Who runs the server waits for nobody. */
const FIRST: Spot = { line: 'players' };

const full = () => new Refusal('现在登录的人太多啦，请过一会儿再试', 503);

async function reckon(password: string, salt: Buffer, { line, last = 0 }: Spot) {
  const hash = await lines[line].serve(last, async () => {
    const begun = performance.now();
    const hash = await next(() => work(password, salt, 32));
    lastTook = performance.now() - begun;
    return hash;
  });
  if (!hash) throw full();
  return hash;
}

/** What is stored of a password: its salt and hash. */
export async function hashPassword(password: string, spot = FIRST) {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${(await reckon(password, salt, spot)).toString('hex')}`;
}

/**
 * Made-up names cost neither work nor room: they keep nobody out. The answer takes as long, so that it doesn't tell who has an
 * account.
 */
export async function isPassword(password: string, stored?: string, spot = FIRST) {
  if (!stored) {
    if (!(await lines.players.turn(0))) throw full();
    await setTimeout(lastTook);
    return false;
  }
  const [salt, hash] = stored.split(':').map((part) => Buffer.from(part, 'hex'));
  return timingSafeEqual(await reckon(password, salt, spot), hash);
}
