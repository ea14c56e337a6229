import { createHash, randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { atMost } from '../atMost';
import { Refusal } from '../socket/Refusal';

const work = promisify<string, Buffer, number, Buffer>(scrypt);
const next = atMost(2);
/** A whole class logs in at once; more would wait longer than the game does. */
const MOST_WAITING = 60;
let waiting = 0;

async function derive(password: string, salt: Buffer) {
  if (waiting >= MOST_WAITING) throw new Refusal('现在登录的人太多啦，请过一会儿再试', 503);
  waiting++;
  return next(() => work(password, salt, 32)).finally(() => waiting--);
}

/** What is stored of a password: its salt and hash. */
export async function hashPassword(password: string) {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${(await derive(password, salt)).toString('hex')}`;
}

export async function isPassword(password: string, stored: string) {
  const [salt, hash] = stored.split(':').map((part) => Buffer.from(part, 'hex'));
  return timingSafeEqual(await derive(password, salt), hash);
}

export const newToken = () => randomBytes(32).toString('base64url');

/** What is stored of a token: nobody can log in with it. */
export const printOf = (token: string) => createHash('sha256').update(token).digest('hex');
