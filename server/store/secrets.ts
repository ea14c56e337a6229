import { createHash, randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { atMost } from '../atMost';
import { LOGGED_IN } from '../http/visitors';
import { Refusal } from '../socket/Refusal';
import { Turns } from '../Turns';

const work = promisify<string, Buffer, number, Buffer>(scrypt);
const AT_ONCE = 2;
const next = atMost(AT_ONCE);
/** A whole class comes at once, from one place. */
const MOST_FROM_ONE_PLACE = 60;
const places = new Turns(MOST_FROM_ONE_PLACE, AT_ONCE);
/** More would wait longer than the game does. Each place has only its next ones here, so they all have their turn. */
const MOST_WAITING = 200;
let waiting = 0;

async function derive(password: string, salt: Buffer, place: string) {
  const derived = places.take(place, async () => {
    if (waiting >= MOST_WAITING) return;
    waiting++;
    return next(() => work(password, salt, 32)).finally(() => waiting--);
  });
  const hash = await derived;
  if (!hash) throw new Refusal('现在登录的人太多啦，请过一会儿再试', 503);
  return hash;
}

/**
 * What is stored of a password: its salt and hash. Newcomers wait apart: anybody can make up hundreds, and they keep
 * nobody of the same school from logging in.
 */
export async function hashPassword(password: string, place = LOGGED_IN) {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${(await derive(password, salt, `new ${place}`)).toString('hex')}`;
}

export async function isPassword(password: string, stored: string, place = LOGGED_IN) {
  const [salt, hash] = stored.split(':').map((part) => Buffer.from(part, 'hex'));
  return timingSafeEqual(await derive(password, salt, place), hash);
}

export const newToken = () => randomBytes(32).toString('base64url');

/** What is stored of a token: nobody can log in with it. */
export const printOf = (token: string) => createHash('sha256').update(token).digest('hex');
